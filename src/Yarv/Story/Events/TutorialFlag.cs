using Engine;

namespace Yarv;

/// <summary>A hint that this device shows once, as soon as there is a reason for it.</summary>
public sealed class TutorialFlag(string key)
{
    const int Due = 1;
    const int Shown = 2;

    /// <summary>There has been no reason yet.</summary>
    public bool IsNeedCheck => GetCachedValue() == 0;

    public bool IsSatisfiedCondition => GetCachedValue() == Due;

    public bool IsCompleted => GetCachedValue() == Shown;

    public int GetCachedValue() => Settings.Int(key);

    public void OnSatisfyCondition()
    {
        if (IsNeedCheck)
            Settings.Set(key, Due);
    }

    public void OnDisplay() => Settings.Set(key, Shown);
}

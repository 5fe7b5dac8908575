using Engine;

namespace Yarv;

/// <summary>A cat with two different eyes. Its body is turned over when it looks the other way, so its eyes change places then.</summary>
public sealed class Noah : CatCharacter
{
    /// <summary>Places in the table of parts of what is seen while it looks left.</summary>
    [Stored] public int[] EyeSetRight = [];

    /// <summary>The same for the right.</summary>
    [Stored] public int[] EyeSetLeft = [];

    bool memLeft;

    public override void Setup()
    {
        base.Setup();
        ChangeOddEye();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (IsLeft != memLeft)
            ChangeOddEye();
    }

    public void ChangeOddEye()
    {
        memLeft = IsLeft;
        Show(EyeSetRight, IsLeft);
        Show(EyeSetLeft, !IsLeft);
    }

    void Show(int[] parts, bool isShown)
    {
        foreach (var part in parts)
        {
            ActiveListeners[part].IsIgnoreActivateAnimation = true;
            ActiveListeners[part].SetActive(isShown);
        }
    }
}

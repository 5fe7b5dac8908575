using System;
using Engine;

namespace Yarv;

/// <summary>
/// Somebody on the stage of a talk whose eyes have two colours: they change sides when he turns round. He has no outline, and his build is
/// that of his model.
/// </summary>
public sealed class TalkCharacter : TalkHumanBase
{
    /// <summary>What shows while he looks to the left, by its places in the body's list of parts.</summary>
    [Stored] public int[] EyeSetRight = [];

    /// <summary>What shows while he looks to the right.</summary>
    [Stored] public int[] EyeSetLeft = [];

    ActiveListener[] right = [];
    ActiveListener[] left = [];
    bool wasLeft;

    public override void Setup()
    {
        base.Setup();
        ChangeOddEye();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (IsLeft != wasLeft)
            ChangeOddEye();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (right, left) = (Take(EyeSetRight), Take(EyeSetLeft));
    }

    protected override void SetupPhysiqueScale()
    {
    }

    static void Show(ActiveListener[] eyes, bool isShown)
    {
        foreach (var part in eyes)
            part.SetActive(isShown);
    }

    /// <summary>Clips leave them alone.</summary>
    ActiveListener[] Take(int[] places)
    {
        var eyes = Array.ConvertAll(places, place => ActiveListeners[place]);
        foreach (var part in eyes)
            part.IsIgnoreActivateAnimation = true;
        return eyes;
    }

    void ChangeOddEye()
    {
        wasLeft = IsLeft;
        if (right.Length == 0 || left.Length == 0)
            return;
        Show(right, IsLeft);
        Show(left, !IsLeft);
    }
}

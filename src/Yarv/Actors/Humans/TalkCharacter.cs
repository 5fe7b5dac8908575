using Engine;

namespace Yarv;

/// <summary>Somebody on the stage of a talk whose eyes differ: which one shows goes with the side to which he looks.</summary>
public sealed class TalkCharacter : TalkHumanBase
{
    /// <summary>Numbers of the parts that make up each eye.</summary>
    [Stored] public int[] EyeSetRight = [];

    [Stored] public int[] EyeSetLeft = [];

    bool? wasLeft;

    public override void Setup()
    {
        base.Setup();
        ChangeOddEye();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (ActiveListenerPresetIdsData != null)
            ActiveListenerPresets.Setup(ActiveListeners, ActiveListenerPresetIdsData!.PresetIDs, true);
        foreach (var part in (int[])[.. EyeSetRight, .. EyeSetLeft])
        {
            ActiveListeners[part].IsIgnoreActivateAnimation = true;
            ActiveListeners[part].SetActive(true);
        }
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (wasLeft != IsLeft)
            ChangeOddEye();
    }

    protected override void SetupPhysiqueScale()
    {
    }

    void ChangeOddEye()
    {
        wasLeft = IsLeft;
        if (EyeSetRight.Length == 0 || EyeSetLeft.Length == 0)
            return;
        foreach (var part in EyeSetRight)
            ActiveListeners[part].SetActive(IsLeft);
        foreach (var part in EyeSetLeft)
            ActiveListeners[part].SetActive(!IsLeft);
        SetActiveDirty();
    }
}

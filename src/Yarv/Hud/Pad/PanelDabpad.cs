using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The pad under the finger that plays, and the ring of icons that a long touch opens around it.</summary>
public sealed class PanelDabpad : PanelBase
{
    [Stored] public Dabpad Dabpad;
    [Stored] public LongTapButtons SkillButtons;

    /// <summary>A hidden pad still follows the finger.</summary>
    public bool IsVisibleDabpad
    {
        get => Dabpad.IsVisible;
        set => Dabpad.IsVisible = value;
    }

    /// <summary>Its middle, in stage pixels.</summary>
    public Vector2 BasePos => Dabpad.BasePos;

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>Takes the finger over, at the start of each field.</summary>
    public void Init()
    {
        if (GlobalDataManager.IsValid)
            IsVisibleDabpad = GlobalDataManager.I.SettingManager.IsVisibleDabpad;
        Dabpad.Init();
        if (!InputManager.IsValid || InputManager.I.Detector is not { } detector)
            return;
        detector.Dabpad = Dabpad;
        detector.LongTapButtons = SkillButtons;
    }

    /// <summary>Whether <see cref="SetIcon"/> is worth calling.</summary>
    public bool IsNeedUpdateIcon() => Dabpad.IsNeedUpdateIcon;

    /// <param name="isFlip">Mirrors it, for a character that looks to the left.</param>
    public void SetIcon(Dabpad.IconType iconType, bool isFlip) => Dabpad.SetIcon(iconType, isFlip);

    /// <summary>Keeps the pad from following the finger up and down with its next move.</summary>
    public void SetLockTrackY(bool value) => Dabpad.PowerController.LockedTrackY = value;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (GlobalDataManager.IsValid)
            GlobalDataManager.I.SettingManager.OnVisibleDabpad += SetVisible;
    }

    protected override void OnDestroyed()
    {
        if (GlobalDataManager.IsValid)
            GlobalDataManager.I.SettingManager.OnVisibleDabpad -= SetVisible;
        base.OnDestroyed();
    }

    void SetVisible(bool value) => IsVisibleDabpad = value;
}

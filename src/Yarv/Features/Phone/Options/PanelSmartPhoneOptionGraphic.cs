/*
 * Copies the display settings into a slider and switches in Init, and writes them back in OnClose.
 * Until then a change lives only in the controls. Init must come first, because OnClose writes
 * back the value of each control, touched or not.
 */
using Engine;

namespace Yarv;

/// <summary>What is seen of the field, and how near.</summary>
public sealed class PanelSmartPhoneOptionGraphic : PanelSmartPhoneOptionContentBase
{
    [Stored] public OptionSlider CameraDisplaySlider;
    [Stored] public OptionOnOffButton CutInButton;
    [Stored] public OptionOnOffButton DropItemButton;

    /// <summary>On for fewer effects.</summary>
    [Stored] public OptionOnOffButton EffectButton;

    [Stored] public OptionOnOffButton ShakeButton;
    [Stored] public OptionOnOffButton HitZoomButton;
    [Stored] public OptionOnOffButton IsVisibleOtherUserNameButton;

    public override void Init(PanelSmartPhoneOption parent)
    {
        base.Init(parent);
        // Has to precede the next line, whose setter looks the mode up in this list. The slider
        // then holds positions 0 to 2 for Zoom, Normal and Wide, and a mode that isn't listed
        // falls back to position 0.
        CameraDisplaySlider.SetupLimitedValues([(int)ZoomMode.Zoom, (int)ZoomMode.Normal, (int)ZoomMode.Wide]);
        CameraDisplaySlider.Value = (int)Settings.CameraZoomMode;
        CutInButton.CurrentValue = Settings.EnabledCutIn;
        DropItemButton.CurrentValue = Settings.DropItemNum;
        EffectButton.CurrentValue = Settings.ParticleUpdateLevel == GraphicsLevel.Low;
        ShakeButton.CurrentValue = Settings.EnabledShake;
        HitZoomButton.CurrentValue = Settings.EnabledHitZoom;
        IsVisibleOtherUserNameButton.CurrentValue = Settings.IsVisibleOtherUserName;
    }

    public override void OnClose()
    {
        Settings.CameraZoomMode = (ZoomMode)CameraDisplaySlider.Value;
        Settings.EnabledCutIn = CutInButton.CurrentValue;
        Settings.DropItemNum = DropItemButton.CurrentValue;
        // The switch knows two levels: on is stored as Low, off as High.
        Settings.ParticleUpdateLevel = EffectButton.CurrentValue ? GraphicsLevel.Low : GraphicsLevel.High;
        Settings.EnabledShake = ShakeButton.CurrentValue;
        Settings.EnabledHitZoom = HitZoomButton.CurrentValue;
        Settings.IsVisibleOtherUserName = IsVisibleOtherUserNameButton.CurrentValue;
        // The camera and the pad may not exist while the settings are open. They are updated after
        // the settings above have been written.
        if (CameraManager.IsValid && CameraManager.I.MainCamera != null)
            CameraManager.I.MainCamera!.DefaultScreenSize(0, Ease.InQuad);
        if (UIManager.I.PanelDabpad != null)
            UIManager.I.PanelDabpad!.SkillButtons.SyncRadius();
    }
}

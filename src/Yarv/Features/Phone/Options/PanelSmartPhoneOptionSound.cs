/*
 * Init copies the stored volumes into three sliders, and from then on a change to one of them
 * sends all three to the volume manager. The two play methods give the player something to judge
 * the new loudness by.
 */
using Engine;

namespace Yarv;

/// <summary>How loud music, sounds and voices are. It is heard at once.</summary>
public sealed class PanelSmartPhoneOptionSound : PanelSmartPhoneOptionContentBase
{
    const string TestSound = "SE_CLICK";

    static readonly int[] VoiceIds = [212, 215, 218, 220, 225, 223];

    [Stored] public Slider BgmSlider;
    [Stored] public Slider SeSlider;
    [Stored] public Slider VoiceSlider;

    public override void Init(PanelSmartPhoneOption parent)
    {
        base.Init(parent);
        SoundManager.I.VolumeManager.GetSettingVolumes(out var bgm, out var se, out var voice);
        (BgmSlider.Value, SeSlider.Value, VoiceSlider.Value) = (bgm, se, voice);
        // The handlers are added after the values are filled in, so that filling one slider can't
        // store the old positions of the others.
        foreach (var slider in (Slider[])[BgmSlider, SeSlider, VoiceSlider])
            slider.OnChanged.Add(ApplyVolumes);
    }

    public void PlaySE() => SoundManager.I.PlayOnce(SoundType.SE, TestSound);

    /// <summary>The pupil who is played says something.</summary>
    public void PlayVoice()
    {
        if (LocalPlayer.MainChara() is { } speaker)
            speaker.PlayVoice(VoiceIds[Random.Int(0, VoiceIds.Length)], checkEvent: false);
    }

    void ApplyVolumes(float volume) => SoundManager.I.VolumeManager.SetSettingVolumes(BgmSlider.Value, SeSlider.Value, VoiceSlider.Value);
}

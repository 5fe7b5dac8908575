using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>The player's volumes, from 0 to 1, and the groups that screens mute for a while.</summary>
public sealed class SoundVolumeController
{
    const string VolumeKeyBGM = "BGMMaxVolume";
    const string VolumeKeySE = "SEMaxVolume";
    const string VolumeKeyVoice = "VoiceMaxVolume";

    readonly Dictionary<int, Stack<float>> groupVolumeSE = [];

    /// <summary>Applies the stored volumes.</summary>
    public void Initialize()
    {
        GetSettingVolumes(out var bgm, out var se, out var voice);
        SetSettingVolumes(bgm, se, voice);
    }

    public void GetSettingVolumes(out float bgmVolume, out float seVolume, out float voiceVolume)
    {
        bgmVolume = Settings.Float(VolumeKeyBGM, 0.6f);
        seVolume = Settings.Float(VolumeKeySE, 0.6f);
        voiceVolume = Settings.Float(VolumeKeyVoice, 0.85f);
    }

    public void SetSettingVolumes(float bgmVolume, float seVolume, float voiceVolume)
    {
        Settings.Set(VolumeKeyBGM, bgmVolume);
        Settings.Set(VolumeKeySE, seVolume);
        Settings.Set(VolumeKeyVoice, voiceVolume);
        SetCategoryVolume(SoundVolumeType.BGM, bgmVolume);
        SetCategoryVolume(SoundVolumeType.SE, seVolume);
        SetCategoryVolume(SoundVolumeType.Voice, voiceVolume);
    }

    /// <summary>Turns all down to nothing, for good.</summary>
    public void DeadeningSound() => SetSettingVolumes(0, 0, 0);

    /// <summary>Changes what is heard without storing it.</summary>
    public static void SetCategoryVolume(SoundVolumeType type, float volume)
    {
        string[] categories = type switch
        {
            SoundVolumeType.BGM => ["bgm", "jingle", "environment"],
            SoundVolumeType.SE => ["se"],
            _ => ["voice"],
        };
        foreach (var category in categories)
            Sound.SetCategory(category, volume);
    }

    /// <summary>Holds for effects that begin from now on, until <see cref="ResetGroupVolume"/> brings back the volume before.</summary>
    public void SetGroupVolume(int groupId, float rate)
    {
        if (!groupVolumeSE.TryGetValue(groupId, out var volumes))
            groupVolumeSE[groupId] = volumes = new Stack<float>();
        volumes.Push(rate);
    }

    public void ResetGroupVolume(int groupId) => groupVolumeSE.GetValueOrDefault(groupId)?.TryPop(out _);

    public float GetGroupVolume(int groupId) =>
        groupVolumeSE.GetValueOrDefault(groupId) is { } volumes && volumes.TryPeek(out var rate) ? rate : 1;
}

using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Through this everything in the game makes its sounds.</summary>
[UpdateOrder(UpdateOrders.SoundManager)]
public sealed partial class SoundManager : SingletonComponent<SoundManager>
{
    const string TitleBGM = "BGM_title";

    /// <summary>Jingles are in keys of their own.</summary>
    const float MusicUnderJingles = 0.3f;

    /// <summary>These sound before anything was downloaded.</summary>
    static readonly string[] PresetSoundNames = [Cues.Click, Cues.Decide, Cues.Cancel, TitleBGM];

    SoundSourceData presetSESource = null!;

    /// <summary>The player's volumes.</summary>
    public SoundVolumeController VolumeManager { get; } = new();

    internal SoundResourceManager ResourceManager { get; private set; } = null!;

    /// <summary>Who began to sound in this frame. A cue that many ask for at once sounds once.</summary>
    internal List<SoundSource> PlayedInFrame { get; } = [];

    /// <summary>A sound to play now or later. Its holder gives it back with <see cref="ISoundSource.Release"/>.</summary>
    /// <param name="target">Where it sits in the field; without one it comes from everywhere.</param>
    /// <param name="groupId">See <see cref="SoundGroup"/>; 0 takes the one that the name tells.</param>
    public ISoundSource Load(SoundType type, string cueName, Transform? target = null, int groupId = SoundGroup.Default)
    {
        cueName = AliasTo(cueName);
        if (!IsPreset(cueName))
            return Load(type, GetCueSheetName(type, cueName), cueName, target, groupId);
        presetSESource.RefCount++;
        return new SoundSource(this, presetSESource, cueName);
    }

    /// <summary>A line of a character whose lines lie in several banks.</summary>
    public ISoundSource Load(
        SoundBinder? binder, SoundType type, string cueName, Transform? target = null, int groupId = SoundGroup.Default) =>
        binder?.GetCueSheetName(cueName) is { } sheet
            ? Load(type, sheet, cueName, target, groupId)
            : Load(type, cueName, target, groupId);

    /// <summary>For a sound that nobody stops or repeats.</summary>
    public void PlayOnce(SoundType type, string cueName, int groupId = SoundGroup.Default)
    {
        var sound = Load(type, cueName, groupId: groupId);
        sound.Play();
        sound.Release();
    }

    /// <summary>A whole bank, for a holder that names a cue each time it plays.</summary>
    public ISoundSource LoadQueSheet(SoundType type, string cueSheetName, Transform? target = null, int groupId = SoundGroup.Default) =>
        new SoundSource(this, ResourceManager.CreateSource(type, cueSheetName, target, groupId), "");

    /// <summary>Comes back empty and is filled later.</summary>
    /// <param name="onComplete">Also runs after a failure. The binder is empty then, and the character's first bank serves.</param>
    public SoundBinder LoadBinder(SoundType type, string cueSheetName, Action? onComplete = null) =>
        ResourceManager.LoadBinder(type, cueSheetName, onComplete);

    public void PlaySystemSE(SystemSE se) => PlaySystemSE(se switch
    {
        SystemSE.Decide => Cues.Decide,
        SystemSE.Cancel => Cues.Cancel,
        _ => Cues.Click,
    });

    /// <summary>Plays one of the preset effects at once.</summary>
    public void PlaySystemSE(string soundName) => presetSESource.Play(AliasTo(soundName));

    /// <summary>What footsteps sound like in the clothes that are worn; empty for none.</summary>
    public static string GetStepSeName(int equipmentSoundType) => equipmentSoundType switch
    {
        2 => Cues.SoftSteps,
        3 => "",
        _ => Cues.Steps,
    };

    /// <summary>Acts once the condition is false: at once, or in a later frame. Then there is a routine to wait for.</summary>
    internal Routine? WaitAction(Func<bool> wait, Action action)
    {
        if (!Working)
            return null;
        if (wait())
            return Run(Steps());
        action();
        return null;

        IEnumerator Steps()
        {
            while (wait())
                yield return null;
            action();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        VolumeManager.Initialize();
        Sound.GiveWay("bgm", "jingle", MusicUnderJingles);
        Sound.TakeTurns("jingle");
        var resources = new SceneObject("SoundResourceManager");
        resources.Transform.SetParent(Transform);
        ResourceManager = resources.Add<SoundResourceManager>();
        presetSESource = ResourceManager.CreateSource(ResourceManager.CreatePreset("PresetSE", "Sound/SE/PresetSE"));
        presetSESource.RefCount = 1;
        presetBGMCueSheet = ResourceManager.CreatePreset("PresetBGM", "Sound/BGM/PresetBGM");
        bgmSource = ResourceManager.CreateSource(cueSheet: null);
        Run(PlayBGM());
    }

    protected override void OnLateFrame() => PlayedInFrame.Clear();

    protected override void OnDestroyed()
    {
        environmentSounds.Release();
        voiceDataList.Release();
        base.OnDestroyed();
    }

    static string AliasTo(string alias) => alias switch
    {
        "SE_CLICK" => Cues.Click,
        "SE_DECIDE" => Cues.Decide,
        "SE_CANCEL" => Cues.Cancel,
        _ => alias,
    };

    static bool IsPreset(string name) => PresetSoundNames.Contains(name);

    static string GetCueSheetName(SoundType type, string cueName) =>
        type == SoundType.Voice ? VoiceName.GetVoiceCueSheetName(cueName) : AssetPath.Sound.GetDirectoryNameLow(type);

    SoundSource Load(SoundType type, string cueSheetName, string cueName, Transform? target, int groupId)
    {
        if (groupId == SoundGroup.Default)
            groupId = SoundGroup.GetId(type, cueName);
        return new SoundSource(this, ResourceManager.CreateSource(type, cueSheetName, target, groupId), cueName);
    }
}

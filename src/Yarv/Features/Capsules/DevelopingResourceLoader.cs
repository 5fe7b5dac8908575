using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Everything that capsules and draws show and sound like. Its owner has one small stage through it, hands it to all panels that need it, and
/// ends it with <see cref="Shutdown"/>.
/// </summary>
public sealed class DevelopingResourceLoader : PrizePictures
{
    /// <summary>Of those who appear and land.</summary>
    const float Loud = 4;

    /// <summary>Far below whatever the world's cameras see.</summary>
    static readonly Vector3 StagePlace = new(0, -1000, 0);

    readonly AssetHolder<SceneObject> stageAsset = new();
    DevelopingCapsuleStage? stage;
    ISoundSource? effects;
    ISoundSource? jingles;
    ISoundSource? loudEffects;

    /// <summary>The one made by <see cref="LoadStage"/>.</summary>
    public DevelopingCapsuleStage Stage => stage!;

    /// <summary>The stage's template has arrived. Without it there is no show.</summary>
    public bool HasStage => stageAsset.HasAsset;

    public ISoundSource ItemGetSound => Cue(effects, Cues.ItemGot);
    public ISoundSource ItemCountSound => Cue(effects, Cues.OneMore);
    public ISoundSource CapsuleLightSound => Cue(effects, Cues.CapsuleLights);
    public ISoundSource CapsuleBreakSound => Cue(effects, Cues.CapsuleBreaks);
    public ISoundSource MedalSound => Cue(effects, Cues.Paid);
    public ISoundSource CharacterGetSound => Cue(effects, Cues.Friend);
    public ISoundSource AbilityGetSound => Cue(effects, Cues.Ability);
    public ISoundSource OugiGetSound => Cue(jingles, "JIN010");
    public ISoundSource MachineRentalSound => Cue(effects, Cues.CrankTurns);
    public ISoundSource AppearAbilitySound => Cue(effects, Cues.CapsuleLights);
    public ISoundSource GroundAbilitySound => Cue(effects, Cues.Accepted);
    public ISoundSource AppearCharacterSound => Cue(loudEffects, Cues.CardTurns);
    public ISoundSource GroundCharacterSound => Cue(loudEffects, Cues.CharacterLands);

    /// <param name="id">1 for capsules, 2 for draws.</param>
    public IWaitable LoadStageAsset(int id) => stageAsset.Load(AssetPath.CapsuleStage.Of(id));

    public IWaitable WaitForLoadEnd() => Wait.While(() => stageAsset.IsLoading);

    /// <summary>Makes the stage once, when its template is there.</summary>
    public DevelopingCapsuleStage LoadStage()
    {
        if (stage == null)
            stage = EngineObject.Instantiate(stageAsset.Asset!, StagePlace, Quaternion.Identity).Get<DevelopingCapsuleStage>();
        return stage!;
    }

    /// <param name="parent">The sounds end with it.</param>
    public void LoadSound(Transform parent)
    {
        effects = SoundManager.I.LoadQueSheet(SoundType.SE, "SE", parent);
        jingles = SoundManager.I.LoadQueSheet(SoundType.Jingle, "JINGLE", parent);
        loudEffects = SoundManager.I.LoadQueSheet(SoundType.SE, "SE", parent, 1);
        loudEffects.SetVolume(loudEffects.GetVolume() * Loud);
    }

    public void PlayOneShot(SoundType type, string soundName) => (type == SoundType.Jingle ? jingles : effects).SafePlay(soundName);

    /// <summary>Lets go of all, pictures included.</summary>
    public void Shutdown()
    {
        CleanupResources();
        effects.SafeRelease();
        jingles.SafeRelease();
        loudEffects.SafeRelease();
        if (stage != null)
            EngineObject.Destroy(stage.Object);
        stage = null;
        stageAsset.Release();
    }

    static ISoundSource Cue(ISoundSource? source, string name)
    {
        source!.SetCueName(name);
        return source;
    }
}

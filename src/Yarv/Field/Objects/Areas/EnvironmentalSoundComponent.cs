/*
 * Plays the sounds of a place while the component is enabled. PlaySound gets a source and starts
 * the routine Play, which waits for loading, starts one loop and then adds a random sound after
 * each pause. A soundSource that isn't null marks the place as playing.
 */
using System.Collections;
using Dravik;
using Engine;
using Random = Engine.Random;

namespace Yarv;

/// <summary>Sounds of a place: one goes on for ever, others come now and then.</summary>
public sealed class EnvironmentalSoundComponent : BehaviourBase
{
    const float ShortestPause = 5;
    const float LongestPause = 10;

    /// <summary>One of them is chosen.</summary>
    [Stored] public string[] LoopSoundNames = [];

    [Stored] public string[] RandomSoundNames = [];

    ISoundSource? soundSource;
    Routine? playing;

    /// <summary>Does nothing while it plays already.</summary>
    public void PlaySound()
    {
        if (soundSource is not null)
            return;
        soundSource = SoundManager.I.Load(SoundType.PlacementSE, "PlacementSE", Transform);
        playing = Run(Play(soundSource));
    }

    public void StopSound()
    {
        // The routine ends before the source is released, or its next step would use a released
        // source. A second call, as when destruction follows disabling, finds only nulls and does
        // nothing.
        playing?.Stop();
        playing = null;
        soundSource?.StopAll();
        soundSource?.Release();
        soundSource = null;
    }

    protected override void OnEnabled() => PlaySound();

    protected override void OnDisabled() => StopSound();

    protected override void OnDestroyed() => StopSound();

    /// <summary>
    /// Needs at least one name; both callers check the length.
    /// </summary>
    static string OneOf(string[] names) => names[Random.Int(0, names.Length)];

    IEnumerator Play(ISoundSource source)
    {
        while (source.IsLoading())
            yield return null;
        if (LoopSoundNames.Length > 0)
            source.Play(OneOf(LoopSoundNames));
        while (RandomSoundNames.Length > 0)
        {
            yield return Wait.Seconds(Random.Float(ShortestPause, LongestPause));
            source.Play(OneOf(RandomSoundNames));
        }
    }
}

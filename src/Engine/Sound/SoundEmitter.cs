using System.Collections.Generic;

namespace Engine;

/// <summary>Plays cues, one over the other. When it goes, what loops stops and the rest plays to its end.</summary>
public class SoundEmitter : Component
{
    readonly List<Playback> playbacks = [];
    float volume = 1;

    /// <summary>Where the cue is looked up; without a bank, in all that are open.</summary>
    public SoundBank? Bank { get; set; }

    [Stored]
    public string Cue { get; set; } = "";

    /// <summary>Acts at once, also on what sounds already.</summary>
    [Stored]
    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            PlaceAll();
        }
    }

    /// <summary>In hundredths of a semitone, for the next <see cref="Play"/>.</summary>
    [Stored]
    public float Pitch { get; set; }

    /// <summary>Milliseconds into the cue at which the next <see cref="Play"/> begins.</summary>
    [Stored]
    public int StartTime { get; set; }

    /// <summary>The sound comes from the emitter's place in the scene, see <see cref="SoundListener"/>.</summary>
    [Stored]
    public bool Spatial { get; set; }

    /// <summary>Loops fade in and replace the loop before them, and <see cref="Stop"/> fades out.</summary>
    [Stored]
    public bool Fades { get; set; }

    /// <summary>In milliseconds, as <see cref="FadeOut"/>.</summary>
    [Stored]
    public int FadeIn { get; set; }

    [Stored]
    public int FadeOut { get; set; }

    public bool Playing => playbacks.Exists(playback => playback.Playing);

    public bool Fading => playbacks.Exists(playback => playback.Fading);

    /// <summary>Whether what began last is a loop.</summary>
    public bool Looping => Last.Loops;

    /// <summary>Place in the cue that began last, in milliseconds.</summary>
    public int Position => Last.Position;

    Playback Last => playbacks.Count > 0 ? playbacks[^1] : Playback.None;

    int Fall => Fades ? FadeOut : 0;

    /// <param name="own">The sound's own volume, which leaves all others on this emitter as they are.</param>
    public Playback Play(float own = 1)
    {
        var cue = Bank is null ? SoundBank.FindAnywhere(Cue) : Bank.Find(Cue);
        if (cue is null)
        {
            if (Bank is not { Loading: true })
                Log.Warning($"There is no sound \"{Cue}\" for {this}.");
            return Playback.None;
        }

        var fades = Fades && cue.Loops;
        if (fades)
            StopLoops();

        var (loudness, side) = Place();
        var playback = Sound.Mixer.Play(cue, new PlaySettings(loudness, side, Pitch, StartTime, fades ? FadeIn : 0, Fall, own));
        playbacks.RemoveAll(old => !old.Playing);
        playbacks.Add(playback);
        return playback;
    }

    public void Stop()
    {
        foreach (var playback in playbacks)
            playback.Stop(Fall);
    }

    protected override void OnLateFrame()
    {
        if (Spatial)
            PlaceAll();
    }

    protected override void OnDestroyed() => StopLoops();

    void StopLoops()
    {
        foreach (var playback in playbacks)
            if (playback.Loops)
                playback.Stop(Fall);
    }

    void PlaceAll()
    {
        if (playbacks.Count == 0)
            return;

        var (loudness, side) = Place();
        foreach (var playback in playbacks)
            playback.Place(loudness, side);
    }

    (float Loudness, float Side) Place()
    {
        if (!Spatial)
            return (volume, 0);

        var (loudness, side) = SoundListener.Hear(Transform.Position);
        return (volume * loudness, side);
    }
}

using System;

namespace Engine;

/// <summary>One sounding cue. It can still be asked after its end.</summary>
public sealed class Playback
{
    /// <summary>Most source frames that one frame of output may take.</summary>
    internal const int MaxStep = 8;

    /// <summary>Milliseconds that a sound takes to fall silent when it is cut off, so that it doesn't click.</summary>
    const int Cut = 5;

    internal static readonly Playback None = new();

    readonly BankCue? cue;
    readonly SoundReader? reader;
    readonly int rate = 1, fadeIn, fadeOut;
    readonly long start;
    readonly float step;

    // Set by the owner, read by the mixer at its next block.
    volatile float volume, pan, own;
    volatile int stopping;      // milliseconds until silence; 0: not told to stop

    // The mixer's own: where the last block ended, its last two source frames and the place between them.
    volatile bool playing;
    volatile float fade = 1;
    float left, right, between;
    float left0, right0, left1, right1;
    bool begun;

    Playback()
    {
    }

    internal Playback(BankCue cue, SoundCategory category, SoundData data, PlaySettings settings, bool patient)
    {
        this.cue = cue;
        Category = category;
        rate = data.Rate;
        start = cue.Wrap((long)Math.Max(settings.Start, 0) * rate / 1000);
        reader = data.Read(cue, (int)Math.Min(start, int.MaxValue), patient);
        step = Math.Clamp(MathF.Pow(2, settings.Pitch / 1200) * rate / SoundMixer.Rate, 0.01f, MaxStep);
        (fadeIn, fadeOut) = (settings.FadeIn, settings.FadeOut);
        (volume, pan, own) = (settings.Volume, settings.Pan, settings.Own);
        fade = fadeIn > 0 ? 0 : 1;
        playing = true;
    }

    internal SoundCategory? Category { get; }

    /// <summary>Of this sound alone; that of its emitter counts, too.</summary>
    public float Volume
    {
        get => own;
        set => own = value;
    }

    /// <summary>Not over yet; also while a stream gets ready and while the sound fades out.</summary>
    public bool Playing => playing;

    public bool Fading => playing && (stopping > 0 || fade < 1);

    public bool Loops => cue is { Loops: true };

    /// <summary>Place in the cue in milliseconds. A loop leads it back.</summary>
    public int Position => cue == null ? 0 : (int)(cue.Wrap(start + reader!.Played) * 1000 / rate);

    /// <summary>Ends the sound, over the fade-out time that its emitter had when it began.</summary>
    public void Stop() => Stop(fadeOut);

    internal void Stop(int milliseconds)
    {
        if (stopping == 0)
            stopping = Math.Max(milliseconds, Cut);
    }

    /// <param name="loudness">Without the cue's own volume and the category's.</param>
    /// <param name="side">−1 is left, 1 is right.</param>
    internal void Place(float loudness, float side) => (volume, pan) = (loudness, side);

    /// <summary>Adds the next frames to <paramref name="output"/>; false when the sound is over.</summary>
    internal bool Mix(Span<float> output, Span<float> source)
    {
        var frames = output.Length / 2;
        var end = between + step * frames;
        var needed = (int)end;
        (source[0], source[1], source[2], source[3]) = (left0, right0, left1, right1);
        var fresh = source.Slice(4, needed * 2);
        var read = reader!.Read(fresh);
        fresh[(read * 2)..].Clear();

        if (!begun)
            (left, right) = Gains();

        begun = true;
        Fade(frames * 1000f / SoundMixer.Rate);
        var (toLeft, toRight) = Gains();
        Add(output, source, (toLeft - left) / frames, (toRight - right) / frames);

        (left, right, between) = (toLeft, toRight, end - needed);
        (left0, right0, left1, right1) = (source[needed * 2], source[needed * 2 + 1], source[needed * 2 + 2], source[needed * 2 + 3]);
        return playing = read == needed && !(stopping > 0 && fade == 0);
    }

    void Fade(float milliseconds)
    {
        if (stopping > 0)
            fade = Math.Max(fade - milliseconds / stopping, 0);
        else if (fade < 1)
            fade = Math.Min(fade + milliseconds / fadeIn, 1);
    }

    (float Left, float Right) Gains()
    {
        var gain = volume * own * cue!.Volume * Category!.Gain * fade;
        return (gain * Math.Min(1, 1 - pan), gain * Math.Min(1, 1 + pan));
    }

    void Add(Span<float> output, ReadOnlySpan<float> source, float leftSlope, float rightSlope)
    {
        var (l, r) = (left, right);
        var at = between;
        for (var i = 0; i + 1 < output.Length; i += 2)
        {
            var index = (int)at;
            var part = at - index;
            var frame = source.Slice(index * 2, 4);
            output[i] += (frame[0] + (frame[2] - frame[0]) * part) * l;
            output[i + 1] += (frame[1] + (frame[3] - frame[1]) * part) * r;
            at += step;
            l += leftSlope;
            r += rightSlope;
        }
    }
}

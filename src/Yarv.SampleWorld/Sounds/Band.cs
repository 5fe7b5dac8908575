/*
 * Keeps each instrument as a recipe: a function that takes a pitch and a length and makes the
 * sound with the tools of Synth. Nothing is sounded here; FieldMusic names the instruments in its
 * parts, and FightSounds plays short runs on some. Struck and plucked recipes ignore the length
 * and die away by their own numbers, while those made with Held use it and also set Rings to
 * false, so the two go together in a new instrument. Drum, Brush, Snare, Shaker, Clap and Triangle
 * ignore the pitch too.
 */
using static Yarv.SampleWorld.Synth;

namespace Yarv.SampleWorld;

/// <summary>The instruments of a school's music room.</summary>
static class Band
{
    /// <summary>
    /// 2.76 and 5.4 are no whole multiples of the pitch, and that makes it sound like a metal bar.
    /// </summary>
    public static readonly Instrument Glockenspiel = new((f, _) =>
        Struck(f, (1, 1, 1.6f), (2.76f, 0.35f, 0.7f), (5.4f, 0.2f, 0.25f)), Room: 0.35f);

    /// <summary>
    /// The second tone lies just beside the first: at 440 Hz it is 441.76, so the two beat a little
    /// less than twice a second, like a piano slightly out of tune.
    /// </summary>
    public static readonly Instrument ToyPiano = new((f, _) =>
        Struck(f, (1, 1, 1.1f), (1.004f, 0.5f, 0.9f), (2.02f, 0.25f, 0.6f), (3.9f, 0.3f, 0.3f), (6.8f, 0.15f, 0.12f)), Room: 0.25f);

    public static readonly Instrument MusicBox = new((f, _) =>
        Struck(f, (1, 1, 2.2f), (2.01f, 0.12f, 1), (4.1f, 0.3f, 0.5f), (7.3f, 0.12f, 0.15f)), Room: 0.4f);

    public static readonly Instrument Marimba = new((f, _) =>
        Struck(f, (1, 1, 0.7f), (3.93f, 0.25f, 0.2f), (9.2f, 0.12f, 0.06f)), Room: 0.25f);

    public static readonly Instrument Vibraphone = new((f, _) => Struck(f, (1, 1, 2.6f), (4, 0.15f, 0.9f), (10, 0.05f, 0.1f)), Room: 0.35f);

    /// <summary>
    /// With 0.011 from string to string, a chord of four tones is spread over 0.033 seconds.
    /// </summary>
    public static readonly Instrument Ukulele = new((f, _) => Plucked(f, 1.1f, 0.55f), Strum: 0.011f);

    public static readonly Instrument Guitar = new((f, _) => Plucked(f, 2.4f, 0.3f), Strum: 0.014f);

    public static readonly Instrument Harp = new((f, _) => Plucked(f, 2.2f, 0.75f), Room: 0.4f);

    public static readonly Instrument Pizzicato = new((f, _) => Plucked(f, 0.4f, 0.9f), Room: 0.35f);

    public static readonly Instrument Bass = new((f, _) =>
        Struck(f, (1, 1, 0.8f), (2, 0.6f, 0.5f), (3, 0.3f, 0.3f), (4, 0.15f, 0.15f)), Room: 0.05f);

    /// <summary>
    /// The third and fifth overtones are stronger than the second and fourth, which makes the tone
    /// hollow.
    /// </summary>
    public static readonly Instrument Recorder = new((f, s) =>
        Held(f, s, [1, 0.08f, 0.16f, 0.02f, 0.04f], rise: 0.03f, fall: 0.07f, vibrato: 0.005f, breath: 0.25f), Rings: false, Room: 0.3f);

    public static readonly Instrument Whistle = new((f, s) =>
        Held(f, s, [1, 0.2f, 0.05f], rise: 0.045f, fall: 0.1f, vibrato: 0.008f, breath: 0.4f), Rings: false, Room: 0.45f);

    public static readonly Instrument Melodica = new((f, s) =>
        Held(f, s, [1, 0.6f, 0.5f, 0.3f, 0.25f, 0.12f, 0.1f, 0.05f],
            rise: 0.035f, fall: 0.06f, vibrato: 0.003f, voices: 2), Rings: false, Room: 0.3f);

    public static readonly Instrument Strings = new((f, s) =>
        Held(f, s, [1, 0.5f, 0.33f, 0.22f, 0.15f, 0.1f, 0.06f],
            rise: 0.09f, fall: 0.25f, vibrato: 0.004f, voices: 3), Rings: false, Room: 0.5f);

    public static readonly Instrument Brass = new((f, s) =>
        Held(f, s, [1, 0.8f, 0.65f, 0.45f, 0.3f, 0.18f, 0.1f, 0.05f],
            rise: 0.04f, fall: 0.09f, vibrato: 0.002f, voices: 2), Rings: false, Room: 0.35f);

    public static readonly Instrument Pad = new((f, s) =>
        Held(f, s, [1, 0.3f, 0.12f, 0.04f], rise: 0.4f, fall: 0.8f, vibrato: 0.002f, voices: 3), Rings: false, Room: 0.5f);

    public static readonly Instrument Drum = new((_, _) => Glide(0.28f, 130, 52, bend: 6, overtone: 0.1f), Room: 0.08f);

    /// <summary>
    /// Falls to the pitch it is given: for 98 Hz it starts at about 127. Unlike Drum it therefore
    /// needs a sensible pitch from its part.
    /// </summary>
    public static readonly Instrument HandDrum = new((f, _) =>
        Mixed(Glide(0.35f, f * 1.3f, f, bend: 5, overtone: 0.25f), Noise(0.03f, 400, 3000)), Room: 0.3f);

    public static readonly Instrument Brush = new((_, _) => Noise(0.16f, 900, 7000, rise: 0.004f), Room: 0.2f);

    public static readonly Instrument Snare = new((_, _) =>
        Mixed(Noise(0.17f, 1200, 9000), Glide(0.09f, 260, 180, overtone: 0.3f)), Room: 0.2f);

    public static readonly Instrument Shaker = new((_, _) => Noise(0.075f, 5000, 15000, rise: 0.014f), Room: 0.1f);

    /// <summary>
    /// Three bursts at 0, 0.011 and 0.024 seconds, as many hands never meet at once. The later ones
    /// have seeds of their own, since the same noise repeated so soon would sound like an echo.
    /// </summary>
    public static readonly Instrument Clap = new((_, _) =>
        Mixed(Noise(0.1f, 900, 5000), After(0.011f, Noise(0.1f, 900, 5000, seed: 2)),
            After(0.024f, Noise(0.14f, 900, 5000, seed: 3))), Room: 0.35f);

    /// <summary>The two wooden blocks that call the children to a paper theatre.</summary>
    public static readonly Instrument Clapper = new((f, _) =>
        Struck(f, (1, 1, 0.12f), (1.62f, 0.7f, 0.09f), (2.9f, 0.5f, 0.05f), (4.4f, 0.3f, 0.02f)), Room: 0.3f);

    /// <summary>
    /// The pitch is fixed at 2600 Hz, and the tone at 1.71 times that, 4446 Hz, is louder than the
    /// lowest.
    /// </summary>
    public static readonly Instrument Triangle = new((_, _) =>
        Struck(2600, (1, 0.5f, 2), (1.71f, 1, 2.4f), (2.83f, 0.7f, 1.8f), (3.9f, 0.5f, 1)), Room: 0.3f);
}

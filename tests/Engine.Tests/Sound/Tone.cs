using System;
using System.IO;
using System.Runtime.CompilerServices;

/// <summary>Half a second of 480 Hz, which repeats every 100 frames, with 0.5 left and 0.25 right.</summary>
static class Tone
{
    public const int Period = 100;
    public const float Left = 0.5f, Right = 0.25f;

    public static readonly byte[] Ogg = File.ReadAllBytes(Beside("tone.ogg"));

    public static BankCue Cue(int loopStart = 0, int loopEnd = 0, bool streamed = false, float volume = 1) =>
        new("se", volume, loopStart, loopEnd, [new SoundData(Ogg, streamed)]);

    /// <summary>The next frames of the mixer, taken in portions that fit neither its blocks nor the tone.</summary>
    public static float[] Hear(this SoundMixer mixer, double seconds)
    {
        var heard = new float[(int)(seconds * SoundMixer.Rate) * 2];
        for (var at = 0; at < heard.Length; at += 1234)
            mixer.Mix(heard.AsSpan(at, Math.Min(1234, heard.Length - at)));

        return heard;
    }

    /// <summary>Highest level of one side, 0 or 1, in a span of seconds.</summary>
    public static float Level(this float[] heard, int side, double from, double to)
    {
        var level = 0f;
        for (var i = (int)(from * SoundMixer.Rate); i < (int)(to * SoundMixer.Rate); i++)
            level = Math.Max(level, Math.Abs(heard[i * 2 + side]));

        return level;
    }

    static string Beside(string name, [CallerFilePath] string file = "") => Path.Combine(Path.GetDirectoryName(file)!, name);
}

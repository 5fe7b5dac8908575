using System;

namespace Yarv.SampleWorld;

/// <summary>
/// Makes single notes. All notes of all instruments come out equally loud, so that a part's level alone decides the balance.
/// </summary>
/// <param name="Play">Gets frequency in hertz and length in seconds.</param>
/// <param name="Rings">The note fades by itself, however long it is written.</param>
/// <param name="Room">Share that is sent into the reverb.</param>
/// <param name="Strum">Seconds between the notes of one chord.</param>
sealed record Instrument(Func<float, float, float[]> Play, bool Rings = true, float Room = 0.2f, float Strum = 0)
{
    const float Standard = -20;

    public float[] Note(int pitch, float seconds)
    {
        var samples = Play(Frequency(pitch), seconds);
        var gain = MathF.Pow(10, (Standard - Loudness.Of(samples)) / 20);
        foreach (ref var sample in samples.AsSpan())
            sample *= gain;

        return samples;
    }

    /// <summary>Of a key of the piano; 69 is the A of the tuning fork.</summary>
    public static float Frequency(float pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12);
}

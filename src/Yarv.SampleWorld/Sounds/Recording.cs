using System;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>Finished sound at 48 kHz: one channel, or two of the same length.</summary>
sealed record Recording(params float[][] Channels)
{
    public const int Rate = 48000;

    public int Frames => Channels[0].Length;

    public static int FramesOf(float seconds) => (int)MathF.Round(seconds * Rate);

    /// <summary>Without the silence at the end.</summary>
    public Recording Trimmed()
    {
        var end = Channels.Max(channel => Array.FindLastIndex(channel, sample => MathF.Abs(sample) > 0.001f)) + 1;
        return new Recording(Array.ConvertAll(Channels, channel => channel[..end]));
    }

    /// <summary>
    /// Brings the sound to a loudness in decibels. The few highest peaks are bent to stay below 0.9; a mere click stays softer.
    /// </summary>
    public Recording Levelled(float loudness)
    {
        const float knee = 0.6f, room = 0.3f;

        var peak = Channels.Max(channel => channel.Max(MathF.Abs));
        var gain = MathF.Min(MathF.Pow(10, (loudness - Loudness.Of(Channels)) / 20), 0.8f / peak);
        foreach (var channel in Channels)
            foreach (ref var sample in channel.AsSpan())
            {
                sample *= gain;
                var over = MathF.Abs(sample) - knee;
                if (over > 0)
                    sample = MathF.CopySign(knee + room * MathF.Tanh(over / room), sample);
            }

        return this;
    }
}

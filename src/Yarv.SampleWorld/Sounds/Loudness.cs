using System;
using System.Collections.Generic;

namespace Yarv.SampleWorld;

/// <summary>How loud a sound is for the ear, which hears low tones less and counts only what lasts.</summary>
static class Loudness
{
    const int Window = Recording.Rate / 5;

    /// <summary>Decibels of the loud parts: windows of 0.2 s that come close to the loudest.</summary>
    public static float Of(params IReadOnlyList<float[]> channels)
    {
        var powers = new double[(channels[0].Length + Window - 1) / Window];
        foreach (var channel in channels)
            AddPowers(channel, powers);

        double loudest = 0, sum = 0;
        foreach (var power in powers)
            loudest = power > loudest ? power : loudest;

        var count = 0;
        foreach (var power in powers)
            if (power > loudest / 10)
                (sum, count) = (sum + power, count + 1);

        return count == 0 ? -120 : 10 * MathF.Log10((float)(sum / count / channels.Count) + 1e-12f);
    }

    /// <summary>The two filters are those of the broadcasters' loudness norm: the head's gain for high tones, and a low cut.</summary>
    static void AddPowers(float[] samples, double[] powers)
    {
        double x1 = 0, x2 = 0, y1 = 0, y2 = 0, z1 = 0, z2 = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            double x = samples[i];
            var y = 1.53512485958697 * x - 2.69169618940638 * x1 + 1.19839281085285 * x2 + 1.69065929318241 * y1 - 0.73248077421585 * y2;
            var z = y - 2 * y1 + y2 + 1.99004745483398 * z1 - 0.99007225036621 * z2;
            (x2, x1, y2, y1, z2, z1) = (x1, x, y1, y, z1, z);
            powers[i / Window] += z * z / Window;
        }
    }
}

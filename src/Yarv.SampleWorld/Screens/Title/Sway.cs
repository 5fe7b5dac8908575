using System;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Curves of things that hang or breathe: they go to and fro about a value and end where they began.</summary>
static class Sway
{
    const int KeysInRound = 8;

    /// <param name="length">Of the clip, in seconds.</param>
    /// <param name="about">The value in the middle.</param>
    /// <param name="by">How far it goes to each side.</param>
    /// <param name="rounds">How often in the clip.</param>
    /// <param name="phase">Where it begins, as a share of a round, so that things don't move together.</param>
    public static Curve Curve(float length, float about, float by, int rounds = 1, float phase = 0)
    {
        var count = KeysInRound * rounds;
        return Clip.Smooth([.. Enumerable.Range(0, count + 1).Select(i => (length * i / count, Value(i % count)))]);

        float Value(int key) => about + by * MathF.Sin(((float)key / KeysInRound + phase) * MathF.Tau);
    }

    /// <summary>Leaps from the ground, again and again.</summary>
    public static Curve Leaps(float length, float ground, float height, int leaps)
    {
        var count = KeysInRound * leaps;
        return Clip.Smooth([.. Enumerable.Range(0, count + 1).Select(i => (length * i / count, Value(i % KeysInRound)))]);

        float Value(int key) => ground + height * MathF.Sin((float)key / KeysInRound * MathF.PI);
    }
}

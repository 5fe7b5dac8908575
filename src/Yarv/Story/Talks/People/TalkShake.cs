using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Things jump to and fro with each frame, and end where they were.</summary>
static class TalkShake
{
    public static IEnumerator Play(Transform[] things, Vector2 amplitude, float seconds, bool fades)
    {
        var rests = Array.ConvertAll(things, static thing => thing.LocalPosition);
        var side = -1;
        try
        {
            for (var left = seconds; left > 0; left -= (float)Clock.Delta)
            {
                side = -side;
                Place(things, rests, amplitude * (side * (fades ? left / seconds : 1)));
                yield return null;
            }
        }
        finally
        {
            Place(things, rests, default);
        }
    }

    static void Place(Transform[] things, Vector3[] rests, Vector2 offset)
    {
        for (var i = 0; i < things.Length; i++)
            if (things[i] != null)
                things[i].LocalPosition = rests[i] + new Vector3(offset, 0);
    }
}

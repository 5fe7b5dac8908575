using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Things jump to and fro with each frame, and end where they were. One that is on its way jumps when it has arrived.</summary>
static class TalkShake
{
    const float Tolerance = 0.01f;

    public static IEnumerator Play(Transform[] things, Vector2 amplitude, float seconds, bool fades)
    {
        var rests = Array.ConvertAll(things, static thing => thing.LocalPosition);
        var offset = Vector3.Zero;
        var side = -1;
        try
        {
            for (var left = seconds; left > 0; left -= (float)Clock.Delta)
            {
                side = -side;
                var next = new Vector3(amplitude * (side * (fades ? left / seconds : 1)), 0);
                Move(things, rests, offset, next);
                offset = next;
                yield return null;
            }
        }
        finally
        {
            Move(things, rests, offset, Vector3.Zero);
        }
    }

    /// <summary>A thing that isn't where it was put last has been moved by somebody else: it rests there from now on.</summary>
    static void Move(Transform[] things, Vector3[] rests, Vector3 from, Vector3 to)
    {
        for (var i = 0; i < things.Length; i++)
        {
            if (things[i] == null)
                continue;
            if (Vector3.Distance(things[i].LocalPosition, rests[i] + from) > Tolerance)
                rests[i] = things[i].LocalPosition;
            things[i].LocalPosition = rests[i] + to;
        }
    }
}

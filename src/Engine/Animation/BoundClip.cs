using System;
using System.Numerics;

namespace Engine;

/// <summary>A clip tied to the objects that it moves.</summary>
sealed class BoundClip(Clip clip, BoundTrack[] tracks)
{
    public Clip Clip => clip;

    /// <summary>Writes the pose at a time that counts whole lengths.</summary>
    public void Sample(double normalized, Vector4[] into)
    {
        var time = (float)(clip.Loops ? normalized - Math.Floor(normalized) : Math.Clamp(normalized, 0, 1)) * clip.Length;
        foreach (ref readonly var track in tracks.AsSpan())
            into[track.Place] = track.At(time, into[track.Place]);
    }
}

using System;
using System.Numerics;

namespace Viewer;

/// <summary>A picture far behind the stage. It repeats sideways, and follows the camera the more, the farther it is.</summary>
[UpdateOrder(-80)]
sealed class Distance : Component
{
    /// <summary>Height of the camera at which everything stands at its base.</summary>
    const float Home = 6;

    /// <summary>Hills go up less than along, so that the ground always hides their feet.</summary>
    const float Rise = 0.4f;

    /// <summary>0 stands with the ground, 1 goes with the camera.</summary>
    public float Share { get; set; }

    /// <summary>Units a second, by itself.</summary>
    public float Drift { get; set; }

    public float Width { get; set; }

    public float Base { get; set; }

    protected override void OnLateFrame()
    {
        var eye = Camera.Main!.Transform.Position;
        var place = eye.X * Share + Drift * (float)Clock.Time;
        place += MathF.Round((eye.X - place) / Width) * Width;
        Transform.Position = new Vector3(place, Base + (eye.Y - Home) * Share * Share * Rise, 0);
    }
}

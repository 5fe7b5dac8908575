/*
 * Paints the corners of two images in greys each frame, by the real clock: two pairs of corners in
 * the line swap light and dark, while a bright spot goes round the core.
 */
using System;
using Engine;

namespace Yarv;

/// <summary>A core in whose light goes round.</summary>
public sealed class DevelopingTopCore : Component
{
    [Stored] public Image CoreImage;
    [Stored] public Image CoreLineImage;

    CornerPaint core = null!;
    CornerPaint line = null!;

    protected override void OnCreated() => (core, line) = (new CornerPaint(CoreImage), new CornerPaint(CoreLineImage));

    protected override void OnFrame()
    {
        var time = Clock.RealTime;
        // The swing up to 2 is cut at 1, so the line rests while it is above that.
        var weight = float.Min(Cycle.PingPong(2 * time, 2), 1);
        var (low, high) = (Grey(1 - weight), Grey(weight));
        line.SetColors(low, high, high, low);
        core.SetColors(Round(0), Round(1), Round(2), Round(3));

        // Corners are a quarter turn apart and the negative half of the sine stays dark: at time 0
        // only corner 1 is lit.
        Color Round(int corner) => Grey(float.Clamp((float)System.Math.Sin(corner * MathF.PI / 2 + time), 0, 1));
    }

    static Color Grey(float light) => new(light, light, light);
}

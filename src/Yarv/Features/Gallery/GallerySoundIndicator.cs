using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Bars that dance while music plays. They know nothing of the music itself.</summary>
public sealed class GallerySoundIndicator : BehaviourBase
{
    /// <summary>How often a bar jumps, in a second.</summary>
    const float Jumps = 18.6f;

    [Stored] public RectTransform[] Bars = [];

    /// <summary>Heights from 0 to 1; each sinks by 1 in a second.</summary>
    float[] timers = [];

    float volumeScale = 1;

    public bool IsPlaying { get; set; }

    /// <summary>Stays flat while the former music fades, and rises with the new one.</summary>
    public void Swell(double delay, double seconds)
    {
        Tween.Kill(this);
        volumeScale = 0;
        Tween.To(this, static bars => bars.volumeScale, static (bars, scale) => bars.volumeScale = scale, 1, seconds).Delay(delay);
    }

    protected override void OnCreated() => timers = new float[Bars.Length];

    protected override void OnFrame()
    {
        var seconds = (float)Clock.Delta;
        for (var i = 0; i < Bars.Length; i++)
        {
            if (IsPlaying && Engine.Random.Float(0, 1) < Jumps * seconds)
                timers[i] = MathF.Max(timers[i], Engine.Random.Float(0, 1));
            timers[i] = MathF.Max(timers[i] - seconds, 0);
            Bars[i].LocalScale = new Vector3(1, timers[i] * volumeScale, 1);
        }
    }
}

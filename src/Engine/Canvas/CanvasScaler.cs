using System;
using System.Numerics;

namespace Engine;

/// <summary>Decides how many pixels texts get for each unit of the canvas on its object. The canvas keeps its size.</summary>
[Needs(typeof(Canvas))]
public class CanvasScaler : Component
{
    [Stored] public Vector2 ReferenceSize = Canvas.FullSize;
    [Stored] public ScreenMatch Match;

    /// <summary>For <see cref="ScreenMatch.Blend"/>: 0 follows the width, 1 the height.</summary>
    [Stored] public float HeightShare = 1;

    public float Scale { get; private set; } = 1;

    /// <summary>Pixels of the screen for each unit of the reference size.</summary>
    protected virtual float ComputeScale() => ScaleFor(new Vector2(Screen.Width, Screen.Height));

    protected float ScaleFor(Vector2 screen)
    {
        var (byWidth, byHeight) = (screen.X / ReferenceSize.X, screen.Y / ReferenceSize.Y);
        return Match switch
        {
            ScreenMatch.Expand => MathF.Min(byWidth, byHeight),
            ScreenMatch.Shrink => MathF.Max(byWidth, byHeight),
            _ => MathF.Pow(2, float.Lerp(MathF.Log2(byWidth), MathF.Log2(byHeight), Math.Clamp(HeightShare, 0, 1))),
        };
    }

    protected override void OnEnabled()
    {
        Screen.Resized += Update;
        Get<Canvas>()!.Take(this);
        Update();
    }

    protected override void OnDisabled()
    {
        Screen.Resized -= Update;
        Get<Canvas>()?.Take(null);
    }

    void Update()
    {
        if (ComputeScale() is > 0 and < 100 and var scale)
            Scale = scale;
    }
}

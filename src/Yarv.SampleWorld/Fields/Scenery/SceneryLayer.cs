using System;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// Something behind a field that repeats after <see cref="Width"/>. It is drawn as on the stage: y runs down, and the ground lies at
/// <see cref="Ground"/>.
/// </summary>
/// <param name="FollowX">How much of the camera's way it goes along: 1 for what is endlessly far.</param>
/// <param name="Haze">How much of the horizon's colour it takes on.</param>
sealed record SceneryLayer(float FollowX, float FollowY, float Haze, Action<SKCanvas> Draw)
{
    public const float Width = 1152;
    public const float Ground = 728;

    /// <summary>As high as the camera sees when a boss is far away.</summary>
    public const float Top = -400;

    /// <summary>As low as it sees beside a bridge.</summary>
    public const float Bottom = 1000;

    /// <summary>What shines when it is dark.</summary>
    public Action<SKCanvas>? Lights { get; init; }

    public SceneryMist? Mist { get; init; }

    /// <summary>Draws something also where it reaches over the seam.</summary>
    public static void Around(float x, Action<float> draw)
    {
        foreach (var at in (ReadOnlySpan<float>)[x - Width, x, x + Width])
            draw(at);
    }
}

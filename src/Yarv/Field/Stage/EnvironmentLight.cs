using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The colours and lights of a sky, which run into those of the next.</summary>
/// <param name="Top">Of the sky to the left, and from above.</param>
/// <param name="Right">Of the sky to the right.</param>
/// <param name="Fog">Also of the horizon.</param>
/// <param name="StarPower">From 0 to 1.</param>
readonly record struct EnvironmentLight(
    Color Top, Color Right, Color Ground, Color Equator, Color Fog, float CloudOffset, float CloudScale, float StarPower)
{
    public EnvironmentLight(MasterEnvironment environment)
        : this(
            new Color32(environment.TopR, environment.TopG, environment.TopB),
            new Color32(environment.SkyRightR, environment.SkyRightG, environment.SkyRightB),
            new Color32(environment.AmbR, environment.AmbG, environment.AmbB),
            new Color32(environment.WthR, environment.WthG, environment.WthB),
            new Color32(environment.FogR, environment.FogG, environment.FogB),
            environment.CloudOffset, environment.CloudScale, environment.StarPower / 100f)
    {
    }

    public static EnvironmentLight White => new(Color.White, Color.White, Color.White, Color.White, Color.White, 0, 0, 0);

    public static EnvironmentLight Lerp(in EnvironmentLight a, in EnvironmentLight b, float share) => new(
        Color.Lerp(a.Top, b.Top, share), Color.Lerp(a.Right, b.Right, share), Color.Lerp(a.Ground, b.Ground, share),
        Color.Lerp(a.Equator, b.Equator, share), Color.Lerp(a.Fog, b.Fog, share),
        float.Lerp(a.CloudOffset, b.CloudOffset, share), float.Lerp(a.CloudScale, b.CloudScale, share),
        float.Lerp(a.StarPower, b.StarPower, share));
}

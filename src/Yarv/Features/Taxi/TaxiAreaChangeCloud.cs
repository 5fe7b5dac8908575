using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>One of the clouds that close before the taxi's map while the province changes.</summary>
public sealed class TaxiAreaChangeCloud : Component
{
    /// <summary>Half the cloud's width and height, in canvas units.</summary>
    const float SizeBase = 512;

    const float NearSize = 1.5f;
    const float FarSize = 1;

    /// <summary>Nothing is seen of the cloud then; with less, more.</summary>
    const float NearVolume = 2;

    static readonly int Volume = Shader.Id("_CloudVolume");
    static readonly int SpeedX = Shader.Id("_CloudSpeedX");
    static readonly int SpeedY = Shader.Id("_CloudSpeedY");

    [Stored] public MeshRenderer MeshRenderer;

    float farVolume;

    /// <param name="index">Those with a higher one lie before the others.</param>
    /// <param name="farVolume">Of the closed curtain.</param>
    public void Setup(int index, Vector2 speed, Color colour, float farVolume)
    {
        this.farVolume = farVolume;
        MeshRenderer.Order += index;
        var material = MeshRenderer.Material;
        material.Colour = colour;
        material.Set(SpeedX, speed.X);
        material.Set(SpeedY, speed.Y);
        material.Set(Shaders.MainTexturePlace, new Vector4(1, 1, Random.Float(0, 1), Random.Float(0, 1)));
        Object.Active = false;
    }

    /// <summary>Hides the map.</summary>
    public Tween FadeOut(double duration, double delay) => Close(0, 1, duration).Delay(delay).OnStart(() => Object.Active = true);

    /// <summary>Shows it again.</summary>
    public Tween FadeIn(double duration) => Close(1, 0, duration).OnComplete(() => Object.Active = false);

    Tween<float> Close(float from, float to, double duration)
    {
        Tween.Kill(this);
        return Tween.To(this, _ => from, static (cloud, share) =>
        {
            var size = SizeBase * float.Lerp(NearSize, FarSize, share);
            cloud.Transform.LocalScale = new Vector3(size, size, 1);
            cloud.MeshRenderer.Material.Set(Volume, float.Lerp(NearVolume, cloud.farVolume, share));
        }, to, duration);
    }
}

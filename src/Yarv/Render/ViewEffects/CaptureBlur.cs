using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Blurs a picture in place, a little in each of ten frames.</summary>
public static class CaptureBlur
{
    const int Steps = 10;

    const string Fragment = """
        in vec2 texel;
        out vec4 result;
        uniform sampler2D _MainTex;
        uniform vec4 _Step;
        void main()
        {
            result = texture(_MainTex, texel) * 0.375
                + (texture(_MainTex, texel + _Step.xy) + texture(_MainTex, texel - _Step.xy)) * 0.3125;
        }
        """;

    static readonly int Step = Shader.Id("_Step");
    static readonly Material Material = new(new Shader("Blur", new ShaderPass(Fragment) { Blend = Blend.None, DepthTest = false }));

    /// <param name="texture">The caller's own; what it shows changes while it is blurred.</param>
    /// <param name="onComplete">Runs also when the picture has been destroyed.</param>
    public static Routine Start(RenderTexture texture, Action? onComplete = null) => CameraManager.I.Run(Blur(texture, onComplete));

    static IEnumerator Blur(RenderTexture texture, Action? onComplete)
    {
        for (var i = 0; i < Steps && texture != null; i++)
        {
            var between = Draw.Temporary(texture.Width, texture.Height);
            Blur(texture, between, new Vector2(1.5f / texture.Width, 0));
            Blur(between, texture, new Vector2(0, 1.5f / texture.Height));
            yield return Wait.EndOfFrame;
        }

        onComplete?.Invoke();
    }

    static void Blur(RenderTexture from, RenderTexture to, Vector2 step)
    {
        Material.Set(Step, new Vector4(step, 0, 0));
        Draw.Blit(from, to, Material);
    }
}

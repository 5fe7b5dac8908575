/*
 * Multiplies picture, vertex colour and _TintColor, doubles the product and adds it to what is
 * already drawn, without writing depth.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Light that lies over the field. Half of a tint's range is full brightness.</summary>
static class GlowShader
{
    public static Material Material { get; } = new(Make()) { Name = "glow" };

    static Shader Make()
    {
        var shader = new Shader("Glow", new ShaderPass("""
            in vec2 texel;
            in vec4 tint;
            out vec4 result;
            uniform sampler2D _MainTex;
            uniform vec4 _TintColor;
            void main()
            {
                result = texture(_MainTex, texel) * tint * _TintColor * 2.0;
            }
            """) { Blend = Blend.Add, DepthWrite = false });
        // Black makes the product zero, and adding zero changes nothing, so the glow stays unseen
        // until a tint is set.
        shader.Defaults.Set(Shader.Id("_TintColor"), Color.Black);
        return shader;
    }
}

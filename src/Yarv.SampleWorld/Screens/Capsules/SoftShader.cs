/*
 * Blurs a picture by mixing each point with four neighbours, six steps away.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Takes the sharpness off a picture that lies behind a screen.</summary>
static class SoftShader
{
    /// <summary>
    /// The weights add up to one, 0.25 + 4 × 0.1875, which keeps the brightness.
    /// </summary>
    const string Fragment = """
        in vec2 texel;
        out vec4 result;
        uniform sampler2D _MainTex;
        uniform float _OneWidth;
        uniform float _OneHeight;
        void main()
        {
            vec2 across = vec2(_OneWidth, 0) * 6;
            vec2 up = vec2(0, _OneHeight) * 6;
            result = texture(_MainTex, texel) * 0.25
                + (texture(_MainTex, texel + across) + texture(_MainTex, texel - across)
                + texture(_MainTex, texel + up) + texture(_MainTex, texel - up)) * 0.1875;
        }
        """;

    /// <summary>
    /// A single material for all: a value set on it shows in each stage camera.
    /// </summary>
    public static Material Material { get; } =
        new(new Shader("Soft", new ShaderPass(Fragment) { Blend = Blend.None, DepthTest = false })) { Name = "soft" };
}

/*
 * Holds one shared material that adds a colour to a texture. The vertex stage hands the uv and
 * colour on, and the fragment stage combines them.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Adds the element's colour to its picture: white makes a shape of it, black leaves it alone.</summary>
static class FlashShader
{
    const string Vertex = """
        out vec2 texel;
        out vec4 tint;
        void main()
        {
            texel = uv;
            tint = colour;
            gl_Position = _ViewProjection * (_Object * vec4(position, 1));
        }
        """;

    /// <summary>
    /// A channel of 0.6 with a tint of 0.7 makes 1.3 and is held at 1. Alpha is multiplied instead,
    /// so a black tint can still fade the picture.
    /// </summary>
    const string Fragment = """
        in vec2 texel;
        in vec4 tint;
        out vec4 result;
        uniform sampler2D _MainTex;
        void main()
        {
            vec4 picture = texture(_MainTex, texel);
            result = vec4(min(picture.rgb + tint.rgb, vec3(1)), picture.a * tint.a);
        }
        """;

    public static Material Material { get; } = new(new Shader("Flash", new ShaderPass(Vertex, Fragment)
    {
        DepthTest = false,
        Stencil = StencilUse.Test,
    })) { Name = "flash" };
}

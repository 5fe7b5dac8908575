using Engine;

namespace Yarv.SampleWorld;

/// <summary>Adds the element's colour to its picture: white makes a shape of it, black leaves it alone.</summary>
static class FlashShader
{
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

    public static Material Material { get; } = new(new Shader("Flash", new ShaderPass(Fragment)
    {
        DepthTest = false,
        Stencil = StencilUse.Test,
    })) { Name = "flash" };
}

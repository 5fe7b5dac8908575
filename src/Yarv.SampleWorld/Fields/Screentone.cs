/*
 * Builds the template of a capture effect whose shader lays a slanted grid of dots over the view,
 * 72 cells to its width. Each cell takes one colour sample at its middle, so a dot has one size
 * throughout.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Prints the view as comics are printed: dots on coloured paper, larger where it is darker.</summary>
static class Screentone
{
    /// <summary>
    /// The radius grows with darkness: a brightness of 0.75 gives 0.35, and black gives 0.7, almost
    /// to the cell's corner.
    /// </summary>
    const string Fragment = """
        in vec2 texel;
        out vec4 result;
        uniform sampler2D _MainTex;
        uniform vec4 _Color, _Paper, _Ink;
        const mat2 Slant = mat2(0.866, 0.5, -0.5, 0.866);
        void main()
        {
            vec2 grid = vec2(textureSize(_MainTex, 0)) / float(textureSize(_MainTex, 0).x) * 72.0;
            vec2 place = Slant * (texel * grid);
            vec2 middle = floor(place) + 0.5;
            vec3 seen = textureLod(_MainTex, (middle * Slant) / grid, 0.0).rgb;
            float radius = 0.7 * sqrt(1.0 - dot(seen, vec3(0.3, 0.59, 0.11)));
            float ink = 1.0 - smoothstep(radius - 0.1, radius + 0.1, distance(place, middle));
            result = vec4(mix(_Paper.rgb, _Ink.rgb, ink), _Color.a);
        }
        """;

    public static CaptureScreentone Build()
    {
        var print = SceneObject.Template("capturescreentone").Add<CaptureScreentone>();
        print.Mat = new Material(new Shader("Screentone", new ShaderPass(Fragment))) { Name = "screentone" };
        // The names must match the uniforms in Fragment.
        print.Mat.Set(Shader.Id("_Paper"), Palette.Sky.Light.ToColor());
        print.Mat.Set(Shader.Id("_Ink"), Palette.Sky.Base.ToColor());
        return print;
    }
}

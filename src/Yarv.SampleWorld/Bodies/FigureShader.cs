using Engine;

namespace Yarv.SampleWorld;

/// <summary>
/// Draws figures of cut paper: one ink line round the whole figure, then the pieces over each other with a thinner one. Lines have the same
/// width on the stage, however large the figure is.
/// </summary>
static class FigureShader
{
    /// <summary>The figure's sheet; its alpha tells how far a point lies inside or outside its piece.</summary>
    public static readonly int BodyTexture = Shader.Id("_BodyTex");

    const string Vertex = """
        out vec2 texel;
        out vec4 tint;
        out float height;
        void main()
        {
            texel = uv;
            tint = colour;
            gl_Position = _ViewProjection * (_Object * vec4(position, 1));
            height = gl_Position.y / gl_Position.w;
        }
        """;

    /// <summary>Distances are units of the drawing; a unit of the stage is 1/512 of the view's half height.</summary>
    static readonly string head = $$"""
        in vec2 texel;
        in vec4 tint;
        in float height;
        out vec4 result;
        uniform sampler2D _BodyTex;
        const vec3 ink = vec3({{Palette.Ink.Base.Red}}, {{Palette.Ink.Base.Green}}, {{Palette.Ink.Base.Blue}}) / 255.0;
        float inside(float alpha) { return alpha * {{FigureSheet.Reach + FigureSheet.Depth:0.0}} - {{FigureSheet.Reach:0.0}}; }
        // Where a joint folds the paper, a pixel would seem to hold far more of it than elsewhere.
        float pixel()
        {
            vec2 size = vec2(textureSize(_BodyTex, 0)) / {{FigureSheet.Scale:0.0}};
            vec2 x = dFdx(texel) * size, y = dFdy(texel) * size;
            return clamp(sqrt(abs(x.x * y.y - x.y * y.x)), 0.2, 2.5);
        }
        float stage(float pixel) { return pixel / max(length(vec2(dFdx(height), dFdy(height))), 1e-6) / 512.0; }

        """;

    static readonly string outline = head + """
        void main()
        {
            float size = pixel();
            float alpha = inside(texture(_BodyTex, texel).a) + min(3.0 * stage(size), 11.0 - size);
            result = vec4(ink, clamp(alpha / size + 0.5, 0.0, 1.0));
            if (result.a <= 0.0)
                discard;
        }
        """;

    static readonly string pieces = head + """
        vec4 piece(vec2 at, float size, float line)
        {
            vec4 paper = texture(_BodyTex, at);
            float depth = inside(paper.a);
            float cover = clamp((depth + line) / size + 0.5, 0.0, 1.0);
            return vec4(mix(ink, paper.rgb, clamp(depth / size + 0.5, 0.0, 1.0)) * cover, cover);
        }
        void main()
        {
            float size = pixel();
            float line = 1.5 * stage(size);
            vec2 x = dFdx(texel) * 0.25, y = dFdy(texel) * 0.25;
            vec4 sum = piece(texel + x + y * 0.5, size, line) + piece(texel - x - y * 0.5, size, line)
                + piece(texel + y - x * 0.5, size, line) + piece(texel - y + x * 0.5, size, line);
            if (sum.a <= 0.0)
                discard;
            result = vec4(mix(sum.rgb / sum.a, tint.rgb, tint.a), sum.a / 4.0);
        }
        """;

    static readonly string shape = head + """
        void main()
        {
            result = vec4(0.0);
            if (inside(texture(_BodyTex, texel).a) + 1.5 * stage(pixel()) < 0.0)
                discard;
        }
        """;

    public static Shader Figure { get; } = new("Figure", new ShaderPass(Vertex, outline), new ShaderPass(Vertex, pieces));

    /// <summary>Leaves only depth, so that what lies a little behind is hidden there, even if it is drawn later.</summary>
    public static Shader Cover { get; } = new("Cover", new ShaderPass(Vertex, shape) { DepthWrite = true, WritesColour = false });

    public static Material Material(Shader shader, FigureSheet sheet, string name)
    {
        var material = new Material(shader) { Name = name };
        material.Set(BodyTexture, sheet.Texture);
        return material;
    }
}

using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>
/// Draws figures of cut paper: one ink line round the whole figure, then the pieces over each other with a thinner one. Lines have the same
/// width on the stage, however large the figure is.
/// </summary>
static class FigureShader
{
    /// <summary>What a texture's u is raised by for pieces that hide what the figure holds.</summary>
    public const float Covering = 2;

    static readonly int ClothesTexture = Shader.Id("_EquipTex");

    /// <summary>Stands for clothes that nobody wears.</summary>
    static readonly Texture Nothing = new("nothing", 1, 1, [default]);

    const string Vertex = """
        out vec2 texel;
        out vec4 tint;
        out float height;
        uniform vec4 _PositionOffset;
        void main()
        {
            texel = uv;
            tint = colour;
            gl_Position = _ViewProjection * (_Object * vec4(position, 1) + vec4(_PositionOffset.xyz, 0));
            height = gl_Position.y / gl_Position.w;
        }
        """;

    /// <summary>Lets the far end hang down.</summary>
    static readonly string BentVertex = Vertex
        .Replace("uniform vec4 _PositionOffset;", "uniform vec4 _PositionOffset;\nuniform float _DeflectionPower;")
        .Replace("vec4(position, 1)", "vec4(position - vec3(0, _DeflectionPower * position.x * position.x, 0), 1)");

    const string OwnPaper = "vec4 paper(vec2 at) { return texture(_BodyTex, at); }";

    /// <summary>People wear their own clothes where there are no others.</summary>
    const string DressedPaper = """
        uniform sampler2D _EquipTex;
        vec4 paper(vec2 at)
        {
            vec4 worn = texture(_EquipTex, at);
            return worn.a > 0.004 ? worn : texture(_BodyTex, at);
        }
        """;

    /// <summary>Half the height of the stage, in its units.</summary>
    const float StageHeight = 512;

    /// <summary>The same of a portrait, as it is shown on the stage.</summary>
    const float PortraitHeight = 50;

    /// <summary>Distances are units of the drawing.</summary>
    /// <param name="height">Of what the view shows, halved, in units of the stage.</param>
    static string Head(float reach, float height) => $$"""
        in vec2 texel;
        in vec4 tint;
        in float height;
        out vec4 result;
        uniform sampler2D _BodyTex;
        uniform vec4 _Color;
        uniform vec4 _AddColor;
        uniform vec4 _SheetSize;
        const vec3 ink = vec3({{Palette.Ink.Base.Red}}, {{Palette.Ink.Base.Green}}, {{Palette.Ink.Base.Blue}}) / 255.0;
        const float reach = {{reach:0.0}};
        float inside(float alpha) { return alpha * (reach + {{FigureSheet.Depth:0.0}}) - reach; }
        // Where a joint folds the paper, a pixel would seem to hold far more of it than elsewhere.
        float pixel()
        {
            vec2 x = dFdx(texel) * _SheetSize.xy, y = dFdy(texel) * _SheetSize.xy;
            return clamp(sqrt(abs(x.x * y.y - x.y * y.x)), 0.2, 2.5);
        }
        float stage(float pixel) { return pixel / max(length(vec2(dFdx(height), dFdy(height))), 1e-6) / {{height:0.0}}; }
        // A figure that fades leaves out ever more pixels, the same in all pieces, so that none shines through another.
        void fade()
        {
            const float order[16] = float[](0.5, 8.5, 2.5, 10.5, 12.5, 4.5, 14.5, 6.5, 3.5, 11.5, 1.5, 9.5, 15.5, 7.5, 13.5, 5.5);
            ivec2 at = ivec2(gl_FragCoord.xy) & 3;
            if (_Color.a * 16.0 < order[at.y * 4 + at.x])
                discard;
        }
        vec2 place() { return vec2(texel.x > 1.5 ? texel.x - {{Covering:0.0}} : texel.x, texel.y); }
        vec3 lit(vec3 paper) { return paper * _Color.rgb + _AddColor.rgb; }

        """;

    const string Outline = """
        void main()
        {
            float size = pixel();
            float alpha = inside(paper(place()).a) + min(3.0 * stage(size), reach - 1.0 - size);
            result = vec4(lit(ink), clamp(alpha / size + 0.5, 0.0, 1.0));
            if (result.a <= 0.0)
                discard;
            fade();
        }
        """;

    /// <summary>Round the ink line, for those whose mask says so.</summary>
    static readonly string Border = $$"""
        uniform sampler2D _MaskTex;
        const vec3 gold = vec3({{Palette.Yuzu.Base.Red}}, {{Palette.Yuzu.Base.Green}}, {{Palette.Yuzu.Base.Blue}}) / 255.0;
        void main()
        {
            if (texture(_MaskTex, vec2(0.5)).a < 0.5)
                discard;
            float size = pixel();
            float alpha = inside(paper(place()).a) + min(7.0 * stage(size), reach - 1.0 - size);
            result = vec4(lit(gold), clamp(alpha / size + 0.5, 0.0, 1.0));
            if (result.a <= 0.0)
                discard;
            fade();
        }
        """;

    /// <summary>Outside the border, or the ink line where there is none. The game lets its colour pulse.</summary>
    /// <param name="width">In units of the stage.</param>
    static string Rim(float width, string colour) => $$"""
        uniform sampler2D _MaskTex;
        uniform vec4 _OutlineColor;
        const vec3 glow = vec3({{Palette.Coral.Base.Red}}, {{Palette.Coral.Base.Green}}, {{Palette.Coral.Base.Blue}}) / 255.0;
        void main()
        {
            float size = pixel();
            float border = texture(_MaskTex, vec2(0.5)).a < 0.5 ? 3.0 : 7.0;
            float alpha = inside(paper(place()).a) + min((border + {{width:0.0}}) * stage(size), reach - 1.0 - size);
            result = vec4(lit({{colour}}), clamp(alpha / size + 0.5, 0.0, 1.0));
            if (result.a <= 0.0)
                discard;
            fade();
        }
        """;

    const string Pieces = """
        vec4 piece(vec2 at, float size, float line)
        {
            vec4 sheet = paper(at);
            float depth = inside(sheet.a);
            float cover = clamp((depth + line) / size + 0.5, 0.0, 1.0);
            return vec4(mix(ink, sheet.rgb, clamp(depth / size + 0.5, 0.0, 1.0)) * cover, cover);
        }
        void main()
        {
            float size = pixel();
            float line = 1.5 * stage(size);
            vec2 x = dFdx(texel) * 0.25, y = dFdy(texel) * 0.25;
            vec2 at = place();
            vec4 sum = piece(at + x + y * 0.5, size, line) + piece(at - x - y * 0.5, size, line)
                + piece(at + y - x * 0.5, size, line) + piece(at - y + x * 0.5, size, line);
            if (sum.a <= 0.0)
                discard;
            fade();
            result = vec4(lit(mix(sum.rgb / sum.a, tint.rgb, tint.a)), sum.a / 4.0);
        }
        """;

    /// <summary>Features of a face are colours without a line. They come in three rows, each from the picture that was chosen for it.</summary>
    const string FacePaper = """
        uniform sampler2D _EyebrowTex;
        uniform sampler2D _EyeTex;
        uniform sampler2D _MouthTex;
        vec4 paper(vec2 at)
        {
            vec4 eyebrow = texture(_EyebrowTex, at), eye = texture(_EyeTex, at), mouth = texture(_MouthTex, at);
            return at.y > 2.0 / 3.0 ? eyebrow : at.y > 1.0 / 3.0 ? eye : mouth;
        }
        """;

    const string ExpressionPaper = "uniform sampler2D _ExpressionTex; vec4 paper(vec2 at) { return texture(_ExpressionTex, at); }";

    const string Paint = """
        void main()
        {
            vec4 sheet = paper(place());
            if (sheet.a <= 0.0)
                discard;
            fade();
            result = vec4(lit(sheet.rgb), sheet.a);
        }
        """;

    /// <summary>Leaves only depth, so that what lies a little behind is hidden there, even if it is drawn later.</summary>
    const string Cover = """
        void main()
        {
            result = vec4(0.0);
            if (texel.x < 1.5 || inside(paper(place()).a) + 1.5 * stage(pixel()) < 0.0)
                discard;
            fade();
        }
        """;

    /// <summary>For things.</summary>
    public static Shader Figure { get; } = new("Figure", Pass(OwnPaper, Outline), Pass(OwnPaper, Pieces));

    /// <summary>For what bends.</summary>
    public static Shader Rod { get; } = new(
        "Rod", new ShaderPass(BentVertex, Head(FigureSheet.Reach, StageHeight) + OwnPaper + Outline),
        new ShaderPass(BentVertex, Head(FigureSheet.Reach, StageHeight) + OwnPaper + Pieces));

    /// <summary>For monsters. Strong ones have a golden border.</summary>
    public static Shader Monster { get; } = new(
        "Monster", Pass(OwnPaper, Border, FigureSheet.WideReach), Pass(OwnPaper, Outline, FigureSheet.WideReach), Pass(OwnPaper, Pieces, FigureSheet.WideReach));

    /// <summary>For the monster that the player aims at: a bright rim, with ink round it.</summary>
    public static Shader ChosenMonster { get; } = new(
        "ChosenMonster",
        [Pass(OwnPaper, Rim(5, "ink"), FigureSheet.WideReach), Pass(OwnPaper, Rim(3.5f, "mix(glow, vec3(1.0), _OutlineColor.r)"), FigureSheet.WideReach), .. Monster.Passes]);

    /// <summary>For people, who wear clothes and hold things in their hands.</summary>
    public static Shader Human { get; } = new(
        "Human", Pass(DressedPaper, Outline), Pass(DressedPaper, Pieces),
        new ShaderPass(Vertex, Head(FigureSheet.Reach, StageHeight) + DressedPaper + Cover) { DepthWrite = true, WritesColour = false });

    /// <summary>For pictures of faces, which are shown much smaller than the stage.</summary>
    public static Shader Portrait { get; } = new(
        "Portrait", Pass(DressedPaper, Outline, height: PortraitHeight), Pass(DressedPaper, Pieces, height: PortraitHeight));

    /// <summary>For people in talks. Their line is drawn before all their parts, by <see cref="TalkOutline"/>.</summary>
    public static Shader TalkBody { get; } = new("TalkBody", Pass(DressedPaper, Pieces));

    public static Shader TalkOutline { get; } = new("TalkOutline", Pass(DressedPaper, Outline));

    static Shader TalkFace { get; } = new("TalkFace", Pass(FacePaper, Paint));

    static Shader TalkExpression { get; } = new("TalkExpression", Pass(ExpressionPaper, Paint));

    /// <param name="face">Shown until the game has chosen one.</param>
    public static Material Face(Texture face)
    {
        var material = Material(TalkFace, "face", FaceSheet.Plan.Size);
        foreach (var feature in (int[])[BodyShader.EyebrowTex, BodyShader.EyeTex, BodyShader.MouthTex])
            material.Set(feature, face);
        return material;
    }

    public static Material Expression()
    {
        var material = Material(TalkExpression, "expression", FaceSheet.ExpressionPlan.Size);
        material.Set(BodyShader.ExpressionTex, Nothing);
        return material;
    }

    /// <param name="size">Of the sheet, in units of the drawing.</param>
    /// <param name="sheet">Each body may bring its own.</param>
    public static Material Material(Shader shader, string name, Vector2 size, Texture? sheet = null)
    {
        var material = new Material(shader) { Name = name };
        material.Set(BodyShader.SheetSize, new Vector4(size, 0, 0));
        material.Set(BodyShader.Color, Color.White);
        if (sheet != null)
            material.Set(BodyShader.BodyTex, sheet!);
        if (shader == Human || shader == Portrait || shader == TalkBody || shader == TalkOutline)
            material.Set(ClothesTexture, Nothing);
        if (shader == Monster || shader == ChosenMonster)
            material.Set(BodyShader.MaskTex, Nothing);
        return material;
    }

    static ShaderPass Pass(string paper, string main, float reach = FigureSheet.Reach, float height = StageHeight) =>
        new(Vertex, Head(reach, height) + paper + main);
}

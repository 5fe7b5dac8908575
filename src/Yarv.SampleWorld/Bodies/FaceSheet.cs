/*
 * Paints the face features of a person in talks, and the blush or gloom laid over a face. Paint
 * walks the names in Plan, and Draw picks the drawing for each from the mood and the state in the
 * name. Plan keeps brows, eyes and mouths in separate bands, which lets FigureShader take each
 * band from a different texture. Blush and gloom go through PaintExpression onto a plan of their
 * own.
 */
using System;
using System.Linq;
using Engine;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>
/// The painted faces of talks, one picture for each mood: a row of brows, one of eyes and one of mouths. The game may take each row from
/// another picture.
/// </summary>
static class FaceSheet
{
    /// <summary>The one piece of <see cref="ExpressionPlan"/>.</summary>
    public const string Expression = "expression";

    /// <summary>Lies over a whole face.</summary>
    public const string Blush = "blush";

    /// <inheritdoc cref="Blush"/>
    public const string Gloom = "gloom";

    const int Width = 600;
    /// <summary>
    /// In pixels of the sheet. Three equal rows are needed, because the face shader switches
    /// textures at thirds of the height.
    /// </summary>
    const int RowHeight = 96;

    /// <summary>
    /// One area serves all three eye states, so they line up when one replaces another. Static
    /// order matters: Arrange reads this and Rows, so both stand before Plan.
    /// </summary>
    static readonly SKRect EyesArea = new(-42, -243, 42, -204);

    static readonly string[][] Rows =
        [["brows"], ["eyes_open", "eyes_semiopen", "eyes_close"], ["mouth_open", "mouth_semiopen", "mouth_close"]];

    public static SheetPlan Plan { get; } = Arrange();

    /// <summary>What lies over the whole face has a picture of its own, the same for everybody.</summary>
    public static SheetPlan ExpressionPlan { get; } = ArrangeExpression();

    public static Texture Paint(Look look, Mood mood) =>
        FigureSheet.Paint($"{look.Name}_{mood}", Plan, Plan.Names.Select(name => Part(name, AreaOf(name), canvas => Draw(canvas, look, mood, name))));

    /// <summary>Hot cheeks.</summary>
    public static Texture PaintBlush() => PaintExpression(Blush, canvas =>
    {
        // Each stroke runs 4 to the left, so its start is moved 2 to the right to centre it. For
        // side 1 and i 0 it goes from (30, -215) to (26, -207), with its middle at (28, -211), the
        // centre of the dot.
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Dot(side * 28, -211, 14, 8, Coral.Base.Fade(0.45f));
            for (var i = -1; i <= 1; i++)
                canvas.Line($"M{side * 28 + i * 6 + 2},-215 l-4,8", Coral.Shade, 2);
        }
    });

    /// <summary>A shadow that falls from above.</summary>
    public static Texture PaintGloom() => PaintExpression(Gloom, canvas =>
    {
        // The rectangle may reach past the face, since PaintExpression clips it to the face's
        // shape.
        canvas.Fill(-50, -294, 100, 60, Board.Base.Fade(0.35f));
        for (var x = -36; x <= 36; x += 8)
            canvas.Line($"M{x},-250 v{(x / 4 % 2 == 0 ? 22 : 14)}", Board.Base.Fade(0.6f), 2);
    });

    /// <summary>
    /// Both pictures use the same piece name and plan, so either fits the expression material
    /// without other coordinates.
    /// </summary>
    static Texture PaintExpression(string name, Action<SKCanvas> draw) => FigureSheet.Paint(
        name, ExpressionPlan, [Part(Expression, ExpressionArea, canvas => canvas.Within(HumanDrawing.FaceShape(isSide: false), draw))]);

    static SKRect ExpressionArea => HumanDrawing.FaceShape(isSide: false).TightBounds;

    static void Draw(SKCanvas canvas, Look look, Mood mood, string piece)
    {
        var name = FaceDrawing.NameOf(mood);
        var isJoy = mood == Mood.Joy;
        switch (piece)
        {
            case "brows":
                foreach (var side in new[] { -1, 1 })
                    FaceDrawing.DrawBrow(canvas, look, false, side, name);
                break;
            case "eyes_open":
                DrawEyes(canvas, look, mood, name);
                break;
            // Joy keeps its own eyes in all three states, so closing them changes nothing; other
            // moods change to the shared half-open and closed shapes.
            case "eyes_semiopen":
                DrawEyes(canvas, look, mood, isJoy ? name : "semiopen");
                break;
            case "eyes_close":
                DrawEyes(canvas, look, mood, isJoy ? name : "close");
                break;
            // Angry and sad people open their mouths only halfway, so for them this piece and
            // mouth_semiopen look alike.
            case "mouth_open":
                FaceDrawing.DrawMouth(canvas, look, false, mood is Mood.Angry or Mood.Sad ? "semiopen" : "open");
                break;
            case "mouth_semiopen":
                FaceDrawing.DrawMouth(canvas, look, false, isJoy ? "joy_close" : "semiopen");
                break;
            // Of the names in Rows only mouth_close gets here, and a closed mouth takes the shape
            // of the mood.
            default:
                FaceDrawing.DrawMouth(canvas, look, false, name);
                break;
        }
    }

    /// <summary>
    /// Tear and glasses are repeated in every eye state, because only one is shown at a time.
    /// Glasses come last, to lie over both eyes and tear.
    /// </summary>
    static void DrawEyes(SKCanvas canvas, Look look, Mood mood, string eye)
    {
        foreach (var side in new[] { -1, 1 })
            FaceDrawing.DrawEye(canvas, look, false, side, eye);
        if (mood == Mood.Sad)
            FaceDrawing.DrawTear(canvas, false);
        if (look.Mark == FaceMark.Glasses)
            FaceDrawing.DrawGlasses(canvas, false);
    }

    static SheetPlan Arrange()
    {
        var plan = new SheetPlan(Width, RowHeight * Rows.Length) { Scale = HumanSheet.Talk.Plan.Scale };
        // Row 1, the eyes, gets the band from y 96 to 192. Texture rows count from the lower edge,
        // so the brows in row 0 end up in the top third, where the shader looks for them.
        foreach (var (row, names) in Rows.Index())
            foreach (var name in names)
                plan.Add(name, AreaOf(name), new SKRectI(0, row * RowHeight, Width, (row + 1) * RowHeight));
        return plan;
    }

    static SheetPlan ArrangeExpression()
    {
        var plan = new SheetPlan(256, 256) { Scale = HumanSheet.Talk.Plan.Scale };
        plan.Add(Expression, ExpressionArea);
        return plan;
    }

    /// <summary>
    /// Only the word before the underscore counts: "eyes_semiopen" gives "eyes". Anything other
    /// than brows or eyes gets the mouth's area.
    /// </summary>
    static SKRect AreaOf(string piece) => piece.Split('_')[0] switch
    {
        "brows" => FaceDrawing.BrowArea(false),
        "eyes" => EyesArea,
        _ => FaceDrawing.MouthArea(false),
    };

    static BodyPart Part(string name, SKRect area, Action<SKCanvas> draw) =>
        new(name, new Cutout().Draw(Rounded(area.Left, area.Top, area.Width, area.Height, 0), draw));
}

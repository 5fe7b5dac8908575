/*
 * Turns the drawn parts of monster 2010 into a skinned figure with a single part, "Body", and
 * paints the sheet for it. Pieces feeds both: Plan gives each piece its place on the sheet, and
 * Build hangs it on the bones that ChainOf names. Static fields are initialised in textual order,
 * and Plan and Bones both read Pieces, so Pieces has to stay first.
 */
using System.Linq;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>ケシゴロン, a rubber block that bends as it walks.</summary>
public static class EraserBody
{
    /// <summary>Clips show one face and hide the other, so both are there.</summary>
    static readonly BodyPart[] Pieces = [.. MonsterBook.Get(2010).Parts.Select(p => p with { IsAlternative = false }), StrongSign.For(MonsterBook.Get(2010))];

    static readonly SheetPlan Plan = SheetPlan.Of(Pieces, FigureSheet.WideReach);

    /// <summary>
    /// A parent has to stand before its children, because FigureBuilder looks it up while creating
    /// each bone. Places are absolute in the drawing; the builder subtracts the parent's.
    /// </summary>
    internal static readonly FigureBone[] Bones =
    [
        new("Root", 0, 0),
        new("BalloonPosition", 0, -180),
        new("ShotPoint", 76, -66),
        new("Root/j_body", JointOf("body")), new("Root/j_body/j_top", 0, -70),
        new("Root/j_body/j_top/j_face", JointOf("face")), new("Root/j_body/j_top/j_hurt", JointOf("face_hurt")),
        new("Root/j_body/j_l_arm", JointOf("arm_far")), new("Root/j_body/j_r_arm", JointOf("arm_near")),
        new("Root/j_l_foot", JointOf("foot_far")), new("Root/j_r_foot", JointOf("foot_near")),
    ];

    public static Figure Build(ClipTable? clips = null)
    {
        var builder = new FigureBuilder("eraser", Bones, Plan);
        foreach (var piece in Pieces)
            builder.Add(piece.Name, ChainOf(piece.Name));
        builder.AddPart("Body", Pieces.Select(piece => piece.Name));
        return builder.Build(
            FigureShader.Material(FigureShader.Monster, "eraser", Plan.Size, Paint(false)), clips);
    }

    /// <param name="isStrong">With the sign of strong ones.</param>
    public static Texture Paint(bool isStrong) => FigureSheet.Paint("eraser", Plan, Pieces.Where(piece => isStrong || piece.Name != StrongSign.Name));

    static SKPoint JointOf(string piece) => Pieces.First(p => p.Name == piece).Joint;

    /// <summary>
    /// Two bones let the body bend: its weights pass from j_body to j_top over 28 units, centred on
    /// the joint of j_top.
    /// </summary>
    static string[] ChainOf(string piece) => piece switch
    {
        "body" => ["j_body", "j_top"],
        "face" => ["j_face"],
        "face_hurt" => ["j_hurt"],
        StrongSign.Name => ["j_top"],
        "arm_near" => ["j_r_arm"],
        "arm_far" => ["j_l_arm"],
        "foot_near" => ["j_r_foot"],
        _ => ["j_l_foot"],
    };
}

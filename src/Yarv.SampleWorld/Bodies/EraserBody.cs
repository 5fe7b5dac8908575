using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>ケシゴロン, a rubber block that bends as it walks.</summary>
public static class EraserBody
{
    internal static readonly FigureBone[] Bones =
    [
        new("Root", 0, 0),
        new("BalloonPosition", 0, -180),
        new("ShotPoint", 76, -66),
        new("Root/j_body", 0, -14), new("Root/j_body/j_top", 0, -70),
        new("Root/j_body/j_top/j_face", 24, -104), new("Root/j_body/j_top/j_hurt", 24, -104),
        new("Root/j_body/j_l_arm", 60, -52), new("Root/j_body/j_r_arm", -40, -50),
        new("Root/j_l_foot", 29, -14), new("Root/j_r_foot", -33, -14),
    ];

    public static Figure Build(ClipTable clips)
    {
        var puppet = MonsterBook.Get(2010);
        var builder = new FigureBuilder("eraser", Bones, [.. puppet.Parts.Select(p => p with { IsAlternative = false })]);
        foreach (var piece in puppet.Parts)
            builder.Add(piece with { IsAlternative = false }, ChainOf(piece.Name));
        return builder.Build(clips);
    }

    static string[] ChainOf(string piece) => piece switch
    {
        "body" => ["j_body", "j_top"],
        "face" => ["j_face"],
        "face_hurt" => ["j_hurt"],
        "arm_near" => ["j_r_arm"],
        "arm_far" => ["j_l_arm"],
        "foot_near" => ["j_r_foot"],
        _ => ["j_l_foot"],
    };
}

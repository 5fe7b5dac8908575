using System.Collections.Generic;
using System.Linq;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// A monster cut from card: each part of its drawing hangs on a joint of its own, called as the part. It moves by <see cref="Acting"/>.
/// </summary>
public sealed class MonsterBody
{
    /// <summary>From the top of the figure to what is shown above it.</summary>
    const float Headroom = 30;

    readonly int monster;
    readonly Puppet puppet;
    readonly FigureBone[] bones;

    /// <param name="muzzle">Where shots leave it.</param>
    public MonsterBody(int monster, SKPoint muzzle)
    {
        (this.monster, puppet) = (monster, MonsterBook.Get(monster));
        bones =
        [
            new("Root", puppet.Middle),
            new("BalloonPosition", puppet.Middle.X, puppet.Whole.Bounds.Top - Headroom),
            new("ShotPoint", muzzle),
            .. puppet.Parts.Select(part => new FigureBone(PathOf(part), part.Joint)).OrderBy(bone => bone.Path.Count(c => c == '/')),
        ];
    }

    public IReadOnlyList<BodyPart> Parts => puppet.Parts;

    /// <param name="painter">Paints the sheet, or keeps it from an earlier build.</param>
    public Figure Build(ClipTable? clips = null, System.Func<string, System.Func<Texture>, Texture>? painter = null)
    {
        var plan = SheetPlan.Of([.. Parts]);
        var builder = new FigureBuilder(puppet.Name, bones, plan);
        foreach (var part in Parts)
            builder.Add(part.Name, [JointOf(part)]);
        builder.AddPart("Body", Parts.Select(part => part.Name));
        var sheet = painter is null ? Paint() : painter($"monster {puppet.Name}", Paint);
        var figure = builder.Build(FigureShader.Material(FigureShader.Figure, puppet.Name, plan.Size, sheet), clips);
        foreach (var hidden in Parts.Where(part => part.IsAlternative))
            figure.Template.Find(PathOf(hidden))!.Transform.LocalScale = new(0, 0, 1);
        return figure;

        Texture Paint() => FigureSheet.Paint(puppet.Name, plan, MonsterBook.Get(monster).Parts);
    }

    internal Acting Act(string clip, float length, bool loops = false) => new(this, clip, length, loops);

    /// <summary>The joint of a part; of the whole figure without a name.</summary>
    internal FigureBone Bone(string part) => part.Length == 0 ? bones[0] : bones.Single(bone => bone.Name == $"j_{part}");

    internal SKPoint Offset(FigureBone bone) => bone.Offset(bones);

    static string JointOf(BodyPart part) => $"j_{part.Name}";

    string PathOf(BodyPart part) => $"{PathOf(part.On)}{JointOf(part)}";

    string PathOf(string carrier) => carrier switch
    {
        "" => "Root/",
        BodyPart.Floor => "",
        _ => $"{PathOf(Parts.Single(part => part.Name == carrier))}/",
    };
}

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

    /// <summary>The part under which all others are found.</summary>
    const string Whole = "Body";

    /// <summary>Groups below it are known to the game by their full paths.</summary>
    const string Skin = "Skin/";

    readonly int monster;
    readonly Puppet puppet;
    readonly SheetPlan plan;
    readonly FigureBone[] bones;

    /// <param name="muzzle">Where shots leave it.</param>
    /// <param name="points">Others that the game knows by name.</param>
    internal MonsterBody(int monster, SKPoint muzzle, params FigureBone[] points)
    {
        (this.monster, puppet) = (monster, MonsterBook.Get(monster));
        Parts = MonsterKind.Find(monster) is { HasStrongOnes: true } ? [.. puppet.Parts, StrongSign.For(puppet)] : puppet.Parts;
        plan = LayOut();
        bones =
        [
            new("Root", puppet.Middle),
            new("BalloonPosition", puppet.Middle.X, puppet.Whole.Bounds.Top - Headroom),
            new("ShotPoint", muzzle),
            .. Parts.Select(part => new FigureBone(PathOf(part), part.Joint)).OrderBy(bone => bone.Path.Count(c => c == '/')),
            .. points,
        ];
    }

    public IReadOnlyList<BodyPart> Parts { get; }

    /// <param name="painter">Paints the sheet, or keeps it from an earlier build.</param>
    public Figure Build(ClipTable? clips = null, System.Func<string, System.Func<Texture>, Texture>? painter = null)
    {
        var builder = new FigureBuilder(puppet.Name, bones, plan);
        foreach (var part in Parts)
            builder.Add(part.Name, [JointOf(part)]);
        AddGroups(builder);
        var sheet = painter is null ? Paint(false) : painter($"monster {puppet.Name}", () => Paint(false));
        var figure = builder.Build(FigureShader.Material(FigureShader.Monster, puppet.Name, plan.Size, sheet), clips);
        foreach (var hidden in Parts.Where(part => part.IsAlternative))
            figure.Template.Find(PathOf(hidden))!.Transform.LocalScale = new(0, 0, 1);
        return figure;
    }

    /// <summary>Lays all out anew, as kept pictures are known by the code that runs here.</summary>
    /// <param name="isStrong">With the sign of strong ones.</param>
    public Texture Paint(bool isStrong)
    {
        var fresh = MonsterBook.Get(monster);
        return FigureSheet.Paint(puppet.Name, LayOut(), isStrong ? [.. fresh.Parts, StrongSign.For(fresh)] : fresh.Parts);
    }

    SheetPlan LayOut() => SheetPlan.Of([.. Parts], FigureSheet.WideReach);

    /// <summary>All of a small monster is one. Those of others follow each other as they are drawn.</summary>
    void AddGroups(FigureBuilder builder)
    {
        if (Parts.All(part => part.Group.Length == 0))
        {
            builder.AddPart(Whole, Parts.Select(part => part.Name));
            return;
        }

        for (var (first, end) = (0, 0); first < Parts.Count; first = end)
        {
            var group = Parts[first].Group;
            while (end < Parts.Count && Parts[end].Group == group)
                end++;
            builder.AddPart(group.StartsWith(Skin) ? group : $"{Whole}/{(group.Length > 0 ? group : first)}", Parts.Take(end).Skip(first).Select(part => part.Name));
        }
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

using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// Writes a clip in rows: values at even distances in time for one joint each, in degrees or in units of the drawing. A loop returns to its
/// first values by itself.
/// </summary>
sealed class Motion(FigureBone[] bones, string name, float length, bool loops = false)
{
    /// <summary>Keys of what is worked out from other rows.</summary>
    const int Steps = 16;

    readonly Dictionary<string, Curve> turns = [];

    public Clip Clip { get; } = new(name, length, loops);

    /// <summary>Positive angles turn a hanging limb forward and a standing one back.</summary>
    public Motion Turn(string joint, params float[] angles)
    {
        var bone = Bone(joint);
        Clip.Turn(bone.Path, turns[bone.Path] = Row(angles));
        return this;
    }

    /// <summary>Turns both of a pair by one row, the left one half a round later. The star stands for the side.</summary>
    public Motion Stride(string pair, params float[] angles) => Pair(Turn, pair, angles);

    /// <summary>Angles that hold for the figure, whatever the joints above do. Those must have their rows already.</summary>
    public Motion Point(string joint, params float[] angles)
    {
        var bone = Bone(joint);
        var row = Row(angles);
        return Turn(joint, AtSteps(time => row.At(time) - TurnAbove(bone, time)));
    }

    /// <summary>As <see cref="Stride"/>, with angles as in <see cref="Point"/>.</summary>
    public Motion StridePoint(string pair, params float[] angles) => Pair(Point, pair, angles);

    /// <summary>Moves a joint from its place in the drawing, forward and up.</summary>
    public Motion Shift(string joint, float[] forward, float[] up)
    {
        var bone = Bone(joint);
        var rest = FigureBuilder.Place(bone.Offset(bones));
        Clip.Move(bone.Path, Row(forward, rest.X, FigureBuilder.Unit), Row(up, rest.Y, FigureBuilder.Unit));
        return this;
    }

    /// <summary>Puts the lower foot on the ground, or as far above it as the row says. All joints must have their rows already.</summary>
    public Motion Stand(float[] forward, params float[] above)
    {
        var lift = Row(above);
        return Shift("Root", forward, AtSteps(time =>
            lift.At(time) + MathF.Max(Depth("j_r_foot", time), Depth("j_l_foot", time))));
    }

    /// <summary>Makes what hangs on a joint wider and higher.</summary>
    public Motion Stretch(string joint, float[] wide, float[] high)
    {
        Clip.Scale(Bone(joint).Path, Row(wide), Row(high));
        return this;
    }

    static Motion Pair(Func<string, float[], Motion> add, string pair, float[] angles)
    {
        int half = angles.Length / 2;
        add(pair.Replace('*', 'r'), angles);
        return add(pair.Replace('*', 'l'), [.. angles[half..], .. angles[..half]]);
    }

    FigureBone Bone(string joint) => bones.First(b => b.Name == joint);

    float TurnAbove(FigureBone bone, float time) =>
        bone.Above(bones) is { } above ? TurnAbove(above, time) + (turns.GetValueOrDefault(above.Path)?.At(time) ?? 0) : 0;

    /// <summary>How far the sole, from heel to toe, lies below the ground.</summary>
    float Depth(string foot, float time)
    {
        var bone = Bone(foot);
        float angle = TurnAbove(bone, time) + turns[bone.Path].At(time);
        return PlaceAt(bone, time).Y + MathF.Max(Turned(new(-10, 17), angle).Y, Turned(new(18, 17), angle).Y);
    }

    SKPoint PlaceAt(FigureBone bone, float time) =>
        bone.Above(bones) is { } above ? PlaceAt(above, time) + Turned(bone.Offset(bones), TurnAbove(bone, time)) : bone.Place;

    /// <summary>Counter-clockwise, in a drawing whose y runs down.</summary>
    static SKPoint Turned(SKPoint point, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(point.X * cos + point.Y * sin, point.Y * cos - point.X * sin);
    }

    float[] AtSteps(Func<float, float> value) => [.. Enumerable.Range(0, loops ? Steps : Steps + 1).Select(i => value(length * i / Steps))];

    Curve Row(float[] values, float from = 0, float unit = 1)
    {
        float[] row = loops && values.Length > 1 ? [.. values, values[0]] : values;
        return Clip.Smooth([.. row.Select((value, i) => (length * i / Math.Max(row.Length - 1, 1), from + value / unit))]);
    }
}

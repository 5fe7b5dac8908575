using Dravik;
using Engine;

namespace Yarv;

/// <summary>A band along a curve, like a string that hangs loosely.</summary>
public sealed class BezierCurveLine3D : BehaviourBase
{
    /// <summary>In the object's own space.</summary>
    [Stored] public BezierPath Curve = new();

    /// <summary>Bends between the two ends.</summary>
    [Stored] public int SplitNum = 1;

    [Stored] public Material? Material;
    [Stored] public float Width = 0.1f;
    [Stored] public Color Color = Color.White;

    /// <summary>Lays the band anew, after a change of what is set here.</summary>
    public void GenerateLineRenderer()
    {
        var line = Get<LineRenderer>() is { } present ? present : Add<LineRenderer>();
        if (Material != null)
            line.SharedMaterial = Material;
        (line.StartWidth, line.EndWidth, line.StartColour, line.EndColour) = (Width, Width, Color, Color);
        line.Points.Clear();
        var parts = System.Math.Max(SplitNum, 0) + 1;
        for (var i = 0; i <= parts; i++)
            line.Points.Add(Curve.At((float)i / parts));
    }

    protected override void OnCreated() => GenerateLineRenderer();
}

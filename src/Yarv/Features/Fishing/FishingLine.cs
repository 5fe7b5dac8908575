using System.Numerics;
using System.Runtime.InteropServices;
using Engine;

namespace Yarv;

/// <summary>The string from the tip of a rod to the lure. It hangs loose until a fish draws it tight, and bends the rod then.</summary>
public sealed class FishingLine : Component
{
    const int Pieces = 12;

    /// <summary>How low its middle hangs, for each unit of its length.</summary>
    const float Slack = 0.2f;

    /// <summary>Changes of the pull within a second.</summary>
    const float Quickness = 4;

    /// <summary>A rod that a fish pulls.</summary>
    const float Bend = 0.3f;

    /// <summary>The string, and the dark edge below it.</summary>
    [Stored] public LineRenderer[] Strokes = [];

    float pull;

    /// <param name="tight">Something pulls.</param>
    public void Draw(FishingRod rod, Vector3 lure, bool tight)
    {
        var change = Quickness * (float)Clock.Delta;
        pull = tight ? float.Min(pull + change, 1) : float.Max(pull - change, 0);
        rod.SetDeflectionPower(Bend * pull);
        var from = rod.Tip.Position with { Z = lure.Z };
        var depth = 4 * Slack * (1 - pull) * (lure - from).Length();
        foreach (var stroke in Strokes)
        {
            from.Z = lure.Z -= 0.001f;      // each over the one before
            CollectionsMarshal.SetCount(stroke.Points, Pieces + 1);
            for (var i = 0; i <= Pieces; i++)
            {
                var way = (float)i / Pieces;
                stroke.Points[i] = Vector3.Lerp(from, lure, way) - new Vector3(0, depth * way * (1 - way), 0);
            }
        }
    }
}

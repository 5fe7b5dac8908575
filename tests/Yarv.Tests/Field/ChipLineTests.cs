using System.Linq;
using System.Numerics;

namespace Yarv.Tests;

/// <summary>Three chips side by side, each with a line from its left to its right edge. The middle one comes first.</summary>
public sealed class ChipLineTests : EngineTest
{
    [Theory]
    [InlineData(0.4f, "0-3")]
    [InlineData(0.5f, "1-2 0-1 2-3")]       // corners lead only to chips beyond the corner
    public void Lines_run_on_where_they_meet_in_the_side_of_a_cell(float height, string lines)
    {
        var layer = new MapChipRootObject(null!, new FieldLayerData { Width = 3, Height = 1 }, Vector3.Zero);
        var kind = new MapChipData { EdgeColliderPoints = [new(-0.5f, height), new(0.5f, height)] };
        var chips = ((int[])[1, 0, 2]).Select(x => new ChipInfo(layer, x, 0, null!, kind));
        var joined = ConbineMapChipCollider.CreateCombineEdgeColliderData(chips);
        Assert.Equal(lines, string.Join(' ', joined.Select(line => $"{line.Points[0].X}-{line.Points[^1].X}")));
        Assert.All(joined, static line => Assert.Equal(2, line.Points.Length));
    }
}

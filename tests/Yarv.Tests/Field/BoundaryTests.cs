using System.Numerics;

namespace Yarv.Tests;

public sealed class BoundaryTests : StageTest
{
    /// <summary>A view of 10 × 6 over a field from 20 to 40, with a neighbour to the left as high as itself and nothing to the right.</summary>
    [Theory]
    [InlineData(30, 5, "21..39 0..10")]       // within the field: one unit less where nothing goes on
    [InlineData(23, 5, "-1..39 0..10")]       // half way into the neighbour
    [InlineData(37, 5, "20..40 0..10")]       // nobody there
    [InlineData(30, 9, "20..40 0..10")]
    public void The_camera_sees_into_neighbours_and_nowhere_else(float x, float y, string limits)
    {
        StoreField(1);
        StoreField(2);
        Build(1);
        var field = Build(2);
        var boundaries = new StageBoundariesManager();
        boundaries.Add(Stage.Fields[0]);
        boundaries.Add(field);
        var found = boundaries.GetBoundariesRect(field, new Vector2(x, y), new Vector2(10, 6), 100);
        Assert.Equal(limits, $"{found.X}..{found.Right} {found.Y}..{found.Top}");
    }
}

using System.Linq;
using System.Numerics;

namespace Yarv.Tests;

/// <summary>Three fields in a row, 100 wide and 50 high. On the map the second lies above the first, and the third to the right of the second.</summary>
public sealed class TaxiMapTests : EngineTest
{
    [Theory]
    [InlineData(50, 0, 0)]          // its middle is where the field's point is
    [InlineData(20, 0, 0)]          // no neighbour on that side
    [InlineData(75, 0, 1)]          // a quarter of the way to the second
    [InlineData(100, 0, 2)]         // the seam belongs to the right field
    [InlineData(175, 1, 4)]
    [InlineData(900, 4, 4)]         // outside all fields, the nearest counts
    public void Places_of_the_fields_lie_between_the_points_of_the_map(float x, float mapX, float mapY) =>
        Assert.Equal(new Vector3(mapX, mapY, 0), Map().CalculateMapPosition(new Vector2(x, 25)));

    [Fact]
    public void A_map_that_knows_no_field_shows_nothing()
    {
        var map = Map();
        foreach (var point in map.Points)
            point.MapInfo = null;
        Assert.Null(map.CalculateMapPosition(new Vector2(50, 25)));
        Assert.True(map.CreateObject(new Vector2(50, 25), "stop") == null);
    }

    [Theory]
    [InlineData(0, 4)]
    [InlineData(1, 6)]          // from near, the view goes farther up
    public void The_view_drifts_on_and_stops_at_the_edges(float zoom, float top)
    {
        var display = new SceneObject("display").Add<TaxiMapDisplay>();
        display.DisplayCamera = new SceneObject("camera", display.Transform).Add<Camera>();
        display.CameraTarget = new SceneObject("target", display.Transform).Transform;
        display.SetZoomRate(zoom);
        display.SetVelocity(new Vector3(3, 0, 0));
        Frames(60);
        Assert.InRange(display.CameraTarget.LocalPosition.X, 0.1f, 1);
        display.SetVelocity(new Vector3(900, 900, 0));
        Frames(2);
        Assert.Equal(new Vector3(5, top, 0), display.CameraTarget.LocalPosition);
        var eye = display.DisplayCamera.WorldToViewport(display.CameraTarget.Position);
        Assert.Equal((0.5f, 0.5f), (eye.X, eye.Y), (a, b) => System.Math.Abs(a.Item1 - b.Item1) + System.Math.Abs(a.Item2 - b.Item2) < 1e-3);
    }

    static TaxiMap Map()
    {
        var map = new SceneObject("map").Add<TaxiMap>();
        map.MeshRenderer = map.Add<MeshRenderer>();
        map.Points = [.. new Vector3[] { new(0, 0, 0), new(0, 4, 0), new(4, 4, 0) }.Select((place, index) =>
        {
            var point = new SceneObject("point", map.Transform).Add<TaxiMapPathPoint>();
            point.Transform.LocalPosition = place;
            point.MapInfo = new MapData.Map { FieldId = index + 1, FieldRect = new Rect(index * 100, 0, 100, 50), AdjacentFieldId = [index, index + 2] };
            return point;
        })];
        return map;
    }
}

/*
 * Checks the search for fast travel stops on a map of three connected fields. Field 1 spans x 0 to
 * 100, field 2 100 to 200 and field 3 200 to 300, and the ways between them run through the exits
 * at 100 and 200. Field builds each one from plain x values at y 5, so an expected distance can be
 * added up by hand.
 */
using System.Numerics;

namespace Yarv.Tests;

/// <summary>Three fields in a row, 100 wide, with their exits on the ground.</summary>
public sealed class FastTravelDataTests : EngineTest
{
    readonly AreaFastTravelData data = new()
    {
        FieldConnectionDatas =
        [
            Field(1, 0, [(2, 100)], [(10, 40)]), Field(2, 100, [(1, 100), (3, 200)], [(20, 190)]), Field(3, 200, [(2, 200)], [(30, 205)]),
        ],
    };

    /// <summary>
    /// From x 90 stop 30 is 115 away: 10 to the exit at 100, 100 across field 2 and 5 more to 205.
    /// With no open stop, or from x 500 outside the fields, the search gives null, which the test
    /// turns into 0 and 0.
    /// </summary>
    [Theory]
    [InlineData(90, "10 20 30", 10, 50)]        // the next field's stop is farther
    [InlineData(90, "20 30", 20, 100)]          // no way leads past an open stop
    [InlineData(90, "30", 30, 115)]
    [InlineData(95, "10 30", 10, 55)]
    [InlineData(150, "10 30", 30, 55)]
    [InlineData(150, "", 0, 0)]
    [InlineData(500, "10 20 30", 0, 0)]
    public void The_open_stop_with_the_shortest_way_is_found(float x, string open, int stop, float distance)
    {
        int[] ids = [.. System.Array.ConvertAll(open.Split(' ', System.StringSplitOptions.RemoveEmptyEntries), int.Parse)];
        var found = data.GetNearFastTravelObject(new Vector2(x, 5), ids);
        Assert.Equal((stop, distance), (found?.FastTravelId ?? 0, found?.Distance ?? 0));
    }

    [Fact]
    public void Distances_are_as_one_walks()
    {
        // 90 to the first exit, 100 across the middle field and 50 beyond the second exit.
        Assert.Equal(240, data.GetDistance(new Vector2(10, 5), new Vector2(250, 5)));
        Assert.Equal(30, data.GetDistance(new Vector2(10, 5), new Vector2(40, 5)));
        // A y of 99 lies outside the fields, which are 50 high, so no way leads there.
        Assert.Equal(float.MaxValue, data.GetDistance(new Vector2(10, 5), new Vector2(10, 99)));
        Assert.Equal(new Vector2(190, 5), data.GetFastTravelPosition(20));
    }

    static FieldConnectionData Field(int id, float x, (int Field, float X)[] exits, (int Id, float X)[] stops) => new()
    {
        FieldId = id,
        FieldRect = new Rect(x, 0, 100, 50),
        ConnectionFields = System.Array.ConvertAll(exits, static exit => new ConnectionField { ConnectionFieldId = exit.Field, Position = new Vector2(exit.X, 5) }),
        FastTravelObjectDatas = System.Array.ConvertAll(stops, static stop => new FastTravelObjectData { FastTravelId = stop.Id, Position = new Vector2(stop.X, 5) }),
    };
}

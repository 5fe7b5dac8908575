/*
 * Asks the physics world for rays, lines, moved boxes, overlaps and bounds, and checks the answers
 * against shapes with known places. Queries write into a buffer given by the caller and return the
 * number of hits, nearest first, so the buffer's length also limits the answer. Many checks follow
 * a change without a frame in between, which shows that queries see the new state at once. The
 * buffers are fields that later calls write over.
 */
using System;
using System.Linq;
using System.Numerics;

public class QueryTests : PhysicsTest
{
    static readonly Vector2 Down = -Vector2.UnitY;

    readonly Hit2D[] hits = new Hit2D[4];
    /// <summary>
    /// Room for a single hit, where others may lie behind it.
    /// </summary>
    readonly Hit2D[] nearest = new Hit2D[1];
    readonly Collider2D[] found = new Collider2D[4];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    public void The_nearest_hits_come_first_whatever_the_buffer_holds(int length)
    {
        // Added out of order on purpose. From a height of 9 the chips at 5, 4, 3, 2 and 1 are 4 to
        // 8 away, so a buffer of two must hold 4 and 5, not the first two that were added.
        foreach (var y in new[] { 3, 1, 5, 2, 4 })
            Chip(new(-1, y), new(1, y));
        var few = new Hit2D[length];
        Assert.Equal(length, Physics2D.Raycast(new(0, 9), Down, float.PositiveInfinity, -1, few));
        Assert.Equal(Enumerable.Range(0, length).Select(i => 4f + i), few.Select(h => h.Distance));
        Assert.Equal(Vector2.UnitY, few[0].Normal);
    }

    [Fact]
    public void No_ray_slips_through_a_joint_and_lines_are_hit_from_both_sides()
    {
        Ground(0, 0, 1, 1, 0, 0.3f, 0.7f);
        for (var x = 0f; x <= 6; x += 0.01f)
        {
            // Rounding keeps the added hundredths from drifting, so that the rays meet the joints
            // at whole numbers exactly. Past 5, where the ground ends, the ray stays at its last
            // point.
            x = MathF.Round(x, 2);
            Assert.Equal(1, Physics2D.Raycast(new(Math.Min(x, 5), 3), Down, 10, -1, nearest));
            Assert.Equal(1, Physics2D.Raycast(new(Math.Min(x, 5), -3), -Down, 10, -1, nearest));
        }

        // A ray that starts on a line hits it at distance 0.
        Assert.Equal(1, Physics2D.Raycast(new(1.5f, 1), Down, 1, -1, hits));
        Assert.Equal(0, hits[0].Distance);
    }

    [Fact]
    public void Triggers_and_shapes_around_the_origin_are_found_only_on_request()
    {
        var box = new SceneObject("box").Add<BoxCollider2D>();
        Assert.Equal(0, Physics2D.Raycast(Vector2.Zero, Down, 9, -1, hits));
        Assert.Equal(1, Physics2D.Raycast(Vector2.Zero, Down, 9, -1, hits, QueryOptions.Inside));
        // Inside a shape there is no side to hit, so the distance is 0 and the normal points
        // against the ray.
        Assert.Equal((0, -Down), (hits[0].Distance, hits[0].Normal));
        box.Trigger = true;
        Assert.Equal(0, Physics2D.OverlapBox(-Vector2.One, Vector2.One, -1, found));
        Assert.Equal(1, Physics2D.OverlapBox(-Vector2.One, Vector2.One, -1, found, QueryOptions.Triggers));
        box.Trigger = false;
        box.Object.Layer = 4;
        Assert.Equal(1, Physics2D.LineCast(new(-2, 0), new(2, 0), 1 << 4, hits));
        // The box's left side is at -0.5, which is 1.5 from the start at -2 and 1.5 / 4 = 0.375 of
        // the whole line.
        Assert.Equal((0.375f, 1.5f), (hits[0].Fraction, hits[0].Distance));
        Assert.Equal(0, Physics2D.LineCast(new(-2, 0), new(2, 0), ~(1 << 4), hits));
        EngineObject.Destroy(box.Object);
        Assert.Equal(0, Physics2D.LineCast(new(-2, 0), new(2, 0), -1, hits));
    }

    [Fact]
    public void A_moved_box_passes_over_the_ground_that_it_stands_on_and_stops_at_the_wall()
    {
        Ground(0, 0, 0, 0, 0, 0);
        Chip(new(4, 0), new(4, 2));
        // The ground touches the box's lower side all along but isn't reported, so the wall is the
        // single hit: 4 - 0.5 - 1 = 2.5.
        Assert.Equal(1, Physics2D.BoxCast(new(1, 0.5f), Vector2.One, 0, Vector2.UnitX, 5, -1, hits));
        Assert.Equal(2.5f, hits[0].Distance, 3);
        Near(new(3.5f, 0.5f), hits[0].Centroid);
        Near(new(4, 0.5f), hits[0].Point);
        // Turned by 45 degrees, the box stands on a corner, half a diagonal or √0.5 below its
        // centre.
        Assert.Equal(1, Physics2D.BoxCast(new(1, 2), Vector2.One, 45, Down, 5, -1, nearest));
        Assert.Equal(2 - MathF.Sqrt(0.5f), nearest[0].Distance, 3);
    }

    /// <summary>
    /// The box reaches from (1, 2) to (2, 3) before the object's transform applies. A quarter turn
    /// takes (x, y) to (-y, x); a turn of 60 degrees about Y leaves the box at full width; an
    /// uneven scale gives the circle the larger factor, so radius 1 becomes 2.
    /// </summary>
    public static TheoryData<string, Action<SceneObject>, Vector2, Vector2> Shapes => new()
    {
        { "shifted box", o => Box(o), new(1, 2), new(2, 3) },
        { "mirrored body", o => { Box(o); o.Transform.LocalRotation = Rotations.FromAngles(new(0, 180, 0)); o.Transform.LocalScale = new(1, 1, -0.005f); }, new(-2, 2), new(-1, 3) },
        { "negative scale", o => { Box(o); o.Transform.LocalScale = new(-2, 1, 1); }, new(-4, 2), new(-2, 3) },
        { "turned", o => { Box(o); o.Transform.LocalAngles = new(0, 0, 90); }, new(-3, 1), new(-2, 2) },
        { "turned in space", o => { Box(o); o.Transform.LocalAngles = new(0, 60, 0); }, new(1, 2), new(2, 3) },
        { "flat", o => { Box(o); o.Transform.LocalScale = new(0, 1, 1); }, default, default },
        { "circle", o => { o.Add<CircleCollider2D>().Radius = 1; o.Transform.LocalScale = new(2, 1, 1); }, new(-2, -2), new(2, 2) },
        { "capsule", o => o.Add<CapsuleCollider2D>().Size = new(1, 4), new(-0.5f, -2), new(0.5f, 2) },
        { "lying capsule", o => { o.Add<CapsuleCollider2D>().Size = new(4, 1); o.Get<CapsuleCollider2D>()!.Lying = true; }, new(-2, -0.5f), new(2, 0.5f) },
    };

    [Theory]
    [MemberData(nameof(Shapes), DisableDiscoveryEnumeration = true)]
    public void Shapes_follow_scale_mirroring_and_turn(string shape, Action<SceneObject> make, Vector2 min, Vector2 max)
    {
        var made = new SceneObject(shape);
        make(made);
        var bounds = made.Get<Collider2D>()!.Bounds;
        Near(min, bounds.Min);
        Near(max, bounds.Max);
        // A shape scaled flat has empty bounds and contains not even its own centre.
        Assert.Equal(min != max, Physics2D.Contains(made.Get<Collider2D>()!, bounds.Centre));
    }

    [Fact]
    public void A_notched_polygon_is_open_in_its_notch()
    {
        var shape = new SceneObject("u").Add<PolygonCollider2D>();
        // A U whose notch lies between x = 1 and 2 above y = 1, so the ray from 9 goes in and hits
        // its floor after 8.
        shape.Points = [new(0, 0), new(0, 3), new(1, 3), new(1, 1), new(2, 1), new(2, 3), new(3, 3), new(3, 0)];
        Assert.True(Physics2D.Contains(shape, new(0.5f, 2)) && Physics2D.Contains(shape, new(1.5f, 0.5f)));
        Assert.False(Physics2D.Contains(shape, new(1.5f, 2)));
        Assert.Equal(1, Physics2D.Raycast(new(1.5f, 9), Down, 10, -1, hits));
        Assert.Equal(8, hits[0].Distance, 4);
    }

    [Fact]
    public void Touching_includes_resting_against_each_other()
    {
        var floor = Chip(new(-1, 0), new(1, 0));
        var body = Body(new(0, 1), Vector2.One);
        Assert.False(Physics2D.Touching(floor, body.Get<Collider2D>()!));
        // The body stops with its lower side on the line, without overlap, and that already counts
        // as touching. A line has no inside, so it doesn't contain even a point on itself.
        body.MoveTo(Vector2.Zero);
        Frame();
        Assert.True(Physics2D.Touching(floor, body.Get<Collider2D>()!));
        Assert.False(Physics2D.Contains(floor, Vector2.Zero));
    }

    static void Box(SceneObject o) => o.Add<BoxCollider2D>().Offset = new(1.5f, 2.5f);
}

/*
 * Moves bodies against ground and walls made of separate line pieces, and against each other, and
 * compares where they end with the way worked out by hand. A default frame advances one tick of
 * 0.02 seconds, so a free body covers speed × frames × TickLength. The tests about frames and
 * ticks first call FrameToTick, since the clock doesn't start at a tick by itself. At the end,
 * random ground is built by Build and crossed frame by frame, with the body checked after each.
 */
using System;
using System.Linq;
using System.Numerics;
using CsCheck;

public class MovementTests : PhysicsTest
{
    /// <summary>
    /// The ends of neighbouring chips must not catch the body, and the blocked fall must not slow
    /// it. At speed 40 it covers 80 units in 100 ticks, from 1 to 81, well within the 199 chips.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(5, -1)]
    [InlineData(10, -20)]
    [InlineData(40, -40)]
    [InlineData(40, -0.01)]
    public void A_body_slides_along_unjoined_chips_at_any_speed(float speed, float fall)
    {
        Ground(0, [.. Enumerable.Repeat(0f, 200)]);
        var body = Body(new(1, 0.5f), Vector2.One);
        body.Velocity = new(speed, fall);
        Frames(100);
        Near(new(1 + speed * 100 * TickLength, 0.5f), body.Position, 0.01f);
    }

    /// <summary>
    /// The body's right side stops at the wall, at -0.5 for its centre, while the fall goes on in
    /// full: at speed 40 it is 40 × 0.8 = 32 units, down to 23.
    /// </summary>
    [Theory]
    [InlineData(5)]
    [InlineData(40)]
    public void A_wall_of_chips_stops_the_way_but_not_the_fall(float speed)
    {
        for (var y = 0; y < 60; y++)
            Chip(new(0, y), new(0, y + 1));
        var body = Body(new(-3, 55), new(1, 1.4f));
        body.Velocity = new(speed, -speed);
        Frames(40);
        Near(new(-0.5f, 55 - speed * 40 * TickLength), body.Position, 0.01f);
    }

    [Fact]
    public void A_body_climbs_slopes_and_stops_at_steps()
    {
        // Flat to x = 2, a slope up to height 2 at x = 4, then flat to a step of 0.5 at x = 6.
        // Half the body's width before the step is 5.75, and half its height above the ground is
        // 2.25.
        Ground(0, 0, 0, 0, 1, 2, 2, 2);
        Chip(new(6, 2), new(6, 2.5f));
        Ground(6, 2.5f, 2.5f);
        var body = Body(new(0.5f, 0.25f), new(0.5f, 0.5f));
        for (var i = 0; i < 100; i++)
        {
            body.MoveTo(body.Position + new Vector2(0.2f, -0.05f));
            Frame();
        }

        Near(new(5.75f, 2.25f), body.Position, 0.01f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_one_way_platform_lets_bodies_rise_and_rays_find_it(bool oneWay)
    {
        var platforms = new SceneObject("platforms") { Layer = 5 };
        Chip(platforms, new(-1, 3), new(1, 3));
        // Layers that don't meet let the body through to 5; otherwise its top stops at 3, its
        // centre at 2.5. The ray picks layers by its own mask and finds the platform in both
        // cases.
        Physics2D.Meet(5, 6, !oneWay);
        var body = Body(new(0, 1), Vector2.One, layer: 6);
        body.MoveTo(new(0, 5));
        Frame();
        Near(new(0, oneWay ? 5 : 2.5f), body.Position);
        var hits = new Hit2D[1];
        Assert.Equal(1, Physics2D.Raycast(new(0, 9), -Vector2.UnitY, float.PositiveInfinity, 1 << 5, hits));
        Assert.Equal(3, hits[0].Point.Y);
        Physics2D.Meet(5, 6, true);
    }

    [Fact]
    public void A_body_sunk_into_the_ground_walks_on_and_rises_but_sinks_no_deeper()
    {
        Ground(0, [.. Enumerable.Repeat(0f, 20)]);
        // The lower side starts 0.1 under the ground. Pressing down neither pushes the body out
        // nor lets it sink further, and upward it is free: 10 ticks at 5 add 1.
        var body = Body(new(1, 0.4f), Vector2.One);
        body.Velocity = new(5, -5);
        Frames(50);
        Near(new(6, 0.4f), body.Position, 0.01f);
        body.Velocity = new(0, 5);
        Frames(10);
        Near(new(6, 1.4f), body.Position, 0.01f);
    }

    [Fact]
    public void Bodies_stop_at_each_other_unless_one_is_not_solid()
    {
        var wall = Body(new(5, 0), Vector2.One);
        var body = Body(Vector2.Zero, Vector2.One);
        body.MoveTo(new(9, 0));
        Frame();
        Near(new(4, 0), body.Position);
        wall.Solid = false;
        body.MoveTo(new(9, 0));
        Frame();
        Near(new(9, 0), body.Position);
        // The standing body isn't pushed by the one that ran into it.
        Near(new(5, 0), wall.Position);
    }

    [Theory]
    [InlineData(0.2f, -5, 0)]
    [InlineData(0.2f, -20, 0)]
    [InlineData(0.2f, 5, 3)]
    [InlineData(0.8f, -5, 0)]       // from above
    public void Who_overlaps_a_body_at_a_wall_gets_past_the_body_only(float height, float speed, float way)
    {
        // Does the same on both sides, mirrored. The body touches the wall with one edge and
        // overlaps another body. A negative speed presses it against the wall, where it must stay;
        // a positive one takes it away through the other body, 5 × 0.6 = 3 units. In both cases it
        // also sinks 0.6 through that body, even when it starts partly above it.
        foreach (var side in (int[])[-1, 1])
        {
            var wall = 20 * side;
            for (var y = -2; y < 3; y++)
                Chip(new(wall, y), new(wall, y + 1));
            Body(new(wall + side, 0), new(1.5f, 1.2f));
            var body = Body(new(wall + side * 0.5f, height), new(1, 1.4f));
            body.Velocity = new(speed * side, -1);
            Frames(30);
            Near(new(wall + side * (0.5f + way), height - 0.6f), body.Position, 0.02f);
        }
    }

    [Fact]
    public void Frames_see_the_way_between_ticks_and_ticks_the_place_itself()
    {
        FrameToTick();
        var body = Body(Vector2.Zero, Vector2.One);
        var spy = body.Add<TickSpy>();
        body.Velocity = new(10, 0);
        // One and a half ticks: the body has made one step of 0.2, while the transform shows the
        // place halfway there, 0.1. After another quarter of a tick it shows 0.15.
        Frame(0.03);
        Near(new(0.1f, 0), Flat(body));
        Near(new(0.2f, 0), body.Position);
        Frame(0.005);
        Near(new(0.15f, 0), Flat(body));
        Frame(0.005);
        // Inside a tick the transform holds the true place, a multiple of 0.2, not the one shown
        // between ticks.
        Assert.Equal(spy.Seen, [.. spy.Seen.Select((_, i) => i * 0.2f)]);
    }

    [Fact]
    public void Writing_the_transform_is_a_jump_but_writing_back_what_was_read_is_not()
    {
        FrameToTick();
        var body = Body(Vector2.Zero, Vector2.One);
        Chip(new(5, -5), new(5, 5));
        body.Velocity = new(10, 0);
        Frame(0.03);
        // Reads the shown place, 0.1, while the body is already at 0.2. Writing the same X and Y
        // back must not pull the body to 0.1.
        var at = body.Transform.Position;
        body.Transform.Position = at with { Z = 7 };
        Near(new(0.2f, 0), body.Position);
        // A jump isn't a move: the wall at x = 5 doesn't stop it, the ray finds the body at the
        // new place without a frame in between, and the speed remains.
        body.Transform.Position = new Vector3(10, 1, 0);
        Near(new(10, 1), body.Position);
        var hits = new Hit2D[1];
        Assert.Equal(1, Physics2D.Raycast(new(10, 9), -Vector2.UnitY, 20, -1, hits));
        Assert.Equal(1.5f, hits[0].Point.Y, 4);
        Frame();
        Assert.Equal(10.2f, body.Position.X, 4);
    }

    [Fact]
    public void A_hidden_body_can_be_placed_before_it_is_shown()
    {
        var body = Body(Vector2.Zero, Vector2.One);
        body.Object.Active = false;
        body.Position = new(3, 4);
        body.Object.Active = true;
        Frame();

        Near(new(3, 4), body.Position);
    }

    [Fact]
    public void A_body_goes_along_with_a_parent_that_moves()
    {
        var lift = new SceneObject("lift");
        var body = Body(new(1, 0), Vector2.One);
        body.Transform.SetParent(lift.Transform);
        body.Velocity = new(1, 0);
        for (var i = 0; i < 10; i++)
        {
            // The body moves along X by its own speed while the parent's steps carry it up by 10
            // in all.
            lift.Transform.Position += new Vector3(0, 1, 0);
            Frame();
        }

        Near(new(1 + 10 * TickLength, 10), body.Position);
    }

    [Fact]
    public void Nobody_falls_through_random_ground() =>
        Gen.Select(Gen.Int[-1, 1].Array[40], Gen.Float[-40, 40], Gen.Float[-40, 0], Gen.Float[0.2f, 1.5f]).Sample((steps, along, fall, size) =>
        {
            var heights = Build(steps, slope: true);
            // The body's lower side starts half its size above the highest point.
            var body = Body(new(20, heights.Max() + size), new(size, size));
            body.Velocity = new(along, fall);
            // Stops 2 units before either end. A tick covers at most 0.8 units, so both heights
            // read below exist.
            for (var i = 0; i < 100 && body.Position.X is > 2 and < 38; i++)
            {
                Frame();
                var (x, foot) = (body.Position.X, body.Position.Y - size / 2);
                // Height of the slope under the body's centre: between heights 1 and 2, at x =
                // 3.25, that is 1.25.
                var under = heights[(int)x] + (heights[(int)x + 1] - heights[(int)x]) * (x - MathF.Floor(x));
                Assert.True(foot > under - 0.02f, $"{foot} below {under} at {x}");
            }
        }, iter: 300, threads: 1);

    [Fact]
    public void Nobody_sticks_on_random_ground_that_only_leads_down() =>
        Gen.Select(Gen.Int[-1, 0].Array[40], Gen.Bool, Gen.Bool, Gen.Float[0.5f, 40], Gen.Float[0, 40], Gen.Float[0.2f, 1.5f], Gen.Float[0, 0.09f])
            .Sample((steps, slope, round, along, fall, size, sunk) =>
            {
                Build(steps, slope);
                var body = Body(new(0.5f, size / 2 - sunk), new(size, size));
                if (round)
                {
                    // The box has to be gone at once, or the body would carry two shapes.
                    EngineObject.DestroyNow(body.Get<Collider2D>());
                    body.Add<CircleCollider2D>().Radius = size / 2;
                }

                body.Velocity = new(along, -fall);
                for (var i = 0; i < 200 && body.Position.X < 38; i++)
                {
                    var before = body.Position.X;
                    Frame();
                    // A frame that brings less than about half of the free way counts as sticking;
                    // at speed 10 the free way is 0.2, so at least 0.098 is needed.
                    Assert.True(body.Position.X - before > 0.49f * along * TickLength, $"stuck at {body.Position}");
                }
            }, iter: 300, threads: 1);

    /// <summary>One chip for each step, as a slope or as a level with a wall at its right end.</summary>
    static float[] Build(int[] steps, bool slope)
    {
        // Each sample starts from an empty world and needs a new stage, as clearing takes the
        // earlier chips away. Steps 0 and -1 without slope give level chips at height 0 up to x =
        // 2, a wall there from 0 to -1, and the heights 0, 0, -1.
        World.Clear();
        var stage = new SceneObject("stage");
        var heights = new float[steps.Length + 1];
        for (var i = 0; i < steps.Length; i++)
        {
            heights[i + 1] = heights[i] + steps[i];
            Chip(stage, new(i, heights[i]), new(i + 1, slope ? heights[i + 1] : heights[i]));
            if (!slope && steps[i] != 0)
                Chip(stage, new(i + 1, heights[i]), new(i + 1, heights[i + 1]));
        }

        return heights;
    }

    static Vector2 Flat(Component of) => new(of.Transform.Position.X, of.Transform.Position.Y);

    sealed class TickSpy : Component
    {
        public System.Collections.Generic.List<float> Seen { get; } = [];

        /// <summary>
        /// Rounded so that the sums of many steps can be compared exactly.
        /// </summary>
        protected override void OnTick() => Seen.Add(MathF.Round(Transform.Position.X, 4));
    }
}

/*
 * Checks what colliders are told when they begin, keep and end touching, through a TouchSpy that
 * lists each call as a word and the other object's name. Solid pairs give "hit", "rest" and
 * "part", pairs with a trigger "in", "stay" and "out". Most tests place an area or a wall and a
 * body, run frames and compare the lists of both sides. The random test at the end instead counts
 * begins against ends while objects change, even from inside the handlers.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.CompilerServices;
using CsCheck;
using Random = System.Random;

public class ContactTests : PhysicsTest
{
    [Fact]
    public void A_body_at_a_wall_is_told_of_begin_rest_and_end_with_the_points()
    {
        Chip(new(2, -1), new(2, 5));
        var body = Body(Vector2.Zero, Vector2.One);
        var (spy, wall) = (body.Add<TouchSpy>(), Stage.Add<TouchSpy>());
        // A speed of 50 is one unit a tick. The right side starts at 0.5, so the second tick
        // reaches the wall at 2 and the third rests there, touching with both corners of that
        // side.
        body.Velocity = new(50, 0);
        Frames(3);
        Assert.Equal(["hit stage", "rest stage"], spy.Calls);
        Assert.Equal(["hit body", "rest body"], wall.Calls);
        Assert.Equal(2, spy.Last.Count);
        Near(new(2, 0.5f), spy.Last.First);
        Near(new(2, -0.5f), spy.Last.Second);
        body.Velocity = new(-50, 0);
        Frames(2);
        Assert.Equal(["hit stage", "rest stage", "part stage"], spy.Calls);
    }

    [Fact]
    public void What_a_body_only_grazes_on_its_way_is_a_contact_of_one_tick()
    {
        // Going up and right by equal parts, the body meets the chip at (0.5, 0.5), where its top
        // edge spans 0 to 1. The slide to x = 3 then takes it clear of the chip's end at 0.6, so
        // the contact exists on the way but not at the end of the tick and there is no "rest".
        Chip(new(0, 1), new(0.6f, 1));
        var body = Body(Vector2.Zero, Vector2.One);
        var spy = body.Add<TouchSpy>();
        body.MoveTo(new(3, 3));
        Frame();
        body.MoveTo(new(3, -3));
        Frames(2);
        Assert.Equal(["hit stage", "part stage"], spy.Calls);
    }

    /// <summary>
    /// The whole move is dropped, not just the bad part: falling at 1 for five ticks would lower
    /// the body by 0.1, far more than Near allows.
    /// </summary>
    [Theory]
    [InlineData(1e30f)]
    [InlineData(float.NaN)]
    [InlineData(float.NegativeInfinity)]
    public void A_body_stays_where_it_is_when_its_speed_leads_out_of_every_world(float speed)
    {
        Chip(new(-5, -1), new(5, -1));
        var body = Body(Vector2.Zero, Vector2.One);
        body.Velocity = new(speed, -1);
        Frames(5);
        Near(Vector2.Zero, body.Position);
    }

    /// <summary>
    /// The last way counts as leaving too, because a child of an inactive object is itself
    /// inactive.
    /// </summary>
    public static TheoryData<string, Action<SceneObject>> WaysToLeave => new()
    {
        { "disabled", o => o.Get<Collider2D>()!.Enabled = false },
        { "deactivated", o => o.Active = false },
        { "destroyed", o => EngineObject.Destroy(o) },
        { "collider destroyed", o => EngineObject.Destroy(o.Get<Collider2D>()) },
        { "pooled", o => o.Transform.SetParent(new SceneObject("pool") { Active = false }.Transform) },
    };

    /// <summary>
    /// The cases hold delegates, which can't be serialised for test discovery, so enumeration is
    /// put off until the run.
    /// </summary>
    [Theory]
    [MemberData(nameof(WaysToLeave), DisableDiscoveryEnumeration = true)]
    public void Both_sides_hear_the_end_inside_the_call_that_takes_one_away(string way, Action<SceneObject> leave)
    {
        foreach (var leaverIsBody in new[] { true, false })
        {
            World.Clear();
            var (area, body) = Overlap();
            leave(leaverIsBody ? body.Object : area.Object);
            // No frame runs between the leave and these checks, so the ends must come from inside
            // the call. The two frames afterwards show that they aren't told again.
            Assert.Equal(["in body", "out body"], area.Calls);
            Assert.Equal(["in area", "out area"], body.Calls);
            Frames(2);
            Assert.True(area.Calls.Count == 2 && body.Calls.Count == 2, way);
        }
    }

    [Fact]
    public void Switching_on_again_begins_anew_but_a_new_layer_does_not()
    {
        var (area, body) = Overlap();
        // A new layer that still meets the other keeps the contact and gives "stay". Disabling
        // ends it at once, and the frame after enabling begins a new one.
        body.Object.Layer = 3;
        Frame();
        body.Get<Collider2D>()!.Enabled = false;
        body.Get<Collider2D>()!.Enabled = true;
        Frame();
        Assert.Equal(["in body", "stay body", "out body", "in body"], area.Calls);
        Physics2D.Meet(0, 3, false);
        Frame();
        // Which layers meet is set by a static call and would carry over to other tests, so it is
        // restored before the check that may fail.
        Physics2D.Meet(0, 3, true);
        Assert.Equal("out body", area.Calls[^1]);
    }

    [Fact]
    public void What_a_handler_has_ended_is_told_to_nobody_else()
    {
        var (area, body) = (Area(), Body(Vector2.Zero, Vector2.One).Add<TouchSpy>());
        area.Act = (_, other) => other.Enabled = false;
        body.Act = (_, other) => other.Enabled = false;
        Frames(3);
        // The side that is told first hears the begin, and its handler's disabling brings it the
        // end. The other side never heard a begin and so hears nothing, which makes two calls in
        // all.
        Assert.Equal(2, area.Calls.Count + body.Calls.Count);
    }

    /// <summary>
    /// Neither object has a Body2D. Placed right on the area without Sweeps, the circle goes
    /// unnoticed. With it, one jump from 5 to -5 is taken as a way, so the area in between gets a
    /// begin and, a frame later, an end, though the circle was at rest inside it at no time.
    /// </summary>
    [Fact]
    public void Without_a_body_only_colliders_that_sweep_notice_others_also_those_they_have_passed()
    {
        var area = Area();
        var lure = new SceneObject("lure");
        lure.Transform.Position = new Vector3(0, 5, 0);
        var collider = lure.Add<CircleCollider2D>();
        (collider.Radius, collider.Trigger) = (0.1f, true);
        Frame();
        lure.Transform.Position = Vector3.Zero;
        Frame();
        Assert.Empty(area.Calls);
        lure.Transform.Position = new Vector3(0, 5, 0);
        collider.Sweeps = true;
        Frame();
        lure.Transform.Position = new Vector3(0, -5, 0);
        Frames(2);
        Assert.Equal(["in lure", "out lure"], area.Calls);
    }

    [Fact]
    public void A_collider_below_a_body_tells_its_own_object_and_the_body()
    {
        var area = Area();
        var body = Body(new(0, 9), Vector2.One);
        var hand = new SceneObject("hand", body.Transform);
        // Puts the hand back at the origin, on the area, while the body itself stays 9 units away.
        // The area is told once, with the name of the collider's own object.
        hand.Transform.LocalPosition = new Vector3(0, -9, 0);
        hand.Add<BoxCollider2D>().Trigger = true;
        var (spy, handSpy) = (body.Add<TouchSpy>(), hand.Add<TouchSpy>());
        Frame();
        Assert.Equal(["in area"], spy.Calls);
        Assert.Equal(["in area"], handSpy.Calls);
        Assert.Equal(["in hand"], area.Calls);
    }

    [Fact]
    public void Ignored_pairs_pass_each_other_until_one_is_disabled()
    {
        var wall = Chip(new(2, -1), new(2, 1));
        var body = Body(Vector2.Zero, Vector2.One);
        Physics2D.Ignore(wall, body.Get<Collider2D>()!, true);
        body.MoveTo(new(4, 0));
        Frame();
        Near(new(4, 0), body.Position);
        // Disabling makes the world forget the ignored pair, so on the way back the body stops at
        // the wall's right side, at 2 + 0.5.
        wall.Enabled = false;
        wall.Enabled = true;
        body.MoveTo(Vector2.Zero);
        Frame();
        Near(new(2.5f, 0), body.Position);
    }

    [Fact]
    public void What_has_gone_is_kept_alive_by_no_former_contact()
    {
        var gone = MeetAndGo();
        // Keeps the world busy with other things after the removal, so that a contact list still
        // holding the old pair would show up in the check.
        Body(Vector2.Zero, Vector2.One).Velocity = new(1, 0);
        Frames(3);
        GC.Collect();

        Assert.False(gone.TryGetTarget(out _));
    }

    /// <summary>Bodies and areas that jump, grow, switch and vanish at random, also inside the calls that tell of it.</summary>
    [Fact]
    public void Every_begin_has_one_end() =>
        Gen.Int.Sample(seed =>
        {
            World.Clear();
            var random = new Random(seed);
            var open = new Dictionary<(TouchSpy, Collider2D), int>();
            var made = new List<SceneObject>();
            for (var i = 0; i < 12; i++)
                made.Add(MakeWatched(random, open, made));
            for (var i = 0; i < 40; i++)
            {
                Disturb(random, made, random.Next(9));
                Frame();
            }

            foreach (var each in made)
                EngineObject.Destroy(each);
            // With all objects destroyed, each pair must have had as many ends as begins.
            Assert.All(open.Values, count => Assert.Equal(0, count));
            Assert.Empty(Logged);
        }, iter: 200, threads: 1);

    /// <summary>
    /// Kept out of line so that no local of the caller's frame still refers to the object when the
    /// collector runs. It returns a weak reference for the same reason.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference<SceneObject> MeetAndGo()
    {
        var field = new SceneObject("field");
        Chip(field, new(2, -1), new(2, 1));
        var body = Body(Vector2.Zero, Vector2.One);
        body.Velocity = new(50, 0);
        Frames(3);
        EngineObject.Destroy(field);
        EngineObject.Destroy(body.Object);
        Frame();
        return new WeakReference<SceneObject>(field);
    }

    /// <summary>
    /// Places from 0 to 3 and a size of 2 × 1 make overlaps frequent. About a third lose their body
    /// at once and remain as bare colliders, which behave differently. The spy keeps the number of
    /// open contacts for each pair of itself and the other collider: a begin adds 1, an end takes 1
    /// away, staying changes nothing, and the number may not drop below 0.
    /// </summary>
    static SceneObject MakeWatched(Random random, Dictionary<(TouchSpy, Collider2D), int> open, List<SceneObject> all)
    {
        var body = Body(new(random.Next(4), random.Next(4)), new(2, 1));
        var collider = body.Get<Collider2D>()!;
        collider.Trigger = random.Next(2) == 0;
        if (random.Next(3) == 0)
            EngineObject.DestroyNow(body);
        var spy = collider.Add<TouchSpy>();
        spy.Act = (what, other) =>
        {
            var change = what is "in" or "hit" ? 1 : what is "out" or "part" ? -1 : 0;
            Assert.True((open[(spy, other)] = open.GetValueOrDefault((spy, other)) + change) >= 0, "ended without a begin");
            if (random.Next(10) == 0)
                Disturb(random, all, random.Next(8));
        };
        return collider.Object;
    }

    static void Disturb(Random random, List<SceneObject> all, int how)
    {
        var one = all[random.Next(all.Count)];
        // Destroyed objects remain in the list and compare equal to null.
        if (one == null)
            return;
        // A case whose condition fails falls to the default and moves the object instead, for
        // instance a speed change on something without a body.
        switch (how)
        {
            case 0: one.Active = !one.Active; break;
            case 1: one.Get<Collider2D>()!.Enabled ^= true; break;
            case 2: one.Get<Collider2D>()!.Trigger ^= true; break;
            case 3 when random.Next(5) == 0: EngineObject.Destroy(one); break;
            case 4: one.Get<BoxCollider2D>()!.Size = new(random.Next(3), 1); break;
            case 5 when one.Get<Body2D>() is { } body: body.Velocity = new(random.Next(-50, 50), random.Next(-50, 50)); break;
            case 6 when one.Get<Body2D>() is { } body: body.Enabled ^= true; break;
            // The pattern alone is a plain reference test and would let a destroyed object
            // through, hence the second comparison. IsBelow prevents hanging an object under its
            // own descendant.
            case 8 when all[random.Next(all.Count)] is { } other && other != null && !other.Transform.IsBelow(one.Transform):
                one.Transform.SetParent(other.Transform);
                break;
            default: one.Transform.Position = new Vector3(random.Next(4), random.Next(4), 0); break;
        }
    }

    static TouchSpy Area()
    {
        var area = new SceneObject("area");
        area.Add<BoxCollider2D>().Trigger = true;
        return area.Add<TouchSpy>();
    }

    /// <summary>
    /// The frame has run on return, so both spies already hold their "in".
    /// </summary>
    static (TouchSpy Area, TouchSpy Body) Overlap()
    {
        var pair = (Area(), Body(Vector2.Zero, Vector2.One).Add<TouchSpy>());
        Frame();
        return pair;
    }
}

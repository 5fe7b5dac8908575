/*
 * Tests helpers that work next to a graph: a trigger that switches things by nearness, the search
 * for the closest object by name or tag, and the proxies and routines that are called at fixed
 * points of a frame. Each test sets up its own objects and reads the outcome after some frames, or
 * at once for the searches.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Vistrel;

namespace Yarv.Tests;

/// <summary>What stands beside graphs and helps their actions.</summary>
public sealed class GraphHelperTests : EngineTest
{
    [Fact]
    public void A_trigger_switches_its_things_while_somebody_of_the_kind_is_near()
    {
        var (lamp, sign) = (new SceneObject("lamp") { Active = false }, new SceneObject("sign").Add<Camera>());
        var trigger = new SceneObject("trigger").Add<VistrelTrigger>();
        (trigger.Radius, trigger.Components) = (2, [new() { Object = lamp }, new() { Component = sign, Enable = false }]);
        var (player, stranger) = (Walker("Player"), Walker("Enemy"));

        // The stranger stands in the very centre and changes nothing, since its tag differs. The
        // player at 1 is within the radius of 2 and flips both things; at 9 it is outside and both
        // go back.
        Assert.Equal((false, true), At(stranger, 0));
        Assert.Equal((true, false), At(player, 1));
        Assert.Equal((false, true), At(player, 9));

        (bool, bool) At(Transform walker, float x)
        {
            walker.Position = new Vector3(x, 0, 0);
            Frames(5);
            return (lamp.Active, sign.Enabled);
        }
    }

    [Fact]
    public void The_nearest_object_of_a_name_or_tag_is_found()
    {
        var seeker = new SceneObject("tree");
        // The seeker is called "tree" too and must not find itself at distance 0. By name, -3 is
        // nearest; only 8 and 5 are tall, so by tag it is 5.
        foreach (var x in (float[])[8, -3, 5])
            new SceneObject("tree") { Tag = x > 4 ? "tall" : "" }.Transform.Position = new Vector3(x, 0, 0);
        Assert.Equal(-3, FsmUtility.FindClosestByName(seeker, "tree")!.Transform.Position.X);
        Assert.Equal(5, FsmUtility.FindClosestByTag(seeker, "tall")!.Transform.Position.X);
        Assert.Null(FsmUtility.FindClosestByName(seeker, "bush"));
    }

    [Fact]
    public void Steps_are_told_in_their_order_and_a_routine_takes_its_object_along()
    {
        List<string> told = [];
        var host = new SceneObject("host");
        host.Add<LateStepProxy>().Stepped += () => told.Add("late");
        host.Add<PhysicsStepProxy>().Stepped += () => told.Add("physics");
        RoutineInstance.Begin(Count());
        Assert.NotNull(World.Find(nameof(RoutineInstance)));
        Frames(3);
        // Both proxies speak again in later frames, so just the first three words are compared:
        // physics, then the routine after its one pause, then late.
        Assert.Equal(["physics", "routine", "late"], told.GetRange(0, 3));
        // The object that carries the routine goes away once the routine has ended.
        Assert.Null(World.Find(nameof(RoutineInstance)));

        IEnumerator Count()
        {
            yield return null;
            told.Add("routine");
        }
    }

    static Transform Walker(string tag)
    {
        var walker = new SceneObject(tag) { Tag = tag };
        walker.Add<Body2D>().Solid = false;
        walker.Add<BoxCollider2D>().Trigger = true;
        // Starts far outside the radius of 2, so that nobody is near until At moves them.
        walker.Transform.Position = new Vector3(20, 0, 0);
        return walker.Transform;
    }
}

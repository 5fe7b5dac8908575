/*
 * Builds the state machines by which monsters and animals behave. Hunter, Diver and Guard start
 * from a FightPlan, whose Approach lays out noticing, taking turns, striking and resting; the
 * others put their states on a bare MindPlan. States are made first and joined with Lead, then
 * Write packs them into the asset with the variables, so whatever a mind adds to Own has to be
 * there before Write. No behaviour runs here: actions and conditions are data for the machine that
 * plays the asset.
 */
using System.Linq;
using System.Numerics;
using Vistrel;
using Vistrel.Actions;
using Vistrel.Actions.Variable;
using Vistrel.Actions.YarvCharacter;
using Vistrel.Conditions;
using Vistrel.Conditions.YarvCharacter;

namespace Yarv.SampleWorld;

/// <summary>How monsters and animals think.</summary>
static class Mind
{
    /// <summary>Goes after its target and strikes.</summary>
    public static VistrelAsset Hunter(string name, Manner manner)
    {
        var plan = new FightPlan(name, manner);
        plan.Approach("Chase", new MoveGround { TargetID = plan.Target });
        return plan.Write();
    }

    /// <summary>Flies up beside its target before it dives.</summary>
    public static VistrelAsset Diver(string name)
    {
        var plan = new FightPlan(name, new Manner { Rest = (1, 3), Flies = true })
        {
            // Takes the place of AttackRange in CanStrike, so the dive depends on the move point
            // and not on reach. Approach asks for it three times and gets a new condition each
            // time.
            Ready = static () => new IsCheckMovePoint { CheckNull = Yes },
        };
        var beside = new FsmVector2 { Value = new Vector2(2.6f, 2.4f) };
        plan.Approach("Rise", new SetMovePositionTarget { TargetID = plan.Target, SetPosition = beside }, new Moving());
        return plan.Write();
    }

    /// <summary>Comes nearer behind a guard, and no blow throws it back. When enough of them have crushed that, it is helpless for a while.</summary>
    public static VistrelAsset Guard(string name, int blows, float helplessTime)
    {
        var plan = new FightPlan(name, new Manner { Rest = (2, 3) });
        // Both start at the same number, but strength is the one compared and refilled, while full
        // keeps the number to refill from. Nothing in this plan lowers strength.
        var strength = new FsmInt { Name = Heavytle.GuardHp, Value = blows };
        var full = new FsmInt { Name = Heavytle.GuardHpMax, Value = blows };
        var time = new FsmInt { Name = Heavytle.GuardTime, Value = 60 };
        plan.Own.AddRange([strength, full, time]);

        plan.Approach(
            "Chase", new SetBool { Variable = plan.Flag, Value = Yes }, new SetGuard { State = DefenseState.NoReaction, GuardTime = new() { Value = 60 } },
            new MoveGround { TargetID = plan.Target });
        // The turn is given back first: crushed on its own turn, it would otherwise keep the
        // others in Wait until LongestWait has passed.
        var broken = plan.State(
            "Broken", plan.EndTurn(), new SetBool { Variable = plan.Flag }, new SetGuard(), new SetMovePositionNull { EveryFrame = Yes },
            new SetBoolAnimator { ParamName = "IsGuardCrush", Value = true });
        var mended = plan.State(
            "Mended", new SetBoolAnimator { ParamName = "IsGuardCrush" }, new SetInt { Variable = strength, Value = full });
        // Holds from 0 downwards; with 1 left the guard still stands.
        var isCrushed = new CompareInt { Variable = strength, Comparer = FloatComparer.Less, Value = new() { Value = 1 } };
        broken.IsThroughAnayState = mended.IsThroughAnayState = true;      // else it breaks again before it has mended
        plan.Lead(plan.Always(), broken, isCrushed);
        plan.Lead(broken, mended, new ExitTime { Time = new() { Value = helplessTime } });
        plan.Lead(mended, plan.State("Open"), new ExitTime());      // it notices only without a guard that it has mended
        return plan.Write();
    }

    /// <summary>Takes off when somebody comes near, is thrown about by walls, floor and ceiling, and sits there for a while when it is dizzy.</summary>
    public static VistrelAsset Bouncer(string name)
    {
        // Compared with Greater, so a count of 6 still flies on and 7 makes it dizzy.
        const int bounces = 6;
        const float speed = 9, takeOff = 0.2f, apart = 0.1f, longestFlight = 8, dizziness = 3;
        var plan = new MindPlan(name);
        // The flight states and their conditions have to hold these same two objects. Rise starts
        // count over, so a new flight doesn't inherit the old bounces.
        var (time, count) = (new FsmFloat { Name = "Flight" }, new FsmInt { Name = "Bounces" });
        plan.Own.AddRange([time, count]);

        var idle = plan.State("Idle", new SetBool { Variable = plan.Flag }, new Patrol());
        idle.IsStartNode = idle.IsInitNode = idle.IsReturnWaitNode = true;
        var notice = plan.State("Notice", new SetMovePositionNull(), new ChangeDirection { ChangeTargetDir = true });
        var rise = plan.State(
            "Rise", new RabbitMoveStopFlg(), new PlayAttack(), new SetBool { Variable = plan.Flag, Value = Yes }, new SetInt { Variable = count },
            new RangeInt { Max = new() { Value = 2 }, Store = plan.Number });
        var leap = plan.State("Leap", [new BoundMovePointSet { ActionInt = plan.Number, BoundCnt = count }, .. Fly()]);
        State[] flights = [plan.State("Fly", [.. Fly()]), plan.State("FlyOn", [.. Fly()])];       // a state can't follow itself
        // Ends the attack begun in Rise, which spans several states, and keeps it in place until
        // the dizziness is over.
        var rest = plan.State("Dizzy", new EndPlayingAction(), new SetBool { Variable = plan.Flag }, new SetMovePositionNull { EveryFrame = Yes });

        plan.Lead(idle, notice, new IsCheckTargetObject { TargetSyncId = plan.Target, CheckNull = Yes });
        plan.Lead(notice, rise, After(0.5f));
        plan.Lead(rise, leap, After(takeOff));
        // Leap goes to Fly, then Fly and FlyOn take turns, one change for each bounce. A bounce is
        // taken after 0.1 seconds in a state at the earliest, which keeps one touch from turning
        // it twice. After 8 seconds without one it gets dizzy as well, so it can't fly on forever.
        foreach (var (from, to) in new[] { (leap, flights[0]), (flights[0], flights[1]), (flights[1], flights[0]) })
        {
            plan.Lead(from, rest, new CompareInt { Variable = count, Comparer = FloatComparer.Greater, Value = new() { Value = bounces } });
            plan.Lead(from, to, After(apart), new HitCheckStagePassObject { HitFrameCount = time, ActionInt = plan.Number, BoundCnt = count });
            plan.Lead(from, rest, After(longestFlight));
        }

        plan.Lead(rest, idle, After(dizziness));
        return plan.Write();

        StateAction[] Fly() => [new HitFrameCounter { HitFrameCount = time }, new SetMoveSpeed { MoveSpeed = new() { Value = speed }, EveryFrame = true }];

        static ExitTime After(float seconds) => new() { Time = new() { Value = seconds } };
    }

    /// <summary>Stays where it is.</summary>
    public static VistrelAsset Standing(string name) => Peaceful(name, new SetMovePositionNull());

    /// <summary>Walks about within its ground.</summary>
    public static VistrelAsset Roaming(string name) => Peaceful(name, new Patrol { DurationMin = 2, DurationMax = 5 });

    /// <summary>Walks about, too, and shows one trick after the other on the way.</summary>
    public static VistrelAsset Playing(string name, params StateAction[] tricks)
    {
        var plan = new MindPlan(name);
        // One walk for each trick, so that the state itself keeps the place in the round. At least
        // one trick is needed, as walks[0] is the start.
        State[] walks = [.. tricks.Select((_, turn) => plan.State($"Walk{turn}", new Patrol { DurationMin = 1, DurationMax = 2 }))];
        walks[0].IsStartNode = walks[0].IsInitNode = walks[0].IsReturnWaitNode = true;
        foreach (var (turn, trick) in tricks.Index())
        {
            var show = plan.State($"Trick{turn}", trick);
            plan.Lead(walks[turn], show, new RandomExitTime { Min = new() { Value = 2 }, Max = new() { Value = 5 } });
            // The remainder closes the round: with 3 tricks, Trick2 leads to (2 + 1) % 3 = 0, the
            // first walk.
            plan.Lead(show, walks[(turn + 1) % tricks.Length], new ExitTime { Time = new() { Value = 1.2f } });
        }

        return plan.Write();
    }

    static FsmBool Yes => new() { Value = true };

    static VistrelAsset Peaceful(string name, StateAction life)
    {
        var plan = new MindPlan(name);
        var only = plan.State("Idle", life);
        // One state takes all three roles and has no way out, so the mind stays with this one
        // action.
        only.IsStartNode = only.IsInitNode = only.IsReturnWaitNode = true;
        return plan.Write();
    }
}

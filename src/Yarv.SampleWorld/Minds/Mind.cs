using System.Numerics;
using Vistrel;
using Vistrel.Actions.Variable;
using Vistrel.Actions.YarvCharacter;
using Vistrel.Conditions;
using Vistrel.Conditions.YarvCharacter;

namespace Yarv.SampleWorld;

/// <summary>How monsters think. All wander about until somebody comes near, and rest between two attacks.</summary>
static class Mind
{
    /// <summary>Goes after its target and strikes.</summary>
    /// <param name="minRest">In seconds, between two attacks.</param>
    /// <param name="flies">It wanders up and down, too.</param>
    public static VistrelAsset Hunter(string name, int minRest = 1, int maxRest = 2, bool flies = false)
    {
        var plan = new MindPlan(name);
        var chase = plan.State("Chase", new MoveGround { TargetID = plan.Target });
        Live(plan, flies ? new PatrolAround() : new Patrol(), chase, minRest, maxRest);
        return plan.Write();
    }

    /// <summary>Flies up beside its target before it dives.</summary>
    public static VistrelAsset Diver(string name)
    {
        var plan = new MindPlan(name);
        var rise = plan.State("Rise", new SetMovePositionTarget { TargetID = plan.Target, SetPosition = new() { Value = new Vector2(2.6f, 2.4f) } }, new Moving());
        Live(plan, new PatrolAround(), rise, 1, 3, new IsCheckMovePoint { CheckNull = Yes });
        return plan.Write();
    }

    /// <summary>Comes nearer behind a guard. When enough blows have crushed that, it is helpless for a while.</summary>
    public static VistrelAsset Guard(string name, int blows, float helplessTime)
    {
        var plan = new MindPlan(name);
        var strength = new FsmInt { Name = Heavytle.GuardHp, Value = blows };
        var full = new FsmInt { Name = Heavytle.GuardHpMax, Value = blows };
        var time = new FsmInt { Name = Heavytle.GuardTime, Value = 60 };
        plan.Own.AddRange([strength, full, time]);

        var chase = plan.State("Chase", new SetBool { Variable = plan.Flag, Value = Yes }, new MoveGround { TargetID = plan.Target });
        Live(plan, new Patrol(), chase, 2, 3);
        var broken = plan.State(
            "Broken", new SetBool { Variable = plan.Flag }, new SetMovePositionNull { EveryFrame = Yes }, new SetBoolAnimator { ParamName = "IsGuardCrush", Value = true });
        broken.IsThroughAnayState = true;
        var mended = plan.State("Mended", new SetBoolAnimator { ParamName = "IsGuardCrush" }, new SetInt { Variable = strength, Value = full });
        plan.Lead(plan.Always(), broken, new CompareInt { Variable = strength, Comparer = FloatComparer.Less, Value = new() { Value = 1 } });
        plan.Lead(broken, mended, new ExitTime { Time = new() { Value = helplessTime } });
        return plan.Write();
    }

    static FsmBool Yes => new() { Value = true };

    /// <summary>What all minds have in common.</summary>
    /// <param name="approach">What it does with a target until it can attack.</param>
    /// <param name="ready">Holds when it can; without it, when the target is in reach.</param>
    static void Live(MindPlan plan, Patrol wander, State approach, int minRest, int maxRest, Condition? ready = null)
    {
        var idle = plan.State("Idle", wander);
        idle.IsStartNode = idle.IsInitNode = idle.IsReturnWaitNode = true;
        var attack = plan.State("Attack", new PlayAttackWait { Variables = plan.Rest, Min = minRest, Max = maxRest });
        plan.State("Rest", new SettingExitTimeAction { Variables = plan.Rest }).IsWaitNode = true;
        plan.Lead(idle, approach, new IsCheckTargetObject { TargetSyncId = plan.Target, CheckNull = Yes })
            .Lead(approach, attack, ready ?? new AttackRange { TargetID = plan.Target })
            .Lead(approach, idle, new IsCheckTargetObject { TargetSyncId = plan.Target });
    }
}

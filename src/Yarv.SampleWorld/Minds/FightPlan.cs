using System;
using System.Numerics;
using Vistrel;
using Vistrel.Actions;
using Vistrel.Actions.Variable;
using Vistrel.Actions.YarvCharacter;
using Vistrel.Conditions;
using Vistrel.Conditions.YarvCharacter;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// What all fighting minds have in common: they wander about until somebody comes near, start, come nearer, strike and rest. Only one
/// strikes at a time; the others keep off until it is their turn, so that a player can see and answer each blow.
/// </summary>
sealed class FightPlan(string name, Manner manner) : MindPlan(name)
{
    const float NoticeTime = 0.5f;

    /// <summary>Whoever waits for its turn takes it after this: something may keep the one whose turn it is.</summary>
    const float LongestWait = 3;

    /// <summary>Whoever has left its territory gives up a chase after this, unless its target is in reach.</summary>
    const float LongestChase = 3;

    const float WaitingDistance = 3;
    const float FeintDistance = 3.2f;
    const float FeintTime = 0.6f;

    /// <summary>Of those who run off, in units a second.</summary>
    const float FlightSpeed = 3.4f;

    /// <summary>Known to all minds: who strikes now.</summary>
    const string StrikerName = "Striker";

    readonly FsmObject striker = new() { Name = StrikerName, IsShared = true };
    readonly FsmObject owner = new() { Name = StateMachine.OwnerName };

    /// <summary>Below the share of feints, the next approach is one.</summary>
    readonly FsmInt mood = new() { Name = "Mood" };

    /// <summary>What the minds of all monsters share.</summary>
    public static GlobalVariables Shared =>
        new() { Name = GlobalVariables.ResourceName, Variables = [new FsmObject { Name = StrikerName }] };

    /// <summary>Holds when the monster can strike: when its target is in reach, unless it is said otherwise.</summary>
    public Func<Condition>? Ready { get; init; }

    static SetMoveSpeed Quickly => new() { MoveSpeed = new() { Value = FlightSpeed }, EveryFrame = true };

    /// <param name="steps">What it does with a target until it can strike.</param>
    public void Approach(string state, params StateAction[] steps)
    {
        Own.AddRange([striker, owner, mood]);
        var idle = State("Idle", manner.Flies ? new PatrolAround() : new Patrol());
        idle.IsStartNode = idle.IsInitNode = true;
        var notice = State(
            "Notice", new SetMovePositionNull(), new ChangeDirection { ChangeTargetDir = true },
            new AddEffect { EffectID = Effects.Noticed, ObjectName = new() { Value = "BalloonPosition" } });
        var approach = State(state, [.. steps]);
        approach.IsReturnWaitNode = true;
        var aim = State("Aim", new SetObject { Variable = striker, Value = owner });
        // A frame later, however slow, all who want to strike have said so. The last one does.
        var decide = State("Decide");
        var attack = State("Attack", new PlayAttackWaitNPC { Variables = Rest, Min = manner.Rest.Min, Max = manner.Rest.Max });
        var wait = State("Wait", [.. KeepOff(WaitingDistance)]);
        AddRest();
        GiveUp(approach, idle);

        Lead(idle, notice, Sees(true));
        Lead(notice, approach, After(NoticeTime));
        Lead(approach, idle, Sees(false));
        if (manner.Feints > 0)
            Feint(approach);
        Lead(approach, aim, CanStrike(), IsTurnFree(true));
        Lead(approach, wait, CanStrike(), IsTurnFree(false));
        Lead(aim, decide, IsTurnFree(false));
        Lead(decide, attack, IsOwnTurn(true));
        Lead(decide, wait, IsOwnTurn(false));
        Lead(wait, idle, Sees(false));
        Lead(wait, aim, After(LongestWait), CanStrike());
        Lead(wait, approach, IsTurnFree(true));
        Lead(wait, approach, After(LongestWait));
    }

    /// <summary>Another one may strike now.</summary>
    public StateAction EndTurn() => new SetObject { Variable = striker };

    static ExitTime After(float seconds) => new() { Time = new() { Value = seconds } };

    /// <summary>Who has room to run off does so.</summary>
    void AddRest()
    {
        var rest = State(
            "Rest", EndTurn(), new RangeInt { Max = new() { Value = 100 }, Store = mood },
            new SettingExitTimeAction { Variables = Rest });
        rest.IsWaitNode = true;
        if (manner.Covers)
            rest.Actions.Add(new SetStateChange { Type = CharacterStateType.Guard });
        if (manner.Distance > 0)
            rest.Actions.AddRange([.. KeepOff(manner.Distance), Quickly]);
    }

    /// <summary>Runners would be followed by all whom they have passed.</summary>
    void GiveUp(State approach, State idle)
    {
        var doubt = State("Doubt");
        var home = State("Home", new ReturnSpawnPosition { CheckMoveX = true, CheckMoveY = manner.Flies, CheckTerritory = true });
        Lead(approach, doubt, After(LongestChase));
        Lead(doubt, approach, new CheckTerritoryPosition());
        Lead(doubt, home, After(0));
        Lead(home, approach, new AttackRange { TargetID = Target });
        Lead(home, idle, new CheckTerritoryPosition());
    }

    void Feint(State approach)
    {
        var feint = State(
            "Feint",
            [new SetInt { Variable = mood, Value = new() { Value = 100 } }, .. KeepOff(FeintDistance + 1), Quickly]);
        Lead(
            approach, feint, new CompareInt { Variable = mood, Comparer = FloatComparer.Less, Value = new() { Value = manner.Feints } },
            new CheckTargetRange { TargetID = Target, Distance = new() { Value = FeintDistance } });
        Lead(feint, approach, After(FeintTime));
    }

    /// <summary>Goes to a place so far from the target, on the side where it is.</summary>
    StateAction[] KeepOff(float distance) =>
    [
        new ChangeDirection { ChangeTargetDir = true },
        new SetMovePositionTarget { TargetID = Target, SetPosition = new() { Value = new Vector2(distance, manner.Flies ? 1 : 0) } },
        new Moving(),
    ];

    IsCheckTargetObject Sees(bool somebody) => new() { TargetSyncId = Target, CheckNull = new() { Value = somebody } };

    Condition CanStrike() => Ready is null ? new AttackRange { TargetID = Target } : Ready();

    IsObjectNull IsTurnFree(bool isFree) => new() { Variable = striker, Expected = new() { Value = isFree } };

    CompareObject IsOwnTurn(bool isOwn) => new() { Variable = striker, Value = owner, Expected = new() { Value = isOwn } };
}

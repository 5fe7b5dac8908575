using System;
using System.Collections.Generic;
using Vistrel;
using Vistrel.Actions;
using Vistrel.Actions.Variable;
using Vistrel.Actions.YarvCharacter;
using Vistrel.Conditions;
using Vistrel.Conditions.YarvCharacter;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>How the parcel beasts think: each draws one of its attacks for whoever is in reach, and does what only its kind can.</summary>
static class BeastMind
{
    /// <summary>Sends its arms, opens its heart when it is out of breath, and calls new arms when it has lost them.</summary>
    public static VistrelAsset Golem(string name) => Write(name, [(0, 35), (1, 60)], (2, Weakened), plan =>
    {
        plan.Idle.Actions.Add(new SetHpDecreaseAction());
        plan.Draw(plan.Pause("Send", 2.5f, new SendArmAttack()), 60, null, new ArmStateCheck());
        var call = plan.Strike("Call", 3, 1);
        call.IsDamageNode = true;
    });

    /// <summary>
    /// Walks up to its target between its attacks. It is stunned when its tail is torn and, a few times in a fight, by blows on the head, and
    /// shows where it is weak then.
    /// </summary>
    public static VistrelAsset Dragon(string name) => Write(name, [(0, 45), (1, 25), (2, 30)], null, plan =>
    {
        var stunned = plan.Pause("Stunned", 4, new SetStateChange { Type = CharacterStateType.Down });
        stunned.Actions.Add(new AddEffect { EffectID = Effects.Stunned, ObjectName = new() { Value = "j_f_head" } });
        stunned.Actions.Add(new AddWeakEffect { EffectID = Effects.WeakSpot, ObjectName = new() { Value = "j_f_head" }, EffectTime = 4 });
        stunned.Actions.Add(new ResetDamageController { Stagger = true });
        stunned.IsDamageNode = true;
        var tired = new CheckCompareObjectHpList { CheckData = [new() { Percent = 99 }, new() { Percent = 70 }, new() { Percent = 45 }, new() { Percent = 20 }] };
        plan.Lead(plan.Idle, stunned, new CheckStagger(), tired);
        plan.Idle.Actions.AddRange([new RemoveStanEffect(), new MoveGround { TargetID = plan.Target }]);
    });

    /// <summary>
    /// Lets its bits attack. When all are gone, it gathers for a great attack, which is the only time that it can be hurt. Only then it calls new ones.
    /// It rests little: without bits there is nothing to strike at.
    /// </summary>
    public static VistrelAsset Star(string name) => Write(name, [], null, static plan =>
    {
        var (great, call) = (plan.Great(1, 1), plan.Strike("Call", 2, 1));
        great.Actions.Insert(0, new SetBool { Variable = plan.Flag, Value = new() { Value = true } });
        call.Actions.Insert(0, new SetBool { Variable = plan.Flag, Value = new() });
        plan.Lead(plan.Idle, great, new BitAliveCheck()).Lead(plan.Idle, call, new CompareBool { Variable = plan.Flag, Expected = new() { Value = true } });
        plan.Draw(plan.Strike("Attack0", 0, 1), 100, 0);
    });

    /// <summary>Warps before each spell.</summary>
    public static VistrelAsset Witch(string name) => Write(name, [(1, 40), (2, 20)], null, plan =>
    {
        var points = new FsmInt { Name = "warpMaxNum" };
        plan.Own.Add(points);
        var warp = plan.Strike("Warp", 0, 1);
        warp.Actions.Insert(0, new RangeHyades { Max = points, Store = plan.Number });
        plan.Draw(warp, 40);
    });

    /// <summary>Moves to another hole now and then.</summary>
    public static VistrelAsset Bird(string name) => Write(name, [(0, 65), (1, 35)], null, plan =>
    {
        plan.Idle.Actions.Add(new NeckLock { IsLocked = true, NeckLockVariable = plan.Flag });
        plan.Draw(plan.Pause("Move", 1, new ChangePositionHole { DifferentHole = new() { Value = true } }), 40);
    });

    /// <summary>Draws from all that it has.</summary>
    public static Func<string, VistrelAsset> Drawing(params (int Place, int Weight)[] attacks) => name => Write(name, attacks, null, static _ => { });

    static ExitTime After(float seconds) => new() { Time = new() { Value = seconds } };

    /// <summary>At two thirds and at one third of its hit points.</summary>
    static Condition Weakened => new CheckCompareObjectHpList { CheckData = [new() { Percent = 66 }, new() { Percent = 33 }] };

    /// <param name="great">The place of the attack for which a boss gathers, and when. It goes before all others.</param>
    /// <param name="add">What only its kind can do. Its ways go before those to the attacks, as one of these is open in most frames.</param>
    static VistrelAsset Write(string name, (int Place, int Weight)[] attacks, (int Place, Condition When)? great, Action<Plan> add)
    {
        var plan = new Plan(name);
        if (great is var (place, when))
            plan.Lead(plan.Idle, plan.Great(place), when);
        add(plan);
        foreach (var (number, weight) in attacks)
            plan.Draw(plan.Strike($"Attack{number}", number, 2), weight, number);
        return plan.Write();
    }

    sealed class Plan : MindPlan
    {
        readonly SkillElection lot;

        public Plan(string name) : base(name)
        {
            lot = new() { TargetID = Target, SelectIndex = new() { Name = "Drawn", Value = -1 }, RetryCountMax = 0.6f };
            Own.Add(lot.SelectIndex);
            Idle = State("Idle", lot);
            Idle.IsStartNode = Idle.IsInitNode = Idle.IsReturnWaitNode = true;
            Breath = State("Rest", new SettingExitTimeAction { Variables = Rest });
            Breath.IsWaitNode = true;
        }

        public State Idle { get; }

        /// <summary>After each attack. It ends by itself only as long as no way leads on from it.</summary>
        public State Breath { get; }

        /// <summary>Lets chance lead there from time to time.</summary>
        /// <param name="place">Of the attack whose range counts; without one it may happen as soon as somebody is there.</param>
        public void Draw(State what, int weight, int? place = null, params List<Condition> when)
        {
            const int others = 100;
            var number = place ?? others + lot.AttackSkills.Count;
            lot.AttackSkills.Add(new() { Id = number, Percent = weight, IsNotSkill = place is null });
            Lead(Idle, what, [new CompareInt { Variable = lot.SelectIndex, Comparer = FloatComparer.Equal, Value = new() { Value = number } }, .. when]);
        }

        public State Great(int place, int rest = 4) =>
            State("Great", new PlayAttackDPS { AttackId = place, CastTime = 5000, Variables = Rest, Min = rest, Max = rest });

        public State Strike(string name, int place, int rest) =>
            State(name, new PlayAttackWait { AttackId = place, Variables = Rest, Min = rest, Max = rest });

        /// <summary>Does something at once and then waits.</summary>
        public State Pause(string name, float seconds, StateAction first)
        {
            var pause = State(name, first);
            Lead(pause, Idle, After(seconds));
            return pause;
        }
    }
}

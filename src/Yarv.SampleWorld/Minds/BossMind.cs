using Vistrel.Actions.YarvCharacter;
using Vistrel.Conditions;
using Vistrel.Conditions.YarvCharacter;

namespace Yarv.SampleWorld;

/// <summary>How a boss thinks who never leaves his place, and those who sit on him.</summary>
static class BossMind
{
    /// <summary>
    /// Draws one of his attacks for whoever is in its reach. As he weakens, he gathers for a great one, and once he loses his temper.
    /// </summary>
    public static VistrelAsset King(string name)
    {
        var plan = new MindPlan(name);
        var drawn = new FsmInt { Name = "Drawn", Value = -1 };
        plan.Own.Add(drawn);
        var idle = plan.State("Idle", new SkillElection
        {
            TargetID = plan.Target, SelectIndex = drawn, RetryCountMax = 0.6f,
            AttackSkills = [Draw(MaskKing.Tongue, 45), Draw(MaskKing.Spit, 25), Draw(MaskKing.Charge, 30)],
        });
        idle.IsStartNode = idle.IsInitNode = idle.IsReturnWaitNode = true;
        plan.State("Rest", new SettingExitTimeAction { Variables = plan.Rest }).IsWaitNode = true;

        var roar = plan.State("Roar", Attack(MaskKing.Roar, 1, 1));
        var great = plan.State("Great", new PlayAttackDPS { AttackId = MaskKing.Great, CastTime = 5000, Variables = plan.Rest, Min = 4, Max = 4 });
        plan.Lead(idle, roar, new CheckCompareObjectHp { Comparer = FloatComparer.Less, Value = new() { Value = 34 }, IsOnce = true })
            .Lead(idle, great, new CheckCompareObjectHpList { CheckData = [new() { Percent = 75 }, new() { Percent = 50 }, new() { Percent = 25 }] });
        foreach (var number in new[] { MaskKing.Tongue, MaskKing.Spit, MaskKing.Charge })
            plan.Lead(
                idle, plan.State($"Attack{number}", Attack(number, 1, 2)),
                new CompareInt { Variable = drawn, Comparer = FloatComparer.Equal, Value = new() { Value = number } });
        return plan.Write();

        PlayAttackWait Attack(int number, int minRest, int maxRest) => new() { AttackId = number, Variables = plan.Rest, Min = minRest, Max = maxRest };
    }

    /// <summary>Attacks from where it is, now and then.</summary>
    public static VistrelAsset Turret(string name, int minRest, int maxRest)
    {
        var plan = new MindPlan(name);
        var idle = plan.State("Idle");
        idle.IsStartNode = idle.IsInitNode = idle.IsReturnWaitNode = true;
        plan.State("Rest", new SettingExitTimeAction { Variables = plan.Rest }).IsWaitNode = true;
        plan.Lead(idle, plan.State("Attack", new PlayAttackWait { Variables = plan.Rest, Min = minRest, Max = maxRest }), new AttackRange { TargetID = plan.Target });
        return plan.Write();
    }

    static AttackSkills Draw(int number, int weight) => new() { Id = number, Percent = weight };
}

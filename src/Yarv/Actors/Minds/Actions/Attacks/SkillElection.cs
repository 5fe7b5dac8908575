using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Draws a skill, and names it to the graph as soon as the target is in its reach.</summary>
public sealed class SkillElection : CharacterAction
{
    readonly SearchRange range = new();

    [Stored] public FsmLong TargetID = new();
    [Stored] public List<AttackSkills> AttackSkills = [];

    /// <summary>Seconds after which another one is drawn, in each frame until there is one.</summary>
    [Stored] public float RetryCountMax = 1;

    /// <summary>Gets the skill's place, or −1.</summary>
    [Stored] public FsmInt SelectIndex = new();

    AttackSkills? drawn;
    double nextDraw;

    protected override void OnEnter(Character chara)
    {
        SelectIndex.Value = -1;
        nextDraw = Clock.Time + RetryCountMax;
        Draw(chara);
    }

    protected override void OnUpdate(Character chara)
    {
        if (Clock.Time >= nextDraw)
            Draw(chara);
        if (drawn is not null && (drawn.IsNotSkill || IsInRange(chara, drawn.Id)))
            SelectIndex.Value = drawn.Id;
    }

    void Draw(Character chara)
    {
        drawn = null;
        if (TargetID.Value == 0 || chara.StateParam.Locks.ForbiddenAttack)
            return;
        var left = Random.Int(0, AttackSkills.Sum(static s => s.Percent));
        foreach (var skill in AttackSkills)
        {
            left -= skill.Percent;
            if (left > 0)
                continue;
            (drawn, nextDraw) = (skill, Clock.Time + RetryCountMax);
            return;
        }
    }

    bool IsInRange(Character chara, int index)
    {
        if (index >= chara.SkillModels.Length || chara.SkillModels[index] is not { } skill)
            return false;
        if (!chara.CheckTargetObject(TargetID.Value, out var target))
        {
            TargetID.Value = 0;
            return false;
        }

        range.Setup(skill.SearchRange, chara.BaseScale);
        return range.SearchContains(chara, target!);
    }
}

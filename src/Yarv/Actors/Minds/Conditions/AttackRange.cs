using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The shared target is in reach of a skill.</summary>
public sealed class AttackRange : CharacterCondition
{
    /// <summary>Up to so much nearer than it would have to be, so that not all strike from the same distance.</summary>
    const float MaxOffset = 0.5f;

    readonly SearchRange range = new();

    [Stored] public FsmLong TargetID = new();

    /// <summary>The skill's place among the character's.</summary>
    [Stored] public FsmInt AttackId = new();

    [Stored] public bool RandomAccess;

    float offset;

    protected override void OnEnter(Character chara)
    {
        if (AttackId.Value < 0 || AttackId.Value >= chara.SkillModels.Length || chara.SkillModels[AttackId.Value] is not { } skill)
            return;
        range.Setup(skill.SearchRange, chara.BaseScale);
        offset = Random.Float(0, MaxOffset);
    }

    protected override bool Validate(Character chara)
    {
        if (TargetID.Value == 0 || !range.IsSetuped || chara.StateParam.Locks.ForbiddenAttack)
            return false;
        if (!chara.CheckTargetObject(TargetID.Value, out var target))
        {
            TargetID.Value = 0;
            return false;
        }

        if (!RandomAccess)
            return range.SearchContains(chara, target!);
        var side = target!.GetPosition2D().X < chara.GetPosition2D().X ? 1 : -1;
        return range.RangeContains(chara, target, new Vector2(offset * side, 0));
    }
}

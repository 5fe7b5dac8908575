using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character shows an emotion: the skill that was asked for, or else just an action.</summary>
public sealed class NPCStateEmotion : CharacterStateSpecialActionBase<Character>
{
    public override CharacterStateType Type => CharacterStateType.Emotion;

    protected override int ActionId => Param.SkillId > 0 ? base.ActionId : Param.ActionId;

    protected override bool IsLookAtTarget => false;

    public override void OnEnter()
    {
        var hasSkill = Param.SkillId > 0;
        base.OnEnter();
        if (hasSkill && Skill is { } skill && Owner.CharacterType == CharacterControlType.NPC)
            Chat.SendEmotion(skill.Id);
        Param.SkillId = Param.ActionId = 0;
    }
}

/*
 * Plays the attack that follows a roll as a blow of HumanStateNormalAttackBase, and reports it to
 * the room for the player's own character.
 */
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The attack out of a roll.</summary>
public sealed class HumanStateRollingAttack : HumanStateNormalAttackBase
{
    public override CharacterStateType Type => CharacterStateType.RollingAttack;

    /// <summary>
    /// Another player's character uses the skill number in Param, not its own setting.
    /// </summary>
    protected override int SkillId => Owner.CharacterType == CharacterControlType.OtherUser ? Param.SkillId : Owner.RollingAttackSkillId;

    public override void OnEnter()
    {
        base.OnEnter();
        // Taken back on entry, or it would ask for the same attack again.
        Param.Trigger.RollingAttak = false;
        if (IsUser && Skill is not null)
            AttackPc.SendSkill(Owner, Skill, Owner.GetPosition2D());
    }

    public override bool CheckTransition() =>
        Owner.IsGround && Param.Trigger.RollingAttak && Owner.HasRollingAttack && base.CheckTransition();

    protected override void PlayVoice(MasterSkill skill) => CharacterVoiceUtils.PlayVoiceNormalAttack(Owner, skill.VoiceId);
}

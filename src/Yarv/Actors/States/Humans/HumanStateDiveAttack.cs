using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The blow down to the ground. Its timeline pulls the character down.</summary>
public sealed class HumanStateDiveAttack : HumanStateNormalAttackBase
{
    /// <summary>Less height than this is too little.</summary>
    const float DiveDistance = 1;

    public override CharacterStateType Type => CharacterStateType.DiveAttack;

    protected override int SkillId => Owner.DiveAttackSkillId;

    public override void OnEnter()
    {
        base.OnEnter();
        Param.Trigger.DiveAttack = false;
    }

    public override bool CheckTransition() =>
        Param.Trigger.DiveAttack && !Owner.IsGround && Stage.IsOverGroundDistance(DiveDistance) && base.CheckTransition();

    protected override void PlayVoice(MasterSkill skill) => CharacterVoiceUtils.PlayVoiceDiveAttack(Owner);

    protected override bool CheckTransitionCombo() => true;
}

using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A timeline on the stage of a talk, where its effects are seen, too.</summary>
public sealed class TalkHumanStateSpecialAction : CharacterStateActionBase<TalkHumanBase>
{
    public override CharacterStateType Type => CharacterStateType.SkillAttack;

    protected override int ActionId => Param.ActionId;

    protected override bool IsLookAtTarget => false;

    public override void OnUpdate()
    {
        base.OnUpdate();
        Owner.ActionObjectPlayer.SetEffectLayer(LayerID.UI);
    }

    /// <summary>Only scripts begin one.</summary>
    public override bool CheckTransition() => false;
}

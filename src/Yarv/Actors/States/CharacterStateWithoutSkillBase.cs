namespace Yarv;

/// <summary>Plays a timeline that belongs to no skill. It is only entered from outside.</summary>
public abstract class CharacterStateWithoutSkillBase<T> : CharacterStateActionBase<T> where T : Character
{
    protected override int ActionId => Param.ActionId;

    protected override bool IsLookAtTarget => false;

    public override bool CheckTransition() => false;
}

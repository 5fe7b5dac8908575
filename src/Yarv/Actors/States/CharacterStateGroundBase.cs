namespace Yarv;

/// <summary>The character stands or moves on the ground. That begins a new combo.</summary>
public abstract class CharacterStateGroundBase<T> : CharacterStateBase<T> where T : Character
{
    /// <summary>Units a second, given to the owner in every frame.</summary>
    protected float Speed { get; set; }

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.ResetNormalAttackComboCount();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        Owner.MoveSpeed = Speed;
    }

    protected bool CheckTransitionGround(CharacterMoveType moveType) =>
        Owner.IsGround && !Param.Locks.KeepCrouch && Param.MoveType == moveType;
}

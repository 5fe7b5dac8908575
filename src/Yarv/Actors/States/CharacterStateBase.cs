/*
 * Gives the states their owner, short ways to the owner's parts, and hooks that do nothing until
 * overridden. SetCharacter has to come first, because the shortcuts read through Owner, which is
 * null before it.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <typeparam name="T">The kind of character that the state is written for.</typeparam>
public abstract class CharacterStateBase<T> : ICharacterState where T : Character
{
    public abstract CharacterStateType Type { get; }

    protected T Owner { get; private set; } = null!;

    protected CharacterStateParams Param => Owner.StateParam;

    protected MoveController Mover => Owner.MoveController;

    protected CharacterStageHitCheck Stage => Owner.StageHitCheck;

    protected CharacterAnimationController Animation => Owner.AnimationController;

    /// <summary>The owner is the player's own character.</summary>
    protected bool IsUser => Owner.CharacterType == CharacterControlType.User;

    /// <summary>
    /// The cast throws when a state written for one kind of character is given to another.
    /// </summary>
    public virtual void SetCharacter(Character ownerCharacter) => Owner = (T)ownerCharacter;

    public virtual void OnEnter()
    {
    }

    public virtual void OnUpdate()
    {
    }

    public virtual void OnFixedUpdate()
    {
    }

    public virtual void OnExit(CharacterStateType nextStateType)
    {
    }

    /// <summary>
    /// Answers whether this state wants to begin or, if it is the current one, to stay.
    /// </summary>
    public abstract bool CheckTransition();

    public virtual bool IsEnableTransition() => true;
}

/*
 * Runs a character's action as a state that lasts as long as its timeline. OnEnter clears what the
 * last run left and calls Setup, which looks up ActionId and hands the table it finds to the
 * character's ActionObjectPlayer. UpdateActionObject then advances that player until it stops and
 * raises Finished, which IsEnableTransition reports. OnExit cleans up the player and lifts the
 * movement lock that OnEnter set.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Plays a timeline, which moves, strikes and sounds for the character, and ends with it. Players' characters advance it in ticks, all
/// others in frames.
/// </summary>
public abstract class CharacterStateActionBase<T> : CharacterStateBase<T>, ICharacterActionState where T : Character
{
    /// <summary>In seconds. The player's own character never waits longer, for the timeline to begin or to end after its time.</summary>
    const double PatienceForStart = 3;
    const double PatienceForEnd = 5;

    List<int> enchantIds = [];
    /// <summary>
    /// A moment on Clock.Time, not a span. OnEnter sets it for the start; for the user, a timeline
    /// that begins moves it on.
    /// </summary>
    double deadline;
    /// <summary>
    /// True only once the timeline has run out. Finished also rises when no timeline is found or
    /// the deadline passes, so it can't tell OnExit whether the action was cut short.
    /// </summary>
    bool isPlayedEnd;
    bool chasesTarget;

    /// <summary>What is played; null until it begins.</summary>
    protected ActionObjectTable? Table { get; private set; }

    /// <summary>The character may turn to something else.</summary>
    protected bool Finished { get; set; }

    protected abstract int ActionId { get; }

    protected virtual bool IsLookAtTarget => true;

    /// <summary>
    /// Picks which of OnUpdate and OnFixedUpdate advances the timeline; if both did, it would be
    /// advanced twice over.
    /// </summary>
    bool AdvancesInTicks => Owner.CharacterType is CharacterControlType.User or CharacterControlType.OtherUser;

    public override void OnEnter()
    {
        base.OnEnter();
        if (Owner.Controller != null)
            Owner.Controller!.OnAction();
        Table = null;
        Finished = isPlayedEnd = false;
        Param.IsEndAction = false;
        // Must come before Setup, which may replace this deadline with a longer one or raise
        // Finished at once.
        deadline = Clock.Time + PatienceForStart;
        Animation.SetCullingAlways(true);
        Setup();
        Owner.CurrentMovement = 0;
        Owner.MoveSpeed = 0;
        Param.IsLockMovement = true;
        Param.RunHighSpeed = false;
        Owner.EnchantController.CalcAttackSpeed();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!AdvancesInTicks)
            UpdateActionObject();
        if (IsUser && deadline < Clock.Time)
            Finished = true;
    }

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        if (AdvancesInTicks)
            UpdateActionObject();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Table = null;
        // An action left before its timeline ran out takes its effects with it.
        Owner.ActionObjectPlayer.Cleanup(forceDestroyEffect: !isPlayedEnd);
        if (nextStateType != CharacterStateType.SkillAttack)
            Owner.MoveSpeed = 0;
        chasesTarget = false;
        Animation.SetCullingAlways(false);
        Param.IsLockMovement = false;
        Param.IsEndAction = true;
        Mover.OnExitAction();
        Param.ActionMoving = false;
        Owner.MovingSpeedReset();
    }

    public override bool IsEnableTransition() => Finished;

    public void UpdateActionObject()
    {
        if (Table == null || isPlayedEnd)
            return;
        Owner.ActionObjectPlayer.UpdateActionObject(Owner, enchantIds, this, Table!);
        // The advance stops when the target is lost or InSkillRange accepts it. With the default
        // InSkillRange, only the loss of the target stops it.
        if (chasesTarget && !(Owner.TargetController.TryGetTargetObject(out var target) && !InSkillRange(target)))
            SetVelocity(0, chase: false);
        if (Owner.ActionObjectPlayer.IsPlaying)
            return;
        Finished = isPlayedEnd = true;
        Mover.GravityScale = 1;
    }

    /// <summary>
    /// Types that match no branch leave speed and chase as they are: None, OnlyNoneTarget with a
    /// target, and ToTargetOrNone without one. A forbidden move stops the character whatever the
    /// type.
    /// </summary>
    public void SetActionVelocity(ActionVelocityType type, float velocity)
    {
        var hasTarget = Owner.TargetController.HasTargetObject;
        if (!Param.Locks.ForbiddenMove.IsMovableInAttack())
            SetVelocity(0, chase: false);
        else if (type == ActionVelocityType.Force || type == ActionVelocityType.OnlyNoneTarget && !hasTarget)
            SetVelocity(velocity, chase: false);
        else if (type == ActionVelocityType.ToTargetOrForce || type == ActionVelocityType.ToTargetOrNone && hasTarget)
            SetVelocity(velocity, chasesTarget || hasTarget);
    }

    public virtual void SetCancelable(ActionCancelTarget target, bool reqHit)
    {
    }

    public virtual void ResetCancelable(ActionCancelTarget target)
    {
    }

    /// <summary>Finds the timeline and begins it.</summary>
    protected virtual void Setup()
    {
        if (Owner.ActionObjectInfos.TryGetValue(ActionId, out var info))
            SetupAction(info);
        else
            OnNotFoundAction(ActionId);
    }

    protected virtual void OnNotFoundAction(int actionId) => Finished = true;

    /// <summary>Begins the timeline. One that didn't load is over at once.</summary>
    protected virtual void SetupAction(ActionObjectInfo info)
    {
        if (info.Table != null)
            Setup(info.Table);
        else
            Finished = true;
    }

    protected virtual void Setup(ActionObjectTable table)
    {
        Table = table;
        // Cleared again here, so that a timeline begun while the state is already running isn't
        // taken for finished.
        Finished = isPlayedEnd = false;
        Owner.ActionObjectPlayer.Setup(table);
        enchantIds = Owner.EnchantController.GetAllEnchantIds();
        // LengthOf filters by enchantIds, so they have to be fetched first.
        if (IsUser)
            deadline = Clock.Time + PatienceForEnd + LengthOf(table);
        // Only the sideways speed is dropped; a fall or rise goes on.
        Mover.Velocity = new Vector2(0, Mover.Velocity.Y);
        if (AdvancesInTicks || Owner.CharacterType == CharacterControlType.Enemy && Owner.DataSet.MotionType == 1)
            LookAtTarget();
    }

    /// <summary>Whether the character is near enough to stop its advance.</summary>
    protected virtual bool InSkillRange(BaseObject target) => false;

    protected void LookAtTarget()
    {
        if (!IsLookAtTarget || Owner.HoldDirection
            || !Owner.TargetController.TryGetTargetObject(out var target) || !target.Object.ActiveInTree)
            return;
        Owner.IsLeft = target.Transform.Position.X < Owner.Transform.Position.X;
        Owner.UpdatePosture();      // the timeline's first hits and effects go by the body, maybe before the next frame
    }

    /// <summary>
    /// Adds up the actions as if they ran one after another, leaving out those that the enchants
    /// rule out. With a cast time of 1, an action of 0.5 with FinishType 0 and one of 2 with
    /// another FinishType, it gives 1 + 0.5 + 2 + 5 = 8.5, and the deadline lies 13.5 seconds
    /// ahead.
    /// </summary>
    double LengthOf(ActionObjectTable table)
    {
        double length = Owner.SkillCastTime;
        foreach (var action in table.ActionObjects)
            if (action.CheckEnchantAction(enchantIds))
                length += action.Time + (action.FinishType == 0 ? 0 : PatienceForEnd);
        return length;
    }

    /// <summary>
    /// Speed and chase are set together, so a new speed doesn't inherit the chase of the one before
    /// unless the caller passes it on.
    /// </summary>
    void SetVelocity(float velocity, bool chase)
    {
        Owner.SetVelocityFromAction(velocity);
        chasesTarget = chase;
    }
}

/*
 * Turns each received status into state, speed and values of the copy, in two stages. SetUp takes
 * over level, place, HP and target at once and keeps the status in reservedParam. UpdateState,
 * called every frame, holds it back while CheckX or CheckY still ask for catching up, then lets
 * Keep or Change act on it and gives it back. While reservedParam is set, later statuses wait in
 * the queue, so they act in the order of their arrival. A copy on a rope is the exception: its
 * statuses are never reserved.
 */
using System;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;
using EnemySyncType = Yarv.SpawnPoint.EnemySyncType;

namespace Yarv;

// How a status becomes what the copy does.
public sealed partial class NetworkController
{
    /// <summary>Within this of a speed, a status means that speed.</summary>
    const float SpeedTolerance = 0.1f;

    /// <summary>
    /// With the tolerance, speeds from 2.7 to 2.9 count as walking.
    /// </summary>
    const float WalkSpeed = 2.8f;
    /// <summary>
    /// CatchUpX also uses this as the border between walking and running.
    /// </summary>
    const float RunSpeed = 5;

    /// <summary>The start of a plain jump.</summary>
    const float JumpSpeed = 19;

    /// <summary>What a jump has lost by the time that it is told.</summary>
    const float LostJumpSpeed = 5;

    /// <summary>From here on the copy is put to its place at once.</summary>
    const float JumpDistance = 10;

    /// <summary>Takes over a status. What the copy does follows in its next steps.</summary>
    public void SetUp(StatusPc.Parameter param) => SetUp(param, FindFooting(param));

    /// <summary>
    /// The footing was found when the status arrived, which may be long before its turn in the
    /// queue. GoAlong adds what the floor has moved since: told at x 3 and now at 5, the target
    /// shifts by 2.
    /// </summary>
    void SetUp(StatusPc.Parameter param, Footing told)
    {
        // The user is looked up once and then kept. A status of an unknown user is dropped here,
        // so a reserved status implies that user is set.
        if (!IsReady() || user == null && !UserManager.I.FindNetWorkUser(param.UserId, out user))
            return;
        user.OnlineStatus = param.OnlineStatus;
        UpdateLevel(param.Level);
        TargetPos = new Vector3(param.Position, GetPositionZ());
        footing = told;
        GoAlong();
        UpdateDiff();
        // On a rope, height is followed through the up and down input in OnFrame. A sideways gap
        // above ToleranceX makes CatchUpX let go of the rope.
        if (Owner.CurrentStateType == CharacterStateType.Rope)
        {
            CheckX(CharacterStateType.Rope);
            if ((CharacterStateType)param.State == CharacterStateType.Fall)
                Owner.SetState(CharacterStateType.Fall);
            return;
        }

        reservedParam = param;
        UpdateValues(param);
        // Without speed a moving state would have the copy walk on the spot, so the status itself
        // is rewritten before UpdateState reads it.
        if (IsMovingState(param) && MathF.Abs(param.Velocity.X) <= SpeedTolerance)
            param.State = (int)CharacterStateType.Idle;
        if (MathF.Abs(diff.X) >= JumpDistance || MathF.Abs(diff.Y) >= JumpDistance
            || !UserManager.I.MyUser.OperableRect.Contains(param.Position))
            ForceSetPosition();
        // When no target is found this passes null, which replaces the former one.
        Owner.TargetController.SetTarget(FindTarget(param.TargetId));
    }

    static bool IsMovingState(StatusPc.Parameter param) => (CharacterStateType)param.State
        is CharacterStateType.Walk or CharacterStateType.Run or CharacterStateType.Roll or CharacterStateType.CrouchWalk;

    /// <summary>An enemy that each client steers for itself is none here.</summary>
    static Character? FindTarget(long syncId) =>
        CharacterManager.I.FindCharacterFromSyncID(syncId, TeamID.Enemy, out var target)
        && target.Controller.Alive() is not BattleAIController { SyncType: EnemySyncType.Myself }
            ? target
            : null;

    void UpdateLevel(int level)
    {
        if (Owner.Level == level)
            return;
        Owner.Level = level;
        if (Owner.LabelLevelAndName != null)
            Owner.LabelLevelAndName.UpdateText();
    }

    void UpdateValues(StatusPc.Parameter param)
    {
        // Only a change brings up the gauge; otherwise every status would restart its visible
        // timer.
        if (Owner.Hp != param.Hp || Owner.MaxHp != param.MaxHp)
        {
            Owner.MaxHp = param.MaxHp;
            Owner.Hp = param.Hp;
            ShowHp();
        }

        if (human != null)
            (human.MaxSp, human.Sp) = (param.MaxSp, param.Sp);
        Owner.EnchantController?.UpdateCurrentEnchants(param.Enchants);
    }

    /// <summary>Lets the reserved status act, as soon as the copy is in place.</summary>
    void UpdateState()
    {
        if (reservedParam is not { } param || !StaysInView())
            return;
        var now = Owner.CurrentStateType;
        var next = (CharacterStateType)param.State;
        // CheckX decides afresh each time, while CheckY leaves its flag alone when the height is
        // within tolerance. Attacks, rolls and falls don't wait for a sideways gap.
        CheckX(next);
        CheckY(next);
        if (isCollectionPosX || isCollectionPosY)
        {
            // The status stays reserved and is tried again next frame. Once the timer reaches
            // ForcePositionTime, OnFrame puts a copy inside the operable rect to its place.
            forcePositionTimer += (float)Clock.Delta;
            return;
        }

        forcePositionTimer = 0;
        // Must come before Keep and Change, which replace the move type for some states.
        SetMoveType(param, next);
        if (next == now)
            Keep(param, now);
        else
            Change(param, now, next);
        // These triggers serve only the change just made; left set, they could start another roll
        // or jump.
        Owner.StateParam.Trigger.Roll = null;
        Owner.StateParam.Trigger.Jump = false;
        // An empty reservedParam lets the next status in. The object has been handed back after
        // this, so nothing may read it any more.
        reservedParam = null;
        StatusPc.GiveBack(param);
    }

    /// <summary>Whoever has gone too far off leaves the field here. In a dungeon all stay.</summary>
    bool StaysInView()
    {
        var view = UserManager.I.MyUser.DetectionRect;
        // Both places count: a copy still in view is removed as well if its player has already
        // left.
        if (view.Contains(Owner.GetPosition2D()) && view.Contains(TargetPos.AsVector2()) || MmoManager.I.CurrentRoomType == RoomType.Dungeon)
            return true;
        user!.IsRemove = true;
        return false;
    }

    void SetMoveType(StatusPc.Parameter param, CharacterStateType state)
    {
        var velocity = param.Velocity.X;
        var move = Owner.MoveController;
        // A skill that moves the copy keeps its move type and takes only the sender's speed.
        if (state == CharacterStateType.SkillAttack && Owner.StateParam.ActionMoving)
        {
            move.ConnectionVelocityX = velocity;
            return;
        }

        (Owner.StateParam.MoveType, move.ConnectionVelocityX) = state switch
        {
            CharacterStateType.SkillAttack or CharacterStateType.NormalAttack or CharacterStateType.Dying
                or CharacterStateType.RollingAttack => (CharacterMoveType.Stop, 0),
            CharacterStateType.Walk or CharacterStateType.CrouchWalk => (CharacterMoveType.Walk, velocity),
            CharacterStateType.Run => (CharacterMoveType.Run, velocity),
            CharacterStateType.Roll => (CharacterMoveType.Run, 0),
            CharacterStateType.Idle or CharacterStateType.Rope => (CharacterMoveType.Stop, velocity),
            _ => (TypeOf(MathF.Abs(velocity)), velocity),
        };
    }

    /// <summary>
    /// Used for states that don't tell the gait, such as a jump: 2.85 gives Walk, 5.05 gives Run. A
    /// speed of 4 gives Stop, though SetMoveType still passes the 4 on as velocity.
    /// </summary>
    static CharacterMoveType TypeOf(float speed) =>
        MathF.Abs(speed - WalkSpeed) <= SpeedTolerance ? CharacterMoveType.Walk
        : MathF.Abs(speed - RunSpeed) <= SpeedTolerance ? CharacterMoveType.Run
        : CharacterMoveType.Stop;

    /// <summary>The copy is in that state already.</summary>
    void Keep(StatusPc.Parameter param, CharacterStateType state)
    {
        // Comes first because it clears the forced speed and sets IsThrough, which the skill and
        // rope cases below then override.
        TakeOver(param);
        switch (state)
        {
            case CharacterStateType.Idle or CharacterStateType.Walk or CharacterStateType.Run:
                Owner.StageHitCheck.CurrentGroundY = param.Position.Y;
                break;
            case CharacterStateType.NormalAttack or CharacterStateType.JumpAttack or CharacterStateType.DiveAttack
                or CharacterStateType.RollingAttack:
                FollowCombo(param.AttackCount - 1, state);
                // The attack's own movement is accepted as the new target, so it isn't taken for a
                // drift and pulled back.
                TargetPos = Owner.Transform.Position;
                break;
            case CharacterStateType.SkillAttack:
                Owner.SetForceVelocityX(param.Velocity.X);
                break;
            case CharacterStateType.Roll or CharacterStateType.Climb:
                TargetPos = Owner.Transform.Position;
                break;
            case CharacterStateType.Crouch:
                // Unlike Roll and Jump, this trigger isn't cleared by UpdateState; it holds until
                // Change clears it.
                Owner.StateParam.Trigger.Crouch = true;
                Owner.StateParam.MoveType = CharacterMoveType.Stop;
                break;
            case CharacterStateType.CrouchWalk:
                Owner.StateParam.Trigger.Crouch = true;
                break;
            case CharacterStateType.Rope:
                Owner.IsThrough = false;
                break;
        }
    }

    /// <summary>Each further step of a combo begins the attack anew, where the player stands by now.</summary>
    void FollowCombo(int count, CharacterStateType state)
    {
        // AttackCount starts at 1 and the combo count at 0. A status that repeats the same strike
        // ends here and doesn't restart it.
        if (Owner.NormalAttackComboCount == count)
            return;
        // Resets StateParam, so the trigger and the move type have to be set after it.
        ForceSetPosition();
        Owner.NormalAttackComboCount = count;
        Owner.StateParam.Trigger.NormalAttack = true;
        Owner.StateParam.MoveType = CharacterMoveType.Stop;
        Owner.SetState(state);
    }

    void Change(StatusPc.Parameter param, CharacterStateType now, CharacterStateType next)
    {
        Owner.StateParam.Trigger.Crouch = false;
        // Prepare has to see the copy's own IsGround, which TakeOver then overwrites with the
        // sender's.
        var isAllowed = Prepare(param, now, next);
        TakeOver(param);
        // A refused state isn't tried again, since UpdateState gives the status back either way.
        // Direction and the other values of TakeOver stay.
        if (!isAllowed)
            return;
        // A vertical speed from 18 to 20 counts as a plain jump. At 12 the difference is 7, so the
        // copy is thrown up with 12 + 5 = 17 instead.
        var isForcedJump = next == CharacterStateType.Jump && MathF.Abs(param.Velocity.Y - JumpSpeed) > ToleranceY;
        if (isForcedJump)
            Owner.ForceJump(param.Velocity.Y + LostJumpSpeed, 0);
        else
            Owner.SetState(next);
        isCollectionPosX = isCollectionPosY = false;
    }

    /// <returns>Whether the copy may go over to that state now.</returns>
    bool Prepare(StatusPc.Parameter param, CharacterStateType now, CharacterStateType next)
    {
        var state = Owner.StateParam;
        // A running skill is played to its end: while it lasts, no status moves the copy to
        // another state, Collecting aside.
        var isFree = now != CharacterStateType.SkillAttack;
        switch (next)
        {
            case CharacterStateType.Idle:
                // The copy must have landed itself; a dive attack or an emotion isn't cut short.
                return isFree && now is not (CharacterStateType.DiveAttack or CharacterStateType.Emotion) && Owner.IsGround;
            case CharacterStateType.NormalAttack or CharacterStateType.JumpAttack or CharacterStateType.DiveAttack:
                Owner.NormalAttackComboCount = param.AttackCount - 1;
                Owner.IsLeft = param.IsDirLeft;
                ForceSetPosition();
                state.Trigger.NormalAttack = isFree;      // else it would strike once more after its skill
                state.MoveType = CharacterMoveType.Stop;
                return isFree;
            case CharacterStateType.Walk or CharacterStateType.Run:
                if (!Owner.IsGround || state.MoveType == CharacterMoveType.Stop && Owner.IsLeft == param.IsDirLeft)
                    return false;
                Owner.StageHitCheck.CurrentGroundY = param.Position.Y;
                return isFree;
            case CharacterStateType.Roll:
                state.Trigger.Roll = param.IsDirLeft ? Direction.Left : Direction.Right;
                Owner.IsLeft = param.IsDirLeft;
                return isFree;
            case CharacterStateType.Jump:
                state.Trigger.Jump = Owner.IsGround;
                Owner.IsLeft = param.IsDirLeft;
                return isFree && Owner.IsGround;
            case CharacterStateType.Fall:
                // Elsewhere a status doesn't force a fall; only a copy on a rope has to let go.
                return now == CharacterStateType.Rope;
            case CharacterStateType.Crouch or CharacterStateType.CrouchWalk:
                state.MoveType = next == CharacterStateType.Crouch ? CharacterMoveType.Stop : CharacterMoveType.Walk;
                state.Trigger.Crouch = true;
                return isFree;
            case CharacterStateType.Collecting:
                Collect(param.SkillId);
                // Collect sets the state itself, so Change must not set it again.
                return false;
            // A status starts none of these. Skills begin in the SetUp for AttackPc.Parameter,
            // which knows the skill's id and cast time.
            case CharacterStateType.SkillAttack or CharacterStateType.Climb or CharacterStateType.Dying or CharacterStateType.Emotion
                or CharacterStateType.Change or CharacterStateType.Ride or CharacterStateType.RollingAttack:
                return false;
            case CharacterStateType.Rope:
                ForceSetPosition();
                Owner.IsGround = true;
                return isFree;
            default:
                return isFree;
        }
    }

    void Collect(int skillId)
    {
        // Outside a dungeon, or without a model for the skill, the copy keeps its present state.
        if (MmoManager.I.CurrentRoomType != RoomType.Dungeon || Owner.GetSkillModel(skillId) is not { } skill)
            return;
        Owner.StateParam.ActionId = skill.ActionId;
        Owner.SetState(CharacterStateType.Collecting);
    }

    void TakeOver(StatusPc.Parameter param)
    {
        // Ends the speed that CatchUpX forced; from here the copy moves by ConnectionVelocityX,
        // unless Keep or a forced jump sets another.
        Owner.SetForceVelocityX(0);
        Owner.IsThrough = param.IsThrow;
        Owner.IsGround = param.IsGrounded;
        if (human != null)
            human.UseItemSkillId = param.UseItemId;
        // Undoes the turn that CatchUpX may have made towards the target.
        Owner.IsLeft = param.IsDirLeft;
        Owner.UpdatePosture();
        if ((CharacterStateType)param.State != CharacterStateType.SkillAttack)
            Owner.StateParam.SkillId = 0;
    }
}

/*
 * Runs the effects that an action's timeline asks for by name, and answers when one of the human's
 * own attacks lands. SetupOrderingActionDelegates fills a table in which each name leads to a
 * lambda that casts its untyped arguments and calls a method or sets a property. Several effects
 * work as pairs that share MoveController and StateParam: JumpStart with JumpEnd,
 * SetSkillMoveingFlg with ResetSkillMoveingFlg. MovingSpeedReset restores gravity, clamping,
 * direction and pace if the closing half never came. Landed hits go through OnHitOwnAttack, which
 * marks the state, tells the camera and may start the hit stop.
 */
using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>What the timelines of human actions can ask for. The names are part of their data.</summary>
public sealed partial class Human
{
    const float HitStopSeconds = 0.1f;

    /// <summary>
    /// Kept so that a new hit stop starts only once the last has ended; it is shared by all the
    /// targets of this attacker.
    /// </summary>
    Routine? currentHitStopRoutine;

    public override void OnHitOwnAttack(AttackCollision attack, DamageData damageData, BaseObject target)
    {
        base.OnHitOwnAttack(attack, damageData, target);
        if (damageData.SkillType.IsNormalAttack() && CurrentState is HumanStateNormalAttackBase state)
            state.IsHitAttack = true;
        if (IsUser && CameraManager.I.CachedCharacterCamera.Alive() is { } camera)
            camera.OnHitAttack(target, CurrentWeaponType, damageData.SkillType, attack.ShakeOnHit);
        // If one swing strikes three targets within 0.1 seconds, only the first of them freezes
        // with the attacker. A target that is no Character becomes null through the cast, and then
        // the attacker halts alone.
        if (attack.HitStop && currentHitStopRoutine is null or { Ended: true })
            currentHitStopRoutine = CharacterManager.I.Run(HitStopRoutine(target as Character));
    }

    /// <summary>Puts back what an action has changed, also when it was broken off.</summary>
    public override void MovingSpeedReset()
    {
        // Undoes JumpStart, the direction hold and the pace of SetSkillMoveingFlg. MoveSpeed,
        // Velocity and the StateParam flags aren't touched here; JumpEnd and ResetSkillMoveingFlg
        // see to those.
        IsGravity = true;
        MoveController.IgnoreClamp = false;
        HoldDirection = false;
        ResetPace();
    }

    protected override void SetupOrderingActionDelegates()
    {
        var actions = OrderingActionDelegates;
        // The casts unbox, so the data must hold exactly these types: an int where a float is
        // expected throws. CurrentSkill is read when the action runs, not when the table is
        // filled.
        actions["Shoot"] = args => Shoot(
            CurrentSkill, (int)args[0], (int)args[1], (float)args[2], (float)args[3], (string)args[4], (Vector3)args[5], 0);
        actions["IfGroundNextAction"] = args => IfGroundNextAction((int)args[0]);
        actions["ShakeDisplay"] = args => ShakeDisplay((float)args[0], (float)args[1], (bool)args[3]);
        actions["SetFeedbackBlurAlpha"] = args => SetFeedbackBlurAlpha((float)args[0]);
        actions["ShakeGroundAttack"] = args => ShakeGroundAttack((float)args[0]);
        actions["SetSkillMoveingFlg"] = args => SetSkillMoveingFlg((float)args[0], (float)args[1], (bool)args[2]);
        actions["ResetSkillMoveingFlg"] = _ => ResetSkillMoveingFlg();
        actions["CollectNotice"] = args => CollectNotice((int)args[0]);
        // The resulting MoveSpeed is the horizontal distance to the target times this argument: 3
        // away with 2 gives 6. Without a target the distance counts as 1, so the argument itself
        // becomes the speed.
        actions["SetJumpPosition"] = args => SetJumpPosition((float)args[0]);
        actions["JumpStart"] = args => JumpStart((float)args[0]);
        actions["JumpEnd"] = _ => JumpEnd();
        actions["ChangeHoldDirection"] = _ => ChangeHoldDirection();
        actions["SetHoldDirection"] = args => HoldDirection = (bool)args[0];
        actions["SetActionTargetDirection"] = _ => SetActionTargetDirection();
    }

    /// <param name="isVertical">Else from side to side.</param>
    void ShakeDisplay(float shakeRate, float duration, bool isVertical)
    {
        // Actions of other players' characters leave this player's view still, while those of
        // enemies do shake it.
        if (CharacterType != CharacterControlType.OtherUser)
            ShakeCamera((isVertical ? Vector2.UnitY : Vector2.UnitX) * shakeRate, duration);
    }

    void SetFeedbackBlurAlpha(float alpha)
    {
        if (IsUser && BattleSceneManager.IsValid)
            CameraManager.I.CaptureFeedbackBlur!.Alpha = alpha;
    }

    /// <summary>The ground trembles, and so do the enemies near by.</summary>
    void ShakeGroundAttack(float radius)
    {
        if (!IsUser || !BattleSceneManager.IsValid)
            return;
        // The strength grows with the reach: a radius of 5 pushes the camera down by 0.5.
        ShakeCamera(-Vector2.UnitY * (radius / 10), 0.33f);
        var centre = GetCenterPosition().AsVector2();
        foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy))
            if (enemy.IsOverlapValidateRect && Vector2.Distance(enemy.GetCenterPosition().AsVector2(), centre) < radius)
                enemy.OnShakeGround();
    }

    /// <summary>The player may walk during the action.</summary>
    void SetSkillMoveingFlg(float walkSpeed, float runSpeed, bool dirChange)
    {
        StateParam.ActionMoving = true;
        // The flag is the opposite of the argument: a timeline that allows turning passes true,
        // which unlocks movement.
        StateParam.IsLockMovement = !dirChange;
        SetPace(SpeedType.Walk, walkSpeed);
        SetPace(SpeedType.Run, runSpeed);
    }

    void SetPace(SpeedType type, float speed)
    {
        // The ratio goes back to 1 first, so that GetSpeed isn't read under an earlier ratio. If
        // it then gives 4 and 6 is wanted, the ratio becomes 1.5; without this step repeated calls
        // could build on each other.
        MoveController.SetSpeedRatio(type, 1);
        MoveController.SetSpeedRatio(type, speed / MoveController.GetSpeed(type));
    }

    void ResetSkillMoveingFlg()
    {
        StateParam.ActionMoving = false;
        StateParam.IsLockMovement = true;
        MoveSpeed = 0;
        ResetPace();
    }

    void ResetPace()
    {
        // Both ratios must be back at 1 before CalcSpeed runs, or they would overwrite what it
        // works out for the enchantments.
        MoveController.SetSpeedRatio(SpeedType.Walk, 1);
        MoveController.SetSpeedRatio(SpeedType.Run, 1);
        EnchantController.CalcSpeed();
    }

    void CollectNotice(int type)
    {
        // Type 1 signals the collected object through a static flag, type 0 tells this human's own
        // state that collecting is over; other values do nothing.
        if (type == 1)
            CollectionObjectBase.ReactionFlag = true;
        else if (type == 0)
            StateParam.IsCompletedCollect = true;
    }

    /// <summary>Sets the pace that takes the human to its target.</summary>
    void SetJumpPosition(float jumpSpeed) => MoveSpeed = MathF.Abs(TargetController.TryGetTargetObject(out var target)
        ? target.Transform.Position.X - Transform.Position.X
        : 1) * jumpSpeed;

    void JumpStart(float power)
    {
        // Gravity and clamping stay off until JumpEnd or MovingSpeedReset puts them back, so a
        // jump needs one of the two to follow.
        IsGravity = false;
        MoveController.Velocity = new Vector2(power);
        MoveController.IgnoreClamp = true;
    }

    void JumpEnd()
    {
        IsGravity = true;
        MoveSpeed = 0;
        MoveController.Velocity = Vector2.Zero;
        MoveController.IgnoreClamp = false;
    }

    void ChangeHoldDirection()
    {
        IsLeft = !IsLeft;
        // The posture depends on IsLeft, for instance in which side of the fringe shows, so it is
        // refreshed after the turn.
        UpdatePosture();
        HoldDirection = true;
    }

    /// <summary>An attack in the air goes on with another action on the ground.</summary>
    void IfGroundNextAction(int actionID)
    {
        // In any other state the request is dropped, not kept for later.
        if (CurrentState is HumanStateJumpAttack state)
            state.NextActionOnGround = actionID;
    }

    static void ShakeCamera(Vector2 offset, float duration)
    {
        if (BattleSceneManager.IsValid && CameraManager.I.CachedCharacterCamera.Alive() is { } camera)
            camera.Shake(offset, duration, true);
    }

    /// <summary>Time stands still for both for a moment, so that a blow has weight.</summary>
    IEnumerator HitStopRoutine(Character? target)
    {
        // Each start needs its finish, for attacker and target alike; the pause between them is
        // HitStopSeconds.
        StartHitStop();
        if (target != null)
            target.StartHitStop();
        yield return Yielders.Get(HitStopSeconds);
        FinishHitStop();
        if (target != null)
            target.FinishHitStop();
    }
}

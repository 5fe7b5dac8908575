/*
 * Keeps a monster in free flight. Setup switches gravity off and makes the collider a trigger, and
 * each update outside a skill attack marks the monster as off the ground. Move orders go to
 * FlyToPoint, and UpdateVelocity sets the float velocity before the shared step. Named orders
 * reach the speed, the collider and the dive, which picks a point from the target's place and then
 * corrects a direction that is too flat or too upright.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Flies through everybody, throws no shadow, and dives at its target.</summary>
public sealed class FlyInsectMonster : Monster
{
    /// <summary>A dive is at least so steep; half of each makes 45 degrees.</summary>
    const float Steepness = 0.5f;

    readonly MonsterStateContext context = new(MonsterKind.FlyInsect);
    Transform centre = null!;

    protected override ICharacterStateContext StateContext => context;

    protected override bool IsFloatType => true;

    protected override bool InvisibleShadow => true;

    public override Vector3 GetCenterPosition() => centre.Position;

    /// <summary>Others are told where it flies to.</summary>
    public override Vector3 GetSyncPositonData() => MoveSetPoint == Vector2.Zero ? base.GetSyncPositonData() : new Vector3(MoveSetPoint, 0);

    public override void Setup()
    {
        base.Setup();
        IsGravity = false;
        ChangeColliderTrigger(true);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // A skill attack keeps its ground flag; clearing it each update would hide a landing.
        if (CurrentStateType == WebAPI.Model.CharacterStateType.SkillAttack)
            return;
        StageHitCheck.IsCheckFloatType = StageHitCheck.IsCheckRayCast = true;
        IsGround = false;
    }

    public override bool MoveToPoint(Vector3 pos, CharacterMoveType moveType)
    {
        FlyToPoint(pos, moveType);
        return true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        centre = FindBodyCentre();
    }

    protected override void UpdateVelocity()
    {
        SetMoveFloatVelocity();
        // Without a direction the base step runs as a stop. If a destination is still set, Walk
        // comes back right after it, so the journey isn't taken for finished.
        if (MoveDirVec == Vector2.Zero)
            StateParam.MoveType = CharacterMoveType.Stop;
        base.UpdateVelocity();
        if (StateParam.MoveType == CharacterMoveType.Stop && MoveSetPoint != Vector2.Zero)
            StateParam.MoveType = CharacterMoveType.Walk;
    }

    protected override void SetupOrderingActionDelegates()
    {
        base.SetupOrderingActionDelegates();
        var actions = OrderingActionDelegates;
        actions["SetSpeedBoost"] = args => MoveSpeedRate = (float)args[0];
        actions["InitMovePosition"] = _ => StopMoveToPoint();
        actions["SetFallMovePosition"] = args => SetFallMovePosition((float)args[0]);
        actions["ChangeColliderTrigger"] = actions["ChangeFloatType"] = args => ChangeColliderTrigger((bool)args[0]);
        actions["GroundHitStopVelocity"] = _ => GroundHitStopVelocity();
    }

    void ChangeColliderTrigger(bool isTrigger)
    {
        if (MyCollider2D != null)
            MyCollider2D.Trigger = isTrigger;
    }

    /// <summary>Slides along the ground instead of diving into it.</summary>
    void GroundHitStopVelocity()
    {
        if (StateParam.IsGround)
            MoveDirVec = MoveDirVec with { Y = 0 };
    }

    /// <summary>Dives at its target; without one, ahead and down.</summary>
    void SetFallMovePosition(float distance)
    {
        // Old contacts with ground and wall are wiped, or they would count for the new dive.
        StateParam.IsGround = StateParam.IsHitWall = false;
        StageHitCheck.ClearHitWall();
        MoveSpeed = MoveController.GetSpeed(SpeedType.Run);
        MoveToPoint(new Vector3(ChooseDivePoint(distance), 0), CharacterMoveType.Walk);
        // Too flat or nearly upright directions are replaced: (0.9, -0.3) and (0.05, -1) both
        // become (0.5, -0.5).
        if (MoveDirVec.Y > -Steepness || MathF.Abs(MoveDirVec.X) < 0.1f)
            MoveDirVec = new Vector2(Steepness, -Steepness);
    }

    Vector2 ChooseDivePoint(float distance)
    {
        var place = GetPosition2D();
        // From (10, 5) with distance 3 and MoveDirection 1, this is (13, 2).
        var ahead = place + new Vector2(distance * MoveDirection, -distance);
        if (!TargetController.TryGetTargetCharacter(out var target))
            return ahead;
        var goal = target.GetPosition2D();
        // A target behind it gives up its X for the point ahead, so the dive doesn't turn round.
        if (IsLeft ? goal.X >= place.X : goal.X < place.X)
            goal.X = ahead.X;
        // A target that is higher or off the ground gives up its Y, so the dive still goes down by
        // the distance.
        if (place.Y < goal.Y || !target.IsGround)
            goal.Y = ahead.Y;
        return goal;
    }
}

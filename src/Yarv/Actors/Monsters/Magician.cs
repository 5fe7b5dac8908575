using System;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Sinks slowly to the height at which it lives, and hovers there. Its timelines let it rise, sink back and fly loops.</summary>
public sealed class Magician : Monster
{
    /// <summary>Of a loop, in radians a second.</summary>
    const float LoopSpeed = 8;

    readonly MonsterStateContext context = new(MonsterKind.Magician);
    Transform centre = null!;

    /// <summary>The height at which it lives.</summary>
    float groundFixedNum;

    bool fallGravityFlg;

    // A rise.
    bool moveFloatFlg;
    float floatMaxPosition;
    float floatTime;
    float startFloatGroundRangeY;

    // A loop: its velocity turns about a middle one.
    bool isTurnAction;
    Vector2 turnCenterPos;
    float radius;
    float radTimer;

    /// <summary>The style of its base character.</summary>
    enum CharaType
    {
        /// <summary>Rises by a height above where it was.</summary>
        Wiz = 0,

        /// <summary>Rises to a height above its own.</summary>
        Ahriman = 1,
    }

    protected override ICharacterStateContext StateContext => context;

    public override Vector3 GetCenterPosition() => centre.Position;

    public override void Setup()
    {
        base.Setup();
        if (Controller is BattleAIController mind)
            mind.IsNoComplementsY = true;
        groundFixedNum = RespawnPosition?.Y ?? Transform.Position.Y;
        if (RespawnPosition is { } home)
            StageHitCheck.CurrentGroundY = home.Y;
        MoveDirVec = Vector2.UnitX;
        MoveController.Velocity = Vector2.Zero;
        MovingSpeedReset();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        ToEnemyColliderController.TrySetEnabled(false);
    }

    /// <summary>An attack that was broken off ends in the air: it sinks from there.</summary>
    public override void MovingSpeedReset()
    {
        base.MovingSpeedReset();
        ResetFloatGroundRange();
        SetTurnAction(false, 0, 0);
    }

    /// <summary>Rises by a height. The longer it may take, the more gently it begins.</summary>
    public void SetFloatGroundRange(float height, float seconds)
    {
        (floatMaxPosition, floatTime, startFloatGroundRangeY) = (height, seconds, Transform.Position.Y);
        moveFloatFlg = true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        centre = SearchTransform("Root")!;
    }

    /// <summary>It weighs a fifth of what others do.</summary>
    protected override MoveController CreateMoveController() => new(1);

    protected override void SetupOrderingActionDelegates()
    {
        base.SetupOrderingActionDelegates();
        OrderingActionDelegates["SetFloatGroundRange"] = args => SetFloatGroundRange((float)args[0], (float)args[1]);
        OrderingActionDelegates["ResetFloatGroundRange"] = _ => ResetFloatGroundRange();
        OrderingActionDelegates["SetTurnAction"] = args => SetTurnAction((bool)args[0], (float)args[1], (float)args[2]);
    }

    protected override void UpdateVelocity()
    {
        IsGround = false;
        base.UpdateVelocity();
        if (!moveFloatFlg && !IsFloating && TeamId == TeamID.Enemy && CurrentStateType != CharacterStateType.Climb)
            StopAtHome();
    }

    protected override void UpdateVelocityY()
    {
        if (CurrentStateType == CharacterStateType.Climb)
            return;
        if (isTurnAction)
            Turn();
        else if (moveFloatFlg)
            Rise();
        else if (fallGravityFlg)
            base.UpdateVelocityY();
        else
            MoveController.Velocity = MoveController.Velocity with { Y = 0 };
    }

    void ResetFloatGroundRange()
    {
        moveFloatFlg = false;
        fallGravityFlg = true;
        StageHitCheck.RaycastCenterToGround();
        StageHitCheck.IsCheckFloatType = false;
    }

    /// <param name="size">Of the loop, as a speed.</param>
    void SetTurnAction(bool isOn, float size, float drift)
    {
        if (MyCollider2D != null)
            MyCollider2D!.Trigger = false;
        isTurnAction = isOn;
        turnCenterPos = new Vector2(size * MoveDirection, drift);
        (radius, radTimer) = (size, 0);
    }

    /// <summary>Never below the height at which it lives; once there, it hovers.</summary>
    void StopAtHome()
    {
        var next = MoveController.FixPos;
        if (next.Y > groundFixedNum)
            return;
        MoveController.FixPos = next with { Y = groundFixedNum };
        fallGravityFlg = false;
        StageHitCheck.IsCheckFloatType = true;
    }

    void Turn()
    {
        radTimer += (float)Clock.Delta;
        var (sin, cos) = MathF.SinCos(radTimer * LoopSpeed * -MoveDirection);
        MoveController.Velocity = turnCenterPos + new Vector2(sin, cos) * radius;
    }

    /// <summary>Ever faster, until it is up there.</summary>
    void Rise()
    {
        var velocity = MoveController.Velocity;
        var place = MoveController.Position;
        var top = startFloatGroundRangeY + floatMaxPosition;
        var isAhriman = (CharaType)(DataSet.MasterBaseCharacter?.Style ?? 0) == CharaType.Ahriman;
        if (place.Y - groundFixedNum < floatMaxPosition || !isAhriman && place.Y <= top)
        {
            MoveController.Velocity = velocity with { Y = velocity.Y + floatMaxPosition / floatTime * (float)Clock.Delta };
            return;
        }

        MoveController.Velocity = velocity with { Y = 0 };
        if (!isAhriman || groundFixedNum < startFloatGroundRangeY)
            SetMovePosition(place with { Y = top });
    }
}

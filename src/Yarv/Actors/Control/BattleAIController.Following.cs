using System;
using System.Numerics;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

// How the enemy follows the client that owns it.
public sealed partial class BattleAIController
{
    /// <summary>So many seconds without a word, and up to as many again, and the owner counts as gone.</summary>
    const float LostAIChangeTime = 3;

    const float Tolerance = 0.5f;

    /// <summary>While it walks along, the enemy may be so far off.</summary>
    const float MovingTolerance = 2;

    /// <summary>Seconds of catching up after which the enemy jumps.</summary>
    const float ForcePositionTime = 1.5f;

    /// <summary>A gap closes within so many frames, if the speed allows.</summary>
    const int ForceSetPositionFlame = 5;

    const float MaxCatchUpSpeed = 8;
    const float RunSpeed = 5;

    Vector2 diff;
    float lostOwnerTime = LostAIChangeTime;
    float timeOutOtherSync;
    float forcePositionTimer;
    bool isCollectionPosX;
    bool isCollectionPosY;

    /// <summary>The enemy keeps its side during attacks, whatever others report.</summary>
    public bool AttackHoldDir { get; set; }

    /// <summary>The same for all else that it does.</summary>
    public bool StatusHoldDir { get; set; }

    /// <summary>The graph switches catching up off, sideways and upwards.</summary>
    public bool IsNoComplementsX { get; set; }

    public bool IsNoComplementsY { get; set; }

    /// <summary>Where the owner has the enemy.</summary>
    public Vector3 TargetPos { get; set; }

    /// <summary>An attack that has begun is played to its end. One that was broken off before isn't played here either.</summary>
    bool IsStriking => Owner.CurrentStateType == CharacterStateType.SkillAttack && Owner.SkillCastTime <= 0;

    static bool IsWithin(Vector2 way, float tolerance) => MathF.Abs(way.X) <= tolerance && MathF.Abs(way.Y) <= tolerance;

    /// <summary>The graph's own nodes lead the way where every client runs them.</summary>
    void MoveOnTo(Vector2 place, Vector2 next)
    {
        TargetPos = new Vector3(place, 0);
        UpdateDiff();
        if (MyVistrel.CheckNoSyncNode() || Owner.CurrentStateType == CharacterStateType.SkillAttack)
            return;
        Owner.StopMoveToPoint();
        if (!IsWithin(diff, Tolerance) && next != Vector2.Zero)
            Owner.MoveToPoint(new Vector3(next, 0), CharacterMoveType.Walk);
    }

    /// <summary>An attack may lead far off, so it begins where the owner has the enemy.</summary>
    void GoToAttack(Vector2 place)
    {
        EndFollowing();
        Forget();       // what was told before would break it off
        TargetPos = new Vector3(place, 0);
        UpdateDiff();
        if (!IsWithin(diff, MovingTolerance))
            ForceSetPosition();
    }

    /// <summary>Whoever was catching up doesn't slide on.</summary>
    void EndFollowing()
    {
        SetForceVelocity(Vector2.Zero);
        Owner.StopMoveToPoint();
    }

    void Forget()
    {
        receiveModels.Clear();
        reservedParam = null;
        timeOutOtherSync = forcePositionTimer = 0;
        isCollectionPosX = isCollectionPosY = false;
    }

    void Follow()
    {
        if (Owner.IsOverlapOperableRect && forcePositionTimer >= ForcePositionTime)
            ForceSetPosition();
        if (HasFlownThere())
            Owner.StopMoveToPoint();
        timeOutOtherSync += (float)Clock.Delta;
        if (timeOutOtherSync >= lostOwnerTime)
        {
            RemoveOwnerControl();
            return;
        }

        if (reservedParam is null && receiveModels.TryDequeue(out var model))
            SetUp(model);
        UpdateDiff();
        if (reservedParam is { } param)
            Apply(param);
        MoveComplements();
    }

    /// <summary>Whoever flies flies on past its goal unless it is stopped.</summary>
    bool HasFlownThere() => Owner.StageHitCheck.IsCheckFloatType && Owner.MoveSetPoint != Vector2.Zero
        && Owner.CurrentStateType != CharacterStateType.SkillAttack && IsWithin(Owner.MoveSetPoint - Owner.GetPosition2D(), Tolerance);

    void UpdateDiff() => diff = TargetPos.AsVector2() - Owner.GetPosition2D();

    void Apply(StatusNpc.Parameter param)
    {
        var next = (CharacterStateType)param.State;
        (isCollectionPosX, isCollectionPosY) = (NeedsX(param, next), NeedsY(next));
        if (isCollectionPosX || isCollectionPosY)
        {
            forcePositionTimer = CanCatchUp(next) ? forcePositionTimer + (float)Clock.Delta : ForcePositionTime;
            return;
        }

        forcePositionTimer = 0;
        var isMoving = next is not (CharacterStateType.Idle or CharacterStateType.Dying) && !IsWithin(param.Velocity, 0.1f);
        Owner.StateParam.MoveType = isMoving ? CharacterMoveType.Walk : CharacterMoveType.Stop;
        SetForceVelocity(Vector2.Zero);
        if (next != Owner.CurrentStateType && IsAllowed(param, next))
            Owner.SetState(next);
        if (!StatusHoldDir)
            Face(LooksLeft(param));
        if (param.Node != GetActiveNodeName())
            MyVistrel.SetNode(param.Node);
        if (VistrelDataManager.IsValid)
            VistrelDataManager.I.SetVistrelParam(param);
        reservedParam = null;
    }

    /// <summary>It can run there in time. No attack waits for it.</summary>
    bool CanCatchUp(CharacterStateType state) =>
        state != CharacterStateType.SkillAttack && IsWithin(diff, MaxCatchUpSpeed * ForcePositionTime);

    /// <summary>
    /// The owner may be ahead: there the enemy has leapt and looks back already, while it still gathers for the leap here. It leaps to that
    /// side, and doesn't turn in the air.
    /// </summary>
    bool LooksLeft(StatusNpc.Parameter param)
    {
        if (Owner.CurrentStateType != CharacterStateType.SkillAttack)
            return param.IsDirLeft;
        if (Owner.MoveSpeed != 0)
            return Owner.IsLeft;
        return MathF.Abs(diff.X) > MovingTolerance ? diff.X < 0 : param.IsDirLeft;
    }

    bool NeedsX(StatusNpc.Parameter param, CharacterStateType state) => MathF.Abs(diff.X) > Tolerance && state switch
    {
        CharacterStateType.NormalAttack or CharacterStateType.Roll or CharacterStateType.Fall or CharacterStateType.CrouchWalk => false,
        CharacterStateType.SkillAttack =>       // a blow has stopped it only here
            Owner.CurrentStateType != state && MathF.Abs(diff.X) > MovingTolerance,
        CharacterStateType.HitBack or CharacterStateType.Down => MathF.Abs(diff.X) > MovingTolerance,
        CharacterStateType.Walk or CharacterStateType.Run =>
            Owner.CurrentStateType != state || Owner.IsLeft != param.IsDirLeft || MathF.Abs(diff.X) > MovingTolerance,
        CharacterStateType.Jump => Owner.CurrentStateType != CharacterStateType.Jump,
        _ => true,
    };

    bool NeedsY(CharacterStateType state) => MathF.Abs(diff.Y) > Tolerance && state is not (CharacterStateType.NormalAttack
        or CharacterStateType.SkillAttack or CharacterStateType.Roll or CharacterStateType.Fall or CharacterStateType.CrouchWalk);

    bool IsAllowed(StatusNpc.Parameter param, CharacterStateType next)
    {
        var now = Owner.CurrentStateType;
        switch (next)
        {
            case CharacterStateType.Walk or CharacterStateType.Run:
                if (!Owner.IsGround || IsStriking
                    || Owner.StateParam.MoveType == CharacterMoveType.Stop && Owner.IsLeft == param.IsDirLeft)
                    return false;
                Owner.StageHitCheck.CurrentGroundY = param.Position.Y;
                return true;
            case CharacterStateType.SkillAttack:
                return false;       // it comes with its own message
            case CharacterStateType.Idle:
                return now != CharacterStateType.DiveAttack && !IsStriking && Owner.IsGround;
            default:
                return !IsStriking;
        }
    }

    void MoveComplements()
    {
        if (MyVistrel.CheckNoSyncNode())
        {
            TargetPos = Owner.Transform.Position;
            return;
        }

        if (Owner.StageHitCheck.IsCheckFloatType)
        {
            if (isCollectionPosX || isCollectionPosY)
                CatchUp(new Vector2(isCollectionPosX ? diff.X : 0, isCollectionPosY ? diff.Y : 0));
            return;
        }

        if (isCollectionPosX && !IsNoComplementsX)
            CatchUpX();
        if (isCollectionPosY && !IsNoComplementsY)
            CatchUpY();
    }

    void CatchUpX()
    {
        if (Owner.CurrentStateType == CharacterStateType.Dying)
            ForceSetPosition();
        else if (Owner.CurrentStateType == CharacterStateType.Rope)
            Owner.SetState(CharacterStateType.Fall);
        else
            CatchUp(diff with { Y = 0 });
    }

    void CatchUpY()
    {
        isCollectionPosY = false;
        var chip = Owner.StageHitCheck.CenterMapChip;
        if (diff.Y < -Tolerance && chip is { IsPassGround: true })
            Owner.IsThrough = true;
        else if (diff.Y >= Tolerance && (chip is null || !chip.IsSlope && reservedParam is not null))
            Owner.ForceJump(TargetPos);
    }

    void CatchUp(Vector2 way)
    {
        var limit = new Vector2(MaxCatchUpSpeed);
        var velocity = Vector2.Clamp(way / ((float)Clock.Delta * ForceSetPositionFlame), -limit, limit);
        if (velocity.X != 0)
            Owner.IsLeft = velocity.X < 0;
        Owner.StateParam.MoveType = MathF.Abs(velocity.X) < RunSpeed ? CharacterMoveType.Walk : CharacterMoveType.Run;
        SetForceVelocity(velocity);
    }

    void SetForceVelocity(Vector2 velocity)
    {
        Owner.SetForceVelocityX(velocity.X);
        Owner.SetForceVelocityY(velocity.Y);
    }

    void Face(bool isLeft)
    {
        Owner.IsLeft = isLeft;
        Owner.UpdatePosture();
    }

    void ForceSetPosition()
    {
        if (NoSyncPointFlg)
            return;
        SetForceVelocity(Vector2.Zero);
        Owner.Transform.Position = TargetPos with { Z = Owner.Transform.Position.Z };
        Owner.StateParam.Reset();
        Owner.StageHitCheck.CurrentGroundY = TargetPos.Y;
        isCollectionPosX = isCollectionPosY = false;
        forcePositionTimer = 0;
    }
}

using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// Bounces through its territory like a ball while its graph keeps it in the air: it flies straight on to the next wall, floor or ceiling, and
/// is thrown back from there.
/// </summary>
public sealed class RabbitMonster() : GroundMonsterBase(MonsterKind.Rabbit)
{
    readonly Hit2D[] hits = new Hit2D[1];
    FsmBool? outGroundFlag;
    bool isOutGround;
    bool isTerritoryOver;

    /// <summary>Length of the look ahead for floors that can be passed.</summary>
    float probeLength = 1;

    Hit2D next;

    /// <summary>Where it flies, of any length.</summary>
    [Stored] public Vector2 Direction = new(1, 1);

    /// <summary>Stays where it is, but for falling.</summary>
    public bool MoveStop { get; set; }

    /// <summary>So far, since it left the ground.</summary>
    public int BoundCount { get; set; }

    protected override bool IsFloatType => isOutGround;

    Vector2 BodyCentre => GetPosition2D() + (MyCollider2D == null ? Vector2.Zero : MyCollider2D.Offset);

    bool IsInTerritory => !HasTerritory || Territory.Contains(GetCenterPosition().AsVector2());

    public override void Setup()
    {
        base.Setup();
        MoveStop = isTerritoryOver = false;
        MoveSetPoint = Vector2.Zero;
        if (MyCollider2D is CapsuleCollider2D capsule)
            probeLength = capsule.Size.X * 2 * Transform.LocalScale.X;
        AnimationController.SetAnimClipClampForever("Dead");
    }

    public override void OnUpdate()
    {
        if (outGroundFlag is { } flag)
            isOutGround = flag.Value;
        SetMoveFloatVelocity();
        base.OnUpdate();
    }

    public override bool MoveToPoint(Vector3 pos, CharacterMoveType moveType)
    {
        if (!IsFloating)
            return base.MoveToPoint(pos, moveType);
        FlyToPoint(pos, moveType);
        return true;
    }

    public override void FinalForCache()
    {
        outGroundFlag = null;
        isOutGround = false;
        base.FinalForCache();
    }

    /// <summary>Decides where to fly next: up and to a side at first, then away from what lies ahead.</summary>
    /// <param name="boundCount">Bounces so far.</param>
    public void SetDirection(bool isLeft, int boundCount)
    {
        if (boundCount < 1)
            Direction = new Vector2(isLeft ? -1 : 1, 1);
        next = LookAhead(float.PositiveInfinity);
        if (boundCount < 1 || next.Collider == null)
            return;
        Direction = Vector2.Reflect(Direction, next.Normal);
        next = LookAhead(float.PositiveInfinity);
    }

    /// <summary>Sets out for the next bounce, or back into the territory.</summary>
    public void SetMovePosition()
    {
        var goal = Territory.Min;
        if (!isTerritoryOver || IsInTerritory)
        {
            isTerritoryOver = false;
            if (MyCollider2D != null)
                MyCollider2D.Trigger = false;
            goal = next.Collider == null ? MoveSetPoint : next.Point;
            BoundCount++;
        }

        MoveToPoint(new Vector3(goal, 0), CharacterMoveType.Walk);
    }

    /// <summary>The rabbit has just left its territory.</summary>
    public bool CheckTerritory()
    {
        if (isTerritoryOver || IsInTerritory)
            return false;
        return isTerritoryOver = true;
    }

    /// <summary>A floor that others can pass is right ahead.</summary>
    public bool IsHitStagePassObject() => LookAhead(probeLength).Collider.Alive() is { } ahead && ahead.Object.Layer == LayerID.StagePassGround;

    protected override void UpdateVelocity()
    {
        StageHitCheck.IsCheckFloatType = isOutGround;
        base.UpdateVelocity();
    }

    protected override void UpdateVelocityX()
    {
        if (MoveStop)
            MoveController.Velocity = MoveController.Velocity with { X = 0 };
        else
            base.UpdateVelocityX();
    }

    protected override void SetupOrderingActionDelegates()
    {
        base.SetupOrderingActionDelegates();
        OrderingActionDelegates["StopMoving"] = args => MoveStop = (bool)args[0];
    }

    protected override void SetUpVistrelVariable() => outGroundFlag = MyVistrel!.StateMachine.GetVariable(VistrelDataManager.ActionFlg) as FsmBool;

    Hit2D LookAhead(float distance) =>
        Physics2D.Raycast(BodyCentre, Direction, distance, CommonLayerMask.StageLayerMask, hits) > 0 ? hits[0] : default;
}

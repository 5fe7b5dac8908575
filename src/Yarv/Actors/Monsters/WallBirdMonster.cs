using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// Lives in the holes of a wall. It reaches out of one with its head, and its neck stretches after it. The client that steers it chooses the
/// hole; all others learn its number through the graph.
/// </summary>
public sealed partial class WallBirdMonster : Monster
{
    /// <summary>Degrees to both sides of its beak in which it attacks a target.</summary>
    const int NeckTackleRange = 75;

    /// <summary>So near to its hole it is at home.</summary>
    const float HomeDistance = 0.5f;

    readonly MonsterStateContext context = new(MonsterKind.WallBird);
    readonly Dictionary<int, WallBirdHole> wallBirdHoleDic = new(10);
    Transform head = null!;

    /// <summary>The number of the hole in which it ought to sit; 0 for none.</summary>
    FsmInt? targetHole;

    /// <summary>Parts of the mesh by their places.</summary>
    [Stored] public int[] WingIDs = [];

    /// <summary>The hole in which it sits.</summary>
    public WallBirdHole? HoleObject { get; private set; }

    protected override ICharacterStateContext StateContext => context;

    protected override bool IsFloatType => true;

    protected override bool InvisibleShadow => true;

    public override void Setup()
    {
        base.Setup();
        foreach (var wing in WingIDs)
        {
            ActiveListeners[wing].IsIgnoreActivateAnimation = true;
            ActiveListeners[wing].SetActive(true);
        }

        SetSortingLayerId(SortingLayerID.MiddlePlacementObject);
        SetSortingOrder(2);
        HoldDirection = true;
        SetUpNeck();
    }

    public override void OnUpdate()
    {
        SitDown();
        base.OnUpdate();
        NeckUpdate();
    }

    /// <summary>Nothing of its territory goes with it into its next life.</summary>
    public override void FinalForCache()
    {
        if (HoleObject != null)
            HoleObject.ShakeActionStop();
        HoleObject = null;
        wallBirdHoleDic.Clear();
        targetHole = null;
        HideNeck();
        base.FinalForCache();
    }

    public override bool MoveToPoint(Vector3 pos, CharacterMoveType moveType)
    {
        FlyToPoint(pos, moveType);
        return true;
    }

    /// <summary>Shoots where its head looks.</summary>
    public override void ShootBullet(int bulletId, int hitId, float speed, float rotate, string parentName, Vector3 offset, int lifeTime) =>
        base.ShootBullet(bulletId, hitId, speed, rotate + Rotations.ToAngles(head.LocalRotation).Z, parentName, offset, lifeTime);

    /// <summary>Moves to another hole, where there is one. Only the client that steers it decides.</summary>
    /// <param name="isDifferent">Off, it may also stay.</param>
    public void ChangePositionHole(bool isDifferent)
    {
        if (!IsOwn)
            return;
        var choice = wallBirdHoleDic.Values.Where(hole => hole != null && !(isDifferent && hole == HoleObject)).ToArray();
        if (choice.Length > 0)
            ChangeHoleAction(choice[Engine.Random.Int(0, choice.Length)]);
    }

    public void ResetNeckRotation() => head.LocalRotation = Quaternion.Identity;

    protected override void OnCreated()
    {
        base.OnCreated();
        head = SearchTransform("Root")!;
        CreateNeck();
    }

    protected override void UpdateVelocity()
    {
        SetMoveFloatVelocity();
        base.UpdateVelocity();
    }

    protected override void SetupOrderingActionDelegates()
    {
        var actions = OrderingActionDelegates;
        actions["ResetNeckRotation"] = _ => ResetNeckRotation();
        actions["TargetNeckSearch"] = args => TargetNeckSearch((bool)args[0]);
        actions["SetAttackTargetPosition"] = _ => SetAttackTargetPosition();
        actions["CheckNeckLongerFinish"] = _ => CheckNeckLongerFinish();
        actions["TargetPositionNull"] = _ => TargetPositionNull();
        actions["BackHoleHome"] = _ => BackHoleHome();
        actions["VisibleCharacter"] = args => SetVisible((bool)args[0]);
        actions["AllHoleShot"] = args => AllHoleShot((int)args[0], (int)args[1], (float)args[2], (float)args[3]);
    }

    /// <summary>Goes where the graph has it, as soon as the holes of its territory are there.</summary>
    void SitDown()
    {
        if (MyVistrel == null)
            return;
        targetHole ??= MyVistrel.StateMachine.GetVariable(VistrelDataManager.ActionInt) as FsmInt;
        if (wallBirdHoleDic.Count == 0)
            FindHoles();
        if (targetHole is not { } target)
            return;
        if (target.Value != 0 && (HoleObject == null || HoleObject.HoleId != target.Value) && wallBirdHoleDic.TryGetValue(target.Value, out var hole))
            AttachEnemyHole(hole);
        else if (target.Value == 0 && HoleObject == null)
            ChangePositionHole(false);
    }

    void FindHoles()
    {
        if (!PlacementObjectManager.IsValid)
            return;
        foreach (var placed in PlacementObjectManager.I.GetAllEvents().PlacementObjects)
            if (placed is WallBirdHole hole && Territory.Contains(hole.GetPosition2D()))
                wallBirdHoleDic[hole.HoleId] = hole;
    }

    void ChangeHoleAction(WallBirdHole hole)
    {
        AttachEnemyHole(hole);
        if (targetHole is { } target)
            target.Value = hole.HoleId;
    }

    void AttachEnemyHole(WallBirdHole hole)
    {
        if (HoleObject != null)
            HoleObject.ShakeActionStop();
        HoleObject = hole;
        Transform.Position = hole.Transform.Position with { Z = Transform.Position.Z };
        if (hole.Direction is WallBirdHole.HoleDirection.Left or WallBirdHole.HoleDirection.Right)
            IsLeft = hole.Direction == WallBirdHole.HoleDirection.Left;
        TurnBody();
        UpdatePosture();
        TieNeck(hole.Transform);
    }

    /// <summary>Flies at a target before its beak; else it only looks out of its hole.</summary>
    void SetAttackTargetPosition()
    {
        IsNeckLocked = false;
        if (TargetController.TryGetTargetObject(out var target))
        {
            var way = target.GetNearColliderCenterPosition(Transform.Position) - Transform.Position;
            if (MathF.Abs(MathF.Atan2(way.Y, way.X * MoveDirection)) <= NeckTackleRange * MathF.PI / 180)
            {
                MoveToPoint(target.Transform.Position, CharacterMoveType.Walk);
                TargetNeckSearch(true);
                return;
            }
        }

        MoveToPoint(Transform.Position + new Vector3(WayOut(), 0), CharacterMoveType.Walk);
        ResetNeckRotation();
    }

    Vector2 WayOut() => HoleObject == null ? new Vector2(MoveDirection, 0) : HoleObject.Direction switch
    {
        WallBirdHole.HoleDirection.Up => Vector2.UnitY,
        WallBirdHole.HoleDirection.Down => -Vector2.UnitY,
        WallBirdHole.HoleDirection.Left => -Vector2.UnitX,
        _ => Vector2.UnitX,
    };

    /// <summary>The attack ends where the neck does.</summary>
    void CheckNeckLongerFinish()
    {
        if (DistanceFromHole() > NeckLimitSize)
            FinishFlg = true;
    }

    void TargetPositionNull()
    {
        IsNeckLocked = true;
        StopMoveToPoint();
    }

    void BackHoleHome()
    {
        if (HoleObject == null)
        {
            FinishFlg = true;
            return;
        }

        IsNeckLocked = false;
        if (DistanceFromHole() > HomeDistance)
        {
            MoveToPoint(HoleObject.Transform.Position, CharacterMoveType.Walk);
            return;
        }

        if (MoveSetPoint != Vector2.Zero)
            Transform.Position = new Vector3(MoveSetPoint, Transform.Position.Z);
        StopMoveToPoint();
        FinishFlg = true;
    }

    /// <summary>Something comes out of all other holes.</summary>
    void AllHoleShot(int bulletID, int hitID, float speed, float rot)
    {
        foreach (var hole in wallBirdHoleDic.Values)
            if (hole != null && hole != HoleObject)
                BulletManager.I.CreateBullet(hole, CurrentSkill, hitID, bulletID, speed, rot, "ShotPoint", Vector3.Zero, 0);
    }

    /// <summary>Turns its head to its target; off, straight ahead.</summary>
    void TargetNeckSearch(bool isOn)
    {
        if (!isOn)
            ResetNeckRotation();
        else if (TargetController.TryGetTargetObject(out var target))
        {
            var way = target.Transform.Position - head.Position;
            head.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.Y, way.X * MoveDirection));
        }
    }

    float DistanceFromHole() => HoleObject == null ? 0 : Vector2.Distance(HoleObject.GetPosition2D(), GetPosition2D());
}

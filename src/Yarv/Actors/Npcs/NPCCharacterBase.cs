using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>An animal that lives in the field. It sits, stands or wanders, shows its moods, and minds being shot at.</summary>
public abstract partial class NPCCharacterBase : Character, ICanCrouch
{
    const float BaseGravityFactor = 5;
    const int SortingOrder = 4;

    /// <summary>Height above the ground at which somebody sits.</summary>
    const float SeatHeight = 0.9f;

    /// <summary>Seconds that it may stay outside its territory.</summary>
    const float OutTerritorySpan = 5;

    static readonly Vector3 ChipOffset = new(0.2f, 0.5f, 0);

    /// <summary>The seat, with a part "position" where its owner sits; null for those who don't.</summary>
    [Stored] public SceneObject? SitDownObject;

    /// <summary>How much further to the right it stands while it faces right.</summary>
    [Stored] public float UnDirDistance;

    float outTerritoryCounter;
    float initXPosition;

    bool IsSeated => SitDownObject != null;

    public override string GetCommonAnimeInfoFileName() => $"cmnanm_mns_{DataSet.MotionType:D8}";

    public override string GetBalloonPositionDirectory() => "BalloonPosition";

    public override void Setup()
    {
        base.Setup();
        if (IsSeated)
        {
            SitDownObject!.Active = true;
            Transform.Position = SitDownObject.Find("position")!.Transform.Position;
        }

        shotCnt = 0;
        initXPosition = Transform.Position.X;
        outTerritoryCounter = OutTerritorySpan;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        EnchantController.OnUpdate();
        if (GetBodyCollider2D() is { } body && !StageHitCheck.IsCheckFloatType)
            body.Trigger = IsAtSlope(body);
        if (CharacterType != CharacterControlType.NPC && Controller != null && !Controller!.IsReturnTerritoryFlg)
            CheckTerritory();
        CharacterGimmickValue.SetGimmckActionData();
        if (IsSeated && MySkinnedMeshRenderer != null)
            SitDownObject!.Active = MySkinnedMeshRenderer!.Enabled;
        if (UnDirDistance != 0)
            MoveToSide(IsLeft ? initXPosition : initXPosition + UnDirDistance);
    }

    /// <summary>Places it somewhere in its territory.</summary>
    public override void ReturnSpawnPosition()
    {
        MoveController.Velocity = Vector2.Zero;
        Transform.Position = new Vector3(GetSpawnPositionTerritory(), 0);
        outTerritoryCounter = OutTerritorySpan;
    }

    public void Jump() => MoveController.Velocity = MoveController.Velocity with { Y = MoveController.GetSpeed(SpeedType.Jump) };

    public void OnCrouch() => StateParam.IsCrouching = StateParam.Locks.KeepCrouch = true;

    public bool CanStandUp() => true;

    public void OnStandUp() => StateParam.IsCrouching = StateParam.Locks.KeepCrouch = false;

    /// <summary>It scatters chips.</summary>
    public void PlayChipEffect() => EffectManager.I.Create(Effects.Splinters, Transform.LocalPosition + ChipOffset);

    protected override MoveController CreateMoveController() => new(BaseGravityFactor);

    protected override void OnCreated()
    {
        base.OnCreated();
        if (MySkinnedMeshRenderer != null)
            MySkinnedMeshRenderer!.Order = SortingOrder;
        using var found = TemporaryListPool<Collider2D>.Get;
        Object.GetAll(Scope.Children, found.List);
        MyColliders = [.. found.List];
        CacheColliderInfo();
    }

    /// <summary>Whoever sits doesn't move.</summary>
    protected override void UpdateVelocity()
    {
        if (!IsSeated)
        {
            IsSafetyMove = false;
            MoveController.UpdateVelocity(this);
            return;
        }

        StageHitCheck.CheckStageCollisions();
        MoveController.Velocity = Vector2.Zero;
        if (StageHitCheck.CurrentGroundY != -1)
            MoveController.FixPos = MoveController.Position with { Y = StageHitCheck.CurrentGroundY + SeatHeight };
    }

    protected override void OnDestroyed()
    {
        if (EffectManager.IsValid)
            EffectManager.I.Cleanup(Effects.Splinters);
        base.OnDestroyed();
    }

    void MoveToSide(float x)
    {
        if (Transform.Position.X != x)
            Transform.Position = new Vector3(x, Transform.Position.Y, 0);
    }

    /// <summary>Whoever has left its territory is brought back after a while, unless it fights.</summary>
    void CheckTerritory()
    {
        if (!HasTerritory)
            return;
        var isAway = !Territory.Contains(Transform.LocalPosition.AsVector2()) && !TargetController.HasTargetObject
            && CurrentStateType != CharacterStateType.SkillAttack;
        if (!isAway)
            outTerritoryCounter = OutTerritorySpan;
        else if (outTerritoryCounter <= 0)
            ReturnSpawnPosition();
        else
            outTerritoryCounter -= (float)Clock.Delta;
    }
}

using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// An enemy of the field. One client steers it and tells the room; on all others it follows the room. It dies by the room's word.
/// </summary>
public abstract partial class Monster : Character
{
    const int ParalysisEnchantId = 3;
    const int SortingOrder = 4;
    const float OutlineSize = 2;

    /// <summary>Seconds that a monster may stay outside its territory.</summary>
    const float OutTerritoryCounterSpan = 5;

    static readonly Vector3 Wobble = new(0.5f, 0, 0);

    readonly Collider2D[] tempMapChipColliders = new Collider2D[3];
    float outTerritoryCounter;
    Tween? tweenAct;

    /// <summary>That of the template. Bosses whose parts flash keep another one, also until their next life.</summary>
    Material? ownMaterial;

    /// <summary>Null before the monster has a mind.</summary>
    public VistrelBehaviour? MyVistrel { get; private set; }

    /// <summary>Null while nobody or nothing with a mind of its own steers it.</summary>
    public AIController? MyAIController => Controller as AIController;

    public override ElementType AttackElementType => (ElementType)(SpawnModel?.ElementType ?? 0);

    /// <summary>In milliseconds.</summary>
    public override int GetSkillCastTimer => (int)(SkillCastTime * 1000);

    public override bool IsTargetable => !(IsSummon() && BaseMulColor.A <= 0);

    /// <summary>Kinds that hover or stand behind others throw none.</summary>
    protected virtual bool InvisibleShadow => false;

    protected Collider2D? MyCollider2D { get; private set; }

    protected bool IsOwn => OwnerType == OwnerType.Myself;

    OwnerType OwnerType => MyAIController == null ? OwnerType.None : MyAIController.NowOwnerType;

    /// <summary>A rare variant of its kind.</summary>
    protected bool IsSpecial => DataSet.MasterBaseCharacter is { Style: 1 };

    public override string GetCommonAnimeInfoFileName() => $"cmnanm_mns_{DataSet.MotionType:D8}";

    public override string GetBalloonPositionDirectory() => "BalloonPosition";

    /// <summary>Shots come in the monster's element.</summary>
    public override int GetBulletTemplateId(int bulletTemplateId) => bulletTemplateId + (int)AttackElementType;

    public override void Setup()
    {
        base.Setup();
        if (MySkinnedMeshRenderer != null)
        {
            var outline = new MonsterOutlineController();
            outline.Setup(this, OutlineSize);
            OutlineController = outline;
        }

        outTerritoryCounter = OutTerritoryCounterSpan;
        if (!IsSummon())
            return;
        IsIgnoreCulling = true;
        VisibleAction(false);
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        if (MySkinnedMeshRenderer == null)
            return;
        if (!IsManagersMaterial(MySkinnedMeshRenderer!.SharedMaterial))
            ownMaterial = MySkinnedMeshRenderer.SharedMaterial;
        if (ownMaterial != null)
            BodyShader.CopySheet(ownMaterial!.Values, MaterialPropertyBlock);
    }

    public override void FinalForCache()
    {
        StopWobble();
        StopMoveToPoint();
        MovingSpeedReset();
        MoveSpeedRate = 1;
        HoldDirection = false;
        MyVistrel = null;
        IsInvisible = false;
        base.FinalForCache();
        Hp = MaxHp = InvulnerableHp;
    }

    public override void CreateShadow()
    {
        if (!InvisibleShadow)
            base.CreateShadow();
    }

    /// <param name="attackIndex">The place of the skill, or its id.</param>
    public override void PlayAttack(int attackIndex)
    {
        if (attackIndex >= SkillModels.Length)
            PlaySkillFromID(attackIndex);
        else if (attackIndex >= 0)
            PlaySkillFromIndex(attackIndex);
    }

    public override void SetVistrelData(VistrelBehaviour vistrel)
    {
        base.SetVistrelData(vistrel);
        MyVistrel = vistrel;
        SetUpVistrelVariable();
        vistrel.Enable();
    }

    public override void AddEnchantAction(int effectId)
    {
        base.AddEnchantAction(effectId);
        if (effectId != ParalysisEnchantId || MyVistrel == null)
            return;
        SetStaggerAction();
        MyVistrel!.SetTriggerState(VistrelStateTrigger.ReturnWait);
    }

    /// <summary>Goes home.</summary>
    public override void ReturnSpawnPosition()
    {
        if (RespawnPosition is not { } home)
            return;
        MoveController.Velocity = Vector2.Zero;
        Transform.Position = new Vector3(home, 0);
        outTerritoryCounter = OutTerritoryCounterSpan;
        StageHitCheck.CurrentGroundY = home.Y;
    }

    public override void OnUpdate()
    {
        if (IsDead())
            ReservationDeath();
        base.OnUpdate();
        EnchantController.OnUpdate();
        if (MyCollider2D != null && IsNeedChangeTriggerCollider())
            MyCollider2D!.Trigger = IsOnSlope();
        if (CharacterType != CharacterControlType.NPC && IsOwn && !Controller!.IsReturnTerritoryFlg)
            CheckTerritory();
        CharacterGimmickValue.SetGimmckActionData();
        EnchantAction();
        if (CharacterType == CharacterControlType.Enemy)
            ToEnemyColliderController.TrySetEnabled(IsGround);
        if (IsSummon() && !IsOwn)
            FollowVisibility();
    }

    /// <summary>The graph lets the monster call others. Only some can.</summary>
    public virtual void SummonAction()
    {
    }

    /// <summary>Shows or hides the monster, with all that it does to others.</summary>
    public virtual void VisibleAction(bool visible)
    {
        if (IsDead())
            return;
        BaseMulColor = BaseMulColor with { A = visible ? 1 : 0 };
        if (visible)
            MaterialPropertyBlock.Set(BodyShader.OutlineColor, Color.Black);
        SetVisible(visible);
        IsInvisible = !visible;
        if (IsSummon() && MyVistrel != null)
            MyVistrel.StateMachine.SetVariable(VistrelDataManager.ActionFlg, visible);      // the other clients follow it
        if (!visible && IsSummon())
            SummonMonsterVanish();
        if (MyCollider2D != null)
            MyCollider2D.Enabled = visible;
        if (MyVistrel != null)
            MyVistrel.Enabled = visible;
    }

    protected override MoveController CreateMoveController() => new(5);

    protected override int GetVanishEffectId() =>
        SettingData != null && SettingData!.DyingEffectID != 0 ? SettingData.DyingEffectID : base.GetVanishEffectId();

    protected override void OnCreated()
    {
        base.OnCreated();
        StageHitCheck.IsCheckFloatType = IsFloatType;
        if (MySkinnedMeshRenderer != null)
            SetSortingOrder(SortingOrder);
        SetMyColliders();
        MyCollider2D = GetBodyCollider2D();
        if (MyCollider2D != null)
            ToEnemyColliderController.Setup(this, MyCollider2D!, LayerID.EnemyCharacter, LayerID.PlayerCharacter);
    }

    protected virtual void SetMyColliders()
    {
        if (MyColliders is { Length: > 0 })
            return;
        using var found = TemporaryListPool<Collider2D>.Get;
        Object.GetAll(Scope.Children, found.List);
        MyColliders = [.. found.List];
        CacheColliderInfo();
    }

    /// <summary>Those that fly have their middle at a bone.</summary>
    protected Transform FindBodyCentre() => SearchTransform("j_leg").Alive() is { } leg ? leg : SearchTransform("Root")!;

    /// <summary>Slopes are not in the way of a body that stands on them.</summary>
    protected virtual bool IsNeedChangeTriggerCollider() => IsGround && !StageHitCheck.IsCheckFloatType;

    /// <summary>Kinds take what they need from their graph.</summary>
    protected virtual void SetUpVistrelVariable()
    {
    }

    protected virtual void EnchantAction()
    {
        if (!EnchantController.Contains(ParalysisEnchantId))
            StopWobble();
        else
            tweenAct ??= Transform.Punch(Placement.Position, Wobble, double.PositiveInfinity, 30, 0);
    }

    void SummonMonsterVanish()
    {
        if (HpGauge != null)
            HpGauge.SetVisible(false);
        if (IsOwn)
            EnchantController.Clear(true);
    }

    /// <summary>Shows itself when it does so for the client that steers it.</summary>
    void FollowVisibility()
    {
        var isShown = VistrelDataManager.IsValid && VistrelDataManager.I.GetActionFlg(SyncId);
        if (isShown == IsInvisible)
            VisibleAction(isShown);
        else if (IsInvisible && BaseMulColor.A > 0)
            BaseMulColor = default;
    }

    void StopWobble()
    {
        tweenAct?.Kill();
        tweenAct = null;
    }

    /// <summary>Sends a monster home that has nobody to follow.</summary>
    void CheckTerritory()
    {
        if (!HasTerritory || EnemyCharaType != EnemyType.None)
            return;
        var isAway = !Territory.Contains(Transform.LocalPosition.AsVector2()) && !TargetController.HasTargetObject
            && CurrentStateType != CharacterStateType.SkillAttack;
        outTerritoryCounter = isAway ? outTerritoryCounter - (float)Clock.Delta : OutTerritoryCounterSpan;
        if (outTerritoryCounter <= 0)
            ReturnSpawnPosition();
    }

    bool IsOnSlope()
    {
        if (StageHitCheck.IsHitWall)
            return false;
        if (StageHitCheck.CenterMapChip is { IsSlope: true })
            return true;
        var half = MyCollider2D is CapsuleCollider2D capsule ? capsule.Size.X / 2 : MyCollider2D!.Bounds.Width / 2;
        return HasSlopeAt(half) || HasSlopeAt(-half);
    }

    /// <summary>As high as the body, so that a slope upwards is found before the body stops at it.</summary>
    bool HasSlopeAt(float side)
    {
        var edge = GetPosition2D() + new Vector2(side, 0);
        var count = Physics2D.OverlapBox(
            edge - new Vector2(0.1f, System.MathF.Abs(side)), edge + new Vector2(0.1f, ColliderHeight), CommonLayerMask.StageLayerMask,
            tempMapChipColliders);
        for (var i = 0; i < count; i++)
            if (CharacterStageHitCheck.GetMapChip(tempMapChipColliders[i]) is { IsSlope: true })
                return true;
        return false;
    }

    static bool IsManagersMaterial(Material material) =>
        CharacterManager.IsValid && (material == CharacterManager.I.MonsterOutlineMaterial
            || material == CharacterManager.I.MonsterPartFlashDefaultMaterial);
}

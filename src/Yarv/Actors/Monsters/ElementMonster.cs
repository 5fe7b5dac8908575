using System;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Floats in the glow of its element. Some stand behind a barrier instead, which nothing gets through until they suffer from what their
/// element is weak against.
/// </summary>
public sealed class ElementMonster : Monster
{
    const string EffectPoint = "EffectPoint";

    readonly MonsterStateContext context = new(MonsterKind.Element);
    readonly Vector2[] warpDatas = new Vector2[3];
    WeakEffect? cacheWeakEffect;
    Transform? myEffectPoint;
    bool isSetWarp;

    /// <summary>An effect has been asked for and isn't here yet.</summary>
    bool isEffectAsked;

    [Stored] public WeakEffect[] WeakEffectList = [];

    /// <summary>What the barrier looks like.</summary>
    [Stored] public int BarrierEffectID;

    /// <summary>The style of its base character.</summary>
    enum CharaType
    {
        DebuffEnchant = 0,
        DebuffReceve = 1,
    }

    public override bool IsEnableDistance => false;

    protected override ICharacterStateContext StateContext => context;

    protected override bool IsFloatType => true;

    CharaType Style => (CharaType)(DataSet.MasterBaseCharacter?.Style ?? 0);

    bool HasBarrier => Style == CharaType.DebuffReceve && !CheckEnchantData();

    public override void Setup()
    {
        base.Setup();
        cacheWeakEffect = Array.Find(WeakEffectList, entry => entry.ElementType == AttackElementType);
        MoveDirVec = Vector2.UnitX;
        isSetWarp = isEffectAsked = false;
        if (Style == CharaType.DebuffEnchant && cacheWeakEffect is not null)
            CreateBackgroundEffect(cacheWeakEffect.BackEffectID);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!isSetWarp)
            SetUpWarpPoint();
        if (Style == CharaType.DebuffReceve && !IsDying && TeamId == TeamID.Enemy)
            DebuffReceveUpdate();
    }

    public override void CheckDamageReaction(DamageData damage)
    {
        base.CheckDamageReaction(damage);
        if (damage.HitEfficacy == HitEfficacy.Guard)
            CreateArmorEffect();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        myEffectPoint = SearchTransform(EffectPoint);
    }

    protected override void SetUpDamageCalculation(DamageData damage)
    {
        if (HasBarrier)
            (damage.Value, damage.HitEfficacy) = (0, HitEfficacy.Guard);
        base.SetUpDamageCalculation(damage);
    }

    protected override void SetupOrderingActionDelegates()
    {
        base.SetupOrderingActionDelegates();
        OrderingActionDelegates["MoveReturnTerritoryPosition"] = _ => MoveReturnTerritoryPosition();
        OrderingActionDelegates["WarpPosition"] = _ => WarpPosition();
        OrderingActionDelegates["VisibleBackGroundEffect"] = args => VisibleBackGroundEffect((bool)args[0]);
    }

    /// <summary>It suffers from what breaks the barrier.</summary>
    bool CheckEnchantData() => cacheWeakEffect is not null && EnchantController.ContainsGroup((int)cacheWeakEffect.WeakEnchant);

    /// <summary>Shows the barrier as long as there is one.</summary>
    void DebuffReceveUpdate()
    {
        if (BackgroundEffect == null)
        {
            if (HasBarrier)
                CreateBackgroundEffect(BarrierEffectID);
        }
        else if (!HasBarrier)
            BackgroundEffect = null;
    }

    void CreateBackgroundEffect(int effectId)
    {
        if (effectId == 0 || BackgroundEffect != null || isEffectAsked)
            return;
        isEffectAsked = true;
        var life = SyncId;
        EffectManager.I.Create(effectId, myEffectPoint, Vector3.Zero, effect =>
        {
            if (!Initialized || SyncId != life || BackgroundEffect != null)
            {
                EffectManager.I.Destroy(effect);
                return;
            }

            isEffectAsked = false;
            BackgroundEffect = effect;
        });
    }

    void VisibleBackGroundEffect(bool isVisible)
    {
        if (BackgroundEffect != null)
            BackgroundEffect.SetVisible(isVisible);
    }

    /// <summary>The middle of its territory, and half way to both sides, at the height at which it is.</summary>
    void SetUpWarpPoint()
    {
        if (!HasTerritory)
            return;
        for (var i = 0; i < warpDatas.Length; i++)
            warpDatas[i] = new Vector2(Territory.Centre.X + (i - 1) * Territory.Width / 4, Transform.Position.Y);
        isSetWarp = true;
    }

    /// <summary>To the point that its mind has chosen for all clients.</summary>
    void WarpPosition()
    {
        var index = VistrelDataManager.I.GetActionInt(SyncId);
        if (isSetWarp && index >= 0 && index < warpDatas.Length)
            Transform.Position = new Vector3(warpDatas[index], 0);
    }

    void MoveReturnTerritoryPosition()
    {
        if (HasTerritory)
            Transform.Position = new Vector3(Territory.Centre, 0);
    }

    public sealed class WeakEffect
    {
        [Stored] public ElementType ElementType;

        /// <summary>What breaks the barrier of such a monster.</summary>
        [Stored] public GimmickType WeakEnchant;

        /// <summary>Its glow; 0 for none.</summary>
        [Stored] public int BackEffectID;
    }
}

using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// A large boss. Its body has parts: stretches of its mesh that show and hide, with colliders of their own, on which other enemies may sit
/// and take the blows. It never staggers; only its armour can be broken while it gathers for a great attack.
/// </summary>
public abstract partial class BossMonsterBase : SummonMonsterBase
{
    readonly List<EffectController> effectList = [];

    /// <summary>In the order of their slots.</summary>
    [Stored] public MonsterPartsData[] PartsBreakList = [];

    [Stored] public MonsterlifeStopper[] LifeStopper = [];

    /// <summary>Shown while it dies.</summary>
    [Stored] public int DeathStandbyEffectId;

    /// <summary>The base character of those whom its timelines call; 0 for none.</summary>
    [Stored] public int SummonEnemyId;

    /// <summary>What the camera looks at when it introduces the boss.</summary>
    [Stored] public Transform? CameraTransform;

    /// <summary>Stands for the whole body. Without it the first collider does.</summary>
    [Stored] public Collider2D? BodyCollider;

    /// <summary>Where it gathers its strength. Without it, in its middle.</summary>
    public Transform? MyEffectPoint { get; private set; }

    /// <summary>The camera has shown the player who this is.</summary>
    public bool IsIntroduced { get; set; }

    public override Collider2D? GetBodyCollider2D() => BodyCollider != null ? BodyCollider : base.GetBodyCollider2D();

    public override void Setup()
    {
        ToEnemyColliderController.TrySetEnabled(false);
        ToEnemyColliderController.Lock();
        ClearParts();
        DefenseStateController.Resting = DefenseState.NoReaction;
        base.Setup();
        if (MyAIController != null)
            MyAIController!.RandomTargetSystem = true;
        IsIgnoreCulling = true;
        if (TeamId == TeamID.Enemy)
        {
            InitPartsVisible();
            foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy))
                SetPartsEnemyData(enemy);
        }
        else
            InitAllPartsVisible();
        EffectFinish();
    }

    public override void FinalForCache()
    {
        foreach (var part in PartsBreakList)
            if (part.PartsObject != null)
                part.PartsObject!.Detach();
        ClearParts();
        IsIntroduced = false;
        base.FinalForCache();
    }

    public override void SetStaggerAction()
    {
    }

    public override void SetHitBackAction()
    {
    }

    /// <summary>Marks the parts that can be broken.</summary>
    public override void SetTargetEffect()
    {
        base.SetTargetEffect();
        effectList.Clear();
        if (EnemyCharaType != EnemyType.Boss)
            return;
        foreach (var part in PartsBreakList)
            if (part.BreakPoint)
                EffectManager.I.Create(Effects.WeakSpot, PlaceOf(part), Quaternion.Identity, effect =>
                {
                    effect.SetSortingLayerID(SortingLayerID.Overlay);
                    effect.LocalScale = Transform.LocalScale with { Z = 1 };
                    effectList.Add(effect);
                });
    }

    public override void CleanUpTargetEffect()
    {
        foreach (var effect in effectList)
            EffectManager.I.Destroy(effect);
        effectList.Clear();
    }

    /// <summary>Ends what is seen of the boss's moods.</summary>
    public virtual void EffectFinish()
    {
    }

    /// <summary>The boss has begun to die.</summary>
    public virtual void DeathEnter() => EffectFinish();

    /// <summary>The camera shows a copy of the boss, this one.</summary>
    public virtual void SetupCloneObject()
    {
    }

    /// <summary>The boss begins to gather for a great attack.</summary>
    public virtual void SetUpChargeState()
    {
    }

    public virtual void FinishChargeState()
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        IsOnceAttackHit = true;
        MyEffectPoint = SearchTransform("EffectPoint");
    }

    /// <summary>It is far larger than the slopes under it.</summary>
    protected override bool IsNeedChangeTriggerCollider() => false;

    protected override void SetupOrderingActionDelegates()
    {
        OrderingActionDelegates["SummonMonster"] = args => SummonMonster((int)args[0]);
        base.SetupOrderingActionDelegates();
    }

    protected void SetUpRandomTarget()
    {
        if (IsOwn)
            MyAIController!.SearchEnemyRandom(TeamID.Character);
    }

    static Vector3 PlaceOf(MonsterPartsData part) =>
        part.ParentObject == null ? Vector3.Zero
        : part.CollisionObject is [var box, ..] && box != null ? box.Transform.Position - new Vector3(box.Offset, 0)
        : part.ParentObject.Transform.Position;

    void ClearParts()
    {
        foreach (var stopper in LifeStopper)
            stopper.Disable = false;
        foreach (var part in PartsBreakList)
            part.PartsObject = null;
    }

    void SummonMonster(int effectId)
    {
        if (effectId != 0 && SummonEnemyId != 0)
            Summon(effectId, monster => monster.DataSet.MasterBaseCharacter?.Id == SummonEnemyId);
    }
}

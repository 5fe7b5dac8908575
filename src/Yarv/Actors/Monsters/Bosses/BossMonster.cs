using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// A boss that walks, with a horn on its head, a tail, and an eye that follows its target. Others may sit on head and tail. Blows on the head
/// can make it stagger, as its mind decides.
/// </summary>
public sealed partial class BossMonster : BossMonsterBase
{
    const string HeadFlash = "head";
    const string TailFlash = "tail";

    readonly MonsterStateContext context = new(MonsterKind.Boss);
    Transform? eye;
    EffectTicket angerEffect;
    EffectTicket stanEffect;
    EffectTicket weakEffect;

    // Parts of the mesh by their places.
    [Stored] public int[] Heads = [];

    /// <summary>The head with another horn.</summary>
    [Stored] public int[] HeadsBack = [];

    [Stored] public int[] Eyes = [];
    [Stored] public int[] Tails = [];
    [Stored] public int[] TailsBroken = [];

    /// <summary>The places on which others can sit.</summary>
    public enum PartsName
    {
        Head = 0,
        Tail = 1,
    }

    /// <summary>Marks where it is weak just now. The last one counts.</summary>
    public EffectController? WeakEffect
    {
        get => weakEffect.Effect;
        set => Replace(ref weakEffect, value);
    }

    protected override ICharacterStateContext StateContext => context;

    public override void Setup()
    {
        base.Setup();
        WeakEffect = null;
        if (PartsFlashController is null)
        {
            SetupPartsFlash();
            PartsFlashController!.AddParts(HeadFlash, PartsOf([.. Heads, .. HeadsBack]));
            PartsFlashController.AddParts(TailFlash, PartsOf(Tails));
        }

        HoldDirection = true;
        if (MyShotPoint == null)
            MyShotPoint = SearchTransform("shot_point");
        if (MyAIController != null)
            MyAIController!.NoSyncPointFlg = true;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!IsDead())
            return;
        PartsVisibleChange(Eyes, false);
        EffectFinish();
    }

    public override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (eye != null && stanEffect.Effect == null && !IsDead())
            LookAtTarget(eye!);
    }

    /// <summary>Keeps the effects of its moods, so that they end with them.</summary>
    public override void SetEffectObject(EffectController effect)
    {
        if (effect.EffectId == Effects.Anger)
            Replace(ref angerEffect, effect);
        else if (effect.EffectId == Effects.Stunned)
            Replace(ref stanEffect, effect);
    }

    /// <summary>Its mind answers, sooner or later: until then no other blow takes a success back.</summary>
    public override void CheckReaction(DamageData damage)
    {
        if (IsOwn && damage.Stagger != 0 && !DamageReactionController.StaggerLottery.IsSucceed)
            DamageReactionController.OnDamage(damage);
    }

    public void InitStanEffect() => Replace(ref stanEffect, null);

    public override void EffectFinish()
    {
        Replace(ref angerEffect, null);
        Replace(ref stanEffect, null);
    }

    public override void DeathEnter()
    {
        base.DeathEnter();
        WeakEffect = null;
    }

    public override void DeathPartsReaction()
    {
        base.DeathPartsReaction();
        TellMindOfDamage();
        WeakEffect = null;
    }

    /// <summary>Lets go of those who sit on it.</summary>
    public override void SyncDeath()
    {
        base.SyncDeath();
        foreach (var place in PartsBreakList)
        {
            if (place.PartsObject == null)
                continue;
            if (place.PartsObject.HpGauge != null)
                place.PartsObject.HpGauge.SetVisible(false);
            place.PartsObject.Detach();
            place.PartsObject = null;
        }
    }

    public override void FinalForCache()
    {
        EffectFinish();
        WeakEffect = null;
        base.FinalForCache();
    }

    public override void SetupCloneObject() => ShowWhole();

    protected override void OnCreated()
    {
        base.OnCreated();
        SetSortingLayerId(SortingLayerID.CharacterBase);
        SetSortingOrder(1);
        DamageReactionController.IsAutoRecovery = false;
        eye = SearchTransform("j_eye");
        TakeParts([.. Heads, .. HeadsBack, .. Eyes, .. Tails, .. TailsBroken], true);
    }

    protected override string[] GetKeepTransformNames() =>
    [
        .. base.GetKeepTransformNames(), "Root/j_breast", "Root/j_breast/j_l_shoulder/j_l_arm", "Root/j_breast/j_r_shoulder/j_r_arm",
        "Root/j_breast/j_neck/j_neck2/j_neck3/j_f_head", "Root/j_l_thigh/j_l_leg", "Root/j_r_thigh/j_r_leg", "Root/j_tail1/j_tail2",
    ];

    protected override void InitPartsVisible() => ShowWhole();

    protected override void InitAllPartsVisible() => ShowWhole();

    protected override void AttachPartsVisible(MonsterPartsData place, bool visible) => PartsBreak(place.PartsId, visible);

    /// <summary>The head stays on, whoever sat there.</summary>
    protected override void PartsBreak(int slot, bool visible)
    {
        if ((PartsName)slot == PartsName.Tail)
            VisibleBreakPartsListener(Tails, TailsBroken, visible);
    }

    protected override int CheckDamageParts(AttackCollision attack, DamageData damage)
    {
        var slot = SetUpDamageParts(PartsBreakList);
        if (slot < 0)
            return slot;
        PartsFlashController?.Flash(IsHead(slot) ? HeadFlash : TailFlash, Color.White);
        if (PartsBreakList[slot].PartsObject != null)
            PartsBreakList[slot].PartsObject!.SetParentDamageData(attack);
        return slot;
    }

    /// <summary>Only blows on the head can make it stagger, by how well it keeps its stand.</summary>
    protected override void SetUpStateReaction(int slot, DamageData damage)
    {
        var stagger = IsHead(slot) ? damage.Stagger : 0;
        base.SetUpStateReaction(slot, damage);
        damage.Stagger = (int)(CurrentStatus.ResReactions.GetValue(ReactionType.Stagger) / 100f * stagger);
    }

    bool IsHead(int slot) => slot >= 0 && (PartsName)PartsBreakList[slot].PartsId == PartsName.Head;

    /// <summary>Keeps an effect until it is taken away.</summary>
    static void Replace(ref EffectTicket kept, EffectController? next)
    {
        if (next != kept.Effect)
            DestroyEffectData(kept.Effect);
        kept = next == null ? default : new EffectTicket(next);
        if (next != null)
            next.IsLoop = true;
    }

    void ShowWhole()
    {
        VisibleBreakPartsListener(Tails, TailsBroken, true);
        VisibleBreakPartsListener(Heads, HeadsBack, true);
        PartsVisibleChange(Eyes, true);
    }
}

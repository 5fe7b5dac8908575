using System.Collections.Generic;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A floating boss that lets the bits about it fight. Nothing hurts it but blows while it gathers for a great attack.</summary>
public sealed class BossElement : BossMonsterBase
{
    readonly MonsterStateContext context = new(MonsterKind.BossElement);
    readonly List<MonsterPartsBase> aliveBitList = new(3);

    [Stored] public Collider2D? CoreCollider;

    /// <summary>A bit has died since all were there.</summary>
    public bool IsBreak { get; private set; }

    public override bool IsEnableDistance => false;

    protected override ICharacterStateContext StateContext => context;

    protected override bool IsFloatType => true;

    public override void Setup()
    {
        IsBreak = false;
        base.Setup();
        SetCoreColliderActive(false);
        HoldDirection = true;
        SetUpBitCollider(false);
    }

    /// <summary>It never turns, and its bits are placed about it once for all.</summary>
    public override void UpdatePosture()
    {
    }

    /// <summary>No bit is left. The mark of the broken ones is wiped off then.</summary>
    public bool CheckBreakPartsMode()
    {
        foreach (var place in PartsBreakList)
            if (place.PartsObject != null)
                return false;
        IsBreak = false;
        return true;
    }

    public override void DeathPartsReaction()
    {
        base.DeathPartsReaction();
        IsBreak = true;
    }

    public override void SetUpChargeState() => SetUpBitCollider(true);

    public override void FinishChargeState() => SetUpBitCollider(false);

    protected override void SetupOrderingActionDelegates()
    {
        var actions = OrderingActionDelegates;
        actions["SetUpRandomTarget"] = _ => SetUpRandomTarget();
        actions["SendBitAction"] = args => SendBitAction((int)args[0]);
        actions["PopChildBit"] = _ => PopChildBit();
        actions["SetCoreColliderActive"] = args => SetCoreColliderActive((bool)args[0]);
        base.SetupOrderingActionDelegates();
    }

    protected override bool CheckDamageOwner(int slot) =>
        MyColliders is not { Length: > 1 } || HitCollisionNum < 0 || CurrentStateType == CharacterStateType.Charge;

    /// <summary>Gathering, which protects others, is its only weakness.</summary>
    protected override void SetUpDamageCalculation(DamageData damage)
    {
    }

    /// <summary>The places of living bits can be struck.</summary>
    void SetUpBitCollider(bool visible)
    {
        foreach (var place in PartsBreakList)
            if (place.CollisionObject is [var box, ..])
                box.Enabled = visible && place.PartsObject != null;
    }

    void SetCoreColliderActive(bool isActive)
    {
        if (CoreCollider != null)
            CoreCollider.Enabled = isActive;
    }

    /// <summary>So many bits attack, each in the way of its element. Chance says which.</summary>
    void SendBitAction(int actNum)
    {
        if (!IsOwn)
            return;
        aliveBitList.Clear();
        foreach (var place in PartsBreakList)
            if (place.PartsObject.Alive() is { } bit)
                aliveBitList.Add(bit);
        for (; actNum > 0 && aliveBitList.Count > 0; actNum--)
        {
            var index = Random.Int(0, aliveBitList.Count);
            aliveBitList[index].PlayAttack((int)aliveBitList[index].AttackElementType);
            aliveBitList.RemoveAt(index);
        }
    }

    void PopChildBit()
    {
        if (IsOwn)
            RespawnNpc.Send(SyncId);
    }
}

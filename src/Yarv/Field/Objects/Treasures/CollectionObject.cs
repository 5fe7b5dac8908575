using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Something to be collected from in the plain way, or a chest that a blow opens.</summary>
public sealed class CollectionObject : CollectionObjectBase
{
    [Stored] public bool IsChest;

    bool isOpenedChest;

    /// <summary>The player's own blow opens a chest, once until it is full again.</summary>
    public override bool Damage(DamageData damage)
    {
        if (IsChest && !isOpenedChest && damage.Attacker != null && damage.Attacker.IsOwnCharacter)
            isOpenedChest = SetCollectAction();
        return base.Damage(damage);
    }

    public override void ReserveReward(MasterItem itemModel, int itemNum, int index, BaseObject droper, Character catcher)
    {
        if (IsChest)
            PlayReactionSound();
        base.ReserveReward(itemModel, itemNum, index, droper, catcher);
    }

    public override bool IsUpdatable(Character target) => !IsChest && base.IsUpdatable(target);

    protected override void OnStateActive()
    {
        base.OnStateActive();
        isOpenedChest = false;
        if (IsChest)
            ShowChest(isOpen: false);
    }

    protected override void DeactivateOnStateCompleted()
    {
        if (IsChest)
            ShowChest(isOpen: true);
        else
            base.DeactivateOnStateCompleted();
    }

    protected override void OnCompleteAll()
    {
        base.OnCompleteAll();
        ShowEmptied();
    }
}

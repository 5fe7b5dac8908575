using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Conditions;

/// <summary>The player has more, fewer or as many of an item.</summary>
public sealed class CompareMyItem : Condition
{
    /// <summary>Things, equipment or food; the player has nothing of all else.</summary>
    [Stored] public ItemCategory Category;

    [Stored] public int ItemId;
    [Stored] public int Num;
    [Stored] public FloatComparer Comparer;

    int Amount => Category switch
    {
        ItemCategory.Item => GlobalDataManager.I.ItemManager.GetAmountItem(ItemId),
        ItemCategory.Equipment => GlobalDataManager.I.ItemManager.GetAmountEquip(ItemId),
        ItemCategory.Food => GlobalDataManager.I.ItemManager.GetAmountFood(ItemId),
        _ => 0,
    };

    public override bool Validate() => FsmUtility.CompareFloat(Amount, Num, Comparer);
}

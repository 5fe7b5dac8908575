/*
 * Fills the sheet for a thing about to be made, with name, costs, expected quality and, for
 * equipment, its values. Setup looks the id up among items, equipment and food and lets the rows
 * found decide what is shown.
 */
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The sheet after which somebody works: what the thing will be worth, and what it takes.</summary>
public sealed class CraftPlan : Component
{
    [Stored] public Label ItemName;
    [Stored] public CraftInformation Information;

    /// <summary>Only equipment has such values.</summary>
    [Stored] public SceneObject States;
    [Stored] public CraftStateParam Attack;
    [Stored] public CraftStateParam Defence;
    [Stored] public AttributeCraftStateParam Element;

    /// <param name="time">In seconds.</param>
    public void Setup(GeneralItem thing, int money, int time)
    {
        var tables = MasterDataManager.I;
        var (item, piece) = (tables.GetMasterDataItem(thing.Id), tables.GetMasterDataEquipment(thing.Id));
        ItemName.Text = piece?.Name ?? item?.Name ?? tables.GetMasterFood(thing.Id)?.Name ?? "";
        // Rarity serves as quality, so 3 lights the first three good marks. Food has no rarity
        // here and counts as 1.
        Information.Setup(money, time, piece?.Rarity ?? item?.Rarity ?? 1);
        States.Active = piece is not null;
        // The values keep their old texts, which is harmless to the eye as their root is hidden.
        if (piece is null)
            return;
        var isWeapon = EquipmentUtil.IsWeapon(piece.Type);
        Attack.Setup(piece.BaseParams?.Atk ?? 0);
        Defence.Setup(piece.BaseParams?.Def ?? 0);
        // Weapons show their own element and its value; armour shows the element it resists and
        // its resistance.
        Element.Setup(isWeapon ? piece.ElementType : BattleUtility.GetArmorResistElement(piece.ElementType), isWeapon ? piece.ElementValue : piece.ResValue);
    }
}

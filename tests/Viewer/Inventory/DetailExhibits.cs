/*
 * Shows the detail window for four sample things in an endless round. Open starts the UI with the
 * pictures from AddContent, fills the sample tables, and only then looks up the rows that the
 * windows need. Its local Show sets up one window and, when that has ended, calls itself with the
 * next index.
 */
using System;
using System.Linq;
using Yarv;
using Yarv.Network;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>Windows that tell all about a thing.</summary>
static class DetailExhibits
{
    const int Pin = 211000101;
    const int Bread = 801000201;
    const int Ruler = 500000101;

    /// <summary>One after the other: a material, a food, a weapon that has grown a little, and a recipe.</summary>
    /// <param name="first">Its number.</param>
    public static Action<Stage> Open(int first) => stage =>
    {
        var ui = CommonExhibits.StartUI(stage, content => AddContent(stage.Kit, content));
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        // Has to come before the lookups below, which read these tables.
        SampleTables.Fill();
        var tables = MasterDataManager.I;
        // AddContent picks the weapon for its pictures by the same type and rarity test, so a
        // change here needs the same change there.
        var pencil = tables.MasterDataEquipments.Values.First(static piece => piece is { WeaponType: (int)WeaponType.Spear, Rarity: > 1 });
        var piece = new UserEquipment { EquipmentId = pencil.Id, EnchantSlotLevel1 = 3, EnchantSlotLevel2 = 1, BaseParams = pencil.BaseParams };
        // Each entry runs only when its turn comes, so the item and food are made anew for each
        // showing, while the one weapon is shared.
        Action<PanelItemDetail>[] things =
        [
            detail => detail.Setup(tables.GetMasterDataItem(Pin)!, new UserItem { Amount = 12 }),
            detail => detail.Setup(tables.GetMasterFood(Bread)!, new UserFood { Amount = 3 }),
            detail => detail.Setup(piece),
            detail => detail.Setup(tables.GetMasterRecipe(Ruler)!, null),
        ];
        Show(first);

        // The index keeps growing and the remainder picks the entry: 5 % 4 shows the food again.
        // It must not be negative.
        void Show(int index) => PanelItemDetail.Show(detail =>
        {
            // Gives the three buttons handlers that do nothing, before the window is set up.
            detail.OnClickSell = detail.OnClickSwap = detail.OnClickEquip = static () => { };
            things[index % things.Length](detail);
        }).OnEnded(() => ui.After(0, () => Show(index + 1)));
    };

    static void AddContent(Kit kit, SampleContent content)
    {
        content.Add("Inventory/PanelItemDetail", DetailScreens.Detail(kit));
        content.Add("ItemDetailRecipe", DetailScreens.Recipe(kit));
        foreach (var (id, picture) in new[] { (Pin, "gold_pin"), (Bread, "melon_bread") })
            content.Add(AssetPath.ItemIcon.TextureOf(id), $"icon/{picture}_large");
        foreach (var type in new[] { WeaponType.Sword, WeaponType.Spear })
        {
            var picture = type.ToString().ToLowerInvariant();
            // The ids in the picture's address come from the weapon's own row, so the picture
            // follows if the table changes.
            var weapon = new MasterTables().Equipment.First(piece => piece.WeaponType == (int)type && piece.Rarity > 1);
            content.Add(AssetPath.Equip.Weapon.WeaponTypeIconOf(type), $"icon/{picture}");
            content.Add(AssetPath.Equip.Weapon.IconTextureOf(weapon.ModelId, weapon.TextureBaseId), $"icon/{picture}_master_large");
        }

        // Signs 1 to 4 share one picture.
        for (var sign = 1; sign < 5; sign++)
            content.Add(AssetPath.SkillInfoIcon.Of(sign), "icon/attack_up_small");
    }
}

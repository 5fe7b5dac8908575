/*
 * Builds the sheet on which a workshop and kinds of product are chosen to find recipes. The two
 * tables drive the layout: each entry becomes one tile, made by the local function Tile, and
 * carries its enum value as a number. Tiles from both tables call the panel's OnTouchFilter, and
 * the panel keeps them in two separate arrays. The panel also gets the label for the number of
 * recipes and the enter button, and does the filtering itself.
 */
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Where players look for a recipe.</summary>
static class SearchScreen
{
    const float Width = 556;
    const float Inner = 516;

    static readonly (CraftType Type, string Icon, string Name)[] Workshops =
    [
        (CraftType.Forge, "sword", "金工"), (CraftType.WoodWork, "shavings", "木工"), (CraftType.Cooking, "stew", "料理"),
        (CraftType.Sewing, "button", "裁縫"), (CraftType.Alchemy, "glue", "調合"),
    ];

    /// <summary>
    /// The order here is the order on the sheet, five to a row, so the ten entries fill two rows.
    /// </summary>
    static readonly (ItemSubCategory Kind, string Icon, string Name)[] Products =
    [
        (ItemSubCategory.Sword, "sword", "剣"), (ItemSubCategory.Glove, "glove", "手袋"), (ItemSubCategory.LargeSword, "large_sword", "大剣"),
        (ItemSubCategory.Spear, "spear", "槍"), (ItemSubCategory.Bow, "bow", "弓"), (ItemSubCategory.Rod, "rod", "杖"),
        (ItemSubCategory.Head, "yellow_hat", "頭"), (ItemSubCategory.Body, "uniform", "体"), (ItemSubCategory.CookingRecipe, "stew", "料理"),
        (ItemSubCategory.ItemRecipe, "gold_pin", "素材"),
    ];

    public static PanelSearchRecipe Search(Kit kit)
    {
        var panel = kit.Screen<PanelSearchRecipe>("PanelSearchRecipe");
        panel.Depth = PanelDepths.Window;
        panel.BgImage = kit.Shade(panel);
        var sheet = panel.Sheet = kit.Card(panel, Place.Bottom(0).Sized(Width, 590));
        kit.Tape(sheet, "レシピさがし", Place.Top(0).Centred());

        kit.Caption(sheet, "どこで（まず、えらんでください）", Place.Strip(46, 22, 20, 20));
        // The values come from two different enums, so a number alone doesn't tell a workshop from
        // a product.
        panel.WorkshopButtons = [.. Workshops.Select((workshop, i) => Tile(i, 78, workshop.Icon, workshop.Name, (int)workshop.Type))];
        kit.Caption(sheet, "なにを（いらないものは、タップで消えます）", Place.Strip(172, 22, 20, 20));
        panel.ProductButtons = [.. Products.Select((product, i) => Tile(i, 204, product.Icon, product.Name, (int)product.Kind))];

        var sum = kit.Sheet(sheet, "ui/well", Place.Strip(400, 54, 20, 20));
        kit.Text(sum, "見つかったレシピ", Lettering.Second, Place.Fill(18, 0, 120), TextAlignment.MiddleLeft);
        // The sheet is 516 wide: the caption ends at 516 - 120 = 396, and the number starts at
        // 400.
        panel.RecipeNum = kit.Text(sum, "0", Lettering.Price with { Size = 32 }, Place.Fill(400, 0, 24), TextAlignment.MiddleRight);

        kit.SmallButton(sheet, "リセット", Place.BottomLeft(20, 29).Sized(116, 56), panel.OnTouchReset, ButtonKind.Cancel).ButtonText!.Size = 18;
        kit.Button(sheet, "やめる", Place.BottomLeft(150, 24).Sized(166, 70), panel.OnTouchClose, ButtonKind.Cancel);
        panel.EnterButton = kit.Button(sheet, "みる", Place.BottomRight(20, 24).Sized(206, 70), panel.OnTouchEnter, ButtonKind.Main);
        return panel;

        // Five columns spread over the inner width, with 70 kept for the last tile, so they are
        // 446 / 4 = 111.5 apart. The row comes from an integer division: place 7 is column 2 of
        // row 1, at x = 20 + 223 = 243 and y = 204 + 88 = 292.
        ItemSortToggleButton Tile(int place, float y, string icon, string name, int value) =>
            kit.ChoiceTile(sheet, icon, name, Place.At(20 + place % 5 * (Inner - 70) / 4, y + place / 5 * 88), panel.OnTouchFilter, value);
    }
}

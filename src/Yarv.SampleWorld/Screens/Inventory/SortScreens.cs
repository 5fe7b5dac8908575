/*
 * Builds the sort and filter dialogs, which differ only in the panel type given to Dialog. Dialog
 * makes the frame, two tabs, the sorting page and the buttons at the foot, and AddFilters adds the
 * second page with its rows. Both pages take the same area of the card, and the panel gets them as
 * SortPage and FilterPage to switch between. Each button carries a number that tells the handler
 * what was chosen, so those numbers must agree with what the panels expect.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The dialogs in which lists are sorted and filtered. All are the same sheet with two pages.</summary>
public static class SortScreens
{
    const float Width = 524;
    const float Height = 436;
    const float Margin = 20;
    /// <summary>
    /// 524 - 2 * 20 = 484 is left inside the margins. Two columns with a gap of 12 are then (484 -
    /// 12) / 2 = 236 wide each.
    /// </summary>
    const float Inner = Width - 2 * Margin;
    const float HalfWidth = (Inner - 12) / 2;
    const float PageHeight = Height - 100;

    /// <summary>The armour and weapons of the inventory know most.</summary>
    const int MostKeys = 8;

    static readonly (string Icon, string Name)[] Elements =
        [("", "無"), ("fire", "火"), ("water", "水"), ("wood", "木"), ("light", "光"), ("dark", "闇")];

    /// <summary>
    /// One number stands for either a category or a subcategory. Subcategories go through Piece,
    /// which adds 100 to tell them from the bare category values.
    /// </summary>
    static readonly (int Value, string Icon, string Name)[] Products =
    [
        ((int)ItemCategory.Item, "gold_pin", "素材"), ((int)ItemCategory.Food, "stew", "料理"),
        (Piece(ItemSubCategory.Sword), "sword", "剣"), (Piece(ItemSubCategory.Glove), "glove", "手袋"),
        (Piece(ItemSubCategory.LargeSword), "large_sword", "大剣"), (Piece(ItemSubCategory.Spear), "spear", "槍"),
        (Piece(ItemSubCategory.Bow), "bow", "弓"), (Piece(ItemSubCategory.Rod), "rod", "杖"),
        (Piece(ItemSubCategory.Head), "yellow_hat", "頭"), (Piece(ItemSubCategory.Body), "uniform", "体"),
    ];

    public static T Dialog<T>(Kit kit) where T : PanelSortBase, new()
    {
        // The type's name is also the screen's name, so renaming a panel class renames its screen.
        var panel = kit.Screen<T>(typeof(T).Name);
        panel.Depth = PanelDepths.Window;
        panel.BringToFront();
        panel.MaskImage = kit.Shade(panel, 0.65f);
        panel.DialogRoot = kit.Box(panel, "dialog", Place.Middle(0, 27).Sized(Width, Height));
        var card = kit.Card(panel.DialogRoot, Place.Fill());
        // Placed 54 above the top of the dialog's box, so the tabs stick out over the card.
        var tabs = kit.TabStrip(panel.DialogRoot, Place.At(22, -54), 400, [("", "ならべかえ"), ("", "見せるもの")]);
        (panel.ChangeSortButton, panel.ChangeFilterButton) = (Tab(tabs[0], panel), Tab(tabs[1], panel));

        var sorting = kit.Box(card, "sorting", Place.Strip(0, PageHeight, Margin, Margin));
        panel.AscOrderButton = kit.Choice(sorting, "小さい順", Place.At(0, 20, HalfWidth, 50), panel.OnClickOrder, 0, "up");
        panel.DescOrderButton = kit.Choice(sorting, "大きい順", Place.At(HalfWidth + 12, 20, HalfWidth, 50), panel.OnClickOrder, 1, "down");
        kit.Picture(sorting, "ui/rule", Place.Strip(84, 2));
        // Two columns, filled line by line through whole-number division. Key 7 gets x = 1 * 248
        // and y = 100 + 3 * 59 = 277, so the last button ends at 327, within the page's 336.
        // Captions are left empty here.
        panel.SortButtons = [.. Enumerable.Range(0, MostKeys).Select(key => kit.Choice(
            sorting, "", Place.At(key % 2 * (HalfWidth + 12), 100 + key / 2 * 59, HalfWidth, 50), panel.OnClickSort, key))];
        panel.SortPage = sorting.Object;
        AddFilters(kit, panel, card);

        kit.SmallButton(card, "リセット", Place.BottomLeft(Margin, 25).Sized(116, 56), panel.OnClickReset, ButtonKind.Cancel).ButtonText!.Size = 18;
        kit.Button(card, "やめる", Place.BottomLeft(Margin + 130, 20).Sized(166, 70), panel.OnClickCancel, ButtonKind.Cancel);
        kit.Button(card, "決定", Place.BottomRight(Margin, 20).Sized(174, 70), panel.OnClickOk, ButtonKind.Main);
        return panel;
    }

    static int Piece(ItemSubCategory kind) => 100 + (int)kind;

    static ItemSortToggleButton Tab(TabParts parts, PanelSortBase panel)
    {
        // The toggle is added to the tab's button and passed along with the click, so one handler
        // serves both tabs and can tell them apart.
        var tab = parts.Button.Add<ItemSortToggleButton>();
        (tab.OnLook, tab.OffLook) = (parts.Chosen, parts.Plain);
        parts.Button.OnClick.Bind(panel.OnChangeSortType, tab);
        return tab;
    }

    /// <summary>Rows that a list doesn't have leave no gap.</summary>
    static void AddFilters(Kit kit, PanelSortBase panel, Component card)
    {
        var page = kit.Box(card, "filters", Place.Strip(14, PageHeight, Margin, Margin));
        panel.FilterPage = page.Object;
        // The column stacks the rows from their preferred heights, which Row sets; the places
        // given to the rows don't decide where they end up.
        page.Add<ColumnLayout>().FillsWidth = true;
        // The number given to a button goes with its row's OnClick. Elements, wearers and looks
        // count from 0, weapons from 1, and products use their own Value. An element without an
        // icon gets the "plain" style instead of an empty name.
        panel.FilterRows =
        [
            Row(SortFilterKind.Element, "属性", 118, row => Elements.Select((element, i) => kit.ChoiceTile(
                row, element.Icon, element.Name, Sixth(i), row.OnClick, i, element.Icon == "" ? "plain" : element.Icon))),
            Row(SortFilterKind.WeaponType, "武器", 100, row => WeaponCutouts.Types.Select((weapon, i) => kit.WeaponChoice(
                row, weapon, Sixth(i), row.OnClick, i + 1))),
            Row(SortFilterKind.Gender, "着る人", 88, row => new[] { "だれでも", "女子", "男子" }.Select((gender, i) => kit.Choice(
                row, gender, Place.At(i * ((Inner - 24) / 3 + 12), 30, (Inner - 24) / 3, 50), row.OnClick, i))),
            Row(SortFilterKind.Look, "種類", 88, row => new[] { "装備", "オシャレ" }.Select((look, i) => kit.Choice(
                row, look, Place.At(i * (HalfWidth + 12), 30, HalfWidth, 50), row.OnClick, i))),
            Row(SortFilterKind.Product, "つくるもの", 212, row => Products.Select((product, i) => kit.ChoiceTile(
                row, product.Icon, product.Name, Place.At(12 + i % 5 * 97, 34 + i / 5 * 88), row.OnClick, product.Value))),
        ];

        // Spreads six tiles over the inner width, keeping 70 for the last one: the step is (484 -
        // 70) / 5 = 82.8, so tile 5 starts at 414.
        static Place Sixth(int i) => Place.At(i * (Inner - 70) / 5, 30);

        // Buttons come as a function of the row, because they are placed inside it and bound to
        // its OnClick, and so can only be made once the row exists.
        SortFilterRow Row(SortFilterKind kind, string heading, float height, Func<SortFilterRow, IEnumerable<ItemSortToggleButton>> buttons)
        {
            var row = kit.Make<SortFilterRow>(page, heading, Place.Strip(0, height));
            row.Add<LayoutElement>().PreferredHeight = height;
            row.Kind = kind;
            kit.Caption(row, heading, Place.Strip(2, 22));
            row.Buttons = [.. buttons(row)];
            return row;
        }
    }
}

/*
 * Builds the phone's inventory: a strip of tabs, a scrolling list of square cells, a text for when
 * nothing is there, and a page bar at the foot. Inventory makes the app and fills the fields of
 * PanelSmartPhoneInventory, which the helpers take as app so that clicks can be bound to its
 * handlers. AddTabs makes the category buttons, while Line is handed to the list as the way to
 * make one line and calls InventoryItem for each cell. Texts start empty, and the empty-list text
 * and page bar start hidden.
 */
using System.Linq;
using Engine;
using static Yarv.PanelSmartPhoneInventory;

namespace Yarv.SampleWorld;

/// <summary>The phone's list of all that the player owns.</summary>
public static class InventoryScreen
{
    const float CellSize = 84;

    /// <summary>From one square to the next, both ways.</summary>
    const float Pitch = 100.4f;

    /// <summary>
    /// The line where header and list meet. The sheet and the rows begin here, the ink line ends
    /// here, and the tabs start 84 above it, at 68.
    /// </summary>
    const float ListTop = 152;
    const float PageBarHeight = 82;

    /// <summary>
    /// The order here is the order of the tabs. The same array names the tabs and gives them their
    /// types, so an entry keeps its icon, name and type together when it is moved.
    /// </summary>
    static readonly (TabType Type, string Icon, string Name)[] Kinds =
    [
        (TabType.Material, "crayon_stone", "素材"), (TabType.Food, "stew", "料理"), (TabType.Recipe, "recipe", "石板"), (TabType.Valuable, "key", "貴重品"),
        (TabType.Weapon, "sword", "武器"), (TabType.Head, "yellow_hat", "頭"), (TabType.Body, "uniform", "体"),
    ];

    public static PanelSmartPhoneInventory Inventory(Kit kit)
    {
        var (app, screen) = kit.NearApp<PanelSmartPhoneInventory>("もちもの", "bag");
        app.SortButton = kit.SmallButton(screen, "最新", Place.TopRight(14, 10).Sized(168, 48), app.OnClickSort, ButtonKind.Extra, "sort");
        kit.Picture(screen, "ui/sheet", Place.Fill(top: ListTop));
        kit.Picture(screen, "ui/ink_line", Place.Strip(ListTop - 3, 3));
        AddTabs(kit, app, screen);

        // The gap between lines is Pitch - CellSize = 16.4, the same that is left between two
        // cells of a line, so the squares stand evenly both ways.
        app.Lines = kit.Rows(screen, Place.Fill(top: ListTop), list => Line(kit, app, list), Pitch - CellSize);
        app.Lines.Padding = 20;
        // The scroll view is looked up among the parents of the rows, so this only works once Rows
        // has put them inside one.
        app.ListView = app.Lines.Get<ScrollView>(Scope.Parents)!.RectTransform;
        app.NothingText = kit.Text(screen, "", Lettering.Body with { Colour = Palette.Ink.Shade }, Place.Strip(ListTop + 120, 40, 20, 20));
        app.NothingText.Object.Active = false;

        var bar = kit.Box(screen, "pages", Place.Foot(PageBarHeight));
        kit.Make<Image>(bar, "paper", Place.Fill()).Colour = Palette.Paper.ToColor();
        kit.Picture(bar, "ui/rule", Place.Strip(0, 3));
        app.PageJampUI = kit.PageBar(bar, Place.Middle(), app.MovePaging);
        app.PageBar = bar.Object;
        app.PageBar.Active = false;
        return app;
    }

    static void AddTabs(Kit kit, PanelSmartPhoneInventory app, Component screen)
    {
        var strip = kit.TallTabStrip(screen, Place.Top(ListTop - 84), 520, [.. Kinds.Select(static kind => (kind.Icon, kind.Name))]);
        // Zip pairs tabs and kinds by position, which holds because the strip was made from Kinds
        // itself.
        app.CategoryButtons = [.. strip.Zip(Kinds, (parts, kind) =>
        {
            var tab = parts.Button.Add<InventoryCategoryButton>();
            (tab.Type, tab.ActiveLook, tab.PlainLook) = (kind.Type, parts.Chosen, parts.Plain);
            // The chosen and the plain look each get a badge, so the mark is there whichever look
            // is shown. What is kept is the parent of what Badge returns, so that switching it
            // takes the whole badge along and not just its inner part.
            tab.Badges = [.. new[] { parts.Chosen, parts.Plain }.Select(look => kit.Badge(look.Transform, "!", Place.TopRight(-2, 4)).Transform.Parent!.Object)];
            tab.ShowBadge(false);
            parts.Button.OnClick.Bind(app.OpenContent, tab);
            return tab;
        })];
    }

    static InventoryNodeLine Line(Kit kit, PanelSmartPhoneInventory app, Component list)
    {
        var line = kit.Make<InventoryNodeLine>(list, "line", Place.Strip(0, CellSize, 15));
        // Columns are placed by hand at multiples of Pitch: 0, 100.4, 200.8 and so on. The line
        // itself is only CellSize high, as the gap below it comes from the list.
        line.Nodes = [.. Enumerable.Range(0, InventoryNodeLine.Length).Select(column => kit.InventoryItem(line, app, Place.At(column * Pitch, 0)))];
        return line;
    }

    static InventoryItemButton InventoryItem(this Kit kit, Component line, PanelSmartPhoneInventory app, Place place)
    {
        var button = kit.Make<YarvButton>(line, "thing", place, CellSize, CellSize);
        button.ResouceSoundName = Buttons.Click;
        // The face holds all that is seen of the cell and is the button's target, so the button
        // can move or scale it without touching the cell's own place in the line.
        var face = button.TargetTransform = kit.Box(button, "face", Place.Fill());
        var item = button.Add<InventoryItemButton>();
        button.OnClick.Bind(app.OnClickItem, item);

        item.Ground = kit.Picture(face, "ui/item_plain", Place.Fill());
        // The ground takes the touches for the cell, while the picture and the wearer's portrait
        // above it are set to let them through.
        item.Ground.HitTest = true;
        (item.PlainGround, item.FoodGround, item.FashionGround) = (kit.Sprites["ui/item_plain"], kit.Sprites["ui/item_food"], kit.Sprites["ui/item_fashion"]);
        // Sprites in these collections follow the order of the name lists in ItemIcons, so
        // changing the order there changes which picture an index gives.
        item.ElementGrounds = new ElementTypeIconCollection { Name = "ItemGrounds", Sprites = kit.All("ui/item_", ItemIcons.Elements) };
        item.RecipeGrounds = new RecipeIconBgCollection { Name = "RecipeIconBg", Sprites = kit.All("ui/recipe_", ItemIcons.RecipeKinds) };
        item.Picture = kit.Make<RawImage>(face, "picture", Place.Middle(), 66, 66);
        item.Picture.HitTest = false;

        item.ElementIcon = kit.Icon(face, "fire", Place.Around(12, 12), 28);
        item.ElementIcons = new ElementTypeIconCollection { Name = "ElementIcons", Sprites = [.. ItemIcons.Elements.Select(element => kit.Sprites[$"icon/{element}_small"])] };
        item.FashionIcon = kit.Sign(face, "hanger", Place.Around(13, 13), 30, Palette.Coral.Shade).Object;
        item.TypeIcon = kit.Picture(face, "ui/type_sword", Place.Around(11, CellSize - 13), 0.82f);
        item.WeaponTypeIcons = kit.All("ui/type_", WeaponCutouts.Types);
        item.GenderIcons = new GenderTypeIconCollection { Name = "GenderIcon", Sprites = kit.All("ui/gender_", ItemIcons.Genders) };
        item.SlayerIcon = kit.Picture(face, "icon/attack_up_small", Place.Around(14, 42), 0.7f);
        // Hidden from the start, so that a cell shows this mark only after something turns it on.
        item.SlayerIcon.Object.Active = false;

        item.RarityStar = kit.RarityStars(face, Place.Bottom(-4).Centred().Sized(CellSize, 24), 0.9f);
        item.NumText = kit.Text(face, "", Lettering.Count with { Size = 21 }, Place.BottomRight(7, 2).Sized(CellSize - 14, 24), TextAlignment.MiddleRight);
        var level = kit.Picture(face, "ui/pill_leaf", Place.TopRight(-4, -7).Sized(42, 24));
        item.UpgradeLevelText = kit.Text(level, "", (Lettering.Button with { Size = 17 }).On(Palette.Leaf), Place.Fill(2, 0, 2, 3));

        item.FavoriteIcon = kit.Icon(face, "heart", Place.Around(CellSize - 11, CellSize - 15), 28);
        var worn = kit.Picture(face, "ui/wearer", Place.Around(CellSize - 11, CellSize - 16), 0.95f);
        // The group sits on the mark's ground and the wearer's portrait is made inside it, so both
        // fade as one. The mark shares its corner with the heart: their centres are (73, 68) and
        // (73, 69).
        item.WornMark = worn.Add<AlphaGroup>();
        item.WearerIcon = kit.Make<RawImage>(worn, "wearer", Place.Middle(), 36, 36);
        item.WearerIcon.HitTest = false;
        return item;
    }
}

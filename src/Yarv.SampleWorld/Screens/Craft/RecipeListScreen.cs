/*
 * Builds the panel that lists recipes and equipment. List first makes one box for the whole list,
 * then sheet, tabs, weapon users, the scrolling grids and the foot inside it, so that box must
 * exist before the Add methods run. The detail and result panes come from RecipePanes and hang on
 * the panel itself, beside the list. The grids start empty; their cells have the sizes of the
 * cards in RecipeCards.
 */
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Lists of recipes and equipment, the details of one, and what was made.</summary>
public static class RecipeListScreen
{
    /// <summary>
    /// Used for the sheet and the scroll view. On a screen 1024 high it puts the sheet's upper edge
    /// at 190, where the tabs end.
    /// </summary>
    const float SheetHeight = 834;
    const float FootHeight = 92;

    /// <summary>
    /// Index i goes with WeaponCutouts.Types[i] and with ItemSubCategory.Sword + i, so the three
    /// orders must agree: the third name belongs to Sword + 2. A type without a name here would
    /// fail with an index out of range.
    /// </summary>
    static readonly string[] WeaponNames = ["剣", "手", "大剣", "槍", "弓", "杖"];

    public static PanelCraftRecipeList List(Kit kit)
    {
        var panel = kit.Screen<PanelCraftRecipeList>("PanelCraftRecipeList");
        panel.RenderBackGround = kit.Blurred(panel);
        // The blurred picture starts fully faded, so nothing of it is seen until its colour is
        // changed.
        panel.RenderBackGround.Picture.Colour = Color.White.Faded(0);
        // Holding the list in one box lets it be hidden or moved without touching the detail and
        // result panes.
        panel.RecipeListPanel = kit.Box(panel, "list", Place.Fill());
        AddSheet(kit, panel);
        AddTabs(kit, panel);
        AddWeaponUsers(kit, panel);
        AddContents(kit, panel);
        AddFoot(kit, panel);
        panel.RecipeDetail = RecipePanes.Detail(kit, panel);
        panel.CraftResult = RecipePanes.Result(kit, panel);
        return panel;
    }

    static void AddSheet(Kit kit, PanelCraftRecipeList panel)
    {
        panel.Sheet = kit.Box(panel.RecipeListPanel, "sheet", Place.Foot(SheetHeight));
        // The paper takes touches itself, so they do not reach what lies behind the sheet.
        kit.Picture(panel.Sheet, "ui/sheet", Place.Fill()).HitTest = true;
        kit.Picture(panel.Sheet, "ui/ink_line", Place.Strip(-3, 3));
    }

    static void AddTabs(Kit kit, PanelCraftRecipeList panel)
    {
        panel.WeaponTab = Strip("weapons", [.. WeaponCutouts.Types.Select((icon, i) => (icon, WeaponNames[i], ItemSubCategory.Sword + i))]);
        panel.ArmorTab = Strip("armour", [("uniform", "体", ItemSubCategory.Body), ("yellow_hat", "頭", ItemSubCategory.Head)]);
        // Here one tab stands for weapons of whatever kind, so it carries None instead of a single
        // kind.
        panel.LevelupTab = Strip("pieces", [("sword", "武器", ItemSubCategory.None), ("yellow_hat", "頭", ItemSubCategory.Head), ("uniform", "体", ItemSubCategory.Body)]);

        CraftTabs Strip(string name, (string Icon, string Name, ItemSubCategory Kind)[] tabs)
        {
            // Up to three tabs get 130 each, so two make 260 and three 390; more than that share
            // 540, which gives six tabs 90 each.
            var width = tabs.Length > 3 ? 540 : 130 * tabs.Length;
            var strip = kit.Make<CraftTabs>(panel.RecipeListPanel, name, Place.At(18, 190 - 84, width, 84));
            // The strip returns its buttons in the order of the tabs given, and index i relies on
            // that to find the kind.
            strip.Tabs = [.. kit.TallTabStrip(strip, Place.At(0, 0), width, [.. tabs.Select(static tab => (tab.Icon, tab.Name))]).Select((parts, i) =>
            {
                var tab = parts.Button.Add<CraftTab>();
                (tab.OffTransform, tab.OnTransform, tab.Kind) = (parts.Plain, parts.Chosen, tabs[i].Kind);
                tab.NewBadge = kit.New(tab, Place.TopRight(14, 12).Centred(), 0.6f).Object;
                tab.NewBadge.Active = false;
                tab.QuestNavi = kit.QuestMark(tab, Place.TopRight(16, 10).Centred(), 0.7f);
                // The tab is passed along with the touch, so one handler serves the three strips
                // and can read the kind from it.
                parts.Button.OnClick.Bind(panel.OnTouchTab, tab);
                return tab;
            })];
            return strip;
        }
    }

    static void AddWeaponUsers(Kit kit, PanelCraftRecipeList panel)
    {
        var users = panel.WeaponUsers = kit.Make<WeaponUsers>(panel.RecipeListPanel, "users", Place.At(18, 206, 540, 138));
        kit.Picture(users, "ui/row_chosen", Place.Fill());
        kit.Paragraph(users, "この武器を\nつかえる人", Lettering.Second, Place.At(20, 38, 120, 64), TextAlignment.MiddleLeft);
        var row = kit.Make<RowLayout>(users, "faces", Place.Fill(144, 10, 10, 10));
        (row.Spacing, row.Alignment) = (14, TextAlignment.MiddleLeft);
        users.IconRoot = row.RectTransform;
        var face = users.CharacterIconObject = kit.Make<CharacterIcon>(row, "face", Place.Middle(), 100, 116);
        kit.AddFace(face, Place.Middle(0, -12));
        face.NameText = kit.Text(face, "", Lettering.Note with { Colour = Palette.Ink }, Place.Strip(94, 22));
        face.AsTemplate();
        // Takes the same room as the row of faces, to stand there when the row is empty.
        users.NonCharacterText = kit.Text(users, "まだ だれも つかえません", Lettering.Body with { Size = 20 }, Place.Fill(144, 0, 12)).Object;
    }

    static void AddContents(Kit kit, PanelCraftRecipeList panel)
    {
        // The view is as high as the sheet less the foot, 742, and is raised by the foot's 92 so
        // that it ends where the foot begins.
        var view = panel.RecipeScrollRect = kit.ScrollView(panel.RecipeListPanel, Place.Foot(SheetHeight - FootHeight).Moved(0, -FootHeight));
        view.RectTransform.SizeDelta -= new Vector2(34, 0);
        panel.RecipeContentRoot = view.Content!;
        // The equipment grid is a second box in the same viewport, while the view's own Content is
        // the recipe grid. Both lists therefore share one scroll view.
        panel.LevelupEquipContentRoot = kit.Box(view.Viewport!, "pieces", Place.Strip(0, 0));
        Fill(panel.RecipeContentRoot, new(164, 186), 3, 10);
        Fill(panel.LevelupEquipContentRoot, new(164, 172), 3, 10);
        panel.NonRecipeText = kit.Text(panel.RecipeListPanel, "", Lettering.Body with { Colour = Palette.Ink.Shade }, Place.Bottom(420).Sized(500, 40));

        // The fitter makes the content as high as its rows. Seven recipes in three columns give
        // three rows: 18 + 3 × 186 + 2 × 10 + 20 = 616.
        static void Fill(RectTransform content, Vector2 cell, int columns, float spacing)
        {
            var grid = content.Grid(cell, columns, spacing);
            (grid.PaddingLeft, grid.PaddingTop, grid.PaddingBottom) = (4, 18, 20);
            content.Add<SizeFitter>().Height = FitKind.Preferred;
        }
    }

    static void AddFoot(Kit kit, PanelCraftRecipeList panel)
    {
        var foot = kit.Box(panel.RecipeListPanel, "foot", Place.Foot(FootHeight));
        kit.Picture(foot, "ui/sheet", Place.Fill()).HitTest = true;
        kit.Picture(foot, "ui/rule", Place.Strip(0, 3));
        kit.Button(foot, "もどる", Place.At(20, 10, 230, 70), panel.OnTouchClose, ButtonKind.Cancel);
        panel.SortButton = kit.SmallButton(foot, "入手順", Place.TopRight(20, 16).Sized(190, 56), panel.OnTouchSort, ButtonKind.Extra, "down");
    }
}

/*
 * Builds the panel over the craft room: a header, six buttons that lead to categories, a search
 * button, the helper with his balloon, and a comment. Room makes them in that order. Its local
 * functions Box and Wide build the two looks of a category button, and both end in Finish, which
 * ties the button to its type. One table of categories feeds the buttons and the titles in the
 * header. QuestMark extends the kit, so that other screens can use the mark too.
 */
using System.Linq;
using Engine;
using CraftListType = Yarv.PanelCraftRoom.CraftListType;

namespace Yarv.SampleWorld;

/// <summary>What lies over the craft room.</summary>
public static class CraftRoomScreen
{
    /// <summary>
    /// Lower than PanelDepths.GlobalMenu with its 70, so the menu lies over this panel where both
    /// share a canvas.
    /// </summary>
    const int Depth = 60;

    /// <summary>
    /// Indexed by the number of a CraftListType, so the entries have to keep the order of that
    /// enum; a swapped pair would give buttons the wrong name and icon. The first entry has a title
    /// in the header but no button.
    /// </summary>
    static readonly (string Icon, string Name)[] Categories =
        [("craft", "工作室"), ("sword", "武器"), ("hoodie", "防具"), ("stew", "料理"), ("glue", "アイテム"), ("wood", "強化"), ("hoodie", "オシャレ")];

    public static PanelCraftRoom Room(Kit kit)
    {
        var panel = kit.Screen<PanelCraftRoom>("PanelCraftRoom");
        panel.Depth = Depth;
        panel.PanelCraftRoomHeader = Header(kit, panel);
        var buttons = kit.Box(panel, "ways", Place.Fill());
        panel.CraftTopButtonRoot = buttons.Object;
        panel.Buttons =
        [
            Box(CraftListType.Weapon, Place.At(28, 316, 254, 214)), Box(CraftListType.Armor, Place.At(294, 316, 254, 214)),
            Box(CraftListType.Food, Place.At(28, 544, 254, 218)), Box(CraftListType.Item, Place.At(294, 544, 254, 218)),
            Wide(CraftListType.Levelup, Place.At(18, 800, 262, 74)), Wide(CraftListType.Fashion, Place.At(296, 800, 262, 74)),
        ];
        kit.SmallButton(buttons, "さがす", Place.TopRight(14, 12).Sized(140, 50), panel.OnTouchSearch, ButtonKind.Extra, "search");
        panel.PanelCraftCharacter = Helper(kit, buttons);
        // Has no size of its own; its balloon is placed from this corner.
        panel.PanelCraftComment = kit.Make<PanelCraftComment>(buttons, "comment", Place.At(0, 0), 0, 0);
        panel.PanelCraftComment.Text = kit.Balloon(panel.PanelCraftComment, "", Place.At(3, 76, 248, 42), 140);
        return panel;

        // The whole box can be tapped; its plate tells what is made there.
        CraftTopButton Box(CraftListType type, Place place)
        {
            var area = kit.Make<YarvButton>(buttons, type.ToString(), place);
            area.ResouceSoundName = SampleWorld.Buttons.Click;
            var face = area.TargetTransform = kit.Box(area, "face", Place.Fill());
            var (icon, name) = Categories[(int)type];
            // Weapon is coral, Food is yuzu and the rest are teal. The word chooses the plate's
            // picture here and the lettering's colours further down, so a new colour has to be
            // added in both places.
            var paper = type switch { CraftListType.Weapon => "coral", CraftListType.Food => "yuzu", _ => "teal" };
            var plate = kit.Picture(face, $"ui/button_{paper}", Place.Bottom(-12).Sized(200, 58));
            // Centres icon and name as one group, however long the name is. Because the row sets
            // the widths of its children, the icon's box has to state its 38 through a
            // LayoutElement.
            var row = kit.Make<RowLayout>(plate, "row", Place.Fill(12, 8, 12, 14));
            (row.Spacing, row.SetsWidth, row.Alignment) = (8, true, TextAlignment.MiddleCentre);
            var disc = kit.Box(row, "icon", Place.Middle(), 38, 38);
            disc.Add<LayoutElement>().PreferredWidth = 38;
            kit.Icon(disc, icon, Place.Middle(), 36);
            kit.Text(row, name, (Lettering.Button with { Size = 26 }).On(paper == "coral" ? Palette.Coral : paper == "yuzu" ? Palette.Yuzu : Palette.Teal), Place.Middle());
            return Finish(area, type, Place.BottomRight(20, 36).Centred(), Place.BottomLeft(36, 62).Centred());
        }

        CraftTopButton Wide(CraftListType type, Place place)
        {
            // Takes the name from the table but not the icon: Fashion shows a hanger here, though
            // its title in the header has the hoodie.
            var button = kit.Button(buttons, Categories[(int)type].Name, place, sign: type == CraftListType.Fashion ? "hanger" : "leaf");
            return Finish(button, type, Place.TopRight(8, 4).Centred(), Place.At(20, 0).Centred());
        }

        CraftTopButton Finish(YarvButton button, CraftListType type, Place badge, Place quest)
        {
            // The type travels with the tap, so one handler serves all six buttons. Badge and
            // quest mark are hung on the button's face to move along with it, so the face has to
            // exist by now: Box makes it itself, Wide relies on kit.Button.
            button.OnClick.Bind(panel.OnTouchCategory, type);
            var way = button.Add<CraftTopButton>();
            (way.Button, way.BadgeTransform) = (button, kit.New(button.TargetTransform!, badge).Object);
            way.QuestNavi = kit.QuestMark(button.TargetTransform!, quest);
            return way;
        }
    }

    /// <summary>Hops where quests ask for something.</summary>
    public static CraftQuestNavi QuestMark(this Kit kit, Component parent, Place place, float scale = 1)
    {
        var mark = kit.Make<CraftQuestNavi>(parent, "quest", place, 48, 52);
        mark.QuestBadge = kit.Picture(mark, "craft/quest", Place.Middle(), scale).RectTransform;
        // Hides the badge alone. The mark around it stays active, so its component can bring the
        // badge back.
        mark.QuestBadge.Object.Active = false;
        return mark;
    }

    static PanelCraftCharacter Helper(Kit kit, Component parent)
    {
        var helper = kit.Make<PanelCraftCharacter>(parent, "helper", Place.Fill());
        var area = kit.Make<YarvButton>(helper, "touch", Place.At(164, 106, 100, 190));
        area.OnClick.Bind(helper.OnTouchCharacter);
        var balloon = helper.Hukidashi = kit.Box(helper, "balloon", Place.Around(352, 154), 204, 56);
        helper.HukidashiText = kit.Balloon(balloon, "", Place.Fill(), 58);
        // Mirrors the tip to the other side. This has to follow the call that builds the balloon,
        // since the tip is looked up by its name and a miss would throw.
        balloon.Find("balloon_tip")!.Transform.LocalScale = new(-1, 1, 1);       // he stands on its left
        // Hides the helper as a whole, so neither his touch area nor his balloon is there until he
        // is made active.
        helper.Object.Active = false;
        return helper;
    }

    static PanelCraftRoomHeader Header(Kit kit, PanelCraftRoom panel)
    {
        var header = kit.Make<PanelCraftRoomHeader>(panel, "header", Place.Strip(0, 90));
        var paper = kit.Picture(header, "ui/header", Place.Top(0));
        paper.HitTest = true;
        // One title for each category, in the order of the table, so that a category's number also
        // finds its title. They all lie at the same spot and can be read only while the others are
        // hidden.
        header.Titles = [.. Categories.Select(category =>
        {
            var title = kit.Box(paper, category.Name, Place.Fill());
            kit.Picture(title, $"icon/{category.Icon}_sticker", Place.Around(46, 37), 0.75f).Transform.LocalAngles = new(0, 0, 4);
            kit.Text(title, category.Name, Lettering.ScreenTitle with { Outline = Palette.Teal.Shade }, Place.At(84, 14, 280, 44), TextAlignment.MiddleLeft);
            return title.Object;
        })];
        return header;
    }
}

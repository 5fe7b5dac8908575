/*
 * Builds the screen where a character's equipment is changed and hands its parts to
 * PanelEditCharacter. Edit first lays down the back: ground, backdrop, curtain, discs and the
 * character's root. Over these goes a front box with an order of its own, which AddMain fills with
 * header, slots, name and drop area, AddGrid with the paged list, and ComparisonScreen with the
 * comparison. Clicks are bound to the panel's methods, so the behaviour lies there and this class
 * keeps no state.
 */
using System;
using System.Linq;
using Engine;
using TabType = Yarv.PanelEditCharacter.TabType;

namespace Yarv.SampleWorld;

/// <summary>The fitting room: the character in the middle, his places for equipment around him, and below all that would fit.</summary>
static class EditScreen
{
    /// <summary>Above the screens that it opens from, below the windows that open over it.</summary>
    const int Depth = 72;

    /// <summary>
    /// Half of 576, the width that the grid also has.
    /// </summary>
    const float MiddleX = 288;
    const float Feet = 666;
    /// <summary>
    /// Just below the header, which ends at 112 + 134 = 246.
    /// </summary>
    const float CurtainTop = 247;
    const float GridTop = 708;
    const int Columns = 5;
    const int Rows = 2;

    /// <summary>In the order of the tabs.</summary>
    static readonly (string Icon, string Name, float X, float Y)[] Slots =
        [("sword", "武器", 510, 464), ("yellow_hat", "頭", 66, 334), ("uniform", "体", 66, 464), ("star", "奥義", 510, 334)];

    public static PanelEditCharacter Edit(Kit kit)
    {
        var panel = kit.Screen<PanelEditCharacter>("PanelEditCharacter");
        panel.Depth = Depth;
        panel.Above(PanelEditCharacter.BackOrder);
        kit.Ground(panel);        // seen where the stage couldn't be pictured
        panel.Backdrop = kit.Blurred(panel);
        panel.Curtain = kit.Make<FittingCurtain>(panel, "curtain", Place.Around(MiddleX, CurtainTop));
        panel.Curtain.Cloth = kit.Figure(panel.Curtain, "party/fitting", Place.Middle()).RectTransform;
        // The two discs share one spot, 4 below the character's root, so just one of them needs to
        // show at a time. The panel gets both objects to switch.
        panel.BattleDisc = kit.Figure(panel, "party/disc", Place.Around(MiddleX, Feet + 4)).Object;
        panel.FashionDisc = kit.Figure(panel, "party/disc_fashion", Place.Around(MiddleX, Feet + 4)).Object;
        panel.CharacterRoot = kit.Box(panel, "character", Place.Around(MiddleX, Feet));

        var front = kit.Box(panel, "front", Place.Fill());
        front.Above(PanelEditCharacter.FrontOrder);
        AddMain(kit, panel, front);
        AddGrid(kit, panel, front);
        panel.Comparison = ComparisonScreen.Comparison(kit, panel, front);
        // Comes last in the front box, so that a dragged piece is drawn over the slots, the grid
        // and the comparison.
        panel.DragObjectRoot = kit.Box(front, "dragged", Place.Fill());
        return panel;
    }

    static void AddMain(Kit kit, PanelEditCharacter panel, Component front)
    {
        var main = kit.Box(front, "main", Place.Fill());
        panel.MainRoot = main.Object;
        // Covers x 112 to 464 and y 250 to 690, centred on the character. It has no picture, so
        // HitArea makes it touchable, and it needs the panel to pass a drop on.
        var target = kit.Make<EditCharacterDragEquip>(main, "drop here", Place.At(112, 250, 352, 440));
        target.Add<HitArea>();
        target.PanelEditCharacter = panel;

        kit.RoundButton(main, "back", Place.At(21, 25), panel.OnClickReturn);
        AddName(kit, panel, main);
        AddSwitch(kit, panel, main);
        panel.Header = EditHeaderScreen.Header(kit, main, Place.Strip(112, 134, 16, 16));
        // The index is cast to TabType, so the order of Slots must match the enum's values; moving
        // an entry would give its icon another tab.
        panel.Tabs = [.. Slots.Select((slot, i) => Slot(kit, panel, main, slot, (TabType)i))];
        panel.BonusPlateListRoot = kit.Box(main, "event", Place.At(0, 762));
    }

    static void AddName(Kit kit, PanelEditCharacter panel, Component main)
    {
        var card = kit.Card(main, Place.At(94, 12, 268, 82));
        panel.CharacterName = kit.Text(card, "", Lettering.Heading with { Size = 28 }, Place.At(18, 8, 176, 34), TextAlignment.MiddleLeft);
        panel.JobName = kit.Text(card, "", Lettering.Second, Place.At(18, 44, 176, 24), TextAlignment.MiddleLeft);
        // Offsets count from the card's right edge, 30 and then 70, so the first icon stands to
        // the right of the second.
        panel.WeaponIcons = [.. Enumerable.Range(0, 2).Select(i => kit.Picture(card, "ui/type_sword", Place.TopRight(30 + 40 * i, 38).Centred(), 1.3f))];
        panel.WeaponIconSprites = new CharacterWeaponTypeIconCollection { Name = "WeaponType", Sprites = kit.All("ui/type_", WeaponCutouts.Types) };
    }

    static void AddSwitch(Kit kit, PanelEditCharacter panel, Component main)
    {
        // This button and the next share a place and a handler: they are two looks of one switch.
        // They reach 16 + 88 = 104 from the right, so the job button at 114 stays clear of them.
        panel.FashionButton = Look("hoodie", "きがえ", "coral", 16, panel.OnClickChangeStateButton);
        panel.BattleButton = Look("sword", "バトル", "teal", 16, panel.OnClickChangeStateButton);
        panel.ChangeJobButton = Look("medal", "ジョブ", "paper", 114, panel.OnClickJobChange);

        SceneObject Look(string icon, string name, string paper, float right, Action onClick)
        {
            var button = kit.Button(main, name, Place.TopRight(right, 10).Sized(88, 86), $"ui/button_{paper}", onClick);
            kit.Icon(button.TargetTransform!, icon, Place.Around(44, 32), 50);
            var style = (Lettering.Button with { Size = 18, Spacing = 0 }).On(paper switch { "coral" => Palette.Coral, "teal" => Palette.Teal, _ => Palette.Paper });
            kit.Text(button.TargetTransform!, name, style, Place.Strip(56, 22, 4, 4));
            return button.Object;
        }
    }

    static ItemSortToggleButton Slot(Kit kit, PanelEditCharacter panel, Component main, (string Icon, string Name, float X, float Y) slot, TabType tab)
    {
        var button = kit.Make<YarvButton>(main, slot.Name, Place.Around(slot.X, slot.Y), 94, 94);
        button.ResouceSoundName = Buttons.Click;
        var place = button.Add<ItemSortToggleButton>();
        // The tab is kept as a number, and the click hands this component itself to OnClickTab.
        place.Value = (int)tab;
        // Off and on are two whole sheets with their own icon and name, the chosen one larger.
        place.OffLook = Look("paper", 80);
        place.OnLook = Look("yuzu", 94);
        button.OnClick.Bind(panel.OnClickTab, place);
        return place;

        SceneObject Look(string paper, float size)
        {
            var look = kit.Sheet(button, $"ui/button_{paper}", Place.Middle().Sized(size, size));
            // Scales with the sheet: at 94 the icon is about 53 wide and lifted by 12, at 80 about
            // 45 and lifted by 10, which leaves the foot free for the name.
            kit.Icon(look, slot.Icon, Place.Middle(0, -size * 0.13f), size * 0.56f);
            kit.Text(look, slot.Name, Lettering.Note with { Colour = Palette.Ink }, Place.BottomLeft(4, 11).Sized(size - 8, 20));
            return look.Object;
        }
    }

    static void AddGrid(Kit kit, PanelEditCharacter panel, Component front)
    {
        var sheet = kit.Box(front, "clothes", Place.Fill(0, GridTop));
        sheet.Add<ClipRect>();
        // With HitTest on, the sheet itself takes touches that fall between the cells.
        kit.Picture(sheet, "ui/sheet", Place.Bottom(0)).HitTest = true;
        kit.Picture(sheet, "ui/ink_line", Place.Strip(0, 3));
        panel.SortButton = kit.SmallButton(sheet, "", Place.At(18, 14, 172, 52), panel.OnClickSort, ButtonKind.Extra);
        kit.Sign(panel.SortButton.TargetTransform!, "sort", Place.Left(22).Centred().Moved(4, -3), 24, Palette.Ink);
        // Moves the label's left edge 26 to the right to make room for the sort sign.
        panel.SortButton.ButtonText!.RectTransform.OffsetMin += new System.Numerics.Vector2(26, 0);
        panel.PageIndexText = kit.Text(sheet, "", Lettering.Body, Place.Around(446, 40).Sized(80, 30));

        // Ten cells a page: 5 × 111 = 555 and 2 × 118 = 236 fit into 576 by 250.
        var grid = panel.EquipmentScrollGridView = kit.PagingGrid(
            sheet, Place.At(0, 66, 576, 250), new(111, 118), Rows, Columns);
        kit.PageArrows(grid, sheet, Place.Around(364, 40), Place.Around(528, 40), panel.OnClickPrevPage, panel.OnClickNextPage);
    }
}

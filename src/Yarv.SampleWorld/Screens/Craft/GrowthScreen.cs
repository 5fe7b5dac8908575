/*
 * Builds the screen on which a piece of equipment grows: a head with the item and its values, a
 * scrolling tree of three vines, and a sheet of materials that starts hidden. Growth makes the
 * panel and its card first, because the other methods hang their parts on that card and store them
 * in the panel's fields. Touches go to handlers of the panel and of the level nodes. Texts that
 * depend on the item stay empty here, to be filled through those fields. Rows, captions and the
 * money line are shared with RecipePanes.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The plot in which a piece of equipment grows.</summary>
public static class GrowthScreen
{
    /// <summary>
    /// The head takes this height from the card's top and the scrolling tree starts right below it,
    /// so both follow when it changes.
    /// </summary>
    const float HeadHeight = 244;

    public static PanelEquipmentUpgrade Growth(Kit kit)
    {
        var panel = kit.Screen<PanelEquipmentUpgrade>("PanelEquipmentUpgrade");
        panel.Depth = PanelDepths.Window + 1;
        panel.BringToFront();
        panel.BgImage = kit.Shade(panel);
        var card = panel.RootTransform = kit.Sheet(panel, "craft/growth", Place.Fill(14, 16, 14, 14));
        AddTree(kit, panel, card);
        AddHead(kit, panel, card);
        panel.MaterialInfo = Materials(kit, panel, card);
        kit.RoundButton(card, "close", Place.TopRight(20, 20).Centred(), panel.OnTouchClose);
        return panel;
    }

    static void AddHead(Kit kit, PanelEquipmentUpgrade panel, Component card)
    {
        var head = kit.Box(card, "head", Place.Strip(0, HeadHeight));
        kit.Picture(head, "ui/shelf_wood", Place.Fill());
        panel.ItemThumbnail = kit.ItemPicture(head, Place.Around(92, 72), 100);
        kit.Picture(head, "craft/planter", Place.Around(92, 140), 1.1f);
        panel.ItemName = kit.Text(head, "", Lettering.Heading with { Size = 26 }, Place.At(186, 14, 240, 36), TextAlignment.MiddleLeft);
        panel.RarityStar = kit.RarityStars(head, Place.At(410, 20).Sized(92, 26));
        var fashion = kit.Picture(head, "ui/slate", Place.At(186, 56, 346, 34));
        panel.FashionText = kit.Text(fashion, "", Lettering.Note with { Colour = Palette.White }, Place.Fill(8, 0, 8));
        panel.UpgradeNumInfo = Info(kit, head, Place.At(186, 96, 346, 40));
        // The two lower plates split the width of the one above: 140, a gap of 6 and 200 make 346,
        // so both rows end at 532.
        panel.BaseParamUpgradeInfo = Info(kit, head, Place.At(186, 142, 140, 40));
        panel.ElementUpgradeInfo = Info(kit, head, Place.At(332, 142, 200, 40));
        var skills = panel.EquipmentSkills = kit.Make<ItemDetailEquipmentSkills>(head, "skills", Place.Strip(190, Details.RowHeight, 16, 16));
        skills.LabelText = kit.Text(skills, "", Lettering.Note, Place.At(0, 0));
        // The component gets a label, but a switched-off one, so the three skill rows have the
        // strip to themselves.
        skills.LabelText.Object.Active = false;
        skills.Skills = [.. Enumerable.Range(0, 3).Select(i =>
        {
            var row = RecipePanes.NarrowRow(kit, skills);
            // Replaces the place the row was made with. A step of 174 less a width of 168 leaves 6
            // between rows, and the third runs from 348 to 516.
            Place.At(i * 174, 0, 168, Details.RowHeight).Apply((RectTransform)row.Transform, default);
            return row;
        })];
    }

    static UpgradeEquipInfo Info(Kit kit, Component head, Place place)
    {
        var info = kit.Picture(head, "ui/slate", place).Add<UpgradeEquipInfo>();
        var style = Lettering.Note with { Colour = Palette.White };
        // Name from the left and values from the right reach into the same middle, so a short one
        // leaves its room to the other.
        info.EnchantText = kit.Text(info, "", style, Place.Fill(10, 0, 56), TextAlignment.MiddleLeft);
        var row = kit.Make<RowLayout>(info, "values", Place.Fill(60, 0, 10));
        (row.Spacing, row.SetsWidth, row.Alignment) = (4, true, TextAlignment.MiddleRight);
        info.BaseParam = kit.Text(row, "", style with { Size = 20 }, Place.Middle());
        var after = kit.Make<RowLayout>(row, "after", Place.Middle(), 0, 40);
        (after.Spacing, after.SetsWidth, after.Alignment) = (4, true, TextAlignment.MiddleRight);
        // Arrow and new value share one object, so both can be switched off together and leave the
        // present value alone.
        info.UpgradeParamTransform = after.Object;
        kit.Text(after, "＞", style with { Colour = Palette.Yuzu }, Place.Middle());
        info.UpgradeParam = kit.Text(after, "", style with { Size = 22, Colour = Palette.Yuzu.Light }, Place.Middle());
        return info;
    }

    static void AddTree(Kit kit, PanelEquipmentUpgrade panel, Component card)
    {
        panel.ScrollRect = kit.ScrollView(card, Place.Fill(4, HeadHeight, 4, 10));
        var content = panel.ScrollRect.Content!;
        // The order counts: index 0 of UpgradeNodeRoots is the left vine, 1 the right and 2 the
        // middle one.
        panel.UpgradeNodeRoots = [.. new[] { -132f, 132f, 0f }.Select(x => Line(kit, content, x))];
    }

    static UpgradeNodeRoot Line(Kit kit, Component tree, float x)
    {
        var line = kit.Make<UpgradeNodeRoot>(tree, "vine", Place.Top(0).Moved(x, 0), 180, 10);
        line.BaseLine = kit.Picture(line, "craft/trail", Place.Top(0).Sized(10, 40)).RectTransform;
        line.FillLine = kit.Picture(line, "craft/vine", Place.Top(0).Sized(17, 40)).RectTransform;
        line.RootTransform = kit.Box(line, "levels", Place.Top(0));
        var tag = kit.Picture(line, "ui/pill_white", Place.Top(16).Sized(170, 36));
        line.EnchantText = kit.Text(tag, "", Lettering.Note with { Colour = Palette.Ink }, Place.Fill(8, 0, 8, 2));

        // One node is built in full and made a template at the very end, so that its pictures,
        // texts and button are in place before it is copied.
        var node = line.NodeBase = kit.Make<EquipmentUpgradeNode>(line.RootTransform, "level", Place.Top(0).Centred(), 84, 84);
        node.UpgradeEffect = kit.Picture(node, "craft/node_flash", Place.Middle()).RectTransform;
        node.ButtonComponent = kit.Button(node, "node", Place.Fill(), "craft/node", node.OnTouchAction);
        // What the level shows hangs on the button's face, while the flash stays on the node
        // itself and is made before the button.
        var face = node.ButtonComponent.TargetTransform!;
        node.FillImage = kit.Picture(face, "craft/node_open", Place.Middle()).Object;
        node.EnchantImage = kit.LoadedPicture<LoadAsyncImage>(face, Place.Middle(0, -10).Sized(44, 44));
        node.EnchantText = kit.Text(face, "", Lettering.Note with { Colour = Palette.Ink, Outline = Palette.White, OutlineWidth = 3 }, Place.Middle(0, 22));
        node.AsTemplate();
        return line;
    }

    static UpgradeMaterialInfo Materials(Kit kit, PanelEquipmentUpgrade panel, Component card)
    {
        var sheet = kit.Sheet(card, "ui/card", Place.Bottom(0).Sized(548, 440)).Add<UpgradeMaterialInfo>();
        var column = kit.Make<ColumnLayout>(sheet, "column", Place.Fill(20, 18, 20, 20));
        (column.FillsWidth, column.SetsHeight, column.Spacing) = (true, true, 12);
        RecipePanes.Caption(kit, column, "材料");
        var row = kit.Make<RowLayout>(column, "materials", Place.Strip(0, 150));
        (row.Spacing, row.Alignment) = (4, TextAlignment.MiddleCentre);       // several levels at once take five materials
        // The column sets the heights of its rows, so the row states its 150 here as well as in
        // its place.
        row.Add<LayoutElement>().PreferredHeight = 150;
        (sheet.IconRoot, sheet.MaterialIconObject) = (row.RectTransform, RecipePanes.Material(kit, row, 5));
        (sheet.NeedMoney, sheet.PosMoney) = RecipePanes.Money(kit, column);
        // Of the 508 between the sheet's margins the buttons take 180 and 316, which leaves 12
        // between them.
        var buttons = RecipePanes.Line(kit, column, 80);
        kit.Button(buttons, "もどる", Place.At(0, 0, 180, 70), panel.OnTouchCloseMaterials, ButtonKind.Cancel);
        sheet.EnterButton = kit.Button(buttons, "育てる", Place.TopRight(0, 0).Sized(316, 70), panel.OnTouchUpgrade, ButtonKind.Main).Object;
        sheet.Object.Active = false;
        return sheet;
    }
}

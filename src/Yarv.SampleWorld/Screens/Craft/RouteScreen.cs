/*
 * Builds the window for the ways to a material as a tree of controls, with the labels for the item
 * itself left empty. Routes lays out the card and stores the parts that change in the panel's
 * fields. Row makes the one list row that the panel receives as a template. The buttons are bound
 * to the panel's own handlers, so the behaviour lives there and this class holds no state.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The window that tells where a material can be got.</summary>
public static class RouteScreen
{
    const float Width = 524;
    const float Margin = 22;

    public static PanelNonMaterialDialog Routes(Kit kit)
    {
        var panel = kit.Screen<PanelNonMaterialDialog>("PanelNonMaterialDialog");
        panel.Depth = PanelDepths.Window + 2;
        panel.BringToFront();
        panel.BgImage = kit.Shade(panel);
        var card = panel.RootTransform = kit.Card(panel, Place.Middle().Sized(Width, 690));
        kit.Tape(card, "手に入れかた", Place.Top(0).Centred(), "coral");
        kit.Picture(card, "ui/item_plain", Place.At(28, 46), 1.1f);
        panel.ItemIcon = kit.ItemPicture(card, Place.Around(78, 96), 78);
        panel.ItemName = kit.Text(card, "", Lettering.Heading, Place.Strip(70, 44, 150, Margin), TextAlignment.MiddleLeft);
        panel.DungeonInfoTransform = kit.Text(card, "ダンジョンのごほうびで よく出ます", Lettering.Note, Place.Strip(118, 24, 150, Margin), TextAlignment.MiddleLeft).Object;

        panel.ContentScrollRect = kit.Column(card, Place.Fill(Margin, 164, 8, 118), 10);
        // The row becomes a child of the scroll area's content, so the column has to be made
        // first.
        panel.MaterialHintContent = Row(kit, panel.ContentScrollRect.Content!);
        // Covers the same area as the list, so the two would overlap if both were visible. The
        // panel gets the object to switch it as a whole.
        panel.NonAnnounceText = kit.Paragraph(card, "まだ 手に入れかたが\nわかっていません", Lettering.Body, Place.Fill(Margin, 164, Margin, 118), TextAlignment.MiddleCentre).Object;
        kit.Button(card, "とじる", Place.BottomLeft(Margin, 26).Sized(190, 70), panel.OnTouchClose, ButtonKind.Cancel);
        panel.CraftButton = kit.Button(card, "つくる", Place.BottomRight(Margin, 26).Sized(270, 70), panel.OnTouchCraft, ButtonKind.Main).Object;
        return panel;
    }

    static MaterialHintContent Row(Kit kit, Component list)
    {
        var row = kit.Make<MaterialHintContent>(list, "way", Place.Strip(0, 78));
        // Repeats the strip's height for the column's layout, so the two 78s must change together.
        row.Add<LayoutElement>().PreferredHeight = 78;
        kit.Picture(row, "ui/row", Place.Fill());
        row.IconImage = kit.LoadedPicture<LoadAsyncImage>(row, Place.Around(46, 38).Sized(58, 58));
        // Shares its centre with IconImage, so one would cover the other if both had a picture.
        row.Face = kit.Make<RawImage>(row, "face", Place.Around(46, 38), 62, 62);
        row.Face.HitTest = false;
        row.AreaText = kit.Text(row, "", Lettering.Note, Place.Strip(10, 24, 92, 14), TextAlignment.MiddleLeft);
        row.TargetText = kit.RichText(row, "", Lettering.Body with { Size = 22 }, Place.Strip(36, 30, 92, 14));
        row.AsTemplate();
        return row;
    }
}

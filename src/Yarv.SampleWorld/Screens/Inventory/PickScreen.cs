/*
 * Builds the sheet on which equipment is chosen from a scrolling column and then confirmed or
 * cancelled. Pick lays out the title, the texts, the list and the two buttons, and gives them to
 * PanelEquipmentSelect. Row makes a single hidden row, which the panel keeps as EquipmentContent
 * next to the ContentRoot it belongs to. Touches on a row go to the row's own OnTouchAction, while
 * the buttons at the foot go to the panel.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The sheet on which the player picks equipment that is to be used up.</summary>
public static class PickScreen
{
    const float RowHeight = 150;

    public static PanelEquipmentSelect Pick(Kit kit)
    {
        var panel = kit.Screen<PanelEquipmentSelect>("PanelEquipmentSelect");
        // One step above the plain window depth, which the sort dialogs use, so the sheet ranks
        // over them.
        panel.Depth = PanelDepths.Window + 1;
        panel.BringToFront();
        panel.BackGround = kit.Blurred(panel);
        (panel.BackGround.WithScreens, panel.BackGround.Picture.Colour) = (true, Color.White.Faded(0));

        var card = panel.MainTransform = kit.Card(panel, Place.Fill(20, 66, 20, 20));
        panel.TitleText = kit.Tape(card, "", Place.Top(0).Centred());
        panel.AnnounceText = kit.Text(card, "", Lettering.Body with { Size = 22 }, Place.Strip(40, 36, 24, 110), TextAlignment.MiddleLeft);
        panel.SelectedText = kit.Text(card, "", Lettering.Heading, Place.TopRight(24, 38).Sized(80, 40));

        // The top 92 and bottom 110 keep the column clear of the texts above and of the buttons,
        // which reach 24 + 70 = 94 from the foot.
        var list = kit.Column(card, Place.Fill(16, 92, 4, 110), 12);
        panel.ContentRoot = list.Content!;
        // The row is made inside the content root, so it already has the right parent and width;
        // Row leaves it inactive so that it isn't seen as an entry.
        panel.EquipmentContent = Row(kit, panel.ContentRoot);
        kit.Button(card, "やめる", Place.BottomLeft(20, 24).Sized(230, 70), panel.OnTouchClose, ButtonKind.Cancel);
        kit.Button(card, "決定", Place.BottomRight(20, 24).Sized(234, 70), panel.OnTouchComplete, ButtonKind.Main);
        return panel;
    }

    static EquipmentSelectContent Row(Kit kit, Component list)
    {
        var row = kit.Make<EquipmentSelectContent>(list, "piece", Place.Strip(0, RowHeight));
        var button = row.Add<YarvButton>();
        button.ResouceSoundName = Buttons.Click;
        var face = button.TargetTransform = kit.Box(row, "face", Place.Fill());
        button.OnClick.Bind(row.OnTouchAction);
        kit.Picture(face, "ui/row", Place.Fill()).HitTest = true;
        // Lies on the plain row at the same size. Its object is kept, so choosing a row means
        // showing this paper and SelectedMark, not swapping sprites.
        row.SelectedPaper = kit.Picture(face, "ui/row_chosen", Place.Fill()).Object;

        kit.Picture(face, "ui/item_plain", Place.Around(60, 66));
        row.Thumbnail = kit.ItemPicture(face, Place.Around(60, 66), 72);
        row.RarityStar = kit.RarityStars(face, Place.At(14, 102).Sized(92, 26));
        var level = kit.Picture(face, "ui/pill_leaf", Place.At(78, 8, 42, 24));
        row.LevelupText = kit.Text(level, "", (Lettering.Button with { Size = 17 }).On(Palette.Leaf), Place.Fill(2, 0, 2, 3));

        row.TypeIcon = kit.Picture(face, "ui/type_sword", Place.Around(136, 26));
        row.WeaponTypeSprites = kit.All("ui/type_", WeaponCutouts.Types);
        row.GenderTypeSprites = kit.All("ui/gender_", ItemIcons.Genders);
        row.ContentName = kit.Text(face, "", Lettering.Body, Place.Strip(10, 32, 158, 20), TextAlignment.MiddleLeft);
        row.EquipParams = kit.EquipmentParameters(face);
        // EquipmentParameters gives no say in its place, so the place is applied to its transform
        // afterwards.
        Place.At(120, 46, 250, 96).Apply((RectTransform)row.EquipParams.Transform, default);

        row.FavIcon = kit.Icon(face, "heart", Place.TopRight(92, 54).Centred(), 34).Object;
        row.EquipCharaIcon = kit.Make<RawImage>(face, "wearer", Place.TopRight(92, 104).Centred(), 44, 44);
        row.EquipCharaIcon.HitTest = false;
        kit.Picture(face, "ui/tick_box", Place.TopRight(40, 78).Centred());
        // Same place as the empty box before it, so the tick covers the box when it is switched
        // on.
        row.SelectedMark = kit.Picture(face, "ui/tick_box_on", Place.TopRight(40, 78).Centred()).Object;
        row.Object.Active = false;
        return row;
    }
}

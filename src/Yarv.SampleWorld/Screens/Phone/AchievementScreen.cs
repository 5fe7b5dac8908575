/*
 * Builds the app that lists achievements: a header with a count label, which starts empty, above a
 * scrolling column with one row for each entry of Achievements.All. Build makes the column before
 * the rows, because Row parents each row to the column's content, and app.Rows keeps them in the
 * order of Achievements.All.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The phone's list of what the player has achieved.</summary>
public static class AchievementScreen
{
    const float RowHeight = 102;

    public static PanelSmartPhoneAchievement Build(Kit kit)
    {
        var app = kit.App<PanelSmartPhoneAchievement>("実績", "trophy");
        app.Count = kit.Text(app, "", Lettering.ScreenTitle with { Size = 30, Outline = Palette.Teal.Shade }, Place.TopRight(26, 18).Sized(160, 40), TextAlignment.MiddleRight);
        var list = kit.Column(app, Place.Fill(12, 92, 12, 20));
        var column = list.Content!.Get<ColumnLayout>()!;
        (column.PaddingTop, column.PaddingLeft, column.PaddingRight, column.PaddingBottom) = (8, 8, 8, 8);
        app.Rows = [.. Achievements.All.Select(deed => Row(kit, list.Content!, deed.Id, deed.Icon, deed.Name, deed.Desc))];
        return app;
    }

    static AchievementRow Row(Kit kit, Component list, string id, string icon, string name, string desc)
    {
        var row = kit.Make<AchievementRow>(list, id, Place.Strip(0, RowHeight));
        // The strip and the layout element both take RowHeight, so change the height through the
        // constant to keep them equal.
        row.Add<LayoutElement>().PreferredHeight = RowHeight;
        var card = kit.Card(row, Place.Fill());
        row.Achievement = id;
        row.Deed = kit.Make<AlphaGroup>(card, "deed", Place.Fill());
        kit.Icon(row.Deed, icon, Place.Around(56, 48), 62);
        kit.Text(row.Deed, name, Lettering.Heading with { Size = 26 }, Place.At(104, 16, 320, 34), TextAlignment.MiddleLeft);
        kit.Text(row.Deed, desc, Lettering.Note, Place.At(104, 54, 400, 26), TextAlignment.MiddleLeft);
        // The stamp is a child of the card, beside Deed and not inside it, so fading that
        // AlphaGroup leaves the stamp as it is.
        row.Stamp = kit.Picture(card, "icon/trophy_sticker", Place.Around(470, 46), 0.9f).Object;
        return row;
    }
}

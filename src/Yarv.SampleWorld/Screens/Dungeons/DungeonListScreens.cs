/*
 * Builds two lists of dungeons to choose from, one for the school and one for an entrance in the
 * field. Both make a scrolling column with Tickets and give the panel one ticket from Ticket as
 * the template for its entries. School splits its column into two sections with a label each and
 * sets a host behind a counter; Field keeps one plain column over a blurred background. Parts are
 * added from back to front, so the order of the calls decides what covers what.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Lists of dungeons: a box office with tickets, and the same tickets before an entrance in the field.</summary>
public static class DungeonListScreens
{
    const int Depth = 60;
    const float CounterTop = 276;
    const float ListTop = 322;

    /// <summary>The menu isn't covered, nor the card that stands out of it.</summary>
    const float MenuHeight = 136;

    /// <summary>Of how large people stand in talks.</summary>
    const float HostSize = 0.55f;

    public static PanelDungeonList School(Kit kit)
    {
        var panel = kit.Screen<PanelDungeonList>("PanelDungeonList");
        panel.Depth = Depth;
        kit.Ground(panel, "ui/sheet");
        kit.Picture(panel, "dungeon/office", Place.Top(0));
        panel.CharacterRoot = kit.Box(panel, "host", Place.At(404, 486));
        panel.CharacterRoot.LocalScale = new Vector3(HostSize, HostSize, 1);

        // Everything added to the front covers the host, so the counter hides the lower part of
        // the figure.
        var front = SchoolScreens.Front(kit, panel);
        kit.Picture(front, "dungeon/counter", Place.Top(CounterTop));
        // The sheet takes touches itself, so they don't fall through the gaps between tickets to
        // what lies behind.
        kit.Picture(front, "ui/sheet", Place.Fill(top: ListTop, bottom: MenuHeight)).HitTest = true;
        kit.Picture(front, "ui/ink_line", Place.Strip(ListTop - 3, 3));
        kit.Balloon(front, "どの とびらを\nひらきましょうか？", Place.At(60, 132, 232, 92), 200);

        var content = kit.Tickets(front, Place.Fill(0, ListTop + 2, 0, MenuHeight));
        panel.ItemTemplate = kit.Ticket(content);
        panel.EventDungeonRoot = Section(kit, content, "特別公演", "coral_short");
        // The section's whole object, so that label and padding vanish with the tickets when there
        // is no event.
        panel.EventSection = panel.EventDungeonRoot.Object;
        panel.NormalDungeonRoot = Section(kit, content, "いつもの公演", "teal_short");

        // Made last, so that the header lies over everything else in the front.
        panel.TitleTransform = kit.Box(front, "title", Place.Fill());
        kit.Header(panel.TitleTransform, "協力ダンジョン", "coop");
        return panel;
    }

    /// <summary>Before an entrance in the field.</summary>
    public static PanelEventDungeonList Field(Kit kit)
    {
        var panel = kit.Screen<PanelEventDungeonList>("PanelEventDungeonList");
        panel.Depth = Depth;
        panel.RenderBackGround = kit.Blurred(panel);
        kit.Shade(panel, 0.4f);
        kit.Tape(panel, "ダンジョン", Place.Top(60), "teal_long");
        panel.LimitTimer = kit.Limit(panel, Place.Top(128));
        panel.DungeonRoot = kit.Tickets(panel, Place.Fill(0, 176, 0, 130));
        panel.ItemTemplate = kit.Ticket(panel.DungeonRoot);
        kit.Button(panel, "もどる", Place.Bottom(36).Sized(260, 70), panel.OnClickClose, ButtonKind.Cancel);
        return panel;
    }

    /// <summary>
    /// Relies on kit.Column having put a ColumnLayout on its content; without one the next lines
    /// fail on null. The padding keeps the first and last tickets off the edges.
    /// </summary>
    static RectTransform Tickets(this Kit kit, Component parent, Place place)
    {
        var content = kit.Column(parent, place, 20).Content!;
        var column = content.Get<ColumnLayout>()!;
        (column.PaddingLeft, column.PaddingTop, column.PaddingBottom) = (24, 14, 24);
        return content;
    }

    static DungeonListItem Ticket(this Kit kit, Component parent)
    {
        const float width = DungeonPictures.TicketWidth, height = DungeonPictures.TicketHeight, stub = DungeonPictures.StubWidth;
        var ticket = kit.Make<DungeonListItem>(parent, "ticket", Place.Strip(0, height));
        // The column sets heights by this value, so it has to agree with the height of the strip
        // above.
        ticket.Add<LayoutElement>().PreferredHeight = height;
        kit.Picture(ticket, "dungeon/ticket", Place.At(0, 0));
        ticket.BannerImage = kit.Loaded(ticket, "dungeon/banner", Place.At(6, 6));
        ticket.DungeonName = kit.ShowName(ticket, 29, Place.At(18, 10, width - stub - 40, 40));
        ticket.DifficultyStars = kit.Difficulty(ticket, Place.At(16, height - 42), 0.96f);
        ticket.Limit = kit.Limit(ticket, Place.At(width - stub - 136, height - 45));
        kit.Sign(ticket, "next", Place.Around(width - stub / 2, height / 2), 46, Palette.Rgb(0xB08A55));
        // Covers the stub together with the "next" sign made before it, but only while the mark is
        // active; it starts hidden.
        ticket.MatchingIcon = kit.Recruiting(ticket, Place.At(width - stub, 0));
        ticket.QuestTargetIcon = kit.Icon(ticket, "mark_quest", Place.Around(width - 18, 16), 36).Object;
        ticket.NewIcon = kit.New(ticket, Place.Around(width - stub - 28, 6), 0.8f);
        ticket.Touchable(ticket.OnClick);
        return ticket;
    }

    /// <summary>
    /// A column inside the column: tickets are put into the section it returns, and the section
    /// into the list.
    /// </summary>
    static RectTransform Section(Kit kit, Component content, string name, string tape)
    {
        var section = kit.Make<ColumnLayout>(content, name, Place.Strip(0, 0));
        (section.Spacing, section.FillsWidth, section.PaddingTop) = (20, true, 54);
        // Lets the section grow with its tickets, since its own strip has no height.
        section.Add<SizeFitter>().Height = FitKind.Preferred;
        var label = kit.Box(section, "name", Place.Around(100, 24));
        // Without this the layout would stack the label like a ticket. It lies in the 54 kept free
        // by the top padding instead.
        label.Add<LayoutElement>().Ignored = true;
        kit.Tape(label, name, Place.Middle(), tape);
        return section.RectTransform();
    }

    /// <summary>
    /// Throws if the part has a transform of another kind, so it is only for parts of a screen.
    /// </summary>
    static RectTransform RectTransform(this Component part) => (RectTransform)part.Transform;
}

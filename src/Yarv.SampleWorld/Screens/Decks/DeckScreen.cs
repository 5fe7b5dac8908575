/*
 * Builds the party screen, the character button of its list and the small window of shortcuts.
 * Deck works in layers: the back of each place goes straight on the panel, while what takes the
 * finger goes into a front box with an order of its own, so the characters can appear between
 * them. Front, Parameter, AddNumber and AddList fill that front box and store their controls in
 * the panel or in the view of a place. What happens on a touch is left to the panel and the views,
 * to which the handlers are bound.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The player's parties: above the places of one, below everybody who could be there.</summary>
static class DeckScreen
{
    /// <summary>Above the party's stage, below the fitting room.</summary>
    const int Depth = 62;

    const float ListTop = 650;
    const int Columns = 5;
    const int Rows = 2;

    static readonly Lettering Caption = Lettering.Note with { Colour = Palette.Rgb(0xC9C0E6) };
    static readonly Lettering Value = new(20, 0.045f, Palette.White) { Spacing = 0.05f };
    static readonly string[] Values = ["HP", "SP", "攻撃", "防御"];

    public static PanelDeck Deck(Kit kit)
    {
        var panel = kit.Screen<PanelDeck>("PanelDeck");
        panel.Depth = Depth;
        kit.Ground(panel);        // seen where the stage couldn't be pictured
        panel.Backdrop = kit.Blurred(panel);
        // The list is filled at once, and backs and fronts are both made from it, so index i means
        // the same place in both.
        var places = Enumerable.Range(0, DeckMembers.Count).Select(static i => Place.At(16 + 186 * i, 128, DeckPictures.Width, DeckPictures.Height)).ToList();
        // ConvertAll runs immediately, so the backs are on the panel before the front box is
        // added.
        var backs = places.ConvertAll(place => Back(kit, panel, place));

        var front = kit.Box(panel, "front", Place.Fill());
        front.Above(PanelDeck.FrontOrder);
        panel.DeckCharacters = [.. places.Select((place, i) => Front(kit, panel, front, place, i))];
        // Pairs by index, which works because both sequences hold one entry per place. The fronts
        // must exist by now, as they are what keeps the references.
        foreach (var (place, back) in panel.DeckCharacters.Zip(backs))
            (place.BackGroundPlane, place.CharacterBackGround) = back;
        kit.RoundButton(front, "back", Place.At(21, 25), panel.OnClickReturn);
        AddNumber(kit, panel, front);
        AddList(kit, panel, front);
        // Made after the places, the buttons and the list, so it is the last child of the front
        // box.
        panel.ParentDragObject = kit.Box(front, "dragged", Place.Fill());
        return panel;
    }

    /// <summary>One of the player's characters in the list.</summary>
    public static DeckCharacterButton Character(Kit kit)
    {
        const float size = 100;
        var root = SceneObject.Template("DeckCharacterButton");
        // The name strip below starts at 92 and is 22 high, so it ends exactly at this height of
        // 114.
        root.MakeRect().SizeDelta = new(size, 114);
        var cell = root.Add<DeckCharacterButton>();
        var button = kit.Make<YarvButton>(cell, "button", Place.Fill());
        button.ResouceSoundName = Buttons.Click;
        button.Add<HitArea>();
        // The visible parts hang on this box rather than on the button, so the button can move or
        // scale its target without changing the area that is hit.
        var face = button.TargetTransform = kit.Box(button, "face", Place.Fill());
        button.OnClick.Bind(cell.OnClick);
        var icon = cell.CharacterIcon = kit.Make<CharacterIcon>(face, "character", Place.Fill());
        kit.AddFace(icon, Place.Around(size / 2, 46));
        icon.NameText = kit.Text(icon, "", Lettering.Note with { Colour = Palette.Ink }, Place.Strip(92, 22));
        cell.PartyNum = kit.PlaceInParty(face, Place.Around(size - 16, 14));
        // PlaceInParty returns the number's label. The mark is the label's parent, so switching it
        // takes the number along.
        cell.PartyMark = cell.PartyNum.Transform.Parent!.Object;
        return cell;
    }

    /// <summary>The ways from a character of the deck.</summary>
    public static PanelCharacterShortCut ShortCut(Kit kit)
    {
        var panel = kit.Screen<PanelCharacterShortCut>("PanelCharacterShortCut");
        panel.Depth = PanelDepths.Window;
        panel.BringToFront();
        kit.Shade(panel);
        // The shade stays on the panel and the dialog has a box of its own, so the panel can
        // handle the dialog apart from the shade.
        panel.DialogRoot = kit.Box(panel, "dialog", Place.Middle().Sized(460, 236));
        var card = kit.Card(panel.DialogRoot, Place.Fill());
        panel.CharacterIcon = kit.Make<CharacterIcon>(card, "face", Place.Around(74, 70), 96, 96);
        kit.AddFace(panel.CharacterIcon, Place.Middle());
        panel.CharacterName = kit.Text(card, "", Lettering.Heading, Place.Strip(26, 44, 140, 20), TextAlignment.MiddleLeft);
        panel.WeaponName = kit.Text(card, "", Lettering.Second, Place.Strip(74, 30, 140, 20), TextAlignment.MiddleLeft);
        kit.Button(card, "ステータス", Place.BottomLeft(20, 24).Sized(204, 74), panel.Status);
        kit.Button(card, "装備", Place.BottomRight(20, 24).Sized(204, 74), panel.Equip, ButtonKind.Main);
        kit.RoundButton(card, "close", Place.TopRight(-14, -14), panel.OnClickClose);
        return panel;
    }

    /// <summary>What lies behind the characters.</summary>
    static (Image Plane, RawImage Picture) Back(Kit kit, PanelDeck panel, Place place)
    {
        // Scales width and height alike, which keeps the proportions of the job picture.
        const float share = 0.55f;
        var back = kit.Box(panel, "place", place);
        kit.Picture(back, "deck/place", Place.Fill());
        var plane = kit.Picture(back, "deck/colour", Place.Fill());
        var picture = kit.Make<RawImage>(back, "picture", Place.Top(78).Sized(JobPictures.CardWidth * share, JobPictures.CardHeight * share));
        // The finger belongs to the front part of the place.
        picture.HitTest = false;
        kit.Picture(back, "deck/light", Place.Fill());
        return (plane, picture);
    }

    /// <summary>What lies before them, and takes the finger.</summary>
    static DeckCharacterView Front(Kit kit, PanelDeck panel, Component front, Place place, int number)
    {
        var view = kit.Make<DeckCharacterView>(front, $"place{number}", place);
        (view.PanelDeck, view.FrameIndex) = (panel, number);
        // Made before the member's parts, which include the handle, so that the handle lies over
        // it and can be grabbed.
        var tap = kit.Make<YarvButton>(view, "tap", Place.Fill());
        tap.ResouceSoundName = Buttons.Click;
        tap.OnClick.Bind(view.OnClickCharacter);
        view.Parameter = Parameter(kit, view);

        // Holds what moves when the member is pulled out. The tap area and the values hang on the
        // view instead and stay where they are.
        var member = kit.Box(view, "member", Place.Fill());
        view.CharacterRoot = kit.Box(member, "feet", Place.At(DeckPictures.Width / 2, DeckPictures.Feet));
        view.CharacterIcon = kit.Make<CharacterIcon>(member, "face", Place.Around(28, 28), 46, 46);
        kit.AddFace(view.CharacterIcon, Place.Middle());
        view.CharacterIcon.Transform.LocalScale = new(0.62f, 0.62f, 1);
        var handle = kit.Picture(member, "ui/pill_dark", Place.Around(DeckPictures.Width - 26, 40).Sized(36, 64));
        // A picture that has to be touched, as the remove control sits on it.
        handle.HitTest = true;
        // The sign glides from 10 to -10 in 0.9 seconds, rests there until 1.5 and returns by 1.6.
        // The first and last keys are equal, so the loop has no jump. The box around the sign
        // gives the movement a fixed middle.
        kit.Sign(kit.Box(handle, "way", Place.Middle()), "down", Place.Middle(), 24, Palette.White).Add<ClipPlayer>().Clips =
            [new Clip("pull me", 1.6f, loops: true).Move("", y: StageBuilder.Keys((0, 10), (0.9f, -10), (1.5f, -10), (1.6f, 10)))];
        view.RemoveButton = handle.Add<DeckEditDeckReMove>();
        view.RemoveButton.TargetRectTransform = member;
        // Binds the place's index along with the handler, so the panel knows which member to
        // remove.
        view.RemoveButton.RemoveFunc.Bind(panel.RemoveMember, number);
        // The first place is the leader's. Tape returns the label, so its parent is scaled to
        // shrink the ribbon and the text together.
        if (number == 0)
            kit.Tape(view, "リーダー", Place.Around(DeckPictures.Width / 2, -4), "coral_short").Transform.Parent!.LocalScale = new(0.7f, 0.7f, 1);
        return view;
    }

    static DeckCharacterParameter Parameter(Kit kit, Component area)
    {
        // With 122 kept from the lower edge and 10 left free below, the area is 112 high. The four
        // lines of 26 start at 5 and end at 109, so a fifth wouldn't fit.
        var parameter = kit.Make<DeckCharacterParameter>(area, "worth", Place.Fill(8, DeckPictures.Height - 122, 8, 10));
        // Takes the same area as the slate, so the panel needs both objects to show the hint for
        // an empty place or the values.
        parameter.BlankBG = kit.Text(parameter, "ここへ\nひっぱる", Lettering.Second, Place.Fill()).Object;
        var slate = kit.Box(parameter, "slate", Place.Fill());
        parameter.BgPlane = slate.Object;
        kit.Picture(slate, "ui/slate", Place.Fill());
        // The names are written once and not kept. The array holds the number labels, in the order
        // of Values.
        parameter.Values = [.. Values.Select((name, i) =>
        {
            kit.Text(slate, name, Caption, Place.At(10, 5 + 26 * i, 50, 26), TextAlignment.MiddleLeft);
            return kit.Text(slate, "", Value, Place.TopRight(10, 5 + 26 * i).Sized(80, 26), TextAlignment.MiddleRight);
        })];
        parameter.RankIcon = kit.Blank(slate, "rank", Place.TopRight(20, -22).Centred(), 44);
        return parameter;
    }

    static void AddNumber(Kit kit, PanelDeck panel, Component front)
    {
        // Holds the arrows as well as the card, so moving or hiding this root takes the whole
        // switcher along.
        var number = panel.PartyNumberRoot = kit.Box(front, "number", Place.Top(20).Sized(284, 66));
        var card = kit.Card(number, Place.Middle().Sized(150, 64));
        kit.Text(card, "デッキ", Lettering.Second, Place.At(18, 10, 66, 38), TextAlignment.MiddleLeft);
        panel.PartyNum = kit.Text(card, "", Lettering.Heading with { Size = 40 }, Place.TopRight(16, 6).Sized(40, 46));
        kit.RoundButton(number, "back", Place.Left(0), panel.BackDeckView, ButtonKind.Normal);
        kit.RoundButton(number, "next", Place.Right(0), panel.NextDeckView, ButtonKind.Normal);
    }

    static void AddList(Kit kit, PanelDeck panel, Component front)
    {
        var sheet = panel.FooterRoot = kit.Box(front, "characters", Place.Fill(0, ListTop));
        sheet.Add<ClipRect>();
        // Takes touches that miss the controls on the sheet, so they don't reach what lies
        // beneath.
        kit.Picture(sheet, "ui/sheet", Place.Bottom(0)).HitTest = true;
        kit.Picture(sheet, "ui/ink_line", Place.Strip(0, 3));
        panel.SortButton = kit.SmallButton(sheet, "", Place.At(18, 14, 172, 52), panel.OnClickSortButton, ButtonKind.Extra);
        kit.Sign(panel.SortButton.TargetTransform!, "sort", Place.Left(22).Centred().Moved(4, -3), 24, Palette.Ink);
        // Moves the text's left edge by 26 to make room for the sign.
        panel.SortButton.ButtonText!.RectTransform.OffsetMin += new System.Numerics.Vector2(26, 0);
        panel.CharacterNum = kit.Text(sheet, "", Lettering.Body, Place.At(206, 24, 80, 32), TextAlignment.MiddleLeft);
        panel.PageNum = kit.Text(sheet, "", Lettering.Body, Place.Around(446, 40).Sized(80, 30));
        // Five cells of 111 take 555 of the 576 in width, and two of 128 take 256 of the 266 in
        // height. A change to Rows or Columns needs new cell sizes. The cells are larger than the
        // 100 by 114 button, which leaves the gaps.
        var grid = panel.CharacterList = kit.PagingGrid(sheet, Place.At(0, 82, 576, 266), new(111, 128), Rows, Columns);
        // The arrows stand 82 to either side of the page number, whose centre is at 446.
        kit.PageArrows(grid, sheet, Place.Around(364, 40), Place.Around(528, 40), panel.OnClickPrevPage, panel.OnClickNextPage);
    }
}

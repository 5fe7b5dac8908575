/*
 * Extends Kit with the parts that the boss rush screens share: header, tabs, digits, emblems,
 * prizes and the season banner. Each method builds its part under the given parent and returns the
 * component that the caller stores or fills. They build on one another: Emblem uses Number for its
 * season count. Several hold fixed positions that the calling screens lay their own parts around,
 * so a change here has to be checked against those screens.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What several screens of the boss rush have in common.</summary>
static class RushParts
{
    /// <summary>The head of a full screen, with the way back.</summary>
    public static Label RushHeader(this Kit kit, Component panel, string title, System.Action onBack)
    {
        // The header takes hits, so that taps on it do not reach what lies beneath.
        kit.Picture(panel, "ui/header", Place.Top(0)).HitTest = true;
        kit.RoundButton(panel, "back", Place.Around(44, 37), onBack);
        return kit.Text(panel, title, Lettering.ScreenTitle with { Size = 34, Outline = Palette.Teal.Shade }, Place.At(84, 14, 330, 44), TextAlignment.MiddleLeft);
    }

    /// <summary>A number of pictures in a row, as wide as its digits.</summary>
    /// <param name="set">Of digits: "rank", "place" or "season_digit".</param>
    public static NumberImages Number(
        this Kit kit, Component parent, string set, int digits, Place place, float scale = 1, TextAlignment alignment = TextAlignment.MiddleCentre)
    {
        var row = kit.Make<RowLayout>(parent, "number", place);
        (row.SetsWidth, row.Alignment) = (true, alignment);
        var number = row.Add<NumberImages>();
        // The width of the 0 is used for each digit, so the number does not shift as its digits
        // change.
        var size = PictureBook.Get($"rush/{set}_0").Frame;
        // The pictures are made from left to right and then reversed, so Digits[0] is the
        // rightmost, the ones. With three digits, 427 has its 7 at index 0 and its 4 at index 2.
        number.Digits = [.. Enumerable.Range(0, digits).Select(_ =>
        {
            var digit = kit.Picture(row, $"rush/{set}_0", Place.Middle(), scale);
            digit.Add<LayoutElement>().PreferredWidth = size.Width * scale;
            return digit;
        }).Reverse()];
        // Each digit's sprite lies at the index of its own value, 0 to 9.
        number.Numbers = kit.All($"rush/{set}_", Enumerable.Range(0, 10).Select(static digit => $"{digit}"));
        return number;
    }

    /// <param name="size">Share of the drawing.</param>
    /// <param name="isButton">It can be tapped.</param>
    public static EmblemIcon Emblem(this Kit kit, Component parent, Place place, float size, bool isButton = false)
    {
        // The outer frame has the size as shown, which layouts can rely on, while the face inside
        // stays 100 by 120 and is scaled. At 0.86 the frame is 86 by 103.2, yet the season still
        // goes at 80, 96 in the face's own measure.
        var emblem = kit.Make<EmblemIcon>(parent, "emblem", place, 100 * size, 120 * size);
        var face = kit.Box(emblem, "face", Place.Middle(), 100, 120);
        face.LocalScale = new(size, size, 1);
        emblem.EmblemImage = kit.LoadedPicture<LoadAsyncImage>(face, Place.Fill());
        emblem.SeasonCount = kit.Number(kit.Box(face, "season", Place.Around(80, 96)), "season_digit", 2, Place.Middle().Sized(60, 30));
        // Without isButton the emblem gets no button, and its OnClick is not bound.
        if (!isButton)
            return emblem;
        var button = emblem.Button = emblem.Add<YarvButton>();
        (button.ResouceSoundName, button.TargetTransform) = (Buttons.Click, face);
        button.OnClick.Bind(emblem.OnClick);
        return emblem;
    }

    /// <summary>A thing on its paper, with how many there are.</summary>
    public static RewardItem Prize(this Kit kit, Component parent, Place place, float size = 84)
    {
        var prize = kit.Make<RewardItem>(parent, "prize", place, size, size);
        // The paper has scale 1 at size 92. A prize of 76 gets about 0.83, and its picture is 0.72
        // * 76, or 54.7 wide.
        kit.Picture(prize, "ui/item_plain", Place.Middle(), size / 92);
        prize.ItemImage = kit.Make<RawImage>(prize, "picture", Place.Middle(), size * 0.72f, size * 0.72f);
        prize.ItemImage.HitTest = false;
        prize.ItemCount = kit.Text(prize, "", Lettering.Count, Place.BottomRight(7, 3), TextAlignment.MiddleRight);
        return prize;
    }

    /// <summary>Two or three dividers over a sheet that fills the rest of the screen.</summary>
    public static RewardTab[] RushTabs(this Kit kit, Component panel, float width, params (string Name, System.Action OnClick)[] tabs)
    {
        // The upper edge of the sheet. The line ends on it and the tabs start 56 above, at 118.
        // The lists of the calling screens start at 178 by their own numbers, so they must move
        // along with this.
        const float top = 174;
        kit.Picture(panel, "ui/shade", Place.Fill(0, top)).Colour = Palette.Paper.ToColor();
        kit.Picture(panel, "ui/ink_line", Place.Strip(top - 3, 3));
        var strip = kit.TabStrip(panel, Place.At(18, top - 56), width, [.. tabs.Select(static tab => ("", tab.Name))]);
        // Pairs each made tab with the entry it came from, so the result keeps the caller's order.
        // The spread runs this once, which matters because it binds handlers and adds components.
        return [.. strip.Zip(tabs, static (parts, tab) =>
        {
            parts.Button.OnClick.Bind(tab.OnClick);
            var made = parts.Button.Add<RewardTab>();
            (made.DeselectRoot, made.SelectRoot) = (parts.Plain, parts.Chosen);
            return made;
        })];
    }

    /// <summary>Until when the season lasts.</summary>
    public static Label RushEnd(this Kit kit, Component panel) =>
        kit.Text(panel, "", Lettering.Second, Place.TopRight(18, 88).Sized(240, 28), TextAlignment.MiddleRight);

    /// <summary>
    /// Takes 190 in height from y on; the season's end passes 60 and so has it end at 250, above
    /// the card at 276.
    /// </summary>
    public static RushTitle RushBanner(this Kit kit, Component parent, float y)
    {
        var title = kit.Make<RushTitle>(parent, "title", Place.Strip(y, 190));
        var banner = kit.Picture(title, "rush/banner", Place.Around(288, 100));
        var name = kit.Text(banner, Dungeons.RushName, Lettering.ScreenTitle with { Size = 54, Colour = Palette.Yuzu, OutlineWidth = 6 }, Place.Middle(0, 0).Sized(460, 70));
        // The name is a child of the banner, so its own angle of 1.5 comes on top of the banner's,
        // 3 in all.
        banner.Transform.LocalAngles = name.Transform.LocalAngles = new(0, 0, 1.5f);
        title.TitleImage = kit.LoadedPicture<LoadAsyncImage>(title, Place.Around(122, 34).Sized(178, 46));
        kit.Text(title.TitleImage, "シーズン", Lettering.Body with { Size = 21, Colour = Palette.White }, Place.At(18, 6, 96, 32));
        var rules = kit.Picture(title, "rush/switch", Place.Around(288, 166).Sized(208, 38));
        title.SubText = kit.Text(rules, "", Lettering.Body with { Size = 22 }, Place.Fill(10, 0, 10));
        return title;
    }
}

using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Pictures of things, and rows and marks that go with them.</summary>
public static class Items
{
    /// <summary>Sides of the frames' pictures; other sizes are scaled from the large one.</summary>
    const float FrameSize = 92;
    const float SmallFrameSize = 58;

    /// <summary>An item in its frame.</summary>
    /// <param name="ground">Its element, "plain", or "off".</param>
    /// <param name="size">Of the frame without marks; 92 is the usual one, 58 that of rows.</param>
    public static ItemParts Item(this Kit kit, Component parent, string icon, Place place, string ground = "plain", float size = FrameSize)
    {
        var frame = kit.Box(parent, icon, place, size, size);
        var scale = size / FrameSize;
        var chosen = kit.Picture(frame, "ui/item_chosen", Place.Middle(), scale);
        chosen.Object.Active = false;
        var paper = size == SmallFrameSize
            ? kit.Picture(frame, $"ui/item_small_{ground}", Place.Middle())
            : kit.Picture(frame, $"ui/item_{ground}", Place.Middle(), scale);
        var picture = kit.Icon(frame, icon, Place.Middle(), size * 0.68f);
        if (ground == "off")
            picture.Colour = Palette.OffLine.ToColor();
        if (ground is not ("plain" or "off"))
            kit.Icon(frame, ground, Place.Around(size * 0.14f, size * 0.14f), size * 0.3f);
        return new ItemParts(frame, paper, picture, chosen);
    }

    /// <summary>How many there are, at the lower right.</summary>
    public static Label Count(this Kit kit, ItemParts item, string count) =>
        kit.Text(item.Root, count, Lettering.Count, Place.BottomRight(7, 3), TextAlignment.MiddleRight);

    /// <summary>Stars on the lower edge: silver up to two, gold from three on.</summary>
    public static List<Image> Stars(this Kit kit, Component parent, int count, float step = 16.5f)
    {
        var stars = new List<Image>();
        for (var i = 0; i < count; i++)
            stars.Add(kit.Picture(parent, count > 2 ? "ui/star_gold" : "ui/star_silver", Place.Bottom(-1).Centred().Moved((i - (count - 1) / 2f) * step, 0), 0.93f));
        return stars;
    }

    /// <summary>A number on a red pill that grows with it. Red ones tell of news.</summary>
    public static Label Badge(this Kit kit, Component parent, string text, Place place, string picture = "ui/badge")
    {
        var badge = kit.Box(parent, "badge", place, 30, 30);
        var fitter = badge.Add<SizeFitter>();
        fitter.Width = FitKind.Preferred;
        var row = badge.Add<RowLayout>();
        (row.SetsWidth, row.FillsHeight, row.PaddingLeft, row.PaddingRight, row.Alignment) = (true, true, 8, 8, TextAlignment.MiddleCentre);
        kit.Picture(badge, picture, Place.Fill()).Add<LayoutElement>().Ignored = true;
        var label = kit.Text(badge, text, new Lettering(20, 0.067f, Palette.White), Place.Middle());
        label.Add<LayoutElement>().SmallestWidth = 14;
        return label;
    }

    /// <summary>Somebody's place in the party.</summary>
    public static Label PlaceInParty(this Kit kit, Component parent, Place place) => kit.Badge(parent, "1", place, "ui/badge_place");

    /// <summary>Tells on something that there is too little of it.</summary>
    public static SceneObject Lack(this Kit kit, Component parent, string text, Place place)
    {
        var badge = kit.Picture(parent, "ui/badge", place);
        kit.Text(badge, text, Lettering.Note with { Colour = Palette.White }, Place.Fill(4, 0, 4, 2));
        return badge.Object;
    }

    /// <summary>A badge that is there only while there is something to count.</summary>
    public static NumIcon Number(this Kit kit, Component parent, Place place)
    {
        var text = kit.Badge(parent, "", place);
        var number = text.Transform.Parent!.Add<NumIcon>();
        number.NumText = text;
        return number;
    }

    /// <summary>A mark that pulses.</summary>
    public static Image New(this Kit kit, Component parent, Place place, float scale = 0.74f)
    {
        var mark = kit.Picture(parent, "ui/new", place, scale);
        mark.Add<IconTweener>();
        return mark;
    }

    /// <summary>A row of a list: a thing on the left, two lines of text, a price on the right.</summary>
    public static RowParts Row(this Kit kit, Component parent, string icon, string title, string note, string price, Place place)
    {
        var row = kit.Sheet(parent, "ui/row", place);
        var chosen = kit.Picture(row, "ui/row_chosen", Place.Fill());
        chosen.Object.Active = false;

        // Pictures come before texts, so that a list of rows is drawn in a few calls.
        var item = kit.Item(row, icon, Place.Around(44, 39), size: SmallFrameSize);
        var priceLabel = kit.Price(row, price, Place.Right(15));
        return new RowParts(
            row,
            chosen,
            item,
            kit.Text(row, title, Lettering.Body, Place.Strip(11, 28, 89, 125), TextAlignment.MiddleLeft),
            kit.Text(row, note, Lettering.Second, Place.Strip(43, 24, 89, 125), TextAlignment.MiddleLeft),
            priceLabel);
    }

    /// <summary>What is given, and above it what for.</summary>
    public static RewardItemUI Reward(this Kit kit, Component parent, Place place)
    {
        var sheet = kit.Picture(parent, "ui/row", place.Sized(160, 176));
        var reward = sheet.Add<RewardItemUI>();
        reward.RewardId = kit.Text(sheet, "", Lettering.Note, Place.Strip(8, 24, 8, 8));
        var item = kit.Item(sheet, "star", Place.Top(38));
        (reward.Icon, reward.ItemNunber) = (item.Icon, kit.Count(item, ""));
        reward.ItemName = kit.Text(sheet, "", Lettering.Note with { Colour = Palette.Ink }, Place.Strip(142, 24, 8, 8));
        return reward;
    }

    /// <summary>A coin and what something costs.</summary>
    public static Label Price(this Kit kit, Component parent, string price, Place place)
    {
        var box = kit.Box(parent, "price", place, 104, 32);
        kit.Icon(box, "coin", Place.Left(0), 32);
        return kit.Text(box, price, Lettering.Price, Place.Fill(36), TextAlignment.MiddleRight);
    }
}

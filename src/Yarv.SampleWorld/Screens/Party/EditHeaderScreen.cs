/*
 * Builds the header of the equipment screen as two sheets over nearly the same area: a slate
 * (BattleRoot) and a paper sheet (FashionRoot). The slate holds three stacked pages, with status
 * values, four skill rows and equipment names, and a small button bound to the header's page
 * change. The paper sheet has a column for each of three places. Header must call AddValues before
 * AddNames, because both write TechniqueNames.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What the character is worth, on a slate; what is seen of him, on paper.</summary>
static class EditHeaderScreen
{
    static readonly Lettering Value = new(34, 0.067f, Palette.White) { Spacing = 0.04f };
    static readonly Lettering Caption = Lettering.Note with { Colour = Palette.Rgb(0xC9C0E6) };
    static readonly Lettering Name = new(22, 0.045f, Palette.White);
    /// <summary>
    /// Captions and status.Values are both made from this list, so they stay paired by index.
    /// </summary>
    static readonly (string Name, MessageKey Key)[] Values =
    [
        ("HP", MessageKey.BLANK), ("SP", MessageKey.BLANK), ("こうげき", MessageKey.ATTACK), ("まもり", MessageKey.DEFENSE),
    ];
    /// <summary>
    /// The order here sets the index in EquipNames, GradeLevels and AvatarEquipNames alike.
    /// </summary>
    static readonly (string Icon, string Name)[] Places = [("sword", "武器"), ("yellow_hat", "頭"), ("uniform", "体")];

    public static EditHeader Header(Kit kit, Component parent, Place place)
    {
        var header = kit.Make<EditHeader>(parent, "header", place);
        var slate = kit.Card(header, Place.Fill(), "ui/card_board");
        kit.Picture(slate, "ui/slate", Place.Fill(5, 5, 5, 10));
        header.BattleRoot = slate.Object;
        // ToArray makes the boxes once; a lazy sequence would build new pages each time it was
        // read below.
        var pages = Enumerable.Range(0, 3).Select(_ => kit.Box(slate, "page", Place.Fill(14, 8, 14, 13))).ToArray();
        header.Pages = [.. pages.Select(static page => page.Object)];
        AddValues(kit, header, pages[0]);
        header.SkillViews = [.. Enumerable.Range(0, 4).Select(i => Skill(kit, pages[1], i))];
        AddNames(kit, header, pages[2]);
        header.PageName = kit.SmallButton(slate, "", Place.TopRight(12, 10).Sized(118, 46), header.OnClickChangeHeader).ButtonText!;
        header.PageName.Size = header.PageName.LargestSize = 18;

        var paper = kit.Card(header, Place.Fill(bottom: 26));
        header.FashionRoot = paper.Object;
        // Columns begin at 10, 188 and 366; the text of the last one ends at 366 + 48 + 129 = 543.
        header.AvatarEquipNames = [.. Places.Select((one, i) => Look(kit, paper, one.Icon, one.Name, 10 + 178 * i))];
        return header;
    }

    static void AddValues(Kit kit, EditHeader header, Component page)
    {
        var status = header.Status = page.Add<EditStatusView>();
        page.Add<TextReplacer>().Settings = [.. Values.Select((value, i) => new TextReplaceOption
        {
            TextObject = kit.Text(page, value.Name, Caption, Place.At(98 * i, 6, 94, 22)),
            Key = value.Key,
        })];
        status.Values = [.. Values.Select((_, i) => kit.Text(page, "", Value, Place.At(98 * i, 28, 94, 38)))];
        status.ElementColors = CharacterColours.Elements;
        var elements = kit.Make<RowLayout>(page, "elements", Place.At(2, 76, 300, 28));
        (elements.Spacing, elements.SetsWidth, elements.Alignment) = (8, true, TextAlignment.MiddleLeft);
        // Makes three pairs in one row: even places are element names at size 18, odd ones their
        // values at 20. ToList matters, since the two Where calls each read the sequence and would
        // otherwise create new labels.
        var texts = Enumerable.Range(0, 6).Select(i => kit.Text(elements, "", Name with { Size = i % 2 == 0 ? 18 : 20 }, Place.Middle())).ToList();
        status.ElementNames = [.. texts.Where(static (_, i) => i % 2 == 0)];
        foreach (var name in status.ElementNames)
            name.Add<GradationColor>();
        status.ElementValues = [.. texts.Where(static (_, i) => i % 2 == 1)];
        kit.Text(page, "奥義", Caption, Place.At(306, 78, 56, 24), TextAlignment.MiddleLeft);
        header.TechniqueNames = [kit.Text(page, "", Name, Place.At(364, 76, 152, 28), TextAlignment.MiddleLeft)];
    }

    static ItemDetailParameter Skill(Kit kit, Component page, int number)
    {
        // Two columns and two rows: number 3 gives x = 202 and y = 4 + 50 = 54.
        var box = kit.Box(page, "row", Place.At(number % 2 * 202, 4 + number / 2 * 50, 194, 44));
        var row = RecipePanes.NarrowRow(kit, box);
        Place.Fill().Apply((RectTransform)row.Transform, default);
        return row;
    }

    static void AddNames(Kit kit, EditHeader header, Component page)
    {
        header.EquipNames = [.. Places.Select((one, i) => Line(one.Icon, i))];
        header.GradeLevels = [.. Places.Select((_, i) => kit.Upgrade(page, Place.At(330, 2 + 35 * i)))];
        // Appends a second label to the one AddValues made, so the technique can be named on the
        // first and the last page. If AddValues ran later, its assignment would drop this label.
        header.TechniqueNames = [.. header.TechniqueNames, kit.Text(page, "", Name, Place.At(396, 72, 122, 30))];

        Label Line(string icon, int number)
        {
            kit.Icon(page, icon, Place.Around(18, 17 + 35 * number), 30);
            return kit.Text(page, "", Name, Place.At(42, 2 + 35 * number, 280, 30), TextAlignment.MiddleLeft);
        }
    }

    static Label Look(Kit kit, Component paper, string icon, string name, float x)
    {
        kit.Icon(paper, icon, Place.Around(x + 22, 50), 42);
        kit.Text(paper, name, Lettering.Note, Place.At(x + 48, 22, 106, 22), TextAlignment.MiddleLeft);
        return kit.Text(paper, "", Lettering.Body, Place.At(x + 48, 48, 129, 30), TextAlignment.MiddleLeft);
    }
}

using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What the board and the sheets of quests share.</summary>
static class QuestParts
{
    /// <summary>Side of a portrait's picture at its full size.</summary>
    const float PortraitSize = 106;

    /// <summary>By <see cref="QuestLooks"/>.</summary>
    static readonly string[] Goals = ["craft", "enemy", "other"];

    /// <summary>By <see cref="QuestIconType"/>.</summary>
    static readonly string[] Icons = ["enemy", "craft", "person", "ask"];

    public static Sprite[] QuestIcons(this Kit kit) => [.. Icons.Select(icon => kit.Sprites[$"quest/goal_{icon}"])];

    public static Sprite[] GoalSprites(this Kit kit) => [.. Goals.Select(goal => kit.Sprites[$"quest/goal_{goal}"])];

    /// <summary>A strip of the tape of one kind of quests.</summary>
    public static (Image Tape, Label Text) QuestTape(this Kit kit, Component parent, string text, Place place, float scale = 1)
    {
        var tape = kit.Picture(parent, QuestPaper.All[0].Tape, place, scale);
        var label = kit.Text(tape, text, Lettering.Button with { Size = 24, Spacing = 0 }, Place.Fill(18, 4, 18, 4));
        label.Transform.LocalAngles = new(0, 0, 2);
        return (tape, label);
    }

    /// <summary>The face of who gives the quest, in a ring.</summary>
    public static QuestGiver QuestGiver(this Kit kit, Component parent, Place place, float size)
    {
        var scale = size / PortraitSize;
        var giver = kit.Make<QuestGiver>(parent, "giver", place, size, size);
        giver.Back = kit.Picture(giver, "quest/disc", Place.Middle(), scale);
        giver.Face = kit.Make<RawImage>(giver, "face", Place.Middle(), 112 * scale, 112 * scale);
        (giver.Face.HitTest, giver.Face.Enabled) = (false, false);
        kit.Picture(giver, "ui/face_ring", Place.Middle(), scale);
        giver.Colors = new QuestCharaIconBackColorSetting
        {
            Name = "QuestCharaIconBackColorSetting", ColorSettings = [.. QuestPaper.All.Select(static paper => paper.Tone.Light.ToColor())],
        };
        return giver;
    }

    /// <summary>A sheet with its quest's kind on tape, who gives it, and its name.</summary>
    public static QuestHead QuestHead(this Kit kit, Component parent, Place place)
    {
        var first = QuestPaper.All[0];
        var sheet = kit.Sheet(parent, first.Sheet, place);
        var head = sheet.Add<QuestHead>();
        head.Frame = sheet.Object.Get<Image>(Scope.Children)!;
        head.FrameSprites = [.. QuestPaper.All.Select(paper => kit.Sprites[paper.Sheet])];
        (head.Tape, head.Kind) = kit.QuestTape(sheet, "", Place.Around(148, 6));
        head.TapeSprites = [.. QuestPaper.All.Select(paper => kit.Sprites[paper.Tape])];
        head.Giver = kit.QuestGiver(sheet, Place.Around(82, 102), 106);
        head.QuestName = kit.Text(sheet, "", Lettering.Heading, Place.Strip(60, 40, 150, 30), TextAlignment.MiddleLeft);
        return head;
    }

    /// <summary>A label that sticks out of a sheet's left edge.</summary>
    public static void Ribbon(this Kit kit, Component sheet, string text, float y, string colour = "teal")
    {
        var tone = colour == "teal" ? Palette.Teal : Palette.Coral;
        var ribbon = kit.Picture(sheet, $"quest/ribbon_{colour}", Place.At(11, y).Sized(text.Length * 22 + 34, 32));
        kit.Text(ribbon, text, (Lettering.Body with { Size = 22 }).On(tone), Place.Fill(12, 0, 14), TextAlignment.MiddleLeft);
    }
}

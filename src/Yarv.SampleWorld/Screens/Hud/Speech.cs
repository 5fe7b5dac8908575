using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What people of the field say, and the sign that they have something to say.</summary>
public static class Speech
{
    /// <summary>Between a balloon's edge and the tip of its tail.</summary>
    const float Tail = 26;

    static readonly Vector2 AboveHead = new(0.5f, 0);
    static readonly Vector2 HangingDown = new(0.5f, 1);

    /// <summary>A line over the head of somebody, letter by letter.</summary>
    public static EventMessageBalloon Spoken(Kit kit)
    {
        var balloon = kit.Part<EventMessageBalloon>("EventMessageBalloon", Place.Middle().On(AboveHead), 0, 60 + Tail);
        balloon.BgTransform = Paper(kit, balloon, Place.Bottom(Tail));
        balloon.EdgeTransform = Tip(kit, balloon);
        balloon.MessageText = Text(kit, balloon.BgTransform);
        balloon.NextImage = Next(kit, balloon.BgTransform, 0.2f);
        return balloon;
    }

    /// <summary>A text anywhere on the screen, which may do without its paper.</summary>
    public static EventMessageCustomBalloon Told(Kit kit)
    {
        var balloon = kit.Part<EventMessageCustomBalloon>("EventMessageCustomBalloon", Place.Middle(), 0, 60);
        balloon.BgTransform = Paper(kit, balloon, Place.Middle());
        balloon.EdgeTransform = Tip(kit, balloon.BgTransform, 0);       // goes with the last line
        balloon.EdgeTransform.Add<LayoutElement>().Ignored = true;
        balloon.MessageText = Text(kit, balloon.BgTransform);
        balloon.NextImage = Next(kit, balloon.BgTransform, 0.5f);
        return balloon;
    }

    /// <summary>Somebody wants to talk. A tap on it begins the talk.</summary>
    public static NPCQuestBalloon Sign(Kit kit)
    {
        const float lift = Tail + 16;
        var sign = kit.Part<NPCQuestBalloon>("NPCQuestBalloon", Place.Middle().On(AboveHead), 62, 54 + lift);
        sign.BalloonImage = kit.Picture(sign, "ui/balloon", Place.Bottom(lift).Sized(62, 54));
        kit.Picture(sign.BalloonImage, "ui/balloon_tip", Place.Bottom(-24), 0.6f);
        kit.Icon(sign.BalloonImage, "chat", Place.Middle(), 36);
        sign.BalloonImage.HitTest = true;
        var button = sign.BalloonImage.Add<YarvButton>();
        button.TargetTransform = sign.BalloonImage.RectTransform;
        button.OnClick.Bind(sign.OnClick);
        return sign;
    }

    /// <summary>A few words that stay over somebody.</summary>
    public static NPCFukidashiBalloon Words(Kit kit)
    {
        var balloon = kit.Part<NPCFukidashiBalloon>("NPCFukidashiBalloon", Place.Middle().On(AboveHead), 0, 60 + Tail);
        var paper = Paper(kit, balloon, Place.Bottom(Tail));
        Tip(kit, balloon);
        balloon.Message = kit.Text(paper, "", Lettering.Body, Place.Middle());
        return balloon;
    }

    /// <summary>As large as what is written on it.</summary>
    static RectTransform Paper(Kit kit, Component balloon, Place place)
    {
        var paper = kit.Picture(balloon, "ui/balloon", place.Sized(80, 60));
        var row = paper.Add<RowLayout>();
        (row.SetsWidth, row.SetsHeight, row.Alignment) = (true, true, TextAlignment.MiddleCentre);
        (row.PaddingLeft, row.PaddingRight, row.PaddingTop, row.PaddingBottom) = (26, 26, 20, 24);
        var fitter = paper.Add<SizeFitter>();
        (fitter.Width, fitter.Height) = (FitKind.Preferred, FitKind.Preferred);
        return paper.RectTransform;
    }

    /// <summary>Hangs from the paper's lower edge, and turns there.</summary>
    /// <param name="edge">Its height.</param>
    static RectTransform Tip(Kit kit, Component balloon, float edge = Tail) =>
        kit.Picture(balloon, "ui/balloon_tip", Place.Bottom(edge + 4).On(HangingDown)).RectTransform;

    static YarvText Text(Kit kit, Component paper)
    {
        var text = kit.RichText(paper, "", Lettering.Body, Place.Middle());
        text.IsAutoFitting = true;
        text.LineSpacing = 1.4f;
        text.Add<LayoutElement>();
        return text;
    }

    /// <summary>Hangs at the lower edge until a tap leads on.</summary>
    /// <param name="hopTime">Seconds for each way.</param>
    public static Image Next(Kit kit, Component paper, float hopTime)
    {
        var sign = kit.Sign(paper, "down", Place.BottomRight(14, 8), 22, Palette.Coral);
        sign.Add<LayoutElement>().Ignored = true;
        sign.Add<NextMark>().HopTime = hopTime;
        return sign;
    }
}

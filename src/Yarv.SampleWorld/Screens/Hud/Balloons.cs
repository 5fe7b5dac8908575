/*
 * Makes the balloons and signs that appear over people and things in the field. Each public method
 * builds one part, fills in the fields that its component works with and returns it, with texts
 * still empty where they change. Most are built from the kit's interface parts, while Collecting
 * uses sprites in the world. Message, Bite and Action stand on their lower centre, so they grow
 * upwards from the point they are placed at.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What is said and done over people in the field.</summary>
public static class Balloons
{
    /// <summary>Between a balloon's edge and the tip of its tail.</summary>
    const float Tail = 26;

    /// <summary>A balloon as wide as its text; stamps lie over it.</summary>
    public static MessageBalloon Message(Kit kit)
    {
        // The height is the paper's 60 and the tail's 26, and the origin is at the tail's tip.
        var balloon = kit.Part<MessageBalloon>("MessageBalloon", Place.Middle().On(new Vector2(0.5f, 0)), 0, 60 + Tail);
        var paper = balloon.Paper = kit.Box(balloon, "paper", Place.Bottom(Tail), 60, 56);
        // Together with the fitter this makes the paper follow its text: a text 100 wide gives 20
        // + 100 + 20 = 140.
        var row = paper.Add<RowLayout>();
        (row.SetsWidth, row.SetsHeight, row.FillsHeight, row.Alignment) = (true, true, true, TextAlignment.MiddleCentre);
        (row.PaddingLeft, row.PaddingRight, row.PaddingTop, row.PaddingBottom) = (20, 20, 10, 14);
        var fitter = paper.Add<SizeFitter>();
        (fitter.Width, fitter.Height) = (FitKind.Preferred, FitKind.Preferred);
        // Ignored by the row, so it fills the paper behind the text instead of standing beside it
        // and widening it.
        kit.Picture(paper, "ui/balloon", Place.Fill()).Add<LayoutElement>().Ignored = true;
        balloon.Tail = kit.Picture(paper, "ui/balloon_tip", Place.Bottom(-40)).RectTransform;
        // Left out of the row for the same reason.
        balloon.Tail.Add<LayoutElement>().Ignored = true;
        balloon.MessageText = kit.Text(paper, "", Lettering.Body, Place.Middle());
        // Gives the balloon a hold on the room that the row grants the text.
        balloon.TextRoom = balloon.MessageText.Add<LayoutElement>();
        // A child of the balloon and not of the paper, so its 150 does not stretch the paper.
        balloon.MessageStamp = kit.Blank(balloon, "stamp", Place.Bottom(Tail), 150);
        return balloon;
    }

    /// <summary>Tells when to tap for a fish, and when to go on tapping. Which one it is shows only when it is caught.</summary>
    public static FishingHitIcon Bite(Kit kit)
    {
        var balloon = kit.Part<FishingHitIcon>("FishingHitIcon", Place.Middle().On(new Vector2(0.5f, 0)), 164, 186);
        // Both calls fill the same space and are active at first; as separate objects they can be
        // switched one by one.
        balloon.TapText = Call("fishing/bite", "タップ！");
        balloon.RendaText = Call("fishing/pull", "連打！");
        // Made after the calls, so the fish lies over either of them.
        balloon.Fish = kit.Picture(balloon, "fishing/guest", Place.Top(44)).RectTransform;
        return balloon;

        SceneObject Call(string picture, string text)
        {
            // The shown text is the object's name too.
            var call = kit.Box(balloon, text, Place.Fill());
            kit.Picture(call, picture, Place.Middle());
            kit.Text(call, text, Lettering.ScreenTitle, Place.Middle(0, 28));
            return call.Object;
        }
    }

    /// <summary>With which weapons something can be collected.</summary>
    public static CollectionObjectBalloon Collecting()
    {
        var balloon = SceneObject.Template("CollectionObjectBalloon").Add<CollectionObjectBalloon>();
        (balloon.BalloonPosition, balloon.Offset) = (BalloonBase.PositionType.World, Vector3.UnitY);
        balloon.Add<SpriteRenderer>().Sprite = PaperSprites.Get(PictureBook.Get("ui/medal_ground"));
        // Has no sprite yet; the weapon decides it.
        balloon.WeaponIcon = new SceneObject("icon", balloon.Transform).Add<SpriteRenderer>();
        // Moved slightly off the medal's plane, so the two do not compete for the same depth.
        balloon.WeaponIcon.Transform.LocalPosition = new Vector3(0, 0, -0.01f);
        return balloon;
    }

    /// <summary>How long something stays used up.</summary>
    public static CollectionItemRepopTime RepopTime(Kit kit)
    {
        // Without a size of its own: the text spreads from the middle.
        var label = kit.Part<CollectionItemRepopTime>("CollectionItemRepopTime", Place.Middle(), 0, 0);
        label.Text = kit.Text(label, "", HudParts.Free with { Size = 22 }, Place.Middle());
        return label;
    }

    /// <summary>A ring that fills while something is done, around a sign for it.</summary>
    public static ActionBalloon Action(Kit kit)
    {
        const float size = 76;
        var balloon = kit.Part<ActionBalloon>("ActionBalloon", Place.Middle().On(new Vector2(0.5f, 0)), size, size);
        balloon.MyCanvasGroup = balloon.Add<AlphaGroup>();
        kit.Picture(balloon, "ui/medal_ground", Place.Middle(), 2);
        // Two equal rings lie on each other. This one is the trough, and the next fills round over
        // it from 0.
        balloon.GaugeBG = kit.Picture(balloon, "pad/ring", Place.Middle(), 0.74f);
        balloon.GaugeBG.Colour = Palette.Trough.ToColor();
        balloon.Gauge = kit.Picture(balloon, "pad/ring", Place.Middle(), 0.74f);
        (balloon.Gauge.Colour, balloon.Gauge.Fill, balloon.Gauge.FillAmount) = (Palette.Yuzu.ToColor(), FillKind.Radial, 0);
        balloon.SymbolFood = Sign("onigiri");
        balloon.SymbolMining = Sign("craft");
        balloon.SymbolHarvesting = Sign("glove");
        balloon.SymbolFishing = Sign("fishing");
        balloon.CancelButton = kit.RoundButton(balloon, "close", Place.TopRight(-34, -24), balloon.OnClickCancel, ButtonKind.Delete);
        // Hidden until the action can be cancelled.
        balloon.CancelButton.Object.Active = false;
        return balloon;

        Image Sign(string name)
        {
            var sign = kit.Icon(balloon, name, Place.Middle(), 42);
            // The four signs share one spot, so they start hidden; two at once would overlap.
            sign.Object.Active = false;
            return sign;
        }
    }
}

/*
 * Assembles the talk panel from back to front: tap surface, blurred ground, pictures, people,
 * front board with ruler and log, balloon, and the tabs for skipping and automatic play. Creation
 * order alone does not settle who covers whom, because people carry sorting orders of their own,
 * so parts that must stay before them go through InFront. Build calls the helpers in turn and
 * hands their results to PanelTalk. HasRoomFor needs no panel and checks a text against the same
 * measures the balloon is built with.
 */
using System;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The stage on which talks are told.</summary>
public static class TalkScreen
{
    /// <summary>Upper edge of the front board.</summary>
    const float Front = 548;

    /// <summary>
    /// The text is 60 narrower than the balloon, which leaves 30 free on either side. A balloon 200
    /// high that starts at 390 ends at 590, so it overlaps the front board's edge at 548.
    /// </summary>
    const float BalloonTop = 390, BalloonWidth = 520, SpeechWidth = 460;

    /// <summary>In a balloon. A fourth one would hide behind the speaker's name.</summary>
    const int MostLines = 3;

    /// <summary>Drawings are 544 high, and reach a little below the front board.</summary>
    const float DrawingScale = 1.03f;

    /// <summary>Above the people, whose orders end at 50.</summary>
    const int BeforePeople = 60;

    /// <summary>
    /// HasRoomFor measures with this size and Balloon writes with it, so a new size changes the
    /// check and the picture together.
    /// </summary>
    static readonly Lettering Speech = new(29, 0.045f, Palette.Ink);
    static readonly Lettering Speaker = new Lettering(23, 0.067f, Palette.White) { Outline = Palette.Teal.Shade, OutlineWidth = 2 };

    /// <summary>Whether a text stands in its balloon as it is written. A line that breaks once more would hide behind the speaker's name.</summary>
    public static bool HasRoomFor(string text, Font font) =>
        text.Split('\n') is { Length: <= MostLines } lines && lines.All(line => font.Width(line, Speech.Size) <= SpeechWidth);

    public static PanelTalk Build(Kit kit)
    {
        var panel = kit.Screen<PanelTalk>("PanelTalk");
        panel.Depth = PanelDepths.Tale;
        // Made first and thus lowest: it gets the taps that nothing above catches. A picture added
        // over it must have its hit test off, or taps on that picture no longer arrive here.
        kit.Make<HitArea>(panel, "tap", Place.Fill());
        panel.Ground = kit.Blurred(panel);
        panel.Ground.Picture.HitTest = false;       // taps are for the surface below
        AddPictures(kit, panel);
        panel.CharacterRoot = kit.Box(panel, "people", Place.Middle(0, 277));

        // The board reaches from its upper edge to the foot of a screen 1024 high, so it is 1024 -
        // 548 = 476 high.
        panel.BottomMenuRectTransform = InFront(kit.Box(panel, "front", Place.Foot(1024 - Front)));
        kit.Picture(panel.BottomMenuRectTransform, "talk/front", Place.Fill());
        panel.TalkProgressBar = Ruler(kit, panel.BottomMenuRectTransform);
        panel.TalkMessageScrollRect = Log(kit, panel.BottomMenuRectTransform);

        panel.TalkMessageRoot = kit.Make<AlphaGroup>(panel, "line", Place.Top(BalloonTop).Sized(BalloonWidth, 200));
        InFront(panel.TalkMessageRoot.Object.MakeRect());
        panel.TalkBalloon = Balloon(kit, panel.TalkMessageRoot);
        AddTabs(kit, panel);
        return panel;
    }

    /// <summary>People cover everything that has no order of its own.</summary>
    static RectTransform InFront(RectTransform part)
    {
        // The order counts only because the canvas has one of its own; without that the part would
        // sort with the rest of the panel, behind the people.
        var canvas = part.Add<Canvas>();
        canvas.Object.Layer = LayerID.UI;
        (canvas.OwnOrder, canvas.SortingLayerId, canvas.Order) = (true, SortingLayerID.UI, BeforePeople);
        return part;
    }

    /// <summary>
    /// The order of creation is the order of layers: scenery, a dark veil over it, three pictures,
    /// and last the drawing, which also goes before the people.
    /// </summary>
    static void AddPictures(Kit kit, PanelTalk panel)
    {
        panel.ScreenBg = Texture("scenery", panel);
        // A new material for each panel, so that values set on it stay with this panel.
        panel.ScreenBgMaterial = new Material(StageShaders.Interface) { Name = "scenery" };
        panel.ViewTextureBG = kit.Make<Image>(panel, "dark", Place.Fill());
        (panel.ViewTextureBG.Colour, panel.ViewTextureBG.HitTest) = (Palette.Ink.ToColor().Faded(0.6f), false);
        panel.ViewTextures = [.. Enumerable.Range(0, 3).Select(i => Texture($"picture {i}", panel))];
        // Centred in the space above the front board: that space ends at 548, so its middle is
        // 274, which is 238 above the screen's middle at 512.
        panel.ScreenFgRoot = kit.Make<AlphaGroup>(panel, "before", Place.Middle(0, Front / 2 - 512));
        // Scaled, a drawing is 544 * 1.03 = 560 high and ends near 554, about 6 below the board's
        // edge, so no gap opens between them.
        InFront(panel.ScreenFgRoot.Object.MakeRect()).LocalScale = new Vector3(DrawingScale);
        panel.ScreenFg = Texture("drawing", panel.ScreenFgRoot);

        RawImage Texture(string name, Component parent)
        {
            var image = kit.Make<RawImage>(parent, name, Place.Middle());
            image.HitTest = false;
            return image;
        }
    }

    static ScrollView Log(Kit kit, RectTransform front)
    {
        var log = kit.ScrollView(front, Place.Fill(20, 36));
        // Switched off while the reference still leads to it; then the reference is dropped, so
        // the view has no bar left to handle.
        log.VerticalBar!.Object.Active = false;
        log.VerticalBar = null;
        log.Viewport!.OffsetMax = Vector2.Zero;     // the bar's room too, or the widest balloons were cut
        return log;
    }

    static TalkProgressBar Ruler(Kit kit, RectTransform front)
    {
        var ruler = kit.Picture(front, "talk/ruler", Place.BottomLeft(12, 12));
        var bar = ruler.Add<TalkProgressBar>();
        // A child of the ruler, so it moves along with it.
        bar.ProgressImage = kit.Picture(ruler, "talk/ruler_passed", Place.BottomLeft(4, 8).Sized(TalkPictures.RulerWidth, 12.5f));
        return bar;
    }

    static TalkBalloon Balloon(Kit kit, Component parent)
    {
        var root = kit.Make<AlphaGroup>(parent, "balloon", Place.Top(0).Sized(BalloonWidth, 200));
        // Anchor and pivot both sit in the middle of the upper edge, so a change of height moves
        // only the lower edge and the name above stays where it is.
        var rect = root.Object.MakeRect();
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.AnchoredPosition) = (new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), Vector2.Zero);
        var balloon = root.Add<TalkBalloon>();
        // The papers fill the same area one upon the other, one for each way of speaking, and come
        // before the text so that it lies over them.
        balloon.TalkBalloonNormal = Paper("talk/balloon", hasTip: true);
        balloon.TalkBalloonShout = Paper("talk/shout", hasTip: true);
        balloon.TalkBalloonWhisp = Paper("talk/whisper", hasTip: true);
        balloon.TalkBalloonNarration = Paper("talk/narration", hasTip: false);

        balloon.MessageText = kit.RichText(root, "", Speech, Place.Top(21).Sized(SpeechWidth, 150), TextAlignment.MiddleCentre);
        balloon.MessageText.LineSpacing = 1.42f;
        balloon.NextImage = kit.Picture(root, "talk/next", Place.Bottom(-4));
        // Comes last, so that the name lies over paper and text.
        AddName(kit, balloon);
        return balloon;

        // The part's name is the picture's path without its first five characters, "talk/", so a
        // path must start with a folder of that length. Bg and BgShort are two separate images of
        // one picture.
        TalkBalloonBG Paper(string picture, bool hasTip)
        {
            var ground = kit.Make<TalkBalloonBG>(root, picture[5..], Place.Fill());
            // Tips are made before the paper, which therefore covers their inner ends. Narration
            // has no tips, and its three spike fields stay unset.
            if (hasTip)
                (ground.SpikeLeft, ground.SpikeCenter, ground.SpikeRight) = (Tip("left", -150), Tip("middle", 0), Tip("right", 150));
            (ground.Bg, ground.BgShort) = (kit.Picture(ground, picture, Place.Fill()), kit.Picture(ground, picture, Place.Fill()));
            return ground;

            Image Tip(string side, float x)
            {
                var tip = kit.Picture(ground, $"talk/tip_{side}", Place.Top(-54));
                tip.RectTransform.AnchoredPosition += new Vector2(x, 0);
                return tip;
            }
        }
    }

    /// <summary>With the speaker's face at its outer end.</summary>
    static void AddName(Kit kit, TalkBalloon balloon)
    {
        const float width = 172, face = 54;
        balloon.TalkerNameRoot = kit.Box(balloon, "speaker", Place.Top(-8).Sized(width, 40));
        kit.Picture(balloon.TalkerNameRoot, "talk/name", Place.Fill());
        balloon.TalkerNameText = kit.Text(balloon.TalkerNameRoot, "", Speaker, Place.Fill(36, 2, 36, 4));
        // Left first, then right. The centres lie 80 from the middle, so a face covers 53 to 107
        // and sticks out 21 beyond the label's edge at 86. The text is inset by 36 and ends at 50,
        // clear of both faces.
        balloon.CharacterIconLR = [Face(-width / 2 + 6), Face(width / 2 - 6)];

        RawImage Face(float x)
        {
            var icon = kit.Make<RawImage>(balloon.TalkerNameRoot, "face", Place.Middle(x).Sized(face, face));
            icon.HitTest = false;
            return icon;
        }
    }

    /// <summary>They stick out of the screen's edges.</summary>
    static void AddTabs(Kit kit, PanelTalk panel)
    {
        panel.SkipButton = Tab("スキップ", isRight: true, panel.Reset, ButtonKind.Cancel);
        panel.AutoButton = Tab("オート", isRight: false, panel.OnAutoButtonClick, ButtonKind.Extra);
        panel.AutoButtonOff = kit.Box(panel.AutoButton, "off", Place.Fill()).Object;
        // The negative inset reaches 45 further left, as far as the paper of a left tab does.
        panel.AutoButtonOn = kit.OnPaper(panel.AutoButton, Place.Fill(-45));

        YarvButton Tab(string text, bool isRight, Action onClick, ButtonKind kind)
        {
            var place = isRight ? Place.TopRight(0, 20) : Place.At(0, 20);
            var tab = kit.SmallButton(panel, text, place.Sized(102, 56), onClick, kind);
            // Only the paper grows, by 45 beyond the screen's edge. The button keeps its width of
            // 102, so its text stays centred in the part that can be seen.
            var paper = tab.ButtonBg!.RectTransform;
            if (isRight)
                paper.OffsetMax += new Vector2(45, 0);
            else
                paper.OffsetMin -= new Vector2(45, 0);
            (tab.ButtonText!.Size, tab.ButtonText.Fits, tab.ButtonText.Wraps) = (20, false, false);
            InFront(tab.Object.MakeRect());
            return tab;
        }
    }
}

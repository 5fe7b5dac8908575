/*
 * Builds the board that lists destinations, with a dungeon and an event heading on one card. Build
 * lays a blurred ground and a tap surface below, then the card with its two frames, the message
 * for an empty list, the column and the closing button. Row and Banner each make one inactive
 * pattern inside the column, which the panel holds as templates for its entries. Title makes a
 * frame whose light the panel can reach through PanelFrame.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The board that tells where one can travel for events.</summary>
public static class EventBoardScreen
{
    /// <summary>
    /// Used for the strip and for the layout's preferred height, which must agree.
    /// </summary>
    const float BannerHeight = 112;

    public static PanelEventListBoard Build(Kit kit)
    {
        var panel = kit.Screen<PanelEventListBoard>(nameof(PanelEventListBoard));
        panel.Depth = PanelDepths.Phone + 3;
        panel.RenderBackGround = kit.Blurred(panel);
        (panel.RenderBackGround.WithScreens, panel.RenderBackGround.Picture.Colour) = (true, Color.White.Faded(0));
        // Lies below the board but over all else, so taps beside the card end here instead of
        // reaching the screen behind.
        kit.Make<HitArea>(panel, "ground", Place.Fill());

        var board = panel.BoardRoot = kit.Box(panel, "board", Place.Fill());
        var card = kit.Card(board, Place.Middle().Sized(516, 640));
        // Both frames fill the same card, so only one should be seen at a time. Index 0 is the
        // dungeons' and 1 the events'.
        panel.FrameList = [Title(kit, card, "ダンジョンへ", "violet", Palette.Violet), Title(kit, card, "イベントへ", "coral", Palette.Coral)];
        panel.NoEventMessageRoot = kit.Paragraph(card, "いま 行ける場所は\nありません。", Lettering.Body, Place.Middle().Sized(360, 80), TextAlignment.MiddleCentre).Object;
        var list = kit.Column(card, Place.Fill(30, 60, 16, 36), 22);
        list.Content!.Get<ColumnLayout>()!.PaddingTop = 6;
        panel.EventTitleItemTemplate = Row(kit, list.Content!);
        panel.ListItemTemplate = Banner(kit, list.Content!);
        kit.Button(board, "とじる", Place.Bottom(90).Sized(240, 70), panel.OnTouchClose, ButtonKind.Cancel);
        return panel;
    }

    static PanelFrame Title(Kit kit, Component card, string text, string tape, Tone tone)
    {
        var frame = kit.Box(card, text, Place.Fill());
        var window = kit.Box(frame, "window", Place.Fill(3, 20, 3, 12));
        // Cuts the light off at the window's edges wherever it is moved. The tape hangs from the
        // frame instead, so it may stick out.
        window.Add<ClipRect>();
        var light = kit.Make<GradationImage>(window, "light", Place.Middle().Sized(516, 260));
        (light.FillDirection, light.HitTest) = (GradationImage.Direction.Vertical, false);
        // The colour is the same throughout; only the alphas change, from 0 to 0.4 and back, which
        // makes a soft band without hard edges.
        light.GradientSetting.Colors = [new(0, tone.Light.ToColor()), new(0.5f, tone.Light.ToColor()), new(1, tone.Light.ToColor())];
        light.GradientSetting.Alphas = [new(0, 0), new(0.5f, 0.4f), new(1, 0)];
        kit.Tape(frame, text, Place.Around(170, 6), tape);
        return new PanelFrame { Root = frame.Object, BgGradationLight = light.RectTransform };
    }

    static EventTitleRow Row(Kit kit, Component list)
    {
        var row = kit.Make<EventTitleRow>(list, "title", Place.Strip(0, 34));
        row.Add<LayoutElement>().PreferredHeight = 34;
        // The right inset of 160 keeps a long title off the timer, which takes 150 + 6 = 156
        // there.
        row.Title = kit.Text(row, "", Lettering.Heading with { Size = 26 }, Place.Fill(6, 0, 160), TextAlignment.MiddleLeft);
        row.Timer = kit.Make<LimitTimer>(row, "time", Place.Right(6).Sized(150, 30));
        row.Timer.TargetText = kit.Text(row.Timer, "", Lettering.Body, Place.Fill(), TextAlignment.MiddleRight);
        // Inactive, so the pattern itself neither shows nor takes up room in the column.
        row.Object.Active = false;
        return row;
    }

    static EventTravelBanner Banner(Kit kit, Component list)
    {
        var banner = kit.Make<EventTravelBanner>(list, "way", Place.Strip(0, BannerHeight));
        banner.Add<LayoutElement>().PreferredHeight = BannerHeight;
        var button = kit.Make<YarvButton>(banner, "touch", Place.Fill());
        button.ResouceSoundName = Buttons.Click;
        // Picture and plate hang from this face and not from the button, so whatever moves or
        // scales the face takes them along while the touch area stays.
        button.TargetTransform = kit.Box(button, "face", Place.Fill());
        button.OnClick.Bind(banner.OnClick);
        // Negative insets let the picture stand out by 4 and 12, 128 high in all. Of the column's
        // spacing of 22, that leaves 6 between two pictures.
        banner.Picture = kit.LoadedPicture<LoadAsyncImage>(button.TargetTransform, Place.Fill(0, -4, 0, -12));
        var plate = kit.Picture(button.TargetTransform, "ui/pill_dark", Place.BottomRight(14, 12).Sized(300, 36));
        banner.StopName = kit.Text(plate, "", Lettering.Body with { Colour = Palette.White }, Place.Fill(14, 0, 14));
        banner.Object.Active = false;
        return banner;
    }
}

/*
 * Builds what a fallen player sees: the menu with time limit, hints and choice of character, and
 * two dialogs that ask before he gives up. The menu comes with its parts in place, and the panel
 * is given the objects it has to switch, such as the hints and the row of buttons. Both dialogs
 * end in the same pair of buttons, made by Answers. DeathPenalty lays itself out as a column, so
 * there the order in which things are added is also their order on the paper.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What a fallen player may do, and the questions before he gives up.</summary>
public static class FallenScreens
{
    /// <summary>
    /// Three cells of 124 take 372 of the 400 that the card leaves between its margins.
    /// </summary>
    const int PartyColumns = 3;

    /// <summary>Below the points of a boss rush, also while those make room for a boss, and below the line of news.</summary>
    const float Top = 418;

    /// <summary>The middle stays free: one sees who comes to help.</summary>
    public static PanelResurrection Menu(Kit kit)
    {
        var panel = kit.Screen<PanelResurrection>("PanelResurrection");
        // One step below the drawers, which is where the chat that can be opened from here puts
        // itself.
        panel.Depth = PanelDepths.Drawers - 1;
        // Covers the whole panel but starts disabled and takes no hits, so until the panel enables
        // it, nothing of it shows.
        panel.Capture = kit.Make<RawImage>(panel, "fall", Place.Fill());
        (panel.Capture.HitTest, panel.Capture.Enabled) = (false, false);
        kit.Tape(panel, "ばたんきゅう", Place.Top(Top), "coral");
        AddTimeLimit(kit, panel);
        // The three hints share one strip at 418 + 122 = 540, just below the time limit, which
        // ends at 418 + 68 + 44 = 530. They would cover one another, so the panel should show one
        // at a time.
        panel.HelpHint = AddHint("なかまがそばにいると、立ち上がれます");
        panel.AllFallenHint = AddHint("みんな ばたんきゅう。一人 起きれば、助けられます");
        panel.AbsentFriendHint = AddHint("なかまの もどりを 待っています");

        // One box for the three buttons, so that the panel can hide them together when the card
        // for choosing a character needs the same place at the foot.
        var buttons = panel.BottomItems = kit.Box(panel, "buttons", Place.Foot(170));
        kit.Button(buttons, "あきらめる", Place.BottomLeft(20, 36).Sized(196, 70), panel.OnClickGiveUp, ButtonKind.Cancel);
        kit.Sticker(buttons, "chat", Place.Bottom(38).Sized(74, 68), panel.OnClickChat);
        kit.Button(buttons, "復活する", Place.BottomRight(20, 36).Sized(196, 70), panel.OnClickResurrection, ButtonKind.Main, "up");
        AddParty(kit, panel);
        return panel;

        SceneObject AddHint(string text) =>
            kit.Text(panel, text, HudParts.Free with { Size = 20 }, Place.Strip(Top + 122, 30, 20, 20)).Object;
    }

    public static PanelRetireDialog Retire(Kit kit)
    {
        var panel = kit.Screen<PanelRetireDialog>("PanelRetireDialog");
        panel.Depth = PanelDepths.Window;
        panel.Shade = kit.Shade(panel, 0);
        var window = kit.Dialog(panel, "リタイア", "", 338);
        (panel.DialogRoot, panel.RetireDesc) = (window.Window, window.Message);
        // The fixed words and the number are two labels in a row that takes its widths from them.
        // They stay centred together however long the number gets.
        var limit = kit.Make<RowLayout>(window.Window, "helps", Place.Strip(190, 30, 20, 20));
        (limit.SetsWidth, limit.FillsHeight, limit.Alignment) = (true, true, TextAlignment.MiddleCentre);
        kit.Text(limit, "なかまの助けで、", Lettering.Second, Place.Middle());        // those for gems are counted apart
        panel.RemainRecoveryText = kit.Text(limit, "", Lettering.Second, Place.Middle());
        panel.RecoveryLimitMessageRoot = limit.Object;
        Answers(kit, window.Window, "やめる", panel.OnClickRetireButton, panel.OnClickCancelButton);
        return panel;
    }

    public static PanelDeathPenaltyDialog DeathPenalty(Kit kit)
    {
        var panel = kit.Screen<PanelDeathPenaltyDialog>("PanelDeathPenaltyDialog");
        panel.Depth = PanelDepths.Window;
        panel.Shade = kit.Shade(panel, 0);
        // Starts without height. The fitter adds up 44 + 26 + 214 + 70 for the contents, 3 * 16
        // for the gaps and 56 + 30 for the padding, which makes 488.
        var window = panel.DialogRoot = kit.Sheet(panel, "ui/dialog", Place.Middle().Sized(496, 0));
        var column = window.Add<ColumnLayout>();
        (column.PaddingLeft, column.PaddingTop, column.PaddingRight, column.PaddingBottom) = (26, 56, 26, 30);
        (column.Spacing, column.FillsWidth) = (16, true);
        window.Add<SizeFitter>().Height = FitKind.Preferred;
        // Marks what the sheet itself has brought along, so that the column passes over it. This
        // must run before the texts are added, or they would be ignored as well and lose their
        // places.
        foreach (var paper in window.Children)
            paper.Object.Add<LayoutElement>().Ignored = true;
        kit.Tape(kit.Ignored(window, Place.Around(150, 4)), "あきらめる", Place.Middle(), "coral");

        kit.Text(window, "ほんとうに、あきらめますか？", Lettering.Dialog with { Size = 28 }, Place.Strip(0, 44));
        panel.DescReward = kit.Text(window, "ここで手に入れたものは、なくなります。", Lettering.Second, Place.Strip(0, 26));
        panel.RewardView = kit.Rewards(window, Place.Strip(0, 214), scale: 0.82f);
        var answers = kit.Box(window, "answers", Place.Strip(0, 70));
        // The margins are 0 because the box already lies within the padding of the column. It is
        // 496 - 52 = 444 wide, so two buttons of 212 leave 20 between them.
        Answers(kit, answers, "はい", panel.OnClickYesButton, panel.OnClickCancelButton, 0, 0);
        return panel;
    }

    static void AddTimeLimit(Kit kit, PanelResurrection panel)
    {
        var time = kit.Frame(panel, "ui/pill_dark", Place.Top(Top + 68).Sized(170, 44));
        kit.Sign(time, "clock", Place.Left(28).Centred(), 28, Palette.White);
        // TimeDisplay sits on the frame and writes into the label, while the panel keeps the
        // frame's object to show or hide the whole sign.
        panel.TimeLimit = time.Add<TimeDisplay>();
        panel.TimeLimit.TimeText = kit.Text(time, "", Lettering.Heading with { Colour = Palette.White }, Place.Fill(46, 0, 14));
        panel.TimeLimitRoot = time.Object;
    }

    static void AddParty(Kit kit, PanelResurrection panel)
    {
        var card = panel.CharaSelectPanel = kit.Card(panel, Place.Bottom(30).Sized(440, 208));
        kit.Tape(card, "だれにする？", Place.Around(140, 4));
        kit.RoundButton(card, "close", Place.TopRight(-8, -24), panel.OnClickCloseCharacterSelect);
        var party = panel.CharaSelectButtonRoot = kit.Box(card, "party", Place.Fill(20, 44, 20, 20));
        party.Grid(new Vector2(124, 130), PartyColumns);
        // The template belongs to the card and not to the party box, so the grid there counts the
        // copies alone.
        var button = panel.CharaSelectButton = kit.Make<CharacterChangeButton>(card, "character", Place.At(0, 0), 124, 130);
        var press = button.Add<YarvButton>();
        (press.TargetTransform, press.ResouceSoundName) = (press.RectTransform, Buttons.Click);
        kit.AddFace(button, Place.Middle(0, -12));
        // Relies on AddFace having just made a child called "face", and sets its scale back to one
        // for this larger button.
        button.Find("face")!.Transform.LocalScale = Vector3.One;
        // The gauges are 12 high and stand at 14 and 0 from the bottom, which leaves 2 between
        // them.
        button.HpGauge = kit.Bar(button, "leaf", Place.Bottom(14).Sized(90, 12));
        button.SpGauge = kit.Bar(button, "sky", Place.Bottom(0).Sized(90, 12));
        button.BonusRoot = kit.Box(button, "gifts", Place.Top(0));
    }

    /// <summary>
    /// The way back is on the left in both dialogs, and the step that cannot be undone is marked as
    /// Delete. The default margins are those for a whole window.
    /// </summary>
    static void Answers(Kit kit, Component window, string yes, System.Action onYes, System.Action onNo, float margin = 26, float bottom = 30)
    {
        kit.Button(window, "もどる", Place.BottomLeft(margin, bottom).Sized(212, 70), onNo, ButtonKind.Cancel);
        kit.Button(window, yes, Place.BottomRight(margin, bottom).Sized(212, 70), onYes, ButtonKind.Delete);
    }

    /// <summary>A rectangle that a column passes over.</summary>
    static RectTransform Ignored(this Kit kit, Component column, Place place)
    {
        // The box itself is skipped by the column, and what hangs in it can be placed freely.
        var box = kit.Box(column, "free", place);
        box.Add<LayoutElement>().Ignored = true;
        return box;
    }
}

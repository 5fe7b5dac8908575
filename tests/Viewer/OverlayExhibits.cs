/*
 * Puts the overlays of the field on show, each with sample content that keeps it busy without a
 * player. An exhibit builds its panels with the kit, hands them to CommonExhibits.StartUI under
 * the names they are registered by, adds a SampleField with figures, and then drives the UIManager
 * by timers, taps or a coroutine. Panels that are registered must be complete by the end of the
 * StartUI callback. The private helpers at the end build balloons, name views and drawers, and
 * Fight plays the battle.
 */
using System.Collections;
using Engine;
using Yarv;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>What lies over the field while the player is there.</summary>
static class OverlayExhibits
{
    /// <summary>
    /// The id of the wave event. The master row in WaveBattle and the messages from Fight both use
    /// it, so that they name the same event.
    /// </summary>
    const int Waves = 1;

    static readonly string[] logos = ["wave_startui", "wave_start_bossui", "wave_clearui", "battle_completeui"];

    /// <summary>Three who talk without hiding each other.</summary>
    public static void Balloons(Stage stage)
    {
        var ui = CommonExhibits.StartUI(stage);
        var field = new SampleField(stage);
        field.AddFigure("title/sota", 110, 830);
        field.AddFigure("title/hinata", 270, 850);
        field.AddFigure("title/snail", 430, 840, 120);
        var layer = stage.Kit.Make<Canvas>(stage.Canvas, "balloons", Place.Fill());
        // The last number is where the tip sits along the balloon's lower edge, so each can point
        // at its speaker although the boxes stand apart.
        SpeechBalloon[] balloons = [Balloon(stage.Kit, layer, 120, 600, 80), Balloon(stage.Kit, layer, 270, 610, 95), Balloon(stage.Kit, layer, 420, 690, 100)];
        string[] talk = ["消しゴムは？", "机の下かな", "からの中だよ", "ほんとう？", "かえして！", "やだ"];
        var line = 0;
        // Each balloon is listed and gets its first words here, which leaves line at 3 for the
        // timer to go on from.
        foreach (var balloon in balloons)
        {
            ui.AddActiveEventMessageBalloonList(balloon);
            balloon.Words.Text = talk[line++];
        }

        ui.Every(1.5, 1.5, () =>
        {
            // The speaker and the words come from the same value of line, which moves on only in
            // the next statement. At 3, balloon 0 says talk[3], and at 6 it is back at talk[0].
            // With six lines and three balloons, each speaker keeps to the same two lines.
            var speaker = balloons[line % balloons.Length];
            speaker.Words.Text = talk[line++ % talk.Length];
            ui.UpdateActiveEventMessageBalloonList(speaker);
        });
    }

    /// <summary>Numbers over whoever is tapped, and by themselves.</summary>
    public static void Hits(Stage stage)
    {
        var kit = stage.Kit;
        var panel = kit.Screen<NumberPanel>("PanelLabelDamage");
        panel.Number = kit.Text(panel, "", Lettering.Damage, Place.Middle().Sized(200, 70));
        // This label is only the pattern that NumberPanel copies. It stays inactive so that it
        // isn't seen itself, and each copy is switched on.
        panel.Number.Object.Active = false;
        var ui = CommonExhibits.StartUI(stage, content => content.Add("PanelLabelDamage", panel));
        ui.CreatePanelDamageLabel();

        var field = new SampleField(stage);
        HitFigure[] targets = [new(field.AddFigure("title/crow", 190, 600), 100), new(field.AddFigure("title/snail", 380, 840), 110)];
        foreach (var target in targets)
            kit.Make<YarvButton>(target.Figure, "hit", Place.Fill()).OnClick.Add(() => Hit(target));
        var hits = 0;
        // The timer takes the targets in turn and goes through the same Hit as a tap does, so both
        // ways show the same numbers.
        ui.Every(0.5, 0.7, () => Hit(targets[hits++ % targets.Length]));

        void Hit(HitFigure target) => ui.InstantiateLabelDamage<Label>(target, label => label.Text = $"{Engine.Random.Int(20, 200)}");
    }

    /// <summary>Two waves, and the slow moment at their end.</summary>
    public static void WaveBattle(Stage stage)
    {
        var kit = stage.Kit;
        var panel = kit.Screen<WavePanel>("PanelWaveEvent");
        panel.Depth = 30;
        var card = kit.Card(panel, Place.Top(28).Sized(300, 108));
        panel.Wave = kit.Tape(card, "", Place.Around(150, 4), "coral_long");
        panel.Remain = kit.Text(card, "", Lettering.Heading, Place.Fill(16, 34, 16, 14));
        var ui = CommonExhibits.StartUI(stage, content =>
        {
            content.Add("BattleEvent/PanelWaveEvent", panel);
            // Each logo is added under a bundle name and an asset name that AssetPath derives from
            // it, so a new logo needs only its name in the array.
            foreach (var logo in logos)
                content.Add(AssetPath.Logo.GetAssetBundleName(logo), AssetPath.Logo.GetAssetName(logo), kit.Logo(logo));
        });
        SoundManager.CreateObject();
        TimeManager.CreateObject();
        // Fight's messages carry just an id and a phase number. The title and the two waves, the
        // second with a boss, stand in this row, so it is set before Fight runs.
        MasterDataManager.I.MasterWaveEvents.Set([new() { Id = Waves, Title = "ウェーブ", Waves = [new(), new() { IsBoss = true }] }]);
        var field = new SampleField(stage);
        field.AddFigure("title/sota", 150, 830);
        field.AddFigure("title/hinata", 420, 850);
        ui.Run(Fight(ui));
    }

    /// <summary>A new friend and a new recipe, one after the other.</summary>
    public static void Unlocks(Stage stage)
    {
        var kit = stage.Kit;
        var panel = kit.Screen<UnlockPanel>("PanelUnlockCharacter");
        panel.Depth = 80;
        kit.Make<Image>(panel, "backdrop", Place.Fill()).Colour = Palette.Ink.Base.ToColor().Faded(0.5f);
        panel.Card = kit.Sheet(panel, "ui/dialog", Place.Middle().Sized(480, 420));
        kit.Tape(panel.Card, "NEW", Place.Around(150, 4), "yuzu");
        panel.Character = kit.Figure(panel.Card, "title/hinata", Place.At(240, 280)).Object;
        panel.Recipe = kit.Picture(panel.Card, "icon/recipe", Place.Around(240, 170), 1.8f).Object;
        panel.News = kit.Text(panel.Card, "", Lettering.Dialog, Place.Strip(310, 44, 26, 26));
        // The button fills the whole panel, so a tap anywhere leaves it, not only one on the card.
        kit.Make<YarvButton>(panel, "tap", Place.Fill()).OnClick.Bind(panel.Leave);
        var ui = CommonExhibits.StartUI(stage, content => content.Add("PanelUnlockCharacter", panel));
        _ = new SampleField(stage);
        ShowCharacter();

        // Each panel gets the opening of the other as its callback, and the recipe's callback is
        // this function again, so the two take turns without end.
        void ShowCharacter() => ui.OpenPanelUnlockCharacter([2], null, () => ui.OpenPanelUnlockRecipe([1], null, ShowCharacter));
    }

    /// <summary>The name of the place, and what the player opens at the lower edge.</summary>
    public static void Panels(Stage stage)
    {
        var kit = stage.Kit;
        var ui = CommonExhibits.StartUI(stage, content =>
        {
            content.Add("FieldName", NameView(kit));
            content.Add("PanelFood", Drawer(kit, "フード", "onigiri", "milk", "noodle_bread"));
            content.Add("PanelChat", Drawer(kit, "チャット", "chat"));
        });
        var field = new SampleField(stage);
        field.AddFigure("title/sota", 290, 840);
        ui.CreateFieldNameView("放課後の草原", "学校のうら");
        // The name goes by itself after a while. The map sticker below destroys the view before it
        // makes another, so a tap while the name still shows doesn't leave two.
        ui.After(3, ui.DestroyFieldNameView);
        // The chat panel is closed as soon as it has been made, so that only the food drawer is
        // open at the start. The sticker opens it later.
        ui.CreateChatPanel().OnComplete(() => ui.PanelChat?.CloseImmediate());
        kit.Sticker(field.Root, "onigiri", Place.Around(60, 80)).OnClick.Add(() => ui.OpenFoodPanel());
        kit.Sticker(field.Root, "chat", Place.Around(150, 80)).OnClick.Add(() => ui.PanelChat?.Open());
        kit.Sticker(field.Root, "map", Place.Around(240, 80)).OnClick.Add(() =>
        {
            ui.DestroyFieldNameView();
            ui.CreateFieldNameView("放課後の草原", "学校のうら");
        });
        ui.OpenFoodPanel();
    }

    /// <summary>A talk that a tap may end.</summary>
    public static void Skip(Stage stage)
    {
        var ui = CommonExhibits.StartUI(stage);
        var field = new SampleField(stage);
        field.AddFigure("title/hinata", 290, 850);
        var words = Balloon(stage.Kit, field.Root, 290, 630, 95).Words;
        words.Text = "むかしむかし…";
        var talk = new TapEvent { OnSkipped = () => words.Text = "もうおわり？" };
        // The talk is made the current event before the dialog component is added, so the
        // component finds it there from the start.
        ISkippableEvent.Current = talk;
        new SceneObject("skip").Add<EnabledSkipDialog>();
        stage.Kit.Make<YarvButton>(field.Root, "tap", Place.Fill()).OnClick.Add(talk.Tap);
        // The first tap comes by itself, through the same method as the player's, so the exhibit
        // shows something without being touched.
        ui.After(0.5, talk.Tap);
    }

    static SpeechBalloon Balloon(Kit kit, Component parent, float x, float y, float tip)
    {
        var box = kit.Make<SpeechBalloon>(parent, "speech", Place.At(x, y), 190, 60);
        // With the pivot in the middle of the lower edge, x and y name the point where the balloon
        // stands, and its height reaches upward from there.
        box.MyRectTransform.Pivot = new(0.5f, 0);
        box.Words = kit.Balloon(box, "", Place.Fill(), tip);
        return box;
    }

    static NamePanel NameView(Kit kit)
    {
        var panel = kit.Screen<NamePanel>("FieldName");
        panel.FieldName = kit.Text(panel, "", Lettering.ScreenTitle, Place.Strip(250, 50));
        // The copy made by "with" changes colour and outline for this label alone and leaves
        // Lettering.Body as it was.
        panel.UnderName = kit.Text(panel, "", Lettering.Body with { Colour = Palette.White, Outline = Palette.Ink }, Place.Strip(300, 34));
        return panel;
    }

    static DrawerPanel Drawer(Kit kit, string title, params string[] icons)
    {
        // The title serves as the screen's name and as the words on the tape. The name under which
        // the panel is found is given by the caller in content.Add.
        var panel = kit.Screen<DrawerPanel>(title);
        panel.Depth = 40;
        panel.Drawer = kit.Card(panel, Place.Bottom(0).Sized(536, 200));
        kit.Tape(panel.Drawer, title, Place.Around(140, 4));
        // Icons stand 120 apart from 100 on, so three of them are at 100, 220 and 340 of a card
        // 536 wide. A fifth would be centred at 580, outside it.
        for (var i = 0; i < icons.Length; i++)
            kit.Picture(panel.Drawer, $"icon/{icons[i]}", Place.Around(100 + i * 120, 110));
        kit.RoundButton(panel.Drawer, "close", Place.TopRight(14, 14), panel.OnPressBackKey, ButtonKind.Delete);
        return panel;
    }

    /// <summary>
    /// Plays the battle again and again. A wave takes 1 + 3 + 3 = 7 seconds, so a round of two
    /// waves and the pause at the end takes 19. It has no end of its own and runs for as long as
    /// the UIManager runs it.
    /// </summary>
    static IEnumerator Fight(UIManager ui)
    {
        while (true)
        {
            for (var wave = 0; wave < 2; wave++)
            {
                Tell(WaveEventState.PhaseStart, wave);
                yield return Wait.Seconds(1);
                // The phase begins with 3 remaining, and the loop then reports 2, 1 and 0, a
                // second apart. The start of the loop must stay one below this number.
                Tell(WaveEventState.PhaseDuring, wave, 3);
                for (var left = 2; left >= 0; left--)
                {
                    yield return Wait.Seconds(1);
                    ui.UpdateWaveEvent(left);
                }

                Tell(WaveEventState.PhaseEnd, wave);
                yield return Wait.Seconds(3);
            }

            Tell(WaveEventState.EventEnd, 1);
            yield return Wait.Seconds(5);
        }

        // The state travels as its number. Remaining is 0 unless the caller gives it, which only
        // the phase in progress does.
        void Tell(WaveEventState state, int wave, int left = 0) =>
            ui.PlayWaveEvent(new WaveNotifyApiParam { WaveId = Waves, State = (int)state, Phase = wave, RemainNum = left });
    }
}

/*
 * Stages what lies over the field: the HUD, the touch ring, damage numbers, waves, unlocks,
 * drawers and a talk that can be skipped. Most methods start the UI with the content that their
 * panels load by name, create the managers they need, draw a sample field and then open the
 * panels. Unlocks runs inside a trial stage instead. Timers, callbacks and the Fight coroutine
 * keep the shows going after the method has returned.
 */
using System;
using System.Collections;
using Yarv;
using Yarv.MMO;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>What lies over the field while the player is there.</summary>
static class HudExhibits
{
    /// <summary>
    /// Ties the master row set in WaveBattle to the notices sent by Fight; both have to carry the
    /// same id.
    /// </summary>
    const int Waves = 1;

    static readonly string[] LogoNames = ["wave_startui", "wave_start_bossui", "wave_clearui", "battle_completeui"];

    /// <summary>The HUD with a player in the middle of his adventures.</summary>
    public static void Hud(Stage stage)
    {
        var kit = stage.Kit;
        // What is registered here is looked up later by these names, for the coins, the field name
        // and the title logo.
        var ui = CommonExhibits.StartUI(stage, content =>
        {
            content.Add("LabelDamage", CharacterSigns.Number(kit));
            content.Add("FieldName", FieldScreens.FieldName(kit));
            content.Add(AssetPath.Logo.Of("shogo"), kit.Logo("shogo"));
        });
        SoundManager.CreateObject();
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        MmoManager.CreateObject();
        UserManager.I.SetUserModels(new User { TutorialStatus = 170, Money = 12_480 });
        (UserManager.I.Gold, UserManager.I.UserCoreCompletedCount) = (350, 2);
        new SampleField(stage).AddFigure("title/sota", 290, 780);
        var hud = ui.CreatePanelToMain<PanelBattle>(HudScreen.Battle(kit).Object)!;
        // The bar stands at 864 of 1200, which is 0.72. The bar for damage is set to 0.85, so a
        // strip of 0.13 shows as just lost.
        hud.PlayingCharacterHPGauge.SetValue(864, 1200);
        hud.PlayingCharacterSPGauge.SetValue(55, 100);
        hud.PlayingCharacterDamagedHPGauge.FillAmount = 0.85f;
        hud.MyCharaFaceIcon.Image.Texture = SpriteBook.Single("face/hinata").Texture;
        (hud.FaceIconBackGround.Colour, hud.WeaponTypeIcon.Sprite) = (Palette.Sky.Light.ToColor(), kit.Sprites["icon/sword_small"]);
        hud.EnabledCenterBottomMenu = true;
        hud.SmartphoneButton.SetCall(1);
        hud.NewAbilityButton.SetBadgeCount(1);
        hud.SetFieldName("はらっぱ 東の丘");
        hud.SetupForFastTravel();
        hud.Open();
        ui.Every(4, 4, () => hud.AddCoin(120));
        // Taken once, outside the timer, so that each update reckons from the same beginning and
        // the bonus is seen to run on.
        var start = TimeManager.I.UtcNow();
        ui.Every(0.1, 1, () => hud.EtherBonus.OnUpdateTimeEnchant(PanelBattleEtherBonus.TargetEnchantId, 300, start));
        ui.Every(2, 10, () => ui.PlayLogo(
            LogoType.HonoraryTitleBattle, false, logo => logo.Get<LogoWithTitle>(Scope.Children)!.SetTitle("けしゴム職人")));
        // The message is made active before it plays, and played again every 30 seconds.
        ui.Every(0.1, 30, () =>
        {
            hud.InformationMessage.Object.Active = true;
            hud.InformationMessage.Play("番号 72190「わすれもの倉庫」けしゴムの さんぽみちより", InformationType.Offer, 10);        // the longest name
        });
        AddQuests(hud, ui.CreatePanelToMain<PanelTargetNavi>(FieldScreens.Navigation(kit).Object)!);
    }

    /// <summary>One that is under way, and one to be reported. The card of the first opens from time to time.</summary>
    static void AddQuests(PanelBattle hud, PanelTargetNavi navigation)
    {
        MessageManager.CreateObject();
        // The sample needs at least six quests, as the rows 0 and 5 are used.
        var quests = new ServerTables().Quest;
        QuestNaviModel[] models =
        [
            new(navigation, new UserOpenQuest { QuestId = quests[0].Id, QuestState = QuestState.Questing, QuestProgress = [1] }, quests[0]),
            new(navigation, new UserOpenQuest { QuestState = QuestState.Reportable, QuestProgress = [0] }, quests[5]),
        ];
        // The manager learns the quests before the buttons for them are made.
        GlobalDataManager.I.QuestManager.UpdateMasterOpenQuest(quests);
        foreach (var model in models)
            hud.CreateQuestNaviButton(model);
        hud.Every(1, 8, () => hud.QuestNaviInfomation.Open(models[0].Quest, isNotFound: false));
    }

    /// <summary>The ring that a long touch opens around the finger.</summary>
    public static void Ring(Stage stage)
    {
        var ui = CommonExhibits.StartUI(stage);
        // The field puts itself on the stage when it is made, so nothing needs to hold it.
        _ = new SampleField(stage);
        var ring = ui.CreatePanelToMain<PanelDabpad>(PadScreen.Panel(stage.Kit).Object)!.SkillButtons;
        ring.ActionDabpadRoot.Object.Active = true;
        // Icons and angles are paired by index: the action, the change of mode, then the members
        // 33 degrees apart. There are five angles, so more than three members would run past their
        // end.
        DabpadIcon[] icons = [ring.ActionDabpadIcon, ring.AutoChangeIcon, .. ring.CharaChangeDabpadIcons];
        float[] angles = [0, -90, 48, 81, 114];
        for (var i = 0; i < icons.Length; i++)
        {
            icons[i].Object.Active = true;
            icons[i].SetupAngle(angles[i]);
        }

        ring.ActionDabpadIcon.Icon.Sprite = stage.Kit.Sprites["icon/attack_up"];
        ring.ActionDabpadIcon.UnusableMask.Enabled = false;
        ring.ActionDabpadIcon.SpText.Text = "30";
        string[] faces = ["hinata", "tsumugi", "riku"];
        for (var i = 0; i < faces.Length; i++)
        {
            // There has to be a member icon for each of the three faces. The marks at both sides
            // are switched off, so that nobody looks used.
            var member = ring.CharaChangeDabpadIcons[i];
            member.Icon.CharacterFaceIcon.Texture = SpriteBook.Single($"face/{faces[i]}").Texture;
            member.Icon.CharacterFaceIcon.Enabled = true;
            member.Icon.WeaponTypeIcon.Sprite = stage.Kit.Sprites["icon/sword_small"];
            member.UsedL.Active = member.UsedR.Active = false;
        }
    }

    /// <summary>Numbers over whoever is tapped, and by themselves.</summary>
    public static void Hits(Stage stage)
    {
        var kit = stage.Kit;
        // Both the panel and the single number are registered, since the panel is created first
        // and the numbers come with each hit.
        var ui = CommonExhibits.StartUI(stage, content =>
        {
            content.Add("PanelLabelDamage", CharacterSigns.Damage(kit));
            content.Add("LabelDamage", CharacterSigns.Number(kit));
        });
        ui.CreatePanelDamageLabel();

        // Panel.Create asks for an object that was hit. The figures are only pictures, so this one
        // stands in for both, and the place of the number comes from the figure.
        var body = new SceneObject("body").Add<Body>();
        var field = new SampleField(stage);
        RectTransform[] targets = [field.AddFigure("title/crow", 190, 600), field.AddFigure("title/snail", 380, 840)];
        foreach (var target in targets)
            kit.Make<YarvButton>(target, "hit", Place.Fill()).OnClick.Add(() => Hit(target));
        var hits = 0;
        // The remainder takes the two figures in turn: 0, 1, 0, 1. Taps on a figure call the same
        // Hit and do not disturb the order.
        ui.Every(0.5, 0.7, () => Hit(targets[hits++ % targets.Length]));

        void Hit(RectTransform target)
        {
            // Until the panel exists a hit does nothing, so the timer and the taps need not wait
            // for it.
            if (ui.PanelLabelDamage is { } panel)
                panel.Create(
                    body, target.Position, label => label.Setup(Engine.Random.Int(20, 200), default, ParameterEffectData.ColorType.ToEnemyDamage), true);
        }
    }

    /// <summary>Two waves, and the slow moment at their end.</summary>
    public static void WaveBattle(Stage stage)
    {
        var kit = stage.Kit;
        var ui = CommonExhibits.StartUI(stage, content =>
        {
            content.Add("BattleEvent/PanelWaveEvent", WaveScreens.Banner(kit));
            foreach (var logo in LogoNames)
                content.Add(AssetPath.Logo.Of(logo), kit.Logo(logo));
        });
        SoundManager.CreateObject();
        TimeManager.CreateObject();
        // Two waves, the second with a boss. The loop in Fight counts to two as well, so a third
        // wave has to be added in both places.
        MasterDataManager.I.MasterWaveEvents.Set([new() { Id = Waves, Title = "ウェーブ", Waves = [new(), new() { IsBoss = true }] }]);
        var field = new SampleField(stage);
        field.AddFigure("title/sota", 150, 830);
        field.AddFigure("title/hinata", 420, 850);
        ui.Run(Fight(ui));
    }

    /// <summary>Two new friends and new recipes, one after the other.</summary>
    public static void Unlocks(Stage stage) => TrialStage.Open(stage, static () =>
    {
        UIManager.I.PanelDabpad!.Object.Active = false;
        GlobalDataManager.CreateObject();
        ShowCharacters();

        // This and ShowRecipes call each other when their panel closes, which makes an endless
        // round.
        static void ShowCharacters() => UIManager.I.OpenPanelUnlockCharacter([2, 3], onClose: static () => Next(ShowRecipes));

        static void ShowRecipes() => UIManager.I.OpenPanelUnlockRecipe(
            [.. new MasterTables().Recipe.ConvertAll(static recipe => recipe.Id)], onClose: static () => Next(ShowCharacters));

        static void Next(Action show)
        {
            if (UIManager.I != null)        // or the exhibit has ended
                UIManager.I.After(0, show);
        }
    });

    /// <summary>The name of the place, and what the player opens at the lower edge.</summary>
    public static void Panels(Stage stage)
    {
        var kit = stage.Kit;
        var ui = CommonExhibits.StartUI(stage, content =>
        {
            content.Add("FieldName", FieldScreens.FieldName(kit));
            content.Add("PanelFood", FoodDrawer.Food(kit));
            content.Add("PanelChat", ChatDrawer.Chat(kit));
        });
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        var field = new SampleField(stage);
        field.AddFigure("title/sota", 290, 840);
        ui.CreateFieldNameView("放課後の草原", "学校のうら");
        ui.After(3, ui.DestroyFieldNameView);
        // The chat is made beforehand and closed at once, so that the sticker below has a panel to
        // open. It may be gone by the time it is ready, hence the check.
        ui.CreateChatPanel().OnComplete(() =>
        {
            if (ui.PanelChat.Alive() is { } chat)
                chat.CloseImmediate();
        });
        kit.Sticker(field.Root, "onigiri", Place.Around(60, 80)).OnClick.Add(() => ui.OpenFoodPanel());
        kit.Sticker(field.Root, "chat", Place.Around(150, 80)).OnClick.Add(() => ui.PanelChat!.Open());
        kit.Sticker(field.Root, "map", Place.Around(240, 80)).OnClick.Add(() =>
        {
            // The old name is taken away first, so that tapping again does not lay one name over
            // another.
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
        var words = stage.Kit.Balloon(field.Root, "むかしむかし…", Place.Around(290, 600).Sized(190, 60), 95);
        var talk = new TapEvent { OnSkipped = () => words.Text = "もうおわり？" };
        // Current is shared by the whole program. It is set before the skip component is added, so
        // that this finds a talk to work on.
        ISkippableEvent.Current = talk;
        new SceneObject("skip").Add<EnabledSkipDialog>();
        stage.Kit.Make<YarvButton>(field.Root, "tap", Place.Fill()).OnClick.Add(talk.Tap);
        // Taps once by itself, so that the way to skip is seen without a finger.
        ui.After(0.5, talk.Tap);
    }

    /// <summary>
    /// Plays the two waves round and round. A wave takes 7 seconds: 1 after the start, 3 while the
    /// foes go and 3 after its end. With the 5 seconds at the close, a round lasts 19.
    /// </summary>
    static IEnumerator Fight(UIManager ui)
    {
        while (true)
        {
            for (var wave = 0; wave < 2; wave++)
            {
                Tell(WaveEventState.PhaseStart, wave);
                yield return Wait.Seconds(1);
                Tell(WaveEventState.PhaseDuring, wave, 3);
                // The phase was told with 3 left, so the count goes on with 2, 1 and 0, one each
                // second.
                for (var left = 2; left >= 0; left--)
                {
                    yield return Wait.Seconds(1);
                    ui.UpdateWaveEvent(left);
                }

                Tell(WaveEventState.PhaseEnd, wave);
                yield return Wait.Seconds(3);
            }

            // The end of the event carries 1, the index of the last wave.
            Tell(WaveEventState.EventEnd, 1);
            yield return Wait.Seconds(5);
        }

        // Sends what a server would tell. The phase counts from 0 and the kind of condition from
        // 1, so the second wave has phase 1 and condition 2. The 3 in Values is the number of foes
        // that Fight starts with.
        void Tell(WaveEventState state, int wave, int left = 0) =>
            ui.PlayWaveEvent(new WaveNotifyApiParam
            {
                WaveId = Waves, State = (int)state, Phase = wave, RemainNum = left, VictoryCondition = new() { CondType = wave + 1, Values = [3] },
            });
    }

    /// <summary>Something that can be hit.</summary>
    sealed class Body : BaseObject;
}

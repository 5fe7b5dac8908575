/*
 * Shows single panels of the field with sample data. Each method calls Start, which registers the
 * content, creates the common managers and draws a field with one figure. It then adds the
 * managers, rows or values that its own panel needs and opens the panel. Spell, Drops and Rush
 * repeat themselves through timers on the UI manager.
 */
using System;
using System.Linq;
using Yarv;
using Yarv.MMO;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>What the player opens over the field, and what opens by itself when he has fallen.</summary>
static class DrawerExhibits
{
    /// <summary>
    /// One table feeds the icons, the master rows and the player's stock, so that their ids agree.
    /// </summary>
    static readonly (int Id, string Picture, string Name, int Hunger, int Hp, int Sp)[] Foods =
    [
        (800000101, "onigiri", "おにぎり", 20, 120, 0), (801000101, "noodle_bread", "焼きそばパン", 35, 250, 0),
        (801000201, "melon_bread", "メロンパン", 30, 150, 0), (804000101, "croquette", "コロッケ", 30, 150, 0),
        (805000101, "pudding", "プリン", 15, 100, 100), (805000201, "candy", "あめ玉", 5, 40, 0), (806000101, "milk", "げんきミルク", 10, 60, 0),
        (800000201, "feast", "運動会のお重", 50, 50, 0),
    ];

    public static void Food(Stage stage)
    {
        var ui = Start(stage, content =>
        {
            content.Add("PanelFood", FoodDrawer.Food(stage.Kit));
            foreach (var food in Foods)
                content.AddIcon(food.Id, food.Picture);
        });
        // The rows have to be there before the panel opens. IconId repeats the id because the
        // icons were registered under it.
        MasterDataManager.I.MasterFoods.Set([.. Foods.Select(static food => new MasterFood
        {
            Id = food.Id, IconId = food.Id, Name = food.Name, HungryPoint = food.Hunger, RecoverHpVal = food.Hp, RecoverSpVal = food.Sp,
            FoodEffects = [],
        })]);
        // The amounts fall from 9 for the first food to 2 for the eighth. A tenth food would get
        // 0.
        GlobalDataManager.I.ItemManager.UserFoods.AddRange(
            Foods.Select(static (food, i) => new UserFood { Id = i, FoodId = food.Id, Amount = 9 - i }));
        ui.OpenFoodPanel();
    }

    public static void Chat(Stage stage)
    {
        var ui = Start(stage, content => content.Add("PanelChat", ChatDrawer.Chat(stage.Kit)));
        ui.CreateChatPanel().OnComplete(() =>
        {
            if (ui.PanelChat.Alive() is not { } chat)
                return;     // the next exhibit has come
            chat.Open();
            string[] words = ["やあ！", "いっしょに 行く？", "えんぴつの森で、スタンプダケが かくれているから 気をつけて。", "ありがとう"];
            // Even lines come from the other child and odd ones from the player, so both sides of
            // the talk are seen.
            for (var i = 0; i < words.Length; i++)
                chat.Log.Add(i % 2 == 0 ? "そうた" : "ひなた", words[i], 0, isOwn: i % 2 == 1);
            ui.After(1, chat.OnClickTopMenuViewChange);
        });
    }

    /// <summary>The menu of the fallen, without the field that it belongs to.</summary>
    public static void Fallen(Stage stage)
    {
        Start(stage, static _ => { });
        MmoManager.CreateObject();
        var menu = FallenScreens.Menu(stage.Kit);
        menu.CharaSelectPanel.Object.Active = false;
        // The time is a fixed text; no timer is started for it here.
        menu.TimeLimit.TimeText.Text = "01:24";
        stage.Show(menu);
    }

    /// <summary>What was won, before the player gives it up.</summary>
    public static void Drops(Stage stage)
    {
        var ui = Start(stage, static content => content.AddIcon(ShopDataExtensions.MoneyIcon, "coin"));
        MessageManager.CreateObject();
        var dialog = ui.CreatePanelToMain<PanelDungeonDropDialog>(DungeonScreens.Drops(stage.Kit).Object)!;
        dialog.Rewards.Show(new Reward { Money = 1200, Items = [], Cores = [] });
        // The handler is added before the first opening, so that each close, the first included,
        // opens the dialog again a second later.
        dialog.OnCompleteClose += () => ui.After(1, () => dialog.Open());
        dialog.Open();
    }

    /// <summary>A spell of a story, again and again.</summary>
    public static void Spell(Stage stage)
    {
        var ui = Start(stage, static _ => { });
        var panel = ui.CreatePanelToMain<PanelCastSpell>(FieldScreens.Spell(stage.Kit).Object)!;
        panel.Open();
        Cast();

        // The next spell starts from a timer after the last has ended, so spells do not overlap
        // and the calls do not pile up.
        void Cast() => panel.CastSpell(() => ui.After(1, Cast));
    }

    /// <summary>Points, combo and time of a boss rush.</summary>
    public static void Rush(Stage stage)
    {
        var ui = Start(stage, static _ => { });
        SoundManager.CreateObject();
        var view = EngineObject.Instantiate(RushScreen.PointView(stage.Kit), stage.Canvas.Transform);
        // Both timers below work on these variables, which live on after the method has returned.
        var (score, combo, left) = (0, 0, 33f);
        view.SetRush(RushState.Start, DateTime.UtcNow);
        // The score goes 350, 700, 1050 and the combo 7, 14, 21, without an end.
        ui.Every(0.5, 1.6, () =>
        {
            view.UpdateViewScore(score += 350, 350);
            view.UpdateComboCount(++combo * 7);
        });
        // Falls by a tenth each time and jumps back to 33 at 0.1 or less, so the time never goes
        // below zero.
        ui.Every(0, 0.1, () => view.UpdateTime(left = left <= 0.1f ? 33 : left - 0.1f));
    }

    static UIManager Start(Stage stage, Action<SampleContent> add)
    {
        var ui = CommonExhibits.StartUI(stage, add);
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        new SampleField(stage).AddFigure("title/sota", 290, 780);
        return ui;
    }
}

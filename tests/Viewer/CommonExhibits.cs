/*
 * Shows dialogs, loading screens, the menu and fades, several of them over and over. Each exhibit
 * calls StartUI first; it opens the sample content, creates the managers and gives the UIManager
 * its canvases, dialogs and loading screens. Other exhibits can reuse it and add content of their
 * own.
 */
using System;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>What all screens share: dialogs, loading, menu and fades.</summary>
static class CommonExhibits
{
    /// <summary>
    /// FileId 1 to 3 match the pictures StartUI adds under AssetPath.Tips. In the verbatim strings
    /// \n stays a backslash and an n, so the line break is left to whoever shows the text.
    /// </summary>
    static readonly MasterTips[] Tips =
    [
        new() { Id = 1, FileId = 1, Priority = 1, Layout = 1, Title = "そうた", Desc = @"長い えんぴつで つく。\nまちがえたら、反対がわで 消す。" },
        new() { Id = 2, FileId = 2, Priority = 1, Layout = 1, Title = "学校", Desc = @"売店もクラフト室もここにある。\nフィールドへは校庭から。" },
        new() { Id = 3, FileId = 3, Priority = 1, Layout = 1, Title = "ひなた", Desc = "ものさしの剣で まっすぐ進む。" },
    ];

    /// <summary>One dialog of each kind; each answer asks the next question.</summary>
    public static void Dialogs(Stage stage)
    {
        var ui = StartUI(stage);
        // Less than the 1500 passed as useJewel, so the purchase question asks for more than the
        // player has.
        UserManager.I.Gold = 1200;
        (DialogType Type, string Title, string Message)[] questions =
        [
            (DialogType.YesNoWithTwitter, "通信エラー", "ただいま大変混雑しております。\nしばらくしてから再度ご利用ください。"),
            (DialogType.YesNo, "確認", "フィールドに戻りますか？"),
            (DialogType.Yes, "", @"サーバーとの接続が切れました。\n\n【お問い合わせ番号】\n0042-0007"),
            (DialogType.YesNoWithGold, "購入", @"ジェムを 1,500 使って\n続けますか？"),
            (DialogType.YesWithTwitter, "", "ただいまメンテナンス中です"),
            (DialogType.Close, "お知らせ", "新しいクエストが増えました"),
        ];
        Ask(0);

        // Each closed dialog opens the next. After puts that off until the close has run through,
        // and the remainder brings question 6 back to 0.
        void Ask(int index)
        {
            var (type, title, message) = questions[index % questions.Length];
            ui.OpenDialog(message, type, title: title, useJewel: 1500, onCompleteClose: _ => ui.After(0, () => Ask(index + 1)));
        }
    }

    public static void LongDialog(Stage stage) => StartUI(stage).OpenDialog(
        string.Join('\n', Enumerable.Range(1, 30).Select(line => $"{line}行目のおしらせです")), DialogType.YesNo, title: "長い話");

    public static void Loading(Stage stage)
    {
        var loading = StartUI(stage).PanelLoading!;
        loading.OpenOutGameLoadingUI();
        loading.TipsUI.Open(Tips);
        // Looks at the clock every 0.7 seconds: the first three of each six seconds show Load, the
        // rest Connect. At 10 seconds, 10 % 6 = 4 gives Connect.
        loading.Every(0.7, 0.7, () => loading.StateLabelChange(
            Clock.Time % 6 < 3 ? PanelLoading.LoadState.Load : PanelLoading.LoadState.Connect));
    }

    public static void LoadingSign(Stage stage)
    {
        var ui = StartUI(stage);
        ui.Every(0, 0.7, () => ui.OpenLoadUI());
    }

    public static void Menu(Stage stage)
    {
        var ui = StartUI(stage);
        ui.SetupGlobalMenu(MenuScreen.GlobalMenu(stage.Kit).Object);
        var menu = ui.PanelGlobalMenu!;
        // A click on a place calls ActivePlace itself, so it marks the place and leads nowhere.
        menu.OnClickMove = menu.ActivePlace;
        menu.ActivePlace(SchoolSceneState.Shop);
        menu.Open();
        foreach (var way in menu.Buttons)
            PanelGlobalMenu.Lock(way.Button, way.TargetState == SchoolSceneState.CoopDungeon);
    }

    /// <summary>The screen is covered and uncovered, again and again, plainly and by dots.</summary>
    public static void Fades(Stage stage)
    {
        StartUI(stage);
        var transitions = ScreenTransitionManager.I;
        transitions.DotTileMaterial = CoverScreens.Dots();
        // Both loops take 8 seconds and are offset so that they do not overlap: the fade covers 1
        // to 3.6 (0.3 + 2 + 0.3), the wipe 5 to 7.6 (0.8 + 1 + 0.8).
        transitions.Every(1, 8, () => transitions.Fade(
            TransitionType.Out, Color.Black, 0.3, () => transitions.After(2, () => transitions.Fade(TransitionType.In, Color.Black, 0.3))));
        transitions.Every(5, 8, () => transitions.Wipe(
            TransitionType.Out, Color.Black, 0.8, () => transitions.After(1, () => transitions.Wipe(TransitionType.In, Color.Black, 0.8))));
    }

    /// <summary>The interface as it stands after the start of the game, over a shop.</summary>
    /// <param name="addContent">Adds what the exhibit's screens load.</param>
    public static UIManager StartUI(Stage stage, Action<SampleContent>? addContent = null)
    {
        EngineObject.Instantiate(Gallery.Shop(stage.Kit), stage.MakeBackground().Transform);
        var content = new SampleContent();
        string[] pictures = ["title/sota", "title/school", "title/hinata"];
        for (var i = 0; i < pictures.Length; i++)
            content.Add(AssetPath.Tips.Of(i + 1), pictures[i]);
        content.Add("IconButton/IconButton", stage.Kit.ItemIcon());
        // Runs before content.Open, so the caller's assets are there with the rest.
        addContent?.Invoke(content);
        content.Open();
        UserManager.CreateObject().SetUserModels(new User { TutorialStatus = 170 });
        InputManager.CreateObject();
        ScreenTransitionManager.CreateObject();
        EventManager.CreateObject();
        // Shares the sorting layer of the stage's canvas, so order 100 puts it above whatever has
        // a lower order there.
        var system = new SceneObject("System canvas").Add<Canvas>();
        (system.Camera, system.SortingLayerId, system.Order) = (stage.Camera, stage.Canvas.SortingLayerId, 100);

        var ui = UIManager.CreateObject();
        (ui.MainCanvas, ui.SystemCanvas, ui.UICamera) = (stage.Canvas, system, stage.Camera);
        NetworkManager.UI = ui.Part<NetworkUI>();
        ui.SetupDialogs(DialogScreen.Dialog(stage.Kit).Object);
        ui.SetupLoading(
            LoadingScreen.Loading(stage.Kit).Object, CoverScreens.Transition(stage.Kit).Object, CoverScreens.TapReaction(stage.Kit).Object);
        // A fade of no length takes the cover away at once.
        ScreenTransitionManager.I.Fade(TransitionType.In, Color.Black, 0);
        return ui;
    }
}

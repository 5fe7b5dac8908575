/*
 * Shows small parts of the HUD that follow the player or answer to a touch. Party builds on the
 * whole HUD of HudExhibits, while the others open a trial stage and add their part to its UI in
 * the callback. Timers on the UI or on the part itself repeat what would soon be gone. Menu and
 * Dial also wire up buttons by hand, where the order of the steps matters.
 */
using System.Collections.Generic;
using System.Numerics;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>What the HUD answers to a finger, beside the pad.</summary>
static class HeldExhibits
{
    static readonly string[] Faces = ["tsumugi", "riku", "sota"];

    /// <summary>The HUD while the face in its corner is held, and what it tells of quests.</summary>
    public static void Party(Stage stage)
    {
        // This creates the PanelBattle that the next line looks up.
        HudExhibits.Hud(stage);
        var hud = UIManager.I.FindPanel<PanelBattle>()!;
        var ring = hud.Get<DeckInfo>(Scope.Children)!;
        // No finger holds the face here, so the ring is set to its full size by hand.
        ring.Transform.LocalScale = Vector3.One;
        for (var i = 0; i < Faces.Length; i++)
            ring.Icons[i].Image.Texture = SpriteBook.Single($"face/{Faces[i]}").Texture;
        hud.Every(0.2, 3, () => hud.CapsuleName.Setup("ぶんぐのカプセル"));
        hud.After(0.5, () => hud.EnemyTarget.Open(hud.CatchExpParent.Position));
    }

    public static void Words(Stage stage) => TrialStage.Open(stage, () =>
    {
        var (ui, player) = (UIManager.I, UserManager.I.MyUser.MainChara);
        var signs = ui.CreatePanelToMain<PanelCharacterInformation>(CharacterSigns.Layer(stage.Kit).Object)!;
        signs.AttachMyUserCursor(player);
        // A balloon lives for 2 seconds and the next comes after 4, so they do not overlap.
        ui.Every(1, 4, () => NPCFukidashiBalloon.MakeFukidashi(player, "いい天気！", new Vector3(0, 40, 0), words =>
        {
            words.EnableFukidashi();
            words.After(2, () => words.DestroyFukidashi());
        }));
    });

    /// <summary>Somebody beyond the screen talks with her, and balloons make room for each other.</summary>
    public static void Speech(Stage stage) => TrialStage.Open(stage, () =>
    {
        TrialStage.AddMonster(2010, 30);
        UIManager.I.Every(1, 6, () =>
        {
            // A team with nobody alive does not match the pattern and is passed over. Balloons
            // close after 5 seconds, before the next round at 6.
            foreach (var team in (int[])[TeamID.Enemy, TeamID.Character])
                if (CharacterManager.I.GetAliveCharaList(team) is [var speaker, ..])
                    UIManager.I.MessageBalloons.PopMessageEvent(
                        speaker, "ここに いるよ！\nどこだか わかる？", false, true, balloon => balloon!.After(5, () => balloon.CloseMessage()));
        });
    });

    /// <summary>A small menu that goes with her, of all that one can be good at.</summary>
    public static void Menu(Stage stage) => TrialStage.Open(stage, () =>
    {
        var kit = stage.Kit;
        var menu = kit.Make<SubMenu>(UIManager.I.MainCanvasTransform, "menu", Place.Middle().Sized(340, 200));
        var paper = kit.Card(menu, Place.Fill());
        var chosen = kit.Text(paper, "とくいなことは？", Lettering.Body, Place.Strip(12, 34));
        List<QuestSelectMenuButton> looks = [];
        for (var type = BattleType.Battle; type <= BattleType.Creative; type++)
        {
            // Three buttons to a row, counted from the value 1. Value 5 gives column 1 and row 1,
            // which puts the button at 120, 120.
            var (column, row) = (((int)type - 1) % 3, ((int)type - 1) / 3);
            var button = kit.SmallButton(paper, "", Place.At(14 + 106 * column, 56 + 64 * row, 100, 52), kind: ButtonKind.Cancel);
            var (item, touch) = (button.Add<WorldSelectItem>(), button.Add<WorldSpaceUI>());
            item.AreaText = button.ButtonText!;
            item.SetWorld((int)type, BattleTypeName.GetBattleTypeName(type));
            var look = button.Add<QuestSelectMenuButton>();
            (look.TargetImage, look.SizeChangeValue) = (button.Get<Image>(Scope.Children)!, 8);
            (look.DefaultColor, look.SelectedColor) = (Color.White, Palette.Yuzu.ToColor());
            looks.Add(look);
            // The list is read at the time of the tap, so it holds all the buttons by then,
            // although this one is set up while the list still grows. Comparing with its own look
            // selects one and clears the others.
            item.ClickAction = () =>
            {
                chosen.Text = $"{item.AreaText.Text}がとくい！";
                looks.ForEach(one => one.Select(one == look));
            };
            // A tap goes from the button to touch and from there to ClickAction. The action is
            // handed over as it is now, so it has to be set before this line.
            touch.SetClickFunc(item.ClickAction);
            button.OnClick.Add(touch.OnClick);
        }

        // The first choice takes the same way as a tap, so the text and the colours agree from the
        // start.
        looks[0].Get<WorldSpaceUI>()!.OnClick();
        menu.Offset = new Vector3(0, 0.7f, 0);
        menu.SetTarget(UserManager.I.MyUser.MainChara.Transform);
    });

    public static void Dial(Stage stage) => TrialStage.Open(stage, () =>
    {
        var dial = stage.Kit.Box(UIManager.I.MainCanvasTransform, "dial", Place.Around(288, 330));
        for (var i = 0; i < 2; i++)
        {
            var button = PadScreen.SkillButton(stage.Kit, dial);
            // The two buttons stand at -30 and 30 degrees.
            button.Deg = i * 60 - 30;
            button.SetupPosition(new Vector3(0, 130, 0));
            // Kept in a variable of its own because the loop shares one i among its lambdas. Read
            // a second later, i would be 2 and both buttons would be empty.
            var isEmpty = i > 0;
            button.After(1, () => button.Setup(isEmpty || UserManager.I.MyUser.MainChara.Controller is not UserController player ? null : player.SkillItem));
        }
    });
}

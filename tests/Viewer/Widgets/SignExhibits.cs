/*
 * Builds the screen for things that move by themselves: lines of text that come and go, a blinking
 * label, stickers, a step bar and three rewards. Everything made here is handed to a SignPanel,
 * whose methods answer the buttons, stickers and bar, mostly by writing into the label Told. The
 * rewards stay unfilled until the panel's first frame.
 */
using System.Linq;
using Dravik;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Small things that draw the eye.</summary>
static class SignExhibits
{
    public static void Signs(Stage stage)
    {
        var kit = stage.Kit;
        var panel = kit.Screen<SignPanel>("Signs");
        kit.Ground(panel);
        kit.Header(panel, "うごくもの");

        var board = kit.Card(panel, Place.At(20, 108, 536, 300), "ui/card_board");
        panel.Texts = kit.Box(board, "texts", Place.Fill()).Add<TextAnimationHelper>();
        (panel.Texts.Speed, panel.Texts.Duration) = (0.6f, 4);
        string[] lines = ["机のおくの", "紙の町で", "冒険がはじまる"];
        // The lines are children of the helper and lie around y = 70, 146 and 222.
        panel.Texts.TextMesheObjects =
            [.. lines.Select((line, i) => kit.Text(panel.Texts, line, Lettering.ScreenTitle, Place.Around(268, 70 + i * 76)).Object)];
        kit.Button(panel, "とばす", Place.At(20, 430, 260, 70), panel.Skip, ButtonKind.Cancel);
        kit.Button(panel, "もう一度", Place.At(296, 430, 260, 70), panel.Again, ButtonKind.Main);

        panel.Told = kit.Text(panel, "さわってみよう", Lettering.Heading, Place.Strip(524, 40));
        panel.Told.Add<UIBlinker>().StartAlpha = 0.4f;
        (string Icon, string Name)[] stickers = [("machine", "カプセルマシン"), ("map", "地図"), ("phone", "スマホ"), ("taxi", "タクシー")];
        // Stickers stand 120 apart, from x = 108 to 468, and each passes its own name to Pop.
        for (var i = 0; i < stickers.Length; i++)
            kit.PopSticker(panel, stickers[i].Icon, Place.Around(108 + i * 120, 624)).OnClick.Bind(panel.Pop, stickers[i].Name);
        kit.New(panel, Place.Around(146, 584));
        kit.StepBar(panel, Place.Top(692), 5).OnChanged.Bind(panel.Move);

        panel.Rewards = [.. Enumerable.Range(0, 3).Select(i => kit.Reward(panel, Place.At(32 + i * 176, 780)))];
        // Two icons for three rewards: the panel pairs them by index and shows the last reward
        // without an item.
        panel.Icons = [kit.Sprites["icon/stamp"], kit.Sprites["icon/ticket"]];
        stage.Show(panel).Open();
    }
}

/*
 * Builds the window shown after a dungeon: a title, three rows of rewards and a button to close
 * it, over a blurred backdrop. Row places a row by its number and returns both the row and its
 * reward list. Dungeon gives the lists to the panel to be filled, and the rows for it to handle as
 * a sequence.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What a dungeon was good for.</summary>
public static class ResultScreen
{
    const float RowHeight = 186;

    public static PanelDungeonResult Dungeon(Kit kit)
    {
        var panel = kit.Screen<PanelDungeonResult>("PanelDungeonResult");
        panel.Depth = PanelDepths.Window;
        panel.Backdrop = kit.Blurred(panel);
        var window = panel.MainRoot = kit.Sheet(panel, "ui/dialog", Place.Middle().Sized(520, 850));
        var title = kit.Box(window, "title", Place.Strip(26, 60, 20, 20));
        panel.DungeonName = kit.Text(title, "", Lettering.Heading, Place.Fill(), TextAlignment.MiddleCentre);
        kit.Tape(window, "クリア！", Place.Around(150, 4), "yuzu");

        var (first, firstList) = Row(kit, window, 0, "はじめてのクリア", "coral_short");
        var (clear, clearList) = Row(kit, window, 1, "クリアのごほうび", "teal_short");
        var (drop, dropList) = Row(kit, window, 2, "手に入れたもの", "violet_short");
        (panel.First, panel.Clear, panel.Drop, panel.FirstRewardRoot) = (firstList, clearList, dropList, first.Object);
        var foot = kit.Box(window, "foot", Place.Bottom(28).Sized(260, 70));
        kit.Button(foot, "もどる", Place.Fill(), panel.OnTouchClose, ButtonKind.Main);
        // Ordered from top to bottom; keep it so when adding a row.
        panel.Rows = [title, first, clear, drop, foot];
        return panel;
    }

    /// <summary>A blurred picture of what lies behind.</summary>
    internal static BlurredStage Blurred(this Kit kit, Component parent)
    {
        // The stage component sits on the same object as the picture it draws into, and must be
        // told of it.
        var picture = kit.Make<RawImage>(parent, "stage", Place.Fill());
        var stage = picture.Add<BlurredStage>();
        stage.Picture = picture;
        return stage;
    }

    static (RectTransform Row, RewardList List) Row(Kit kit, Component window, int number, string title, string tape)
    {
        // Rows start 210 apart, at 100, 310 and 520, and the last ends at 706. The foot begins at
        // 850 - 28 - 70 = 752, so a fourth row would run into it.
        var row = kit.Box(window, $"row{number}", Place.Strip(100 + number * (RowHeight + 24), RowHeight, 28, 28));
        // Begins 16 lower than the row, to leave room for the tape with the title.
        var list = kit.Rewards(row, Place.Fill(0, 16));
        kit.Tape(row, title, Place.Around(110, 10), tape);
        return (row, list);
    }
}

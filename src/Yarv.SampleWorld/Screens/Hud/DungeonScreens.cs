using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What a dungeon is good for: on the way, and at its end.</summary>
public static class DungeonScreens
{
    const float RowHeight = 186;

    public static PanelDungeonResult Result(Kit kit)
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
        var medals = kit.Button(window, "イベントメダルを 使いにいく", Place.Bottom(-74).Sized(480, 66), panel.OnTouchEventMedal, sign: "next");
        panel.EventMedalRoot = medals.Object;
        panel.Rows = [title, first, clear, drop, foot];
        return panel;
    }

    /// <summary>What was won so far in a dungeon.</summary>
    public static PanelDungeonDropDialog Drops(Kit kit)
    {
        var panel = kit.Screen<PanelDungeonDropDialog>("PanelDungeonDropDialog");
        panel.Depth = PanelDepths.Window;
        panel.Shade = kit.Shade(panel, 0);
        var window = panel.DialogRoot = kit.Sheet(panel, "ui/dialog", Place.Middle().Sized(520, 480));
        kit.Tape(window, "手に入れたもの", Place.Around(170, 4));
        panel.Rewards = kit.Rewards(window, Place.Fill(30, 58, 30, 122));
        kit.Button(window, "とじる", Place.Bottom(30).Sized(240, 70), panel.OnClickYesButton, ButtonKind.Main);
        return panel;
    }

    internal static RewardList Rewards(this Kit kit, Component window, Place place)
    {
        var list = kit.Make<RewardList>(window, "rewards", place);
        kit.Picture(list, "ui/well", Place.Fill());
        var view = kit.ScrollView(list, Place.Fill(10, 10, 4, 10));
        list.Contents = view.Content!;
        (list.Contents.Pivot, list.Contents.LocalScale) = (new Vector2(0, 1), new Vector3(0.86f, 0.86f, 1));       // four tilted frames side by side
        var grid = list.Contents.Grid(new Vector2(118), 4, 6);
        (grid.PaddingLeft, grid.PaddingTop, grid.PaddingBottom) = (6, 20, 6);
        list.Contents.Add<SizeFitter>().Height = FitKind.Preferred;
        list.NonItemText = kit.Text(list, "まだ、何も手に入れていません", Lettering.Second, Place.Fill()).Object;
        return list;
    }

    /// <summary>A blurred picture of what lies behind.</summary>
    internal static BlurredStage Blurred(this Kit kit, Component parent)
    {
        var picture = kit.Make<RawImage>(parent, "stage", Place.Fill());
        var stage = picture.Add<BlurredStage>();
        stage.Picture = picture;
        return stage;
    }

    static (RectTransform Row, RewardList List) Row(Kit kit, Component window, int number, string title, string tape)
    {
        var row = kit.Box(window, $"row{number}", Place.Strip(100 + number * (RowHeight + 24), RowHeight, 28, 28));
        var list = kit.Rewards(row, Place.Fill(0, 16));
        kit.Tape(row, title, Place.Around(110, 10), tape);
        return (row, list);
    }
}

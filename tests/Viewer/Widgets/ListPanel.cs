/*
 * Fills a shelf of goods, a bag of 200 numbered cells and a timetable in the first frame. Shelf
 * and bag are made by coroutines, the subjects by a direct call. SwitchCheap flips a flag and has
 * the shelf made again, with or without a limit on the price.
 */
using System;
using System.Linq;
using Yarv;

namespace Viewer;

/// <summary>Fills lists that make their items from templates.</summary>
sealed class ListPanel : PanelBase
{
    static readonly Goods[] Stock =
    [
        new("すみれインク", "SPを 40 回復", 350), new("でんぷんのり", "素材をつなぐ", 120), new("げんきミルク", "HPを 90 回復", 90),
        new("わかばペンキ", "草の色になる", 480), new("おにぎり", "HPを 60 回復", 80), new("剣のレシピ", "クラフト室で使う", 1200),
        new("星のかけら", "強化に使う", 260), new("ひらめき電球", "経験値がふえる", 800), new("応援シール", "力が少し上がる", 600),
        new("ふくびき券", "一回ひける", 1500), new("記念スタンプ", "とてもめずらしい", 20_000),
    ];

    [Stored] public UITabList Shelf = null!;
    [Stored] public UIScrollList Bag = null!;
    [Stored] public SubjectList Subjects = null!;
    [Stored] public YarvButton CheapOnly = null!;

    /// <summary>In the order of the goods.</summary>
    [Stored] public Sprite[] Icons = [];

    bool cheap;

    public void SwitchCheap()
    {
        cheap = !cheap;
        // The button names what the next press will do, not what is shown now.
        CheapOnly.ButtonText!.Text = cheap ? "全部見る" : "500まで";
        FillShelf();
    }

    protected override void OnFirstFrame()
    {
        FillShelf();
        // The cells go round the 11 goods, so index 11, number 12, looks like the first again. The
        // copy made by "with" carries the number as its name and leaves the stock as it is.
        Run(Bag.UIListCreate<int, GoodsRow>([.. Enumerable.Range(1, 200)], "Sample/Cell", (number, cell, index) =>
            cell.Show(Stock[index % Stock.Length] with { Name = $"{number}" }, Icons[index % Stock.Length])));
        Subjects.Init(["国語", "算数", "理科", "音楽", "体育", "図工"], 56, "Sample/Subject", static (row, subject) =>
            row.Get<Label>(Scope.Children)!.Text = subject);
    }

    /// <summary>
    /// Takes the icon by the place in the stock and not by the row, since the filter moves rows up:
    /// 星のかけら has index 6 but becomes the sixth row when only goods up to 500 are shown. Without a
    /// filter, null lets all goods through.
    /// </summary>
    void FillShelf() => Run(Shelf.UIListCreate<Goods, GoodsRow>(
        Stock, "Sample/Row", (item, row) => row.Show(item, Icons[Array.IndexOf(Stock, item)]), cheap ? static item => item.Price <= 500 : null));

    internal sealed record Goods(string Name, string Note, int Price);
}

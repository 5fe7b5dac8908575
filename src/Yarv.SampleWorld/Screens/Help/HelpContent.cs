/*
 * Keeps the help texts as a list of entries, each with a key and its pages, and registers that
 * list with the screens that show it. Entry, Text and Film only shorten the writing of the data.
 */
namespace Yarv.SampleWorld;

/// <summary>What the game explains to players, by the keys that its screens ask for.</summary>
public static class HelpContent
{
    /// <summary>
    /// Each read builds a new list, so changing a returned one does not affect the next.
    /// </summary>
    public static HelpDataList Index => new()
    {
        Entries =
        [
            Entry("Job",
                Text("なかまと ジョブ", "なかまには、ジョブが あります。ジョブが ふえると、服と 使える武器が ふえます。パーティの「装備」の「ジョブ」で えらべます。")),
            Entry("GetChara",
                Text("なかまが ふえた", "なかまは 編成で入れかえられます。るすばんの子にも おやつは わすれずに。")),
            Entry("GameOver",
                Text("たおれてしまったら", "なかまを待つか、ジェムを使うと、復活できます。あきらめると、安全な所まで もどります。"),
                Text("つよくなるには", "敵が 赤く光ったら、横へ はじいて コロン。武器をきたえて、おにぎりも もう一つ。")),
            Entry("Fashion",
                Text("きせかえ", "見た目だけを変えます。紙かぶとの強さで、花かんむりを かぶれます。\n見た目用の服は、クラフトの\n「オシャレ」で つくります。")),
            Entry("Fishing",
                Text("つりの やりかた", "池のふちで さおのマークをおします。「タップ！」が 出たら すぐにタップ、「連打！」で たくさんタップ。"),
                Film("こんなふうに", "fishing"),
                Text("にげられたら", "なくすものは ありません。大きい影ほど 力もち。連打も 大きめに！")),
        ],
    };

    internal static void AddTo(WorldBuilder world)
    {
        world.AddScreen(PageScreens.Help(world.Kit));
        world.AddScreen("Help/HelpInformation", PageScreens.HelpPage(world.Kit));
        world.AddScreen("QuestDoorButton", AreaButtons.QuestDoorButton(world.Kit));
        // Stored under the index path, apart from the screens above.
        world.Add(AssetPath.Help.HelpIndex, Index);
    }

    /// <summary>
    /// Pages keep the order in which they are written.
    /// </summary>
    static HelpData Entry(string key, params HelpFileData[] pages) => new() { IndexKeyName = key, HelpDatas = pages };

    /// <summary>
    /// PageType stays at its default; only Film sets it.
    /// </summary>
    static HelpFileData Text(string title, string text) => new() { SubTitleName = title, HelpValue = text };

    /// <summary>
    /// HelpValue holds a file name here: "fishing" with the movie extension added.
    /// </summary>
    static HelpFileData Film(string title, string name) =>
        new() { SubTitleName = title, PageType = HelpPageType.MOVIE, HelpValue = name + AssetPath.Movie.Extension };
}

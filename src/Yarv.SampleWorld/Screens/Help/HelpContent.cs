namespace Yarv.SampleWorld;

/// <summary>What the game explains to players, by the keys that its screens ask for.</summary>
public static class HelpContent
{
    public static HelpDataList Index => new()
    {
        Entries =
        [
            Entry("Job",
                ("しごとを えらぶ", "しごとが変わると、服と とくいわざが変わります。なかみは そのままです。パーティの「装備」の「ジョブ」で えらべます。")),
            Entry("GetChara",
                ("なかまが ふえた", "なかまは 編成で入れかえられます。るすばんの子にも おやつは わすれずに。")),
            Entry("GameOver",
                ("たおれてしまったら", "なかまを待つか、ジェムを使うと、復活できます。あきらめたら、近くの停留所から。"),
                ("つよくなるには", "武器をきたえるか、おにぎりを もう一つ持っていきましょう。")),
            Entry("Fashion",
                ("きせかえ", "見た目だけを変えます。紙かぶとの強さで、花かんむりを かぶれます。")),
            Entry("Fishing",
                ("つりの やりかた", "池のふちで さおのマークをおします。「タップ！」が 出たら すぐにタップ、「連打！」で たくさんタップ。"),
                ("にげられたら", "えさは もどってきません。でも ざらじいは わらってくれます。")),
        ],
    };

    internal static void AddTo(WorldBuilder world)
    {
        world.AddScreen("PanelHelpDialog", PageScreens.Help(world.Kit));
        world.AddScreen("Help/HelpInformation", PageScreens.HelpPage(world.Kit));
        world.AddScreen("QuestDoorButton", AreaButtons.QuestDoorButton(world.Kit));
        world.Add(AssetPath.Help.HelpIndex, Index);
    }

    static HelpData Entry(string key, params (string Title, string Text)[] pages) => new()
    {
        IndexKeyName = key,
        HelpDatas = System.Array.ConvertAll(pages, page => new HelpFileData { SubTitleName = page.Title, HelpValue = page.Text }),
    };
}

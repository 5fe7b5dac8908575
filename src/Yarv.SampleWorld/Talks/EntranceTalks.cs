/*
 * Pairs each dungeon's id with the talk at its door, in which Oriha alone speaks while the field
 * goes on behind her.
 */
using System.Collections.Generic;

namespace Yarv.SampleWorld;

/// <summary>What is told before a dungeon's door to whoever comes there for the first time.</summary>
static class EntranceTalks
{
    public const int Cellar = 52000111, Tower = 52000112, Store = 52000113, Stage = 52000114;

    public static IReadOnlyDictionary<int, TalkScript> All => new Dictionary<int, TalkScript>
    {
        [Cellar] = Oriha("ここは、地図に ない 地下室。\nだれが ほったのかしら。", "まずは、一階を 片づけてね。\n二階と、四階への 近道が あくわ。"),
        [Tower] = Oriha("教科書を つみあげた 塔よ。\n一階ずつ、上がって いくの。", "入り口は、いちばん 下よ。\n上の 階ほど 手ごわいの。",
            "四人まで、いっしょに 行けるわ。"),
        [Store] = Oriha("わたしは おりは。番人なの。\n入れば、HPは まんたんよ。\n三組、しずめて きてね。",
            "左上は、カプセルの マシンよ。\n入れて 戦うと、あたたまって\nひらくの。お金が 出るわ。",
            "おくの 子を しずめると、五分、\nもっと 早く あたたまるの。"),
        [Stage] = Oriha("……なき声が 聞こえるわ。\n大王は、この おくよ。", "紙は、折るほど 強く なるの。\n武器なら、校庭の 工作室ね。"),
    };

    /// <summary>
    /// Each string becomes one balloon, in the order given.
    /// </summary>
    static TalkScript Oriha(params string[] words)
    {
        // She enters before she speaks: Say looks up her place on the stage, and only with one
        // does it move her lips.
        var script = new TalkScript(isOverField: true).Enter(Speaker.Oriha);
        foreach (var text in words)
            script.Say(Speaker.Oriha, text);
        return script;
    }
}

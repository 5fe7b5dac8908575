/*
 * Holds what people say about quests in two tables, one for quests that are done and one for those
 * still under way. Of brings both into one shape, keeps the lines of one person and hands them out
 * as rows with quest and state. Lines for quests that come from a story are gathered in the same
 * form by Quests.NewsOf.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What people say about what the player has just done, or is to do. Their lines break where it is written.</summary>
static class News
{
    /// <summary>
    /// Has no state of its own, because Of gives each line here the state Cleared. For each quest
    /// from 1001 to 1005 the same six people have one line each, so a new quest needs six to keep
    /// this up.
    /// </summary>
    static readonly (int Quest, int Person, string Line)[] All =
    [
        (1001, Staff.Washi, "ポスターが おじぎを しています。\nよい 心がけですぞ。"),
        (1001, Staff.Dan, "ポスターなら、おれが 一日\nおさえてて やるぞ！"),
        (1001, Staff.Chiyo, "画びょうは 売り切れよ。\n足が はえて、出ていったの。"),
        (1001, Staff.Kei, "画びょうを 返す？ だめです。\nおれいは、おれいです。"),
        (1001, Staff.Zara, "さっき、光る魚が はねた。\n……画びょうじゃった。"),
        (1001, Staff.Oriha, "あの めくれた すみ。\n折り目が、まだ あまいわ。"),

        (1002, Staff.Washi, "大王……。はて、どこかで\n会ったような。"),
        (1002, Staff.Dan, "大王？ し、知らないぞ！ ヒゲの\n上下が ぎゃくな やつなんて！"),
        (1002, Staff.Chiyo, "夜の池の 音？ うちの パンの\nふくろじゃ ないよ。……たぶん。"),
        (1002, Staff.Kei, "輪ゴムの おかげで、気が\n二センチ しまりました。"),
        (1002, Staff.Zara, "カサカサは 魚じゃない。\nわすれものの 行列じゃよ。"),
        (1002, Staff.Oriha, "大王さま？ 顔の 大きな 方なら、\n知っているわ。"),

        (1003, Staff.Washi, "ならんで 歩く。それだけで、\nりっぱな 出しものですぞ。"),
        (1003, Staff.Dan, "あの旗、作ったのは おれだ！\n九十九本で、あきた！"),
        (1003, Staff.Chiyo, "行列の 子たちにも、\nパンの 耳を あげたいな。"),
        (1003, Staff.Kei, "行列は、きちんと 一列でした。\nまっすぐな わすれものです。"),
        (1003, Staff.Zara, "むかしむかし、わしは まっ白な\n紙じゃった。……うらも じゃ。"),
        (1003, Staff.Oriha, "倉庫の へやは 三つ。\n折り返しては、だめよ。"),

        (1004, Staff.Washi, "四時に なると、なぜか\nひもを さがして しまうのです。"),
        (1004, Staff.Dan, "おれの旗で おどってたのか！\nもう 一本 作ってくる！"),
        (1004, Staff.Chiyo, "大王さまに、パンを 焼いたの。\n……お口、あくかな？"),
        (1004, Staff.Kei, "おわびの 手紙を 書きました。\n三十まいに なりました。"),
        (1004, Staff.Zara, "大王の なき声で、魚が\nねぶそくじゃ。早く 行ってやれ。"),
        (1004, Staff.Oriha, "目が まんまるに なったら、\nベロが 来るわ。ころがって。"),

        (1005, Staff.Washi, "とりに行けば、まにあいますぞ。\n大人の わすれものでも。"),
        (1005, Staff.Dan, "大王の ヒゲを つけなおした！\n今度は 左右が ぎゃくだ！"),
        (1005, Staff.Chiyo, "紙ふぶきパン、作ってみたの。\n……かみきれないって。"),
        (1005, Staff.Kei, "四すみ、とまりました。\nゆうべは まっすぐ ねむれました。"),
        (1005, Staff.Zara, "池に 紙ふぶきが ういとる。\n魚が おしゃれを しておる。"),
        (1005, Staff.Oriha, "大王さまは、毎日 のりで\nもとどおり。アンコール中よ。"),
    ];

    /// <summary>
    /// Here the state is part of the row, so one person can say something else at each step: for
    /// 1002 Kei has a line for Questing and another for Reportable. Only some people have a line
    /// for a given step.
    /// </summary>
    static readonly (int Quest, QuestState State, int Person, string Line)[] UnderWay =
    [
        (1001, QuestState.Clearable, Staff.Kei, "画びょうは、けいじばんへ どうぞ。\nわたしに とめると、いたいです。"),
        (1002, QuestState.Questing, Staff.Kei, "ワゴピョンは、東の丘です。\nきそく正しく、はねています。"),
        (1002, QuestState.Reportable, Staff.Kei, "輪ゴムは、けいじばんへ どうぞ。\nわたしは、もう のびません。"),
        (1003, QuestState.Questing, Staff.Kei, "おれいは、文化祭の さいごに、\nまとめて お出しします。"),
        (1003, QuestState.Clearable, Staff.Kei, "報告は、けいじばんへ どうぞ。\nうわさ話は、小声で。"),
        (1003, QuestState.Clearable, Staff.Zara, "カサカサは、わすれものの 行列。\nけいさんに 話して おやり。"),
        (1004, QuestState.Clearable, Staff.Kei, "はり紙は、けいじばんへ どうぞ。\nしわは、のばしてから。"),
        (1005, QuestState.Clearable, Staff.Kei, "報告は、けいじばんへ どうぞ。\nえんぴつは、けずって あります。"),
        (7001, QuestState.Questing, Staff.Dan, "エプロンは どうした？\n「パーティ」で 着がえてこい！"),
        (7001, QuestState.Clearable, Staff.Dan, "……な、泣いてない！\n目に ボンドが 入っただけだ！"),
        (9001, QuestState.Questing, Staff.Washi, "けしくずは、東の丘ですぞ。\n……何に 使うのでしたかな。"),
    ];

    /// <summary>
    /// The first table gets its state added so that both have the same tuple type and can be
    /// joined. Lines about finished quests come first, then those under way, each in the order of
    /// its table. For Staff.Kei that makes 5 and 7, so 12 rows; for Staff.Oriha only the 5 finished
    /// ones. Somebody without lines gets an empty list.
    /// </summary>
    public static List<WorldNpcNews> Of(int person) =>
    [
        .. from news in All.Select(static done => (done.Quest, State: QuestState.Cleared, done.Person, done.Line)).Concat(UnderWay)
           where news.Person == person
           select new WorldNpcNews { QuestId = news.Quest, State = news.State, Line = news.Line },
    ];
}

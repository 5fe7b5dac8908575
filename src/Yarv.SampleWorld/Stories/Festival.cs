/*
 * Describes the first main chapter as data: four quests that lead from rubber bands through a
 * rumour and a store to the king backstage. Each quest pairs a target with its talks, phone
 * messages, gossip and reminders. The closing talks of the second and fourth quests go on to a
 * choice through Then, and Asides holds further scripts, two of which pass through Letter for a
 * shared ending. The picture tuples are shared by the talks, the asides and Pictures, while Finale
 * is both a quest id and the condition of the wall that Scenery puts before the king's double.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Chat;
using static Yarv.SampleWorld.Mood;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>わすれものたちの文化祭: from a poster that rolls up to the king who has waited for a year.</summary>
sealed class Festival() : Story(Number, Staff.Kei, "わすれものたちの文化祭",
    "めくれたポスターの下に、古いポスターがあります。上のを丸めれば読めるのに、輪ゴムがありません！")
{
    /// <summary>
    /// It is a const because it is passed to the base constructor, where instance members can't be
    /// read. Quest ids are this number times 1000 plus a counter: 1 * 1000 + 2 gives 1002 for the
    /// first quest, and the three constants below carry on with 1003 to 1005.
    /// </summary>
    public const int Number = 1;

    /// <summary>Its quests from the second one on.</summary>
    public const int Rumour = 1003, Store = 1004, Finale = 1005;

    // What the gallery keeps of it.
    static readonly (string File, int Sheet)
        OldTale = ("gallery_0003", 0), Crossing = ("gallery_0003", 1), Dance = ("gallery_0004", 0), Cord = ("gallery_0004", 1), Confetti = ("gallery_0004", 2);

    /// <summary>
    /// Puts the story among the main ones, as LateParcels does. The short stories, such as
    /// FirstFish or FirstWork, leave Category alone and keep what Story gives them.
    /// </summary>
    public override QuestCategory Category => QuestCategory.Main;

    /// <summary>
    /// Names stories by their Number constants instead of literals, so a renumbered story is
    /// followed here by itself. FirstErrand, FirstFish and FirstWork wait for the same story, so a
    /// change to this one alone makes the chapter open at another time than they do.
    /// </summary>
    public override int[] After => [RunawayPins.Number];
    /// <summary>
    /// Pay is set on the story, not on its quests. Kei tells the player in the second quest that
    /// thanks come all at once at the end of the festival, so pay moved to a single quest would
    /// contradict her.
    /// </summary>
    public override int Money => 1000;
    /// <summary>
    /// The getter builds a new list on every read, so a caller that adds to or removes from the
    /// list does not change what the next reader sees. The second argument of Amount is the number
    /// of pieces, here 3 of paint; the letter and the title leave it to the default.
    /// </summary>
    public override List<GeneralItem> Rewards => [Amount(Materials.Paint, 3), Amount(Keepsakes.Letter), Amount(Titles.FestivalStar)];

    /// <summary>The king's dressing room, behind his door: his double stands there to be beaten, but only by friends.</summary>
    public override IEnumerable<(int Field, float X, PlacedThing Thing)> Scenery =>
        [(Fields.RulerBridge, 96.3f, Signs.WallUntil(Finale)), (Fields.RulerBridge, 98.3f, Dangers.Dummy.Placed())];

    /// <summary>
    /// Holds the same tuples that the scripts pass to Show: OldTale and Crossing in the second
    /// quest's closing talk, Dance, Cord and Confetti in the last one's. A picture is a file and a
    /// sheet within it, so Crossing is sheet 1 of the file whose sheet 0 is OldTale. A new picture
    /// has to be added here as well as shown in a talk, or the gallery's list lacks it.
    /// </summary>
    public override IReadOnlyList<(string File, int Sheet)> Pictures => [OldTale, Crossing, Dance, Cord, Confetti];

    /// <summary>
    /// The entries follow the plot, and their texts build on each other: the poster names the king,
    /// Zara's tale leads to the store, and the notice there leads backstage. In the talks,
    /// Show(null) takes the picture away before characters act on the stage again, and a Cover is
    /// undone by a Cover with null once the mood has passed. In the last quest's opening talk Dan
    /// names three gold pins and three eraser crumbs for the ruler; FirstWork's call gives the same
    /// amounts, so keep the two in step.
    /// </summary>
    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(1002, "輪ゴムが足りない", Led(TargetType.DeliverItem, Materials.RubberBand, 2, NaviType.EnemyDropItem, Materials.RubberBand),
            "ワゴピョンが、東の丘ではねている。輪ゴムは二本あればいい。", "二本そろった。のびないうちに、とどけよう。")
        {
            // Talks made with isOverField give no moods to their lines, while the full scripts
            // pass one for characters who have entered. Gossip uses an index initializer, which
            // writes into the dictionary the quest already has and lets a repeated key overwrite
            // the earlier line; Messages and Reminders are assigned as whole lists. A Leader line
            // is only for whoever plays that pupil, so message 102 has one for each of the four.
            // This quest delivers items, so its second reminder waits for Reportable; the quests
            // with other targets use Clearable.
            Start = new TalkScript(isOverField: true)
                .Say(Kei, "輪ゴムなら、ワゴピョンです。\n東の丘で、のびのび しています。"),
            End = new TalkScript(isOverField: true)
                .Say(Kei, "ありがとうな。……今のは、\n工作部の だんさんの まねです。")
                .Say(Kei, "一本で ポスターを くるり。\nもう一本で、気を ひきしめます。")
                .Tell("下から、去年の ポスターが\n顔を 出した。")
                .Say(Kei, "「四時 さいごは 大王」……？\n大王とは、どなたでしょう。"),
            Messages =
            [
                new(102, Riku, "大王のおやつ",
                    Says(Riku, "大王のおやつ。何だと思う。"),
                    Leader(Hinata, "大もりカレー！"),
                    Leader(Sota, "ぜんぶ！ おれと早食い勝負だ！"),
                    Leader(Tsumugi, "うすく切った夕やけ、\nだと思います。"),
                    Leader(Riku, "プリン。たぶん。"),
                    Says(Riku, "よし。取っておく。")),
                Chat.Letter(202, Zara, "池から",
                    "もしもし。ざらじいじゃ。", "もしもし。……声が出んぞ。", "字でよいのか。では書く。\n今夜も、カサカサ来ておる。"),
            ],
            Gossip =
            {
                [Staff.Washi] = "大王……。はて、どこかで\n会ったような。",
                [Staff.Dan] = "大王？ し、知らないぞ！ ヒゲの\n上下が ぎゃくな やつなんて！",
                [Staff.Chiyo] = "夜の池の 音？ うちの パンの\nふくろじゃ ないよ。……たぶん。",
                [Staff.Kei] = "輪ゴムの おかげで、気が\n二センチ しまりました。",
                [Staff.Zara] = "カサカサは 魚じゃない。\nわすれものの 行列じゃよ。",
                [Staff.Oriha] = "大王さま？ 顔の 大きな 方なら、\n知っているわ。",
            },
            Reminders =
            [
                (QuestState.Questing, Staff.Kei, "ワゴピョンは、東の丘です。\nきそく正しく、はねています。"),
                (QuestState.Reportable, Staff.Kei, "輪ゴムは、けいじばんへ どうぞ。\nわたしは、もう のびません。"),
            ],
        },
        new(Rumour, "池のうわさ", Wanted(TargetType.TalkNpc, Staff.Zara, 1),
            "夜の池で、紙の音がするらしい。ざらじいは、昼も池にいる。", "おばけではなかった。けいさんに知らせよう。")
        {
            Start = new TalkScript()
                .Tell("放課後の 校庭を、うわさが\n走りまわっている。")
                .Tell("工作部の ひなたと つむぎも、\nうわさに つかまった。")
                .Enter(Hinata, Tsumugi)
                .Say(Hinata, "去年の 文化祭に、大王なんて\nいたっけ？", Normal)
                .Say(Tsumugi, "雨で、早く おわったから……。\nさいごを 見た人は、いないの。", Sad)
                .Feel(Hinata, Effects.QuestionMark)
                .Say(Hinata, "そういえば、夜の池から\n音が するって、ほんとう？", Surprise)
                .Say(Tsumugi, "ほんとう……。カサ、カサって、\n紙の こすれる音が したの。", Normal)
                .Say(Hinata, "紙の音なら、紙の大王だ！\n池の ざらじいに 聞こう！", Joy),
            End = new TalkScript().Then(ChapterChoices.OldTale).Remember(Galleries.Pond)
                .Show(OldTale)
                .Tell("そうたも いっしょに、ざらじいの\n話を 聞いた。")
                .At("pond", isOutside: true)
                .Enter(Sota, Zara)
                .Show(Crossing)
                .Say(Zara, "夜になると、わすれものが\n紙ぶねで 池を わたるんじゃ。", Normal)
                .Show(null)
                .Feel(Sota, Effects.ExclamationMark).Act(Sota, TalkActs.Start, Surprise).Cover(Sota, FaceSheet.Gloom)
                .Say(Sota, "うわっ、こわい話か！？", Surprise)
                .Say(Zara, "いや。小さい旗を ふって、\n楽しそうに わたっておる。", Joy).Cover(Sota, null)
                .Say(Sota, "なんだ、遠足か！\nどこまで 行くんだ？", Joy)
                .Say(Zara, "えんぴつの森の 倉庫じゃ。\n……昔話も、聞いていくか？", Normal),
            Messages =
            [
                new(103, Sota, "行列に入った！",
                    Says(Sota, "行列のうしろにならんだ！"),
                    Says(Tsumugi, "気づかれませんでしたか？"),
                    Says(Sota, "旗を一本くれた。\nおれ、わすれものあつかい？"),
                    Says(Riku, "服に、名前は。"),
                    Says(Sota, "書いてない。"),
                    Says(Hinata, "それは、わすれものだね。")),
            ],
            Gossip =
            {
                [Staff.Washi] = "ならんで 歩く。それだけで、\nりっぱな 出しものですぞ。",
                [Staff.Dan] = "あの旗、作ったのは おれだ！\n九十九本で、あきた！",
                [Staff.Chiyo] = "行列の 子たちにも、\nパンの 耳を あげたいな。",
                [Staff.Kei] = "行列は、きちんと 一列でした。\nまっすぐな わすれものです。",
                [Staff.Zara] = "むかしむかし、わしは まっ白な\n紙じゃった。……うらも じゃ。",
                [Staff.Oriha] = "倉庫の へやは 三つ。\n折り返しては、だめよ。",
            },
            Reminders =
            [
                (QuestState.Questing, Staff.Kei, "おれいは、文化祭の さいごに、\nまとめて お出しします。"),
                (QuestState.Clearable, Staff.Kei, "報告は、けいじばんへ どうぞ。\nうわさ話は、小声で。"),
                (QuestState.Clearable, Staff.Zara, "カサカサは、わすれものの 行列。\nけいさんに 話して おやり。"),
            ],
        },
        new(Store, "わすれもの倉庫", Wanted(TargetType.ClearDungeonGroup, Fields.LostStore, 1),
            "行列は、えんぴつの森の倉庫に入っていった。あとをおいかけよう。", "かべに、はり紙があった。けいさんに見せよう。")
        {
            End = new TalkScript(isOverField: true)
                .Tell("倉庫の かべの はり紙を、\nけいさんに 見せた。")
                .Pin("dance")
                .Tell("「おどりの れんしゅう中です。\n本番は、舞台うらで 大王さまと」")
                .Say(Kei, "……わたしたち、おどりの\nじゃまを していましたね。"),
            Messages =
            [
                new(104, Hinata, "大王へのおみやげ",
                    Says(Hinata, "大王に会いに行こう！\nおみやげは、何がいい？"),
                    Leader(Hinata, "大きい声の「こんにちは」！"),
                    Leader(Sota, "おれ！ 荷物も運べる！"),
                    Leader(Tsumugi, "紙ふぶきを、\n色べつにつつみます。"),
                    Leader(Riku, "けしゴム。新品。"),
                    Says(Sota, "決まり！ ものさし橋に集合！")),
            ],
            Gossip =
            {
                [Staff.Washi] = "四時に なると、なぜか\nひもを さがして しまうのです。",
                [Staff.Dan] = "おれの旗で おどってたのか！\nもう 一本 作ってくる！",
                [Staff.Chiyo] = "大王さまに、パンを 焼いたの。\n……お口、あくかな？",
                [Staff.Kei] = "おわびの 手紙を 書きました。\n三十まいに なりました。",
                [Staff.Zara] = "大王の なき声で、魚が\nねぶそくじゃ。早く 行ってやれ。",
                [Staff.Oriha] = "目が まんまるに なったら、\nベロが 来るわ。ころがって。",
            },
            Reminders =
            [
                (QuestState.Clearable, Staff.Kei, "はり紙は、けいじばんへ どうぞ。\nしわは、のばしてから。"),
            ],
        },
        new(Finale, "舞台うらの大王", Wanted(TargetType.ClearDungeonGroup, Fields.Backstage, 1),
            "ノート高原の舞台うらで、出番をわすれられた大王がないている。タクシーの地図は、右上でめくれる。", "服が紙ふぶきだらけだ。このまま、校庭のけいじばんへ報告に行こう。")
        {
            Start = new TalkScript()
                .Tell("ものさし橋の むこう、舞台うらで\n大王が ないているらしい。")
                .Enter("RM", Washi, "L")
                .Say(Washi, "去年の 四時……。はて、わしは\n何を していましたかな。")
                .Enter(Hinata, Oriha)
                .Say(Hinata, "大王は 一年間、ずっと\n出番を 待ってたんだね。", Sad)
                .Say(Oriha, "ええ。待ちすぎて、紙が\nカチカチに なったの。", Normal)
                .Say(Dan, "カチカチなら、名人の じょうぎ！\nまだなら、作って いけ！")
                .Say(Dan, "工作室で、金の画びょう 三つと\nけしくず三つだ！……ふむなよ！")
                .Say(Hinata, "まっすぐ むかえに 行こう！\n「出番ですよー！」って！", Joy)
                .Say(Oriha, "タクシーの 地図を、右上で\nめくって。うらが ノート高原よ。", Normal)
                .Say(Oriha, "ベロが のびたら、よけてね。\n……うれしいと、出るの。", Joy),
            End = new TalkScript().Then(ChapterChoices.Encore).Remember(Galleries.FestivalNight).Remember(Galleries.King)
                .Show(Dance)
                .Tell("その夜の 舞台うら。わすれものが\nせいぞろいしている。")
                .Tell("そして、さいごは 大王。\nのりで もとどおりに なっている。")
                .Say(Sota, "大王って、くす玉だったのか！\nおれたち、すごく たたいたぞ！")
                .Say(Tsumugi, "あごの下の ひもを、引くだけで\nよかったみたい……。")
                .Say(Sota, "先に 言ってくれー！")
                .Say(King, "大王、いたくない。\nひもを 引く人を、待っている。")
                .At("backstage")
                .Enter(Washi, Kei)
                .Show(null).Cover(Washi, FaceSheet.Gloom)
                .Say(Washi, "ひもを 引く係は、わしでした。\n雨で、すっかり わすれたのです。", Sad)
                .Say(Kei, "「とりに行けば、わすれものでは\nない」。先生の ことばです。", Normal)
                .Cover(Washi, null).Say(Washi, "……まいりましたな。\n大王どの、お待たせしました。", Joy)
                .Leave()
                .Show(Cord)
                .Tell("わし先生が、ひもを 引いた。\n今年の 雨は、紙ふぶきだ。")
                .Show(Confetti)
                .Say(King, "ぱっかーん。大王、まんぞく。\n……もう一回 やりたい。"),
            Messages =
            [
                new(105, Hinata, "まだ出てくる",
                    Says(Hinata, "大王の紙ふぶき、\nまだ服から出てくる！"),
                    Says(Sota, "おれは、くつから！"),
                    Says(Tsumugi, "わたしは、かみから紙が。"),
                    Says(Riku, "べんとうから。\n赤いのは、にんじんだった。"),
                    Says(Hinata, "ぜんぶ集めて、\n大王に返しに行こう！")),
                Chat.Letter(203, Oriha, "アンコール",
                    "大王さまの舞台、\n今日も満員よ。", "四人まで、いっしょに\n出られるの。", "校庭のとびらへどうぞ。\nつるを折って、待ってるわ。"),
            ],
            Gossip =
            {
                [Staff.Washi] = "とりに行けば、まにあいますぞ。\n大人の わすれものでも。",
                [Staff.Dan] = "大王の ヒゲを つけなおした！\n今度は 左右が ぎゃくだ！",
                [Staff.Chiyo] = "紙ふぶきパン、作ってみたの。\n……かみきれないって。",
                [Staff.Kei] = "四すみ、とまりました。\nゆうべは まっすぐ ねむれました。",
                [Staff.Zara] = "池に 紙ふぶきが ういとる。\n魚が おしゃれを しておる。",
                [Staff.Oriha] = "大王さまは、毎日 のりで\nもとどおり。アンコール中よ。",
            },
            Reminders =
            [
                (QuestState.Questing, Staff.Kei, "おわびの 手紙、三十まいです。\nノート高原は、地図の 右上から。"),
                (QuestState.Clearable, Staff.Kei, "報告は、けいじばんへ どうぞ。\nえんぴつは、けずって あります。"),
            ],
        },
    ];

    /// <summary>
    /// Each id is a quest id with one more digit: 1003 gives 10032 and 10033, and 1005 gives 10052
    /// and 10053. The last two go through Letter, so both end with the same lead to the next
    /// chapter; they show Confetti themselves because each is a new script, and Letter clears it
    /// once Washi and Kei have entered. Inside this class the plain name Letter means the method
    /// below, which hides the one imported from Chat; that is why the messages above must write
    /// Chat.Letter.
    /// </summary>
    public override IEnumerable<(int Id, TalkScript Script)> Asides =>
    [
        (10032, new TalkScript().At("pond", isOutside: true)
            .Enter(Sota, Zara)
            .Say(Zara, "むかしむかし、わしは まっ白な\n紙じゃった。……おしまい。", Joy)
            .Say(Sota, "みじかっ！", Surprise)),
        (10033, new TalkScript().At("pond", isOutside: true)
            .Enter(Sota, Zara)
            .Say(Zara, "なんと。一行で おわるのに。", Surprise)
            .Say(Zara, "まあ よい。話は くさらん。\nまた おいで。", Joy)),
        (10052, Letter(new TalkScript().Show(Confetti).Say(King, "大王、のりで とじて かわかす。\n今度は、みんなが 待つ番。"))),
        (10053, Letter(new TalkScript().Show(Confetti).Say(King, "では、あした。\n大王、待つのは とくい。"))),
    ];

    /// <summary>The chapter ends with the way to the next one, whatever the player has answered.</summary>
    static TalkScript Letter(TalkScript script) => script
        .Tell("紙ふぶきの 中に、手紙が 一通。\n金の画びょうが ささっている。")
        .Enter(Washi, Kei)
        .Show(null)
        .Say(Kei, "金の画びょう！ これで\nポスターの すみが とまります！", Joy)
        .Enter("LM", Hinata, "R")
        .Say(Hinata, "けいさん、手紙！ 手紙！", Surprise)
        .Tell("「もちぬしさんへ。つぎは\n地下室で 待っています」")
        .Say(Kei, "この学校に、地下室は\nありません。", Normal)
        .Enter("LM", Washi, "R")
        .Say(Washi, "……ないことに\nなっておりますな。", Normal)
        .Tell("わすれものたちの 文化祭、\nおしまい。つづきは、地下室で。");
}

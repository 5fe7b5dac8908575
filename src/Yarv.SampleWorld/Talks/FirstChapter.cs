/*
 * Writes the first chapter's talks as pairs of an id and a script, and lists the gallery pictures
 * that they show. Each chain works on a single TalkScript, whose methods add lines and return it,
 * so the order of the calls is the order of play. Talks made with isOverField run while the field
 * goes on; the others stop it and mostly put people on a stage. Two talks pass through Letter,
 * which adds the same ending to both. Nothing is checked for length or a proper end until Build is
 * called on a script.
 */
using System.Collections.Generic;
using static Yarv.SampleWorld.Mood;
using static Yarv.SampleWorld.Speaker;

namespace Yarv.SampleWorld;

/// <summary>The talks of the first chapter, by the quest that they begin or end.</summary>
static class FirstChapter
{
    // What the gallery keeps of it.
    static readonly (string File, int Sheet)
        OldTale = ("gallery_0003", 0), Crossing = ("gallery_0003", 1), Dance = ("gallery_0004", 0), Cord = ("gallery_0004", 1), Confetti = ("gallery_0004", 2);

    /// <summary>
    /// Static fields are set in the order in which they are written, so this list must stay below
    /// the five pictures; above them it would be filled with empty pairs. Sheets count from 0
    /// within each file, hence Crossing is sheet 1 of the first file and Dance is sheet 0 of the
    /// next. The talks show the same fields, so a picture changed there changes in both places.
    /// </summary>
    public static readonly IReadOnlyList<(string File, int Sheet)> Pictures = [OldTale, Crossing, Dance, Cord, Confetti];

    /// <summary>
    /// Each read writes all scripts anew. Then and Remember stand at the head since Build refuses a
    /// script whose last line isn't a TALK; Cover comes before the closing words for the same
    /// reason. Cover with null also wipes the mood, so it goes before the Say that sets a new one.
    /// Entering a taken place sends its holder away: in 10050 Oriha replaces Washi at RM. Dan isn't
    /// on that stage, so his lines have no place and no lip movement. In 10051 people enter behind
    /// the picture, and Show(null) then reveals them. Texts use 、 because a comma throws.
    /// </summary>
    public static IEnumerable<(int Id, TalkScript Script)> All =>
    [
        (10011, new TalkScript(isOverField: true)
            .Say(Kei, "三びき、そろいました！\nこれで ポスターが とまります。")
            .Say(Kei, "にげなかった 金の画びょうが、\n一本 あまりました。おれいです。")
            .Say(Kei, "……あ。ポスターの すみは、\n四つでした。")
            .Say(Kei, "ひなたさん、そうたさん、\nつむぎさん、交代で おさえて！")),
        (10020, new TalkScript(isOverField: true)
            .Say(Kei, "輪ゴムなら、ワゴピョンです。\n東の丘で、のびのび しています。")),
        (10021, new TalkScript(isOverField: true)
            .Say(Kei, "ありがとうな。……今のは、\n工作部の だんさんの まねです。")
            .Say(Kei, "一本で ポスターを くるり。\nもう一本で、気を ひきしめます。")
            .Tell("下から、去年の ポスターが\n顔を 出した。")
            .Say(Kei, "「四時 さいごは 大王」……？\n大王とは、どなたでしょう。")),
        (10030, new TalkScript()
            .Tell("放課後の 校庭を、うわさが\n走りまわっている。")
            .Tell("工作部の ひなたと つむぎも、\nうわさに つかまった。")
            .Enter(Hinata, Tsumugi)
            .Say(Hinata, "去年の 文化祭に、大王なんて\nいたっけ？", Normal)
            .Say(Tsumugi, "雨で、早く おわったから……。\nさいごを 見た人は、いないの。", Sad)
            .Say(Hinata, "そういえば、夜の池から\n音が するって、ほんとう？", Surprise)
            .Say(Tsumugi, "ほんとう……。カサ、カサって、\n紙の こすれる音が したの。", Normal)
            .Say(Hinata, "紙の音なら、紙の大王だ！\n池の ざらじいに 聞こう！", Joy)),
        (10031, new TalkScript().Then(ChapterChoices.OldTale).Remember(Galleries.Pond)
            .Show(OldTale)
            .Tell("そうたも いっしょに、ざらじいの\n話を 聞いた。")
            .At("pond")
            .Enter(Sota, Zara)
            .Show(Crossing)
            .Say(Zara, "夜になると、わすれものが\n紙ぶねで 池を わたるんじゃ。", Normal)
            .Show(null)
            .Act(Sota, TalkActs.Start, Surprise).Cover(Sota, FaceSheet.Gloom)
            .Say(Sota, "うわっ、こわい話か！？", Surprise)
            .Say(Zara, "いや。小さい旗を ふって、\n楽しそうに わたっておる。", Joy).Cover(Sota, null)
            .Say(Sota, "なんだ、遠足か！\nどこまで 行くんだ？", Joy)
            .Say(Zara, "えんぴつの森の 倉庫じゃ。\n……昔話も、聞いていくか？", Normal)),
        (10032, new TalkScript().At("pond")
            .Enter(Sota, Zara)
            .Say(Zara, "むかしむかし、わしは まっ白な\n紙じゃった。……おしまい。", Joy)
            .Say(Sota, "みじかっ！", Surprise)),
        (10033, new TalkScript().At("pond")
            .Enter(Sota, Zara)
            .Say(Zara, "なんと。一行で おわるのに。", Surprise)
            .Say(Zara, "まあ よい。話は くさらん。\nまた おいで。", Joy)),
        (10041, new TalkScript(isOverField: true)
            .Tell("倉庫の かべの はり紙を、\nけいさんに 見せた。")
            .Pin("dance")
            .Tell("「おどりの れんしゅう中です。\n本番は、舞台うらで 大王さまと」")
            .Say(Kei, "……わたしたち、おどりの\nじゃまを していましたね。")),
        (10050, new TalkScript()
            .Tell("ものさし橋の むこう、舞台うらで\n大王が ないているらしい。")
            .Enter("RM", Washi, "L")
            .Say(Washi, "去年の 四時……。はて、わしは\n何を していましたかな。")
            .Enter(Hinata, Oriha)
            .Say(Hinata, "大王は 一年間、ずっと\n出番を 待ってたんだね。", Sad)
            .Say(Oriha, "ええ。待ちすぎて、紙が\nカチカチに なったの。", Normal)
            .Say(Dan, "カチカチか！ ひなたに 名人の\nじょうぎを 作ってやれ！")
            .Say(Dan, "工作室で、金の画びょう 三つと\nけしくず三つだ！……ふむなよ！")
            .Say(Hinata, "まっすぐ むかえに 行こう！\n「出番ですよー！」って！", Joy)
            .Say(Oriha, "タクシーの 地図を、右上で\nめくって。うらが ノート高原よ。", Normal)
            .Say(Oriha, "ベロが のびたら、よけてね。\n……うれしいと、出るの。", Joy)),
        (10051, new TalkScript().Then(ChapterChoices.Encore).Remember(Galleries.FestivalNight).Remember(Galleries.King)
            .Show(Dance)
            .Tell("その夜の 舞台うら。わすれものが\n旗を ふって おどっている。")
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
            .Say(King, "ぱっかーん。大王、まんぞく。\n……もう一回 やりたい。")),
        (10052, Letter(new TalkScript().Show(Confetti).Say(King, "大王、のりで とじて かわかす。\n今度は、みんなが 待つ番。"))),
        (10053, Letter(new TalkScript().Show(Confetti).Say(King, "では、あした。\n大王、待つのは とくい。"))),
        (20011, new TalkScript(isOverField: true).Enter(Zara)
            .Say(Zara, "どれどれ、見に 来たぞ。\n……おや、手に 何か あるぞ。")
            .Tell("手のひらに、赤い はなまる。\nアカペンの しわざだ。")
            .Say(Zara, "わしより 先に ほめおった。\nできた 魚じゃ。")),
        (30011, new TalkScript(isOverField: true).Enter(Chiyo)
            .Say(Chiyo, "おいしい！ おれいに、わたしの\nとっておきを 教えるね。")
            .Teach(Recipes.Stew)
            .Say(Chiyo, "お店の メニューにも\n「焼きアカペン」と 書こうっと。")
            .Cover(Chiyo, FaceSheet.Blush).Say(Chiyo, "……書く ペンを、\n焼いちゃった。")),
        (40011, new TalkScript(isOverField: true).Enter(Dan)
            .Say(Dan, "いいぞ！ まがってるところが、\nいちばん いい！")
            .Say(Dan, "おれの 第一作は、いすだった。\n足を 上に つけちまった！")
            .Say(Dan, "だから、ぼうしかけに した！\nまちがいじゃない。発明だ！")),
        (70011, new TalkScript(isOverField: true).Enter(Dan)
            .Say(Dan, "にあう！ まっさらな エプロンは、\nこれから 作る 人の しるしだ！")
            .Say(Dan, "よごれは、自分で つけるんだ。\nおれのは、十年もの！")
            .Say(Dan, "……一度、あらわれかけた。\nひっしで 守ったぞ！")),
        (80011, new TalkScript(isOverField: true).Enter(Chiyo)
            .Say(Chiyo, "あたたかい！ これなら、\nもうすぐ ひらくよ。")
            .Say(Chiyo, "……あら。ポケットの パンも、\nいっしょに 焼けてる。")),
        (90010, new TalkScript(isOverField: true)
            .Say(Washi, "大事な メモを、まちがえて\nけしてしまいました。")
            .Say(Washi, "ですが、けしくずは\nおぼえて おりますぞ。")),
        (90011, new TalkScript(isOverField: true)
            .Say(Washi, "どれ、つなげて 読みますぞ。\n……「けしくずを、あつめる」。")
            .Say(Washi, "もう あつまって おりますな。\nさすがは、わしの メモですぞ。")),
        (60010, new TalkScript()
            .HoldUp("fold")
            .Enter(Hinata, Tsumugi)
            .Say(Hinata, "手紙の うらの 地図、\n線が 一本しか ないよ！", Surprise)
            .Say(Tsumugi, "これ、道じゃなくて……\n折り目だと 思うの。", Normal)
            .Act(Hinata, TalkActs.Hop, Joy)
            .Say(Hinata, "折り目なら、おりはさんだ！\n聞きに 行こう！", Joy)),
        (60011, new TalkScript()
            .Enter(Hinata, Oriha)
            .Say(Oriha, "ええ、折り目よ。ここを 折ると\n……ほら、とびらの 形。", Normal)
            .Say(Hinata, "東の丘の、あの とびらだ！", Surprise)
            .Say(Oriha, "地下は 毎日 へやが かわるの。\nはしを そろえて 行きなさい。", Joy)),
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

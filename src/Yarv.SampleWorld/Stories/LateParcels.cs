/*
 * Describes the second main chapter as data: four quests in which old parcels are found in the
 * cellar, their addresses read, a substitute for the seal arranged and the parcels received. Three
 * of the quests are bound to cellar floors, whose numbers the Floor helper turns into targets, and
 * the third collects ink pads instead. Evening is shared by the last talk and the gallery's list,
 * and the side talks come from ParcelScenes.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Chat;
using static Yarv.SampleWorld.Mood;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>
/// 二十年おくれのおとどけもの: class 4-1 sent parcels to its grown-up selves, and forgot them. They have piled up and become their own postman.
/// </summary>
sealed class LateParcels() : Story(Number, Staff.Kei, "二十年おくれのおとどけもの",
    "手紙の小さい字に「おあずかりします」とあります。二十年前から、です。")
{
    /// <summary>
    /// Base of the quest ids: 10 * 1000 + 1 gives 10001. It is a const so that it can be passed to
    /// the base constructor.
    /// </summary>
    public const int Number = 10;

    /// <summary>
    /// Ids of the four quests in the order in which Quests lists them. The side scripts of Festival
    /// have ids from 10032 on, in the same range of numbers but clear of these.
    /// </summary>
    public const int Absence = 10001, Addresses = 10002, Seal = 10003, Delivery = 10004;

    public override QuestCategory Category => QuestCategory.Main;
    /// <summary>
    /// The same condition as in DailyParade and DailyPatrol, so this chapter and the two daily
    /// stories wait for one and the same story.
    /// </summary>
    public override int[] After => [LetterMap.Number];
    /// <summary>
    /// Gold and money belong to the whole story. Kei says in the second quest that the reward is
    /// handed over at the end in one go, so the quests themselves name none.
    /// </summary>
    public override int Gold => 20;
    public override int Money => 2000;
    /// <summary>
    /// One keepsake parcel entry and ten medals, in a list made anew on every read, so callers can
    /// change their copy without touching the next one.
    /// </summary>
    public override List<GeneralItem> Rewards => [Amount(Keepsakes.SomebodysParcel), Amount(Keepsakes.FestivalMedal, 10)];

    /// <summary>
    /// The floors go 1, 4, 5; Oriha's reminder tells the player that the second and third may be
    /// skipped. The second quest has two targets, three gimmicks and, through Also, the clearing of
    /// floor 4, and it ends with a call to Dan, so it has EndCall where the others have End. In the
    /// last talk Riku's line is added only if he is in the party, so the lines around it must make
    /// sense without it.
    /// </summary>
    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(Absence, "長いおるす", Floor(1),
            "東の丘の地下「けしごむ通り」に、二十年前の手がかりがあるらしい。", "かべに、矢じるしがあった。けいさんに見せよう。")
        {
            // A floor's dungeon number is the cellar's number times ten plus the floor, so floor 1
            // adds the digit 1 at the end. Floor computes the same number for the target; the
            // digit here and the argument of Floor must agree, or the quest points to one floor
            // and counts another. The scheme holds for floors 1 to 9: a floor 10 would give
            // (Cellar + 1) * 10, which belongs to the next group's numbers.
            DungeonGroup = Dungeons.Cellar, Dungeon = Dungeons.Cellar * 10 + 1,
            StartsBy = QuestStartType.ForcePhone,
            StartCall = Chat.Call(Kei, "長いおるす",
                "もしもし、けいです。\n手紙に、小さい字があります。", "「おるすでしたので、\n地下でおあずかりします」", "日づけは、二十年前です。\n……長いおるすですね。", "地下室の とびらは、東の丘です。\nまず、いちばん上の 階へ。"),
            End = new TalkScript(isOverField: true)
                .Tell("けしごむ通りに、矢じるし。\n「四年一組の 小包は、この下」")
                .Say(Kei, "「おあずかりします」とは、\n小包の ことでした！")
                .Say(Kei, "二十年前の 四年一組……。\nわたしの クラスです。")
                .Say(Kei, "出した おぼえは ありません。\nノートにも、書いて いません。"),
            Gossip =
            {
                [Staff.Washi] = "四年一組……。出席を\nとりわすれて おりました。",
                [Staff.Dan] = "おれも 四年一組だ！\nつくえに ほって ある！",
                [Staff.Chiyo] = "二十年前の パンなら、\nもう 石よ。",
                [Staff.Kei] = "二十年ぶんの 線を、\n引きなおして います。",
                [Staff.Zara] = "四年一組？ わしは そのころも\nざらじいじゃ。",
                [Staff.Oriha] = "ゆうびん局は、地下の 四階よ。\n紙なら、四つ折りね。",
            },
            Reminders =
            [
                (QuestState.Questing, Staff.Kei, "地下室は、東の丘の とびらです。\nまず、いちばん上の 階へ。"),
                (QuestState.Clearable, Staff.Kei, "矢じるしは、けいじばんへ どうぞ。\n向きは そのままで。"),
            ],
        },
        new(Addresses, "あて名を読もう", Wanted(TargetType.Gimmick, 0, 3),
            "東の丘の地下四階、ゆうびん局に小包が三つ。読んでいいのは、あて名だけ。", "「大人のだんへ」。けいじばんで、本人に電話しよう。")
        {
            Also = [Floor(4)], DungeonGroup = Dungeons.Cellar, Dungeon = Dungeons.Cellar * 10 + 4,
            EndsBy = QuestFinishType.BoardPhone,
            Start = new TalkScript()
                .Enter(Hinata, Oriha)
                .Feel(Hinata, Effects.ExclamationMark)
                .Say(Hinata, "けいさんと おりはさん、\n同じ クラスだったの！？", Surprise)
                .Say(Oriha, "だんと ちよもよ。……小包？\nおぼえて いないわ。", Normal)
                .Say(Hinata, "じゃあ、あて名を 読みに 行こう！", Joy)
                .Say(Oriha, "中は 見ないでね。\n……はずかしい 年ごろだったの。", Joy),
            EndCall = Chat.Call(Dan, "大人のだんへ",
                "おう、だんだ！ なに、\n「大人のだんへ」だと？", "このきたない字……。\nおれだ！ まちがいない！", "受けとりに、はんこがいる？\nはんこは、わし先生だ！"),
            Messages =
            [
                new(107, Sota, "字のなぞ",
                    Says(Sota, "だんさんの字、おれと同じだ！"),
                    Says(Riku, "読めない。"),
                    Says(Tsumugi, "味がある、と思います。"),
                    Says(Riku, "味。どんな。"),
                    Says(Sota, "食べるなよ！")),
            ],
            Gossip =
            {
                [Staff.Washi] = "はんこ……。そこまでは\nおぼえて おるのですが。",
                [Staff.Dan] = "字は きたないが、\n気もちは きれいだ！",
                [Staff.Chiyo] = "「大人の ちよへ」……。\nちゃんと、なれて いるかな。",
                [Staff.Kei] = "「けい」の 「い」が、\n一ミリ 右に よって いました。",
                [Staff.Zara] = "わしの 小包？ 魚なら、\nもう およいで いったじゃろ。",
                [Staff.Oriha] = "むかしの わたし、字が かたいの。\n折り目が つきそう。",
            },
            Reminders =
            [
                (QuestState.Questing, Staff.Oriha, "ゆうびん局は、地下の 四階よ。\n二階と 三階は、とばして いいの。"),
                (QuestState.Questing, Staff.Kei, "ごほうびは、さいごに まとめて\nおとどけします。……おくれずに。"),
                (QuestState.Clearable, Staff.Kei, "だんさんには、けいじばんから\n電話できます。声は 大きいです。"),
            ],
        },
        new(Seal, "はんこのかわり", Led(TargetType.DeliverItem, Materials.InkPad, 2, NaviType.EnemyDropItem, Materials.InkPad),
            "スタンプダケは、えんぴつの森。お肉はついてこない。", "二つそろった。ゆびをあらって、けいじばんへ。")
        {
            Start = new TalkScript()
                .Enter(Washi, Kei)
                .Say(Kei, "先生、学校の はんこは\nどちらに ありますか。", Normal)
                .Say(Washi, "なくさない 所に しまいました。\n二十年前、小包の 中に。", Joy)
                .Say(Kei, "その小包は、はんこが ないと\nわたして もらえません！", Surprise)
                .Say(Washi, "……よく できて おりますな。", Surprise)
                .Say(Kei, "朱肉だけ、二つ おねがいします。\nはんこの かわりは、あります。", Sad),
            End = new TalkScript(isOverField: true)
                .Say(Kei, "「ありがとうな」が、くせに\nなって しまいました。")
                .Say(Kei, "朱肉、二つ。右の 親ゆびと、\n左の 親ゆびの ぶんです。")
                .Say(Kei, "ためしに、ペタッ。\n……わたし、うずまきでした。"),
            Gossip =
            {
                [Staff.Washi] = "朱肉は お肉では ありません。\n……一口、なめました。",
                [Staff.Dan] = "おれの 親ゆびは、ボンドで\nツルツルだ！ おせない！",
                [Staff.Chiyo] = "パンにも、親ゆびの あと。\nジャムを 入れる 所よ。",
                [Staff.Kei] = "朱肉が、ノートに ペタリ。\n……はなまるに 見えます。",
                [Staff.Zara] = "ゆびを かせ？\nつりが おわってからじゃ。",
                [Staff.Oriha] = "小包の 山がね、ゆっくり\n息を して いるの。",
            },
            Reminders =
            [
                (QuestState.Questing, Staff.Kei, "スタンプダケは、えんぴつの森です。\nゆびは、わたしが 用意します。"),
                (QuestState.Reportable, Staff.Kei, "朱肉は、けいじばんへ どうぞ。\n服には つけないで ください。"),
            ],
        },
        new(Delivery, "おとどけ係", Floor(5),
            "地下五階で、小包の山が動いている。親ゆびをわすれずに。", "受けとった！ けいじばんで、みんながそわそわしている。")
        {
            DungeonGroup = Dungeons.Cellar, Dungeon = Dungeons.Cellar * 10 + 5,
            End = new TalkScript().Remember(Galleries.OldClass)
                .Show(Evening)
                .Tell("夕方の 校庭。四年一組が、\n二十年ぶりに そろった。")
                .Say(Dan, "「いすの足は、上か 下か？」\nむかしから まよってたのか！")
                .Say(Chiyo, "「やきたてです」。コンコン。\n……いい音が するの。")
                .IfInParty(Riku, static talk => talk.Say(Riku, "食べる。"))
                .Say(Kei, "「線が 一本 まがりました」。\n……ゆるします。")
                .Say(Oriha, "つるが 九百九十九羽。\n「あと一羽は、大人の わたしへ」")
                .Tell("おりはさんは、だまって 折った。\nこれで、千羽。")
                .Say(Washi, "はんこも ありましたぞ。\n……もう、いりませんな。")
                .Say(Postman, "おそく なりました。")
                .Say(Washi, "おくれたのでは ありません。\n遠くから 来たのですぞ。")
                .Tell("小包が、一つ のこった。\n「二十年後の ひなたへ」")
                .Say(Hinata, "わたしの字だ！\n……まだ、書いて ないよ？")
                .Tell("二十年おくれの おとどけもの、\nおしまい。お話は、ここまで。"),
            Messages =
            [
                new(106, Kei, "二十年後のじぶんへ",
                    Says(Kei, "二十年後のじぶんに、\n何を送りますか？"),
                    Leader(Hinata, "大きい声の「ただいま」！"),
                    Leader(Sota, "おれ！ 中に入る！"),
                    Leader(Tsumugi, "今日の雲を、\nたたんで入れます。"),
                    Leader(Riku, "けしゴム。まだ新品。"),
                    Says(Kei, "いいですね。\nわたしは、めがねふきを。")),
                Chat.Letter(204, Zara, "池のとびら",
                    "ざらじいじゃ。字にも、なれた。", "池のとびらの向こうに、\nだれか来ておる。", "顔ぶれは、日がわりじゃ。\nわしは、つりで動けん。"),
            ],
            Gossip =
            {
                [Staff.Washi] = "はんこは、なくさない 所へ\nしまいましたぞ。……はて。",
                [Staff.Dan] = "いすの足は、下だ！\nこれで 今夜は ねむれる！",
                [Staff.Chiyo] = "二十年ものの パン、\nくぎが 打てたよ。",
                [Staff.Kei] = "うずまきの 線も、\nちゃんと つながって いました。",
                [Staff.Zara] = "まっ白な 紙が とどいた。\n……わしの 写真じゃな。",
                [Staff.Oriha] = "千羽 いるわ。\n数えても いいわよ。",
                [Animals.Bird] = "チュン！（あて先が 読めた。\nむねを はっている）",
            },
            Reminders =
            [
                (QuestState.Questing, Staff.Kei, "小包の 山は、地下の 五階です。\n親ゆびは、もちましたか？"),
                (QuestState.Clearable, Staff.Kei, "小包は、けいじばんの 前で\nあけましょう。……みんなで。"),
            ],
        },
    ];

    /// <summary>
    /// The scripts live in ParcelScenes, unlike those of Festival, which are written out in the
    /// story itself.
    /// </summary>
    public override IEnumerable<(int Id, TalkScript Script)> Asides => ParcelScenes.Talks;

    /// <summary>
    /// Lists the picture that the last quest's closing talk shows; both read the same field, so the
    /// gallery and the talk can't drift apart.
    /// </summary>
    public override IReadOnlyList<(string File, int Sheet)> Pictures => [Evening];

    /// <summary>
    /// A file and the sheet within it. It may stand below its users because Quests and Pictures are
    /// getters, which read it when they are called and not while the class is being set up.
    /// </summary>
    static readonly (string File, int Sheet) Evening = ("gallery_0005", 0);

    /// <summary>A floor of the cellar, and the way to its door.</summary>
    static TargetParam Floor(int number) => Led(TargetType.ClearDungeon, Dungeons.Cellar * 10 + number, 1, NaviType.Dungeon, Dungeons.Cellar);
}

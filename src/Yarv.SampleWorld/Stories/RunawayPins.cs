/*
 * Holds the opening story: it leaves After empty, so it waits for no other, and its one quest asks
 * for PinChick three times. The quest carries all that surrounds the chase: the closing talk with
 * Kei, two phone messages, what the staff say afterwards, and reminders for two of its states.
 * Story.All lists the story through Book.Find.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Chat;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>にげた画びょう: the first story, to which a new player is led.</summary>
sealed class RunawayPins() : Story(Number, Staff.Kei, "にげた画びょう",
    "けいじばんの画びょうが、ピヨピヨと\nにげました。ポスターが落ちる前に、\n三びき、つれもどしてください。")
{
    public const int Number = 5;
    /// <summary>
    /// The quest's own number, which does not follow from Number. Talk numbers derive from it, so
    /// EndId is 1001 * 10 + 1 = 10011.
    /// </summary>
    public const int Chase = 1001;

    /// <summary>
    /// Category stays Side, for which the base would answer true, so this has to be overridden.
    /// </summary>
    public override bool IsCancelable => false;     // nothing else is there yet to be done
    public override int Gold => 0;
    public override List<GeneralItem> Rewards => [Amount(Materials.GoldPin)];

    /// <summary>
    /// Each read builds new quests. The Gossip initializer below fills the dictionary that
    /// StoryQuest has just made for that instance, so entries are not shared between reads.
    /// </summary>
    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(Chase, "ガビョコをさがせ", Wanted(TargetType.Enemy, PinChick.Number, 3),
            "東の丘に、画びょうのあなが、てん、てん、てん。", "三びきそろった。けいさんが待っている。")
        {
            End = new TalkScript(isOverField: true)
                .Say(Kei, "三びき、そろいました！\nこれで ポスターが とまります。")
                .Say(Kei, "にげなかった 金の画びょうが、\n一本 あまりました。おれいです。")
                .Say(Kei, "……あ。ポスターの すみは、\n四つでした。")
                .Say(Kei, "ひなたさん、そうたさん、\nつむぎさん、交代で おさえて！"),
            Messages =
            [
                new(101, Hinata, "ポスターのすみ",
                    Says(Hinata, "ポスターのすみ、\nぺろんってなってるね。"),
                    Says(Sota, "さっき、鼻でおさえてきた！"),
                    Says(Riku, "画びょうが一本少ない。\nいい日だ。"),
                    Says(Hinata, "りく、画びょうこわいの？"),
                    new(Sota, $"{PinChick.Number}", MessageType.EnemyStamp),
                    new(Riku, $"{Stamps.Id(11)}", MessageType.Stamp)),
                Chat.Letter(201, Dan, "つめたいカプセル",
                    "だんだ！ カプセルは、\nひろっただけじゃ、つめたいぞ！", "左上のマシンに入れろ！\nチケットかジェムで動く！", "あとは、戦え！ あったまる！\n……おれが先に、あったまった。"),
            ],
            Gossip =
            {
                [Staff.Washi] = "ポスターが おじぎを しています。\nよい 心がけですぞ。",
                [Staff.Dan] = "ポスターなら、おれが 一日\nおさえてて やるぞ！",
                [Staff.Chiyo] = "画びょうは 売り切れよ。\n足が はえて、出ていったの。",
                [Staff.Kei] = "画びょうを 返す？ だめです。\nおれいは、おれいです。",
                [Staff.Zara] = "さっき、光る魚が はねた。\n……画びょうじゃった。",
                [Staff.Oriha] = "あの めくれた すみ。\n折り目が、まだ あまいわ。",
            },
            Reminders =
            [
                (QuestState.Acceptable, Staff.Washi, "ゆびを 右へ すべらせて、けいじばんへ。\nすべって よいのは、ゆびだけですぞ。"),
                (QuestState.Clearable, Staff.Kei, "画びょうは、けいじばんへ どうぞ。\nわたしに とめると、いたいです。"),
            ],
        },
    ];
}

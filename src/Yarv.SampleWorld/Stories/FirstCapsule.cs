/*
 * Defines Chiyo's short story about warming a capsule: her call opens its one quest, gathering
 * ether completes it, and her talk closes it.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>はじめてのカプセル: what warms them.</summary>
sealed class FirstCapsule() : Story(Number, Staff.Chiyo, "はじめてのカプセル",
    "そのカプセル、つめたくない？\nあたためましょう。パンみたいにね。")
{
    public const int Number = 8;

    public override int[] After => [FirstMeal.Number];
    public override List<GeneralItem> Rewards => [Amount(Foods.Croquette)];

    /// <summary>
    /// No item is named, so the id is 0, and 50 is the amount to gather. The quest's text also says
    /// fifty, so change both together.
    /// </summary>
    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(8001, "あたためますか？", Wanted(TargetType.GetEther, 0, 50),
            "家に帰るわすれものは、エーテルをおいていく。五十つぶで、ほかほかになる。", "ほんのり、あたたかい。けいじばんへ行こう。")
        {
            // Chat.Call gives the chat id 0, the mark of a quest's call, and makes Chiyo the
            // speaker of each line.
            StartsBy = QuestStartType.BoardPhone,
            StartCall = Chat.Call(Chiyo, "あたためますか？",
                "もしもし、ちよです。\nカプセル、つめたくない？", "わすれものを家に帰すと、\nエーテルがもらえるの。", "それで、あたためてあげて。\n……パンは、レンジでね。"),
            End = new TalkScript(isOverField: true).Enter(Chiyo)
                .Say(Chiyo, "あたたかい！ これなら、\nもうすぐ ひらくよ。")
                .Say(Chiyo, "……あら。ポケットの パンも、\nいっしょに 焼けてる。"),
        },
    ];
}

/*
 * Defines Dan's first lesson in crafting: his phone call opens the one quest, making something
 * completes it, and his talk closes it.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>はじめての工作</summary>
sealed class FirstWork() : Story(Number, Staff.Dan, "はじめての工作",
    "まよったら、まず手をうごかせ！ おすすめは、名人のじょうぎだ！")
{
    public const int Number = 4;

    public override int[] After => [RunawayPins.Number];
    public override List<GeneralItem> Rewards => [Amount(Materials.Glue, 2)];

    /// <summary>
    /// The id 0 with AllCraft leaves open what is made, so the ruler is only advice, as the quest's
    /// text says; one piece is enough.
    /// </summary>
    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(4001, "だんの工作教室", Led(TargetType.AllCraft, 0, 1, NaviType.Craft, 0),
            "まずは、名人のじょうぎだ。ほかの物でも、まがっていても、作品だ。", "できた！ けいじばんで、じまんしよう。")
        {
            // The materials and the price of 300 are plain text in the call. Nothing here ties
            // them to the recipe, so they must be edited by hand when it changes.
            StartsBy = QuestStartType.Phone,
            StartCall = Chat.Call(Dan, "名人のじょうぎ",
                "おう、聞こえるか！ だんだ！", "金の画びょう三本と、\nけしくず三つを持ってこい！",
                "あと300オンブー。\n名人のじょうぎが作れるぞ！", "……字なのに、さけんじまった。"),
            End = new TalkScript(isOverField: true).Enter(Dan)
                .Say(Dan, "いいぞ！ 手で 作ったって、\nひと目で わかる！")
                .Say(Dan, "おれの 第一作は、いすだった。\n足を 上に つけちまった！")
                .Say(Dan, "だから、ぼうしかけに した！\nまちがいじゃない。発明だ！"),
        },
    ];
}

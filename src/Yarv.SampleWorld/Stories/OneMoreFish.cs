using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>もう一ぴき: hangs there again as soon as it is done.</summary>
sealed class OneMoreFish() : Story(Number, Staff.Zara, "もう一ぴき",
    "一ぴきつれると、もう一ぴきほしくなる。六十年、そうじゃ。")
{
    public const int Number = 25;

    public override int[] After => [LetterMap.Number];
    public override int Area => 2;
    public override ScenarioResetType? Returns => ScenarioResetType.None;
    public override int Gold => 0;
    public override List<GeneralItem> RewardsEachTime => [Amount(Materials.Chopsticks)];

    public override IReadOnlyList<StoryQuest> Quests =>
    [
        // The way leads to the easiest fish, by which shores are known.
        new(25001, "もう一ぴき", Led(TargetType.CollectItem, Materials.BlueFish, 1, NaviType.Collection, Materials.RedFish),
            "すいさい池で、アオペンを一ぴき。赤四ひきに、青一ぴき。さっきのは、数えない。", "つれた！ ……もう一ぴき、ほしいかも。けいじばんへ行こう。")
        {
            End = new TalkScript(isOverField: true).Enter(Zara)
                .Say(Zara, "百オンブーと わりばしじゃ。\n……顔に「もう一ぴき」と ある。"),
        },
    ];
}

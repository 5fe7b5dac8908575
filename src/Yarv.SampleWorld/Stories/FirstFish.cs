/*
 * Defines Zara's fishing story, whose one quest asks for a single red fish and ends with his visit
 * at the noticeboard. FirstMeal waits for this story, so the meals open only after it.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>はじめての魚つり</summary>
sealed class FirstFish() : Story(Number, Staff.Zara, "はじめての魚つり",
    "わしは、池のほとりで待っておる。\n魚も待っておる。")
{
    public const int Number = 2;

    public override int[] After => [RunawayPins.Number];
    public override int Area => 2;
    public override List<GeneralItem> Rewards => [Amount(Materials.BlueFish)];

    /// <summary>
    /// Wanted takes just a type, an id and a count, with no navigation target as Led has. The way
    /// to the water is told by Zara's Questing reminder instead.
    /// </summary>
    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(2001, "ざらじいの宿題", Wanted(TargetType.CollectItem, Materials.RedFish, 1),
            "アカペンを一ぴき、つってみるんじゃ。あせって、顔まで赤くせんでよい。", "つれた！ 手のひらが、なんだかくすぐったい。けいじばんへ行こう。")
        {
            // The quest's text sends the player to the noticeboard, away from Zara's pond, so he
            // has to Enter before his first line.
            End = new TalkScript(isOverField: true).Enter(Zara)
                .Say(Zara, "どれどれ、見に 来たぞ。\n……おや、手に 何か あるぞ。")
                .Tell("手のひらに、赤い はなまる。\nアカペンの しわざだ。")
                .Say(Zara, "わしより 先に ほめおった。\nできた 魚じゃ。"),
            Reminders =
            [
                (QuestState.Questing, Staff.Zara, "かんばんの むこうの ふちで、\nさおを 出すんじゃ。……しーっ。"),
                (QuestState.Clearable, Staff.Zara, "けいじばんへ 行っておいで。\n魚は 足が はやい。ないのにな。"),
            ],
        },
    ];
}

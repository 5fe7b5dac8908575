/*
 * Offers a daily errand after LetterMap: five pickups, ended by a talk with Chiyo, with bread as
 * the reward each time.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>おとしものひろい</summary>
sealed class LostAndFound() : Story(Number, Staff.Chiyo, "おとしものひろい",
    "五回ひろったら、パンをあげる。ひろったパンじゃないよ。")
{
    public const int Number = 24;

    public override int[] After => [LetterMap.Number];
    public override ScenarioResetType? Returns => ScenarioResetType.Daily;
    /// <summary>
    /// The first run pays the inherited Gold of 10, and later ones pay 2 in its place.
    /// </summary>
    public override int LaterGold => 2;
    public override int Money => 200;
    public override List<GeneralItem> RewardsEachTime => [Amount(Materials.Bread, 2)];

    /// <summary>
    /// CrayonStone only steers the arrow; the target itself has the value 0 and counts to five.
    /// </summary>
    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(24001, "おとしものひろい", Led(TargetType.AllCollectItem, 0, 5, NaviType.Collection, Materials.CrayonStone),
            "クレヨン石でも、紙の花でもいい。こしをかがめて、五回。", "五回ひろった。こしをのばして、けいじばんへ。")
        {
            End = new TalkScript(isOverField: true).Enter(Chiyo)
                .Say(Chiyo, "ありがとう！ はい、パン。\nちゃんと、いま 焼いたの。")
                .Say(Chiyo, "……あ。落とした。\nもう一つ、焼くね！"),
        },
    ];
}

/*
 * Describes a story that resets daily and has a single quest: score enough points in the boss
 * rush, then hear Oriha's closing talk. The properties are answers to what Story asks, and those
 * that return lists build a new one at each call.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>大王のひまつぶし</summary>
sealed class BoredKing() : Story(Number, Staff.Oriha, "大王のひまつぶし",
    "大王さまが、たいくつでヒゲをあんでいるの。ものさし橋のポスターから、どうぞ。")
{
    /// <summary>
    /// The quest's id, 23001, is written out and doesn't follow this number.
    /// </summary>
    public const int Number = 23;

    /// <summary>A round, also with the first weapons.</summary>
    const int Points = 1500;

    public override int[] After => [LetterMap.Number];
    public override int Area => 3;
    public override ScenarioResetType? Returns => ScenarioResetType.Daily;
    public override int LaterGold => 2;
    public override int Money => 200;
    public override List<GeneralItem> RewardsEachTime => [Amount(Keepsakes.FestivalMedal, 2)];

    /// <summary>
    /// The goal comes from Points, but both texts spell out 千五百点, so they must change with it.
    /// </summary>
    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(23001, "大王のひまつぶし", Led(TargetType.GetRushPointTotal, 0, Points, NaviType.Dungeon, Fields.KingsGym),
            "ヒゲが三つあみになる前に、ボスラッシュで千五百点！ 近道は、タクシーの下の赤いおに。", "千五百点！ ヒゲがほどけた。けいじばんへ行こう。")
        {
            End = new TalkScript(isOverField: true).Enter(Oriha)
                .Say(Oriha, "大王さまの ヒゲ、ほどけたわ。\nありがとう。")
                .Say(Oriha, "……いまは、まゆげを\nあんでいるの。"),
        },
    ];
}

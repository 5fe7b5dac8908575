/*
 * Defines a story that returns daily, in which Kei asks for twenty enemies of whatever kind. The
 * overrides set its opening condition and pay, and Quests holds the one quest.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>本日の見まわり: ends on the spot where the last one falls.</summary>
sealed class DailyPatrol() : Story(Number, Staff.Kei, "本日の見まわり",
    "二十ぴき、しずめてください。数は、わたしが数えます。")
{
    public const int Number = 21;

    public override int[] After => [LetterMap.Number];
    public override ScenarioResetType? Returns => ScenarioResetType.Daily;
    public override int LaterGold => 2;
    public override int Money => 200;
    public override List<GeneralItem> RewardsEachTime => [Amount(Materials.DrawingPaper, 3)];

    /// <summary>
    /// Id 0 goes with AllEnemy because no kind is singled out. The count of 20 is repeated in the
    /// story's opening line, the quest's closing text and Kei's talk, so change them together.
    /// </summary>
    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(21001, "本日の見まわり", Led(TargetType.AllEnemy, 0, 20, NaviType.EnemyAll, 0),
            "どの子でもいい。けいさんのえんぴつが、むこうで正の字を書いている。", "二十ぴき、しずまった。")
        {
            // The talk can start away from the noticeboard, so the script brings Kei in with Enter
            // before she speaks.
            EndsBy = QuestFinishType.AnywhereTalk,
            End = new TalkScript(isOverField: true).Enter(Kei)
                .Say(Kei, "二十。\n……気もちは、二十一です。"),
        },
    ];
}

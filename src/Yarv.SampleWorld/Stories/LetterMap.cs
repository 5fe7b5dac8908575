/*
 * Defines the main story that follows Festival and opens the way to those that name
 * LetterMap.Number in their After. Story.All picks it up through Book.Find and sorts it by Id. Its
 * single quest asks for one talk with Oriha, and two TalkScript chains hold what is said at its
 * beginning and end.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Mood;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>線が一本の地図: what follows from the letter that the festival has brought. It begins and ends by itself, wherever the player is.</summary>
sealed class LetterMap() : Story(Number, Staff.Oriha, "線が一本の地図",
    "手紙のうらの地図には、線が一本だけ。おりはさんなら、読めるかな？")
{
    public const int Number = 6;

    public override QuestCategory Category => QuestCategory.Main;
    public override int[] After => [Festival.Number];
    /// <summary>
    /// Replaces the default of 10, while Money stays at the inherited 100.
    /// </summary>
    public override int Gold => 0;
    public override List<GeneralItem> Rewards => [Amount(Foods.Pudding)];

    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(6001, "線が一本の地図", Wanted(TargetType.TalkNpc, Staff.Oriha, 1),
            "おりはさんは、校庭のとびらの前にいる。", "線は、折り目だった。")
        {
            // Both replace the default BoardTalk. As Start and End are set, StartId becomes 60010
            // and EndId 60011.
            StartsBy = QuestStartType.ForceTalk, EndsBy = QuestFinishType.ForceTalk,
            Start = new TalkScript()
                .HoldUp("fold")
                .Enter(Hinata, Tsumugi)
                .Say(Hinata, "手紙の うらの 地図、\n線が 一本しか ないよ！", Surprise)
                .Say(Tsumugi, "これ、道じゃなくて……\n折り目だと 思うの。", Normal)
                .Feel(Hinata, Effects.LightBulb).Act(Hinata, TalkActs.Hop, Joy)
                .Say(Hinata, "折り目なら、おりはさんだ！\n聞きに 行こう！", Joy),
            End = new TalkScript()
                .Enter(Hinata, Oriha)
                .Say(Oriha, "ええ、折り目よ。ここを 折ると\n……ほら、とびらの 形。", Normal)
                .Say(Hinata, "東の丘の、あの とびらだ！", Surprise)
                .Say(Oriha, "とびらの むこうが、地下室よ。\nはしを そろえて 行きなさい。", Joy),
        },
    ];
}

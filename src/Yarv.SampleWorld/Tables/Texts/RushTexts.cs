/*
 * Supplies the boss rush texts for ranks, scores and rewards, which Messages turns into rows
 * together with the other topics.
 */
using System.Collections.Generic;
using static Yarv.MessageKey;

namespace Yarv.SampleWorld;

/// <summary>The boss rush and its rankings.</summary>
static class RushTexts
{
    /// <summary>
    /// Texts for one score and for the total score run in parallel and differ by the word 合計. In
    /// both DESC texts {0} is the points reached and {1} the reward won, so 500 points read
    /// "500ポイントのごほうびに" on the first line.
    /// </summary>
    public static readonly IReadOnlyDictionary<MessageKey, string> All = new Dictionary<MessageKey, string>
    {
        [RANKING_RANK_RISED] = "{0}位アップ！",
        [RANKING_RANK_KEEP] = "順位キープ",
        [RANKING_POINT_ARRIVAL_REWARD] = "{0}ポイント！",
        [RANKING_POINT_ARRIVAL_REWARD_DESC] = "{0}ポイントのごほうびに、\\n{1}を手に入れた！",
        [RANKING_TOTAL_POINT_ARRIVAL_REWARD] = "合計{0}ポイント！",
        [RANKING_TOTAL_POINT_ARRIVAL_REWARD_DESC] = "合計{0}ポイントのごほうびに、\\n{1}を手に入れた！",
        [NO_EVENTS] = "いま、開かれているボスラッシュはありません。",
        [BOSSRUSH_RESULT_REWARD] = "ごほうびを、プレゼントに送りました。",
        [COLOSSEUM_POINT_COMPLETE_TEXT] = "スコアのごほうびコンプリート！",
        [COLOSSEUM_TOTAL_POINT_COMPLETE_TEXT] = "合計スコアのごほうびコンプリート！",
        [COLOSSEUM_NON_RANK_REWARDS_TEXT] = "順位のごほうびはありません。",
        [COLOSSEUM_NON_POINT_REWARDS_TEXT] = "スコアのごほうびはありません。",
        [COLOSSEUM_NON_TOTAL_POINT_REWARDS_TEXT] = "合計スコアのごほうびはありません。",
        [COLOSSEUM_TOTAL_POINT_TEXT] = "合計 {0}pt",
    };
}

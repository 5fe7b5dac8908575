/*
 * Shows the rewards of a season in one recycling list under three tabs. Setup requests all three
 * lists at once, installs the row handler and opens the ranking tab; a failed request closes the
 * panel instead. After that a tab button just calls Show, which changes nowTabType and the row
 * count without a new request. The list calls back for each row that comes into view, and Fill
 * picks the record by tab and index.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All that a season gives: for ranks, for the best run, and for the sum of all runs.</summary>
[Template("BossRush/PanelBossRushRewards")]
public sealed class PanelBossRushRewards : GrowingPanel
{
    [Stored] public ScrollView ScrollRect;

    /// <summary>Its rows are each a <see cref="RewardListItem"/>.</summary>
    [Stored] public RecyclingList Rows;

    [Stored] public Label DurationText;
    [Stored] public RewardTab RankingTab;
    [Stored] public RewardTab PointTab;
    [Stored] public RewardTab TotalPointTab;
    [Stored] public Label NonRewardText;

    List<RushRankReward> rankRewards = [];
    /// <summary>
    /// Held in the order that Sort gives, as are the total point rewards: false comes before true,
    /// then fewer points before more. With 100 accepted and 300 and 200 still open, the rows read
    /// 200, 300, 100.
    /// </summary>
    List<RushPointReward> pointRewards = [];
    List<RushTotalPointReward> totalPointRewards = [];
    /// <summary>
    /// Tells Fill which list an index belongs to, so it has to change together with Rows.Count.
    /// </summary>
    RewardTabType nowTabType;

    /// <summary>What is still to be earned comes first.</summary>
    public static List<RushPointReward> Sort(List<RushPointReward>? rewards) =>
        [.. (rewards ?? []).OrderBy(static reward => reward.Accepted).ThenBy(static reward => reward.Point)];

    /// <inheritdoc cref="Sort(List{RushPointReward})"/>
    public static List<RushTotalPointReward> Sort(List<RushTotalPointReward>? rewards) =>
        [.. (rewards ?? []).OrderBy(static reward => reward.Accepted).ThenBy(static reward => reward.Point)];

    /// <param name="button">Leads here.</param>
    public IEnumerator Setup(Transform button, RushInfo season)
    {
        HideIn(button);
        var request = NetworkManager.Request(new RushRewardApi { Param = { RushId = season.RushId, Season = season.Season } });
        yield return request;
        if (request.Response is not { } answer)
        {
            CloseImmediate();
            yield break;
        }

        (rankRewards, pointRewards, totalPointRewards) = (answer.RankRewards ?? [], Sort(answer.PointRewards), Sort(answer.TotalPointRewards));
        DurationText.Text = season.DescribeEnd();
        // Set before Show, whose new row count makes the list ask for rows. The lists are filled
        // by then too.
        Rows.OnRow = (index, row, isShown) =>
        {
            if (isShown)
                Fill(index, row.Get<RewardListItem>()!);
        };
        Show(RewardTabType.Ranking);
    }

    public void OnClickRankingTab() => Show(RewardTabType.Ranking);

    public void OnClickPointTab() => Show(RewardTabType.Point);

    public void OnClickTotalPointTab() => Show(RewardTabType.TotalPoint);

    void Show(RewardTabType type)
    {
        // A tap on the current tab changes nothing and keeps the scroll position.
        if (type == nowTabType)
            return;
        nowTabType = type;
        RankingTab.SetIsSelect(type == RewardTabType.Ranking);
        PointTab.SetIsSelect(type == RewardTabType.Point);
        TotalPointTab.SetIsSelect(type == RewardTabType.TotalPoint);
        // Stops a scroll that is still running, which could otherwise carry the new tab away from
        // its top.
        ScrollRect.StopMoving();
        ScrollRect.Content!.AnchoredPosition = ScrollRect.Content.AnchoredPosition with { Y = 0 };
        var (count, nothing) = type switch
        {
            RewardTabType.Ranking => (rankRewards.Count, MessageKey.COLOSSEUM_NON_RANK_REWARDS_TEXT),
            RewardTabType.Point => (pointRewards.Count, MessageKey.COLOSSEUM_NON_POINT_REWARDS_TEXT),
            _ => (totalPointRewards.Count, MessageKey.COLOSSEUM_NON_TOTAL_POINT_REWARDS_TEXT),
        };
        // Comes after nowTabType has changed; otherwise a row could be filled from the former
        // list, with an index beyond its end.
        Rows.Count = count;
        // A list missing from the answer was replaced by an empty one, so it also ends up here
        // with a count of 0 and shows the text.
        NonRewardText.Object.Active = count == 0;
        NonRewardText.Text = MessageManager.I.Get(nothing);
    }

    void Fill(int index, RewardListItem row)
    {
        (row.OnClickItem, row.OnClickEmblem) = (ShowItem, ShowEmblem);
        // A rank row also gets the entry after its own. For the last one, such as index 2 of 3,
        // ElementAtOrDefault gives null instead of throwing. In the branches below, "is var"
        // matches whatever it gets and merely names the record.
        if (nowTabType == RewardTabType.Ranking)
            row.Setup(rankRewards[index], rankRewards.ElementAtOrDefault(index + 1));
        else if (nowTabType == RewardTabType.Point && pointRewards[index] is var reward)
            row.Setup(reward.Point, reward.Reward, reward.Accepted);
        else if (totalPointRewards[index] is var total)
            row.Setup(total.Point, total.Reward, total.Accepted);
    }

    void ShowItem(GeneralItem item) => PanelItemDetail.Show(this, item, showHowToGet: false);

    void ShowEmblem(Emblem emblem) =>
        UIManager.I.PreparePanel<PanelEmblemDetail>(detail => detail.Setup(emblem), this).Hold(InputLocker.Hold(this));
}

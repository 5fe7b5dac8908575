using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What the player has reached in boss rushes, and what it has brought him.</summary>
sealed class Rushes(Player player)
{
    PlayerState State => player.State;

    /// <summary>What the latest run has brought. Without success before the first one since the servers were started.</summary>
    public RushResultApiResponse Latest { get; private set; } = new() { ErrorMessage = "" };

    bool IsResident => State.Id < PlayerStore.FirstId;

    /// <summary>Null for none. Residents wear what the season before has brought them.</summary>
    public Emblem? EmblemIn(RushSeason season) => IsResident
        ? season.Number > season.Rush.Season ? season.Before.RewardOf(RankIn(season.Before))?.Emblem : null
        : State.Emblems.Find(static emblem => emblem.IsEquip)?.Emblem;

    /// <summary>Without points for a season in which the player hasn't fought. Residents fight alike in all of them.</summary>
    public RushScore ScoreOf(RushSeason season) => IsResident
        ? new() { Best = player.Game.World.Residents.First(row => row.UserId == State.Id).Score }
        : State.RushScores.Find(score => score.RushId == season.Rush.RushId && score.Season == season.Number)
            ?? new() { RushId = season.Rush.RushId, Season = season.Number };

    /// <summary>0 without points.</summary>
    public int RankIn(RushSeason season) => season.Ranking(player.Game).Find(place => place.Player == player).Rank;

    public RushInfo Describe(RushSeason season, RushStatus status)
    {
        var (rush, score, rank) = (season.Rush, ScoreOf(season), RankIn(season));
        return new()
        {
            RushId = rush.RushId,
            Season = season.Number,
            Rank = rank,
            Point = score.Best,
            TotalPoint = score.Total,
            NextPointReward = PointRewards(season).Find(static reward => !reward.Accepted),
            NextTotalPointReward = TotalPointRewards(season).Find(static reward => !reward.Accepted),
            HasTotalPointReward = rush.TotalPointRewards.Count > 0,
            MasterDungeon = player.Game.World.Dungeons[rush.DungeonId].With(season.EndAt),
            Rules = [],
            Status = status,
            FixedRankReward = status == RushStatus.CanReceiveRankReward ? season.RewardOf(rank) : null,
        };
    }

    public List<RushPointReward> PointRewards(RushSeason season)
    {
        var best = ScoreOf(season).Best;
        return season.Rush.PointRewards.ConvertAll(reward => new RushPointReward
        {
            Point = reward.Point, Reward = reward.Reward, Accepted = reward.Point <= best,
        });
    }

    public List<RushTotalPointReward> TotalPointRewards(RushSeason season)
    {
        var total = ScoreOf(season).Total;
        return season.Rush.TotalPointRewards.ConvertAll(reward => new RushTotalPointReward
        {
            Point = reward.Point, Reward = reward.Reward, Accepted = reward.Point <= total,
        });
    }

    /// <summary>Adds a run to its season, and gives at once what its points have earned.</summary>
    public void Finish(RushSeason season, RushResult run)
    {
        var rankBefore = RankIn(season);
        var score = ScoreOf(season);
        if (!State.RushScores.Contains(score))
            State.RushScores.Add(score);
        var (points, totals, best) = (PointRewards(season), TotalPointRewards(season), score.Best);
        score.Best = Math.Max(best, run.TotalPoint);
        score.Total += run.TotalPoint;
        run.GrandTotalPoint = score.Total;

        var rank = RankIn(season);
        if (rankBefore == 0)
            rankBefore = season.Ranking(player.Game).Count + 1;     // who is new in the ranking comes from behind the last
        Latest = new()
        {
            Success = true,
            ErrorMessage = "",
            Result = run,
            Name = player.Game.World.Dungeons[season.Rush.DungeonId].Name,
            Rank = rank,
            ChangeRank = rank > 0 ? rankBefore - rank : 0,
            BestScore = best,
            PointRewards = points.FindAll(reward => !reward.Accepted && reward.Point <= score.Best),
            NextPointReward = points.Find(reward => reward.Point > score.Best),
            TotalPointRewards = totals.FindAll(reward => !reward.Accepted && reward.Point <= score.Total),
            NextTotalPointReward = totals.Find(reward => reward.Point > score.Total),
        };
        foreach (var gift in Latest.PointRewards.Select(static reward => reward.Reward).Concat(Latest.TotalPointRewards.Select(static reward => reward.Reward)))
            player.Gifts.Give(gift!);
    }

    /// <summary>
    /// Closes the seasons that are over: the rewards of their ranks come into the present box, and the emblems to the others.
    /// </summary>
    /// <param name="now">The season that goes on.</param>
    /// <returns>How the last of them has ended; null if the player knows all.</returns>
    public RushInfo? Settle(RushSeason now)
    {
        RushInfo? last = null;
        foreach (var score in State.RushScores.FindAll(score => !score.IsSettled && score.RushId == now.Rush.RushId && score.Season < now.Number))
        {
            score.IsSettled = true;
            last = Describe(now with { Number = score.Season }, RushStatus.CanReceiveRankReward);
            foreach (var gift in last.FixedRankReward?.Rewards ?? [])
                player.Gifts.Send(gift, gift.Amount, $"ボスラッシュ シーズン{score.Season} {last.Rank}位");
            if (last.FixedRankReward?.Emblem is { } emblem)
                State.Emblems.Add(new() { Id = player.NextId(), Emblem = emblem, IsEquip = State.Emblems.Count == 0 });
        }

        return last;
    }

    /// <summary>Puts one emblem on, and the other off.</summary>
    public void Wear(long emblemId)
    {
        if (!State.Emblems.Exists(emblem => emblem.Id == emblemId))
            throw new Refusal(StatusCode.ErrInvalidParam, "そのエンブレムは、持っていません。");
        foreach (var emblem in State.Emblems)
            emblem.IsEquip = emblem.Id == emblemId;
    }
}

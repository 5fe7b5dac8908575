using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>One season of a boss rush. The seasons follow each other without a gap, each as long as the first.</summary>
sealed record RushSeason(WorldRush Rush, int Number)
{
    public DateTime EndAt => Rush.EndAt + (Number - Rush.Season) * (Rush.EndAt - Rush.StartAt);

    public RushSeason Before => this with { Number = Number - 1 };

    /// <summary>Null before the first.</summary>
    public static RushSeason? At(WorldRush rush, DateTime moment) => moment < rush.StartAt
        ? null
        : new(rush, rush.Season + (int)((moment - rush.StartAt) / (rush.EndAt - rush.StartAt)));

    /// <summary>That which is played now in a dungeon; null for any other dungeon.</summary>
    public static RushSeason? Of(Game game, int dungeonId) =>
        game.World.Rushes.Find(rush => rush.DungeonId == dungeonId) is { } rush ? At(rush, game.Clock.Now) : null;

    /// <summary>From that rank down to the next row's; null for who has none.</summary>
    public RushRankReward? RewardOf(int rank) => rank < 1 ? null : RankRewards.FindLast(reward => reward.Rank <= rank);

    /// <summary>By ascending rank, with this season's emblems.</summary>
    public List<RushRankReward> RankRewards => Rush.RankRewards.ConvertAll(reward => new RushRankReward
    {
        Rank = reward.Rank,
        Rewards = reward.Rewards,
        Emblem = reward.Emblem is { } emblem
            ? new() { Id = emblem.Id, Season = Number, IconId = emblem.IconId, Description = emblem.Description }
            : null,
    });

    /// <summary>Whoever has points, the best first. Equal points have the same rank.</summary>
    public List<(int Rank, Player Player)> Ranking(Game game)
    {
        var fighters = game.Players.All.Concat(game.Residents).Select(player => (Player: player, player.Rushes.ScoreOf(this).Best))
            .Where(static fighter => fighter.Best > 0).OrderByDescending(static fighter => fighter.Best).ToList();
        return fighters.ConvertAll(fighter => (1 + fighters.FindIndex(other => other.Best == fighter.Best), fighter.Player));
    }
}

/*
 * Answers the calls of the boss rush. Add registers one handler for each request type, and those
 * that name a rush and a season turn the two numbers into a RushSeason through Find, which throws
 * a Refusal when no rush fits. The order of players comes from the season, while scores, rewards
 * and emblems come from the Rushes of the player concerned. Starting a run opens a dungeon room
 * and hands back a ticket for it.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The boss rush: its season, who is how good in it, and what that brings.</summary>
static class BossRushCalls
{
    /// <summary>
    /// Rank cuts the top of the ranking at this many places; a shorter ranking comes whole.
    /// </summary>
    const int LongestList = 100;

    /// <summary>Who is shown above and below the player.</summary>
    const int Neighbours = 10;

    /// <summary>
    /// Only the first places of another player's current deck, up to this many, are shown in
    /// detail.
    /// </summary>
    const int LargestParty = 3;

    public static void Add(CallTable calls)
    {
        // List leaves out a rush for which RushSeason.At gives null, since OfType lets no null
        // through.
        calls.Add((RushListApi _, Player player) => List(player));
        calls.AddWay((RushStartApi call, Player player) => Start(player, call.Param));
        calls.Add((RushResultApi _, Player player) => player.Rushes.Latest);
        calls.Add((RushRankingApi call, Player player) => Rank(player, Find(player.Game, call.Param.RushId, call.Param.Season)));
        calls.Add((RushRewardApi call, Player player) =>
        {
            var season = Find(player.Game, call.Param.RushId, call.Param.Season);
            return new RushRewardApiResponse
            {
                RankRewards = season.RankRewards,
                PointRewards = player.Rushes.PointRewards(season),
                TotalPointRewards = player.Rushes.TotalPointRewards(season),
            };
        });
        calls.Add((RushUserDetailApi call, Player player) => Describe(player, call.Param));
        calls.Add((RushEmblemListApi _, Player player) => new RushEmblemListApiResponse { UserEmblemList = player.State.Emblems });
        calls.Add((RushEmblemSetApi call, Player player) =>
        {
            // The emblem is put on before the list is read, so the answer is built from the state
            // after the change.
            player.Rushes.Wear(call.Param.UserEmblemId);
            return new RushEmblemSetApiResponse { UserEmblemList = player.State.Emblems };
        });
    }

    /// <summary>How the last season has ended comes once, in place of the one that goes on: clients show only the first.</summary>
    static RushListApiResponse List(Player player) => new()
    {
        RushInfoList =
        [
            .. player.Game.World.Rushes
                .Select(rush => RushSeason.At(rush, player.Game.Clock.Now)).OfType<RushSeason>()
                .Select(season => player.Rushes.Settle(season) ?? player.Rushes.Describe(season, RushStatus.Active)),
        ],
    };

    static RushStartApiResponse Start(Player player, RushStartApiParam wanted)
    {
        var season = Find(player.Game, wanted.RushId, wanted.Season);
        // Find also accepts seasons that are over, so they are turned away here, with a message in
        // the answer instead of an exception. Find has just built this season, so the comparison
        // depends on RushSeason comparing by value.
        if (season != RushSeason.Of(player.Game, season.Rush.DungeonId))
            return new() { ErrorMessage = "このシーズンは もう 終わりました。" };
        // The dungeon of a rush has to have a plan in the world data: the result of this search
        // goes on without a check for null.
        var (room, ticket) = player.Game.Rooms.OpenDungeon(player, player.Game.World.DungeonPlans.Find(plan => plan.DungeonId == season.Rush.DungeonId)!);
        return new() { Success = true, Room = player.Game.Rooms.Describe(room), Ticket = ticket };
    }

    static RushRankingApiResponse Rank(Player player, RushSeason season)
    {
        var ranking = season.Ranking(player.Game);
        // The index counts from 0 and is -1 for a player without a place, who then gets no
        // neighbours. With index 3, Skip(-7) skips nothing and Take(3 + 1 + 10) gives indexes 0 to
        // 13; with index 25 it is Skip(15) and Take(21), so 15 to 35. Without the Min, a player
        // near the top would get more than ten below.
        var own = ranking.FindIndex(place => place.Player == player);
        return new()
        {
            TopUsers = Describe(ranking.Take(LongestList), season),
            AroundUsers = own < 0 ? [] : Describe(ranking.Skip(own - Neighbours).Take(System.Math.Min(own, Neighbours) + 1 + Neighbours), season),
        };
    }

    static List<RushRankUser> Describe(IEnumerable<(int Rank, Player Player)> places, RushSeason season) => [.. places.Select(place =>
    {
        // A ranked player is shown by the leader of the decks, and a leader without a weapon gives
        // equipment 0.
        var (player, leader) = (place.Player, place.Player.Characters.ToRecord(place.Player.Decks.Leader));
        return new RushRankUser
        {
            Rank = place.Rank,
            Point = player.Rushes.ScoreOf(season).Best,
            TotalPoint = player.Rushes.ScoreOf(season).Total,
            UserId = player.State.Id,
            Name = player.State.Name,
            BaseCharaId = leader.BaseCharaId,
            EquipmentId = leader.Weapon?.EquipmentId ?? 0,
            Emblem = player.Rushes.EmblemIn(season),
            PlayerCharaJobId = JobOf(leader),
        };
    })];

    static RushUserDetailApiResponse Describe(Player player, RushUserDetailApiParam wanted)
    {
        var season = Find(player.Game, wanted.RushId, wanted.Season);
        var other = player.Friends.Find(wanted.UserId) ?? throw new Refusal(StatusCode.ErrUserNotFound, "ユーザーが見つかりませんでした。");
        // The deck's ids belong to the other player, so they are looked up among that player's
        // characters and not among those of the one who asks.
        return new()
        {
            Name = other.State.Name,
            HonoraryTitleId = other.State.HonoraryTitleId,
            Emblem = other.Rushes.EmblemIn(season),
            Characters = [.. other.Decks.Current.DeckCharas.Take(LargestParty).Select(place => Describe(other, other.Characters[place.UserCharaId]))],
        };
    }

    static RushRankUserCharacter Describe(Player owner, OwnedCharacter character)
    {
        var record = owner.Characters.ToRecord(character);
        // An empty slot gives id 0, and LevelOf is then handed null. Only the first ability is
        // told, or 0 if the list is empty or missing.
        return new()
        {
            PlayerCharaId = record.PlayerCharaId,
            BaseCharaId = record.BaseCharaId,
            WeaponId = record.Weapon?.EquipmentId ?? 0,
            HeadId = record.Head?.EquipmentId ?? 0,
            BodyId = record.Body?.EquipmentId ?? 0,
            WeaponEnchantLevel = Crafting.LevelOf(record.Weapon),
            HeadEnchantLevel = Crafting.LevelOf(record.Head),
            BodyEnchantLevel = Crafting.LevelOf(record.Body),
            AbilityId = record.Abilities is [var first, ..] ? first.AbilityId : 0,
            Grade = record.Grade,
            PlayerCharaJobId = JobOf(record),
        };
    }

    /// <summary>
    /// Takes the first enabled job; 0 if there is no list or no job in it is enabled.
    /// </summary>
    static int JobOf(UserCharacter character) => character.Jobs?.Find(static job => job.IsEnabled > 0)?.PlayerCharacterJobId ?? 0;

    /// <summary>
    /// A rush covers its own season number and all later ones: a row with Season 3 answers to 3 and
    /// 4 but not to 2. Whether the season is going on isn't checked here, so Start does that
    /// itself.
    /// </summary>
    static RushSeason Find(Game game, int rushId, int number) =>
        game.World.Rushes.Find(rush => rush.RushId == rushId && number >= rush.Season) is { } rush
            ? new RushSeason(rush, number)
            : throw new Refusal(StatusCode.ErrInvalidParam, "そのボスラッシュは ありません。");
}

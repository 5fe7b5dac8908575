using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Whom the player follows, and who follows him. Residents follow back, and one of them follows everybody.</summary>
sealed class Friends(Player player)
{
    const int Everybodys = 1;

    /// <summary>As long as an invitation can be read.</summary>
    static readonly TimeSpan InvitationPause = TimeSpan.FromSeconds(10);

    /// <summary>When the player last read of each new follower.</summary>
    readonly Dictionary<int, DateOnly> welcomes = [];

    /// <summary>When the player last read an invitation of each friend.</summary>
    readonly Dictionary<int, DateTime> invitations = [];

    Game Game => player.Game;

    public IEnumerable<Player> Followed => player.State.FollowIds.Select(Find).OfType<Player>();

    public IEnumerable<Player> Followers => Everybody.Where(other => Follows(other, player));

    /// <summary>All others, real players first.</summary>
    public IEnumerable<Player> Everybody => Game.Players.All.Where(other => other.State.Id != player.State.Id).Concat(Game.Residents);

    public Player? Find(int userId) => userId == player.State.Id ? player : Everybody.FirstOrDefault(other => other.State.Id == userId);

    /// <returns>Null if he follows too many already, or nobody has the id.</returns>
    public UserFollow? Follow(int userId)
    {
        var followed = player.State.FollowIds;
        if (userId == player.State.Id || Find(userId) is not { } other || followed.Count >= Game.World[GeneralParamsGroupId.FollowMax])
            return null;
        if (!followed.Contains(userId))
        {
            followed.Add(userId);
            other.Friends.Welcome(player);
            if (IsResident(other) && userId != Everybodys)
                Welcome(other);
        }

        return Describe(other);
    }

    public void Unfollow(int userId) => player.State.FollowIds.Remove(userId);

    public UserFollow Describe(Player other)
    {
        var leader = other.Characters.ToRecord(other.Decks.Leader);
        return new()
        {
            UserId = other.State.Id,
            Name = other.State.Name,
            BaseCharaId = leader.BaseCharaId,
            EquipmentId = leader.Weapon?.EquipmentId ?? 0,
            IsMutual = AreMutual(player, other),
            HonoraryTitleId = other.State.HonoraryTitleId,
            AppealComment = other.State.AppealComment,
            LastLogin = LastSeen(other),
            PlayerCharacterJobId = leader.Jobs?.Find(static job => job.IsEnabled > 0)?.PlayerCharacterJobId ?? 0,
        };
    }

    /// <summary>When somebody last played; now for who does.</summary>
    public DateTime LastSeen(Player other) =>
        IsResident(other) || Game.Rooms.MembersOf(other).Any() ? Game.Clock.Now : other.State.LastLogin;

    /// <returns>False while the player still reads the last one from that friend.</returns>
    public bool TakeInvitation(Player friend)
    {
        var now = Game.Clock.Now;
        if (now - invitations.GetValueOrDefault(friend.State.Id) < InvitationPause)
            return false;
        invitations[friend.State.Id] = now;
        return true;
    }

    public static bool AreMutual(Player one, Player other) => Follows(one, other) && Follows(other, one);

    /// <summary>
    /// The player reads of a new follower at once if he plays, and else on his phone; of one who comes and goes, once a day.
    /// </summary>
    void Welcome(Player follower)
    {
        var today = Game.Clock.DayOf(Game.Clock.Now);
        if (IsResident(player) || welcomes.GetValueOrDefault(follower.State.Id) == today)
            return;
        welcomes[follower.State.Id] = today;
        player.State.NewFollowers++;
        Game.Rooms.Changed(player);
        Game.Rooms.MainMemberOf(player)?.FollowerNews.Add(follower.State.Name);
    }

    static bool Follows(Player one, Player other) => one.State.FollowIds.Contains(other.State.Id)
        || IsResident(one) && (one.State.Id == Everybodys || other.State.FollowIds.Contains(one.State.Id));

    static bool IsResident(Player other) => other.State.Id < PlayerStore.FirstId;
}

/*
 * Takes a player through a room's stages: Join ties a connection to a room, EnterMap answers with
 * the room's maps and where to resume, EnterField makes the member visible and catches him up, and
 * ExitMap withdraws him. The stages share state on the member: IsInField decides who is shown to
 * whom, and LeftMapAt, set on leaving, is looked at when he next enters a map.
 */
using System;
using System.Linq;
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>The way into a room: join, map, field, and out again.</summary>
static class EntryOperations
{
    static readonly int JoinOperation = new JoinRoomApi().GetOperationCode();

    public static void Add(OperationTable table)
    {
        // Join takes the connection itself instead of a member, since there is no member until it
        // has succeeded.
        table.Add<JoinRoomApi, JoinRoomApiParam>(Join, isOpen: true);
        // The client's It comes back unchanged beside the server's time in seconds since the Unix
        // epoch, taken from the game's clock.
        table.Answer<SyncTimeApi, SyncTimeApiParam>((member, message) => new SyncTimeApiResponse
        {
            It = message.It,
            St = (member.Room.Game.Clock.Now - DateTime.UnixEpoch).TotalSeconds,
        });
        table.Answer<EnterMapApi, EnterMapApiParam>(EnterMap);
        table.Answer<EnterFieldApi, EnterFieldApiParam>(EnterField);
        table.Answer<ExitMapApi, ExitMapApiParam>(ExitMap);
        table.Add<PromoteConnectionApi, PromoteConnectionApiParam>((member, message, _) =>
        {
            member.Connection.IsMain = message.Main;
            // Makes free enemies due for announcement at the next Step, without waiting out the
            // usual two seconds.
            if (message.Main)
                member.Room.Enemies.AnnounceSoon();
        });
        table.Answer<ReloadInfoApi, ReloadInfoApiParam>((_, _) => new ReloadInfoApiResponse { Done = true });
        table.Answer<FlushDataApi, FlushDataApiParam>((_, _) => new FlushDataApiResponse { Done = true });
    }

    /// <summary>A wrong ticket leads to an answer without a type: the client then asks for another room, and closes this connection.</summary>
    static void Join(Rooms rooms, Connection from, JoinRoomApiParam message, bool reliable)
    {
        var member = rooms.Join(from, message);
        // Sent reliably however the request came; a null member gives RoomType.Undefined and owner
        // 0.
        rooms.Outbox.Add(from, JoinOperation, new JoinRoomApiResponse
        {
            Id = message.RoomId,
            Type = member is null ? RoomType.Undefined : (RoomType)member.Room.World.RoomType,
            Key = 1,
            OwnerUser = member?.Room.Dungeon?.MakerId ?? 0,
        }, reliable: true);
    }

    static EnterMapApiResponse EnterMap(Member member, EnterMapApiParam message)
    {
        var (room, place, game) = (member.Room, member.Player.Place, member.Room.Game);
        member.Connection.IsMain = message.Main;
        // Set only if ExitMap noted a real departure, so a first entry or a warp doesn't lead to
        // Rest.
        if (member.LeftMapAt is not null)
            RevivalOperations.Rest(member);
        member.EnterMap();
        room.Objects.TellChanges(member);
        foreach (var quest in member.Player.Quests.Open.Where(member.Player.Quests.IsTaken))
            member.Tell(quest);
        // Resume names the stored character only if the player still owns it; otherwise the leader
        // of his deck takes its place.
        return new()
        {
            Maps = room.World.Maps,
            Enemies = room.Enemies.Kinds,
            ProvinceId = room.World.ProvinceId,
            RespawnTravelId = place.RespawnTravelId,
            ReviveRemains = member.Revival.Remains,
            ReviveExpires = member.Revival.Expires,
            RecoveryDisabled = member.Player.State.RecoveryDisabled,
            Resume = new()
            {
                ZoneId = place.ZoneId,
                Pos = place.Pos,
                CharaId = member.Player.Characters.Owns(place.CharaId) ? place.CharaId : member.Player.Decks.Leader.Id,
                Characters = [.. place.Characters],
            },
        };
    }

    /// <summary>The newcomer sees everybody at once, and everybody him, however long they stand still.</summary>
    static EnterFieldApiResponse EnterField(Member member, EnterFieldApiParam message)
    {
        // Only a view of exactly four values is taken; with null or another length the member
        // keeps the one he had.
        if (message.View is [_, _, _, _])
            member.View = message.View;
        // Enemies.Announce and FirstDay.Step pass over members for whom this is false.
        member.IsInField = true;
        member.Room.Waves.TellStatus(member);
        member.Room.Dungeon?.OnEntered(member);
        member.Room.Enemies.AnnounceSoon();
        member.Room.Residents.ShowTo(member);
        member.Room.FirstDay.ShowTo(member);
        member.TellLuck();
        TellNews(member);
        foreach (var other in member.Room.Members.Where(other => other != member && other.IsInField))
        {
            // Shown in both directions, since neither has seen the other yet.
            PlayerOperations.Show(other, member);
            PlayerOperations.Show(member, other);
        }

        return new() { RelayArea = member.Room.World.Borders };
    }

    /// <summary>
    /// Both marks are cleared at the end, so the next field doesn't repeat the news. The invitation
    /// mark goes even if no invitation was found.
    /// </summary>
    static void TellNews(Member member)
    {
        const int readTime = 8_000;
        var player = member.Player;
        if (player.News is { } news)
            member.Tell(news, readTime);
        if (player.MayMissInvitation && member.Room.Rooms.InvitationFor(player) is { } invitation)
            member.TellOffer(invitation);
        (player.News, player.MayMissInvitation) = (null, false);
    }

    static ExitMapApiResponse ExitMap(Member member, ExitMapApiParam message)
    {
        member.Room.Withdraw(member);
        // A warp, or leaving by a connection that isn't the main one, sets no time, so the next
        // EnterMap doesn't take it for an absence.
        if (member.Connection.IsMain && member.WarpsTo is null)
            member.LeftMapAt = member.Room.Game.Clock.Now;
        return new();
    }
}

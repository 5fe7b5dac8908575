using System;
using System.Collections.Generic;
using Sunderbow.ProtoGen;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>A world that players share. Its enemies and objects go on as long as it is open.</summary>
sealed class Room
{
    readonly HashSet<Player> told = [];

    /// <summary>0 where no boss ends the dungeon.</summary>
    readonly int bossId;

    /// <param name="plan">Null in the open field.</param>
    public Room(Rooms rooms, WorldRoom world, WorldDungeon? plan)
    {
        (Rooms, World) = (rooms, world);
        Id = rooms.NewId(world);
        EmptySince = rooms.Game.Clock.Now;
        Enemies = new Enemies(this);
        Objects = new PlacedObjects(this);
        Residents = new Residents(this);
        FirstDay = new FirstDay(this);
        bossId = plan?.BossEnemyId ?? 0;
        Waves = new Waves(this, plan?.Waves ?? []);
        Dungeon = plan is null ? null : new DungeonRun(this, plan) { Number = rooms.NewPartyNumber() };
    }

    public Rooms Rooms { get; }
    public WorldRoom World { get; }
    public string Id { get; }
    public List<Member> Members { get; } = [];
    public Enemies Enemies { get; }
    public PlacedObjects Objects { get; }
    public Residents Residents { get; }
    public FirstDay FirstDay { get; }
    public Waves Waves { get; }

    /// <summary>Null in the open field.</summary>
    public DungeonRun? Dungeon { get; }

    /// <summary>Whoever goes on in this place comes here. A party is alone in its dungeon.</summary>
    public bool IsCommon { get; init; }

    /// <summary>False while a party still waits for somebody.</summary>
    public bool HasBegun => Dungeon is not { Status: DungeonPartyStatus.Matching };

    public DateTime EmptySince { get; private set; }

    public bool IsField => World.RoomType == (int)RoomType.Field;

    public Game Game => Rooms.Game;

    public Member? MemberOf(Player player) => Members.Find(member => member.Player == player);

    /// <summary>A newer connection of a player takes the place of the older one.</summary>
    public Member Join(Player player, Connection connection, byte[] ticket)
    {
        var member = MemberOf(player);
        if (member is not null && !ReferenceEquals(member.Ticket, ticket))
        {
            Leave(member);      // the game was started anew: the others must not take its first messages for old ones
            member = null;
        }

        if (member is null)
        {
            // For the whole visit, also over a border.
            var revival = Rooms.MainMemberOf(player) is { IsInMap: true } here && here.Room.Dungeon == Dungeon
                ? here.Revival
                : new Revival { Remains = Dungeon is { ForbidsRevivals: true } ? 0 : Game.World[GeneralParamsGroupId.MaxRescueCount] };
            Members.Add(member = new Member(player, this, connection, ticket) { Revival = revival });
        }
        else
        {
            member.Connection.Member = null;
            member.Connection.Peer.Close();
            member.Connection = connection;
            (member.IsInMap, member.IsInField) = (false, false);
        }

        connection.Member = member;
        return member;
    }

    public void Leave(Member member)
    {
        if (!Members.Remove(member))
            return;
        Withdraw(member);
        member.Connection.Member = null;
        Dungeon?.OnLeft(member);
        if (Members.Count == 0)
            EmptySince = Game.Clock.Now;
        Rooms.Changed(member.Player);
    }

    /// <summary>The player has left the map, and hears no more of it.</summary>
    public void Withdraw(Member member)
    {
        member.IsInMap = false;
        Enemies.Free(member);
        Hide(member);
    }

    /// <summary>The others no longer see the player here. Who is in another room with him hears of him there.</summary>
    void Hide(Member member)
    {
        member.IsInField = false;
        member.ShownBy.Clear();
        Residents.Forget(member);
        var notice = new LeaveNotifyApiParam { UserId = member.Id };
        foreach (var other in Members)
        {
            other.ShownBy.Remove(member);
            if (other != member && other.IsInMap)
                other.Send(RoomNotice.Leave, notice);
        }
    }

    /// <summary>
    /// Sends a player's message to everybody who is in a field of the player's rooms, once each. Clients tell both of their rooms, so the
    /// copy for the room that they only look into goes no further.
    /// </summary>
    /// <param name="throughEach">Whoever shares two rooms with the player hears it from both, and knows that he is in both.</param>
    public void Relay(
        Member from, int operation, ProtoGenModelBase message, bool reliable, Func<Member, bool>? isFor = null, bool throughEach = false)
    {
        if (!from.Connection.IsMain)
            return;
        told.Clear();
        foreach (var membership in Rooms.MembersOf(from.Player))
            foreach (var other in membership.Room.Members)
                if (other.Player != from.Player && other.IsInField && (isFor is null || isFor(other))
                    && (told.Add(other.Player) || throughEach))
                    Rooms.Outbox.Add(other.Connection, operation, message, reliable);
    }

    public void Tell(RoomNotice notice, ProtoGenModelBase message) => Tell((int)notice, message, reliable: true);

    public void Tell(int operation, ProtoGenModelBase message, bool reliable)
    {
        foreach (var member in Members)
            if (member.IsInMap)
                Rooms.Outbox.Add(member.Connection, operation, message, reliable);
    }

    /// <summary>Lock areas, waves and the dungeon wait for it.</summary>
    public void OnBeaten(SpawnPoint point)
    {
        if (point.IsBeaten)
        {
            Objects.Show(point.SyncId, PlacementObjectState.Completed);
            Objects.OpenHalls();
            Waves.OnBeaten();
        }

        if (bossId == point.EnemyId)
            Dungeon?.Clear();
    }

    public void Step(DateTime now)
    {
        Dungeon?.Step(now);
        if (Members.Count == 0)
            return;
        if (HasBegun)
        {
            Enemies.Step(now);
            Waves.Step(now);
        }

        Residents.Step(now);
        FirstDay.Step(now);
        Objects.Step(now);
        RevivalOperations.Step(this, now);
        foreach (var member in Members)
            member.FollowerNews.Step(now);
    }
}

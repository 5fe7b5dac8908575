using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Security.Cryptography;
using Yarv.Proto.Game2room;
using TargetType = Yarv.WebAPI.Model.TargetType;

namespace Yarv.Servers;

/// <summary>All rooms that are open, and the tickets to them. Whoever calls it holds the game's gate.</summary>
sealed class Rooms(Game game)
{
    /// <summary>How long a field room goes on without members: its enemies and objects stay as they are.</summary>
    static readonly TimeSpan EmptyTime = TimeSpan.FromMinutes(10);

    /// <summary>A party that has lost its connection may still come back.</summary>
    static readonly TimeSpan EmptyDungeonTime = TimeSpan.FromMinutes(1);

    static readonly TimeSpan SaveTime = TimeSpan.FromSeconds(5);

    readonly List<Room> open = [];
    readonly List<Ticket> tickets = [];
    readonly HashSet<Player> changed = [];
    DateTime nextSave;
    long lastEnemyId = 1_000_000_000;

    sealed record Ticket(byte[] Key, Player Player, Room Room);

    public Game Game => game;

    public Outbox Outbox { get; } = new();

    public MeetingNumbers MeetingNumbers { get; } = new();

    /// <summary>Where the clients reach the rooms; empty as long as nobody serves them.</summary>
    public string Address { get; set; } = "";

    /// <summary>The room of the place where the player goes on, which opens if need be, and a new ticket to it.</summary>
    public (Room Room, byte[] Ticket) Invite(Player player) => Invite(player, game.World.RoomOf(player.Place.ZoneId));

    /// <summary>An open room of that kind, or a new one, and a new ticket to it.</summary>
    public (Room Room, byte[] Ticket) Invite(Player player, WorldRoom world)
    {
        var room = open.Find(room => room.World == world && room.Dungeon?.IsRunOf(player) != false)
            ?? open.Find(room => room.World == world && room.Dungeon!.HasRoomFor(player))
            ?? Open(world, game.World.DungeonPlans.Find(plan => plan.RoomId == world.Id));
        if (room.Dungeon?.Expect(player) == true && player.Place.Characters.Count > 0)
            player.Place.BeginIn(world);
        return (room, Admit(player, room));
    }

    /// <summary>A dungeon of the player's own, and a ticket to it.</summary>
    public (Room Room, byte[] Ticket) OpenDungeon(Player player, WorldDungeon plan)
    {
        var world = game.World.RoomsOfWorld.Find(room => room.Id == plan.RoomId)!;
        var room = Open(world, plan);
        room.Dungeon!.Expect(player);
        if (game.World.RoomOf(player.Place.ZoneId).RoomType == (int)RoomType.Field)
            player.Place.KeepWayBack();
        player.Place.BeginIn(world);
        MainMemberOf(player)?.BeginJourney(game.Clock.Now);
        return (room, Admit(player, room));
    }

    public WebAPI.Model.RoomInfo Describe(Room room) => new() { Id = room.Id, Address = Address };

    /// <summary>The member that the ticket admits; null for a wrong one.</summary>
    public Member? Join(Connection connection, JoinRoomApiParam message)
    {
        if (tickets.Find(ticket => ticket.Key.AsSpan().SequenceEqual(message.Ticket) && ticket.Room.Id == message.RoomId) is not { } found)
            return null;
        Leave(connection);
        return found.Room.Join(found.Player, connection, found.Key);
    }

    /// <summary>The connection has ended, or belongs to somebody else from now on.</summary>
    public void Leave(Connection connection)
    {
        if (connection.Member is { } member && member.Connection == connection)
            member.Room.Leave(member);
        connection.Member = null;
    }

    /// <summary>All rooms in which the player is: two for a moment when crossing from one into the other.</summary>
    public IEnumerable<Member> MembersOf(Player player) => open.SelectMany(room => room.Members).Where(member => member.Player == player);

    /// <summary>Where the player acts; null while he is in no room.</summary>
    public Member? MainMemberOf(Player player) => MembersOf(player).FirstOrDefault(static member => member.Connection.IsMain);

    /// <summary>Counts what a player has done, and tells him of the titles that he earns by it.</summary>
    /// <inheritdoc cref="Titles.Count"/>
    public void Count(Player player, TargetType type, int value = 0)
    {
        var earned = player.Titles.Count(type, value);
        if (earned.Count > 0)
            MembersOf(player).FirstOrDefault()?.Send(RoomNotice.HonoraryTitle, new HonoraryTitleNotifyApiParam { Ids = earned });
        Changed(player);
    }

    /// <summary>Writes the player's file soon.</summary>
    public void Changed(Player player) => changed.Add(player);

    /// <summary>Writes the player's file in this step: what he has just won mustn't get lost.</summary>
    public void Secure(Player player)
    {
        Changed(player);
        nextSave = default;
    }

    public long NextEnemyId() => ++lastEnemyId;

    /// <param name="saves">Gets what is to be written once the gate is free.</param>
    /// <param name="fail">Gets a room that has failed. The others go on.</param>
    public void Step(List<Action?> saves, Action<Room, Exception> fail)
    {
        var now = game.Clock.Now;
        foreach (var room in open)
            try
            {
                room.Step(now);
            }
            catch (Exception exception)
            {
                fail(room, exception);
            }

        open.RemoveAll(room =>
        {
            if (room.Members.Count > 0 || now - room.EmptySince < (room.IsField ? EmptyTime : EmptyDungeonTime))
                return false;
            tickets.RemoveAll(ticket => ticket.Room == room);
            return true;
        });

        if (now < nextSave)
            return;
        nextSave = now + SaveTime;
        saves.AddRange(changed.Select(game.Players.PrepareSave));
        changed.Clear();
    }

    Room Open(WorldRoom world, WorldDungeon? plan)
    {
        var room = new Room(this, world, plan);
        open.Add(room);
        return room;
    }

    byte[] Admit(Player player, Room room)
    {
        tickets.RemoveAll(old => old.Player == player && old.Room == room);
        var ticket = new Ticket(RandomNumberGenerator.GetBytes(16), player, room);
        tickets.Add(ticket);
        return ticket.Key;
    }

    /// <summary>A name that no other room of this run has.</summary>
    public string NewId(WorldRoom world) => string.Create(CultureInfo.InvariantCulture, $"{world.Id}-{RandomNumberGenerator.GetHexString(8, true)}");
}

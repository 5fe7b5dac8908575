using System;
using System.Collections.Generic;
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

    /// <summary>
    /// Where the player goes on: in his dungeon until it has ended for him, else in the field, where he left it. Only who began in a dungeon
    /// gets another one.
    /// </summary>
    public (Room Room, byte[] Ticket) Invite(Player player)
    {
        if (open.Find(room => room.Dungeon?.IsRunOf(player) == true) is { } run)
            return (run, Admit(player, run));
        if (player.Place.FieldZoneId != 0 && !IsField(player.Place))
            player.Place.LeaveDungeon(game.World);
        return Invite(player, game.World.RoomOf(player.Place.ZoneId));
    }

    /// <summary>An open room of that kind, or a new one, and a new ticket to it.</summary>
    public (Room Room, byte[] Ticket) Invite(Player player, WorldRoom world)
    {
        var room = open.Find(room => room.IsCommon && room.World == world && room.Dungeon?.CanTake(player) != false)
            ?? Open(world, game.World.DungeonPlans.Find(plan => plan.RoomId == world.Id), isCommon: true);
        room.Dungeon?.Expect(player);
        return (room, Admit(player, room));
    }

    /// <summary>A dungeon for a new party, and a ticket to it.</summary>
    public (Room Room, byte[] Ticket) OpenDungeon(Player player, WorldDungeon plan) =>
        Enter(player, Open(game.World.RoomsOfWorld.Find(room => room.Id == plan.RoomId)!, plan, isCommon: false));

    /// <summary>The party of that number; null for none.</summary>
    public Room? FindParty(int number) => open.Find(room => room.Dungeon?.Number == number);

    /// <summary>A party that has invited the player, or else one that takes anybody.</summary>
    public Room? FindOpenParty(Player player, int dungeonId)
    {
        var waiting = open.FindAll(room => room.Dungeon is { } run && run.DungeonId == dungeonId && run.IsWaitingFor(player));
        return waiting.Find(room => room.Dungeon!.HasInvited(player)) ?? waiting.Find(static room => room.Dungeon!.IsOpen);
    }

    /// <summary>The words of a party that still waits for the player; null for none.</summary>
    public string? InvitationFor(Player player) => open.Select(room => room.Dungeon?.InvitationFor(player)).FirstOrDefault(static words => words is not null);

    /// <summary>Somebody looks for companions, and has a free place for the player.</summary>
    public bool IsRecruiting(Player player, int dungeonId) => FindOpenParty(player, dungeonId) is not null;

    /// <summary>The run in which the player is; null for none.</summary>
    public DungeonRun? RunOf(Player player) => open.Find(room => room.Dungeon?.IsRunOf(player) == true)?.Dungeon;

    /// <summary>A seat in that party, which has one, and a ticket. Any other party has to do without the player.</summary>
    public (Room Room, byte[] Ticket) Enter(Player player, Room dungeon)
    {
        foreach (var room in open)
            if (room != dungeon && room.Dungeon?.IsRunOf(player) == true)
                room.Dungeon.End(player, isAtEnd: false);
        Settle(player);
        if (IsField(player.Place))
            player.Place.KeepWayBack();
        dungeon.Dungeon!.Expect(player);
        MainMemberOf(player)?.BeginJourney(game.Clock.Now);
        return (dungeon, Admit(player, dungeon));
    }

    /// <summary>Five digits that no other party has.</summary>
    public int NewPartyNumber()
    {
        const int first = 10_000, end = 100_000;
        int number;
        do
            number = RandomNumberGenerator.GetInt32(first, end);
        while (FindParty(number) is not null);
        return number;
    }

    /// <summary>
    /// A dungeon may be lost with the servers. Who had won it gets his share. Anybody else gets back what he has paid, and keeps what he has found.
    /// </summary>
    public void Settle(Player player)
    {
        if (RunOf(player) is not null)
            return;
        var (fee, run) = (player.State.EntryFee, player.State.Run);
        (player.State.EntryFee, player.State.Run) = (null, null);
        if (run is { IsWon: true } && game.World.Dungeons.TryGetValue(run.DungeonId, out var dungeon))
        {
            DungeonPay.Give(player, dungeon, run.Finds);
            player.News = DungeonPay.PaidNews;
            return;
        }

        if (fee is null && run is null)
            return;
        if (fee is not null)
            player.Gifts.Give(fee);
        foreach (var find in run?.Finds ?? [])
            player.Gifts.Give(find);
        player.News = fee is null ? "とちゅうで おひらき。ひろったものは ぶじ！" : "とちゅうで おひらき。券も ひろったものも ぶじ！";
    }

    public WebAPI.Model.RoomInfo Describe(Room room) => new() { Id = room.Id, Address = Address };

    /// <summary>The member that the ticket admits; null for a wrong one.</summary>
    public Member? Join(Connection connection, JoinRoomApiParam message)
    {
        if (tickets.Find(ticket => ticket.Key.AsSpan().SequenceEqual(message.Ticket) && ticket.Room.Id == message.RoomId) is not { } found
            || found.Room.Dungeon?.CanTake(found.Player) == false)
            return null;
        found.Room.Dungeon?.Expect(found.Player);
        Leave(connection);
        return found.Room.Join(found.Player, connection, found.Key);
    }

    /// <summary>Who has left a party, or goes another way, comes back into its dungeon only with a new ticket.</summary>
    public void TakeBackTickets(Player player) =>
        tickets.RemoveAll(ticket => ticket.Player == player && ticket.Room.Dungeon?.IsRunOf(player) == false);

    /// <summary>The connection has ended, or belongs to somebody else from now on.</summary>
    public void Leave(Connection connection)
    {
        if (connection.Member is { } member && member.Connection == connection)
            member.Room.Leave(member);
        connection.Member = null;
    }

    /// <summary>Whoever plays there with the tickets of now has no right to it any more. In a dungeon his place is kept.</summary>
    public void PutOut(Player player)
    {
        tickets.RemoveAll(ticket => ticket.Player == player);
        foreach (var member in MembersOf(player).ToArray())
        {
            member.Connection.IsOver = true;
            member.Room.Leave(member);
        }
    }

    /// <summary>All rooms in which the player is: two for a moment when crossing from one into the other.</summary>
    public IEnumerable<Member> MembersOf(Player player) => open.SelectMany(room => room.Members).Where(member => member.Player == player);

    /// <summary>Where the player acts; null while he is in no room. The end of a former line may be noticed late, so the last room counts.</summary>
    public Member? MainMemberOf(Player player) => MembersOf(player).Where(static member => member.Connection.IsMain).MaxBy(static member => member.JoinedAt);

    /// <summary>Counts what a player has done, for his quests and titles, and tells him what has come of it.</summary>
    /// <param name="value">What it was done to, such as the kind of enemy.</param>
    public void Count(Player player, TargetType type, int value = 0, int times = 1)
    {
        foreach (var quest in player.Quests.Count(type, value, times))
            MainMemberOf(player)?.Tell(quest);
        var earned = player.Titles.Count(type, value, times);
        if (earned.Count > 0)
            MainMemberOf(player)?.Send(RoomNotice.HonoraryTitle, new HonoraryTitleNotifyApiParam { Ids = earned });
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
    /// <param name="fail">Gets a room that has failed, or a player who can't be saved. The others go on.</param>
    public void Step(List<Action?> saves, Action<string, Exception> fail)
    {
        var now = game.Clock.Now;
        foreach (var room in open)
            try
            {
                room.Step(now);
            }
            catch (Exception exception)
            {
                fail(room.Id, exception);
            }

        open.RemoveAll(room =>
        {
            if (room.Members.Count > 0 || (room.Dungeon?.IsAwaited(now) ?? now - room.EmptySince < EmptyTime))
                return false;
            room.Dungeon?.Close();
            tickets.RemoveAll(ticket => ticket.Room == room);
            return true;
        });

        if (now < nextSave)
            return;
        nextSave = now + SaveTime;
        foreach (var player in changed)
            try
            {
                saves.Add(game.Players.PrepareSave(player));
            }
            catch (Exception exception)
            {
                fail($"player {player.State.Id}", exception);
            }

        changed.Clear();
    }

    /// <summary>The servers end. The points of a boss rush count as they are; other runs are settled when their players come back.</summary>
    public void Close()
    {
        foreach (var room in open)
            if (room.Dungeon is { Rush: not null, Status: DungeonPartyStatus.Playing } run)
                run.Interrupt();
    }

    bool IsField(PlayerPlace place) => game.World.RoomOf(place.ZoneId).RoomType == (int)RoomType.Field;

    Room Open(WorldRoom world, WorldDungeon? plan, bool isCommon)
    {
        var room = new Room(this, world, plan) { IsCommon = isCommon };
        open.Add(room);
        return room;
    }

    byte[] Admit(Player player, Room room)
    {
        TakeBackTickets(player);
        tickets.RemoveAll(old => old.Player == player && old.Room == room);
        var ticket = new Ticket(RandomNumberGenerator.GetBytes(16), player, room);
        tickets.Add(ticket);
        return ticket.Key;
    }

    /// <summary>A name that no other room of this run has.</summary>
    public string NewId(WorldRoom world) => $"{world.Id}-{RandomNumberGenerator.GetHexString(8, true)}";
}

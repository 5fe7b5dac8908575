using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>
/// A party in its dungeon. It gathers before a door that opens when all are ready, plays against the time, and wins or fails together. What it
/// finds is given to those who reach the end.
/// </summary>
sealed class DungeonRun
{
    const int NoRevivals = 3;

    /// <summary>Time to look round after the victory, and to open what lies about: as long as the star shines that it brings.</summary>
    static readonly TimeSpan Farewell = TimeSpan.FromMinutes(5);

    /// <summary>Clients tell of a player who stands still, too, every few seconds. Whoever is silent for longer hangs, or has lost his line.</summary>
    static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(5);

    /// <summary>Who gets ready within that time after somebody has left hasn't seen it yet.</summary>
    static readonly TimeSpan Notice = TimeSpan.FromSeconds(1);

    static readonly GeneralParamsGroupId[] HpOfParties =
        [GeneralParamsGroupId.DungeonEnemyHpCorrect2, GeneralParamsGroupId.DungeonEnemyHpCorrect3, GeneralParamsGroupId.DungeonEnemyHpCorrect4];

    readonly Room room;
    readonly MasterDungeon dungeon;
    readonly int doorId;
    readonly Party party;

    /// <summary>With the words of the invitation, until the player has followed it.</summary>
    readonly Dictionary<Player, string?> invited = [];

    DateTime expires;
    DateTime leftAt;
    int toldFinds;

    public DungeonRun(Room room, WorldDungeon plan)
    {
        this.room = room;
        (dungeon, doorId, EnemyLevels) = (room.Game.World.Dungeons[plan.DungeonId], plan.DoorId, plan.Levels);
        party = new Party(dungeon.MaxMember);
        if (dungeon.MaxMember == 1)
            OpenDoor();         // nobody has to be waited for
        if (RushSeason.Of(room.Game, dungeon.Id) is { } season)
            Rush = new RushRun(room, season);
    }

    /// <summary>Null unless points are what counts here. Nobody wins or loses such a run.</summary>
    public RushRun? Rush { get; }

    /// <summary>Friends tell it each other, to find the party.</summary>
    public int Number { get; init; }

    public int DungeonId => dungeon.Id;

    /// <summary>The user who has made the party, and may invite others. Once he has gone, it is who has been there longest.</summary>
    public int MakerId => party.Playing.Select(static seat => seat.Key.State.Id).FirstOrDefault();

    /// <summary>Anybody may come. Whoever has made the party can open it.</summary>
    public bool IsOpen { get; set; }

    public DungeonPartyStatus Status { get; private set; }

    public bool IsWon => Status is DungeonPartyStatus.Cleared or DungeonPartyStatus.Finished;

    /// <summary>What the hit points of a new enemy are multiplied by, in percent.</summary>
    public int EnemyHp => party.Playing.Count() is > 1 and var players ? room.Game.World[HpOfParties[players - 2]] : 100;

    /// <summary>That enemies have above those of the room.</summary>
    public int EnemyLevels { get; }

    /// <summary>Whoever falls is out at once: neither gold nor friends help him up.</summary>
    public bool ForbidsRevivals => dungeon.BattleConstraints?.Contains(NoRevivals) == true;

    /// <summary>For whom the run goes on, also while their line is lost.</summary>
    public IEnumerable<Player> Players => party.Playing.Select(static seat => seat.Key);

    /// <summary>Whoever belongs to the party may come back until the run has ended for him.</summary>
    public bool IsRunOf(Player player) => party.Plays(player);

    public bool HasInvited(Player player) => invited.ContainsKey(player);

    public void Invite(Player player, string words) => invited[player] = words;

    /// <summary>The words of one that he can still follow; null for none.</summary>
    public string? InvitationFor(Player player) => IsWaitingFor(player) && !IsRunOf(player) ? invited.GetValueOrDefault(player) : null;

    public bool IsWaitingFor(Player player) => Status == DungeonPartyStatus.Matching && CanTake(player);

    /// <summary>
    /// Others may join while nothing is decided. Who has a ticket isn't turned away because the party has set out, if he can pay as they have.
    /// </summary>
    public bool CanTake(Player player) => party.Find(player) is { } seat
        ? seat.Result is null || Rush is not null
        : party.HasFreeSeat && (Status == DungeonPartyStatus.Matching || Status == DungeonPartyStatus.Playing && CanPay(player));

    /// <summary>The room stays open without anybody: somebody may come back, or come at all.</summary>
    public bool IsAwaited(DateTime now) =>
        Status == DungeonPartyStatus.Playing ? now < expires && (party.Playing.Any() || Rush is not null) : party.IsAwaited(now);

    /// <summary>Keeps a place for a player who has got a ticket.</summary>
    /// <returns>False for one who comes back.</returns>
    public bool Expect(Player player)
    {
        if (party.Find(player) is not null)
            return false;
        player.Place.BeginIn(room.World, party.Add(player, room.Game.Clock.Now).Place);
        if (Status == DungeonPartyStatus.Playing)
            LetIn(player);
        TellStatus();
        return true;
    }

    /// <summary>Somebody comes, perhaps after a loss of his line, and may be the last whom the others have waited for.</summary>
    public void OnEntered(Member member)
    {
        Rush?.OnEntered();
        if (!party.Plays(member.Player))
            return;
        party.Find(member.Player)!.LostAt = null;
        TellStatus();
        SetOutIfReady();
    }

    public void OnLeft(Member member)
    {
        if (!party.Plays(member.Player))
            return;
        party.Find(member.Player)!.LostAt = room.Game.Clock.Now;
        TellStatus();
    }

    public void OnReady(Member member, bool isReady)
    {
        if (!party.Plays(member.Player))
            return;
        SetReady(member.Player, isReady);
        if (isReady && room.Game.Clock.Now - leftAt < Notice)
            SetReady(member.Player, false);
        SetOutIfReady();
    }

    public void Step(DateTime now)
    {
        switch (Status)
        {
            case DungeonPartyStatus.Matching:
                if (party.FindMissing(now, player => room.MemberOf(player) is not null) is { } missing)
                {
                    LeaveLobby(missing);
                    TellStatus();
                }

                SetOutIfReady();
                break;
            case DungeonPartyStatus.Playing when Rush is not null:
                if (now >= expires + RushRun.Patience)
                    Close();
                Rush.Step();
                break;
            case DungeonPartyStatus.Playing when now >= expires || IsBeaten(now):
                Fail();
                break;
            case DungeonPartyStatus.Playing when CountFinds() != toldFinds:
                TellStatus();
                break;
            case DungeonPartyStatus.Cleared when now >= expires || AreOnlyFallenLeft():
                Change(DungeonPartyStatus.Finished);
                break;
        }
    }

    /// <summary>The boss or the last wave has been beaten. It counts at once, whatever happens to somebody before he has read the result.</summary>
    public void Clear()
    {
        if (Status != DungeonPartyStatus.Playing || Rush is not null)
            return;
        Change(DungeonPartyStatus.Cleared, Farewell);
        foreach (var (player, _) in party.Playing)
        {
            room.Rooms.Count(player, TargetType.ClearDungeon, dungeon.Id);
            room.Rooms.Count(player, TargetType.ClearDungeonGroup, room.World.StartZoneId);
            if (party.Count > 1)
            {
                room.Rooms.Count(player, TargetType.ClearMultiDungeon);
                room.Rooms.Count(player, TargetType.ClearMultiDungeonGroup, room.World.StartZoneId);
            }

            KeptFor(player).IsWon = true;
            room.Rooms.Secure(player);
        }

        foreach (var member in room.Members)
            if (member.Revival.IsDead)
                RevivalOperations.StopTime(member);
    }

    /// <summary>The player takes the way out. It is open after the victory, and the others may still look round.</summary>
    public void LetOut(Player player)
    {
        if (Status != DungeonPartyStatus.Cleared || party.Find(player) is not { Result: null, IsOut: false } seat)
            return;
        seat.IsOut = true;
        TellStatus();
    }

    public void Gather(Player player, GeneralItem find)
    {
        if (party.Find(player) is not { } seat)
            return;
        seat.Finds.Add(find);
        if (Rush is null && Status != DungeonPartyStatus.Failed)
            KeptFor(player).Finds = seat.Finds;
    }

    public void Gather(Player player, CoreInfo capsule) => party.Find(player)?.Capsules.Add(capsule);

    public Reward FindsOf(Player player) => DungeonPay.ToReward(party.Find(player)?.Finds ?? [], party.Find(player)?.Capsules);

    /// <summary>How often the player may still get up for gold; −1 for always.</summary>
    public int GoldRevivalsLeft(Player player)
    {
        if (ForbidsRevivals || party.Find(player) is not { } seat)
            return 0;
        var most = room.Game.World[GeneralParamsGroupId.DungeonGoldReviveCount];
        return most < 0 ? most : Math.Max(most - seat.GoldRevivals, 0);
    }

    public void CountGoldRevival(Member member)
    {
        if (party.Find(member.Player) is { } seat)
            seat.GoldRevivals++;
        member.Revival.HopeEnds = room.Game.Clock.Now + Revival.PaidTime;
    }

    /// <summary>Ends the run for one of the party. Who gives up leaves everything behind, and his seat in the lobby to others.</summary>
    public FinishDungeonApiResponse End(Player player, bool isAtEnd)
    {
        if (party.Find(player) is not { } seat)
            return new();
        if (seat.Result is not null)
            return seat.Result;

        if (Status == DungeonPartyStatus.Matching)
        {
            LeaveLobby(player);
            room.Rooms.TakeBackTickets(player);
        }
        else if (Status == DungeonPartyStatus.Playing && !isAtEnd)
            SayGoodbye(player);
        seat.Result = isAtEnd && IsWon ? DungeonPay.Give(player, dungeon, seat.Finds, seat.Capsules) : new();
        (player.State.EntryFee, player.State.Run) = (null, null);
        Rush?.End(player);
        room.Rooms.Secure(player);
        TellStatus();
        return seat.Result;
    }

    /// <summary>Nobody comes back. Who has won gets his share, though he hasn't taken the way out.</summary>
    public void Close()
    {
        foreach (var player in Players.ToArray())
        {
            if (IsWon)
                player.News = DungeonPay.PaidNews;
            else if (Rush is not null && room.MemberOf(player) is null)
                player.News = "るすのあいだに 時間です。ポイントは ぶじ！";
            End(player, isAtEnd: true);
        }
    }

    /// <summary>The servers end in the midst of a boss rush. Its points count as they are, and the players are told when they come back.</summary>
    public void Interrupt()
    {
        foreach (var player in Players)
        {
            Rush?.End(player);
            KeptFor(player);
            room.Rooms.Secure(player);
        }
    }

    /// <summary>All finds are lost, and the way in is spent.</summary>
    void Fail()
    {
        Change(DungeonPartyStatus.Failed);
        foreach (var player in Players)
        {
            (player.State.EntryFee, player.State.Run) = (null, null);
            if (room.MemberOf(player) is null)
                player.News = "るすのあいだに、時間ぎれに なりました。";
            room.Rooms.Changed(player);
        }
    }

    KeptRun KeptFor(Player player) => player.State.Run ??= new() { DungeonId = dungeon.Id };

    /// <summary>Who is left decides anew whether to go without him. He may come back without an invitation.</summary>
    void LeaveLobby(Player leaver)
    {
        party.Remove(leaver);
        invited[leaver] = null;
        leftAt = room.Game.Clock.Now;
        foreach (var (player, seat) in party.Playing)
            if (seat.IsReady)
                SetReady(player, false);
        SayGoodbye(leaver);
    }

    /// <summary>The others needn't look for him.</summary>
    void SayGoodbye(Player leaver)
    {
        const int readTime = 3000;
        foreach (var other in Players.Where(player => player != leaver))
            room.MemberOf(other)?.Tell($"{leaver.State.Name}は、さきに 帰りました。", readTime);
    }

    void SetReady(Player player, bool isReady)
    {
        party.Find(player)!.IsReady = isReady;
        room.Tell(RoomNotice.ReadyDungeon, new ReadyDungeonNotifyApiParam { UserId = player.State.Id, Ready = isReady });
    }

    /// <summary>Who can't pay the way in any more isn't ready, and the others wait for him.</summary>
    void SetOutIfReady()
    {
        if (Status != DungeonPartyStatus.Matching || !party.IsReady)
            return;
        Player[] players = [.. Players];
        if (!Array.TrueForAll(players, IsHeard))
            return;
        Player[] poor = [.. players.Where(player => !CanPay(player))];
        foreach (var player in poor)
            SetReady(player, false);
        if (poor.Length > 0)
            return;

        foreach (var player in players)
            LetIn(player);
        if (dungeon.MaxMember > 1)
            room.Tell(RoomNotice.StartDungeon, new StartDungeonNotifyApiParam());
        Rush?.Begin();
        Change(DungeonPartyStatus.Playing, TimeSpan.FromSeconds(dungeon.LimitTime));
        OpenDoor();
    }

    bool IsHeard(Player player) => room.MemberOf(player) is { } member && room.Game.Clock.Now - member.Connection.HeardAt <= LongestSilence;

    bool CanPay(Player player) => player.Belongings.CountOf(dungeon.ReqItemId) >= dungeon.ReqItemNum;

    void LetIn(Player player)
    {
        TakeEntryFee(player);
        if (!player.State.EnteredDungeonIds.Contains(dungeon.Id))
            player.State.EnteredDungeonIds.Add(dungeon.Id);
    }

    /// <summary>The file notes it until the run has ended: if the servers end before, he gets it back.</summary>
    void TakeEntryFee(Player player)
    {
        if (dungeon.ReqItemNum < 1)
            return;
        player.Belongings.Take(dungeon.ReqItemId, dungeon.ReqItemNum);
        player.State.EntryFee = new GeneralItem
        {
            Category = ItemCategory.Item, Type = room.Game.World.Items[dungeon.ReqItemId].Type, Id = dungeon.ReqItemId, Amount = dungeon.ReqItemNum,
        };
        room.Rooms.Secure(player);
    }

    void OpenDoor()
    {
        if (doorId != 0)
            room.Objects.Show(doorId, PlacementObjectState.Completed);
    }

    /// <summary>All lie there, and nobody can get up any more. Whoever has lost his line counts as standing.</summary>
    bool IsBeaten(DateTime now) => party.Playing.Any() && party.Playing.All(seat =>
        room.MemberOf(seat.Key) is { IsInMap: true, Revival.IsDead: true } member
        && now >= member.Revival.HopeEnds && GoldRevivalsLeft(seat.Key) == 0);

    /// <summary>The victory is theirs, too, but nobody is there any more who could help them to the exit.</summary>
    bool AreOnlyFallenLeft()
    {
        Player[] left = [.. party.Playing.Where(static seat => !seat.Value.IsOut).Select(static seat => seat.Key)];
        return left.Length > 0 && Array.TrueForAll(left, player => room.MemberOf(player) is { Revival.IsDead: true });
    }

    void Change(DungeonPartyStatus status, TimeSpan? time = null)
    {
        Status = status;
        expires = time is { } left ? room.Game.Clock.Now + left : default;
        TellStatus();
    }

    int CountFinds() => party.Playing.Sum(static seat => seat.Value.Finds.Count);

    void TellStatus()
    {
        toldFinds = CountFinds();
        foreach (var member in room.Members)
            if (member.IsInMap)
                member.Send(RoomNotice.StatusDungeon, Describe(party.Find(member.Player) is { IsOut: true } ? DungeonPartyStatus.Finished : Status));
        if (Status == DungeonPartyStatus.Playing)
            Rush?.TellScore();
    }

    /// <summary>Whoever has made the party stands first among its members.</summary>
    StatusDungeonApiParam Describe(DungeonPartyStatus status) => new()
    {
        DungeonId = dungeon.Id,
        Conditions = [],
        Expires = expires,
        Members = [.. party.Playing.Select(static seat => new DungeonMember { UserId = seat.Key.State.Id, Ready = seat.Value.IsReady })],
        PartyStatus = status,
        PartyNumber = Number,
        RewardDrawNum = status == DungeonPartyStatus.Failed ? 0 : toldFinds,        // all is lost
    };
}

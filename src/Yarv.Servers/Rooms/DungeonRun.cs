using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>
/// A party in its dungeon. It sets out when all are ready, plays against the time, and wins or fails together. What it finds is given to
/// those who reach the end.
/// </summary>
sealed class DungeonRun(Room room, MasterDungeon dungeon)
{
    const int NoGold = 3;

    /// <summary>Time to look round after the victory.</summary>
    static readonly TimeSpan Farewell = TimeSpan.FromSeconds(30);

    /// <summary>So long the party doesn't set out without somebody whose line is lost.</summary>
    static readonly TimeSpan LongestAbsence = TimeSpan.FromMinutes(1);

    readonly Dictionary<Player, PartySeat> party = [];
    DateTime expires;

    public DungeonPartyStatus Status { get; private set; }

    IEnumerable<KeyValuePair<Player, PartySeat>> Playing => party.Where(static seat => seat.Value.Result is null);

    /// <summary>Whoever belongs to the party may come back until the run has ended for him.</summary>
    public bool IsRunOf(Player player) => party.TryGetValue(player, out var seat) && seat.Result is null;

    public bool HasEndedFor(Player player) => party.TryGetValue(player, out var seat) && seat.Result is not null;

    /// <summary>Others may join while nothing is decided.</summary>
    public bool HasRoomFor(Player player) => Status is DungeonPartyStatus.Matching or DungeonPartyStatus.Playing
        && party.Count < dungeon.MaxMember && !party.ContainsKey(player);

    /// <summary>Keeps a place for a player who has got a ticket.</summary>
    /// <returns>False for one who comes back.</returns>
    public bool Expect(Player player) => party.TryAdd(player, new PartySeat { LostAt = room.Game.Clock.Now });

    /// <summary>Somebody comes, perhaps after a loss of his line.</summary>
    public void OnEntered(Member member)
    {
        SeatOf(member.Player).LostAt = null;
        TellStatus();
    }

    public void OnLeft(Member member)
    {
        if (!party.TryGetValue(member.Player, out var seat) || seat.Result is not null)
            return;
        seat.LostAt = room.Game.Clock.Now;
        TellStatus();
    }

    public void OnReady(Member member, bool isReady)
    {
        SeatOf(member.Player).IsReady = isReady;
        room.Tell(RoomNotice.ReadyDungeon, new ReadyDungeonNotifyApiParam { UserId = member.Id, Ready = isReady });
        SetOutIfReady();
    }

    public void Step(DateTime now)
    {
        switch (Status)
        {
            case DungeonPartyStatus.Matching when Playing.FirstOrDefault(seat => now - seat.Value.LostAt > LongestAbsence).Key is { } lost:
                party.Remove(lost);
                TellStatus();
                SetOutIfReady();
                break;
            case DungeonPartyStatus.Playing when now >= expires || IsBeaten(now):
                Change(DungeonPartyStatus.Failed);
                break;
            case DungeonPartyStatus.Cleared when now >= expires:
                Finish();
                break;
        }
    }

    /// <summary>The boss or the last wave has been beaten.</summary>
    public void Clear()
    {
        if (Status == DungeonPartyStatus.Playing)
            Change(DungeonPartyStatus.Cleared, Farewell);
    }

    /// <summary>The party leaves by the way out, or its time to look round is over.</summary>
    public void Finish()
    {
        if (Status == DungeonPartyStatus.Cleared)
            Change(DungeonPartyStatus.Finished);
    }

    public void Gather(Player player, GeneralItem find) => SeatOf(player).Finds.Add(find);

    public Reward FindsOf(Player player) => ToReward(SeatOf(player).Finds);

    /// <summary>How often the player may still get up for gold; −1 for always.</summary>
    public int GoldRevivalsLeft(Player player)
    {
        if (dungeon.BattleConstraints?.Contains(NoGold) == true)
            return 0;
        var most = room.Game.World[GeneralParamsGroupId.DungeonGoldReviveCount];
        return most < 0 ? most : Math.Max(most - SeatOf(player).GoldRevivals, 0);
    }

    public void CountGoldRevival(Member member)
    {
        SeatOf(member.Player).GoldRevivals++;
        member.Revival.HopeEnds = room.Game.Clock.Now + Revival.PaidTime;
    }

    /// <summary>Ends the run for one of the party. Who gives up leaves everything behind.</summary>
    public FinishDungeonApiResponse End(Player player, bool isAtEnd)
    {
        var seat = SeatOf(player);
        if (seat.Result is null)
        {
            var isWon = Status is DungeonPartyStatus.Cleared or DungeonPartyStatus.Finished;
            seat.Result = isAtEnd && isWon ? Pay(player, seat.Finds) : new();
            room.Rooms.Secure(player);
            TellStatus();
            SetOutIfReady();
        }

        return seat.Result;
    }

    FinishDungeonApiResponse Pay(Player player, List<GeneralItem> finds)
    {
        var isFirst = !player.State.ClearedDungeonIds.Contains(dungeon.Id);
        if (isFirst)
            player.State.ClearedDungeonIds.Add(dungeon.Id);
        List<GeneralItem> won = [.. dungeon.ClearRewards ?? []];
        if (dungeon.Money > 0)
            won.Add(new() { Type = ItemSubCategory.Money, Amount = dungeon.Money });
        List<GeneralItem> first = isFirst ? dungeon.FirstRewards ?? [] : [];
        foreach (var gift in (IEnumerable<GeneralItem>)[.. finds, .. won, .. first])
            player.Gifts.Give(gift);
        room.Rooms.Count(player, TargetType.ClearDungeon, dungeon.Id);
        if (party.Count > 1)
            room.Rooms.Count(player, TargetType.ClearMultiDungeon);
        return new()
        {
            Complete = true,
            Drop = ToReward(finds),
            Clear = ToReward(won),
            First = isFirst ? ToReward(first) : null,
        };
    }

    void SetOutIfReady()
    {
        if (Status != DungeonPartyStatus.Matching || !Playing.Any())
            return;
        if (!Playing.All(static seat => seat.Value is { IsReady: true, LostAt: null }))
            return;
        if (dungeon.MaxMember > 1)
            room.Tell(RoomNotice.StartDungeon, new StartDungeonNotifyApiParam());
        Change(DungeonPartyStatus.Playing, TimeSpan.FromSeconds(dungeon.LimitTime));
    }

    /// <summary>All lie there, and nobody can get up any more.</summary>
    bool IsBeaten(DateTime now)
    {
        var isAnybodyThere = false;
        foreach (var member in room.Members)
        {
            if (!member.IsInMap)
                continue;
            isAnybodyThere = true;
            if (!member.Revival.IsDead || now < member.Revival.HopeEnds || GoldRevivalsLeft(member.Player) != 0)
                return false;
        }

        return isAnybodyThere;
    }

    PartySeat SeatOf(Player player) => party.TryGetValue(player, out var seat) ? seat : party[player] = new PartySeat();

    void Change(DungeonPartyStatus status, TimeSpan? time = null)
    {
        Status = status;
        expires = time is { } left ? room.Game.Clock.Now + left : default;
        TellStatus();
    }

    void TellStatus() => room.Tell(RoomNotice.StatusDungeon, new StatusDungeonApiParam
    {
        DungeonId = dungeon.Id,
        Conditions = [],
        Expires = expires,
        Members = [.. Playing.Select(static seat => new DungeonMember { UserId = seat.Key.State.Id, Ready = seat.Value.IsReady })],
        PartyStatus = Status,
        RewardDrawNum = Playing.Sum(static seat => seat.Value.Finds.Count),
    });

    static Reward ToReward(List<GeneralItem> gifts)
    {
        return new()
        {
            Money = Sum(ItemSubCategory.Money),
            Brave = Sum(ItemSubCategory.StarEnergy),
            TicketNum = Sum(ItemSubCategory.CoreTicket),
            Items =
            [
                .. gifts
                    .Where(static gift => gift.Type is not (ItemSubCategory.Money or ItemSubCategory.StarEnergy or ItemSubCategory.CoreTicket))
                    .GroupBy(static gift => gift.Id, static gift => gift.Amount)
                    .Select(static item => new Item { Id = item.Key, Num = item.Sum() }),
            ],
            Cores = [],
            EventItems = [],
        };

        int Sum(ItemSubCategory type) => gifts.Where(gift => gift.Type == type).Sum(static gift => gift.Amount);
    }
}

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
    /// <summary>Time to look round after the victory.</summary>
    static readonly TimeSpan Farewell = TimeSpan.FromSeconds(30);

    readonly HashSet<Player> ready = [];
    readonly Dictionary<Player, List<GeneralItem>> finds = [];
    DateTime expires;

    public DungeonPartyStatus Status { get; private set; }

    /// <summary>Who comes now begins a run of his own.</summary>
    public bool IsOver => Status is DungeonPartyStatus.Failed or DungeonPartyStatus.Finished;

    public void OnReady(Member member, bool isReady)
    {
        if (isReady)
            ready.Add(member.Player);
        else
            ready.Remove(member.Player);
        room.Tell(RoomNotice.ReadyDungeon, new ReadyDungeonNotifyApiParam { UserId = member.Id, Ready = isReady });
        if (Status != DungeonPartyStatus.Matching || !room.Members.TrueForAll(other => ready.Contains(other.Player)))
            return;
        if (dungeon.MaxMember > 1)
            room.Tell(RoomNotice.StartDungeon, new StartDungeonNotifyApiParam());
        Change(DungeonPartyStatus.Playing, TimeSpan.FromSeconds(dungeon.LimitTime));
    }

    public void Step(DateTime now)
    {
        if (now < expires || expires == default)
            return;
        if (Status == DungeonPartyStatus.Playing)
            Change(DungeonPartyStatus.Failed);
        else if (Status == DungeonPartyStatus.Cleared)
            Finish();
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

    public void Gather(Player player, GeneralItem find)
    {
        if (!finds.TryGetValue(player, out var all))
            finds[player] = all = [];
        all.Add(find);
    }

    public Reward FindsOf(Player player) => ToReward(finds.GetValueOrDefault(player) ?? []);

    /// <summary>Ends the run for one of the party. Who gives up leaves everything behind.</summary>
    public FinishDungeonApiResponse End(Member member)
    {
        var player = member.Player;
        finds.Remove(player, out var drop);
        ready.Remove(player);
        if (Status is not (DungeonPartyStatus.Cleared or DungeonPartyStatus.Finished))
            return new();

        var isFirst = !player.State.ClearedDungeonIds.Contains(dungeon.Id);
        if (isFirst)
            player.State.ClearedDungeonIds.Add(dungeon.Id);
        List<GeneralItem> won = [.. dungeon.ClearRewards ?? []];
        if (dungeon.Money > 0)
            won.Add(new() { Type = ItemSubCategory.Money, Amount = dungeon.Money });
        List<GeneralItem> first = isFirst ? dungeon.FirstRewards ?? [] : [];
        foreach (var gift in (IEnumerable<GeneralItem>)[.. drop ?? [], .. won, .. first])
            player.Gifts.Give(gift);
        return new() { Complete = true, Drop = ToReward(drop ?? []), Clear = ToReward(won), First = isFirst ? ToReward(first) : null };
    }

    public void TellStatus(Member member) => member.Send(RoomNotice.StatusDungeon, Describe());

    void Change(DungeonPartyStatus status, TimeSpan? time = null)
    {
        Status = status;
        expires = time is { } left ? room.Game.Clock.Now + left : default;
        room.Tell(RoomNotice.StatusDungeon, Describe());
    }

    StatusDungeonApiParam Describe() => new()
    {
        DungeonId = dungeon.Id,
        Conditions = [],
        Expires = expires,
        Members = [.. room.Members.Select(member => new DungeonMember { UserId = member.Id, Ready = ready.Contains(member.Player) })],
        PartyStatus = Status,
        RewardDrawNum = finds.Values.Sum(static all => all.Count),
    };

    static Reward ToReward(List<GeneralItem> gifts)
    {
        return new()
        {
            Money = Sum(ItemSubCategory.Money),
            Brave = Sum(ItemSubCategory.StarEnergy),
            TicketNum = Sum(ItemSubCategory.CoreTicket),
            Items = [.. gifts.Where(static gift => gift.Id != 0).GroupBy(static gift => gift.Id, static gift => gift.Amount)
                .Select(static item => new Item { Id = item.Key, Num = item.Sum() })],
            Cores = [],
            EventItems = [],
        };

        int Sum(ItemSubCategory type) => gifts.Where(gift => gift.Type == type).Sum(static gift => gift.Amount);
    }
}

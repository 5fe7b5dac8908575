using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What a player gets for coming back day by day.</summary>
sealed class Attendance(Player player)
{
    PlayerState State => player.State;

    DateTime LastVisit => State.LastLogin == default ? State.RegisteredAt : State.LastLogin;

    /// <summary>Since the last visit. To be asked before the login is noted.</summary>
    public bool HasEventBegun =>
        player.Journeys.Events.Exists(one => LastVisit < one.StartAt && one.StartAt <= player.Game.Clock.Now);

    /// <summary>
    /// Puts the presents of a day into the box at its first login, as which registering counts. To be called before the login is noted.
    /// </summary>
    public List<GetLoginBonus> Greet()
    {
        var (clock, world) = (player.Game.Clock, player.Game.World);
        var now = clock.Now;
        if (clock.DayOf(LastVisit) >= clock.DayOf(now))
            return [];
        return [.. world.LoginBonuses.Where(campaign => campaign.StartAt <= now && now <= campaign.EndAt).Select(Grant).OfType<GetLoginBonus>()];
    }

    /// <summary>
    /// A week's first login brings the chance of the next draw, and whoever was here in the week before has won something. To be called before
    /// the login is noted.
    /// </summary>
    public (LotteryEntryInfo? Entry, LotteryReward? Prize) DrawLot()
    {
        const int week = 7;
        var clock = player.Game.Clock;
        var (last, now) = (clock.WeekOf(LastVisit), clock.WeekOf(clock.Now));
        if (last >= now || player.Game.World.Lottery is not [_, ..] ranks)
            return default;
        var (begin, end) = (clock.BeginOf(now), clock.BeginOf(now.AddDays(week)));
        var entry = new LotteryEntryInfo { StartAt = begin, EndAt = end, VoteStartAt = begin, VoteEndAt = end };
        if (last != now.AddDays(-week))
            return (entry, null);

        var ticket = player.Game.Random.Next(ranks.Sum(static rank => rank.Weight));
        var won = ranks.First(rank => (ticket -= rank.Weight) < 0);
        foreach (var prize in won.Prizes)
            player.Gifts.Send(prize, prize.Amount, "ログインくじ");
        return (entry, new LotteryReward
        {
            Rank = won.Rank, Rewards = won.Prizes, StartAt = clock.BeginOf(last), EndAt = begin, HeaderImgId = won.HeaderImgId,
        });
    }

    /// <summary>After the last day a campaign begins anew.</summary>
    GetLoginBonus? Grant(MasterLoginBonus campaign)
    {
        var days = player.Game.World.LoginBonusPresents.Where(present => present.LoginBonusId == campaign.Id).OrderBy(present => present.Times).ToList();
        if (days.Count == 0)
            return null;
        var former = State.LoginBonuses.Find(bonus => bonus.LoginBonusId == campaign.Id);
        var today = (days.FindIndex(day => day.Id == former?.LoginBonusPresentId) + 1) % days.Count;
        foreach (var present in days[today].Presents)
            player.Gifts.Send(present, present.Amount, "ログインボーナス");

        var granted = new GetLoginBonus
        {
            LoginBonusType = LoginBonusType.Daily,
            LoginBonusId = campaign.Id,
            LoginBonusPresentId = days[today].Id,
            NextLoginBonusPresentId = days[(today + 1) % days.Count].Id,
            TotalLoginCount = (former?.TotalLoginCount ?? 0) + 1,
        };
        State.LoginBonuses.RemoveAll(bonus => bonus.LoginBonusId == campaign.Id);
        State.LoginBonuses.Add(granted);
        return granted;
    }
}

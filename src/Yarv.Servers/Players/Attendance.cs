using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What a player gets for coming back day by day.</summary>
sealed class Attendance(Player player)
{
    PlayerState State => player.State;

    /// <summary>
    /// Puts the presents of a day into the box at its first login, as which registering counts. To be called before the login is noted.
    /// </summary>
    public List<GetLoginBonus> Greet()
    {
        var (clock, world) = (player.Game.Clock, player.Game.World);
        var now = clock.Now;
        var last = State.LastLogin == default ? State.RegisteredAt : State.LastLogin;
        if (clock.DayOf(last) >= clock.DayOf(now))
            return [];
        return [.. world.LoginBonuses.Where(campaign => campaign.StartAt <= now && now <= campaign.EndAt).Select(Grant).OfType<GetLoginBonus>()];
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

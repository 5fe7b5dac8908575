using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the last logins have brought, until the player has seen it.</summary>
public sealed class LoginBonusManager : Singleton<LoginBonusManager>
{
    List<GetLoginBonus> loginBonuses = [];
    Dictionary<int, MasterLoginBonus> masterLoginBonus = [];
    List<MasterLoginBonusPresent> masterLoginBonusPresents = [];

    static LoginBonusManager() => World.OnReload(DestroyInstance);

    public bool HasLoginBonus => loginBonuses.Count > 0;

    /// <summary>A login without any keeps those of the one before.</summary>
    public void SetLoginBonus(List<GetLoginBonus>? bonuses)
    {
        if (bonuses is { Count: > 0 })
            loginBonuses = bonuses;
    }

    /// <summary>The player has seen it.</summary>
    public void ClearLoginBonus() => loginBonuses = [];

    /// <summary>A list that is absent leaves the rows as they are.</summary>
    public void SetMasterData(List<MasterLoginBonus>? bonuses, List<MasterLoginBonusPresent>? presents)
    {
        masterLoginBonus = bonuses?.ToDictionary(row => row.Id) ?? masterLoginBonus;
        masterLoginBonusPresents = presents ?? masterLoginBonusPresents;
    }

    public MasterLoginBonus? GetMasterLoginBonus(int id) => masterLoginBonus.GetValueOrDefault(id);

    /// <summary>The days of a campaign, from the first on.</summary>
    public List<MasterLoginBonusPresent> GetPresentLineUp(int id) =>
        [.. masterLoginBonusPresents.Where(present => present.LoginBonusId == id).OrderBy(present => present.Times)];

    /// <summary>What can be shown now, a card each.</summary>
    public List<LoginBonusDataSet> GetLoginBonusList()
    {
        var now = TimeManager.I.UtcNow();
        var cards = new List<LoginBonusDataSet>();
        foreach (var bonus in loginBonuses)
        {
            if (GetMasterLoginBonus(bonus.LoginBonusId) is not { } master || now < master.StartAt || master.EndAt < now)
                continue;
            var lineUp = GetPresentLineUp(master.Id);
            var today = lineUp.FindIndex(present => present.Id == bonus.LoginBonusPresentId);
            if (today >= 0)
                cards.Add(new LoginBonusDataSet(master, lineUp, today));
        }

        return cards;
    }
}

/*
 * Opens the login bonus cards, the school lottery and the notice of changed terms on a trial
 * stage. Cards and Lot hand data made from the server tables to the manager concerned before they
 * open the panel, while Terms passes its text directly to the panel.
 */
using System;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>What awaits those who come back.</summary>
static class LoginBonusExhibits
{
    /// <param name="presents">Those of today, a campaign each.</param>
    public static Action<Stage> Cards(params MasterLoginBonusPresent[] presents) => stage => TrialStage.Open(stage, () =>
    {
        var rows = new ServerTables();
        var bonuses = LoginBonusManager.I;
        // The master rows go in first, because the bonuses set next name them only by id.
        bonuses.SetMasterData(rows.LoginBonus, rows.LoginBonusPresent);
        bonuses.SetLoginBonus([.. Array.ConvertAll(presents, static present => new GetLoginBonus
        {
            LoginBonusId = present.LoginBonusId, LoginBonusPresentId = present.Id,
        })]);
        UIManager.I.PreparePanel<PanelLoginBonus>(static panel => panel.Setup());
    });

    /// <param name="rank">0 for a player who has none of the last draw.</param>
    public static Action<Stage> Lot(int rank) => stage => TrialStage.Open(stage, () =>
    {
        var (now, week) = (DateTime.UtcNow, TimeSpan.FromDays(7));
        // Entry and voting run for a week from now, and the last draw covers the week that ends
        // now. A rank that no lottery row has leaves the reward null.
        LoginLotteryManager.I.SetData(new SchoolLoginApiResponse
        {
            LotteryEntryInfo = new() { StartAt = now, EndAt = now + week, VoteStartAt = now, VoteEndAt = now + week },
            ReceivedLotteryReward = new ServerTables().Lottery.Find(row => row.Rank == rank) is { } row
                ? new() { Rank = rank, Rewards = row.Prizes, StartAt = now - week, EndAt = now, HeaderImgId = row.HeaderImgId }
                : null,
        });
        UIManager.I.Run(LoginLotteryManager.I.OpenPanel());
    });

    /// <summary>
    /// Single demands exactly one row of terms and throws otherwise.
    /// </summary>
    public static void Terms(Stage stage) => TrialStage.Open(stage, static () =>
        UIManager.I.PreparePanel<PanelChangePolicy>(static panel => panel.Setup(new ServerTables().TermsOfUse.Single().Change)));
}

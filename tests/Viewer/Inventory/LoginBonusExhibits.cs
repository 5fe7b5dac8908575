using System;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The stamp cards for those who come back.</summary>
static class LoginBonusExhibits
{
    /// <param name="presents">Those of today, a campaign each.</param>
    public static Action<Stage> Cards(params MasterLoginBonusPresent[] presents) => stage => TrialStage.Open(stage, () =>
    {
        var rows = new ServerTables();
        var bonuses = LoginBonusManager.I;
        bonuses.SetMasterData(rows.LoginBonus, rows.LoginBonusPresent);
        bonuses.SetLoginBonus([.. Array.ConvertAll(presents, static present => new GetLoginBonus
        {
            LoginBonusId = present.LoginBonusId, LoginBonusPresentId = present.Id,
        })]);
        UIManager.I.PreparePanel<PanelLoginBonus>("PanelLoginBonus", static panel => panel.Setup());
    });
}

using System;
using System.Collections;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The player's place in the boss rush. There is none yet: the way back begins at once.</summary>
public static class PanelRankingResult
{
    public static IEnumerator OpenDialog(RushResultApiResponse response, Action onClose)
    {
        onClose();
        BattleSceneManager.I.StateContext.SetState<BattleSceneManagerStateResult>();
        yield break;
    }
}

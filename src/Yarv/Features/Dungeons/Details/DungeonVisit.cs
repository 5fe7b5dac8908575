using System;
using System.Collections;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>From a chosen dungeon to its room: what it costs, if anything, and all about it.</summary>
static class DungeonVisit
{
    /// <param name="onEnd">Always told, once.</param>
    public static IEnumerator Begin(MasterDungeon dungeon, IReadOnlyCollection<UserDungeon>? userDungeons, Action<DungeonVisitEnd> onEnd)
    {
        if (dungeon.ReqItemId > 0)
        {
            var isWanted = false;
            yield return PanelDungeonChallengeDialog.Ask(dungeon, answer => isWanted = answer);
            if (!isWanted)
            {
                onEnd(DungeonVisitEnd.Cancelled);
                yield break;
            }
        }

        yield return PanelDungeonDetail.Show(dungeon, userDungeons, onEnd);
    }
}

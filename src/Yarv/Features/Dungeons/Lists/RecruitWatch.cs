using System;
using System.Collections;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Asks again and again for which dungeons of a list somebody looks for companions, as often as the servers wish.</summary>
/// <param name="show">Gets a dungeon's id, and whether somebody looks for companions there.</param>
sealed class RecruitWatch(int dungeonGroupId, Action<int, bool> show)
{
    /// <summary>Nobody asks more often, whatever the servers say.</summary>
    const double Shortest = 5;

    /// <summary>Runs as long as the list is there.</summary>
    /// <param name="seconds">Until the first question; negative for none.</param>
    public IEnumerator Run(PanelBase list, int seconds)
    {
        while (seconds >= 0)
        {
            yield return Wait.Seconds(Math.Max(seconds, Shortest));
            while (!list.IsOpened)
                yield return null;
            var request = NetworkManager.Request(new DungeonListApi { Param = { GroupId = dungeonGroupId } });
            yield return request;
            if (request.Response is not { } answer)
                continue;
            foreach (var dungeon in (answer.MasterDungeons ?? []).Concat(answer.EventDungeons ?? []))
                show(dungeon.Id, dungeon.RecruitingFlg);
            seconds = answer.SecondBeforeNextAccess;
        }
    }
}

/*
 * Leads from a dungeon group to the screen for its type. Open fetches the group's list with the
 * field's input locked, and gives up through onNothing if the player can't go on or the list is
 * empty. Show picks the screen and returns an enumerator that lasts as long as the visit, so the
 * battle scene stays suppressed until then.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>From an entrance in the field, or from a party's lobby that the player has left, to the dungeons of a group.</summary>
static class DungeonEntrance
{
    /// <summary>Ends when the player is back in the field.</summary>
    /// <param name="onNothing">Runs when nothing opens: the list can't be had, or is empty.</param>
    public static IEnumerator Open(DungeonType dungeonType, int dungeonGroupId, Action? onNothing = null)
    {
        GlobalDataManager.I.DungeonResumeData.SetDungeon(dungeonType, dungeonGroupId);
        DungeonListApiResponse? list;
        // The lock covers the request alone and is released before a dialog or screen opens below.
        using (FieldInput.Lock(typeof(DungeonEntrance)))
        {
            var request = NetworkManager.Request(new DungeonListApi { Param = { GroupId = dungeonGroupId } });
            yield return request;
            list = request.Response;
        }

        // The order matters: the version check can bring up a dialog, so it runs only when there
        // is a list and a main character who isn't dying.
        if (list is null || LocalPlayer.MainChara() is not { CurrentStateType: not CharacterStateType.Dying }
            || ResourceVersion.I.ShowForceReloginDialogIfUpdateAvailable())
        {
            onNothing?.Invoke();
            yield break;
        }

        // The pattern holds for a missing list as well as an empty one; a single entry in either
        // list is enough to go on.
        if (list.MasterDungeons is not { Count: > 0 } && list.EventDungeons is not { Count: > 0 })
        {
            // The first record with an unlock text names the condition; without one, a general
            // phrase about clearing other dungeons takes its place.
            var key = list.UserDungeons?.Find(static record => record.UnlockInfo != "")?.UnlockInfo ?? "ほかのダンジョンをクリア";
            DungeonHelper.TellNothingToChallenge($"\n{key}すると\nひらきます");
            onNothing?.Invoke();
            yield break;
        }

        BattleSceneManager.SuppressBattleSceneActivity(true);
        // The finally lifts the suppression even when the screen fails with an exception.
        try
        {
            yield return Show(dungeonType, dungeonGroupId, list);
        }
        finally
        {
            BattleSceneManager.SuppressBattleSceneActivity(false);
        }
    }

    static IEnumerator Show(DungeonType dungeonType, int dungeonGroupId, DungeonListApiResponse list)
    {
        switch (dungeonType)
        {
            case DungeonType.Daily:
                PanelDailyDungeonList.OpenDialog(dungeonGroupId, list);
                return WaitForScreen();
            case DungeonType.Tower:
                PanelTowerDungeonList.OpenDialog(dungeonGroupId, list);
                return WaitForScreen();
            case DungeonType.OasisCoop:
                PanelDungeonList.OpenDialog(dungeonGroupId, list);
                return WaitForScreen();
            case DungeonType.FieldCoop:
                List<MasterDungeon> all = [.. list.MasterDungeons ?? [], .. list.EventDungeons ?? []];
                return PanelEventDungeonList.OpenDialog(dungeonGroupId, all, list.UserDungeons);
            default:
                // First finds a dungeon, because Open has already turned away two empty lists. How
                // the visit ends is of no interest here.
                return DungeonVisit.Begin((list.MasterDungeons ?? []).Concat(list.EventDungeons ?? []).First(), list.UserDungeons, static _ => { });
        }
    }

    static IEnumerator WaitForScreen()
    {
        // Looks once a frame, and for the first time when the enumerator starts to run: if no
        // screen is open by then, the wait is over at once.
        while (PanelSceneBase.IsOpen)
            yield return null;
    }
}

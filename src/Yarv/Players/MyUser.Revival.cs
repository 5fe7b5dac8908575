/*
 * Lets the player buy a fallen party member back for gold. ReviveAndChange runs as a coroutine: it
 * asks the room how many revivals remain, shows either the refusal or the question with its price,
 * and passes a yes on to the revive transition. The callbacks of room and dialog only set local
 * variables, which the coroutine polls once a frame. OnRevived then starts the change to that
 * member if a change is possible at that moment.
 */
using System;
using System.Collections;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.Proto.Game2room;

namespace Yarv;

// A fallen member of the party may come back for gold.
public sealed partial class MyUser
{
    /// <summary>Tells the player that no revival is left.</summary>
    public static DialogControl? OpenDialogRevieNoRemainCount()
    {
        var key = GlobalDataManager.I.DungeonManager.IsNoGoldRevive ? MessageKey.REVIVE_PROHIBIT_DUNGEON : MessageKey.REVIVE_COUNT_LIMIT;
        return UIManager.I.OpenDialog(MessageManager.I.Get(key), DialogType.Close);
    }

    /// <param name="remainCount">−1 for no limit.</param>
    public static DialogControl? OpenDialogReviveYesNo(
        string characterName, int cost, int remainCount, Action? onYes, Action? onNo = null, Action<DialogControl>? onOpened = null,
        Action<DialogControl>? onClosed = null)
    {
        var remains = remainCount > 0 ? MessageManager.I.Get(MessageKey.REVIVE_COUNT_REMAIN, remainCount) : "";
        return UIManager.I.OpenDialog(
            remains + MessageManager.I.Get(MessageKey.REVIVE_CONFIRM_GOLD, characterName, cost), DialogType.YesNoWithGold, onYes, onNo,
            onOpened, onClosed, "復活", useJewel: cost);
    }

    /// <summary>Asks the player, and lets the member take over when it stands again.</summary>
    IEnumerator ReviveAndChange(Character fallen)
    {
        const double AnswerSeconds = 10;

        // Held until the coroutine ends, so each yield break below gives the input back as well.
        using var input = InputManager.I.Lock(this);
        int? remains = null;
        if (!GetGoldReviveRemains.Send(count => remains = count))
            yield break;
        // Without an answer the loop ends after 10 seconds, and the check behind it gives up
        // without a dialog.
        for (var end = Clock.RealTime + AnswerSeconds; remains is null && Clock.RealTime < end;)
            yield return null;
        if (remains is not { } left)
            yield break;
        // −1 passes as unlimited and 3 as a count, while 0 is refused.
        if (left is < 1 and not -1)
        {
            OpenDialogRevieNoRemainCount();
            yield break;
        }

        var cost = MasterDataManager.I.MasterGeneralParamLists.GetNeedGoldRevive(MmoManager.I.CurrentRoomType == RoomType.Dungeon);
        var (isWanted, isClosed) = (false, false);
        OpenDialogReviveYesNo(
            fallen.DataSet.MasterBaseCharacter!.Name, cost, left, () => isWanted = true, onClosed: _ => isClosed = true);
        while (!isClosed)
            yield return null;
        // Somebody else may have helped the member up while the dialog was open; then the paid
        // transition isn't started.
        if (isWanted && fallen.IsDead())
            yield return CharacterReviveTransition.ReviveMember([fallen.DataSet.UserCharacterId], cost, () => OnRevived(fallen));
    }

    void OnRevived(Character chara)
    {
        if (IsChangableMainChara())
            StartChange(chara);
    }
}

using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Where a talk takes place in the field.</summary>
static class TalkPlaces
{
    /// <summary>What a place counts from; where the player stood at the beginning, if the script doesn't say.</summary>
    public static CommonEventAction.PosType TypeOf(string name) =>
        Enum.TryParse<CommonEventAction.PosType>(name, out var type) ? type : CommonEventAction.PosType.BY_PLAYER_START_POS;

    /// <summary>The talk goes on here, and its places count from here. The view comes along.</summary>
    /// <param name="isWalking">The player's character goes there.</param>
    public static IEnumerator MoveTo(int marker, bool isWalking)
    {
        if (CommonEventAction.GetEventPosMarker(marker) is var place && place == default || LocalPlayer.MainChara() is not { } player)
            yield break;
        if (isWalking)
            yield return new WaitForCallback(done => player.MoveController.PlayAutoMove(
                new Vector3(place, 0), new MoveController.AutoMoveParam { Duration = 1, IsPlayFootStepSE = true, IsIgnoreY = false }, done));
        else
            player.SetMovePosition(place);
        EventManager.I.ResetCamera(0);
        yield return Wait.Seconds(1);
        yield return CommonEventAction.WaitPlayerIdle(player);
        CommonEventAction.Init();
        EventManager.I.InitCamera(true, false);
    }
}

/*
 * Leads the player through the free rental of the capsule lesson. PrepareFreeRental locks
 * scrolling and marks one place as the target, ScrollToFreeRentalTarget brings the first free
 * place into view, and PlayFreeRental asks, sends the request and plays the animation. It shares
 * displayCoreMachines and lightUpNodes with the rest of the class and reports its progress through
 * variables on EventManager.
 */
using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// The lesson about capsules, in which the first machines are free.
public sealed partial class PanelDeveloping
{
    const int FreeRentalCount = 4;
    const int FreeRentalEvent = 10001006;
    const int MovieEvent = 10001001;

    static bool IsFreeRentalTutorial => IsPlayingTutorial && EventManager.I.PlayingEventId == FreeRentalEvent;

    /// <summary>The first place without a machine.</summary>
    int FirstFree => Array.FindIndex(displayCoreMachines, static place => !place.HasCoreMachine);

    /// <summary>Shows the player where to touch, if there is still something to rent.</summary>
    public void ScrollToFreeRentalTarget(Action? onComplete)
    {
        var place = FirstFree;
        // FirstFree is -1 when each place has a machine.
        if (place < 0 || place == displayCoreMachines.Length - 1)
        {
            onComplete?.Invoke();
            return;
        }

        var rows = displayCoreMachines.Length / DevelopingNodeLine.Places;
        // Height 1 is the top and 0 the bottom: with 8 rows, place 12 lies in row 2 and gives 1 -
        // 2/7, about 0.71. The divisor needs more than one row.
        ScrollTo(1 - (float)(place / DevelopingNodeLine.Places) / (rows - 1), 0.5).OnComplete(onComplete);
    }

    public void PlayMovieTutorial() => EventManager.I.PlayEvent(MovieEvent);

    Tween<Vector2> ScrollTo(float height, double seconds) =>
        Tween.To(FactoryScrollRect, static view => view.Normalized, static (view, place) => view.Normalized = place, new Vector2(0, height), seconds);

    /// <summary>Marks the one place that the player can touch: the last of up to four.</summary>
    void PrepareFreeRental()
    {
        SetEnableScroll(false);
        var first = FirstFree;
        // Four places must be left: with 20 in all, the first free one may be 16 at most.
        // Otherwise ReadyFreeRental isn't set.
        if (first < 0 || first > displayCoreMachines.Length - FreeRentalCount)
            return;
        if (displayCoreMachines.Skip(first).Take(FreeRentalCount).LastOrDefault(static place => place.HasCore) is { } target)
        {
            target.IsFreeRentalTarget = true;
            UpdateAllCores();
        }

        EventManager.I.SetVariable("ReadyFreeRental", true);
    }

    IEnumerator PlayFreeRental(DisplayCoreMachine target)
    {
        EventManager.I.SetVariable("SetMachine", true);
        SetBusyWithWindow(true);
        var isConfirmed = false;
        BuyWindow.OnYes = () => isConfirmed = true;
        // Clears handlers that another use of the window may have left; here only yes ends the
        // wait.
        BuyWindow.OnNo = BuyWindow.OnStartClose = null;
        BuyWindow.Open(
            Message(MessageKey.COREMACHINE_NEEDJEWEL, 0) + Message(MessageKey.COREMACHINE_RUNMACHINE, lightUpNodes.Count), false, lightUpNodes.Count,
            dontClose: true);
        while (!isConfirmed)
            yield return null;

        // Input is locked only now, because the player had to press the button in the window.
        using var input = InputLocker.Hold(this);
        var request = NetworkManager.Request(new CoreFreeRentalApi());
        yield return request;
        MMO.Room.API.ReloadInfo.Send([ReloadType.Core]);
        EventManager.I.SetVariable("ConfirmOK", true);
        BuyWindow.Close();
        SetBusyWithWindow(false);
        if (request.Response is { } response)
        {
            // The capsules are marked as charging here, so that the animation shows them running
            // before the list is loaded again.
            foreach (var place in lightUpNodes)
                (place.UserCore!.Status, place.LightColor) = (CoreStatus.Setting, DisplayCoreMachine.RunningColor);
            (starCapsuleExpireAt, currentStarPoint, target.IsFreeRentalTarget) = (response.StarPointExpireAt, response.BeforeStarPoint, false);
            yield return PlayMachineAnimation(response.StarPoint, response.StarCoreNum, response.PresentStarCoreNum);
        }

        ClearLights();
        SetupDisplayCoreMachines();
        UpdateAllCores();
        yield return LoadCoreList();        // the lesson has warmed the capsules
    }
}

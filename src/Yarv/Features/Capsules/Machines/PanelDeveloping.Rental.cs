/*
 * Rents machines for waiting capsules. OnClickBuy gathers the places in lightUpNodes, and the
 * price, the number rented and the lights along the road are all taken from that list. A yes leads
 * through ConfirmRental and Buy to BuyRoutine, which books gold, tickets and stars only once the
 * server has answered, and then plays the arrival. A no, too little gold, something lapsed or a
 * failed request all end in ClearLights, so the next choice starts from an empty list.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// Machines for capsules that wait, for tickets and gold.
public sealed partial class PanelDeveloping
{
    /// <summary>Those that the player is about to rent machines for.</summary>
    readonly List<DisplayCoreMachine> lightUpNodes = [];

    int rentalGold = 10;

    static string Message(MessageKey key, params object[] args) => MessageManager.I.Get(key, args);

    /// <summary>The player wants a machine for this capsule. All that wait before it get one, too.</summary>
    void OnClickBuy(DisplayCoreMachine target)
    {
        // The && binds first: moving machines stop every rental, while the tutorial lets through
        // only the place that is meant for the free one.
        if (isPlayingMoveAnimation || IsPlayingTutorial && !target.IsFreeRentalTarget)
            return;
        InfoBalloon.Object.Active = false;
        ClearLights();
        foreach (var place in displayCoreMachines)
        {
            // The test comes before the break, so the target itself is included. With machines at
            // places 1 and 2 and capsules waiting at 3, 4 and 5, a touch on 4 collects 3 and 4.
            if (place is { HasCore: true, HasCoreMachine: false })
                lightUpNodes.Add(place);
            if (place == target)
                break;
        }

        if (lightUpNodes.Count == 0)
            return;
        SetVisibleLightLine(lightUpNodes, true);
        if (IsPlayingTutorial)
            Run(PlayFreeRental(target));
        else
            OfferMachines();
    }

    void OfferMachines()
    {
        var count = lightUpNodes.Count;
        // Tickets are used up first and gold pays for the rest. Five places with two tickets at 10
        // gold each need 10 * (5 - 2) = 30 gold; with five tickets or more the price is 0 and its
        // part of the message is dropped.
        var tickets = coreTickets.Take(count).ToList();
        var needJewel = rentalGold * (count - tickets.Count);
        var message = string.Join("   ", ((string[])[
            needJewel > 0 ? Message(MessageKey.COREMACHINE_NEEDJEWEL, needJewel) : "",
            tickets.Count > 0 ? Message(MessageKey.COREMACHINE_NEEDTICKET, tickets.Count) : ""]).Where(static part => part != ""));
        SetBusyWithWindow(true);
        // The answer captures the price and tickets worked out here, so what is sent later is what
        // the player was shown.
        BuyWindow.OnYes = () => ConfirmRental(needJewel, tickets);
        BuyWindow.OnNo = ClearLights;
        BuyWindow.OnStartClose = () => SetBusyWithWindow(false);
        BuyWindow.Open(message + Message(MessageKey.COREMACHINE_RUNMACHINE, count), tickets.Count > 0, count);
    }

    void SetBusyWithWindow(bool isBusy)
    {
        SetEnableFooter(!isBusy);
        SetEnableScroll(!isBusy);
    }

    void ConfirmRental(int needJewel, List<CoreTicket> tickets)
    {
        // Gold is compared only when the player says yes, and exactly the price is enough.
        // Whichever way the second dialog is answered, the lights are cleared.
        if (UserManager.I.Gold >= needJewel)
            Buy(needJewel, tickets);
        else
            UIManager.I.OpenDialog(Message(MessageKey.COREMACHINE_NOTENOUGH), DialogType.YesNo, () =>
            {
                ClearLights();
                OnClickBuySuperJewel();
            }, ClearLights);
    }

    /// <summary>What has lapsed meanwhile can't be used; the road is drawn anew.</summary>
    void Buy(int gold, List<CoreTicket> tickets)
    {
        // Capsules are tested first, so if both kinds have lapsed the message names the capsule. A
        // ticket that expires at this very moment still counts.
        var lapsed = lightUpNodes.Exists(static place => place.IsExpired) ? MessageKey.CAPSULE
            : tickets.Exists(static ticket => ticket.ExpireAt < TimeManager.I.UtcNow()) ? MessageKey.TICKET
            : (MessageKey?)null;
        if (lapsed is { } what)
        {
            ClearLights();
            UIManager.I.OpenDialog(Message(MessageKey.COREMACHINE_RELOAD, Message(what)), DialogType.Yes, () => Run(LoadCoreList()));
        }
        else
            Run(BuyRoutine(gold, tickets));
    }

    IEnumerator BuyRoutine(int gold, List<CoreTicket> tickets)
    {
        using var input = InputLocker.Hold(this);
        // The copy keeps the places marked after the wait the same as those counted in the
        // request, even if lightUpNodes changes meanwhile.
        var rented = lightUpNodes.ToList();
        var request = NetworkManager.Request(new CoreRentalApi
        {
            Param = { Gold = gold, Num = rented.Count, TicketIds = tickets.ConvertAll(static ticket => ticket.Id) },
        });
        yield return request;
        if (request.Response is not { } response)
        {
            ClearLights();
            yield break;
        }

        // Paid is paid, whether the room hears of it or not: it reads everything anew when the player comes back.
        MMO.Room.API.ReloadInfo.Send([ReloadType.Core]);
        // OnClickBuy took only places with HasCore, which is why UserCore is not tested for null
        // here. The new status must be set before the places and roads are set up again below.
        foreach (var place in rented)
            place.UserCore!.Status = CoreStatus.Setting;
        (UserManager.I.Gold, coreTickets) = (response.CurrentGold, response.CoreTickets ?? []);
        (starCapsuleExpireAt, currentStarPoint) = (response.StarPointExpireAt, response.BeforeStarPoint);
        UpdateCoreTicketNumText();
        UpdateJewelNumText();
        lightUpNodes.Clear();
        SetupDisplayCoreMachines();
        UpdateAllRoads();
        // currentStarPoint holds BeforeStarPoint by now, so the gauge starts at the count before
        // this rental and rises to StarPoint.
        yield return PlayMachineAnimation(response.StarPoint, response.StarCoreNum, response.PresentStarCoreNum);
    }

    /// <summary>The machines come, and the star capsule's gauge rises.</summary>
    /// <param name="toPresentNum">Star capsules for which there was no room.</param>
    IEnumerator PlayMachineAnimation(int toStarPoint, int starCoreNum, int toPresentNum)
    {
        using var input = InputLocker.Hold(this);
        resourceLoader.MachineRentalSound.Play();
        // Each line is waited for, so machines arrive row by row and the gauge moves only after
        // the last one.
        foreach (var line in LinesFromTop())
            yield return line.PlayMachineAnimation();
        yield return RaiseStarGauge(toStarPoint, starCoreNum);
        if (starCoreNum > 0)
        {
            yield return PlayGetStarCapsule(starCoreNum);
            yield return LoadCoreList();
        }

        if (toPresentNum > 0)
            UIManager.I.OpenDialog(Message(MessageKey.STAR_CAPSULE_TO_PRESENT, toPresentNum), DialogType.Yes);
    }

    /// <summary>
    /// Sorts by height on the screen, since the order of nodeLines itself says nothing certain
    /// about it, and leaves out inactive lines.
    /// </summary>
    List<DevelopingNodeLine> LinesFromTop() =>
        [.. nodeLines.Where(static line => line.Object.Active).OrderByDescending(static line => line.Transform.Position.Y)];

    void ClearLights()
    {
        // Must come before Clear: with an empty list SetVisibleLightLine returns at once, and the
        // lights would stay on.
        SetVisibleLightLine(lightUpNodes, false);
        lightUpNodes.Clear();
    }

    void SetVisibleLightLine(List<DisplayCoreMachine> machines, bool isVisible)
    {
        if (machines.Count == 0)
            return;
        // Switching off changes only the state; the colour is assigned to itself and stays.
        foreach (var place in machines)
            (place.LightState, place.LightColor) = isVisible
                ? (DisplayCoreMachine.LightStateType.OnCenter, DisplayCoreMachine.SelectingColor)
                : (DisplayCoreMachine.LightStateType.Off, place.LightColor);
        // The span looks straight into the list's storage, so nothing may be added to or removed
        // from the list while MarkEnds works on it.
        if (isVisible)
            MarkEnds(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(machines));
        UpdateAllRoads();
    }
}

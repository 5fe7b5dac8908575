/*
 * Fetches the capsule pages from the server and lays the current page out on the road.
 * OpenFactoryList makes the places once, loads, and hands the same array to each row; from then on
 * SetupDisplayCoreMachines only refills these places and UpdateAllCores lets the rows draw them,
 * in that order. LoadCoreList has the room save its progress first, requests the list, and stores
 * the answer through OnReceive before anything is drawn from it. OnChangeIndex shows another
 * loaded page without a request.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// The capsules as the servers know them, and the road on which they stand.
public sealed partial class PanelDeveloping
{
    /// <summary>
    /// Until an answer sets it the lesson counts as over, so a failed load doesn't start the free
    /// rental.
    /// </summary>
    CoreTutorialStatus tutorialStatus = CoreTutorialStatus.EndFreeRental;
    List<ExpiredCoreInfo> expiredCores = [];

    /// <summary>How far the lesson about capsules is.</summary>
    enum CoreTutorialStatus
    {
        /// <summary>
        /// OnReceive casts the server's number to this type, so the values must stay as they are.
        /// </summary>
        BeforeFreeRental = 10,
        FreeRental = 20,
        EndFreeRental = 30,
    }

    /// <summary>Turns to another page.</summary>
    public void OnChangeIndex(int hIndex)
    {
        if (hIndex == currentPageIndex || hIndex >= coreMachinePages.Count)
            return;
        currentPageIndex = hIndex;
        // The places change at once, but the rows are redrawn below only when the list stands
        // edge-on at 90 degrees, so the swap isn't seen.
        SetupDisplayCoreMachines();
        var list = MachineRowList.Transform;
        new TweenSequence()
            .Append(list.LocalTurnTo(new Vector3(0, 90, 0), FadeTime, Turn.Full))
            .Callback(() =>
            {
                UpdateAllCores();
                FactoryScrollRect.Normalized = Vector2.One;
            })
            .Append(list.LocalTurnTo(Vector3.Zero, FadeTime, Turn.Full))
            .On(list);
        ShowPage();
        BuyWindow.Close();
    }

    IEnumerator OpenFactoryList()
    {
        using var input = InputLocker.Hold(this);
        // Each row is given this same array, so later loads refill its places and don't replace
        // it.
        displayCoreMachines = [.. Enumerable.Range(0, UsualPlaces).Select(static _ => new DisplayCoreMachine())];
        MachineRowList.Count = UsualPlaces / DevelopingNodeLine.Places;
        yield return LoadCoreList();
        if (coreMachinePages.Count == 0)
        {
            CloseImmediate();       // the player has read why
            yield break;
        }

        BackButton.Active = true;
        List<DevelopingNodeLine> lines = [];
        MachineRowList.GetAll(Scope.Children, lines);
        nodeLines = [.. lines.Skip(1)];      // the first is the others' template
        var kinds = Tables.MasterCores.Values.ToList();
        foreach (var line in nodeLines)
        {
            line.Setup(displayCoreMachines, kinds, eventItem is not null);
            (line.OnClickBuy, line.OnClickCoreInfo, line.OnCompleteDeveloping) = (OnClickBuy, OnClickCoreInfo, OnCompleteDeveloping);
            // Sets up one row per frame, since the first Setup of a row makes four more nodes.
            yield return null;
        }

        MachineRowList.OnRow = static (index, row, isThere) =>
        {
            if (isThere && row.Get<DevelopingNodeLine>() is { } line)
                line.OnUpdateItem(index);
        };
        MakePageDots();
        FactoryCanvasGroup.FadeTo(1, 0.3);
        if (IsPlayingTutorial && tutorialStatus == CoreTutorialStatus.FreeRental)
            PrepareFreeRental();
    }

    /// <summary>The room writes down how far the machines are, and the servers tell.</summary>
    IEnumerator LoadCoreList()
    {
        using var input = InputLocker.Hold(this);
        UIManager.I.OpenLoadUI(PanelLoading.LoadState.Connect);
        var isFlushed = false;
        yield return FlushData.SendAndWait(FlushType.Core, () => isFlushed = true);
        UIManager.I.CloseLoadingUI();
        if (!isFlushed)
        {
            UIManager.I.OpenTqxErrorDialog("", true);
            CloseImmediate();
            yield break;
        }

        var request = NetworkManager.Request(new CoreListApi { Param = { IsFreeRentalTutorial = IsFreeRentalTutorial } });
        yield return request;
        yield return resourceLoader.WaitForLoadEnd();
        if (resourceLoader.HasStage)
            resourceLoader.LoadStage();
        // Without an answer the pages and places stay as they were.
        if (request.Response is not { } response)
            yield break;
        // Comes first because later steps read the fields it fills, such as eventItem and
        // coreMachinePages.
        OnReceive(response);
        yield return LoadStarCapsule();
        yield return SetupEventItemNum();
        SetupDisplayCoreMachines();
        UpdateAllCores();
        UpdateCoreTicketNumText();
        if (expiredCores.Count > 0)
            TicketPointInfo.Play(resourceLoader, currentTicketPoint, expiredCores);
    }

    void OnReceive(CoreListApiResponse response)
    {
        UseOperationTicket.Send(response.Tickets);
        (coreMachinePages, coreTickets) = (response.CoreMachinePages ?? [], response.CoreTickets ?? []);
        // There may be fewer pages than before: index 3 in a list that now has 2 pages becomes 1.
        // With none, the inner Max keeps the upper bound at 0, as Clamp throws if it is below the
        // lower one.
        currentPageIndex = System.Math.Clamp(currentPageIndex, 0, System.Math.Max(coreMachinePages.Count - 1, 0));
        UserManager.I.Gold = response.CurrentGold;
        (rentalGold, starCapsuleExpireAt) = (response.RentalGold, response.StarPointExpireAt);
        tutorialStatus = (CoreTutorialStatus)response.CoreTutorialStatus;
        if (response.MedalEventInfo is { } medals)
            eventItem = medals.Item;
        (currentStarPoint, currentTicketPoint) = (response.StarPoint, response.TicketPoint);
        (ticketPointReactivateAt, expiredCores) = (response.TicketPointActivateAt, response.ExpiredCoreInfoList ?? []);
        UpdateStartCapsuleGauge(currentStarPoint);
    }

    IEnumerator SetupEventItemNum()
    {
        EventItemBase.Active = eventItem is { Category: ItemCategory.Item };
        if (!EventItemBase.Active || Tables.GetMasterDataItem(eventItem!.Id) is not { } medal)
            yield break;
        EventItemName.Text = "所持\n" + medal.Name;
        UpdateEventItemNum();
        yield return eventItemSpriteHolder.LoadUI(AssetPath.ItemIcon.Of(medal.IconId), sprite => EventItemIcon.Sprite = sprite);
    }

    /// <summary>Puts the page's capsules on the road and counts them.</summary>
    void SetupDisplayCoreMachines()
    {
        if (coreMachinePages.Count == 0)
            return;
        // A page may hold fewer capsules than there are places, and the rest must not keep those
        // of the last page.
        foreach (var place in displayCoreMachines)
            place.Reset();
        // Indexed by rarity; the two highest are shown as one sum below, and event capsules are
        // counted apart.
        var counts = new int[(int)CoreRare.Ss + 1];
        var (events, running) = (0, 0);
        foreach (var (i, core) in PageCores.Take(displayCoreMachines.Length).Index())
        {
            var place = displayCoreMachines[i];
            (place.UserCore, place.LightColor) = (core, DisplayCoreMachine.RunningColor);
            if (place.HasCoreMachine)
            {
                running++;
                place.LightState = DisplayCoreMachine.LightStateType.OnCenter;
            }

            if (DevelopingExtensions.IsEventCore(Tables.MasterCores.Get(core.CoreId), core.CoreRare))
                events++;
            else
                counts[(int)core.CoreRare]++;
        }

        (CapsuleCountC.Text, CapsuleCountB.Text, CapsuleCountA.Text) = ($"{counts[0]}", $"{counts[1]}", $"{counts[2]}");
        (CapsuleCountS.Text, CapsuleCountEvent.Text) = ($"{counts[3] + counts[4]}", $"{events}");
        // Once the panel is open this counter stays shown or hidden, whatever the page turned to
        // holds.
        if (!IsOpened)
            CapsuleCountEvent.Transform.Parent!.Object.Active = events > 0;
        // Takes the first places of the road as the run, so the capsules with a machine must come
        // before the others in PageCores.
        MarkEnds(displayCoreMachines.AsSpan(0, running));
        MultipleOpenButton.SetEnable(PageCores.Exists(static core => core.Status == CoreStatus.Complete));
    }

    /// <summary>
    /// Rewrites the ends of a run whose places are set to OnCenter: three lit places become
    /// OnStart, OnCenter, OnEnd; a single one OnSingle; an empty run is left alone.
    /// </summary>
    static void MarkEnds(Span<DisplayCoreMachine> run)
    {
        if (run.Length == 1)
            run[0].LightState = DisplayCoreMachine.LightStateType.OnSingle;
        else if (run.Length > 1)
            (run[0].LightState, run[^1].LightState) = (DisplayCoreMachine.LightStateType.OnStart, DisplayCoreMachine.LightStateType.OnEnd);
    }

    void UpdateAllCores()
    {
        foreach (var line in nodeLines)
            line.UpdateDisp();
    }

    /// <summary>
    /// Redraws only the road, without setting the nodes up again or moving them.
    /// </summary>
    void UpdateAllRoads()
    {
        foreach (var line in nodeLines)
            line.UpdateRoad();
    }

    /// <summary>One for each page, unless there is only one.</summary>
    void MakePageDots()
    {
        foreach (var dot in bannerDots)
            Destroy(dot.Object);
        bannerDots.Clear();
        for (var i = 0; i < coreMachinePages.Count && coreMachinePages.Count > 1; i++)
        {
            // The handler needs this copy: it would otherwise capture the loop's own i, and each
            // dot would ask for the page past the end.
            var (dot, page) = (Instantiate(PageDot, PageDot.Transform.Parent), i);
            dot.Object.Active = true;
            dot.OnClick.Add(() => OnChangeIndex(page));
            bannerDots.Add(dot);
        }

        ShowPage();
    }

    void ShowPage()
    {
        foreach (var (i, dot) in bannerDots.Index())
            dot.ButtonBg!.Object.Active = i == currentPageIndex;
    }
}

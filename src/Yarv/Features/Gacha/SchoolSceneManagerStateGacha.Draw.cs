/*
 * Runs a draw from the tapped button to the return to the machines. DrawRoutine asks for consent,
 * then repeats request, booking, show and list of results for as long as finishType comes back as
 * Gacha. The steps share drawResponse, which RequestDraw fills and the others read, and
 * finishType, which the show and the list set through callbacks. At the end the player goes to the
 * party or back to the top.
 */
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Draws. What came out is the player's before the show begins.
public sealed partial class SchoolSceneManagerStateGacha
{
    const double HideTime = 0.15;

    ModelGachaDrawApiResponse drawResponse;

    /// <summary>How a draw was left.</summary>
    PanelDevelopingOpen.FinishType finishType;

    public void OnClickGacha(ModelGachaButton model) => Begin(DrawRoutine(model));

    /// <summary>
    /// The frame number as at least eight hex digits: frame 255 gives 000000FF.
    /// </summary>
    static string NewToken() => Clock.Frame.ToString("X8");

    /// <summary>As often as the player draws again, which he is asked where he wishes it.</summary>
    IEnumerator DrawRoutine(ModelGachaButton model)
    {
        using var input = BasePanel.InputLocker.Hold(this);
        // This medal is the entry in userMedalList itself. TakePrizes writes the new amounts into
        // it, so it serves for every repeat.
        var (medal, isAgreed, hasLeft) = (isMedalMode ? GetUserMedal(model.TicketId) : null, false, false);
        if (!isMedalMode)
            RemoveExpiredTicket();
        // Each way out that stays on this screen without a draw has to undo this.
        BasePanel.SetActiveNonUI(false, HideTime);
        yield return DrawQuestion.Ask(
            model, BasePanel, isMedalMode ? null : gachaTicketList, medal, OnClickJewel, () => isAgreed = true);
        if (!isAgreed)
        {
            BasePanel.SetActiveNonUI(true, HideTime);
            yield break;
        }

        do
        {
            // Reset in each round. Otherwise a Gacha left from the round before would still stand
            // after a failed repeat.
            finishType = PanelDevelopingOpen.FinishType.Close;
            yield return RequestDraw(model);
            if (!drawResponse.IsValid)
                break;      // the player has read why
            Menu.Close();
            hasLeft = true;
            TakePrizes(medal);
            yield return ShowDraw(model);
            // A single prize has no list. The list may set finishType to Gacha, which starts
            // another round.
            if (finishType == PanelDevelopingOpen.FinishType.Close && drawResponse.ResultItemList.Count > 1)
                yield return ShowResults(model);
            // Comes after the list, whose button picture was loaded through the same resources.
            resources.CleanupResources();
        }
        while (finishType == PanelDevelopingOpen.FinishType.Gacha);

        // True only if the very first request failed. When a repeat fails, the menu is already
        // closed and prizes were booked, so the way goes on through ReturnToTop.
        if (!hasLeft)
        {
            BasePanel.SetActiveNonUI(true, HideTime);
            yield break;
        }

        if (finishType == PanelDevelopingOpen.FinishType.Party)
            Owner.OnClickMove(SchoolSceneState.PartyEdit);
        // Looks at where Owner is really going, not at finishType, so without a move under way the
        // routine still returns to the top.
        if (Owner.NextStateType == SchoolSceneState.PartyEdit)
        {
            BasePanel.InputLocker.Lock();       // for good
            yield break;
        }

        // PrepareResults uncovers the screen only when there is a list; after a single prize a
        // cover may still lie there.
        if (ScreenTransitionManager.I.IsOpendDefaultPanel)
            ScreenTransitionManager.I.Uncover(UncoverTime);
        yield return ReturnToTop(HideTime);
    }

    /// <summary>One with nothing on it for a medal that the player never had.</summary>
    UserMedal GetUserMedal(int itemId)
    {
        if (userMedalList.Find(medal => medal.ItemId == itemId) is { } known)
            return known;
        // Added to the list, so that amounts written into it after the draw are found there next
        // time.
        var none = new UserMedal { ItemId = itemId };
        userMedalList.Add(none);
        return none;
    }

    IEnumerator RequestDraw(ModelGachaButton model)
    {
        // Without this, a failed request would leave the last answer standing, and TakePrizes
        // would book its prizes twice.
        drawResponse = default;
        if (model.IsMedalMode)
        {
            var request = NetworkManager.Request(new MedalGachaDrawApi { Param = { Id = model.GachaId, Token = NewToken() } });
            yield return request;
            if (request.Response is { } medals)
                drawResponse.SetMedal(medals);
        }
        else
        {
            // Gold and ticket count are those from before the draw; TakePrizes replaces both with
            // what the answer says.
            var request = NetworkManager.Request(new GachaDrawApi
            {
                Param = { Id = model.GachaId, CurrentGold = UserManager.I.Gold, CurrentTicket = gachaTicketList.Count, Token = NewToken() },
            });
            yield return request;
            if (request.Response is { } payment)
                drawResponse.SetPayment(payment);
        }
    }

    /// <summary>Equipment and pupils come with the login on the way back to the field.</summary>
    void TakePrizes(UserMedal? medal)
    {
        // Money is added to the balance and other items go to the ItemManager; a prize without an
        // item is passed over.
        foreach (var prize in drawResponse.ResultItemList)
            if (prize.Item is { Type: ItemSubCategory.Money } money)
                UserManager.I.Money += money.Amount;
            else if (prize.Item is { } item)
                GlobalDataManager.I.ItemManager.AddItemData(item);
        // No medal means a paid draw. The return matters, as UserMedal can't be read from a paid
        // answer.
        if (medal is null)
        {
            (UserManager.I.Gold, gachaTicketList) = (drawResponse.Gold, drawResponse.GachaTicketList);
            BasePanel.UpdateJewelAndTicket(gachaTicketList.Count, CountTime);
            return;
        }

        // A mismatch is only logged; the amounts are written all the same.
        if (medal.ItemId != drawResponse.UserMedal.ItemId)
            Log.Error("メダルの種類があっていない！！");
        (medal.Amount, medal.TotalAmount) = (drawResponse.UserMedal.Amount, drawResponse.UserMedal.TotalAmount);
        BasePanel.UpdateMedalCount(medal, CountTime);
    }

    /// <summary>
    /// The stage fades and the show plays once the panel is open. DrawRoutine reads finishType
    /// right after this wait.
    /// </summary>
    IEnumerator ShowDraw(ModelGachaButton model) => UIManager.I.PreparePanel<PanelDevelopingOpen>(show =>
    {
        show.OnCompleteOpen = () =>
        {
            BasePanel.RootCanvasGroup.FadeTo(0, FadeTime);
            show.Run(show.PlayForGacha(type => finishType = type));
        };
        return show.SetupForGacha(resources, BasePanel.MyCanvasGroup, drawResponse, model);
    }).Attend();

    IEnumerator ShowResults(ModelGachaButton model) =>
        UIManager.I.PreparePanel<PanelGachaResults>(list => PrepareResults(list, model)).Attend();

    /// <summary>The show has left the screen covered.</summary>
    IEnumerator PrepareResults(PanelGachaResults list, ModelGachaButton model)
    {
        // Cast by number, so both enums have to agree: CloseType.Gacha is 1, and the loop repeats
        // only if FinishType.Gacha is too.
        yield return list.Setup(resources, drawResponse, model, type => finishType = (PanelDevelopingOpen.FinishType)type);
        ScreenTransitionManager.I.Uncover(UncoverTime);
    }
}

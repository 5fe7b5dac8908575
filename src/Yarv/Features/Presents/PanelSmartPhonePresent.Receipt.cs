/*
 * Sends the chosen present ids to the server and applies the answer. Receive first books the new
 * balances and items, then refreshes the list if the panel is still open, plays the job show if
 * there is a job, and ends with one message. It shares staging and the page fields with the list
 * code, and clears staging once the answer has been handled.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// Taking presents. What the servers have given is booked, whatever becomes of the phone meanwhile.
public sealed partial class PanelSmartPhonePresent
{
    void GetPresent()
    {
        // The ids are copied, so clearing staging later doesn't change the request. UIManager runs
        // the coroutine, so it isn't tied to this panel.
        if (!InputLocker.IsLocked)
            UIManager.I.Run(Receive([.. staging]));
    }

    IEnumerator Receive(List<long> wanted)
    {
        using var input = InputLocker.Hold(this);
        yield return FlushData.SendAndWait(FlushType.Mission);

        var request = NetworkManager.Request(new PresentGetApi { Param = { UserPresentIds = wanted } });
        yield return request;
        // Must stay before the check for a closed panel, or the player's data would miss what was
        // given.
        if (request.Response is { } answer)
            Book(answer);
        if (this == null || IsClosed)
            yield break;
        // Has to be worked out before Take replaces presents, the list in which the ids are looked
        // up.
        var hadJob = wanted.Count > 1 && presents.Exists(present => wanted.Contains(present.Id) && PresentButton.IsJob(present));
        staging.Clear();
        if (request.Response is { } news)
            Take(news.UserPresents, news.Page, news.MaxPage, news.TotalNum);
        ShowRows();
        // After a failed request the old page stays, now without ticks, and nothing is announced.
        if (request.Response is not { } given)
            yield break;
        if (given.Job is { JobId: > 0 } job)
            yield return PlayJobGetEffect(job);
        Announce(given, wanted.Count, hadJob);
    }

    static void Book(PresentGetApiResponse answer)
    {
        UserManager.I.MyUser.UpdateUserModel(answer.User);
        UserManager.I.Gold = answer.CurrentGold;
        var items = GlobalDataManager.I.ItemManager;
        items.UpdateItemData(answer.UserItems);
        items.UpdateFoodData(answer.UserFoods);
        GlobalDataManager.I.StampManager.MasterStamps.AddRange(answer.UserEnableStamps ?? []);
        if (answer.Tickets is { Count: > 0 })
            UseOperationTicket.Send(answer.Tickets);
    }

    void Announce(PresentGetApiResponse answer, int wanted, bool hadJob)
    {
        if (Owner != null)
            foreach (var badge in answer.ActiveBadgeList)
                Owner.UpdateBadge(badge.AppType, badge.BadgeParam);
        if (answer.Job is { JobId: > 0 })
            ExplainJobs();
        // One message at most, by priority: converted items, then refused presents, then the plain
        // count. A job taken without either gets none, since its show has already told of it.
        if (answer.TransFromItems is { Count: > 0 } before)
            UIManager.I.OpenDialog($"{Names(before)}を\n{Names(answer.TransToItems)}に変換し受け取りました", DialogType.Close);
        else if (answer.DeniedNum != 0)
            Tell(MessageKey.FAILUR_GET_PRESENT, answer.DeniedNum);
        else if (answer.Job is not { JobId: > 0 })
            Tell(hadJob ? MessageKey.GET_PRESENT_DESC_IGNORE_JOB : MessageKey.GET_PRESENT_DESC, wanted);
    }

    /// <summary>
    /// One line for each item: a value such as 500 gives the amount followed by the name, another
    /// item taken twice gives 【name】×2.
    /// </summary>
    static string Names(List<GeneralItem> items) => string.Concat(items.Select(static item => item.Category == ItemCategory.Value
        ? $"{item.Amount}{ItemRules.GetValueItemName(item.Type)}\n"
        : $"【{MessageManager.GetPlainName(item.Id)}】×{item.Amount}\n"));
}

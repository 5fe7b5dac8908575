/*
 * Lists the presents one server page at a time and collects the ids to be taken in staging.
 * ShowPage requests a page, Take stores it with its page numbers, and ShowRows draws it into
 * reused rows. Touches either stage one id and send it at once, toggle an id, or stage the whole
 * page behind a confirmation; GetPresent then sends whatever is staged. Staging is emptied on each
 * page load and mode change, so it refers only to the page and mode on screen. The input lock
 * keeps requests from overlapping.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What waits for the player at the servers, page by page. He takes one present, some that he has ticked, or a whole page.</summary>
public sealed partial class PanelSmartPhonePresent : PanelSmartPhoneBase
{
    const string SomeSelectText = "選択受け取り";
    const string OneSelectText = "ページ内\n一括受け取り";

    [Stored] public ScrollView PresentUIScrollRect;

    /// <summary>The first row, from which the others are made.</summary>
    [Stored] public PresentButton PresentTemplate;

    [Stored] public ScrollPageJampUI PageJampUI;
    [Stored] public Label PresentNumText;
    [Stored] public Label NoneItemText;
    [Stored] public YarvButton SomeSelectButton;
    [Stored] public YarvButton OneSelectButton;
    [Stored] public YarvButton PresentGetButton;

    /// <summary>
    /// Grows to the longest page shown so far and never shrinks; spare rows are hidden.
    /// </summary>
    readonly List<PresentButton> rows = [];

    /// <summary>What the next receipt asks for, in the order in which it was chosen.</summary>
    readonly List<long> staging = [];

    /// <summary>
    /// Holds the last page received. Row i shows entry i, so ShowRows must follow each replacement.
    /// </summary>
    List<UserPresent> presents = [];
    PresentGetType nowType;
    int nowPage;
    int maxPage;

    public enum PresentGetType
    {
        /// <summary>Each row has a button of its own, and the large one takes the page.</summary>
        OneSelect = 0,

        /// <summary>Rows are ticked, and the large button takes those.</summary>
        SomeSelect = 1,
    }

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        // Draws an empty list at first, as the first page is only requested afterwards.
        ChangeListMode(PresentGetType.OneSelect);
        Run(Prepare(onComplete));
    }

    public void OnTouchSomeSelectButton() => ChangeListMode(PresentGetType.SomeSelect);

    public void OnTouchOneSelectGetButton() => ChangeListMode(PresentGetType.OneSelect);

    public void MovePaging(int nextPage)
    {
        if (!InputLocker.IsLocked)
            Run(ShowPage(nextPage));
    }

    /// <summary>Asks for the number of a page.</summary>
    public void OpenPageingUI() => CommonTextDialogBox.OpenTextDialog(new()
    {
        Title = "ページ移動",
        Content = $"最大{maxPage}ページまで",
        FindFault = text => TryReadPage(text, out _) ? null : $"1から{maxPage}までの数字を\n入力してください",
        CallbackYes = text =>
        {
            // The dialog may be answered after this panel is gone. The text is read again here
            // because the check above discards the number.
            if (this != null && TryReadPage(text, out var page))
                MovePaging(page);
        },
    });

    /// <summary>Takes the present, or ticks it.</summary>
    public void OnTouchPresent(PresentButton row)
    {
        // A touch during a request is dropped, as staging may be about to be cleared.
        if (InputLocker.IsLocked || row.PresentData is not { } present)
            return;
        if (nowType == PresentGetType.OneSelect)
        {
            staging.Add(present.Id);
            GetPresent();
        }
        else if (PresentButton.IsJob(present))
            Tell(MessageKey.CAN_NOT_SELECT_JOB_ITEM);
        else
        {
            // Remove returns true if the id was there, so one call both unticks and tells the new
            // state: a ticked id gives false, an unticked one true and is then added.
            var isTicked = !staging.Remove(present.Id);
            if (isTicked)
                staging.Add(present.Id);
            row.Tick(isTicked);
        }
    }

    /// <summary>Takes the page, or what is ticked on it.</summary>
    public void OnTouchGetPresentButton()
    {
        if (InputLocker.IsLocked)
            return;
        var isPage = nowType == PresentGetType.OneSelect;
        // Only changes the wording of the question, which then says that jobs are left out. Ticked
        // presents can't include a job, so that mode needs no such note.
        var hasJob = isPage && presents.Exists(PresentButton.IsJob);
        if (isPage)
        {
            staging.Clear();
            // Jobs are left behind and have to be taken singly from their own row.
            staging.AddRange(presents.FindAll(static present => !PresentButton.IsJob(present)).ConvertAll(static present => present.Id));
        }

        // Reached on an empty page, on a page of jobs only, or with nothing ticked.
        if (staging.Count == 0)
            Tell(isPage ? MessageKey.NOT_FOUND_COLLECT_PRESENT : MessageKey.NOT_FOUND_SELECT_PRESENT);
        else
            UIManager.I.OpenDialog(
                MessageManager.I.Get(hasJob ? MessageKey.CONFIRM_GET_PRESENT_IGNORE_JOB : MessageKey.CONFIRM_GET_PRESENT, staging.Count),
                DialogType.YesCancel, GetPresent, isPage ? staging.Clear : null);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The template itself is never one of the rows; only its copies are switched on.
        PresentTemplate.Object.Active = false;
    }

    static void Tell(MessageKey key, params object[] args) => UIManager.I.OpenDialog(MessageManager.I.Get(key, args), DialogType.Close);

    /// <summary>Digits may be wide: input methods write them so.</summary>
    bool TryReadPage(string text, out int page)
    {
        // Shifts ０ to ９ down to 0 to 9 and leaves other characters alone, so １２ becomes 12.
        var digits = string.Concat(text.Select(static one => one is >= '０' and <= '９' ? (char)(one - '０' + '0') : one));
        // NumberStyles.None refuses signs and spaces. With maxPage 5, the texts 1 to 5 pass, while
        // 0, 6, -1 and an empty text fail.
        return int.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out page) && page >= 1 && page <= maxPage;
    }

    IEnumerator Prepare(Action? onComplete)
    {
        yield return ShowPage(0);
        // Runs after a failed request too, so the caller isn't kept waiting.
        onComplete?.Invoke();
    }

    /// <param name="page">Counted from 1; 0 for the first.</param>
    IEnumerator ShowPage(int page)
    {
        // Held until the coroutine ends, which blocks paging and receiving while the answer is on
        // its way.
        using var input = InputLocker.Hold(this);
        var request = NetworkManager.Request(new PresentListApi { Param = { Page = page } });
        yield return request;
        // Cleared even if the request fails; the old page then stays and is redrawn without ticks.
        staging.Clear();
        if (request.Response is { } answer)
            Take(answer.UserPresents, answer.Page, answer.MaxPage, answer.TotalNum);
        ShowRows();
        // Back to the top, since the scroll position belonged to the page before.
        PresentUIScrollRect.Content!.AnchoredPosition = default;
    }

    void Take(List<UserPresent> list, int page, int lastPage, int total)
    {
        (presents, nowPage, maxPage) = (list, page, lastPage);
        PresentNumText.Text = $"{total}";
        NoneItemText.Object.Active = list.Count == 0;
        PageJampUI.SetMaxPage(maxPage, nowPage);
        PageJampUI.UpdateNodeObjects();
    }

    void ShowRows()
    {
        // Makes only the rows that are lacking: with 7 rows and 10 presents, three are added.
        while (rows.Count < presents.Count)
            rows.Add(Instantiate(PresentTemplate, PresentUIScrollRect.Content));
        for (var i = 0; i < rows.Count; i++)
        {
            // With 10 rows and 7 presents, the rows at index 7 to 9 are hidden and keep their old
            // data.
            rows[i].Object.Active = i < presents.Count;
            if (i >= presents.Count)
                continue;
            rows[i].SetUserPresent(presents[i]);
            rows[i].Setup(nowType, staging.Contains(presents[i].Id));
        }
    }

    void ChangeListMode(PresentGetType type)
    {
        // Must come before ShowRows, which takes the ticks from staging.
        staging.Clear();
        nowType = type;
        var isSelecting = type == PresentGetType.SomeSelect;
        // Only the button that leads to the other mode can be pressed.
        SomeSelectButton.SetEnable(!isSelecting);
        OneSelectButton.SetEnable(isSelecting);
        PresentGetButton.ButtonText!.Text = isSelecting ? SomeSelectText : OneSelectText;
        ShowRows();
    }
}

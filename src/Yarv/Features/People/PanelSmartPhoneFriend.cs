/*
 * Shows the friends' menu and the lists behind it, all drawn with one set of rows. ChangeView
 * switches between them and resets the search; the page bar, the searches and ChangeView itself
 * load a page through Fill, which picks the source by the current view and search type. Results
 * end in ShowList, and a tap on a row opens a dialog through OpenInfo. Fill reads the view, the
 * search type and the text from fields, so these must be set before it runs.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Whom the player follows, who follows him, and a search for others.</summary>
public sealed class PanelSmartPhoneFriend : PanelSmartPhoneBase
{
    /// <summary>
    /// For the lists that are cut into pages here: the followed and the recommended. Requests carry
    /// just the page number.
    /// </summary>
    const int PageSize = 10;
    /// <summary>
    /// The most characters that can be typed for an ID.
    /// </summary>
    const int CodeLimit = 8;

    [Stored] public Label HeaderTitle;
    [Stored] public SceneObject Menu;
    [Stored] public Label TopFollowNumText;
    [Stored] public Label TopFollowerNumText;

    /// <summary>Something new waits among the followers.</summary>
    [Stored] public SceneObject Badge;

    [Stored] public SceneObject List;

    /// <summary>The ways to search, above the list.</summary>
    [Stored] public SceneObject SearchButtons;

    [Stored] public ScrollView ScrollRect;

    /// <summary>Template of a row.</summary>
    [Stored] public FriendListItem FriendListItem;

    [Stored] public ScrollPageJampUI PagingUI;

    /// <summary>Stands in place of an empty list.</summary>
    [Stored] public Label NobodyText;

    [Stored] public FriendInfoDialog InfoDialog;

    /// <summary>
    /// Grows to the longest list shown so far and is never shortened; rows that aren't needed are
    /// hidden.
    /// </summary>
    readonly List<FriendListItem> rows = [];
    FriendViewType currentViewType;
    FriendSearchType searchType;
    /// <summary>
    /// Kept with the search type so that turning a page repeats the same search.
    /// </summary>
    string searched = "";
    /// <summary>
    /// All who were recommended. It is loaded with page 1, and later pages are cut from it without
    /// a request.
    /// </summary>
    List<UserFollow> found = [];

    static UserManager Users => UserManager.I;

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        Badge.Active = panel != null && panel.GetBadge(PhoneAppType.Friend) > 0;
        ChangeView(FriendViewType.Menu);
        // ChangeView has already shown the counts known so far; they are written again once the
        // followers are up to date.
        Users.UpdateFollowerList(onComplete: () =>
        {
            ShowCounts();
            onComplete?.Invoke();
        });
    }

    /// <summary>
    /// The number must be a value of FriendViewType, such as 1 for the follow list.
    /// </summary>
    public void OnClickChangeView(int viewType) => ChangeView((FriendViewType)viewType);

    /// <summary>The handler of the page bar.</summary>
    public void JumpPaging(int page) => Show(Fill(page));

    public void OnClickSearchFriendCode() =>
        Ask("ユーザーID検索", "検索したいユーザーIDを入力してください", CodeLimit, FriendSearchType.FriendCode);

    public void OnClickSearchUserName() => Ask("ユーザー名検索", "検索したいユーザー名を入力してください", UserManager.LIMIT_USER_NAME, FriendSearchType.Name);

    public void OnClickSearchRecommend()
    {
        (searchType, searched) = (FriendSearchType.Recommend, "");
        Show(Fill(1));
    }

    public override void OnTouchClose()
    {
        // Closes one layer at a time: first the dialog, then the list in favour of the menu, and
        // last the app.
        if (InfoDialog.Object.Active)
            InfoDialog.CloseButton();
        else if (currentViewType != FriendViewType.Menu)
        {
            ChangeView(FriendViewType.Menu);
            Users.UpdateFollowerList(onComplete: ShowCounts);       // somebody new may have come meanwhile
        }
        else
            base.OnTouchClose();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        FriendListItem.Object.Active = InfoDialog.Object.Active = false;
    }

    protected override void OnStartClose(bool isAllClose)
    {
        if (Owner != null)
            Owner.UpdateBadge(PhoneAppType.Friend, 0);
        InfoDialog.CloseImmediate();
        base.OnStartClose(isAllClose);
    }

    void ShowCounts()
    {
        var limits = MasterDataManager.I.MasterGeneralParamLists;
        // If the master data has no limit, nothing follows the slash, as in "3/".
        TopFollowNumText.Text = $"{Users.GetFollowCount()}/{limits.Get(GeneralParamsGroupId.FollowMax, 0)?.Val}";
        TopFollowerNumText.Text = $"{Users.GetFollowerCount()}/{limits.Get(GeneralParamsGroupId.FollowerMax, 0)?.Val}";
    }

    void ChangeView(FriendViewType view)
    {
        (currentViewType, searchType, found) = (view, FriendSearchType.None, []);
        HeaderTitle.Text = view switch
        {
            FriendViewType.FollowList => "フォロー", FriendViewType.FollowerList => "フォロワー", FriendViewType.Search => "さがす", _ => "フレンド",
        };
        (Menu.Active, List.Active, SearchButtons.Active) = (view == FriendViewType.Menu, view != FriendViewType.Menu, view == FriendViewType.Search);
        ShowCounts();
        // Empties the rows of the previous view at once, before any request for the new one is
        // answered.
        ShowList([], 1, 1);
        NobodyText.Text = view == FriendViewType.Search ? "だれを さがしますか？" : "まだ だれも いません";
        // Has to come after ShowList, which shows this text for an empty list. Here it serves as
        // the prompt of the search, while the other lists stay blank until they are loaded.
        NobodyText.Object.Active = view == FriendViewType.Search;
        if (view is FriendViewType.FollowList or FriendViewType.FollowerList)
            Show(Fill(1));
        if (view == FriendViewType.FollowerList)
            Badge.Active = false;
    }

    /// <summary>
    /// Type and text change only in the callback, right before the first page is loaded, so the
    /// search on display can still be paged until then.
    /// </summary>
    void Ask(string title, string content, int limit, FriendSearchType type) => CommonTextDialogBox.OpenTextDialog(new()
    {
        Title = title, Content = content, Limit = limit,
        CallbackYes = text =>
        {
            (searchType, searched) = (type, text);
            Show(Fill(1));
        },
    });

    void Show(IEnumerator list)
    {
        // While input is locked the list is dropped, not queued. A coroutine that isn't run does
        // nothing, so Fill hasn't taken its own lock or sent anything by then.
        if (!InputLocker.IsLocked)
            Run(list);
    }

    /// <summary>One lock for each list, until all of it stands.</summary>
    IEnumerator Fill(int page)
    {
        using var input = InputLocker.Hold(this);
        // Turning to a later page uses the followers as they were loaded with the first.
        if (page == 1)
            yield return Users.UpdateFollowerList();    // each row tells whether that one is among them
        if (currentViewType == FriendViewType.FollowList && page == 1)
            yield return Users.UpdateFollowList();      // it tells when they were last seen
        // The first two views are matched before the search type, which therefore matters just for
        // the search. With no search chosen there is nothing to load. An ID search answered with
        // user 0 counts as nobody found.
        yield return (currentViewType, searchType) switch
        {
            (FriendViewType.FollowList, _) => ShowPage(Users.GetFollowData(page, PageSize)),
            (FriendViewType.FollowerList, _) => NetworkManager.Request(
                new FollowFollowerListApi { Param = { Page = page } }, answer => ShowList(answer.UserFollows, answer.Page, answer.MaxPage)),
            (_, FriendSearchType.FriendCode) => NetworkManager.Request(new FollowSearchFriendCodeApi { Param = { FollowCode = searched } }, answer =>
                ShowFound(answer.UserFollow is { UserId: > 0 } one ? [one] : [], 1, 1)),
            (_, FriendSearchType.Name) => NetworkManager.Request(
                new FollowSearchUserNameApi { Param = { Name = searched, Page = page } }, answer => ShowFound(answer.UserFollows, answer.Page, answer.MaxPage)),
            (_, FriendSearchType.Recommend) => Recommend(page),
            _ => null,
        };
    }

    /// <summary>The game itself turns the pages of those who were recommended.</summary>
    IEnumerator? Recommend(int page)
    {
        if (page == 1)
        {
            // The encountered players are sent, and waited for, before recommendations are
            // requested.
            yield return FlushData.SendAndWait(FlushType.EncounteredUser);
            // An answer without a list becomes an empty one, so the count and the paging below
            // need no null check.
            yield return NetworkManager.Request(new FollowSearchRecommendApi(), answer => found = answer.UserFollows ?? []);
            if (found.Count == 0)
                TellNobody();
        }

        yield return ShowPage(UserManager.GetPagingFollowData(found, page, PageSize));
    }

    /// <summary>
    /// Draws at once and returns null, so that it fits among the coroutines that Fill chooses from.
    /// </summary>
    IEnumerator? ShowPage(FollowData data)
    {
        ShowList(data.FollowList, data.Page, data.MaxPage);
        return null;
    }

    void ShowFound(List<UserFollow>? users, int page, int maxPage)
    {
        // Null and empty both lead to the dialog, and the rows shown before stay as they are.
        if (users is not [_, ..])
            TellNobody();
        else
            ShowList(users, page, maxPage);
    }

    static void TellNobody() => UIManager.I.OpenDialog("該当ユーザーが見つかりませんでした。", DialogType.Close);

    void ShowList(IReadOnlyList<UserFollow>? users, int page, int maxPage)
    {
        var count = users?.Count ?? 0;
        // After a page of 10, a page of 3 uses the first three rows and hides the other seven.
        while (rows.Count < count)
            rows.Add(Instantiate(FriendListItem, FriendListItem.Transform.Parent));
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].Object.Active = i < count;
            if (i >= count)
                continue;
            rows[i].Setup(users![i], item => Run(OpenInfo(item)));
            rows[i].Open(i);
        }

        ScrollRect.Normalized = System.Numerics.Vector2.UnitY;
        // Keeps the bar at page 1 of 1 or higher, also when an answer says 0.
        PagingUI.SetMaxPage(System.Math.Max(maxPage, 1), System.Math.Max(page, 1));
        NobodyText.Object.Active = count == 0;
    }

    IEnumerator OpenInfo(FriendListItem item)
    {
        using var input = InputLocker.Hold(this);
        var call = NetworkManager.Request(new FollowGetUserProfileApi { Param = { UserId = item.Data.UserId } });
        yield return call;
        // Without an answer no dialog opens, and the lock is released on leaving.
        if (call.Response is not { } profile)
            yield break;
        // If the selected character isn't among those of the profile, one is made from the data of
        // the row.
        InfoDialog.Open(item, profile.ProfileCharacters.Find(character => character.Id == profile.SelectUserCharaId) ?? item.Data.ToCharacter());
    }
}

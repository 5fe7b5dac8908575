/*
 * Keeps two lists in memory, so that questions about follows are answered without a call to the
 * servers. A login or one of the Update methods swaps the content of a whole list; a follow or
 * unfollow patches followList with what the answer names. FollowOrUnfollow starts ChangeFollow,
 * which picks Follow or Unfollow from the list, waits for it and reports what the list says then.
 * Until the lists are filled, everybody counts as a stranger, also when CheckReservationUsers
 * decides who gives up a place.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

// Whom the player follows, and who follows the player.
public sealed partial class UserManager
{
    readonly List<UserFollow> followList = [];
    readonly List<UserFollow> followerList = [];
    /// <summary>
    /// Up from the start of ChangeFollow until its request is through, whichever player it is
    /// about.
    /// </summary>
    bool isFollowRunning;

    public bool IsFollow(int id) => followList.Exists(f => f.UserId == id);

    public bool IsFollower(int id) => followerList.Exists(f => f.UserId == id);

    public int GetFollowCount() => followList.Count;

    public int GetFollowerCount() => followerList.Count;

    /// <summary>
    /// The live list and no copy: the next update changes what the caller holds, so it must not be
    /// enumerated across frames.
    /// </summary>
    public IReadOnlyList<UserFollow> GetFollowerList() => followerList;

    /// <param name="selectPage">From 1; 0 for the whole list.</param>
    /// <param name="dipNum">Entries on a page.</param>
    public FollowData GetFollowData(int selectPage, int dipNum) => GetPagingFollowData(followList, selectPage, dipNum);

    /// <inheritdoc cref="GetFollowData"/>
    public FollowData GetFollowerData(int selectPage, int dipNum) => GetPagingFollowData(followerList, selectPage, dipNum);

    public Routine UpdateFollowList(Action<FollowFollowListApiResponse>? onSuccees = null, Action? onComplete = null) =>
        Run(NetworkManager.Request(new FollowFollowListApi(), response =>
        {
            // Replaced before the callback runs, so onSuccees can already ask IsFollow.
            Replace(followList, response.UserFollows);
            onSuccees?.Invoke(response);
        }, onComplete: onComplete));

    public Routine UpdateFollowerList(Action<FollowFollowerListApiResponse>? onSuccees = null, Action? onComplete = null) =>
        Run(NetworkManager.Request(new FollowFollowerListApi(), response =>
        {
            Replace(followerList, response.UserFollows);
            onSuccees?.Invoke(response);
        }, onComplete: onComplete));

    /// <summary>Changes to the other of the two.</summary>
    /// <param name="onComplete">Gets whether the player follows that one now, also after a failure.</param>
    public void FollowOrUnfollow(int id, Action<bool>? onComplete = null)
    {
        // A second tap sends nothing. Its caller gets the present state at once, even if the
        // running change is about somebody else.
        if (isFollowRunning)
            onComplete?.Invoke(IsFollow(id));
        else
            Run(ChangeFollow(id, onComplete));
    }

    public void AddFollowUser(IReadOnlyCollection<UserFollow> users)
    {
        // Whoever is listed already goes out first, so nobody stands there twice and the newer
        // record counts.
        RemoveFollowUser([.. users.Select(static u => u.UserId)]);
        followList.AddRange(users);
    }

    public void RemoveFollowUser(IReadOnlyCollection<int> ids) => followList.RemoveAll(f => ids.Contains(f.UserId));

    internal static FollowData GetPagingFollowData(IReadOnlyList<UserFollow> list, int selectPage, int dipNum)
    {
        if (selectPage == 0)
            return new FollowData(1, 1, list.Count, [.. list]);
        // Rounds up: 23 entries at 10 a page give (23 + 9) / 10 = 3 pages. Page 5 then becomes 3,
        // which skips 20 and takes the last 3. An empty list gives page 0 of 0. Here dipNum must
        // be above 0.
        var maxPage = (list.Count + dipNum - 1) / dipNum;
        var page = System.Math.Min(selectPage, maxPage);
        return new FollowData(maxPage, page, list.Count, [.. list.Skip(dipNum * (page - 1)).Take(dipNum)]);
    }

    static void Replace(List<UserFollow> list, IReadOnlyList<UserFollow>? by)
    {
        // The list object stays the same; a null answer leaves it empty.
        list.Clear();
        list.AddRange(by ?? []);
    }

    static void Tell(string title, bool isDone, string done, string otherwise) =>
        UIManager.I.OpenDialog(isDone ? done : otherwise, DialogType.Close, title: title);

    IEnumerator ChangeFollow(int id, Action<bool>? onComplete)
    {
        isFollowRunning = true;
        yield return IsFollow(id) ? Unfollow(id) : Follow(id);
        // Lowered before the callback, so that this one may start the next change.
        isFollowRunning = false;
        onComplete?.Invoke(IsFollow(id));
    }

    IEnumerator Follow(int id)
    {
        var request = NetworkManager.Request(new FollowFollowApi { Param = { ToUserIds = [id] } });
        yield return request;
        if (request.Response is not { } response)
            yield break;
        Tell("フォロー登録", response.Success, "フォロー登録しました", response.StatusMessage);
        // Null and empty both end here, with the list as it was and no tickets sent on.
        if (response.UserFollows is not [_, ..])
            yield break;
        AddFollowUser(response.UserFollows);
        UseOperationTicket.Send(response.Tickets);
    }

    IEnumerator Unfollow(int id)
    {
        var request = NetworkManager.Request(new FollowUnfollowApi { Param = { ToUserIds = [id] } });
        yield return request;
        if (request.Response is not { } response)
            yield break;
        Tell("フォロー解除", response.Success, "フォロー解除しました", response.StatusMessage);
        // Goes by the ids in the answer and not by the one asked for; null removes nobody.
        RemoveFollowUser(response.UnfollowUserIds ?? []);
    }
}

/*
 * Finds the player's mutual follows, shows them as rows with toggles and sends an invitation to
 * the chosen ones. FindFriends runs on the lobby panel, fetches both follow lists and calls Show
 * only if they share somebody. OnInvite then collects the switched-on rows and passes their ids to
 * Invite, which closes the panel after a success.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Invites friends into the player's party: whoever follows him and is followed back.</summary>
[Template("Dungeon/PanelInviteFollowList")]
public sealed class PanelInviteFollowList : FadingPanel
{
    const string InviteMessage = "招待を送信しました。";
    const string InviteTitle = "フォロワーを招待";
    const string Nobody = "相互フォロワーがいません\nいっぱいフォローして友達を作ろう！";

    [Stored] public FriendListItemOnToggle ItemTemplate;
    [Stored] public RectTransform Root;

    /// <summary>
    /// Filled by Setup with one row per friend; OnInvite reads the toggles from here.
    /// </summary>
    readonly List<FriendListItemOnToggle> mutualFollows = [];

    protected override double FadeTime => 0.2;

    /// <summary>Opens over the lobby, which takes no input until the list has gone.</summary>
    public static void OpenDialog(PanelBase lobby) => lobby.Run(FindFriends(lobby));

    public static PanelVisit<PanelInviteFollowList> Show(List<UserFollow> friends) =>
        UIManager.I.ShowPanel<PanelInviteFollowList>(panel => panel.Setup(friends));

    public void OnInvite()
    {
        // The ids are copied at the click, so a toggle changed later doesn't alter the request.
        if (IsOpened && !InputLocker.IsLocked)
            Run(Invite([.. mutualFollows.Where(static friend => friend.IsOn).Select(static friend => friend.UserId)]));
    }

    public void OnClose() => OnPressBackKey();

    protected override void OnCreated()
    {
        base.OnCreated();
        ItemTemplate.Object.Active = false;
    }

    /// <summary>Without an answer nobody knows whether there are friends: the player has read the error, and nothing more is said.</summary>
    static IEnumerator FindFriends(PanelBase lobby)
    {
        // Held until the coroutine ends, and that includes the wait for the opened list.
        using var input = lobby.InputLocker.Hold(lobby);
        // The callbacks fill these two; one that is still null after its request means that no
        // answer came.
        FollowFollowListApiResponse? follows = null;
        FollowFollowerListApiResponse? followers = null;
        yield return UserManager.I.UpdateFollowList(answer => follows = answer);
        if (follows is null)
            yield break;
        yield return UserManager.I.UpdateFollowerList(answer => followers = answer);
        if (followers is null)
            yield break;

        // Keeps whoever is in both lists, in the order of the follow list: following 1, 2, 3 and
        // followed by 2, 3, 4 leaves 2 and 3. A missing list counts as empty and leads to the
        // message that there is nobody.
        var ids = (followers.UserFollows ?? []).Select(static follower => follower.UserId).ToHashSet();
        List<UserFollow> friends = [.. (follows.UserFollows ?? []).Where(follow => ids.Contains(follow.UserId))];
        if (friends.Count == 0)
            UIManager.I.OpenDialog(Nobody, DialogType.Close);
        else
            yield return Show(friends).Attend();
    }

    void Setup(List<UserFollow> friends)
    {
        foreach (var friend in friends)
        {
            var row = Instantiate(ItemTemplate, Root);
            row.Object.Active = true;
            row.Setup(friend);
            mutualFollows.Add(row);
        }
    }

    IEnumerator Invite(List<int> userIds)
    {
        // With nobody chosen, the player is asked to choose and no request is sent.
        if (userIds.Count == 0)
        {
            UIManager.I.OpenDialog("だれを よぶか、\nえらんでください。", DialogType.Close, title: InviteTitle);
            yield break;
        }

        // OnInvite checks this lock, so a second click can't send the invitation again while the
        // first is under way.
        using var input = InputLocker.Hold(this);
        var request = NetworkManager.Request(new DungeonInviteApi { Param = { UserIds = userIds } });
        yield return request;
        // The panel stays open with its toggles as they were, so the player can try again.
        if (request.Response is not { } answer)
            yield break;
        UIManager.I.OpenDialog(
            answer.Success ? InviteMessage : "いまは だれも\nフィールドに いません。\nここで待つあいだに 来たら、\n招待が とどきます。", DialogType.Close, title: InviteTitle, onCompleteClose: _ =>
            {
                // Runs only when the message has been closed, by which time the panel may be gone.
                // Without success the list stays open.
                if (this != null && answer.Success)
                    Close();
            });
    }
}

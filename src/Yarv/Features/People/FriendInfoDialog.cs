/*
 * Shows the player behind one row of a friend list, with the follow or the unfollow button
 * according to the present relation. Open stores the row, which the click handlers need. A change
 * goes through UserManager, and once the follower list is updated the row redraws its marks.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Another player, who can be followed from here.</summary>
public sealed class FriendInfoDialog : ProfileInfoDialog
{
    [Stored] public Label PlayerName;

    /// <summary>Each is shown while it can be pressed.</summary>
    [Stored] public YarvButton FollowButton;

    [Stored] public YarvButton UnfollowButton;

    FriendListItem item = null!;

    public void Open(FriendListItem item, UserCharacter character)
    {
        this.item = item;
        PlayerName.Text = item.Data.Name;
        ShowFollow(UserManager.I.IsFollow(item.Data.UserId));
        Open();
        Setup(character);
    }

    /// <summary>One change is enough for a visit. Many follow back at once.</summary>
    public void OnClickFollow()
    {
        var input = InputLocker.Hold(this);
        UserManager.I.FollowOrUnfollow(item.Data.UserId, _ => UserManager.I.UpdateFollowerList(onComplete: () =>
        {
            // Comes before the check, so that the lock is released even if the dialog is gone by
            // now.
            input.Dispose();
            if (this == null)
                return;
            FollowButton.SetEnable(false);
            UnfollowButton.SetEnable(false);
            if (item != null)
                item.ShowRelation();
        }));
    }

    public void OnClickOpenProfile()
    {
        // Hidden while the profile is open; the figure returns when that ends, if the dialog still
        // exists.
        ShowFigure(false);
        PanelSmartPhoneProfile.OpenProfile(item.Data.ToUser(), this).Hold(InputLocker.Hold(this)).OnEnded(() =>
        {
            if (this != null)
                ShowFigure(true);
        });
    }

    void ShowFollow(bool isFollow)
    {
        (FollowButton.Object.Active, UnfollowButton.Object.Active) = (!isFollow, isFollow);
        // Undoes the disabling that a change on an earlier visit has left.
        FollowButton.SetEnable(true);
        UnfollowButton.SetEnable(true);
    }
}

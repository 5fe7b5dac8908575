using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A friend in a list from which several can be chosen.</summary>
public sealed class FriendListItemOnToggle : Component
{
    [Stored] public Toggle Toggle;
    [Stored] public Label UserName;
    [Stored] public Label AppealComment;

    public int UserId { get; private set; }

    public bool IsOn => Toggle.On;

    public void Setup(UserFollow userFollow) => (UserId, UserName.Text, AppealComment.Text) = (userFollow.UserId, userFollow.Name, userFollow.AppealComment);
}

using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A friend in a list from which several can be chosen.</summary>
public sealed class FriendListItemOnToggle : FriendListItem
{
    [Stored] public Toggle Toggle;

    /// <summary>The row's ground, while it is chosen.</summary>
    [Stored] public SceneObject Bg;

    public int UserId => Data.UserId;

    public bool IsOn => Toggle.On;

    public void Setup(UserFollow userData)
    {
        Setup(userData, null);
        OnToggle();
    }

    /// <summary>The handler of the switch.</summary>
    public void OnToggle() => Bg.Active = IsOn;
}

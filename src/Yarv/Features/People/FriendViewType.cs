namespace Yarv;

/// <summary>The pages of the friends' app.</summary>
public enum FriendViewType
{
    Menu = 0,
    FollowList = 1,
    FollowerList = 2,
    Search = 3,
}

namespace Yarv;

/// <summary>What players are searched by.</summary>
public enum FriendSearchType
{
    None = 0,
    FriendCode = 1,
    Name = 2,
    Recommend = 3,
}

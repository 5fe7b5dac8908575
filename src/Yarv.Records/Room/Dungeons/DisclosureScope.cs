namespace Yarv.Proto.Game2room;

/// <summary>Who may join a party.</summary>
[ModelEnum]
public enum DisclosureScope
{
    Close = 0,
    All = 1,
    Followers = 2,
}

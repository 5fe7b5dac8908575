namespace Yarv;

/// <summary>The sign beside a line of information.</summary>
public enum InformationType
{
    Info = 0,
    Offer = 1,
    Admin = 2,
    Follower = 3,
    Enemy = 4,
}

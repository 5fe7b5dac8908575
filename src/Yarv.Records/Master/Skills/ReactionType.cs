namespace Yarv.WebAPI.Model;

/// <summary>How a character takes a hit.</summary>
[ModelEnum]
public enum ReactionType
{
    None = 0,
    Stagger = 1,
    HitBack = 2,
    Down = 3,
}

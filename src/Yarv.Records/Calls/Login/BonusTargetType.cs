namespace Yarv.WebAPI.Model;

/// <summary>Who gets a login bonus.</summary>
[ModelEnum]
public enum BonusTargetType
{
    Permanent = 1,
    Cumulative = 2,
    Beginner = 3,
}

namespace Yarv.WebAPI.Model;

/// <summary>What opens a shop or an offer.</summary>
[ModelEnum]
public enum UnlockTargetType
{
    None = 0,
    Quest = 1,
    CharacterPopItem = 2,
}

namespace Yarv;

/// <summary>One of a character's values, and where it comes from.</summary>
public readonly record struct StatusParams(int Character, int Equip, int Ability, int Title)
{
    public int Total => Character + Equip + Ability + Title;
}

namespace Yarv;

/// <summary>One of a character's values, and where it comes from.</summary>
public readonly record struct StatusParams(int Character, int Equip, int Ability, int Title)
{
    public int Total => Character + Equip + Ability + Title;

    /// <summary>
    /// The parts have fractions. Each counts for as much as it raises the sum before it, so that together they make what other screens show.
    /// </summary>
    public static StatusParams Split(float character, float equip, float ability, float title)
    {
        var equipped = character + equip;
        var able = equipped + ability;
        return new((int)character, (int)equipped - (int)character, (int)able - (int)equipped, (int)(able + title) - (int)able);
    }
}

using Engine;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>A skill to draw from.</summary>
public sealed class AttackSkills
{
    /// <summary>Place among the character's skills.</summary>
    [Stored] public int Id;

    /// <summary>Weight among the others.</summary>
    [Stored] public int Percent;

    /// <summary>It may be used at any distance.</summary>
    [Stored] public bool IsNotSkill;
}

using Engine;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>A special attack that is due when the hit points fall past this.</summary>
public sealed class SpecialAttackData
{
    [Stored] public int Percent;
}

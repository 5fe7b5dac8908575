using Engine;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>What to do at a share of the hit points.</summary>
public sealed class CheckHpData
{
    [Stored] public int Id;
    [Stored] public int Percent;

    /// <summary>Counts as long as they are below, not only when they fall past it.</summary>
    [Stored] public bool Always;
}

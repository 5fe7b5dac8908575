using Engine;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>A share of the hit points that counts once.</summary>
public sealed class CheckHpList
{
    [Stored] public int Percent;

    public bool IsOnce { get; set; }
}

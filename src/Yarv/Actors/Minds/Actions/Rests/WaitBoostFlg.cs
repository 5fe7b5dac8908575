using Engine;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>A hurt character rests less.</summary>
public sealed class WaitBoostFlg
{
    /// <summary>Counts below this share of the hit points, in percent.</summary>
    [Stored] public int Per;

    /// <summary>How much faster the time goes by.</summary>
    [Stored] public float Pow = 1;
}

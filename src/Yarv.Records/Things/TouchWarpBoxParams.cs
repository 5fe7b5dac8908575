using System.Numerics;

namespace Yarv;

public sealed class TouchWarpBoxParams : PlacementObjectParams
{
    /// <summary>Where it leads to, unless it names a stop.</summary>
    public int Field;

    /// <summary>Below 1 for none.</summary>
    public int Stop = -1;

    /// <summary>How the player leaves, by number in the game.</summary>
    public int Leaving = 1;

    /// <summary>In the field.</summary>
    public Vector2 Place;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Field).Next(ref Stop).Next(ref Leaving).Next(ref Place);
    }
}

/*
 * Passes a single pair after the base fields, by one call for reading and writing.
 */
using System.Numerics;

namespace Yarv;

public sealed class WarpObjectParams : PlacementObjectParams
{
    /// <summary>Of the same field.</summary>
    public Vector2 Target;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.NextPair(ref Target);
    }
}

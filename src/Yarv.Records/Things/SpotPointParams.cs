/*
 * Passes a spot number and two pairs after the base fields, in one order for reading and writing.
 */
using System.Numerics;

namespace Yarv;

public sealed class SpotPointParams : PlacementObjectParams
{
    public int Spot;
    public Vector2 Territory;
    public Vector2 Centre;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Spot).NextPair(ref Territory).NextPair(ref Centre);
    }
}

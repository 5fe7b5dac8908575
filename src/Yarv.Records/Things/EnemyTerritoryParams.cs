/*
 * Holds a territory's number, its size and the points of a way.
 */
using System.Collections.Generic;
using System.Numerics;

namespace Yarv;

public sealed class EnemyTerritoryParams : BaseEventParams
{
    public int Territory;
    public Vector2 Size;

    /// <summary>From the object on.</summary>
    public List<Vector2> Way = [];

    /// <summary>
    /// Size is two floats, not a point; Way has no recorded count, so reading takes points until
    /// the list runs out.
    /// </summary>
    protected internal override void Pass(ParamLists lists)
    {
        lists.Next(ref Territory).NextPair(ref Size);
        lists.Next(Way, ParamLists.All, static (ParamLists lists, ref Vector2 point) => lists.Next(ref point));
    }
}

using System.Collections.Generic;
using System.Numerics;

namespace Yarv;

public sealed class MovePanelParams : PlacementObjectParams
{
    public FloorMoveType Type;

    /// <summary>The floor stands at the first one; only the way from there to the others counts.</summary>
    public List<Vector2> Way = [];

    /// <summary>Seconds of rest at the first points; below 0 for <see cref="Rest"/>.</summary>
    public List<float> Rests = [];

    /// <summary>Seconds of rest at all other points.</summary>
    public float Rest;

    /// <summary>Units in a fortieth of a second.</summary>
    public float Speed;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        var (points, rests) = (lists.NextCount(Way.Count), lists.NextCount(Rests.Count));
        lists.Next(ref Type);
        lists.Next(Way, points, static (ParamLists lists, ref Vector2 point) => lists.NextPair(ref point));
        lists.Next(Rests, rests, static (ParamLists lists, ref float rest) => lists.Next(ref rest));
        lists.Next(ref Rest).Next(ref Speed);
    }
}

using System.Collections.Generic;
using System.Numerics;

namespace Yarv;

public sealed class MovingPanelParams : PlacementObjectParams
{
    /// <summary>In units a second.</summary>
    public float Speed = 1;

    /// <summary>Seconds by which it is ahead of others.</summary>
    public float Lead;

    public List<Stop> Way = [];

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Speed).Next(ref Lead);
        lists.Next(Way, lists.NextCount(Way.Count), static (ParamLists lists, ref Stop stop) =>
            lists.Next(ref stop.Place).Next(ref stop.Rest));
    }

    public struct Stop
    {
        /// <summary>In the field.</summary>
        public Vector2 Place;

        /// <summary>In seconds.</summary>
        public float Rest;
    }
}

using System.Collections.Generic;

namespace Yarv;

public sealed class EventAnimationObjectParams : PlacementObjectParams
{
    /// <summary>All of a group hear one command.</summary>
    public int Group;

    /// <summary>The number by which events seat characters there.</summary>
    public int Seating;

    /// <summary>Names of the object's parts with particles.</summary>
    public List<string> Effects = [];

    /// <summary>Names of the object's parts on which characters sit.</summary>
    public List<string> Seats = [];

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Group);
        var effects = lists.NextCount(Effects.Count);
        lists.Next(ref Seating);
        lists.Next(Effects, effects).Next(Seats, lists.NextCount(Seats.Count));
    }
}

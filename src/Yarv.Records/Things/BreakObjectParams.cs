using System.Numerics;

namespace Yarv;

public sealed class BreakObjectParams : PlacementObjectParams
{
    /// <summary>It takes so many blows.</summary>
    public int Endurance;

    public Vector2 Size;

    /// <summary>Of the area's middle, from the object.</summary>
    public Vector2 Offset;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Endurance).Next(ref Size).Next(ref Offset);
    }
}

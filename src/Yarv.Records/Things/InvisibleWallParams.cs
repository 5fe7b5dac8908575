using System.Numerics;

namespace Yarv;

public sealed class InvisibleWallParams : PlacementObjectParams
{
    public Vector2 Size;

    /// <summary>Of the wall's middle, from the object.</summary>
    public Vector2 Offset;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Size).Next(ref Offset);
    }
}

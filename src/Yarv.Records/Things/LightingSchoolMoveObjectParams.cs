using System.Numerics;

namespace Yarv;

public class LightingSchoolMoveObjectParams : PlacementObjectParams
{
    /// <summary>Whoever is in there finds the buttons.</summary>
    public Vector2 Size = new(8.4375f, 6.390625f);

    /// <summary>Of the area's middle, from the object.</summary>
    public Vector2 Offset;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Size).Next(ref Offset);
    }
}

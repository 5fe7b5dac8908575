using System.Numerics;

namespace Yarv;

public sealed class LockAreaParams : LockAreaBaseParams
{
    public Vector2 Size;

    /// <summary>Of the area's middle, from the object.</summary>
    public Vector2 Offset;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.NextPair(ref Size).NextPair(ref Offset);
    }
}

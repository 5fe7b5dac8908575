using System.Collections.Generic;
using System.Numerics;

namespace Yarv;

public sealed class PatrolLockAreaParams : LockAreaBaseParams
{
    /// <summary>Of the light.</summary>
    public Vector2 Size;

    public float Speed = 1;

    /// <summary>How far on his way the guard begins.</summary>
    public float Offset;

    /// <summary>His way, from the object's place.</summary>
    public List<Vector2> Way = [];

    /// <summary>He turns at both ends; otherwise he goes round.</summary>
    public bool IsToAndFro;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.NextPair(ref Size).Next(ref Speed).Next(ref Offset);
        lists.Next(Way, lists.NextCount(Way.Count), static (ParamLists lists, ref Vector2 point) => lists.NextPair(ref point));
        lists.Next(ref IsToAndFro);
    }
}

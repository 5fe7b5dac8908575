/*
 * Tells a placed object which boss to bring and where.
 */
using System.Numerics;

namespace Yarv;

public sealed class BossSpawnDataParams : PlacementObjectParams
{
    public int Enemy;

    /// <summary>Where it comes, from the object.</summary>
    public Vector2 Offset;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        // Offset goes through Next, while BattelyParams passes its Muzzle through NextPair;
        // exchanging them could break stored fields.
        lists.Next(ref Enemy).Next(ref Offset);
    }
}

using System.Numerics;

namespace Yarv;

public sealed class DamageLineParams : PlacementObjectParams
{
    public End Start;
    public End Stop;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        Pass(lists, ref Start);
        Pass(lists, ref Stop);
    }

    static void Pass(ParamLists lists, ref End end) => lists.NextPair(ref end.Place).Next(ref end.Angle).Next(ref end.IsShown);

    /// <summary>The post that one end is tied to.</summary>
    public struct End
    {
        /// <summary>From the object.</summary>
        public Vector2 Place;

        /// <summary>In degrees.</summary>
        public float Angle;

        public bool IsShown;
    }
}

namespace Yarv;

public sealed class SlipFloorParams : PlacementObjectParams
{
    /// <summary>From 0.1, a little smooth, to 1, like ice.</summary>
    public float Friction;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Friction);
    }
}

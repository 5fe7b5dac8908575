namespace Yarv;

public sealed class RopeParams : PlacementObjectParams
{
    /// <summary>By so much it grows when it is switched; below 0 for not at all.</summary>
    public float Growth = -1;

    public float Length = 1;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Growth).Next(ref Length);
    }
}

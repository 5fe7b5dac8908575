namespace Yarv;

public sealed class TrampolineParams : PlacementObjectParams
{
    /// <summary>Of the jump, above the ground.</summary>
    public float Height;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Height);
    }
}

namespace Yarv;

public sealed class SwampParams : PlacementObjectParams
{
    /// <summary>Without a unit at each shore.</summary>
    public int Width;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Width);
    }
}

namespace Yarv;

public sealed class KeyObjectParams : PlacementObjectParams
{
    /// <summary>The number of the doors that it opens; −1 for none.</summary>
    public int Doors = -1;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Doors);
    }
}

namespace Yarv;

public class PlacementObjectVistrelParams : PlacementObjectParams
{
    /// <summary>The number of the graph by which it behaves.</summary>
    public int Graph;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Graph);
    }
}

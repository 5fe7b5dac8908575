namespace Yarv;

public sealed class WarpPipeParams : PlacementObjectParams
{
    /// <summary>The number of the other end; −1 for none.</summary>
    public int OtherEnd = -1;

    /// <summary>The side to which the mouth opens, by number in the game.</summary>
    public int Direction;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref OtherEnd).Next(ref Direction);
    }
}

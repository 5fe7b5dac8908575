namespace Yarv;

public sealed class WallBirdHoleParams : PlacementObjectParams
{
    /// <summary>The way it opens, by number in the game.</summary>
    public int Direction;

    /// <summary>By which the bird finds it.</summary>
    public int Hole;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Direction).Next(ref Hole);
    }
}

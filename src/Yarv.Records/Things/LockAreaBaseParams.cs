namespace Yarv;

public class LockAreaBaseParams : PlacementObjectVistrelParams
{
    /// <summary>The number of the doors that shut; −1 for none.</summary>
    public int Doors = -1;

    /// <summary>The number by which the enemies are called; −1 for none.</summary>
    public int Enemies = -1;

    /// <summary>Events at the beginning and at the end; below 1 for none.</summary>
    public int OpenEvent;

    /// <inheritdoc cref="OpenEvent"/>
    public int EndEvent;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Doors).Next(ref Enemies).Next(ref OpenEvent).Next(ref EndEvent);
    }
}

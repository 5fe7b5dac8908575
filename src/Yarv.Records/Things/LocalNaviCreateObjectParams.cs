namespace Yarv;

public sealed class LocalNaviCreateObjectParams : PlacementObjectParams
{
    /// <summary>The number of the thing that is looked at, and the state in which the way is shown.</summary>
    public int Watched;

    /// <inheritdoc cref="Watched"/>
    public PlacementObjectState Trigger;

    /// <summary>The number of the thing to which the way leads.</summary>
    public int Target;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Watched).Next(ref Trigger).Next(ref Target);
    }
}

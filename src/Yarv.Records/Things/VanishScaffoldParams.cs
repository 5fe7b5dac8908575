namespace Yarv;

public sealed class VanishScaffoldParams : PlacementObjectParams
{
    /// <summary>Seconds for which it is there, and then isn't.</summary>
    public float Shown;

    /// <inheritdoc cref="Shown"/>
    public float Hidden;

    /// <summary>Seconds by which it is ahead of others.</summary>
    public float Lead;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Shown).Next(ref Hidden).Next(ref Lead);
    }
}

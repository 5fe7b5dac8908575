namespace Yarv;

/// <summary>
/// What a placed thing is told. Each kind that is told more derives its own, and names its parameters once more in <see cref="Pass"/>: their
/// order there is their place in messages and stored fields. So it stays as it is, and new ones come last.
/// </summary>
public class PlacementObjectParams
{
    public PlacementObjectState State;

    /// <summary>Reads or writes all parameters, one after the other.</summary>
    protected internal virtual void Pass(ParamLists lists) => lists.Next(ref State).SkipFlag();
}

namespace Yarv;

/// <summary>
/// What a placed thing is told. Each kind that is told something derives its own, and names its parameters once more in <see cref="Pass"/>:
/// their order there is their place in messages and stored fields. So it stays as it is, and new ones come last.
/// </summary>
public abstract class BaseEventParams
{
    /// <summary>Reads or writes all parameters, one after the other.</summary>
    protected internal abstract void Pass(ParamLists lists);
}

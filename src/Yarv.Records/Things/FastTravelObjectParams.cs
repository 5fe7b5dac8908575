/*
 * Keeps one stop number, passed through the int list after the base's values.
 */
namespace Yarv;

public sealed class FastTravelObjectParams : PlacementObjectParams
{
    public int Stop;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Stop);
    }
}

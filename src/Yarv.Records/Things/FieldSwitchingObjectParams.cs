/*
 * Keeps one gimmick number, the next int after those the base passes.
 */
namespace Yarv;

public sealed class FieldSwitchingObjectParams : PlacementObjectParams
{
    public int Gimmick;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Gimmick);
    }
}

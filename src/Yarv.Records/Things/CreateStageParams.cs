/*
 * Keeps a piece's number, which stands in the int list right after whatever the base passes.
 */
namespace Yarv;

public sealed class CreateStageParams : PlacementObjectParams
{
    /// <summary>The number of the piece.</summary>
    public int Stage;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Stage);
    }
}

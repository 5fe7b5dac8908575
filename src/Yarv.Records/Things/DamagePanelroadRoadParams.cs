/*
 * Keeps a width counted in pieces, passed as one int after the base's values.
 */
namespace Yarv;

public sealed class DamagePanelroadRoadParams : PlacementObjectParams
{
    /// <summary>Pieces between its two ends.</summary>
    public int Width;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Width);
    }
}

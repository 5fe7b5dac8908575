/*
 * Names a place by type and number; the enum is passed as an int, so both lie in the int list.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class NaviDataObjectParams : PlacementObjectParams
{
    public NaviType Type;

    /// <summary>Among places of that type.</summary>
    public int Number;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Type).Next(ref Number);
    }
}

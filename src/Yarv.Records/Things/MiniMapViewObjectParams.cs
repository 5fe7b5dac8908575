/*
 * Keeps an icon's name, the next text after those the base passes.
 */
namespace Yarv;

public sealed class MiniMapViewObjectParams : PlacementObjectParams
{
    public string Icon = "";

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Icon);
    }
}

using System.Collections.Generic;

namespace Yarv;

public sealed class SwitchObjectParams : PlacementObjectVistrelParams
{
    /// <summary>The numbers of the things that it drives.</summary>
    public List<int> Targets = [];

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(Targets);
    }
}

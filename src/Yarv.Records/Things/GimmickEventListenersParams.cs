using System.Collections.Generic;

namespace Yarv;

public sealed class GimmickEventListenersParams : PlacementObjectParams
{
    /// <summary>How many others listen to it; only tools read it.</summary>
    public int Listeners;

    public List<int> Targets = [];

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Listeners).Next(Targets);
    }
}

using System.Collections.Generic;

namespace Yarv;

public sealed class WeightSwitchParams : PlacementObjectVistrelParams
{
    /// <summary>So many have to stand on it.</summary>
    public int People;

    /// <summary>The numbers of the things that it drives.</summary>
    public List<int> Targets = [];

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref People).Next(Targets);
    }
}

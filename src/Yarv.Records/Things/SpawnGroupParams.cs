using System.Collections.Generic;
using System.Numerics;

namespace Yarv;

public sealed class SpawnGroupParams : PlacementObjectParams
{
    public List<Target> Targets = [];

    /// <summary>Further ones for the enemies.</summary>
    public List<Vector2> Places = [];

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(Targets, ParamLists.All, static (ParamLists lists, ref Target target) =>
            lists.Next(ref target.SyncId).Next(ref target.Weight));
        lists.Next(Places, ParamLists.All, static (ParamLists lists, ref Vector2 place) => lists.Next(ref place));
    }

    public struct Target
    {
        /// <summary>Of the spawn point, as text; empty for none.</summary>
        public string SyncId;

        /// <summary>How often its turn comes, beside others.</summary>
        public int Weight;
    }
}

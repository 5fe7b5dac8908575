using System;
using System.Collections.Generic;
using System.Linq;
using Sunderbow.ProtoGen;

namespace Yarv.Network;

/// <summary>A table whose rows are also found by what they have in common.</summary>
public class GroupedMasterData<TMaster>(string name, Func<TMaster, int> keySelector, Func<TMaster, int> groupSelector)
    : MasterData<int, TMaster>(name, keySelector)
    where TMaster : ProtoGenModelBase, new()
{
    Dictionary<int, TMaster[]> groups = [];

    /// <summary>The rows of a group in the order of the table; not to be changed. Unknown groups are empty.</summary>
    public TMaster[] GetList(int groupId) => groups.GetValueOrDefault(groupId) ?? [];

    protected override Action? OnEndLoad(IReadOnlyList<TMaster> rows)
    {
        var next = rows.GroupBy(groupSelector).ToDictionary(group => group.Key, group => group.ToArray());
        return () => groups = next;
    }
}

using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Effects by what they change, so that a question meets only those that answer it.</summary>
sealed class EnchantBehaviorLists
{
    static readonly List<EnchantBehavior> None = [];

    readonly Dictionary<EnchantEffectType, List<EnchantBehavior>> lists = [];

    /// <summary>In the order in which they came. Not to be changed.</summary>
    public List<EnchantBehavior> this[EnchantEffectType type] => lists.GetValueOrDefault(type, None);

    public void Add(EnchantBehavior behavior)
    {
        if (!lists.TryGetValue(behavior.Type, out var list))
            lists.Add(behavior.Type, list = new List<EnchantBehavior>(4));
        list.Add(behavior);
    }

    public void Remove(EnchantBehavior behavior) => this[behavior.Type].Remove(behavior);

    public void Clear()
    {
        foreach (var list in lists.Values)
            list.Clear();
    }

    public void OnChangeMainChara()
    {
        foreach (var list in lists.Values)
            foreach (var behavior in list)
                behavior.OnChangeMainChara();
    }

    public void Restore()
    {
        foreach (var list in lists.Values)
            foreach (var behavior in list)
                behavior.Restore();
    }
}

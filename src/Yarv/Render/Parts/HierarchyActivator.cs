namespace Yarv;

/// <summary>Shows and hides the parts of a body while a clip plays.</summary>
public sealed class HierarchyActivator(HierarchyActivator.Activator[] actives)
{
    /// <summary>Past its end a clip that doesn't loop keeps what it showed last, instead of beginning anew.</summary>
    public bool IsClampForever { get; set; }

    /// <summary>At the clip's begin.</summary>
    public void Apply()
    {
        foreach (var active in actives)
            active.Target?.SetActive(active.IsActive);
    }

    /// <summary>While it plays.</summary>
    /// <param name="normalizeTime">From 0 to 1.</param>
    public void ApplyNormalizeTime(float normalizeTime)
    {
        foreach (var active in actives)
            if (active.VisibleKeys.Length > 0)
                active.Target?.SetActive(ValueAt(active.VisibleKeys, normalizeTime));
    }

    /// <summary>A key holds until the next one; the first holds from the begin.</summary>
    static bool ValueAt(BoolKey[] keys, float time)
    {
        for (var i = 1; i < keys.Length; i++)
            if (time < keys[i].Timing)
                return keys[i - 1].Value;
        return keys[^1].Value;
    }

    /// <param name="Target">Null when the body hasn't the part.</param>
    public readonly record struct Activator(HierarchyActivatorTarget? Target, bool IsActive, BoolKey[] VisibleKeys);
}

using System.Collections.Generic;

namespace Dravik;

public static class DictionaryExtensions
{
    /// <summary>The default also when there is no map.</summary>
    public static V GetValueOrDefault<K, V>(this Dictionary<K, V>? map, K key, V defaultValue) where K : notnull =>
        map is not null && map.TryGetValue(key, out var value) ? value : defaultValue;

    /// <summary>Leaves a value that is there as it is.</summary>
    public static void AddNoOverride<K, V>(this IDictionary<K, V> map, K key, V value) => map.TryAdd(key, value);
}

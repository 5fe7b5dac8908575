using System;
using System.Collections;
using System.Collections.Concurrent;
using System.Linq;
using System.Reflection;
using Sunderbow.ProtoGen;

namespace Yarv.SampleWorld;

/// <summary>
/// What a row leaves out is empty: clients read texts and lists that have no question mark untested, so none of them may be missing.
/// </summary>
static class RowFiller
{
    static readonly ConcurrentDictionary<Type, PropertyInfo[]> Parts = [];

    public static void Fill(ProtoGenModelBase row)
    {
        foreach (var part in Parts.GetOrAdd(row.GetType(), PartsOf))
        {
            if (part.GetValue(row) is null && !MayBeMissing(part))
                part.SetValue(row, part.PropertyType == typeof(string) ? "" : Activator.CreateInstance(part.PropertyType));
            if (part.GetValue(row) is ProtoGenModelBase inner)
                Fill(inner);
            else if (part.GetValue(row) is IEnumerable list)
                foreach (var entry in list.OfType<ProtoGenModelBase>())
                    Fill(entry);
        }
    }

    static PropertyInfo[] PartsOf(Type type) =>
        [.. type.GetProperties().Where(property => !property.PropertyType.IsValueType && property.CanWrite && property.GetIndexParameters().Length == 0)];

    static bool MayBeMissing(PropertyInfo part)
    {
        lock (Parts)
            return new NullabilityInfoContext().Create(part).ReadState != NullabilityState.NotNull;
    }
}

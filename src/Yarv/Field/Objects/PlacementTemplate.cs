using System;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A loaded template of placed objects, with its parked copies and how many each field needs of it.</summary>
sealed class PlacementTemplate : IWaitable
{
    readonly AssetHolder<SceneObject> asset = new();
    readonly Dictionary<int, int> referenceFieldIds = [];

    public PlacementTemplate(AssetAddress address) => asset.Load(address);

    /// <summary>Null before it has come, and when there is none.</summary>
    public SceneObject? Asset => asset.Asset;

    public bool Waiting => asset.IsLoading;

    public bool IsReferenced => referenceFieldIds.Count > 0;

    /// <summary>Copies that all fields together need.</summary>
    public int AllFieldRefCount => referenceFieldIds.Values.Sum();

    /// <summary>
    /// Finds the template of a record: events and fixed kinds by their name, things that do something by number, and decorations by the
    /// location in theirs. False for names that lead nowhere.
    /// </summary>
    public static bool TryGetAddress(PlacementSaveData data, out AssetAddress address)
    {
        var name = (data.EventType switch
        {
            PlacementType.PlayerStart or PlacementType.SpawnPoint or PlacementType.BackReadAreaRange or PlacementType.EnemyTerritory
                or PlacementType.NPCPoint or PlacementType.SpawnGroup => data.EventType.ToString(),
            _ => data.GetReplaceName(),
        }).ToLowerInvariant();
        var (bundle, file) = data.EventType switch
        {
            PlacementType.Unknown => ("", ""),
            PlacementType.PlacementObject or PlacementType.SpotPoint => OfObject(name),
            PlacementType.Decoration => OfDecoration(name),
            _ => ("stage/event/" + name, name),
        };
        address = new(bundle, file + ".prefab");
        return bundle.Length > 0 && name.All(static c => char.IsAsciiLetterOrDigit(c) || c == '_');
    }

    public void AddReference(int fieldId) => referenceFieldIds[fieldId] = referenceFieldIds.GetValueOrDefault(fieldId) + 1;

    public void RemoveReference(int fieldId) => referenceFieldIds.Remove(fieldId);

    public void Unload() => asset.Release();

    /// <summary>Those with low numbers share a bundle. Numbers with more than eight digits are folded.</summary>
    static (string Bundle, string Asset) OfObject(string name)
    {
        const string Prefix = "obj_";
        if (!name.StartsWith(Prefix) || !int.TryParse(name.AsSpan(Prefix.Length), out var id) || id < 0)
            return ("", "");
        if (id > 99999999)
            name = $"{Prefix}{id = id % 10000000 + id / 1000:D8}";
        var category = id / 10000;
        return ($"stage/placementobject/{category:D4}{(category == 0 ? "" : "/" + name)}", name);
    }

    static (string Bundle, string Asset) OfDecoration(string name)
    {
        const string Prefix = "deco_";
        const int LocationLength = 4;
        return name.StartsWith(Prefix) && name.Length >= Prefix.Length + LocationLength
            ? ($"stage/decorationobject/{name.AsSpan(Prefix.Length, LocationLength)}/{name}", name)
            : ("", "");
    }
}

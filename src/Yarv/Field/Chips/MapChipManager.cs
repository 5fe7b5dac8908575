using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The chips of all fields: their data, which stay as long as a field uses their location, and the objects that show them.
/// </summary>
public sealed class MapChipManager
{
    /// <summary>Chips made at the start, so that walking makes none.</summary>
    const int PrepareMapChipCount = 600;

    readonly Dictionary<int, MapChipLocation> locations = [];
    readonly AssetHolder<MapChip> mapchipTemplate = new();
    readonly AssetHolder<Material> opaque = new();
    readonly AssetHolder<Material> transparent = new();
    MapChipCache mapChipPool = null!;
    Material[] opaqueMaterials = [];

    /// <summary>Of chips with translucent pixels, or that fade.</summary>
    public Material[] TransparentMaterials { get; private set; } = [];

    /// <summary>Steps that make all ready, once for the run.</summary>
    public IEnumerator Init(Transform stage)
    {
        const string Template = "mapchip";
        yield return new TaskSet([
            mapchipTemplate.Load(AssetPath.TemplateAt("stage/" + Template)),
            opaque.Load(new("stage/materials/mapchipopaque", "mapchipopaque.mat")),
            transparent.Load(new("stage/materials/mapchiptransparent", "mapchiptransparent.mat")),
        ]);

        opaqueMaterials = [opaque.Asset!];
        TransparentMaterials = [transparent.Asset!];
        var mapchipRoot = new SceneObject("MapChipRoot", stage);
        mapChipPool = new MapChipCache(PrepareMapChipCount, mapchipTemplate.Asset!, mapchipRoot.Transform);
        mapChipPool.CreateCache(PrepareMapChipCount);
    }

    public void Term()
    {
        Cleanup();
        mapchipTemplate.Release();
        opaque.Release();
        transparent.Release();
    }

    /// <summary>To be called once a frame.</summary>
    public void CleanInstantCache() => mapChipPool?.FlushDelayCache();

    /// <summary>Each call belongs to a field, which gives the location back with <see cref="RemoveLocationId"/>.</summary>
    public void AddLocationId(int locationId)
    {
        if (!locations.TryGetValue(locationId, out var location))
            locations[locationId] = location = new MapChipLocation();
        location.ReferenceCount++;
    }

    public void RemoveLocationId(int locationId)
    {
        if (locations.TryGetValue(locationId, out var location) && --location.ReferenceCount == 0)
        {
            location.Release();
            locations.Remove(locationId);
        }
    }

    /// <summary>Loads what is still missing. The wait ends for whoever it was started, also when a chip doesn't exist.</summary>
    public TaskSet RequestLoadMapChips(IEnumerable<ChipData> chipDatas)
    {
        Dictionary<int, HashSet<ChipData>> wanted = [];
        foreach (var chip in chipDatas)
            if (!chip.IsEmpty && GetMapChipAsset(chip) == null)
            {
                if (!wanted.TryGetValue(chip.LocationId, out var chips))
                    wanted[chip.LocationId] = chips = [];
                chips.Add(chip);
            }

        return wanted.Select(pair => Load(pair.Key, [.. pair.Value])).ToTaskSet();
    }

    /// <summary>Null as long as it isn't loaded.</summary>
    public MapChipData? GetMapChipAsset(ChipData chipData) =>
        locations.TryGetValue(chipData.LocationId, out var location) && location.Chips.TryGetValue(chipData.ChipId, out var asset)
            ? asset.Asset
            : null;

    /// <summary>Null when the chip isn't loaded.</summary>
    public MapChip? CreateChipObject(ChipData chipData)
    {
        var data = GetMapChipAsset(chipData);
        if (data == null)
            return null;
        var chip = mapChipPool.Dequeue();
        chip.SetData(data, data.IsOpaque ? opaqueMaterials : TransparentMaterials);
        return chip;
    }

    public void Cleanup()
    {
        foreach (var location in locations.Values)
            location.Release();
        locations.Clear();
    }

    AssetBundleLoading Load(int locationId, ChipData[] chips)
    {
        locations.TryGetValue(locationId, out var location);
        return AssetManager.LoadAsync<MapChipData>(
            AssetPath.MapChip.GetAssetBundleName(locationId),
            [.. chips.Select(chip => AssetPath.MapChip.GetAssetName(chip.ToString()))],
            assets =>
            {
                for (var i = 0; i < chips.Length; i++)
                    if (assets[i] is not { } asset)
                        Log.Error($"There is no chip {chips[i]}; its cells stay empty.");
                    else if (location is not { ReferenceCount: > 0 } || !location.Chips.TryAdd(chips[i].ChipId, asset))
                        asset.Release();
            });
    }

    /// <summary>The loaded chips of a location.</summary>
    sealed class MapChipLocation
    {
        public int ReferenceCount { get; set; }

        public Dictionary<int, AssetRef<MapChipData>> Chips { get; } = [];

        public void Release()
        {
            ReferenceCount = 0;
            foreach (var chip in Chips.Values)
                chip.Release();
            Chips.Clear();
        }
    }
}

using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>A layer of placed objects, which stand below it and are drawn in its place.</summary>
public sealed class FieldLayerPosture : BehaviourBase, IPlacementObjectHolder
{
    static readonly List<Renderer> Renderers = [];

    public int FieldId { get; private set; }

    public int SortingLayerId { get; private set; }

    public int OrderinLayer { get; private set; }

    /// <summary>What stands there.</summary>
    public EventSet Events => PlacementObjectManager.I.GetEvents(this);

    /// <summary>
    /// All that belongs into a layer: from the field's own data what isn't shared, and what the room says. Objects that are newer than this
    /// program are left out.
    /// </summary>
    public static List<PlacementSaveData> GetRecords(FieldLayerData layer, FieldObject? fieldObject)
    {
        List<PlacementSaveData> records = [];
        foreach (var record in layer.Events)
            if (!record.IsSync || record.EventType == PlacementType.PlayerStart)
                records.Add(record);
        foreach (var placed in fieldObject?.Events ?? [])
        {
            var record = new PlacementSaveData();
            if (record.FormatSaveDataFromFieldObjectEvent(placed))
                records.Add(record);
        }

        records.RemoveAll(static record => record.VersionId > PlacementObjectManager.PlacementVersion);
        return records;
    }

    public void SetData(FieldLayerData data, int fieldId) =>
        (SortingLayerId, OrderinLayer, FieldId) = (data.SortingLayerId, data.OrderinLayer, fieldId);

    /// <summary>Draws a placed object in this layer, but for what has a place of its own.</summary>
    public void ApplySorting(PlacementBehaviour placed)
    {
        Renderers.Clear();
        placed.GetAll(Scope.Children, Renderers);
        foreach (var renderer in Renderers)
            if (renderer.Get<SetSortingLayer>() == null
                && renderer.SortingLayerId != SortingLayerID.Effect3D && renderer.SortingLayerId != SortingLayerID.Overlay)
                (renderer.SortingLayerId, renderer.Order) = (SortingLayerId, OrderinLayer);
    }
}

using System.Collections.Generic;
using System.Linq;

namespace Yarv;

// What stands in the fields, asked for by kind, sync id or event id. Only what the room shares is found by an id.
public sealed partial class PlacementObjectManager
{
    readonly EventSet allEvents = new();
    bool isEventUpdate;

    /// <summary>Goes up whenever something has come or gone.</summary>
    internal int Version { get; private set; }

    /// <summary>All that stands in the loaded fields.</summary>
    public EventSet GetAllEvents()
    {
        if (!isEventUpdate)
            return allEvents;
        isEventUpdate = false;
        allEvents.Clear();
        foreach (var set in events.Values)
            allEvents.AddEventSet(set);
        return allEvents;
    }

    /// <summary>What stands below a holder; empty when it has nothing.</summary>
    public EventSet GetEvents(IPlacementObjectHolder holder) => events.GetValueOrDefault(holder) ?? new EventSet();

    public BaseEvent? FindSyncBaseEvent(long syncId) => GetAllEvents().SyncEventList.GetValueOrDefault(syncId);

    /// <summary>Nothing has a negative id.</summary>
    public BaseEvent[] FindBaseEvents(int eventId) =>
        eventId < 0 ? [] : [.. GetAllEvents().SyncEventList.Values.Where(one => one.EventId == eventId)];

    /// <inheritdoc cref="FindBaseEvents"/>
    public PlacementObject[] FindPlacementObjects(int eventId) => [.. FindBaseEvents(eventId).OfType<PlacementObject>()];

    public void UpdateMinimapIcon(IPlacementObjectHolder target)
    {
        foreach (var placed in GetEvents(target).PlacementObjects)
            if (placed is IUpdateMinimap shown)
                shown.UpdateMinimapIcon();
    }

    void MarkChanged()
    {
        isEventUpdate = true;
        Version++;
    }
}

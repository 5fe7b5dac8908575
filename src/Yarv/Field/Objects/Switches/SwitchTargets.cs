using System.Collections.Generic;

namespace Yarv;

/// <summary>The things that a switch drives, by their event ids.</summary>
sealed class SwitchTargets
{
    readonly List<PlacementObject[]> found = [];

    public List<int> EventIds { get; } = [];

    public void Set(List<int> eventIds)
    {
        EventIds.Clear();
        found.Clear();
        EventIds.AddRange(eventIds);
    }

    /// <summary>To be called when the whole field stands. What a switch drives that is on already, learns it now.</summary>
    public void Find(PlacementObjectState state)
    {
        found.Clear();
        foreach (var id in EventIds)
            if (PlacementObjectManager.I.FindPlacementObjects(id) is { Length: > 0 } things)
                found.Add(things);
        if (state == PlacementObjectState.Active)
            Switch(true);
    }

    /// <summary>Completed leaves them as they are.</summary>
    public void Follow(PlacementObjectState state)
    {
        if (state is PlacementObjectState.Active or PlacementObjectState.Wait)
            Switch(state == PlacementObjectState.Active);
    }

    void Switch(bool on)
    {
        foreach (var things in found)
            foreach (var thing in things)
                if (thing != null)
                    thing.SwitchCallAction(on);
    }
}

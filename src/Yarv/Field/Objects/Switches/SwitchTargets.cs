using System.Collections.Generic;

namespace Yarv;

/// <summary>The things that a switch drives, by their event ids.</summary>
sealed class SwitchTargets
{
    readonly List<PlacementObject[]> found = [];

    public List<int> EventIds { get; } = [];

    /// <param name="index">Of the number that says how many ids follow.</param>
    public void Read(PlacementSaveData data, int index)
    {
        EventIds.Clear();
        found.Clear();
        var end = System.Math.Min(index + data.GetIntParam(index), data.IntParams.Count - 1);
        for (var i = index + 1; i <= end; i++)
            EventIds.Add(data.IntParams[i]);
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

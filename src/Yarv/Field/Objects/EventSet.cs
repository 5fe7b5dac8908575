/*
 * Sorts placed objects into one list for each kind, and keeps a second index of those with a sync
 * id. Add fills both, Remove takes out single objects, and AddEventSet merges another set into
 * this one while leaving that one as it was. LatedSetupData runs through the lists, decorations
 * excepted, and belongs after the last Add or merge, since it reaches only what is listed by then.
 * The lists are open to callers, so a change made to them directly passes the index by.
 */
using System.Collections.Generic;

namespace Yarv;

/// <summary>What is placed below one holder, by kind.</summary>
public sealed class EventSet
{
    public List<SpawnPoint> SpawnPoints { get; } = [];

    public List<SpawnGroup> SpawnGroups { get; } = [];

    public List<EnemyTerritory> EnemyTerritories { get; } = [];

    public List<PlayerStart> PlayerStarts { get; } = [];

    public List<NPCPoint> NPCPoints { get; } = [];

    public List<BackReadAreaRange> BackReadAreaRanges { get; } = [];

    /// <summary>All other things that do something.</summary>
    public List<PlacementObject> PlacementObjects { get; } = [];

    public List<DecorationObject> Decorations { get; } = [];

    /// <summary>What the room shares, by sync id.</summary>
    public Dictionary<long, BaseEvent> SyncEventList { get; } = [];

    public void Add(PlacementBehaviour placed)
    {
        switch (placed)
        {
            case SpawnPoint point:
                SpawnPoints.Add(point);
                break;
            case SpawnGroup group:
                SpawnGroups.Add(group);
                break;
            case EnemyTerritory territory:
                EnemyTerritories.Add(territory);
                break;
            case PlayerStart start:
                PlayerStarts.Add(start);
                break;
            case NPCPoint point:
                NPCPoints.Add(point);
                break;
            case BackReadAreaRange area:
                BackReadAreaRanges.Add(area);
                break;
            case PlacementObject other:
                PlacementObjects.Add(other);
                break;
            case DecorationObject decoration:
                Decorations.Add(decoration);
                break;
        }

        // Only ids from 0 up are shared. If two objects carry id 7, both are in their lists, but
        // the index holds the first.
        if (placed is BaseEvent { SyncId: >= 0 } shared)
            SyncEventList.TryAdd(shared.SyncId, shared);
    }

    /// <summary>False when it isn't there. Points and areas never leave alone.</summary>
    public bool Remove(PlacementBehaviour placed)
    {
        // The search goes by object, not by id: a second object with a taken id is not in the
        // index, and removing by its id would drop the first one. The loop ends right after the
        // removal, so it never runs on over a changed dictionary.
        foreach (var (syncId, shared) in SyncEventList)
            if (ReferenceEquals(shared, placed))
            {
                SyncEventList.Remove(syncId);
                break;
            }

        return placed switch
        {
            PlacementObject thing => PlacementObjects.Remove(thing),
            DecorationObject decoration => Decorations.Remove(decoration),
            _ => false,
        };
    }

    public void Clear()
    {
        SpawnPoints.Clear();
        SpawnGroups.Clear();
        EnemyTerritories.Clear();
        PlayerStarts.Clear();
        NPCPoints.Clear();
        BackReadAreaRanges.Clear();
        PlacementObjects.Clear();
        Decorations.Clear();
        SyncEventList.Clear();
    }

    /// <summary>Where two have the same sync id, the first stays.</summary>
    public void AddEventSet(EventSet other)
    {
        SpawnPoints.AddRange(other.SpawnPoints);
        SpawnGroups.AddRange(other.SpawnGroups);
        EnemyTerritories.AddRange(other.EnemyTerritories);
        PlayerStarts.AddRange(other.PlayerStarts);
        NPCPoints.AddRange(other.NPCPoints);
        BackReadAreaRanges.AddRange(other.BackReadAreaRanges);
        PlacementObjects.AddRange(other.PlacementObjects);
        Decorations.AddRange(other.Decorations);
        foreach (var (syncId, shared) in other.SyncEventList)
            SyncEventList.TryAdd(syncId, shared);
    }

    /// <summary>The last step of all, when all are there.</summary>
    public void LatedSetupData()
    {
        LatedSetupData(PlacementObjects);
        LatedSetupData(SpawnPoints);
        LatedSetupData(SpawnGroups);
        LatedSetupData(PlayerStarts);
        LatedSetupData(EnemyTerritories);
        LatedSetupData(BackReadAreaRanges);
        LatedSetupData(NPCPoints);
    }

    static void LatedSetupData<T>(List<T> placed) where T : BaseEvent
    {
        // Goes over a copy, so that a setup may add to or remove from the list without breaking
        // the loop. What is added meanwhile gets no call in this pass, and what is removed still
        // gets its own.
        foreach (var one in placed.ToArray())
            one.LatedSetupData();
    }
}

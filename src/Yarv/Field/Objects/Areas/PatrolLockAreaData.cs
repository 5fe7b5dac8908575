/*
 * Maps a state machine's id to a guard's character id and lamp colour, which PatrolLockArea asks
 * for during setup; an id without an entry gets the two defaults.
 */
using Engine;

namespace Yarv;

/// <summary>Who patrols with which graph, and how the lamp shines.</summary>
public sealed class PatrolLockAreaData : DataAsset
{
    [Stored] public int DefaultBaseCharacterId = 10080050;
    [Stored] public Color DefaultLightEffectColor = new(1, 11 / 255f, 11 / 255f);
    [Stored] public Data[] StateMachineIdToData = [];

    public (int BaseCharacterId, Color Light) Get(int stateMachineId)
    {
        // The first match wins, so a later entry with the same id has no effect.
        foreach (var data in StateMachineIdToData)
            if (data.StateMachineId == stateMachineId)
                return (data.BaseCharacterId, data.LightEffectColor);
        return (DefaultBaseCharacterId, DefaultLightEffectColor);
    }

    public sealed class Data
    {
        [Stored] public int StateMachineId;
        [Stored] public int BaseCharacterId;
        [Stored] public Color LightEffectColor;
    }
}

/*
 * Keeps the events of one dungeon, each with a flag for playing every time, and carries them to
 * and from JSON text. GetJson writes the text; SetFromSettings and SetDataFromJson read it, and
 * SetData takes over the result. Find then picks the event for a trigger, looking among the lock
 * areas where the trigger concerns one.
 */
using System.Collections.Generic;
using System.Text.Json;
using System.Text.Json.Serialization;
using Engine;

namespace Yarv;

public sealed partial class DungeonEventSetting
{
    /// <summary>The events of a dungeon; 0 for none. The device keeps them from field to field, and their names there stay as they are.</summary>
    public sealed class EventList
    {
        [JsonPropertyName("enteredDungeon")] public int EnteredDungeon { get; set; }
        /// <summary>
        /// The key is matched letter by letter with the stored text. Under another spelling the
        /// deserializer would skip the stored value and leave this false.
        /// </summary>
        [JsonPropertyName("enteredDungeonIsEvenryPlay")] public bool EnteredDungeonIsEveryPlay { get; set; }
        [JsonPropertyName("enteredBossRoom")] public int EnteredBossRoom { get; set; }
        [JsonPropertyName("enteredBossRoomIsEvenryPlay")] public bool EnteredBossRoomIsEveryPlay { get; set; }
        [JsonPropertyName("knockDownBoss")] public int KnockDownBoss { get; set; }
        [JsonPropertyName("knockDownBossIsEvenryPlay")] public bool KnockDownBossIsEveryPlay { get; set; }
        [JsonPropertyName("lockAreas")] public List<LockAreaEvent> LockAreas { get; set; } = [];
        [JsonPropertyName("dungeonId")] public int DungeonId { get; set; }

        public string GetJson() => JsonSerializer.Serialize(this);

        /// <summary>Takes over what is stored. An empty or damaged text changes nothing.</summary>
        public void SetFromSettings(string key) => SetDataFromJson(Settings.Text(key));

        /// <inheritdoc cref="SetFromSettings"/>
        public void SetDataFromJson(string json)
        {
            // Nothing stored is an ordinary case. The deserializer would throw on it and so log a
            // warning.
            if (json.Length == 0)
                return;
            try
            {
                // The text is parsed into a separate list first, so a damaged one can't leave this
                // list half changed. Keys missing from a sound text come with their defaults:
                // {"knockDownBoss":7} also sets EnteredDungeon to 0 instead of keeping the former
                // id. The text "null" yields no list and is passed over.
                if (JsonSerializer.Deserialize<EventList>(json) is { } list)
                    SetData(list);
            }
            catch (JsonException e)
            {
                Log.Warning($"The stored events of the dungeon can't be read: {e.Message}");
            }
        }

        /// <returns>0 where nothing is to be played, and whether it plays each time.</returns>
        public (int EventId, bool IsEveryPlay) Find(Trigger trigger, int lockAreaId)
        {
            // Null when no area has the id; the guards below then fail and the answer is (0,
            // false). The other triggers ignore lockAreaId, so any number will do for them.
            var area = LockAreas.Find(area => area.LockAreaId == lockAreaId);
            return trigger switch
            {
                Trigger.EnteredDungeon => (EnteredDungeon, EnteredDungeonIsEveryPlay),
                Trigger.EnteredBossRoom => (EnteredBossRoom, EnteredBossRoomIsEveryPlay),
                Trigger.KnockDownBoss => (KnockDownBoss, KnockDownBossIsEveryPlay),
                Trigger.EnteredLockArea when area is not null => (area.EnteredEventId, area.EnteredEventIsEveryPlay),
                Trigger.ExitedLockArea when area is not null => (area.ExitedEventId, area.ExitedEventIsEveryPlay),
                _ => default,
            };
        }

        void SetData(EventList list)
        {
            (EnteredDungeon, EnteredDungeonIsEveryPlay) = (list.EnteredDungeon, list.EnteredDungeonIsEveryPlay);
            (EnteredBossRoom, EnteredBossRoomIsEveryPlay) = (list.EnteredBossRoom, list.EnteredBossRoomIsEveryPlay);
            (KnockDownBoss, KnockDownBossIsEveryPlay) = (list.KnockDownBoss, list.KnockDownBossIsEveryPlay);
            // A null in the JSON becomes an empty list, because Find searches LockAreas without a
            // check. The list is new, but its entries are shared with the source.
            LockAreas = [.. list.LockAreas ?? []];
        }
    }

    /// <summary>
    /// The events for entering and leaving one lock area. Find takes the first entry with a
    /// matching LockAreaId, so a second one with the same id is not reached.
    /// </summary>
    public sealed class LockAreaEvent
    {
        [JsonPropertyName("lockAreaId")] public int LockAreaId { get; set; }
        [JsonPropertyName("enteredEventId")] public int EnteredEventId { get; set; }
        [JsonPropertyName("enteredEventIsEveryPlay")] public bool EnteredEventIsEveryPlay { get; set; }
        [JsonPropertyName("exitedEventId")] public int ExitedEventId { get; set; }
        [JsonPropertyName("exitedEventIsEveryPlay")] public bool ExitedEventIsEveryPlay { get; set; }
    }
}

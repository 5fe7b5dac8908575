/*
 * Decides from a player's cleared dungeons, cleared quests and equipment whether a gate opens for
 * him, without changing anything.
 */
using ConditionType = Yarv.FieldSwitchTriggerParams.ConditionType;

namespace Yarv.Servers;

/// <summary>A gate in the field, which lets pass whoever meets its conditions.</summary>
static class FieldGate
{
    /// <summary>
    /// All conditions must hold: an empty list lets everybody pass, and one condition of any other
    /// type shuts the gate. Equipment counts only while a character wears it, that is, with a
    /// nonzero EquipedCharaId.
    /// </summary>
    public static bool LetsPass(FieldSwitchTriggerParams gate, Player player) => gate.Conditions.TrueForAll(wanted => wanted.Type switch
    {
        ConditionType.WaveEvent => player.State.ClearedDungeonIds.Contains(wanted.Value),
        ConditionType.Equipping => player.State.Equipments.Exists(piece => piece.EquipmentId == wanted.Value && piece.EquipedCharaId != 0),
        ConditionType.QuestClear => player.State.ClearedQuestIds.Contains(wanted.Value),
        _ => false,
    });
}

using System;
using System.Collections.Generic;
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>A gate in the field, which lets pass whoever meets its conditions.</summary>
static class FieldGate
{
    const int WavesBeaten = 1, Wears = 2, QuestCleared = 3;

    public static bool LetsPass(FieldObjectEvent gate, Player player)
    {
        const int targets = 3;
        List<int> ints = gate.IntParams ?? [];
        var conditions = targets + 1 + At(targets);
        for (var i = 0; i < At(conditions); i++)
        {
            var value = At(conditions + 2 + 2 * i);
            var isMet = At(conditions + 1 + 2 * i) switch
            {
                WavesBeaten => player.State.ClearedDungeonIds.Contains(value),
                Wears => player.State.Equipments.Exists(piece => piece.EquipmentId == value && piece.EquipedCharaId != 0),
                QuestCleared => player.State.ClearedQuestIds.Contains(value),
                _ => false,
            };
            if (!isMet)
                return false;
        }

        return true;

        int At(int place) => place < ints.Count ? Math.Max(ints[place], 0) : 0;
    }
}

using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

static class EquipmentEffects
{
    /// <summary>Lets the piece show up to two effects of <see cref="EffectBook"/>, each at its moments.</summary>
    public static MasterEquipment WithEffects(
        this MasterEquipment piece, (int Id, EquipmentEffectTypeFlag When) first, (int Id, EquipmentEffectTypeFlag When) second = default)
    {
        (piece.EquipEffectId, piece.EquipEffectType) = (first.Id, (int)first.When);
        (piece.EquipEffectId2, piece.EquipEffectType2) = (second.Id, (int)second.When);
        return piece;
    }
}

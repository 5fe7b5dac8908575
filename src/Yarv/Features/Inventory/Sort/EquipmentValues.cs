using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a piece of equipment is worth, its growth included, as screens show it.</summary>
public readonly record struct EquipmentValues(
    int Hp, int Sp, int Atk, int Def, ElementType AtkElement, int ElementAtk, ElementType CutElement, int ElementCut)
{
    /// <summary>As it is before it grows.</summary>
    public static EquipmentValues Plain(MasterEquipment master) => new(
        master.BaseParams?.Hp ?? 0, master.BaseParams?.Sp ?? 0, master.BaseParams?.Atk ?? 0, master.BaseParams?.Def ?? 0,
        master.ElementType, master.ElementValue, BattleUtility.GetArmorResistElement(master.ElementType), master.ResValue);

    /// <param name="user">Null for the piece as it is when it has grown fully.</param>
    public static EquipmentValues Of(MasterEquipment master, UserEquipment? user)
    {
        EquipmentGrowth.GetEquipmentSlotParams(
            master, user, out var hp, out var sp, out var atk, out var def, out var atkElement, out var elementAtk, out var cutElement, out var elementCut);
        var own = master.BaseParams;
        return new(
            (own?.Hp ?? 0) + (int)hp, (own?.Sp ?? 0) + (int)sp, (own?.Atk ?? 0) + (int)atk, (own?.Def ?? 0) + (int)def,
            atkElement, master.ElementValue + (int)elementAtk, cutElement, master.ResValue + (int)elementCut);
    }
}

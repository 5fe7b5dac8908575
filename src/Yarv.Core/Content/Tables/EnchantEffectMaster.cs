using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>What enchants do. The lookups tell what an effect raises or lowers, and whether by a ratio.</summary>
public sealed class EnchantEffectMaster() : MasterData<int, MasterEnchantEffect>("EnchantEffect", row => row.Id)
{
    /// <summary>In <see cref="MasterEnchantEffect.ExternalIndex"/>: the amount comes from whoever grants the effect.</summary>
    const int AmountFromOutside = 5;

    /// <param name="type">A <see cref="BaseParamType"/>.</param>
    public bool IsBaseStatusEffect(int id, out int type, out bool isRatio) => Changes(id, 0, (int)BaseParamType.Def, out type, out isRatio);

    /// <param name="type">An <see cref="ElementType"/>.</param>
    public bool IsAtkElementEffect(int id, out int type, out bool isRatio) => Changes(id, 1, (int)ElementType.Dark, out type, out isRatio);

    /// <inheritdoc cref="IsAtkElementEffect"/>
    public bool IsResElementEffect(int id, out int type, out bool isRatio) => Changes(id, 2, (int)ElementType.Dark, out type, out isRatio);

    bool Changes(int id, int what, int lastType, out int type, out bool isRatio)
    {
        (type, isRatio) = (0, false);
        if (Get(id) is not { Type: (int)EnchantEffectType.Status, ExternalIndex: AmountFromOutside } effect
            || effect.Param2 != what || effect.Param3 < 1 || effect.Param3 > lastType)
            return false;
        (type, isRatio) = (effect.Param3, effect.Param4 > 0);
        return true;
    }
}

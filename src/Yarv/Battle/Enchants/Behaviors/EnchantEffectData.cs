using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>An effect of the tables as somebody grants it.</summary>
sealed record EnchantEffectData(MasterEnchantEffect Row, EnchantEffectLayout Layout, int[] Parameters)
{
    public EnchantEffectType Type => (EnchantEffectType)Row.Type;

    /// <summary>The effect works only under this condition.</summary>
    public EffectiveCondType Condition { get; init; }

    public int ConditionArgument { get; init; }

    /// <summary>The skill that the granting ability is about; below 1 there is none.</summary>
    public int SkillId { get; init; }

    /// <param name="value">Takes the place of the parameter that the effect leaves open.</param>
    /// <returns>Null for an effect that there isn't.</returns>
    public static EnchantEffectData? Read(int effectId, int value)
    {
        if (MasterDataManager.I.MasterEnchantEffects.Get(effectId) is not { } row || EnchantEffectLayout.Of((EnchantEffectType)row.Type) is not { } layout)
            return null;
        int[] parameters = [row.Param1, row.Param2, row.Param3, row.Param4, row.Param5, row.Param6, row.Param7, row.Param8];
        if (row.ExternalIndex >= 1 && row.ExternalIndex <= parameters.Length)
            parameters[row.ExternalIndex - 1] = value;
        return new EnchantEffectData(row, layout, parameters);
    }
}

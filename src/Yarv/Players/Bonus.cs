namespace Yarv;

/// <summary>An advantage that the running event gives.</summary>
/// <param name="Value">Strength of the effect; 0.15 are 15 percent.</param>
public readonly record struct Bonus(int EnchantEffectId, float Value, string Desc, int IconId);

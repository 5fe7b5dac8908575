using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What lies on a character for a while.</summary>
static class Enchants
{
    // The game itself asks for these two.
    public const int Paralysis = 3;
    public const int EtherBonus = 90000000;

    public const int Poison = 101;
    public const int AttackUp = 201;
    public const int DefenceUp = 202;
    public const int Regeneration = 203;

    /// <summary>Lies on everybody in the field that has it.</summary>
    public const int FieldBonus = 301;

    const int harmful = 1;
    const int fromFood = 2;
    const int goodEffect = 1038;
    const int badEffect = 1039;
    const int healingEffect = 1001;

    public static IReadOnlyList<MasterEnchant> Rows =>
    [
        Ailment(Paralysis, "しびれ", 3, ResistType.Paralysis, EnchantEffects.Paralysis),
        Ailment(Poison, "インクのシミ", 8, ResistType.Poison, EnchantEffects.Poison),
        Meal(AttackUp, "こうげきアップ", goodEffect, EnchantEffects.Percent(BaseParamType.Atk)),
        Meal(DefenceUp, "まもりアップ", goodEffect, EnchantEffects.Percent(BaseParamType.Def)),
        Meal(Regeneration, "げんきが出る", healingEffect, EnchantEffects.Regeneration),
        Lasting(FieldBonus, "くさばなのおまもり", EnchantEffects.Collecting),
        Lasting(EtherBonus, "カプセル日和", EnchantEffects.Ether),
    ];

    static MasterEnchant Ailment(int id, string name, int seconds, ResistType resist, int effect) =>
        Timed(id, name, seconds, harmful, badEffect, effect, resist);

    static MasterEnchant Meal(int id, string name, int look, int effect) => Timed(id, name, 60, fromFood, look, effect);

    static MasterEnchant Timed(int id, string name, int seconds, int benefit, int look, int effect, ResistType resist = ResistType.None) => new()
    {
        Id = id,
        Name = name,
        Group = id,
        EffectiveTime = seconds,
        MaxEffectiveTime = seconds,
        RemoveType = (int)EnchantRemoveType.Duration,
        Benefit = benefit,
        IconId = id,
        EffectId = look,
        ResistType = resist,
        EnchantEffectIds = [effect],
    };

    static MasterEnchant Lasting(int id, string name, int effect) => new() { Id = id, Name = name, IconId = id, EnchantEffectIds = [effect] };
}

using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What lies on a character for a while.</summary>
static class Enchants
{
    // The game itself asks for these.
    public const int Poison = 1;
    public const int Paralysis = 3;
    public const int EtherBonus = 90000000;

    // Effects have a sign with the number of the enchant, and both stand in one list.
    public const int PoisonIcon = 101;
    public const int ParalysisIcon = 102;

    public const int Blindfold = 103;
    public const int Soaked = 104;
    public const int Scorched = 105;
    public const int Dizzy = 106;
    public const int Glued = 107;

    public const int AttackUp = 201;
    public const int DefenceUp = 202;
    public const int Regeneration = 203;

    /// <summary>Lies on everybody in the field that has it.</summary>
    public const int FieldBonus = 301;

    /// <summary>Lies on those who are in the water.</summary>
    public const int Wading = 302;

    const int Harmful = 1;
    const int FromFood = 2;

    public static IReadOnlyList<MasterEnchant> Rows =>
    [
        Ailment(Paralysis, "しびれ", 2, ResistType.Paralysis, EnchantEffects.Paralysis, Effects.Stars).Glowing(64, 56, 0).As(GimmickType.Paralysis, ParalysisIcon),
        Ailment(Poison, "インクのシミ", 8, ResistType.Poison, EnchantEffects.Poison, Effects.InkClouds).Dyed(220, 190, 255).As(GimmickType.Poison, PoisonIcon),
        Ailment(Blindfold, "目かくし", 4, ResistType.Blind, EnchantEffects.Darkness),
        Ailment(Soaked, "ずぶぬれ", 5, ResistType.SpeedDown, EnchantEffects.HeavyClothes, Effects.Drops).Dyed(205, 230, 255).Glowing(0, 12, 40),
        Ailment(Scorched, "こげこげ", 4, ResistType.Burning, EnchantEffects.Scorching, Effects.Burning).Glowing(80, 20, 0),
        Ailment(Dizzy, "ぐるぐる", 3, ResistType.Confuse, EnchantEffects.Dizziness, Effects.Swirls),       // most of the first second passes on the ground
        Ailment(Glued, "べたべた", 2, ResistType.Bind, EnchantEffects.StuckFeet, Effects.Blobs),
        Meal(AttackUp, "こうげきアップ", EnchantEffects.Percent(BaseParamType.Atk), 1000),
        Meal(DefenceUp, "まもりアップ", EnchantEffects.Percent(BaseParamType.Def), 1000),
        Meal(Regeneration, "げんきが出る", EnchantEffects.Regeneration, look: Effects.Sparks),
        Lasting(FieldBonus, "くさばなのおまもり", EnchantEffects.Collecting(CollectionType.PlantFelling), 2000, EnchantRemoveType.Battle),
        Lasting(Wading, "ザブザブ", EnchantEffects.Wading, 0, EnchantRemoveType.Battle),
        Lasting(EtherBonus, "カプセル日和", EnchantEffects.Ether, 5000, EnchantRemoveType.Duration, seconds: 300),
    ];

    /// <summary>It also ends with its place, and with a fall.</summary>
    /// <param name="look">Plays on the body all the time.</param>
    static MasterEnchant Ailment(int id, string name, int seconds, ResistType resist, int effect, int look = 0) =>
        Timed(id, name, seconds, Harmful, effect, 0, look, resist, EnchantRemoveType.Battle);

    /// <param name="amount">For effects that take one from outside.</param>
    static MasterEnchant Meal(int id, string name, int effect, int amount = 0, int look = 0) => Timed(id, name, 60, FromFood, effect, amount, look);

    static MasterEnchant Timed(
        int id, string name, int seconds, int benefit, int effect, int amount, int look, ResistType resist = ResistType.None,
        EnchantRemoveType end = EnchantRemoveType.None) => new()
    {
        Id = id,
        Name = name,
        Group = id,
        EffectiveTime = seconds,
        MaxEffectiveTime = seconds,
        RemoveType = (int)(EnchantRemoveType.Duration | end),
        Benefit = benefit,
        IconId = id,
        EffectId = look,
        ResistType = resist,
        EnchantEffectOverrideInfos = [new() { EnchantEffectId = effect, Param = amount }],
    };

    static MasterEnchant Lasting(int id, string name, int effect, int amount, EnchantRemoveType end, int seconds = 0) => new()
    {
        Id = id, Name = name, RemoveType = (int)end, EffectiveTime = seconds, MaxEffectiveTime = seconds, IconId = id,
        EnchantEffectOverrideInfos = [new() { EnchantEffectId = effect, Param = amount }],
    };

    /// <summary>Some are cured, or wanted, by their kind.</summary>
    static MasterEnchant As(this MasterEnchant enchant, GimmickType kind, int icon)
    {
        (enchant.Group, enchant.IconId) = ((int)kind, icon);
        return enchant;
    }

    /// <summary>The colour is multiplied with that of the body.</summary>
    static MasterEnchant Dyed(this MasterEnchant enchant, int red, int green, int blue)
    {
        (enchant.MulColorPriority, enchant.MulColorR, enchant.MulColorG, enchant.MulColorB) = (1, red, green, blue);
        return enchant;
    }

    /// <summary>The colour is added to that of the body.</summary>
    static MasterEnchant Glowing(this MasterEnchant enchant, int red, int green, int blue)
    {
        (enchant.AddColorPriority, enchant.AddColorR, enchant.AddColorG, enchant.AddColorB) = (1, red, green, blue);
        return enchant;
    }
}

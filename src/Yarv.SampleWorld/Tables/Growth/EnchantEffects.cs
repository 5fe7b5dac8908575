using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// What enchants, abilities, titles and growth do. Where one of them brings a value of its own, it takes the place of the parameter that
/// <see cref="MasterEnchantEffect.ExternalIndex"/> counts from 1.
/// </summary>
static class EnchantEffects
{
    public const int Poison = 21;
    public const int Regeneration = 22;
    public const int Paralysis = 23;
    public const int Wading = 24;
    public const int Darkness = 25;
    public const int HeavyClothes = 26;
    public const int Scorching = 27;
    public const int Dizziness = 28;
    public const int StuckFeet = 29;
    public const int GroundCombo = 31;

    /// <summary>Chance of a blow that counts for more, in ten-thousandths.</summary>
    public const int Critical = 32;

    /// <summary>More damage to every monster, in ten-thousandths.</summary>
    public const int Slaying = 33;

    /// <summary>Chance to keep the last hit point, in ten-thousandths.</summary>
    public const int Guts = 34;

    /// <summary>More from food, in ten-thousandths.</summary>
    public const int Digestion = 35;

    /// <summary>A change of what skills cost, in ten-thousandths.</summary>
    public const int Thrift = 36;

    public const int Balance = 37;
    public const int Ether = 41;

    /// <summary>Speed at which things of a kind are collected, in ten-thousandths.</summary>
    public static int Collecting(CollectionType kind) => 80 + (int)kind;

    /// <summary>Points of a stat, in hundredths.</summary>
    public static int Flat(BaseParamType stat) => (int)stat;

    /// <summary>The same as part of what shares refer to. Titles raise the character itself.</summary>
    public static int Inborn(BaseParamType stat) => 4 + (int)stat;

    /// <summary>A share of a stat, in hundredths of a percent.</summary>
    public static int Percent(BaseParamType stat) => 10 + (int)stat;

    /// <summary>Growth that lets a piece use one more of its skills.</summary>
    public const int SkillRelease = 71;

    /// <summary>Damage of an element, in hundredths.</summary>
    public static int Strike(ElementType element) => 50 + (int)element;

    /// <summary>Protection from an element, in hundredths.</summary>
    public static int Against(ElementType element) => 60 + (int)element;

    public static IReadOnlyList<MasterEnchantEffect> Rows =>
    [
        Stat(Flat(BaseParamType.Hp), BaseParamType.Hp, false),
        Stat(Flat(BaseParamType.Sp), BaseParamType.Sp, false),
        Stat(Flat(BaseParamType.Atk), BaseParamType.Atk, false),
        Stat(Flat(BaseParamType.Def), BaseParamType.Def, false),
        Stat(Percent(BaseParamType.Hp), BaseParamType.Hp, true),
        Stat(Percent(BaseParamType.Sp), BaseParamType.Sp, true),
        Stat(Percent(BaseParamType.Atk), BaseParamType.Atk, true),
        Stat(Percent(BaseParamType.Def), BaseParamType.Def, true),

        .. Enum.GetValues<BaseParamType>().Select(static stat => Stat(Inborn(stat), stat, false, isBase: true)),

        // Each second a share of the HP, in ten-thousandths; at least a point.
        new() { Id = Poison, Type = (int)EnchantEffectType.Hp, Param1 = 1000, Param2 = 1, Param3 = -100, Param5 = -1 },
        new() { Id = Regeneration, Type = (int)EnchantEffectType.Hp, Param1 = 1000, Param2 = 1, Param3 = 100, Param5 = 1 },
        new() { Id = Scorching, Type = (int)EnchantEffectType.Hp, Param1 = 1000, Param2 = 1, Param3 = -200, Param5 = -1 },

        // No attack, no walking, running or rolling, no jump, no skill.
        new() { Id = Paralysis, Type = (int)EnchantEffectType.Forbid, Param1 = 1, Param2 = 15, Param3 = 1, Param4 = 1 },

        // No step and no jump, but blows.
        new() { Id = StuckFeet, Type = (int)EnchantEffectType.Forbid, Param2 = 23, Param3 = 1 },

        // Shares of a ten-thousandth: walking, running and rolling.
        new() { Id = Wading, Type = (int)EnchantEffectType.Speed, Param2 = -3000, Param3 = -3500, Param4 = -3000 },
        new() { Id = HeavyClothes, Type = (int)EnchantEffectType.Speed, Param2 = -2000, Param3 = -2500, Param4 = -2000 },

        // Little is left to see; left is right.
        new() { Id = Darkness, Type = (int)EnchantEffectType.ActivateFlag, Param1 = 1 },
        new() { Id = Dizziness, Type = (int)EnchantEffectType.ActivateFlag, Param1 = 2 },

        // The second parameter is the kind of attack: on the ground.
        new() { Id = GroundCombo, Type = (int)EnchantEffectType.ComboCount, ExternalIndex = 1, Param2 = 1, InfoId = 5 },
        new() { Id = Critical, Type = (int)EnchantEffectType.Critical, ExternalIndex = 1, InfoId = 9 },
        new() { Id = Slaying, Type = (int)EnchantEffectType.Killer, ExternalIndex = 1, InfoId = 10 },
        new() { Id = Guts, Type = (int)EnchantEffectType.Guts, ExternalIndex = 1, InfoId = 12 },
        new() { Id = Digestion, Type = (int)EnchantEffectType.Food, ExternalIndex = 1, InfoId = 13 },
        new() { Id = Thrift, Type = (int)EnchantEffectType.UseSp, ExternalIndex = 2, Param1 = 1, InfoId = 8 },
        new() { Id = Balance, Type = (int)EnchantEffectType.InvalidEnchant, Param1 = Enchants.Dizzy },
        .. Collected.Select(static row => new MasterEnchantEffect
        {
            Id = Collecting(row.Kind), Type = (int)EnchantEffectType.CollectSpeed, ExternalIndex = 2, Param1 = (int)row.Kind, InfoId = row.InfoId,
        }),

        new() { Id = Ether, Type = (int)EnchantEffectType.EtherUp, ExternalIndex = 1, Param1 = 5000, InfoId = 6 },
        new() { Id = SkillRelease, Type = (int)EnchantEffectType.EquipmentSkillRelease, InfoId = 11 },
        .. Elements.Select(static element => Element(Strike(element), 1, element)),
        .. Elements.Select(static element => Element(Against(element), 2, element)),
    ];

    static (CollectionType Kind, int InfoId)[] Collected => [(CollectionType.PlantFelling, 7), (CollectionType.MetalMining, 14), (CollectionType.Fishing, 15)];

    public static IEnumerable<ElementType> Elements => Enum.GetValues<ElementType>().Where(static element => element != ElementType.None);

    /// <param name="what">1 for attack, 2 for protection.</param>
    static MasterEnchantEffect Element(int id, int what, ElementType element) => new()
    {
        Id = id,
        Type = (int)EnchantEffectType.Status,
        ExternalIndex = 5,
        Param1 = 1,
        Param2 = what,
        Param3 = (int)element,
        Param5 = 100,
        InfoId = id,
    };

    static MasterEnchantEffect Stat(int id, BaseParamType stat, bool isShare, bool isBase = false) => new()
    {
        Id = id,
        Type = (int)EnchantEffectType.Status,
        ExternalIndex = 5,
        Param1 = isBase ? 0 : 1,
        Param3 = (int)stat,
        Param4 = isShare ? 1 : 0,
        Param5 = 1000,
        InfoId = (int)stat,
    };
}

using System.Collections.Generic;
using By = Yarv.EnchantFilter;
using Effect = Yarv.WebAPI.Model.EnchantEffectType;
using In = Yarv.EnchantUnit;

namespace Yarv;

/// <summary>
/// Which of its eight parameters a kind of effect uses for what. They are counted from 0. What isn't told here is read where the game asks
/// for the effect.
/// </summary>
/// <param name="Value">The strength.</param>
sealed record EnchantEffectLayout(EnchantUnit Unit = In.None, int Value = 0)
{
    static readonly Dictionary<Effect, EnchantEffectLayout> All = new()
    {
        [Effect.Status] = new(In.Points, 4) { Ratio = 3, Summed = [4] },
        [Effect.Hp] = new(In.Points, 2) { Ratio = 1, Summed = [2] },
        [Effect.Sp] = new(In.Points, 2) { Ratio = 1 },
        [Effect.Forbid] = new(),
        [Effect.Speed] = new(In.Share),
        [Effect.Absorb] = new(In.Points, 2) { Ratio = 1, Chance = 6, Filters = [(By.Skill, 5)], Summed = [2] },
        [Effect.AtkFactor] = new(In.Percent, 1) { Chance = 0, Filters = [(By.Element, 2), (By.Skill, 3)], Summed = [1] },
        [Effect.DamageRatio] = new(In.Share, 1)
        {
            Chance = 0, Filters = [(By.Element, 2), (By.Weapon, 3), (By.Gimmick, 4), (By.Distance, 5), (By.EnemyCategory, 6)], Summed = [1],
        },
        [Effect.InvalidEnchant] = new(In.Whole, 1),
        [Effect.ResistGimmick] = new(In.Share, 1),
        [Effect.Food] = new(In.Share),
        [Effect.ComboCount] = new(In.Whole) { Filters = [(By.Skill, 1)], Summed = [0] },
        [Effect.EffectiveWeapon] = new(In.Share),
        [Effect.Killer] = new(In.Share) { Filters = [(By.EnemyCategory, 1), (By.EventCategory, 4)] },
        [Effect.ModifyEnchant] = new(In.Points, 3) { Ratio = 2 },
        [Effect.CollectSpeed] = new(In.Share, 1) { Filters = [(By.Kind, 0)], Summed = [1] },
        [Effect.Critical] = new(In.Chance) { Filters = [(By.Skill, 2), (By.Element, 3), (By.EnemyCategory, 4)], Summed = [0, 1] },
        [Effect.ReactionValue] = new(In.Percent, 1) { Filters = [(By.Kind, 0)], Summed = [1] },
        [Effect.Defense] = new(In.Points, 2) { Ratio = 1, Filters = [(By.Kind, 0)], Summed = [2] },
        [Effect.ActivateFlag] = new(),
        [Effect.UseSp] = new(In.Points, 1) { Ratio = 0, Filters = [(By.Skill, 2)] },
        [Effect.EffectValue] = new(In.Points, 3) { Ratio = 2, Filters = [(By.Skill, 4)] },
        [Effect.AddEnchant] = new(In.Percent, 1) { Filters = [(By.Skill, 2)], Summed = [1] },
        [Effect.Guts] = new(In.Chance) { Chance = 0, Summed = [0] },
        [Effect.CollectQuality] = new(In.Share, 1),
        [Effect.CollectCount] = new(In.Share, 1),
        [Effect.BulletRange] = new(In.Share) { Filters = [(By.Skill, 1)] },
        [Effect.MaxHunger] = new(In.Share),
        [Effect.CollectGetCount] = new(In.Share, 1),
        [Effect.FoodGetCount] = new(In.Share),
        [Effect.DropMoney] = new(In.Share),
        [Effect.DamagedLinkage] = new(In.Chance, 1) { Chance = 1 },
        [Effect.WaitTime] = new(In.Points, 1) { Ratio = 0 },
        [Effect.Healed] = new(In.Share) { Summed = [0] },
        [Effect.EtherUp] = new(),
        [Effect.TriggerHp] = new(In.Points, 4) { Ratio = 3, Chance = 2, Summed = [4] },
        [Effect.Curse] = new(In.Points, 3) { Ratio = 1, Chance = 0, Summed = [3] },
        [Effect.HungerEffect] = new(In.Chance, 1) { Filters = [(By.Skill, 3), (By.Element, 4), (By.EnemyCategory, 5)], Summed = [1, 2] },
        [Effect.AttackSpeed] = new(In.Share) { Summed = [0] },
        [Effect.ComboCritical] = new(In.Chance, 1) { Summed = [0] },
        [Effect.DamageFixedValue] = new(In.Whole, 1) { Chance = 0, Filters = [(By.Element, 2), (By.Skill, 3)], Summed = [1] },
        [Effect.ComboContinuation] = new(),
        [Effect.PositionCritical] = new(In.Chance) { Filters = [(By.Skill, 2)], Summed = [0, 1] },
        [Effect.UninjuredAttack] = new(In.Percent, 2) { Filters = [(By.Skill, 5)] },
        [Effect.DropMedal] = new(),
        [Effect.RewardMedal] = new(),
        [Effect.EffectiveResistWeapon] = new(In.Share),
        [Effect.ResistReaction] = new(In.Share, 1) { Filters = [(By.Kind, 0)] },
        [Effect.EffectiveElement] = new(In.Share),
        [Effect.ExSkill] = new(In.Whole, 3) { Filters = [(By.Skill, 0)], Summed = [3] },
        [Effect.EquipmentSkillRelease] = new(),
    };

    /// <summary>The parameter that makes the strength a share, if there is one.</summary>
    public int? Ratio { get; init; }

    /// <summary>The parameter with the chance that the effect shows, in ten-thousandths. Without one it always does.</summary>
    public int? Chance { get; init; }

    public (EnchantFilter Filter, int Parameter)[] Filters { get; init; } = [];

    /// <summary>In these, like effects of abilities, equipment and titles add up to one effect. Null keeps them apart.</summary>
    public int[]? Summed { get; init; }

    /// <summary>Null for a type that the game doesn't know.</summary>
    public static EnchantEffectLayout? Of(Effect type) => All.GetValueOrDefault(type);

    public bool IsShare(int[] parameters) => Unit == In.Share || Ratio is { } flag && parameters[flag] == 1;

    public float Strength(int[] parameters) => Unit switch
    {
        In.Points or In.Percent when !IsShare(parameters) => parameters[Value] / 100f,
        In.Points or In.Share => parameters[Value] / 10000f,
        _ => parameters[Value],
    };

    /// <summary>The strength as a screen shows it, and whether it is in percent. Null without one.</summary>
    public (float Value, bool IsPercent)? Shown(int[] parameters) => Unit switch
    {
        In.None => null,
        In.Whole => (parameters[Value], false),
        In.Points => (parameters[Value] / 100f, Ratio is { } flag && parameters[flag] > 0),
        _ => (parameters[Value] / 100f, true),
    };
}

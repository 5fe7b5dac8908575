namespace Yarv.WebAPI.Model;

/// <summary>An ability: up to three effects that grow with its level.</summary>
[Model]
public partial class MasterAbility
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }

    /// <summary>1 for a super skill.</summary>
    [Key(3)] public int Kind { get; set; }

    /// <summary>An <see cref="AbilityType"/>.</summary>
    [Key(4)] public int Type { get; set; }

    [Key(5)] public int MaxLevel { get; set; }

    /// <summary>0 for none. Each effect starts from its offset and grows by its argument with every level.</summary>
    [Key(6)] public int EnchantEffectId1 { get; set; }

    [Key(7)] public int EnchantEffectArgOffset1 { get; set; }
    [Key(8)] public int EnchantEffectArg1 { get; set; }
    [Key(9)] public int EnchantEffectId2 { get; set; }
    [Key(10)] public int EnchantEffectArgOffset2 { get; set; }
    [Key(11)] public int EnchantEffectArg2 { get; set; }

    /// <summary>Handed to the effects, unless the ability grants a skill.</summary>
    [Key(12)] public int PeculiarValue { get; set; }

    /// <summary>An <see cref="EffectiveCondType"/>, with its argument below.</summary>
    [Key(13)] public int AbilityEffectiveCondId { get; set; }

    [Key(14)] public int AbilityEffectiveCondArg { get; set; }

    /// <summary>
    /// The weapon that the ability needs: 0 any; 1 to 6 a <see cref="WeaponType"/>; 7 sword or glove; 8 large sword or
    /// spear; 9 bow or rod; 25 and 26 a party whose weapons are all alike or all different.
    /// </summary>
    [Key(15)] public int AbilityEnabledCondId1 { get; set; }

    /// <summary>Finds the explanation to show when <see cref="GainExpTypeDesc"/> is empty.</summary>
    [Key(16)] public int GainExpTypeId { get; set; }

    [Key(17)] public string GainExpTypeDesc { get; set; }
    [Key(18)] public string EffectCondDesc { get; set; }

    /// <summary>The experience that it takes to reach level 1 from the level before; the other levels follow.</summary>
    [Key(19)] public int Exp1 { get; set; }

    [Key(20)] public int Exp2 { get; set; }
    [Key(21)] public int Exp3 { get; set; }
    [Key(22)] public int Exp4 { get; set; }
    [Key(23)] public int Exp5 { get; set; }
    [Key(24)] public int Exp6 { get; set; }
    [Key(25)] public int Exp7 { get; set; }
    [Key(26)] public int Exp8 { get; set; }
    [Key(27)] public int Exp9 { get; set; }
    [Key(28)] public int Exp10 { get; set; }
    [Key(29)] public int IconId { get; set; }

    /// <summary>The skill that the ability grants as a super skill; 0 for none.</summary>
    [Key(30)] public int SuperSkillId { get; set; }

    /// <summary>A further skill that the player's character gains with the ability; 0 for none.</summary>
    [Key(31)] public int ExSkillId { get; set; }

    [Key(32)] public int EnchantEffectId3 { get; set; }
    [Key(33)] public int EnchantEffectArgOffset3 { get; set; }
    [Key(34)] public int EnchantEffectArg3 { get; set; }
}

using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>One contact of an attack: whom it affects, how much it does and what it leaves behind.</summary>
[Model]
public partial class MasterHit
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int SkillId { get; set; }

    /// <summary>May be any union of the flags.</summary>
    [Key(3)] public AttackTarget Target { get; set; }

    [Key(4)] public DamageType DamageType { get; set; }

    /// <summary>An amount, a percentage or an attack value, as <see cref="DamageType"/> says.</summary>
    [Key(5)] public int AtkFactor { get; set; }

    [Key(6)] public ElementType Element { get; set; }

    /// <summary>The attacker's element replaces the hit's own.</summary>
    [Key(7)] public bool OverElement { get; set; }

    [Key(8)] public EffectType Effect { get; set; }

    /// <summary>For a heal, the points healed.</summary>
    [Key(9)] public int EffectValue { get; set; }

    /// <summary>The enchant that the target gets; 0 for none.</summary>
    [Key(10)] public int Enchant { get; set; }

    [Key(11)] public int EnchantValue { get; set; }

    /// <summary><see cref="GimmickType"/> values, which the target may resist.</summary>
    [Key(12)] public List<int>? Gimmicks { get; set; }

    [Key(13)] public int Stagger { get; set; }
    [Key(14)] public int HitBack { get; set; }
    [Key(15)] public int Down { get; set; }

    /// <summary>A <see cref="Model.DistanceType"/>.</summary>
    [Key(16)] public int DistanceType { get; set; }

    /// <summary>0 takes the attacker's.</summary>
    [Key(17, Name = "elementAtk")] public int ElementAtk { get; set; }
}

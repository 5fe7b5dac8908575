/*
 * Pins down how each type of effect changes a number when two enchants bring the same effect at
 * once. A row gives the type, its parameters and the number expected; Two_effects_change puts the
 * effect into the tables, lays two kinds on that both point to it, and Ask picks the matching
 * question with fixed input. Rows come in groups: one where the effect applies, then some where a
 * condition such as element, skill or weapon doesn't fit and the input comes back unchanged. A
 * last test watches that answers need no memory from the heap.
 */
using Yarv;
using Yarv.WebAPI.Model;
using Effect = Yarv.WebAPI.Model.EnchantEffectType;

/// <summary>What two enchants with the same effect make of a number. Fire, a sword and a plain attack on the ground ask.</summary>
public sealed class EnchantValueTests : EngineTest
{
    /// <summary>
    /// An arbitrary number that Ask hands in as the gimmick of the blow. Rows use it to match and
    /// Gimmick + 1 to miss.
    /// </summary>
    const int Gimmick = 5;

    readonly Enchanted player = new();

    /// <summary>
    /// Shares are in ten-thousandths. Most types add up: two times 1000 make 20 percent, healing
    /// 100 with two times 2000 gives 140, and critical damage goes 1.25 + 0.5 + 0.5 = 2.25. Cuts to
    /// damage multiply instead: 1000 × 0.75 × 0.75 = 562.5, and 1000 × 0.5 × 0.5 = 250 for the
    /// gimmick. Fixed values are added as they are, 100 + 30 + 30 = 160. The cost in Sp goes 30 − 5
    /// − 5 = 20 and never below 1, even where 99 is taken off twice.
    /// </summary>
    [Theory]
    [InlineData(Effect.AtkFactor, new[] { 10000, 1000 }, 20)]
    [InlineData(Effect.AtkFactor, new[] { 10000, 1000, (int)ElementType.Water }, 0)]
    [InlineData(Effect.AtkFactor, new[] { 10000, 1000, 0, (int)SkillType.SpecialSkill }, 0)]
    [InlineData(Effect.AtkFactor, new[] { 0, 1000 }, 0)]                         // no chance
    [InlineData(Effect.DamageFixedValue, new[] { 10000, 30, 0, 9 }, 160)]        // 9 are all plain attacks
    [InlineData(Effect.DamageRatio, new[] { 10000, 2500 }, 562.5f)]              // a quarter, and a quarter of the rest
    [InlineData(Effect.DamageRatio, new[] { 10000, 2500, 0, 0, Gimmick + 1 }, 1000)]
    [InlineData(Effect.ResistGimmick, new[] { Gimmick, 5000 }, 250)]
    [InlineData(Effect.Guts, new[] { 10000 }, 99)]                               // of 100 hit points one is left
    [InlineData(Effect.Healed, new[] { 2000 }, 140)]
    [InlineData(Effect.Food, new[] { 2000 }, 140)]
    [InlineData(Effect.MaxHunger, new[] { 1050 }, 120)]
    [InlineData(Effect.UseSp, new[] { 0, -500 }, 20)]
    [InlineData(Effect.UseSp, new[] { 1, -2500, (int)SkillType.SpecialSkill }, 30)]
    [InlineData(Effect.UseSp, new[] { 0, -9900 }, 1)]
    [InlineData(Effect.Critical, new[] { 0, 5000 }, 2.25f)]
    [InlineData(Effect.Critical, new[] { 0, 5000, 0, (int)ElementType.Wood }, 1.25f)]
    [InlineData(Effect.Defense, new[] { 1, 0, 10 }, 0.4f)]
    [InlineData(Effect.Defense, new[] { 1, 1, 5000 }, 0.4f)]
    [InlineData(Effect.Defense, new[] { 2, 0, 10 }, 0.2f)]
    [InlineData(Effect.ReactionValue, new[] { 2, 50 }, 12)]
    [InlineData(Effect.ResistReaction, new[] { 1, 2000 }, 0.4f)]
    [InlineData(Effect.EffectiveWeapon, new[] { 2000 }, 1.9f)]
    [InlineData(Effect.Killer, new[] { 3000 }, 1.6f)]
    [InlineData(Effect.Killer, new[] { 3000, 0, 0, 100 }, 1)]                    // only for bosses
    [InlineData(Effect.ComboCount, new[] { 1, 1 }, 2)]
    [InlineData(Effect.ComboCount, new[] { 9, 1 }, 4)]
    [InlineData(Effect.ComboCount, new[] { 1, 2 }, 1)]                           // in the air
    [InlineData(Effect.CollectSpeed, new[] { 3, 1000 }, 1.2f)]
    [InlineData(Effect.CollectSpeed, new[] { 1, 1000 }, 1)]
    [InlineData(Effect.BulletRange, new[] { 5000 }, 3.6f)]
    [InlineData(Effect.WaitTime, new[] { 1, 5000 }, 8)]
    [InlineData(Effect.Speed, new[] { 0, 0, -2000 }, 0.6f)]
    [InlineData(Effect.Status, new[] { 1, 0, 3, 1, 1000 }, 120)]
    [InlineData(Effect.Status, new[] { 1, 0, 3, 0, 1000 }, 120)]
    [InlineData(Effect.Status, new[] { 1, 0, 3, 0, 1000, (int)WeaponType.Bow }, 100)]
    [InlineData(Effect.EffectValue, new[] { 0, (int)EffectType.HpHeal, 1, 2000 }, 140)]
    [InlineData(Effect.ExSkill, new[] { 0, 1, 0, 300, 0, 0, 1 }, 1600)]          // on top of an attack of 1000
    [InlineData(Effect.ExSkill, new[] { 0, 1, 0, 300 }, 600)]                    // in its place
    [InlineData(Effect.ExSkill, new[] { 0, 3, 0, 300 }, 1000)]                   // about something else
    public void Two_effects_change(Effect type, int[] parameters, float expected)
    {
        // Stored as effect 1, the number that Kind refers to.
        player.Effects((type, parameters));
        player.Kinds(Kind(1), Kind(2));
        // Two different kinds, so that both stay side by side; the same kind twice would test
        // renewal instead.
        player.Enchants.AddForce(1);
        player.Enchants.AddForce(2);
        // Asked without a frame in between. What an enchant does must show as soon as it is laid
        // on.
        Assert.Equal(expected, Ask(type), 0.001f);
    }

    [Fact]
    public void Nothing_is_allocated_for_an_answer()
    {
        player.Effects((Effect.AtkFactor, [10000, 1000]), (Effect.Critical, [500]), (Effect.Speed, [1000]));
        player.Kinds(Kind(1));
        player.Enchants.AddForce(1);
        // Takes the least of five rounds, so that memory which only the first calls need, such as
        // for caches, doesn't count. An allocation made on every call would show up in all five.
        var least = long.MaxValue;
        for (var i = 0; i < 5; i++)
        {
            // Counts only this thread, so work elsewhere in the process doesn't disturb the
            // result.
            var before = System.GC.GetAllocatedBytesForCurrentThread();
            player.Enchants.GetAtkFactor(ElementType.Fire, SkillType.NormalAttackGround);
            player.Enchants.LotteryCritical(SkillType.NormalAttackGround, ElementType.None, 0, null);
            player.Enchants.CalcBuffStatus(WeaponType.Sword);
            least = System.Math.Min(least, System.GC.GetAllocatedBytesForCurrentThread() - before);
        }

        Assert.Equal(0, least);
    }

    /// <summary>
    /// No group, no priority and no time: the two neither push each other out nor run down during a
    /// test.
    /// </summary>
    static MasterEnchant Kind(int id) => new() { Id = id, EnchantEffectOverrideInfos = [new() { EnchantEffectId = 1 }] };

    /// <summary>
    /// Each arm hands in a neutral starting value, and the rows above are reckoned from it;
    /// changing a number here means reckoning its rows anew. DamageRatio, ResistGimmick and Guts
    /// share one call because all of them act on damage that is already fixed. Speed and Status ask
    /// the character instead of the controller, so they also cover the way from the enchant to its
    /// bearer. A type without an arm gives NaN, which equals no expected number and fails the test.
    /// </summary>
    float Ask(Effect type)
    {
        const SkillType plain = SkillType.NormalAttackGround;
        // The skill costs 30 Sp and is a plain attack. UseSp starts from that cost, while ExSkill
        // starts from the attack of 1000 passed below: 1000 + 300 + 300 = 1600 on top of it, or
        // 300 + 300 = 600 in its place.
        var (enchants, skill) = (player.Enchants, new MasterSkill { Type = (int)plain, Sp = 30 });
        return type switch
        {
            Effect.AtkFactor => enchants.GetAtkFactor(ElementType.Fire, plain),
            Effect.DamageFixedValue => enchants.DamageFixedValue(100, ElementType.Fire, plain),
            Effect.DamageRatio or Effect.ResistGimmick or Effect.Guts =>
                enchants.ModifiedDamageOnFix(1000, ElementType.Fire, WeaponType.Sword, [Gimmick], 0, 0, out _),
            Effect.Healed => enchants.ModifyHealedValue(100),
            Effect.Food => enchants.ModifyFoodValue(100),
            Effect.MaxHunger => enchants.GetMaxHunger(),
            Effect.UseSp => enchants.ModifyUseSp(skill),
            Effect.Critical => enchants.ModifyCriticalDamageRatio(1.25f, plain, ElementType.Fire, 0),
            Effect.Defense => enchants.ModifyDefenseValue(DefenseValueType.RollNoHitTime, 0.2f),
            Effect.ReactionValue => enchants.ModifyReactionValue(ReactionType.HitBack, 10, new MasterHit { AtkFactor = 200 }),
            Effect.ResistReaction => enchants.GetResistReactionParam().Stagger,
            Effect.EffectiveWeapon => enchants.ModifyEffectiveWeapon(1.5f, WeaponType.Sword),
            Effect.Killer => enchants.CalcKillerDamageRatio(player.Human, 0, 0),
            Effect.ComboCount => enchants.ClampMaxComboCount(4, plain),
            Effect.CollectSpeed => enchants.GetCollectValueRate(3),
            Effect.BulletRange => enchants.ModifyBulletLifeTime(2, plain),
            Effect.WaitTime => enchants.ModifyWaitTime(4),
            Effect.Speed => player.Human.MoveController.GetSpeedRatio(SpeedType.Run),
            Effect.Status => player.Human.CurrentStatus.BaseParams.GetRawValue(BaseParamType.Atk),
            Effect.EffectValue => Heal(100),
            Effect.ExSkill => enchants.GetExSkillAtk(skill, 1000, out _),
            _ => float.NaN,
        };
    }

    /// <summary>
    /// The controller writes the changed value back into the data it is given, so the answer is
    /// read from there after the call.
    /// </summary>
    float Heal(int value)
    {
        var heal = new HealData(0, null, false) { Effect = EffectType.HpHeal, EffectValue = value };
        player.Enchants.ModifyEffectValue(heal, SkillType.NormalAttackGround, new MasterHit());
        return heal.EffectValue;
    }
}

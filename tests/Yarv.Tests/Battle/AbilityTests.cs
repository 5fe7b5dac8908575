/*
 * Checks lasting effects from abilities and honorary titles, and the text that describes them.
 * Each test writes effects into the master tables through player.Effects, numbered from 1, and
 * then asks the player's enchants or EnchantUtils for the outcome. The tables are filled before
 * abilities or titles are added, since those refer to their effects by id.
 */
using System.Linq;
using Yarv;
using Yarv.Network;
using Yarv.WebAPI.Model;

/// <summary>What a character always has, and how it reads.</summary>
public sealed class AbilityTests : EngineTest
{
    readonly Enchanted player = new();

    static MasterDataManager Tables => MasterDataManager.I;

    /// <summary>Four attacks, of which the levels of all abilities together open 1, 2, 2, 3, 3 and 4.</summary>
    [Fact]
    public void Abilities_lengthen_a_chain_together()
    {
        player.Effects((EnchantEffectType.ComboCount, [0, (int)SkillType.NormalAttackGround]));
        Tables.MasterEnchantEffects.Get(1)!.ExternalIndex = 1;
        int[] steps = [1, 2, 2, 3, 3, 4];
        Tables.MasterAbilityFrequencyLists.Set([.. steps.Select((step, i) => new MasterAbilityFrequency { Id = i + 1, AbilityId = 4, Frequency = step })]);
        Tables.MasterDataSkills.Set([.. Enumerable.Range(1, 4).Select(id => new MasterSkill { Id = id, Type = (int)SkillType.NormalAttackGround })]);
        player.Human.SetupSkill([1, 2, 3, 4]);

        var (first, second) = (new MasterAbility { Id = 1, EnchantEffectId1 = 1 }, new MasterAbility { Id = 5, EnchantEffectId1 = 1 });
        // Level 2 opens 2 steps. With the second ability's 3 the levels make 5, which opens 3, and
        // 3 and 3 make 6, which opens all 4.
        player.Enchants.AddAbility(first, 2);
        Assert.Equal(2, Steps());
        player.Enchants.AddAbility(second, 3);
        Assert.Equal(3, Steps());
        player.Enchants.AddAbility(first, 3);
        Assert.Equal(4, Steps());
    }

    [Fact]
    public void Like_effects_of_several_titles_count_as_one_and_only_once()
    {
        player.Effects((EnchantEffectType.Guts, []), (EnchantEffectType.Status, [1, 0, (int)BaseParamType.Atk, 0, 500]));
        Tables.MasterEnchantEffects.Get(1)!.ExternalIndex = 1;
        // The chances 4000 and 6000 make 10000, which is certain. Rolled apart they would both
        // fail in 24 of 100 tries, so twenty rounds would hardly ever pass.
        Tables.MasterHonoraryTitleList.Set([Title(1, 4000), Title(2, 6000)]);
        for (var i = 0; i < 20; i++)
        {
            // Guts works once, so each round sets the titles up anew. That must replace the
            // earlier set-up, or the attack bonus would have piled up twentyfold by the check
            // below.
            player.Enchants.SetupHonoraryTitles([1, 2]);
            Assert.Equal(99, player.Enchants.ModifiedDamageOnFix(1000, ElementType.None, WeaponType.None, null, 0, 0, out _));
        }

        player.Human.CalcCurrentStatus();
        Assert.Equal(110, player.Human.CurrentStatus.BaseParams.GetValue(BaseParamType.Atk));
    }

    /// <summary>
    /// Figures are in hundredths: 1250 reads as 12.5 and -500 as -5, and the fourth number of
    /// Status decides on the percent sign. A lower cost is a gain, so -2500 for UseSp turns into
    /// +25%. ComboCount is told as it is.
    /// </summary>
    [Theory]
    [InlineData(EnchantEffectType.Status, new[] { 1, 0, 3, 1, 1250 }, "+12.5%")]
    [InlineData(EnchantEffectType.Status, new[] { 1, 0, 3, 0, -500 }, "-5")]
    [InlineData(EnchantEffectType.UseSp, new[] { 1, -2500 }, "+25%")]
    [InlineData(EnchantEffectType.DamageRatio, new[] { 3000, 5000 }, "+30%")]     // the chance, unless it is certain
    [InlineData(EnchantEffectType.DamageRatio, new[] { 10000, 5000 }, "+50%")]
    [InlineData(EnchantEffectType.Critical, new[] { 500 }, "+5%")]
    [InlineData(EnchantEffectType.ModifyEnchant, new[] { 0, 1, 1, 5000, 1 }, "-50%")]
    [InlineData(EnchantEffectType.ComboCount, new[] { 2 }, "+2")]
    [InlineData(EnchantEffectType.Forbid, new[] { 1, 3 }, "+0")]
    public void Effects_read_as_gains(EnchantEffectType type, int[] parameters, string text)
    {
        player.Effects((type, parameters));
        // Without an InfoId the lookup fails and still gives "+0", not null or the real figure.
        Assert.False(EnchantUtils.TryGetInfo(1, 0, out _, out _, out var unlisted, out _));
        Assert.Equal("+0", unlisted);
        Tables.MasterEnchantEffects.Get(1)!.InfoId = 7;
        Tables.MasterEnchantEffectInfos.Set([new() { Id = 7, Name = "name", IconId = 3 }]);
        Assert.True(EnchantUtils.TryGetInfo(1, 0, out var name, out _, out var shown, out var icon));
        Assert.Equal(("name", text, 3), (name, shown, icon));
    }

    static MasterHonoraryTitle Title(int id, int chance) => new()
    {
        Id = id, EnchantEffects = [new() { EnchantEffectId = 1, EnchantEffectArg = chance }, new() { EnchantEffectId = 2 }],
    };

    /// <summary>
    /// Four is the whole chain, so any smaller result is the limit that the abilities set.
    /// </summary>
    int Steps() => player.Enchants.ClampMaxComboCount(4, SkillType.NormalAttackGround);
}

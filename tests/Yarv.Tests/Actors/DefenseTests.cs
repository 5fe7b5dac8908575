/*
 * Tests how timed and forced defence states replace each other, and which kinds of skill each
 * state lets through. The controller is used without a character, and its timers run as the frames
 * pass.
 */
using Yarv;
using Yarv.WebAPI.Model;

public sealed class DefenseTests : EngineTest
{
    readonly DefenseStateController defense = new();

    public DefenseTests() => CharacterManager.CreateObject();

    [Fact]
    public void The_latest_timed_state_that_still_runs_counts()
    {
        defense.SetStateTimer(DefenseState.AvoidDamage, 10);
        defense.SetStateTimer(DefenseState.NoHit, 5);
        Assert.True(defense.IsNoHit);
        // After these frames the 5 of NoHit are over but the 10 of AvoidDamage are not, so the
        // older state counts again.
        Frames(260);
        Assert.True(defense.IsAvoidDamage);
        defense.SetStateTimer(DefenseState.Guard, 1);
        // Stopping the newest state has the same effect as its running out.
        defense.StopState(DefenseState.Guard);
        Assert.True(defense.IsAvoidDamage);
        Frames(260);
        Assert.False(defense.IsNoReaction);
    }

    [Fact]
    public void A_forced_state_ends_the_timed_ones_and_does_not_come_back_after_a_later_one()
    {
        defense.SetStateTimer(DefenseState.NoHit, 1);
        defense.SetStateForce(DefenseState.Guard);
        Frames(60);
        Assert.True(defense.IsGurad);
        // The timed state replaces the forced guard for good: when it ends, no state is left to
        // return to.
        defense.SetStateTimer(DefenseState.AvoidDamage, 1);
        Frames(60);
        Assert.False(defense.IsNoReaction);
    }

    /// <summary>
    /// Guard stops nothing from landing, AvoidDamage stops the plain attack but not the special
    /// one, and NoHit keeps even healing away.
    /// </summary>
    [Theory]
    [InlineData(DefenseState.None, true, true, true)]
    [InlineData(DefenseState.Guard, true, true, true)]
    [InlineData(DefenseState.AvoidDamage, false, true, true)]
    [InlineData(DefenseState.NoHit, false, false, false)]
    public void What_lands(DefenseState state, bool attack, bool special, bool heal)
    {
        defense.SetStateForce(state);
        Assert.Equal(attack, defense.IsHit(SkillType.EnemyAttack, isHeal: false));
        Assert.Equal(special, defense.IsHit(SkillType.EnemySpecialAttack, isHeal: false));
        Assert.Equal(heal, defense.IsHit(SkillType.SpecialSkill, isHeal: true));
    }
}

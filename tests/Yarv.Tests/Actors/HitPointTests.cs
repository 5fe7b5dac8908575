/*
 * Tests how hits and heals gathered on an object become one change of its hit points when the next
 * frame runs, how often it flashes for that, and which teams are foes. Damage and Heal are called
 * first, then Frame, and the totals are read from the object.
 */
using System.Linq;
using Yarv;
using Yarv.WebAPI.Model;

/// <summary>Hits and heals of one frame change the hit points once, in the next.</summary>
public sealed class HitPointTests : EngineTest
{
    const int Never = BaseObject.InvulnerableHp;

    public HitPointTests() => ParameterEffectManager.CreateObject();

    /// <summary>
    /// For the first row, 90 - 10 - 15 = 65 with a single flash for both hits. A hit of 0 is
    /// accepted but does not flash, and results are held between 0 and the maximum.
    /// </summary>
    [Theory]
    [InlineData(90, 100, new[] { 10, 15 }, 0, 65, 1)]
    [InlineData(90, 100, new int[0], 50, 100, 0)]          // never above the maximum
    [InlineData(90, 100, new[] { 20 }, 5, 75, 1)]
    [InlineData(5, 100, new[] { 3, 4 }, 0, 0, 1)]          // never below 0
    [InlineData(90, 100, new[] { 0 }, 0, 90, 0)]
    [InlineData(Never, Never, new[] { 10 }, 10, Never, 0)]
    public void A_frame_adds_up(int hp, int maxHp, int[] hits, int heal, int left, int flashes)
    {
        var target = TestObject.Create(hp, maxHp);
        foreach (var hit in hits)
            Assert.Equal(hp != Never, target.Damage(Hit(hit)));
        if (heal > 0)
            target.Heal(new HealData(heal, null, false) { HasHealEffect = false });
        Frame();
        Assert.Equal((left, flashes, left < 1), (target.Hp, target.Flashes, target.Died));
        Assert.Empty(Logged);
    }

    [Fact]
    public void Only_a_heal_that_is_to_be_seen_flashes()
    {
        var target = TestObject.Create(10, 100);
        // Flashes are a running total, so [0, 1, 1] means one flash, in the frame with the
        // gathered 5. The hit points rise in each frame: 10 + 3 * 20 + 5 = 75.
        var flashes = new int[3];
        for (var frame = 0; frame < 3; frame++)
        {
            target.Heal(new HealData(20, null, false) { HasHealEffect = false });
            if (frame == 1)
                target.Gather(5);
            Frame();
            flashes[frame] = target.Flashes;
        }

        Assert.Equal([0, 1, 1], flashes);
        Assert.Equal(75, target.Hp);
    }

    /// <summary>
    /// Being a foe is not mutual: teams 1 to 3 count team 0 among theirs, but team 0 has none.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "0 2 3")]
    [InlineData(2, "0 1 3")]
    [InlineData(3, "0 1 2")]
    public void Teams_fight_all_others_and_nobody_is_without_foes_but_team_0(int team, string foes) =>
        Assert.Equal(foes, string.Join(' ', Enumerable.Range(0, 4).Where(other => BaseObject.IsEnemy(team, other))));

    static DamageData Hit(int value) => new(value, null, false, false, ElementType.None, 0);
}

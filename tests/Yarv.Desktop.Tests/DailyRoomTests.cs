/*
 * Fights two bosses, a dragon on Monday and a star on Tuesday, and checks how they attack, move
 * and can be stopped. Each test sets the clock to the boss's day and then calls Meet, which
 * returns once the boss is ready to fight. From there the tests place the fighters by hand and
 * poll their states. DragonHits holds the common course for the tests on hitting and dodging:
 * place, attack, flash, roll, outcome.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The bosses behind the door at the pond.</summary>
public sealed class DailyRoomTests : ParcelTest
{
    /// <summary>
    /// FirstBit and LastBit bound an inclusive range, so the bits are 2919, 2920 and 2921.
    /// </summary>
    const int Dragon = 2916, Star = 2918, FirstBit = 2919, LastBit = 2921;

    readonly LaterClock clock = new();

    public DailyRoomTests() => (StartAfter, ServerClock) = (10004, clock);

    [Fact]
    public void The_dragon_strikes_again_after_each_rest()
    {
        // The day has to be set before the dungeon is entered; Monday goes with 9141 and Tuesday
        // with 9151.
        clock.GoTo(DayOfWeek.Monday);
        Meet(Dragon, 9141);
        var (strikes, isStriking) = (0, false);
        Until(() =>
        {
            Player.Hp = Player.MaxHp;
            // Counts the beginnings of attacks and not the polls spent in them: idle, attack,
            // attack, idle, attack makes 2. Health is refilled on each poll so that the player
            // lives to see the third.
            var now = Find(Dragon) is { CurrentStateType: CharacterStateType.SkillAttack };
            strikes += now && !isStriking ? 1 : 0;
            isStriking = now;
            return strikes == 3;
        }, "the third blow");
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Theory]
    [InlineData(22, 47)]
    [InlineData(47, 22)]
    public void The_dragon_comes_to_whom_it_does_not_reach(float ownX, float dragonX)
    {
        clock.GoTo(DayOfWeek.Monday);
        Meet(Dragon, 9141);
        Player.Transform.Position = new Vector3(ownX, 5, 0);
        Find(Dragon)!.Transform.Position = new Vector3(dragonX, 5, 0);
        // Both cases start 25 apart, one on each side, so the dragon has to cover at least 21 to
        // come within 4.
        Until(() => MathF.Abs(Find(Dragon)!.Transform.Position.X - ownX) < 4, "the dragon");
    }

    /// <param name="far">How far from it somebody stands.</param>
    [Theory]
    [InlineData(1.5f)]
    [InlineData(9)]
    public void Blows_on_the_head_stun_the_dragon(float far)
    {
        clock.GoTo(DayOfWeek.Monday);
        Meet(Dragon, 9141);
        var dragon = Find(Dragon)!;
        Until(() => dragon.CurrentStateType == CharacterStateType.SkillAttack, "its first attack");
        dragon.Damage(Blow(dragon.Hp / 5));
        Until(() =>
        {
            Player.Hp = Player.MaxHp;
            // Puts the player on the side towards the middle at 33, so that he keeps room to
            // stand. With the dragon at 40 and a distance of 9 he stands at 31, with the dragon at
            // 25 he stands at 34.
            Player.Transform.Position = dragon.Transform.Position + new Vector3(dragon.Transform.Position.X < 33 ? far : -far, 0, 0);
            // Carries no damage but a stagger of 100, repeated on each poll, so the fall comes
            // from stagger and not from lost health.
            dragon.CheckReaction(new DamageData(0, Player, false, false, ElementType.None, 0) { Stagger = 100 });
            return dragon.CurrentStateType == CharacterStateType.Down;
        }, "the stars around its head");
        Assert.DoesNotContain(Logged, IsFault);
    }

    /// <summary>
    /// Both cases start the dragon near one end with its target still farther out, so a leap that
    /// simply followed the player would tend to leave the range.
    /// </summary>
    [Theory]
    [InlineData(44, 47.5f)]
    [InlineData(25, 21)]
    public void The_dragon_leaps_no_farther_than_the_blinds(float dragonX, float ownX)
    {
        const int leap = 1;
        clock.GoTo(DayOfWeek.Monday);
        Meet(Dragon, 9141);
        var dragon = Find(Dragon)!;
        Until(() => dragon.CurrentStateType == CharacterStateType.Idle, "its rest");
        (Player.Transform.Position, dragon.Transform.Position) = (new Vector3(ownX, 5, 0), new Vector3(dragonX, 5, 0));
        dragon.PlayAttack(leap);
        // While this flag is set the usual limit on movement is off, so from here on the leap
        // itself must keep between 19 and 48. The range is checked on each of the next 120 frames
        // and not just at the landing.
        Until(() => dragon.MoveController.IgnoreClamp, "the leap");
        for (var frame = 0; frame < 120; frame++)
        {
            Frame();
            Assert.InRange(dragon.Transform.Position.X, 19, 48);
        }
    }

    /// <summary>Whoever strikes on ends up there.</summary>
    [Theory]
    [InlineData(0, -1.5f)]
    [InlineData(0, 1.5f)]
    [InlineData(2, -1.5f)]
    [InlineData(2, 1.5f)]
    public void Nobody_is_safe_below_the_dragon(int attack, float way) => Assert.True(DragonHits(attack, way), "It has missed.");

    /// <summary>At its red flash, a roll to either side is in time, be it quick or slow.</summary>
    [Theory]
    [InlineData(0, -1.5f, Direction.Left, 0.2)]
    [InlineData(0, 1.5f, Direction.Right, 0.45)]
    [InlineData(0, 1.5f, Direction.Left, 0.45)]
    [InlineData(1, -1.5f, Direction.Left, 0.3)]
    [InlineData(1, -1.5f, Direction.Right, 0.3)]
    [InlineData(2, -1.5f, Direction.Left, 0.3)]
    [InlineData(2, -1.5f, Direction.Right, 0.3)]
    [InlineData(2, 1.5f, Direction.Right, 0.6)]
    public void Whoever_rolls_escapes_the_dragon(int attack, float way, Direction roll, double reaction) =>
        Assert.False(DragonHits(attack, way, roll, reaction), "It hits all the same.");

    [Fact]
    public void The_star_calls_new_bits_only_when_it_has_gathered_without_any()
    {
        clock.GoTo(DayOfWeek.Tuesday);
        Meet(Star, 9151);
        Until(static () => Bits.Count() == 3, "its bits");
        // Copied first, because the beaten drop out of the query while it is being walked through.
        foreach (var bit in Bits.ToList())
            bit.Damage(Blow(100_000));
        Until(static () => Find(Star) is { CurrentStateType: CharacterStateType.Charge }, "the great attack");
        Assert.Empty(Bits);
        Assert.Equal(1, Find(Star)!.BreakGauge!.Gauge.Rate);        // the bar of its armour, which is still whole
        Until(static () =>
        {
            Player.Hp = Player.MaxHp;
            return Bits.Count() == 3;
        }, "the new ones");
        Assert.DoesNotContain(Logged, IsFault);
    }

    /// <summary>From where his ruler would only just reach the place of a bit that is gone.</summary>
    [Theory]
    [InlineData(-4.4f)]
    [InlineData(4.4f)]
    public void Whoever_was_thrown_away_comes_near_enough_to_stop_the_star(float way)
    {
        clock.GoTo(DayOfWeek.Tuesday);
        Meet(Star, 9151);
        Until(static () => Bits.Count() == 3, "its bits");
        // Makes sure that taps do set the player in motion before the test relies on them.
        Until(Strikes, "his first blow");
        foreach (var bit in Bits.ToList())
            bit.Damage(Blow(100_000));
        var star = Find(Star)!;
        Until(() => star.CurrentStateType == CharacterStateType.Charge, "the great attack");
        // Starts 4.4 away, just outside the 4 that count as near, so he passes only if his own
        // blows carry him closer.
        Player.Transform.Position = star.Transform.Position with { Y = 5 } + new Vector3(way, 0, 0);
        // Strikes stands first so that a tap goes out on each poll, also while he is still too far
        // away. The wait also ends when the star leaves its charge, and then the check below
        // decides.
        Until(() => Strikes() && IsNear() || star.CurrentStateType != CharacterStateType.Charge, "its end");
        Assert.True(IsNear(), "He stays where most of his blows go into the air.");

        static bool Strikes()
        {
            Tap(new Vector2(Screen.Width / 2, Screen.Height / 2));
            // The tap may take effect only on a later frame, so this tells whether he is doing
            // something now and not whether this very tap has worked.
            return Player.CurrentStateType != CharacterStateType.Idle;
        }

        bool IsNear() => MathF.Abs(Player.Transform.Position.X - star.Transform.Position.X) < 4;
    }

    /// <summary>
    /// Evaluated anew on each use, so a count reflects the bits alive at that moment. Health is
    /// checked too, which leaves out those that are beaten but still listed.
    /// </summary>
    static IEnumerable<Character> Bits =>
        CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Where(static one => one is { Hp: > 0, MasterEnemy.Id: >= FirstBit and <= LastBit });

    /// <param name="way">How far he stands from the dragon.</param>
    /// <param name="reaction">Seconds from the flash to the roll.</param>
    bool DragonHits(int attack, float way, Direction? roll = null, double reaction = 0)
    {
        const double beforeTape = 2.4;      // seconds; a roll of tape follows the leap
        clock.GoTo(DayOfWeek.Monday);
        Meet(Dragon, 9141);
        var dragon = Find(Dragon)!;
        // Both must be at rest and the player open to damage. Otherwise leftover protection could
        // pass for a successful dodge.
        Until(() => dragon.CurrentStateType == CharacterStateType.Idle && Player.CurrentStateType == CharacterStateType.Idle
            && !DefenseStateController.IsNoHitInEvent(Player), "its rest");
        (Player.Transform.Position, dragon.Transform.Position) = (new Vector3(33 + way, 5, 0), new Vector3(33, 5, 0));
        Player.Hp = Player.MaxHp;
        dragon.PlayAttack(attack);
        Until(() => dragon.CurrentStateType == CharacterStateType.SkillAttack, "the horn");
        // The cast time running down to 0 marks the flash, from which both the reaction and the
        // end of the watch are measured.
        Until(() => dragon.SkillCastTime == 0, "the flash");
        var flash = Clock.Time;
        // With a reaction of 0.3 the roll is asked for on the first poll at least 0.3 seconds
        // after the flash; with 0 this passes at once.
        Until(() => Clock.Time - flash >= reaction, "the reaction");
        if (roll is not null)
            Until(() =>
            {
                // Set again on each poll until the roll has begun, since a single trigger might
                // fall into a moment when he can't roll.
                Player.StateParam.Trigger.Roll = roll;
                return Player.CurrentStateType == CharacterStateType.Roll;
            }, "the roll");
        // Ends at the first loss of health or 2.4 seconds after the flash, so that what follows
        // the attack isn't taken for a hit of it.
        Until(() => Player.Hp < Player.MaxHp || Clock.Time - flash > beforeTape, "its end");
        return Player.Hp < Player.MaxHp;
    }

    static void Meet(int boss, int dungeon)
    {
        Register("ひなた");
        ArriveInField();
        Frames(60);
        Enter(dungeon);
        Player.Transform.Position = new Vector3(30, 5, 0);
        // The boss must be steered by this client, since the tests command it directly, and the
        // opening event must be over, since it would get in the way of placing the fighters.
        GoOn(() => Find(boss) is { Hp: > 0, Controller: BattleAIController { NowOwnerType: OwnerType.Myself } } && !EventManager.I.IsPlayingVistrelEvent, "the boss");
    }
}

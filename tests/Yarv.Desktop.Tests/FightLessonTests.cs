/*
 * Checks when the lessons of the field may break into a first fight. Both tests wait for a
 * Candidate, remember its place as the ring and strike through Strike, while StayTogether heals
 * both sides and holds them close, so that the fight lasts as long as the test needs. One test
 * taps until two texts have been seen; the other keeps the lesson triggers out of reach, then lays
 * one on the player during the fight and looks for its event only afterwards.
 */
using System.Linq;
using System.Numerics;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A player who only taps, on the hill beside the school.</summary>
public sealed class FightLessonTests : GameTest
{
    public FightLessonTests() => StartPlace = (102, 60, 8);

    /// <summary>
    /// Null as long as no living enemy is set up with more than 300 health, hence the Until before
    /// each use.
    /// </summary>
    static Character? Candidate => CharacterManager.I.GetAliveCharaList(TeamID.Enemy).FirstOrDefault(static enemy => enemy is { IsCompleteSetup: true, Hp: > 300 });

    [Fact]
    public void Who_strikes_on_with_full_skill_points_hears_what_else_he_can_do()
    {
        Register("ひなた");
        ArriveInField();
        Until(static () => Candidate is not null, "an enemy");
        var enemy = Candidate!;
        var ring = enemy.Transform.Position;
        var (knowsSpecial, knowsChange, blowsBetween) = (false, false, 0);
        // The flags are only ever set, so a text that has gone again still counts. 300 taps are
        // the limit if one never shows.
        for (var tap = 0; tap < 300 && !(knowsSpecial && knowsChange); tap++)
        {
            Strike(enemy, ring);
            knowsSpecial |= Sees("奥義");
            knowsChange |= Sees("交代");
            // Rounds that end while an event plays don't count, so only free blows after the first
            // text add up to the more than 10 asked for below.
            if (knowsSpecial && !EventManager.I.IsPlayingVistrelEvent)
                blowsBetween++;
        }

        Assert.Equal((true, true), (knowsSpecial, knowsChange));
        Assert.True(blowsBetween > 10, "He had no time to try the first before he heard of the second.");
        Assert.DoesNotContain(Logged, IsFault);
    }

    /// <summary>Newcomers ran to their first enemy past a sign that took the first blow out of their hands.</summary>
    [Fact]
    public void What_is_taught_on_the_way_waits_for_the_end_of_a_fight()
    {
        Register("ひなた");
        ArriveInField();
        Until(static () => Candidate is not null, "an enemy");
        var (enemy, player) = (Candidate!, UserManager.I.MyUser.MainChara);
        var ring = enemy.Transform.Position;
        var lessons = PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<EventTriggerGimmick>().ToList();
        // Lifted by 100, the triggers can't be set off on the way to the enemy. The loop below
        // brings back only the first.
        lessons.ForEach(static lesson => lesson.Transform.Position += new Vector3(0, 100, 0));
        Until(() =>
        {
            Strike(enemy, ring);
            return player.CurrentStateType == CharacterStateType.NormalAttack;
        }, "his first blow");
        for (var frame = 0; frame < 90; frame++)
        {
            StayTogether(enemy, ring);
            lessons[0].Transform.Position = player.Transform.Position;
            Frames(1);
            Assert.False(EventManager.I.IsPlayingVistrelEvent);
        }

        // Fifteen units break the fight off, and as StayTogether is no longer called, nothing
        // pulls him back. The trigger stays where it last was, yet its lesson must come now.
        player.Transform.Position += new Vector3(-15, 0, 0);
        Until(static () => EventManager.I.IsPlayingVistrelEvent, "the lesson");
    }

    /// <summary>One tap, and the fight goes on for a while.</summary>
    static void Strike(Character enemy, Vector3 ring)
    {
        Tap(new Vector2(Screen.Width / 2, Screen.Height / 2));
        for (var frame = 0; frame < 20; frame++)
        {
            StayTogether(enemy, ring);
            Frames(1);
        }
    }

    /// <summary>Both stay where the fight has begun, away from the cellar's door, and neither of them falls.</summary>
    static void StayTogether(Character enemy, Vector3 ring)
    {
        var player = UserManager.I.MyUser.MainChara;
        player.Hp = player.MaxHp;
        // During an event only the player is healed; the enemy is neither healed nor moved.
        if (EventManager.I.IsPlayingVistrelEvent)
            return;
        HpNpc.Send(enemy.MaxHp - enemy.Hp, enemy);      // or the room would let it fall
        enemy.Hp = enemy.MaxHp;
        if (Vector3.Distance(enemy.Transform.Position, ring) > 2)
            enemy.Transform.Position = ring;
        // Measured after the enemy is back in the ring, so the player follows it to its new place.
        if (Vector2.Distance(enemy.GetPosition2D(), player.GetPosition2D()) > 1.5f)
            player.Transform.Position = enemy.Transform.Position + new Vector3(1, 0.2f, 0);
    }
}

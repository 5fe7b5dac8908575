using System.Linq;
using System.Numerics;
using Yarv.MMO.Room.API;

namespace Yarv.Tests;

/// <summary>A player who only taps, on the hill beside the school.</summary>
public sealed class FightLessonTests : GameTest
{
    public FightLessonTests() => StartPlace = (102, 60, 8);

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
        for (var tap = 0; tap < 300 && !(knowsSpecial && knowsChange); tap++)
        {
            Strike(enemy, ring);
            knowsSpecial |= Sees("奥義");
            knowsChange |= Sees("交代");
            if (knowsSpecial && !EventManager.I.IsPlayingVistrelEvent)
                blowsBetween++;
        }

        Assert.Equal((true, true), (knowsSpecial, knowsChange));
        Assert.True(blowsBetween > 10, "He had no time to try the first before he heard of the second.");
        Assert.DoesNotContain(Logged, IsFault);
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
        if (EventManager.I.IsPlayingVistrelEvent)
            return;
        HpNpc.Send(enemy.MaxHp - enemy.Hp, enemy);      // or the room would let it fall
        enemy.Hp = enemy.MaxHp;
        if (Vector3.Distance(enemy.Transform.Position, ring) > 2)
            enemy.Transform.Position = ring;
        if (Vector2.Distance(enemy.GetPosition2D(), player.GetPosition2D()) > 1.5f)
            player.Transform.Position = enemy.Transform.Position + new Vector3(1, 0.2f, 0);
    }
}

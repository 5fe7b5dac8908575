/*
 * Runs a patrol quest in the forest and checks where its navigation points. Both tests start with
 * BeginPatrol, which returns once an enemy carries a quest cursor. One then clears two spots and
 * asks for the next goal, the other holds enemies at fixed distances and watches the arrow.
 * EnemiesAt decides for both who belongs to a spot.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A player on patrol in the forest, where what he seeks lives in several spots.</summary>
public sealed class ClearedSpotTests : GameTest
{
    const int Patrol = 21001, InkPad = 218000101;

    public ClearedSpotTests() => (StartPlace, StartAfter) = ((104, 335, 8), 10004);

    static Character Player => UserManager.I.MyUser.MainChara;

    /// <summary>
    /// Asks the navigation anew on each read, so comparing it with an earlier result tells whether
    /// the way has moved on.
    /// </summary>
    static BaseEvent? Goal => UIManager.I.PanelTargetNavi!.CreateNaviTarget(NaviType.EnemyDropItem, InkPad, Patrol);

    [Fact]
    public void Nobody_is_sent_back_to_a_spot_that_he_has_just_cleared()
    {
        BeginPatrol();
        // The tuple is evaluated from left to right, so the second fight starts at the goal that
        // the first one has left behind.
        var (first, second) = (Clear(), Clear());
        Assert.False(Goal == first || Goal == second);
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void The_arrow_shows_only_while_the_enemy_is_out_of_sight_wherever_his_spot_is()
    {
        BeginPatrol();
        var cursor = UIManager.I.PanelTargetNavi!.QuestNavis.Single(static navi => navi.Quest.QuestId == Patrol).Cursors.First();
        Player.Transform.Position = cursor.Target!.Transform.Position + Vector3.UnitY;
        Until(() => EnemiesAt(cursor.Target).Any() && !InputManager.I.IsLocked, "somebody there");
        var spot = cursor.Target.Transform.Position;
        var enemies = EnemiesAt(cursor.Target).ToList();
        foreach (var (away, isShown) in new[] { (8.5f, true), (2, false) })
            Until(() =>
            {
                (Player.Transform.Position, Player.Hp) = (spot, Player.MaxHp);
                // Player and enemies would drift apart between polls, so both are put back each
                // time: 8.5 away the arrow must show, 2 away it must not.
                enemies.ForEach(enemy => enemy.Transform.Position = spot + new Vector3(away, 0, 0));
                return cursor.Object.Active == isShown && Vector3.Distance(cursor.Target.Transform.Position, spot) < 1;
            }, $"the arrow to somebody {away} away");
    }

    void BeginPatrol()
    {
        Register("ひなた");
        GetFree();
        UIManager.I.Run(GlobalDataManager.I.QuestManager.StartQuestAndEffect(Patrol, 0));
        Until(static () => CommonEnemy is { } enemy && enemy.QuestTargetCursor != null, "somebody to fight");
    }

    /// <summary>Fights where the way leads, until it leads on.</summary>
    static BaseEvent Clear()
    {
        var spot = Goal!;
        Player.Transform.Position = spot.Transform.Position + Vector3.UnitY;
        Until(() => EnemiesAt(spot).Any(), "somebody there");
        Until(() =>
        {
            // Takes all the health that each enemy has left. The list is copied first since a blow
            // may change it, and whoever turns up later is struck on a following poll.
            foreach (var enemy in EnemiesAt(spot).ToList())
                HpNpc.Send(-enemy.Hp, enemy);
            return Goal != spot;
        }, "the way on");
        return spot;
    }

    static IEnumerable<Character> EnemiesAt(BaseEvent spot) => CharacterManager.I.GetAliveCharaList(TeamID.Enemy)
        .Where(enemy => enemy.Hp > 0 && Vector2.Distance(enemy.GetPosition2D(), spot.GetPosition2D()) < 10);
}

/*
 * Goes through the halls of the storehouse and the cellar, and checks bosses, scenes, enchantments
 * and waves. Begin brings a new player to the quest and into a dungeon, and the tests then put him
 * straight into the halls. Enemies are felled with blows of 100,000 inside GoOn loops, which also
 * note what has been seen on the way. The floors are played in order in one test, because the
 * quest becomes clearable only through the whole run.
 */
using System.Linq;
using System.Numerics;
using System.Threading;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The halls of the storehouse and of the cellar's upper floors.</summary>
public sealed class ShutHallTests : ParcelTest
{
    const int Storehouse = 9012, FirstFloor = 9111, Absence = 10001;

    const int Scorched = 105;

    public ShutHallTests() => StartAfter = 6001;

    [Fact]
    public void Each_upper_floor_ends_with_its_own_boss_and_opens_the_next()
    {
        (string Name, int Boss)[] floors = [("けしごむ通り", 2931), ("のりの沼", 2932), ("えのぐの井戸", 2933)];
        Begin(FirstFloor);
        foreach (var (floor, (name, boss)) in floors.Index())
        {
            // Begin has already entered the first floor. The others are entered from the field to
            // which the round before has led, with 9111 + 1 = 9112 for the second.
            if (floor > 0)
                EnterUnprepared(FirstFloor + floor);
            Until(() => BattleSceneManager.I.Panel.MiniMap.FieldName.Text.Contains(name), name);
            var (hasMet, hasSeenArrow) = (false, false);
            // Taken from left to right, so that the halls are won in the order in which a player
            // would reach them.
            foreach (var hall in Things.OfType<LockArea>().OrderBy(static hall => hall.Transform.Position.X))
            {
                Player.Transform.Position = hall.Transform.Position;
                GoOn(() =>
                {
                    // Looked for before the blows fall, since the boss may be gone after them.
                    // Once true it stays true through the remaining halls.
                    hasMet |= Find(boss) != null;
                    // Copied to an array, as a blow may take an enemy out of the list while the
                    // loop runs.
                    foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy).ToArray())
                        enemy.Damage(Blow(100_000));
                    return hall.MyState == PlacementObjectState.Completed;
                }, "the end of the fight");
            }

            var rounds = 0;
            GoOn(() =>
            {
                hasSeenArrow |= Sees("矢じるし");
                // The count comes first in the condition, so it rises even while the player isn't
                // free. At the earliest the 21st round ends the wait, which leaves a closing scene
                // time to begin.
                return ++rounds > 20 && IsInField;
            }, "free hands");
            // A boss must be met on each floor, but the arrow is spoken of only after the first.
            // The pair shows in one message which of the two went wrong.
            Assert.Equal((true, floor == 0), (hasMet, hasSeenArrow));
            WalkTo<EscapeHatch>();
            GoOn(static () => MmoManager.I.CurrentRoomType == RoomType.Field && IsInField, "the field");
        }

        // Checked after the third floor has been left through the hatch.
        Assert.Equal(QuestState.Clearable, Quests.GetUserOpenQuest(Absence)!.QuestState);
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void What_enemies_have_laid_on_the_party_stays_in_the_dungeon()
    {
        Begin(FirstFloor);
        var party = UserManager.I.MyUser.Charas;
        // Keeps the checks on the party from passing with nobody but the player in it.
        Assert.True(party.Count > 1);
        foreach (var pupil in party)
            pupil.EnchantController.AddForce(Scorched);
        Assert.All(party, static pupil => Assert.True(pupil.EnchantController.Contains(Scorched)));

        BattleSceneManager.I.Failed(BattleFailedType.None);
        GoOn(static () => MmoManager.I.CurrentRoomType == RoomType.Field && IsInField, "the field");
        Assert.All(party, static pupil => Assert.False(pupil.EnchantController.HasEnchants()));
    }

    [Fact]
    public void Whoever_comes_in_a_wave_stays_between_the_blinds()
    {
        Begin(Storehouse);
        foreach (var (left, right) in new[] { (40.5f, 56.5f), (74.5f, 84.5f) })
        {
            var met = 0;
            Stand(left - 2.5f, 8);
            Assert.Equal(0, met);       // they would come out to him before the blinds are shut
            Stand(left + 4, 6);         // the first one is where the waves begin
            // The wave may still be on its way after the six seconds. Looking goes on in this
            // wait, so enemies are also held to the limits in their first frames.
            Until(() =>
            {
                Look();
                return met > 0;
            }, "the wave");
            GoOn(() =>
            {
                foreach (var enemy in Crowd())
                    enemy.Damage(Blow(100_000));
                // Also true when there are no blinds at all, so it is the wait for the wave above
                // that proves there was a fight.
                return Things.OfType<OneWayArea>().All(static blind => blind.MyState != PlacementObjectState.Active);
            }, "the way on");

            void Stand(float x, int seconds)
            {
                // Puts the player there once. For the first pair that is x = 38 outside the
                // blinds, and then 44.5 between them.
                Player.Transform.Position = new Vector3(x, 6, 0);
                for (var i = 0; i < seconds * 60; i++)
                {
                    Frame();
                    Thread.Sleep(8);        // the room lets them come
                    Look();
                }
            }

            void Look()
            {
                // Filled up at each look, so that the player survives the wait for the wave as
                // well as the standing.
                Player.Hp = Player.MaxHp;
                foreach (var enemy in Crowd())
                {
                    met++;
                    Assert.InRange(enemy.Transform.Position.X, left, right);
                }
            }

            // The territory decides who belongs to the wave, not the present position; otherwise
            // whoever slipped out would drop from the list and never fail the check.
            Character[] Crowd() =>
                [.. CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Where(one => one.Hp > 0 && one.Territory.X > left && one.Territory.Right < right)];
        }
    }

    /// <summary>On the quest that a call brings.</summary>
    static void Begin(int dungeon)
    {
        Register("ひなた");
        Until(static () =>
        {
            if (Sees("もしもし、けいです"))
                Tap(new Vector2(288, 500));
            Frames(20);
            // Both are needed: the quest may be under way while its call still keeps the player
            // from moving.
            return IsInField && Quests.GetUserOpenQuest(Absence) is { QuestState: QuestState.Questing };
        }, "the quest");
        GetFree();
        EnterUnprepared(dungeon);
    }
}

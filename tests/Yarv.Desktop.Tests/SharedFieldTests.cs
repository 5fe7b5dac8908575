/*
 * Enters dungeons that share a field and checks their names, scenes, lingering enchantments and
 * waves. Begin brings a new player to the quest and into the dungeon; the tests then move him or
 * set off events directly instead of playing the way through. GoOn and Until let the game run
 * until a condition holds, and what happens in between is gathered in local variables.
 */
using System.Linq;
using System.Numerics;
using System.Threading;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The field of the storehouse, which the first floors of the cellar use as well.</summary>
public sealed class SharedFieldTests : ParcelTest
{
    const int Storehouse = 9012, FirstFloor = 9111, Absence = 10001, LastHall = 32;

    const int Scorched = 105;

    public SharedFieldTests() => StartAfter = 6001;

    [Theory]
    [InlineData(FirstFloor, "けしごむ通り", true)]
    [InlineData(Storehouse, "わすれもの倉庫", false)]
    public void Each_dungeon_has_its_own_name_and_scenes(int dungeon, string name, bool hasArrow)
    {
        Begin(dungeon);
        Until(() => BattleSceneManager.I.Panel.MiniMap.FieldName.Text.Contains(name), name);

        var (isOver, hasSeen) = (false, false);
        // The scene is asked for directly, as if the last hall had just been left, so no fight is
        // needed. The callback tells the loop below when it is over.
        EventManager.I.CheckAndPlayDungeonEvent(DungeonEventSetting.Trigger.ExitedLockArea, LastHall, onFinished: () => isOver = true);
        GoOn(() =>
        {
            // Gathered over all rounds, since the text may be gone again by the time the scene
            // ends.
            hasSeen |= Sees("矢じるし");
            return isOver;
        }, "the end of the scene");
        Assert.Equal(hasArrow, hasSeen);
        GetFree();
    }

    [Fact]
    public void What_enemies_have_laid_on_the_party_stays_in_the_dungeon()
    {
        Begin(FirstFloor);
        var party = UserManager.I.MyUser.Charas;
        // With a single pupil the checks below would say nothing about the rest of the party.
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
        Begin(FirstFloor);
        foreach (var (left, right) in new[] { (40.5f, 56.5f), (74.5f, 84.5f) })
        {
            // Declared inside the loop, so the count starts at 0 for each pair of limits. Stand
            // raises it through the captured variable.
            var met = 0;
            Stand(left - 2.5f, 8);
            Assert.Equal(0, met);       // they would come out to him before the blinds are shut
            Stand(left + 4, 6);         // the first one is where the waves begin
            Assert.True(met > 0);
            // Blows are repeated until no blind is active, so enemies that appear later in the
            // wave are struck as well.
            GoOn(() =>
            {
                foreach (var enemy in Crowd())
                    enemy.Damage(Blow(100_000));
                return Things.OfType<OneWayArea>().All(static blind => blind.MyState != PlacementObjectState.Active);
            }, "the way on");

            void Stand(float x, int seconds)
            {
                Player.Transform.Position = new Vector3(x, 6, 0);
                // Counts frames, not time: 8 seconds are 480 frames, with a pause of at least 8 ms
                // in each.
                for (var i = 0; i < seconds * 60; i++)
                {
                    // Refilled in each frame so that the player outlives the enemies he only
                    // stands among.
                    Player.Hp = Player.MaxHp;
                    Frame();
                    Thread.Sleep(8);        // the room lets them come
                    foreach (var enemy in Crowd())
                    {
                        // Counts sightings, not enemies: two enemies seen for ten frames make 20.
                        // Only zero or more than zero matters.
                        met++;
                        Assert.InRange(enemy.Transform.Position.X, left, right);
                    }
                }
            }

            // Chosen by territory and not by position. An enemy that strays past a blind therefore
            // stays in the crowd and fails the range check, which a choice by position would hide.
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
            // The call is looked for in each round, as it isn't known when it comes. The tap moves
            // it on until the quest is under way.
            if (Sees("もしもし、けいです"))
                Tap(new Vector2(288, 500));
            Frames(20);
            return IsInField && Quests.GetUserOpenQuest(Absence) is { QuestState: QuestState.Questing };
        }, "the quest");
        GetFree();
        EnterUnprepared(dungeon);
    }
}

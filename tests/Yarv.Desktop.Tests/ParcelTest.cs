/*
 * Carries the tests of the second chapter through quests, dungeons and fights. Most of it rests on
 * GoOn, which taps on talks, events and buttons until a condition holds, so that a test names only
 * what it waits for. The usual path is Enter, which registers the player, takes the quest and
 * opens the dungeon, then Beat, which strikes the boss and leaves by the hatch, then Report at the
 * board. Leave needs the victory first, and Report needs the field.
 */
using System;
using System.Linq;
using System.Numerics;
using System.Threading;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A player on his way through the second chapter, who taps on whatever asks for it.</summary>
public abstract class ParcelTest : GameTest
{
    protected ParcelTest() => StartPlace = (101, 52, 5);

    protected static Character Player => UserManager.I.MyUser.MainChara;

    protected static QuestManager Quests => GlobalDataManager.I.QuestManager;

    /// <summary>
    /// A new array at every read: it doesn't follow what appears or goes later, so ask again after
    /// a change.
    /// </summary>
    protected static PlacementObject[] Things => [.. PlacementObjectManager.I.GetAllEvents().PlacementObjects];

    /// <summary>Takes the quest and sets out.</summary>
    protected static void Enter(int dungeon, int quest)
    {
        Register("ひなた");
        ArriveInField();
        Frames(60);
        Take(quest);
        Enter(dungeon);
    }

    /// <summary>
    /// Goes on only when the quest is in progress, so that the dungeon isn't entered without it.
    /// </summary>
    protected static void Take(int quest)
    {
        GlobalDataManager.I.Run(Quests.StartQuestAndEffect(quest, 0));
        Until(() => Quests.GetUserOpenQuest(quest) is { IsQuesting: true }, "the quest");
    }

    /// <summary>From the field.</summary>
    protected static void Enter(int dungeon)
    {
        GlobalDataManager.I.DungeonManager.Setup(new MasterDungeon { Id = dungeon, Name = "", TargetText = "", MaxMember = 4 });
        EnterUnprepared(dungeon);
    }

    /// <summary>The room alone tells in which dungeon the player is, as after a lost line.</summary>
    protected static void EnterUnprepared(int dungeon)
    {
        MmoManager.I.CreateMatchingJoin(dungeon);
        // A door that is completed shows that the room's things have arrived and the way in is
        // open.
        GoOn(static () => Things.OfType<Door>().Any(static door => door.MyState == PlacementObjectState.Completed) && IsInField, "the open door");
    }

    protected static void Beat(int boss, int quest)
    {
        Strike(boss, () => Quests.GetUserOpenQuest(quest) is { QuestState: QuestState.Clearable });
        Leave();
    }

    protected static void Strike(int boss, Func<bool> isOver) => GoOn(() =>
    {
        // Looked up anew at each turn, since the boss may not be there yet or may outlast one
        // blow.
        if (Find(boss) is { Hp: > 0 } enemy)
            enemy.Damage(Blow(100_000));
        return isOver();
    }, "the end of the fight");

    /// <summary>By the way out that the victory has opened.</summary>
    protected static void Leave()
    {
        GoOn(static () => EventManager.I.IsEndKnockDownBossEvent && !EventManager.I.IsPlayingVistrelEvent && IsInField, "what is said after it");
        WalkTo<EscapeHatch>();
        GoOn(static () => MmoManager.I.CurrentRoomType == RoomType.Field && IsInField, "the field");
    }

    protected static Character? Find(int enemy) => CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Find(one => one.MasterEnemy?.Id == enemy);

    protected static void Report()
    {
        GoOn(static () => Sees("みる"), "the board");
        Frames(60);
        // The label can be there while a scene or a balloon still lies over it, and a tap would
        // then miss the board.
        Until(static () => Sees("みる") && !UserManager.I.MyUser.IsEvent && !NPCQuestBalloon.All.Any(static sign => sign.IsMessaging),
            "the end of words that cover it");
        Frames(60);
        Tap("みる");
    }

    /// <summary>Taps on whatever asks for it, until that is so.</summary>
    protected static void GoOn(Func<bool> isSo, string what)
    {
        // With 20 frames after each tap, 400 taps give the game up to 8000 frames before the test
        // fails and lists the texts on the screen.
        const int most = 400;
        string[] answers = ["準備完了！", "二十年おくれの", "報告", "OK", "とじる", "わかった！", "もどる", "やったね！"];
        for (var taps = 0; !isSo(); taps++)
        {
            Assert.True(taps < most, $"'{what}' never comes. There is: {string.Join(" | ", Texts().Select(label => label.Text))}");
            // The order counts: a talk goes before an event, and an event before a button. Of
            // several fitting labels the last is taken, and if none fits, a tap goes to a fixed
            // spot.
            if (TalkManager.I.Panel is var talk && talk != null)
                talk.OnClick();
            else if (EventManager.I.IsPlayingVistrelEvent)
                EventManager.I.OnClickEvent();
            else if (Texts().FindLast(label => answers.Any(label.Text.Contains)) is var answer && answer != null)
                Tap(answer);
            else
                Tap(new Vector2(288, 300));
            for (var i = 0; i < 20; i++)
            {
                Frame();
                Thread.Sleep(1);        // servers have their part in it
            }
        }
    }

    protected static DamageData Blow(int damage) => new(damage, Player, false, false, ElementType.None, 0);

    protected static void WalkTo<T>() where T : PlacementObject
    {
        // Sets the player there without a walk. First throws if the room has no such thing, and
        // the ten frames let the thing notice him.
        Player.Transform.Position = Things.OfType<T>().First().Transform.Position;
        Frames(10);
    }
}

/*
 * Plays through dungeon 9114 and checks that the player can go on whatever happens to him there.
 * The tests set him beside switches, labels and enemies and wait for the state of doors, planks
 * and halls. The relay set in the constructor lets one of them break the line to the room, act
 * meanwhile and mend it. Others send him down the shaft, past the witch and back to the board.
 * Enter comes first in each, as the things exist only inside.
 */
using System.Linq;
using System.Numerics;
using Yarv.MMO;
using Yarv.Proto.Game2room;

namespace Yarv.Tests;

/// <summary>The post office below the school, where nothing may hold the player up for good.</summary>
public sealed class PostOfficeTests : ParcelTest
{
    const int PostOffice = 9114, Labels = 10002, Seal = 10003, Witch = 2922, CalledChick = 2923, Jumper = 2928;

    public PostOfficeTests() => (StartAfter, Line) = (10001, new Relay());

    [Fact]
    public void Each_thing_of_the_post_office_opens_the_way_to_the_next_one()
    {
        Enter(PostOffice, Labels);
        WalkTo<WeightSwitch>();
        // Doors are counted from 0 by their X, so 1 is the second from the left.
        AwaitDoor(1);
        var bell = Things.OfType<AttackHitSwitch>().Single();
        Assert.True(TargetUtils.IsTargetable(bell));
        bell.Damage(Blow(10));
        Until(static () => Things.OfType<FieldSwitchingObject>().All(static planks => planks.MyState == PlacementObjectState.Active), "the planks");
        Assert.False(TargetUtils.IsTargetable(bell));       // or blows on the planks would turn back to it
        WalkTo<FieldSwitchingObject>();
        Frames(60);
        // Within 0.3 of their height he stands on the planks. Had they not held him, he would be
        // far below after 60 frames.
        Assert.Equal(Things.OfType<FieldSwitchingObject>().First().Transform.Position.Y, Player.Transform.Position.Y, 0.3f);
        WalkTo<KeyObject>();
        AwaitDoor(2);
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void Nobody_locks_the_others_out_by_saying_that_he_stands_on_the_scale()
    {
        Enter(PostOffice, Labels);
        // Only the message says that the scale is pressed. Nobody has stepped on it, and the door
        // must open all the same.
        Things.OfType<WeightSwitch>().Single().ParseParameters(new StatusGimmickApiParam { State = (int)PlacementObjectState.Active });
        AwaitDoor(1);
    }

    /// <summary>The room hears of none of it at first.</summary>
    [Fact]
    public void What_is_done_while_the_line_breaks_counts_all_the_same()
    {
        Enter(PostOffice, Labels);
        // The sum of the quest's progress goes down with each label. If it is 5 here, it must
        // still be 5 while the line is cut and 4 once it is back.
        var left = Left();
        Line!.Cut(Line.Lines[^1]);
        // Taken before the walk, so that the same label and hall are watched until the end.
        var (spot, hall) = (Things.OfType<QuestTargetObject>().First(), Things.OfType<LockArea>().First());
        WalkTo<KeyObject>();
        WalkTo<QuestTargetObject>();
        Until(() => spot.MyState == PlacementObjectState.Completed, "a label");
        WalkTo<LockArea>();
        Until(() => hall.MyState == PlacementObjectState.Active, "the shut hall");
        // The label is done on the player's side, but the quest hasn't counted it yet.
        Assert.Equal(left, Left());
        MendLine();

        AwaitDoor(2);
        // The enemies of the hall come only after mending, though the player shut it while the
        // line was cut.
        GoOn(static () => Find(Jumper) is { Hp: > 0 }, "who waits in the hall");
        Assert.Equal(left - 1, Left());
        GoOn(() =>
        {
            // ToList makes a copy, so that a blow which changes the list can't break the loop.
            foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Where(static enemy => enemy.Hp > 0).ToList())
                enemy.Damage(Blow(100_000));
            return hall.MyState == PlacementObjectState.Completed;
        }, "the end of the fight");

        static int Left() => Quests.GetUserOpenQuest(Labels)!.QuestProgress.Sum();
    }

    [Fact]
    public void Tube_post_sends_back_whoever_falls_into_the_shaft()
    {
        Enter(PostOffice, Labels);
        WalkTo<FieldSwitchingObject>();     // its planks aren't there yet
        // The height of the planks serves as the measure. With the edge at 5, he has fallen below
        // 2 and is back above 4.
        var edge = Things.OfType<FieldSwitchingObject>().First().Transform.Position.Y;
        Until(() => Player.Transform.Position.Y < edge - 3, "the fall");
        // The finger stays down through the tube, so he comes out still running towards the shaft.
        HoldFingerToTheRight();
        WalkTo<WarpObject>();
        Until(() => Player.Transform.Position.Y > edge - 1, "the tube post");
        // Time enough to run back over the edge, if nothing stopped him.
        Frames(120);
        Assert.True(Player.IsGround && Player.Transform.Position.Y > edge - 1, $"fell back to {Player.Transform.Position}");
    }

    [Fact]
    public void Whoever_has_read_the_labels_and_beaten_the_witch_hears_more_at_the_board()
    {
        Enter(PostOffice, Labels);
        foreach (var spot in Things.OfType<QuestTargetObject>())
        {
            Player.Transform.Position = spot.Transform.Position;
            // Waits at each label, as moving on at once could leave it unread.
            Until(() => spot.MyState == PlacementObjectState.Completed, "a label");
        }

        Player.Transform.Position = Things.OfType<EnemyWarpPoint>().Single(static point => point.EventId == 2).Transform.Position;
        Beat(Witch, Labels);
        Report();
        GoOn(static () => Quests.GetUserOpenQuest(Seal) is not null, "the next quest");
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void Friends_are_told_that_those_whom_the_witch_has_called_can_be_seen()
    {
        Enter(PostOffice, Labels);
        Player.Transform.Position = Things.OfType<EnemyWarpPoint>().Single(static point => point.EventId == 2).Transform.Position;
        GoOn(static () =>
        {
            // Healed at each turn, so that he doesn't fall before the chick is fully set up.
            Player.Hp = Player.MaxHp;
            return Find(CalledChick) is { IsCompleteSetup: true };
        }, "those who wait");
        var chick = (Monster)Find(CalledChick)!;
        chick.VisibleAction(true);
        Frames(60);
        // The flag is looked up by the chick's SyncId, not read from the chick itself.
        Assert.True(VistrelDataManager.I.GetActionFlg(chick.SyncId));
    }

    /// <param name="number">From the left.</param>
    static void AwaitDoor(int number) => Until(
        () => Things.OfType<Door>().OrderBy(static door => door.Transform.Position.X).ElementAt(number).MyState != PlacementObjectState.Wait, $"door {number}");

    /// <summary>There is the shaft.</summary>
    static void HoldFingerToTheRight()
    {
        var middle = new Vector2(Screen.Width / 2f, Screen.Height / 2f);
        Input.Press(0, middle);
        Frames(2);
        // The drag leads from the middle to 0.8 of the width: on a screen 1000 wide, from 500 to
        // 800.
        Input.Move(0, middle with { X = Screen.Width * 0.8f });
        Until(static () => Player.StateParam.MoveType == CharacterMoveType.Run, "the run");
    }
}

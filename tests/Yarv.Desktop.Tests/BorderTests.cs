/*
 * Moves a player around a border at x = 120 and checks which rooms he is connected to. One test
 * walks across and back by touch; the other sets his position directly, so as to turn round in the
 * middle of joining. MmoManager holds the state that both wait for: the current room's id, and
 * whether a second room is connected. The relay, set in the constructor before the game starts,
 * lets a test slow the line down.
 */
using System.Numerics;
using Yarv.MMO;

namespace Yarv.Tests;

/// <summary>Two fields of a province, each with a room of its own. The player walks from one into the other.</summary>
public sealed class BorderTests : GameTest
{
    const float Border = 120;

    static readonly Vector2 Middle = new(Screen.Width / 2f, Screen.Height / 2f);

    /// <summary>
    /// Starts at x = 108, near enough for the eastern room to be joined as well.
    /// </summary>
    public BorderTests() => (StartPlace, Line) = ((201, Border - 12, 5), new Relay());

    static float X => UserManager.I.MyUser.MainChara.Transform.Position.X;

    [Fact]
    public void Who_walks_over_a_border_and_back_is_always_in_the_room_of_his_place()
    {
        Register("ひなた");
        ArriveInField();
        // Kept to recognise the western room again on the way back.
        var west = MmoManager.I.CurrentRoomID;
        Run(1, Border + 5);
        Until(() => MmoManager.I.CurrentRoomID != west, "the eastern room");
        Assert.True(MmoManager.IsSendable(MmoManager.I.MainRoom));
        // The new room must also supply its enemies, not just a connection.
        Until(
            static () => CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Exists(enemy => enemy.Transform.Position.X > Border),
            "its enemies");

        Run(-1, Border - 5);
        Until(() => MmoManager.I.CurrentRoomID == west, "the western room");
        Assert.True(IsInField);
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void Who_turns_back_before_the_next_room_has_let_him_in_leaves_nothing_behind()
    {
        Register("ひなた");
        ArriveInField();
        Until(static () => MmoManager.I.IsConnectionRoom(false), "the eastern room");
        // At x = 75 the border is far enough away for the second room to be dropped.
        Stand(Border - 45);
        Until(static () => !MmoManager.I.IsConnectionRoom(false), "the western room alone");
        Line!.Delay = (50, 50);        // or the room might let him in within a frame
        Stand(Border - 12);
        Until(static () => MmoManager.I.SubRoom.CurrentState == MmoClient.State.CONNECTING, "an attempt to join");
        // Goes back while the attempt is still running, which is the case under test.
        Stand(Border - 45);
        Frames(120);
        Until(static () => !MmoManager.I.IsConnectionRoom(false), "the end of the attempt");
        Assert.False(UIManager.I.PanelLoading!.Object.Active);

        static void Stand(float x) => UserManager.I.MyUser.MainChara.Transform.Position = new Vector3(x, 15, 0);
    }

    /// <summary>
    /// Holds a finger a quarter of the screen beside the middle until the goal is passed. With way
    /// = -1 and to = 115, x = 116 gives 1 and he runs on; x = 114 gives -1 and he stops.
    /// </summary>
    static void Run(int way, float to)
    {
        Input.Press(0, Middle);
        Frame();
        Input.Move(0, Middle + new Vector2(way * Screen.Width / 4f, 0));
        Until(() => (to - X) * way < 0, "the other side");
        Input.Release(0, Middle + new Vector2(way * Screen.Width / 4f, 0));
        Frames(20);
    }
}

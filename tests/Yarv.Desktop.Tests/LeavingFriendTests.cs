/*
 * Lets a second player come to the one under test through RoomClient, and looks at the copy that
 * the game makes of him. The tests cover his coming back under the same account, his removal while
 * he speaks, and his arrival during a scene. Each sends his idle state until CopyOf finds him set
 * up. The first one keeps only weak references between its steps, since a strong one would hold
 * the former copy alive and the wait for its end would fail.
 */
using System;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Threading.Tasks;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A friend who comes and goes.</summary>
public sealed class LeavingFriendTests : FriendTest
{
    const string Farewell = "きょうは とても たのしかったよ。また あした、あそぼうね！";

    static readonly Vector2 Ground = new(14, 5);

    [Fact]
    public async Task Nobody_keeps_a_friend_who_has_left_and_he_may_come_back_at_once()
    {
        Register("ひなた");
        ArriveInField();
        using var web = await TestClient.Register(LocalServers!, "そうた");
        using var friend = RoomClient.Enter(await web.Login(), Ground.X);
        var former = Meet(friend);
        using var again = RoomClient.Enter(await web.Login(), Ground.X);       // the room sends the former one off
        Pass(2, () => Tell(again, CharacterStateType.Idle, Ground));
        AssertOther(former, Meet(again));

        Until(() =>
        {
            // The frames let the game drop its own references first. Finalizers may then let go of
            // more, so a second collection follows them.
            Frames(60);
            GC.Collect();
            GC.WaitForPendingFinalizers();
            GC.Collect();
            return !former.IsAlive;
        }, "the end of his former copy");
    }

    [Fact]
    public async Task A_friend_who_leaves_takes_his_words_along()
    {
        Register("ひなた");
        ArriveInField();
        using var friend = await RoomClient.Enter(LocalServers!, Ground.X, "そうた");
        Pass(2, () => Tell(friend, CharacterStateType.Idle, Ground));
        Until(() => CopyOf(friend) is { IsCompleteSetup: true }, "the friend");
        var speaker = CopyOf(friend)!.MainChara;
        speaker.PopMessageChatBalloon(Farewell);
        Read(Farewell);
        // Removed directly, without waiting for the room to notice that he has gone. Two frames
        // later the balloon has to be gone too.
        UserManager.I.RemoveUser(friend.UserId);
        Frames(2);
        Assert.False(Sees(Farewell));
    }

    [Fact]
    public async Task Whoever_comes_during_a_scene_has_no_part_in_it()
    {
        Register("ひなた");
        ArriveInField();
        var player = UserManager.I.MyUser;
        player.StartEvent(fadeOutCharas: true);
        using var friend = await RoomClient.Enter(LocalServers!, Ground.X, "そうた");
        Pass(2, () => Tell(friend, CharacterStateType.Idle, Ground));
        Until(() => CopyOf(friend) is { IsCompleteSetup: true }, "the friend");
        Assert.False(CopyOf(friend)!.MainChara.IsVisible);

        player.EndEvent();
        // Being visible isn't enough: his alpha has to reach 1, so a fade that stops halfway fails
        // as well.
        Until(() => CopyOf(friend)!.MainChara is { IsVisible: true, BaseMulColor.A: 1 }, "the friend after the scene");
    }

    /// <summary>Holds on to nothing itself.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Meet(RoomClient friend)
    {
        Pass(2, () => Tell(friend, CharacterStateType.Idle, Ground));
        Until(() => CopyOf(friend) is { MainChara.Working: true }, "the friend");
        return new WeakReference(CopyOf(friend));
    }

    /// <summary>
    /// Target gives strong references. In a frame of their own they are gone before the test begins
    /// to collect.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static void AssertOther(WeakReference former, WeakReference present) => Assert.NotSame(former.Target, present.Target);
}

/*
 * Checks that Bodo and Anna find each other again after his program is killed, after a visit to
 * the shop, after a freeze and after a cut line. Anna's program runs through the whole test, and
 * her log tells when he leaves and comes. Waits move forward through each log, so an arrival that
 * was found once can't count for a later one.
 */
using System;
using System.Threading;
using System.Threading.Tasks;
using Support;

namespace Yarv.Tests;

/// <summary>Two programs in one world, over a bad line. One of them goes shopping, is killed, frozen and cut off; the other plays on.</summary>
public sealed class FriendTests
{
    /// <summary>
    /// Both pauses must last until the game logs "Session timeout", since ReturnToField waits for
    /// that line after either of them.
    /// </summary>
    static readonly TimeSpan Freeze = TimeSpan.FromSeconds(30);
    static readonly TimeSpan Cut = TimeSpan.FromSeconds(15);

    [Fact]
    public async Task Two_players_meet_and_find_each_other_again_after_every_loss()
    {
        using var line = new Relay { Loss = 0.1, Delay = (100, 200) };
        await using var world = await SharedWorld.Open(Artifacts.PictureFolder("friends"), line);

        using var anna = world.Start("Anna");
        SmokeTests.Begin(anna, "Anna");
        SmokeTests.ArriveInField(anna);
        using (var killed = world.Start("Bodo"))
        {
            SmokeTests.Begin(killed, "Bodo");
            Meet(killed);
            Greet(anna);
            killed.TakePicture("greeted");
        }

        using var bodo = world.Start("Bodo");
        // The end of the block has killed the first Bodo without a farewell. His leaving is
        // awaited before the new arrival, as Anna logs them in this order.
        anna.Await("Bodo has left");
        Meet(bodo);

        GoShopping(bodo);
        Meet(bodo);

        bodo.Signal("STOP");
        Thread.Sleep(Freeze);
        bodo.Signal("CONT");
        ReturnToField(bodo);
        anna.Await("Bodo has left");
        anna.Await("Bodo has come");

        // What follows expects the last of the relay's lines to be Bodo's, for it is he who has to
        // time out.
        line.Cut(line.Lines[^1]);
        Thread.Sleep(Cut);
        line.Mend();
        ReturnToField(bodo);
        bodo.TakePicture("back");
        bodo.Close();
        anna.Await("Bodo has left");
        Assert.DoesNotContain(bodo.Log, entry => entry.Contains("DialogControl"));
        anna.Close();

        void Meet(PlayedGame newcomer)
        {
            newcomer.Await("Anna has come");
            anna.Await("Bodo has come");
        }
    }

    /// <summary>To the shop and back into the schoolyard.</summary>
    static void GoShopping(PlayedGame game)
    {
        game.Tap("売店");
        game.Opens("PanelGlobalMenu");
        game.Closes("PanelTransition");
        // Nothing is awaited here. The caller's Meet does that, and its wait repeats the tap if no
        // panel changes for 3 seconds.
        game.Tap("校庭");
    }

    /// <summary>Without a question to the player.</summary>
    static void ReturnToField(PlayedGame game)
    {
        game.Await("Session timeout");
        game.Opens("PanelTapReaction");
        game.Closes("PanelTapReaction");
    }

    static void Greet(PlayedGame game)
    {
        game.Tap("chat");
        game.Opens("PanelChat");
        game.Tap(125, 950);
        game.TakePicture("greets");
        game.Press("Escape");
        game.Closes("PanelChat");
    }
}

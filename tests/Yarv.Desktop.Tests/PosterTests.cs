/*
 * Runs the player five units to the right on the ruler bridge until an event holds up its poster.
 * A touch must close the poster and let the event go on to its next words, and clicks then lead to
 * its end.
 */
using System.Numerics;

namespace Yarv.Tests;

/// <summary>A picture that an event holds before the player.</summary>
public sealed class PosterTests : GameTest
{
    const int RulerBridge = 202;

    public PosterTests() => StartPlace = (RulerBridge, 20, 5);

    [Fact]
    public void A_poster_goes_when_the_player_taps_on_it()
    {
        Register("ひなた");
        ArriveInField();
        var player = UserManager.I.MyUser.MainChara;
        player.MoveToPoint(player.Transform.Position + new Vector3(5, 0, 0), CharacterMoveType.Run);
        Until(static () => UIManager.I.FindPanel<PanelAttendTexture>() is { IsOpened: true }, "the poster");
        UIManager.I.FindPanel<PanelAttendTexture>()!.OnTouchDisplay();
        Read("舞台うらだ");
        Assert.Null(UIManager.I.FindPanel<PanelAttendTexture>());
        // The event's end alone doesn't do: the field must be back and the input unlocked.
        Until(static () =>
        {
            EventManager.I.OnClickEvent();
            return !EventManager.I.IsPlayingVistrelEvent && IsInField && !InputManager.I.IsLocked;
        }, "the end of the event");
        Assert.DoesNotContain(Logged, IsFault);
    }
}

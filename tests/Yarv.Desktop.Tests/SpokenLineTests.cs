/*
 * Taps on a speech balloon that lies over a door's button and checks who gets the tap. The test
 * first waits until both the door's button and the person are on offer, then opens the talk by her
 * sign and taps the balloon's background.
 */
using System.Linq;

namespace Yarv.Tests;

/// <summary>A player between おりは and the door of the dungeons, whose button her words cover.</summary>
public sealed class SpokenLineTests : GameTest
{
    public SpokenLineTests() => StartPlace = (101, 67.4f, 6);

    static EventMessageBalloon? Words => UIManager.I.MainCanvasTransform.Get<EventMessageBalloon>(Scope.Children).Alive();

    [Fact]
    public void A_tap_on_the_words_is_for_who_speaks_and_not_for_the_door_behind_them()
    {
        Register("ひなた");
        GetFree();
        Until(static () => LightingPlacementObjectBase.LitButton != null && UserManager.I.MyUser.NpcTarget != null, "both signs");
        Frames(60);
        NPCQuestBalloon.All.First(static sign => sign.IsAppear).OnClick();
        Until(static () => Words is { IsEndDisplayTextAnimation: true }, "her line");
        Frames(60);
        Tap(PlaceOf(Words!.BgTransform.Get<Image>()!));
        // Opening the talk makes the first call. The second proves that the tap reached her; had
        // the door taken it, the count would stay at 1.
        Until(() => Calls("/npc/talk").Count() == 2, "her next line");
        Assert.DoesNotContain(Logged, IsFault);
    }
}

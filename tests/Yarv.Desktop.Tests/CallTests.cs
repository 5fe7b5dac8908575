/*
 * Checks who answers a tap and what a tap does to a line that is being spoken. The people are
 * looked up by their ids and moved about or approached by setting positions, and Speech gives the
 * balloon that is showing. Two tests use Address to begin a talk and then call the same tap action
 * again: once while the line is being written, once when it is complete.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace Yarv.Tests;

/// <summary>A tap on somebody a few steps away.</summary>
public sealed class CallTests : GameTest
{
    const int Kei = 4, Oriha = 6, Boxer = 3004;

    /// <summary>The first ends before the test; while the other one lasts, けい says the same again and again.</summary>
    const int Before = 1002, Rumour = 1003;

    public CallTests() => (StartPlace, StartAfter) = ((101, 70, 5), Before);

    /// <summary>
    /// Collects the active balloons anew at each call and returns the first, or null when nobody
    /// speaks.
    /// </summary>
    static EventMessageBalloon? Speech
    {
        get
        {
            List<EventMessageBalloon> lines = [];
            UIManager.I.GetAll(Scope.Children, lines, activeOnly: true);
            return lines.FirstOrDefault();
        }
    }

    [Fact]
    public void Whoever_is_tapped_on_answers_and_not_who_is_nearer()
    {
        Register("ひなた");
        ArriveInField();
        // Both must be there before their positions are used.
        Until(static () => Find(Oriha) is not null && Find(Boxer) is not null, "the people");
        GetFree();
        var (tapped, nearer) = (Find(Oriha)!, Find(Boxer)!);
        // The player stands one step left of the boxer and, with the other one 2.5 to the boxer's
        // right, 3.5 from her. Whoever answers by nearness would be the wrong one.
        UserManager.I.MyUser.MainChara.Transform.Position = nearer.Transform.Position + new Vector3(-1, 0, 0);
        Until(() => UserManager.I.MyUser.NpcTarget == nearer, "the nearer one's attention");

        // Each try puts her back in place, looks whether she already talks, and taps only if no
        // balloon is in the way. The order matters: once she answers, no further tap may follow.
        Until(() =>
        {
            tapped.Transform.Position = nearer.Transform.Position + new Vector3(2.5f, 0, 0);        // she walks about, also behind the signs of the quests
            if (tapped.Controller is NPCAIController { IsInTalk: true })
                return true;
            if (Speech != null)
                return false;       // its paper may lie over her, and takes the tap
            // Computed anew each time, because the camera and she may have moved.
            var place = CameraManager.I.MainCamera!.MyCamera.WorldToScreen(tapped.GetCenterPosition());
            Tap(new Vector2(place.X, place.Y));     // lost while the people of the field are told anew
            return false;
        }, "an answer");
        Assert.False(nearer.Controller is NPCAIController { IsInTalk: true });
        GetFree();
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void A_tap_while_somebody_speaks_shows_the_rest_of_the_line()
    {
        Register("ひなた");
        ArriveInField();
        var call = Address(Boxer);
        // The line must have begun but not ended, and the button must accept input, or the tap
        // would prove nothing.
        Until(() => Speech is { IsEndDisplayTextAnimation: false } && call.Enabled && InputManager.I.IsSettled, "a line that is being written");
        call.OnClickAction();
        Assert.True(Speech!.IsEndDisplayTextAnimation);
    }

    [Fact]
    public void Who_has_nothing_else_to_say_falls_silent_at_the_next_tap()
    {
        Register("ひなた");
        ArriveInField();
        GetFree();
        // Puts けい into the state in which she has only one thing to say.
        Until(GlobalDataManager.I.QuestManager.StartQuest(Rumour, 0));
        var call = Address(Kei);
        Until(() => Speech is { IsEndDisplayTextAnimation: true } && call.Enabled && InputManager.I.IsSettled, "a line");
        call.OnClickAction();
        // Ends in either case: when the balloon has gone, or when a line starts again. Only the
        // first passes the check below, so a repeated line fails at once and not by running out of
        // time.
        Until(static () => Speech is null or { IsEndDisplayTextAnimation: false }, "her answer");
        Assert.Null(Speech);
    }

    /// <summary>Goes to somebody, and lets him speak.</summary>
    /// <returns>What a tap on him calls.</returns>
    static PopupButtonController Address(int person)
    {
        Until(() => Find(person) is not null, "who is to speak");
        GetFree();
        var speaker = Find(person)!;
        UserManager.I.MyUser.MainChara.Transform.Position = speaker.Transform.Position + new Vector3(-1, 0, 0);
        // He has to be the player's target before his button is called.
        Until(() => UserManager.I.MyUser.NpcTarget == speaker, "his attention");
        var call = ((NPCAIController)speaker.Controller!).PopupButtonController!;
        call.OnClickAction();
        return call;
    }

    /// <summary>
    /// Gives null until the person is there with both data and quest balloon, which is why callers
    /// wait for it before they use the result.
    /// </summary>
    static Character? Find(int person) => CharacterManager.I.GetAliveCharaList(TeamID.NPC).FirstOrDefault(
        one => one.NpcCharaData.Alive() is { } data && data.NpcId == person && data.QuestBalloon.Alive() is { } sign);
}

/*
 * Plays spoken lines in small events and checks when a tap ends the writing, when it closes the
 * balloon, and what happens when another line wants the same balloon. The constructor ships the
 * balloon template, Say ships and starts an event around one line, and Hear runs frames until the
 * player's balloon shows the expected text. Taps go straight to the event manager, so no finger or
 * screen is involved. isOver is set by the event's end, which comes after the line and the wait
 * behind it.
 */
using Vistrel;
using Vistrel.Actions.YarvCharacter;
using Vistrel.Actions.YarvEvent;

namespace Yarv.Tests;

/// <summary>Lines that characters say in events.</summary>
public sealed class EventLineTests : EventTest
{
    const int Talk = 1;

    readonly FsmCharacter speaker = new() { Name = "Speaker" };
    bool isOver;

    public EventLineTests() => Store("EventMessageBalloon", Template<EventMessageBalloon>("EventMessageBalloon", balloon =>
    {
        (balloon.BgTransform, balloon.EdgeTransform) = (Part<Image>(balloon).RectTransform, balloon.Object.MakeRect());
        (balloon.MessageText, balloon.NextImage) = (Part<YarvText>(balloon), Part<Image>(balloon));
    }));

    EventMessageBalloon? Balloon => Events.GetBalloonMessage(Player);

    [Fact]
    public void A_tap_first_ends_the_writing_and_then_the_line()
    {
        Say(new PopBalloonMessage { Message = "a long line" });
        Hear("a long line");
        Assert.False(Balloon!.IsEndDisplayTextAnimation);
        Events.OnClickEvent();
        Assert.True(Balloon!.IsEndDisplayTextAnimation);
        Frames(3);
        for (var blow = 0; blow < 8; blow++)        // they are meant for an enemy
        {
            Events.OnClickEvent();
            Assert.True(Balloon != null);
            Assert.True(Balloon!.NextImage.Object.Active);
            Frames(15);
        }

        // With the 15 frames after the last blow this makes 55 without a tap, and now one tap
        // closes the line.
        Frames(40);
        Events.OnClickEvent();
        Assert.True(Balloon == null);
        Until(() => isOver);
    }

    /// <summary>He runs up to an enemy, and strikes where the line has just been written.</summary>
    [Fact]
    public void A_lesson_on_the_run_outlasts_the_first_blow()
    {
        Say(new PopBalloonMessage { Message = "a lesson", InterruptsFight = true });
        Hear("a lesson");
        // Nobody taps while these frames write the line, so the tap below is the first and meets a
        // finished text.
        Frames(70);
        Assert.True(Balloon!.IsEndDisplayTextAnimation);
        Events.OnClickEvent();
        Frames(3);
        Assert.True(Balloon != null);
        Frames(80);
        Events.OnClickEvent();
        Assert.True(Balloon == null);
    }

    [Fact]
    public void The_next_line_takes_over_the_balloon_and_ends_the_one_before()
    {
        // With this flag off two taps leave the balloon open, so it is still there for the second
        // line to take.
        Say(new PopBalloonMessage { Message = "first", ClickCloseFlag = false });
        Hear("first");
        var balloon = Balloon;
        Events.OnClickEvent();
        Events.OnClickEvent();
        Frames(3);
        Assert.Same(balloon, Balloon);

        speaker.Value = Player;
        // The second line runs in a graph of its own beside the event, so it can begin while the
        // first is still shown.
        var other = new SceneObject("beside").Add<VistrelBehaviour>();
        var line = new PopBalloonMessage { Character = speaker, Message = "second" };
        other.Setup(new StateMachine { Name = "beside", Nodes = [new State { Name = "talk", Actions = [line], IsStartNode = true }], Variables = [speaker] });
        other.Enable();
        Hear("second");
        Assert.Same(balloon, Balloon);
        Until(() => isOver);        // the first line has gone, and the wait after it
    }

    void Say(PopBalloonMessage line)
    {
        line.Character = speaker;
        Store(Talk, [speaker], new SetEventCharacter { Character = speaker }, line, new WaitAction { Time = new() { Value = 1 } });
        Play(Talk, () => isOver = true);
    }

    void Hear(string text)
    {
        Until(() => Balloon.Alive() is { } balloon && balloon.MessageText.Text == text);
        Frames(2);
    }
}

/*
 * Plays PopBalloonMessage lines in small graphs and checks how clicks and following lines end
 * them. The constructor sets up layers, managers and a balloon template, then gives the shared
 * speaker its character. Say puts a line into a graph of its own and lets frames pass until the
 * balloon shows it; the tests then click through EventManager and look at the balloon and at the
 * action's IsFinished.
 */
using Vistrel;
using Vistrel.Actions.YarvCharacter;
using Yarv;
using Yarv.Tests;

/// <summary>Lines that characters say in events.</summary>
public sealed class EventLineTests : PanelTest
{
    readonly FsmCharacter speaker = new() { Name = "speaker" };

    public EventLineTests()
    {
        LayerID.Setup();
        SortingLayerID.Setup();
        ParameterEffectManager.CreateObject();
        CharacterManager.CreateObject();
        SoundManager.CreateObject();
        Store("EventMessageBalloon", Template<EventMessageBalloon>("EventMessageBalloon", balloon =>
        {
            (balloon.BgTransform, balloon.EdgeTransform) = (balloon.Object.MakeRect(), balloon.Object.MakeRect());
            (balloon.MessageText, balloon.NextImage) = (Part<YarvText>(balloon), Part<Image>(balloon));
        }));
        speaker.Value = TestCharacter.Create();
    }

    static EventManager Events => EventManager.I;

    [Fact]
    public void A_tap_first_ends_the_writing_and_then_the_line()
    {
        var line = Say(new PopBalloonMessage { Message = "a long line" });
        var balloon = Events.GetBalloonMessage(speaker.Value)!;
        Assert.False(balloon.IsEndDisplayTextAnimation);

        // The result tells the two clicks apart: false while a click only completes the text, true
        // once it ends the line.
        Assert.False(Events.OnClickEvent());
        Assert.True(balloon.IsEndDisplayTextAnimation);
        Assert.False(line.IsFinished);

        Assert.True(Events.OnClickEvent());
        Assert.True(line.IsFinished);
        Assert.True(Events.GetBalloonMessage(speaker.Value) == null);
    }

    [Fact]
    public void The_next_line_takes_over_the_balloon_and_ends_the_one_before()
    {
        var first = Say(new PopBalloonMessage { Message = "first", ClickCloseFlag = false });
        var balloon = Events.GetBalloonMessage(speaker.Value)!;
        Events.OnClickEvent();
        Assert.False(first.IsFinished);

        var second = Say(new PopBalloonMessage { Message = "second" });
        Assert.True(first.IsFinished);
        Assert.False(second.IsFinished);
        Assert.Same(balloon, Events.GetBalloonMessage(speaker.Value));
        Assert.Equal("second", balloon.MessageText.Text);
    }

    PopBalloonMessage Say(PopBalloonMessage line)
    {
        line.Character = speaker;
        var runner = new SceneObject("event").Add<VistrelBehaviour>();
        runner.Setup(new StateMachine { Name = "event", Nodes = [new State { Name = "talk", Actions = [line], IsStartNode = true }], Variables = [speaker] });
        runner.Enable();
        // Waiting for the balloon alone wouldn't do: a second line takes over the balloon of the
        // first, which is there already with the old text.
        Until(() => Events.GetBalloonMessage(speaker.Value) is { } balloon && balloon.MessageText.Text == line.Message);
        Frames(2);
        // Taken from the runner's own machine, so that IsFinished is read from the action that
        // runs, be it the argument or a copy.
        return (PopBalloonMessage)((State)runner.StateMachine.Nodes[0]).Actions[0];
    }
}

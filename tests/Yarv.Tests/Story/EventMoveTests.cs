/*
 * Runs each kind of move in a graph of one step and checks who moved, where he stands, that he
 * faces left and that the end variable was set. Moves gives the action, whether the player is the
 * one who moves, and the expected X. The test itself fills in what the rows share: an offset of 3,
 * the duration, the facing and the end variable. The characters behind the static variables are
 * made anew for each row.
 */
using System.Numerics;
using Vistrel;
using Vistrel.Actions.YarvCharacter;

namespace Yarv.Tests;

/// <summary>Who walks where in an event. The player stands at 10, an actor at 2, and somebody else at -4.</summary>
public sealed class EventMoveTests : EventTest
{
    static readonly FsmCharacter Actor = new() { Name = "actor" }, Other = new() { Name = "other" };
    static readonly FsmBool HasArrived = new() { Name = "arrived" };

    /// <summary>Each row: who is where then, facing left.</summary>
    public static TheoryData<EventMoveAction, bool, float> Moves => new()
    {
        { new MoveEventCharacter { Character = Actor }, false, 5 },
        { new ChangePositionEventCharacter { Character = Actor }, false, 5 },
        { new ChangePositionEventCharacter { Character = Actor, IsMyCharacterRelative = true }, false, 13 },
        { new MoveEventOtherRelative { Character = Actor }, false, 5 },
        { new MoveEventOtherRelative { Character = Actor, OtherCharaRelative = Other }, false, -1 },
        { new MoveEventMyUser(), true, 13 },
        { new MoveEventMyUser { TargetRelative = Other }, true, -1 },
        { new MoveEventMyUserElsePopTarget { Character = Actor }, true, 13 },
    };

    /// <summary>
    /// The place is the starting point plus 3: 2 + 3 = 5 from the actor, 10 + 3 = 13 from the
    /// player, -4 + 3 = -1 from the other.
    /// </summary>
    [Theory]
    [MemberData(nameof(Moves))]
    public void Each_comes_to_its_place(EventMoveAction move, bool isPlayer, float place)
    {
        var (actor, other) = (TestCharacter.Create(), TestCharacter.Create());
        (Player.Transform.Position, actor.Transform.Position, other.Transform.Position) = (new(10, 0, 0), new(2, 0, 0), new(-4, 0, 0));
        (Actor.Value, Other.Value) = (actor, other);
        (move.Position, move.Duration, move.IsLeft, move.EndBool) = (new Vector2(3, 0), 0.2f, true, HasArrived);
        // The step has no transition, so it is still the active node when its action has finished
        // and can be asked.
        var step = new State { Name = "step", Actions = [move], IsStartNode = true };
        var graph = FsmUtility.AddBehaviour(new SceneObject("event"), new StateMachine { Name = "event", Nodes = [step], Variables = [Actor, Other, HasArrived] });
        Frames(5);
        Assert.False(((State)graph.ActiveNode!).Actions[0].IsFinished);
        Frames(15);
        Character mover = isPlayer ? Player : actor;
        Assert.Equal((place, true, true), (mover.Transform.Position.X, mover.IsLeft, graph.StateMachine.GetVariable("arrived")!.GetValue()));
        Assert.True(((State)graph.ActiveNode!).Actions[0].IsFinished);
    }
}

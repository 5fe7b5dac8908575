using Vistrel;
using Vistrel.Actions;
using Vistrel.Actions.YarvPlacementObject;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>
/// When switches turn on and off. The nodes Wait and Active only wait: a switch comes to them also because another player has pressed it. What
/// happens at a press stands in nodes of its own.
/// </summary>
static class SwitchGraphs
{
    /// <summary>Turns on with the first press and stays so.</summary>
    public const int Latch = 1;

    /// <summary>Turns over with each press.</summary>
    public const int Toggle = 2;

    /// <summary>On while enough players stand on it.</summary>
    public const int Scales = 3;

    /// <summary>As <see cref="Latch"/>, and unlocks the doors of this number.</summary>
    public const int Gate = 9011;

    /// <summary>As <see cref="Latch"/>, and lets down the ropes of this number.</summary>
    public const int RopeDown = 9012;

    /// <summary>Turns on for good as soon as enough players stand on it, and unlocks the doors of this number.</summary>
    public const int Weighed = 9013;

    /// <summary>As <see cref="Latch"/>, and lays out the planks of this number.</summary>
    public const int Counter = 9014;

    public static void AddTo(WorldBuilder world)
    {
        world.AddGraph(Latch, PressOnce());
        world.AddGraph(Toggle, TurnOver());
        world.AddGraph(Scales, Weigh());
        world.AddGraph(Weighed, Weigh(onPress: Activate(Weighed)));
        world.AddGraph(Gate, PressOnce(onPress: Activate(Gate)));
        world.AddGraph(RopeDown, PressOnce(whileOn: Activate(RopeDown)));
        world.AddGraph(Counter, PressOnce(whileOn: Activate(Counter)));
    }

    /// <param name="onPress">For things that tell the room of it.</param>
    /// <param name="whileOn">For all others: each player's program does it, also that of one who comes later.</param>
    static StateMachine PressOnce(ChangeStateObjects? onPress = null, StateAction? whileOn = null)
    {
        var (own, hit) = (new FsmSceneObject { Name = StateMachine.OwnerName }, new FsmBool { Name = "IsHit" });
        var (off, on) = (Start(), new State { Name = "Active", Actions = whileOn is null ? [] : [whileOn] });
        var press = Change("Press", own, PlacementObjectState.Active, onPress is null ? [] : [onPress]);
        off.LeadTo(press, Is(hit, true));
        if (onPress is not null)
            on.LeadTo(press, HasMovedNothing(onPress));
        return new StateMachine { Name = "Switch", Nodes = [off, on, press], Variables = [own, hit] };
    }

    /// <summary>The finger has to leave the switch between two presses.</summary>
    static StateMachine TurnOver()
    {
        var (own, hit) = (new FsmSceneObject { Name = StateMachine.OwnerName }, new FsmBool { Name = "IsHit" });
        var (off, offReady, on, onReady) = (Start(), new State { Name = "Off" }, new State { Name = "Active" }, new State { Name = "On" });
        var (turnOn, turnOff) = (Change("TurnOn", own, PlacementObjectState.Active), Change("TurnOff", own, PlacementObjectState.Wait));
        off.LeadTo(offReady, Is(hit, false));
        offReady.LeadTo(turnOn, Is(hit, true));
        on.LeadTo(onReady, Is(hit, false));
        onReady.LeadTo(turnOff, Is(hit, true));
        return new StateMachine { Name = "Switch", Nodes = [off, offReady, turnOn, on, onReady, turnOff], Variables = [own, hit] };
    }

    /// <param name="onPress">What happens then, once and for all. Without it the switch turns off again.</param>
    static StateMachine Weigh(ChangeStateObjects? onPress = null)
    {
        var own = new FsmSceneObject { Name = StateMachine.OwnerName };
        var (wanted, present) = (new FsmInt { Name = "NumPeople", Value = 1 }, new FsmInt { Name = "NumOnPeople" });
        var (off, on) = (Start(), new State { Name = "Active" });
        var turnOn = Change("TurnOn", own, PlacementObjectState.Active, onPress is null ? [] : [onPress]);
        var turnOff = Change("TurnOff", own, PlacementObjectState.Wait);
        off.LeadTo(turnOn, new CompareInt { Variable = present, Comparer = FloatComparer.GreaterOrEqual, Value = wanted });
        if (onPress is null)
            on.LeadTo(turnOff, new CompareInt { Variable = present, Comparer = FloatComparer.Less, Value = wanted });
        else
            on.LeadTo(turnOn, HasMovedNothing(onPress));
        return new StateMachine { Name = "Switch", Nodes = [off, turnOn, on, turnOff], Variables = [own, wanted, present] };
    }

    static ChangeStateObjects Activate(int eventId) => new() { TargetEventId = new() { Value = eventId }, State = PlacementObjectState.Active };

    /// <summary>Somebody has only said that he has pressed the switch. Nobody else could any more, so whoever hears it makes up for it.</summary>
    static IsStateCompareObject HasMovedNothing(ChangeStateObjects onPress) =>
        new() { TargetEventId = onPress.TargetEventId, State = PlacementObjectState.Wait };

    static State Start() => new() { Name = "Wait", IsStartNode = true };

    /// <summary>The switch itself comes last: its new state leads the graph on.</summary>
    static State Change(string name, FsmSceneObject own, PlacementObjectState state, params StateAction[] before) =>
        new() { Name = name, Actions = [.. before, new ChangeState { SceneObject = own, State = state }] };

    static CompareBool Is(FsmBool variable, bool value) => new() { Variable = variable, Expected = new() { Value = value } };
}

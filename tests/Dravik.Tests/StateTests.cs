/*
 * Checks two state machines, one with plain objects as states and one with components. SetState
 * replaces the current state, whose Exit is told the successor, or null when the machine is
 * cleaned up. The states write their exits to one static list, and the tests compare its order.
 */
using System.Collections.Generic;
using Dravik;

public class StateTests : EngineTest
{
    static readonly List<string> Notes = [];

    /// <summary>
    /// The list outlives the test instances, so without this a test would see the notes of the one
    /// before.
    /// </summary>
    public StateTests() => Notes.Clear();

    [Fact]
    public void A_plain_machine_switches_once_for_each_class()
    {
        var machine = new StateContext<string>("owner");
        machine.Cleanup();
        var walk = machine.SetState<Walk>(s => s.Owner = machine.Owner);
        // Asking for the class that is already current gives the same object and no Exit, but the
        // callback still runs.
        Assert.Same(walk, machine.SetState<Walk>(_ => Notes.Add("again")));
        machine.Update();
        machine.SetState<Rest>();
        machine.Cleanup();
        Assert.Null(machine.CurrentState);
        Assert.Equal(["again", "owner walks", "Walk to Rest", "Rest to "], Notes);
    }

    [Fact]
    public void A_component_machine_can_go_back_within_the_frame()
    {
        var machine = new StateBehaviourContext<Pilot>(new SceneObject("pilot").Add<Pilot>());
        var fly = machine.SetState<Fly>();
        Assert.Same(fly, machine.SetState<Fly>());
        var land = fly.SetState<Land>();
        // The first Fly is already on its way out, so going back makes a new one even within the
        // same frame.
        var back = land.SetState<Fly>();
        Assert.NotSame(fly, back);
        Assert.Same(back, machine.CurrentState);
        Frame();
        Assert.Equal(["pilot: Fly to Land", "pilot: Land to Fly"], Notes);
        Assert.Same(back, back.Get<Fly>());
        Assert.Null(back.Get<Land>());
    }

    [Fact]
    public void A_component_state_exits_once_however_it_ends()
    {
        var machine = new StateBehaviourContext<Pilot>(new SceneObject("pilot").Add<Pilot>());
        machine.SetState<Fly>();
        machine.Cleanup();
        // Component states learn of their end during the frame and not inside Cleanup.
        Assert.Empty(Notes);
        Frame();
        // The state is ended here through its object and not by the machine. Exit still comes
        // once, with null as the successor.
        EngineObject.Destroy(machine.SetState<Land>().Object);
        Frame();
        Assert.Equal(["pilot: Fly to ", "pilot: Land to "], Notes);
    }

    sealed class Walk : State<string>
    {
        public override void Update() => Notes.Add($"{Owner} walks");

        public override void Exit(IState<string>? next)
        {
            Assert.Same(Context, next!.Context);
            // During Exit the successor already has its context, yet CurrentState is still this
            // state. Code in Exit that asks the machine therefore sees the old state. Walk also
            // needs a successor here, so its machine can't be cleaned up while it walks.
            Assert.Same(this, ((StateContext<string>)Context).CurrentState);
            Notes.Add($"Walk to {next.GetType().Name}");
        }
    }

    sealed class Rest : State<string>
    {
        public override void Update()
        {
        }

        public override void Exit(IState<string>? next) => Notes.Add($"Rest to {next}");
    }

    sealed class Pilot : Component;

    sealed class Fly : StateBehaviour<Pilot>
    {
        public override void Exit(IStateBehaviour<Pilot>? next)
        {
            base.Exit(next);
            Notes.Add($"{Owner.Name}: {GetType().Name} to {next?.GetType().Name}");
        }
    }

    sealed class Land : StateBehaviour<Pilot>
    {
        public override void Exit(IStateBehaviour<Pilot>? next)
        {
            base.Exit(next);
            Notes.Add($"{Owner.Name}: {GetType().Name} to {next?.GetType().Name}");
        }
    }
}

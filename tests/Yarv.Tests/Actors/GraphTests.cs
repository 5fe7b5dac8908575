/*
 * Tests how a graph moves between its nodes and how the actions in them begin, end and hold it up.
 * A test builds nodes with Add and joins them with Way, which opens a way by a flag named after
 * its target. Run then puts the shared graph on a new object, collects the events in a list and
 * makes the first frame, which enters the start. From there flags are set through the runner,
 * which has its own, and the active node or the list is compared after some frames.
 */
using System.Collections.Generic;
using System.Linq;
using Vistrel;
using Vistrel.Actions;
using Vistrel.Conditions;

namespace Yarv.Tests;

public sealed class GraphTests : EngineTest
{
    readonly StateMachine graph = new();
    readonly State rest;
    /// <summary>
    /// Events of every runner that Run has made, in the order they were sent.
    /// </summary>
    readonly List<string> told = [];

    public GraphTests()
    {
        EventManager.CreateObject();
        (rest = Add("rest", graph)).IsStartNode = true;
    }

    /// <summary>Words are the flags that are set, one group a frame.</summary>
    [Theory]
    [InlineData("", "rest")]
    [InlineData("strike", "strike")]
    [InlineData("flee strike", "strike")]               // the first way that is open
    [InlineData("fight", "aim")]                        // a machine is entered at its start
    [InlineData("fight|shoot", "shoot")]
    [InlineData("fight|shoot flee", "flee")]            // the way out of the machine comes before those within
    [InlineData("strike|panic", "panic")]               // from everywhere
    [InlineData("fight|panic", "aim")]                  // but only in the same machine
    public void Flags_lead_from_node_to_node(string flags, string reached)
    {
        // The order of the calls to Way is part of the test: "strike" comes before "flee", so it
        // wins when both flags are set. "panic" hangs on a node of the outer machine and is
        // therefore not open from "aim", which lies within "fight".
        var fight = new StateMachine { Name = "fight" };
        graph.Nodes.Add(fight);
        var flee = Add("flee", graph);
        Way(rest, Add("strike", graph));
        Way(rest, flee);
        Way(rest, fight);
        Way(fight, flee);
        var aim = Add("aim", fight);
        aim.IsStartNode = true;
        Way(aim, Add("shoot", fight));
        var any = new AnyState();
        graph.Nodes.Add(any);
        Way(any, Add("panic", graph));

        var mind = Run();
        foreach (var group in flags.Split('|'))
        {
            // Flags that the group does not name are cleared. For "fight|shoot flee" the first
            // frame leads to "aim"; in the second both ways are open, and the one out of the
            // machine wins.
            foreach (var flag in mind.StateMachine.Variables.OfType<FsmBool>())
                flag.Value = group.Split(' ').Contains(flag.Name);
            Frame();
        }

        // The last flags are still set for one more frame, so the node reached must also be one
        // that the graph stays in.
        Frame();
        Assert.Equal(reached, mind.ActiveNode!.Name);
    }

    [Fact]
    public void Each_runner_has_flags_of_its_own()
    {
        Way(rest, Add("strike", graph));
        var (first, second) = (Run(), Run());
        first.StateMachine.SetVariable("strike", true);
        Frame();
        Assert.Equal(("strike", "rest"), (first.ActiveNode!.Name, second.ActiveNode!.Name));
    }

    [Fact]
    public void A_node_without_a_way_on_returns_when_its_actions_are_ready()
    {
        var strike = Add("strike", graph);
        Way(rest, strike);
        // The note refuses to let the runner return until its 3 frames are used up, so "strike" is
        // still active after three frames and left within the next two.
        strike.Actions.Add(new Note { Text = "blow", Frames = 3 });
        Add("wait", graph).IsReturnWaitNode = true;
        var mind = Run();
        // Permits the return to the node marked as IsReturnWaitNode; no way leads there.
        mind.IsReturn = true;
        mind.StateMachine.SetVariable("strike", true);
        Frames(3);
        Assert.Equal("strike", mind.ActiveNode!.Name);
        Frames(2);
        Assert.Equal("wait", mind.ActiveNode!.Name);
        Assert.Equal(["blow", "blow over"], told);
    }

    [Fact]
    public void Who_follows_another_client_leaves_only_nodes_that_everybody_runs()
    {
        var (strike, fall, lie) = (Add("strike", graph), Add("fall", graph), Add("lie", graph));
        fall.IsNoSync = lie.IsNoSync = true;
        Way(rest, strike);
        Way(fall, strike);
        Way(fall, lie);
        var mind = Run();
        // From here on the runner follows: the flag for "strike" is set, yet it stays in "rest",
        // which is a node that everybody runs.
        mind.SwitchValidate(true);
        mind.StateMachine.SetVariable("strike", true);
        Frames(2);
        Assert.Equal("rest", mind.ActiveNode!.Name);

        // A jump by name out of "rest" is obeyed. In "fall", which is not synchronised, the open
        // way to "strike" is refused, and so is the jump by name to "lie".
        mind.SetNode("fall");
        Frames(2);
        Assert.Equal("fall", mind.ActiveNode!.Name);
        mind.SetNode("lie");
        Assert.Equal("fall", mind.ActiveNode!.Name);

        mind.StateMachine.SetVariable("strike", false);
        // "lie" is not synchronised either, so from "fall" the follower may take this way by
        // itself.
        mind.StateMachine.SetVariable("lie", true);
        Frame();
        Assert.Equal("lie", mind.ActiveNode!.Name);
    }

    [Fact]
    public void An_action_that_jumps_away_ends_its_node_at_once()
    {
        var strike = Add("strike", graph);
        Way(rest, strike);
        Way(strike, rest);
        strike.Actions.AddRange([new Note { Text = "jump", JumpsTo = "away" }, new Note { Text = "never" }]);
        Add("away", graph);
        var mind = Run();
        mind.StateMachine.SetVariable("strike", true);
        // This also opens the way from "strike" back to "rest", which must not override the jump.
        mind.StateMachine.SetVariable("rest", true);
        Frames(2);
        Assert.Equal("away", mind.ActiveNode!.Name);
        // The second action is never entered, so it has no end to tell either. The first one had
        // begun and is therefore closed properly.
        Assert.Equal(["jump", "jump over"], told);
    }

    [Fact]
    public void Groups_of_actions_follow_one_another()
    {
        rest.IsSequence = true;
        // An action marked IsSequence begins a new group. "a" and "b" start together and end one
        // after the other; "c" waits for both. The word for the whole node comes once, after the
        // last group.
        rest.Actions.AddRange(
        [
            new Talk { Text = "a", Frames = 2 }, new Talk { Text = "b", Frames = 1 }, new Talk { Text = "c", Frames = 1, IsSequence = true },
        ]);
        Run();
        Frames(8);
        const string over = EventStateAction.FinishedAction;
        Assert.Equal(["a", "b", over, over, "c", over, State.AllActionsFinished], told);
    }

    [Fact]
    public void Playing_makes_no_garbage()
    {
        var strike = Add("strike", graph);
        Way(rest, strike);
        Way(strike, rest);
        // The note has no text, because joining the strings for an event would itself allocate.
        strike.Actions.Add(new Note { Frames = 5 });
        var mind = Run();
        mind.StateMachine.SetVariable("strike", true);
        mind.StateMachine.SetVariable("rest", true);
        // Two flags keep the graph going round between the nodes. These frames come first so that
        // whatever is set up once is not counted in the 100 that are measured.
        Frames(10);
        Assert.Equal(0, AllocatedBy(100));
    }

    /// <summary>Its special node is missing, so that each jump leads back to the start.</summary>
    [Fact]
    public void A_graph_that_jumps_in_a_circle_goes_on()
    {
        // "rest" is marked as a start as well, but the test expects the runner in "circle".
        // Entering it asks for a jump that leads back to it, so the jumps have to be cut off or
        // the frame would never end.
        var circle = Add("circle", graph);
        (circle.IsStartNode, circle.Actions) = (true, [new Circle()]);
        var mind = Run();
        Frames(2);
        Assert.Equal("circle", mind.ActiveNode!.Name);
    }

    static State Add(string name, StateMachine machine)
    {
        var state = new State { Name = name };
        machine.Nodes.Add(state);
        return state;
    }

    /// <summary>Open while the graph's flag with the name of its end is set.</summary>
    void Way(Node from, Node to)
    {
        // Ways to the same node share one flag: "flee" opens both from "rest" and from "fight".
        // Flags are kept in the outer graph even for nodes of an inner machine, so tests can set
        // them in one place.
        if (graph.GetVariable(to.Name) is not FsmBool flag)
            graph.Variables.Add(flag = new FsmBool { Name = to.Name });
        from.Transitions.Add(new Transition { ToNode = to, Conditions = { new IsSet { Flag = flag } } });
    }

    VistrelBehaviour Run()
    {
        var mind = FsmUtility.AddBehaviour(new SceneObject("mind"), graph);
        // Must come before the first frame, or the words of actions in the start node would be
        // missed.
        mind.OnReceiveEvent += (text, _) => told.Add(text);
        Frame();
        return mind;
    }

    sealed class Circle : StateAction
    {
        protected override void OnEnter() => Runner.SetTriggerState(VistrelStateTrigger.Damage);
    }

    sealed class IsSet : Condition
    {
        /// <summary>
        /// In a running graph this has to be the variable of that runner; otherwise one runner's
        /// flag would move the others.
        /// </summary>
        [Stored] public FsmBool Flag = null!;

        public override bool Validate() => Flag.Value;
    }

    /// <summary>Tells when it begins and ends, and lets nobody return for some frames.</summary>
    sealed class Note : StateAction
    {
        [Stored] public string Text = "";
        [Stored] public string JumpsTo = "";
        [Stored] public int Frames;

        int left;

        /// <summary>
        /// Goes on below 0 while the node stays active, hence the comparison with &lt;= in
        /// OnSetReturn.
        /// </summary>
        public override void OnUpdate() => left--;

        public override bool OnSetReturn() => left <= 0;

        protected override void OnEnter()
        {
            // Filled again at each entry, so a node that is visited twice holds the runner for the
            // full time both times.
            left = Frames;
            if (Text != "")
                Runner.SendEvent(Text, null);
            // Comes last, because the jump leaves the node at once: the text has to be sent before
            // OnExit sends its end.
            if (JumpsTo != "")
                Runner.SetNode(JumpsTo);
        }

        protected override void OnExit()
        {
            if (Text != "")
                Runner.SendEvent(Text + " over", null);
        }
    }

    sealed class Talk : EventStateAction
    {
        [Stored] public string Text = "";
        [Stored] public int Frames;

        public override void OnUpdate()
        {
            // Hits 0 once and then turns negative, so Finish is called a single time. The count is
            // not filled again on entry.
            if (--Frames == 0)
                Finish();
        }

        protected override void OnEnter() => Runner.SendEvent(Text, null);
    }
}

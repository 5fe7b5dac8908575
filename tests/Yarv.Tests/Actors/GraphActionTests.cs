using System;
using System.IO;
using System.Numerics;
using Vistrel;
using Vistrel.Actions;
using Vistrel.Actions.Variable;
using Vistrel.Actions.YarvCharacter;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>What the actions of a graph do, one after another in the only state of a runner.</summary>
public sealed class GraphActionTests : EngineTest
{
    static readonly FsmString Result = new() { Name = "result" };
    static readonly FsmFloat Number = new() { Name = "number" };
    static readonly FsmInt Count = new() { Name = "count", Value = 5 };

    static readonly Color Red = new(1, 0, 0, 1);

    public static TheoryData<string, StateAction, object> Values => new()
    {
        { "two texts", new CombineStrings { First = Text("いし"), Second = Text("けり"), Store = Result }, "いしけり" },
        { "small", new ToLower { Value = Text("A1b"), Store = Result }, "a1b" },
        { "large", new ToUpper { Value = Text("A1b"), Store = Result }, "A1B" },
        { "without blanks", new Trim { Value = Text(" a b "), Store = Result }, "a b" },
        {
            "replaced everywhere",
            new ReplaceString { Value = Text("a-b-c"), OldValue = Text("-"), NewValue = Text("+"), Store = Result }, "a+b+c"
        },
        { "nothing replaced", new ReplaceString { Value = Text("a-b"), Store = Result }, "a-b" },
        { "the rest", new Substring { Value = Text("abc"), StartIndex = new() { Value = 1 }, Store = Result }, "bc" },
        { "beyond the end", new Substring { Value = Text("abc"), StartIndex = new() { Value = 7 }, Store = Result }, "" },
        { "a number as a text", new Vistrel.Actions.ToString { Value = new FsmFloat { Value = 1.5f }, Store = Result }, "1.5" },
        { "a written text", new SetString { Variable = Result, Value = Text("a") }, "a" },
        { "a share of a second", new PerSecond { Value = new() { Value = 50 }, Store = Number }, 1f },
        { "the length of a tick", new GetTimeInfo { TimeInfo = TimeInfo.FixedDeltaTime, Store = Number }, 0.02f },
        { "the only number between", new RangeInt { Min = new() { Value = 3 }, Max = new() { Value = 4 }, Store = Count }, 3 },
        { "once more", new AddInt { Variable = Count, Add = new() { Value = 2 } }, 7 },
    };

    [Theory]
    [MemberData(nameof(Values))]
    public void Values_are_worked_out(string what, StateAction action, object expected)
    {
        var graph = Run(action).StateMachine;
        Frames(3);
        Assert.True(graph.Variables.Exists(variable => expected.Equals(variable.GetValue())), what);
    }

    /// <summary>In frames of a fiftieth of a second.</summary>
    [Fact]
    public void Time_passes_in_seconds()
    {
        var wait = new Vistrel.Actions.Wait { Time = new() { Value = 0.1f } };
        var state = (State)Run(wait, new SubtractionLimitNum { Variable = Count, Add = 10 }).ActiveNode!;
        Frames(5);
        Assert.False(state.Actions[0].IsFinished);
        Frame();
        Assert.True(state.Actions[0].IsFinished);
        Frames(100);
        Assert.Equal(0, state.Owner.StateMachine.GetVariable("count")!.GetValue());
    }

    [Fact]
    public void Pieces_of_a_text_become_a_list()
    {
        var pieces = new FsmArray { Name = "pieces" };
        var split = new Split
        {
            Value = Text("a,b;;c"), Seperators = [",", ";"], Options = StringSplitOptions.RemoveEmptyEntries, Store = pieces,
        };
        var graph = Run(split, pieces).StateMachine;
        Assert.Equal(["a", "b", "c"], (object[])graph.GetVariable("pieces")!.GetValue()!);
    }

    [Fact]
    public void One_graph_reads_and_writes_the_variables_of_another()
    {
        var other = Run(new StopNode());
        var theirs = (FsmInt)other.StateMachine.GetVariable("count")!;
        var (where, name) = (new FsmSceneObject { Value = other.Object }, Text("count"));
        var reader = Run(new GetVariable { SceneObject = where, Variable = name, Store = Count, StopOnExit = new() { Value = true } });
        theirs.Value = 8;
        Assert.Equal(8, reader.StateMachine.GetVariable("count")!.GetValue());
        reader.ActiveNode!.OnExit();
        theirs.Value = 9;
        Assert.Equal(8, reader.StateMachine.GetVariable("count")!.GetValue());

        Run(new SetVariable { SceneObject = where, Variable = name, Value = new FsmInt { Value = 3 } });
        Assert.Equal(3, theirs.Value);
        Run(new SetVariable { SceneObject = where, Variable = Text("unknown"), Value = Text("lost") });
        Assert.Empty(Logged);
    }

    [Fact]
    public void Graphs_share_what_is_global()
    {
        var bundle = new BundleWriter();
        bundle.Add(GlobalVariables.ResourceName, new GlobalVariables
        {
            Name = "globals",
            Variables = [new FsmInt { Name = "turn", Value = 1 }, new FsmBool { Name = "flag" }, new FsmSceneObject { Name = "lamp" }],
        });
        using var stream = new MemoryStream();
        bundle.Write(stream);
        Resources.Open(stream.ToArray());
        var (turn, flag) = (new FsmInt { Name = "turn", IsShared = true }, new FsmInt { Name = "flag", IsShared = true });
        var first = Run(new AddInt { Variable = turn, Add = new() { Value = 1 } }, turn, flag).StateMachine;
        var second = Run(new AddInt { Variable = turn, Add = new() { Value = 1 } }, turn).StateMachine;
        Assert.Equal((3, 3), (first.GetVariable("turn")!.GetValue(), second.GetVariable("turn")!.GetValue()));
        Assert.IsType<FsmInt>(first.GetVariable("flag"));                   // the global one is of another kind
        Assert.Equal((true, false), (GlobalVariables.SetVariable("turn", 5), GlobalVariables.SetVariable("turn", "five")));

        var lamp = new SceneObject("lamp");
        lamp.Add<SetGlobalSceneObject>().VariableName = "lamp";
        Frame();
        Assert.Same(lamp, GlobalVariables.GetVariable("lamp")!.GetValue());
        GlobalVariables.Forget(lamp);
        Assert.Null(GlobalVariables.GetVariable("lamp")!.GetValue());
    }

    [Fact]
    public void An_object_can_bring_its_graph_along_with_values_of_its_own()
    {
        var lamp = new SceneObject("lamp");
        var runner = lamp.Add<VistrelBehaviour>();
        runner.Graph = new VistrelAsset { Name = "lamp", Root = Graph([new AddInt { Variable = Count, Add = new() { Value = 1 } }]) };
        var values = lamp.Add<OverrideVariables>();
        (values.Behaviour, values.SetVariables) = (runner, [new FsmInt { Name = "count", Value = 20 }, new FsmInt { Name = "unknown" }]);
        Frames(2);
        Assert.Equal(21, runner.StateMachine.GetVariable("count")!.GetValue());
    }

    /// <summary>Each row: what the character is seen to be after it.</summary>
    public static TheoryData<string, StateAction, Func<Character, bool>> Deeds => new()
    {
        { "in another state", new SetStateChange { Type = CharacterStateType.Guard }, chara => IsIn(chara, CharacterStateType.Guard) },
        { "as before the state ends", new SetStateExitChange { Type = CharacterStateType.Guard }, chara => IsIn(chara, CharacterStateType.Idle) },
        { "ducking", new SetCrouching { Value = true }, chara => chara.StateParam.IsCrouching },
        { "coloured", new SetCharacterColor { Color = new() { Value = Red } }, chara => chara.BaseAddColor == Red },
        { "turned to the target", new PlayAttackNPC { AttackId = -1 }, chara => chara.IsLeft },
        { "out of reach", new EnabledCollider { ObjectName = "shield" }, chara => !chara.Find("shield")!.Get<BoxCollider2D>()!.Enabled },
        { "without a wing to hide", new EnabledCollider { ObjectName = "wing" }, chara => chara.Find("shield")!.Get<BoxCollider2D>()!.Enabled },
    };

    [Theory]
    [MemberData(nameof(Deeds))]
    public void Characters_do_what_their_graph_says(string what, StateAction action, Func<Character, bool> isSo)
    {
        ParameterEffectManager.CreateObject();
        CharacterManager.CreateObject();
        var (chara, target) = (TestCharacter.Create(), TestCharacter.Create());
        new SceneObject("shield", chara.Transform).Add<BoxCollider2D>();
        target.Transform.Position = new Vector3(-5, 0, 0);
        chara.TargetController.SetTarget(target);
        Run(chara.Object, action);
        Assert.True(isSo(chara), what);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Who_has_waited_for_somebody_draws_a_skill_as_soon_as_he_comes()
    {
        CharacterManager.CreateObject();
        var target = new FsmLong { Name = "target" };
        var election = new SkillElection
        {
            TargetID = target, SelectIndex = Count, AttackSkills = [new AttackSkills { Id = 6, Percent = 100, IsNotSkill = true }],
        };
        var graph = Run(TestCharacter.Create().Object, [election], [target]).StateMachine;
        Frames(55);
        Assert.Equal(-1, graph.GetVariable("count")!.GetValue());
        ((FsmLong)graph.GetVariable("target")!).Value = 7;
        Frame();
        Assert.Equal(6, graph.GetVariable("count")!.GetValue());
    }

    [Fact]
    public void People_set_out_at_once_and_rest_where_they_arrive()
    {
        CharacterManager.CreateObject();
        var chara = TestCharacter.Create();
        chara.Transform.Position = Vector3.UnitY;       // the origin stands for no goal
        Run(chara.Object, new PatrolNPC { WaitRatio = 0 });
        Frame();
        var goal = chara.MoveSetPoint;
        Assert.NotEqual(Vector2.Zero, goal);
        chara.Transform.Position = new Vector3(goal, 0);
        Frames(40);
        Assert.Equal(Vector2.Zero, chara.MoveSetPoint);
        Frames(110);
        Assert.NotEqual(Vector2.Zero, chara.MoveSetPoint);
    }

    static bool IsIn(Character chara, CharacterStateType state) => chara.CurrentStateType == state;

    static FsmString Text(string value) => new() { Value = value };

    static VistrelBehaviour Run(StateAction action, params FsmVariable[] variables) => Run(new SceneObject("graph"), [action], variables);

    static VistrelBehaviour Run(StateAction first, StateAction second) => Run(new SceneObject("graph"), [first, second], []);

    static VistrelBehaviour Run(SceneObject owner, StateAction action) => Run(owner, [action], []);

    static VistrelBehaviour Run(SceneObject owner, StateAction[] actions, FsmVariable[] variables)
    {
        var runner = FsmUtility.AddBehaviour(owner, Graph(actions, variables));
        Frame();
        return runner;
    }

    static StateMachine Graph(StateAction[] actions, params FsmVariable[] variables) => new()
    {
        Name = "graph", Nodes = [new State { Name = "only", IsStartNode = true, Actions = [.. actions] }],
        Variables = [Result, Number, Count, .. variables],
    };
}

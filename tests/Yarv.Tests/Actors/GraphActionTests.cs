/*
 * Runs single actions of a graph and checks what they leave behind in its variables, in a
 * character or in the state. Run puts the actions into a machine with one state, attaches it to a
 * scene object and lets a frame pass, so that the state has been entered when the test looks.
 * MakeFighter and MakeGuard prepare characters for the rows that need one in a certain situation.
 * The static variables serve as declarations: a running graph holds its own, so the tests read
 * results through its StateMachine and not from the fields.
 */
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
    /// <summary>
    /// Graph lists Result, Number and Count in each machine, so rows can store to them without
    /// handing them over. Their values aren't shared between machines: one test sets count to 9 in
    /// one graph while it stays 8 in another.
    /// </summary>
    static readonly FsmString Result = new() { Name = "result" };
    static readonly FsmFloat Number = new() { Name = "number" };
    /// <summary>
    /// The start of 5 enters into results: AddInt makes it 7, SubtractionLimitNum takes it down to
    /// 0, and SettingExitTimeAction rests for 5 seconds.
    /// </summary>
    static readonly FsmInt Count = new() { Name = "count", Value = 5 };

    /// <summary>
    /// Flag and Actor are not among the variables that Graph adds by itself; a test whose rows use
    /// them has to hand them to Run.
    /// </summary>
    static readonly FsmBool Flag = new() { Name = "flag" };
    static readonly FsmBool Yes = new() { Value = true };
    static readonly FsmCharacter Actor = new() { Name = "actor" };

    static readonly Vector2 Home = new(3, 0);
    static readonly Color Red = new(1, 0, 0, 1);

    /// <summary>
    /// A row shows something only if its result differs from what the variables start with, such as
    /// 0 for number and 5 for count. PerSecond turns 50 into 50 * 0.02 = 1, and RangeInt leaves out
    /// its upper end, so that 3 to 4 can give nothing but 3.
    /// </summary>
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
        // Whichever variable holds the result will do. Equals on boxed values looks at the type as
        // well, so a float is expected as 1f and not as 1. The frames before this also show that
        // AddInt acts once: 7 stays 7.
        Assert.True(graph.Variables.Exists(variable => expected.Equals(variable.GetValue())), what);
    }

    /// <summary>In frames of a fiftieth of a second.</summary>
    [Fact]
    public void Time_passes_in_seconds()
    {
        // A tenth of a second is five frames of 0.02. Run has already let one pass, and the wait
        // still holds after five more; the next one ends it.
        var wait = new Vistrel.Actions.Wait { Time = new() { Value = 0.1f } };
        var state = (State)Run(wait, new SubtractionLimitNum { Variable = Count, Add = 10 }).ActiveNode!;
        Frames(5);
        Assert.False(state.Actions[0].IsFinished);
        Frame();
        Assert.True(state.Actions[0].IsFinished);
        // Long enough to take 10 from 5, which stops at 0 instead of going below it.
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
        // No frame passes between this and the check, so the reader follows the other graph's
        // variable at once. StopOnExit ends this with OnExit, and the later 9 doesn't arrive.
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
        // The bundle has to be open before the graphs run, as their shared variables are tied to
        // the global ones by name, provided that the kind is the same.
        Resources.Open(stream.ToArray());
        var (turn, flag) = (new FsmInt { Name = "turn", IsShared = true }, new FsmInt { Name = "flag", IsShared = true });
        var first = Run(new AddInt { Variable = turn, Add = new() { Value = 1 } }, turn, flag).StateMachine;
        var second = Run(new AddInt { Variable = turn, Add = new() { Value = 1 } }, turn).StateMachine;
        // The global turn starts at 1 and each graph adds 1. Both then read 3, even the first,
        // whose own addition came before the other's.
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
        // The override has to come in before the state starts: 20 + 1 = 21, while the graph's own
        // 5 would give 6 and a late override 20. The unknown name finds no variable and is passed
        // over.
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
        // The collider starts enabled, so the row for the shield shows it switched off. The row
        // for a wing, which the character lacks, checks that the shield is left alone and nothing
        // is logged.
        new SceneObject("shield", chara.Transform).Add<BoxCollider2D>();
        target.Transform.Position = new Vector3(-5, 0, 0);
        chara.TargetController.SetTarget(target);
        Run(chara.Object, action);
        Assert.True(isSo(chara), what);
        Assert.Empty(Logged);
    }

    /// <summary>Each row: what the character is after it, and wasn't before. It is attacking, faces right, and has its target 5 to the left.</summary>
    public static TheoryData<string, StateAction, Func<Character, bool>> Changes => new()
    {
        { "at rest, for its event", new StopSkillEventCharacter { Character = Actor }, chara => IsIn(chara, CharacterStateType.Idle) },
        {
            "in what its event asks for",
            new SetStateChangeForEvent { Character = Actor, State = CharacterStateType.Guard }, chara => IsIn(chara, CharacterStateType.Guard)
        },
        { "asked to end its attack", new SetActionFinish(), chara => chara.FinishFlg },
        { "on guard", new SetGuard { State = DefenseState.Guard, GuardTime = new() { Value = 2 } }, chara => chara.DefenseStateController.IsGurad },
        { "heavier", new SetGravityScale { Scale = 2 }, chara => chara.MoveController.GravityScale == 2 },
        { "floating", new SetGravityFlg(), chara => !chara.IsGravity },
        { "without an eye for the ground", new SetRayCastFlg(), chara => !chara.StageHitCheck.IsCheckRayCast },
        { "free of its wall", new WallHitClear(), chara => !chara.StageHitCheck.IsHitWall },
        { "on its way home, whatever comes", new SetReturnTerritoryFlg { Flg = true }, chara => chara.Controller!.IsReturnTerritoryFlg },
        { "fixed on its target", new SetHoldDirection { Hold = Yes }, chara => chara is { HoldDirection: true, IsLeft: true } },
        { "turned as its graph remembers", new DoragonIdleInit { LeftFlg = Yes }, chara => chara.IsLeft },
        { "sent home", new BackToSpawnPoint(), chara => chara.MoveSetPoint == Home },
        { "sent after its target", new TargetMoveGround(), chara => chara.MoveSetPoint.X == -5 },
    };

    [Theory]
    [MemberData(nameof(Changes))]
    public void Characters_become_what_their_graph_wants(string what, StateAction action, Func<Character, bool> isSo)
    {
        var chara = MakeFighter();
        // The row with WallHitClear needs a wall to be free of, since the next check demands that
        // no row holds before its action has run.
        chara.StageHitCheck.OnTouchOneWayArea();
        Assert.False(isSo(chara), $"{what} already");
        Run(chara.Object, [action], [Actor]);
        Assert.True(isSo(chara), what);
        Assert.Empty(Logged);
    }

    /// <summary>What each tells the graph about a character that faces its home, away from its target, with 40 of 100 hit points.</summary>
    public static TheoryData<string, StateAction, object> Notes => new()
    {
        { "its target is behind it", new TargetCheckDir { CheckTargetDir = Flag }, true },
        { "its home is before it", new CheckSpawnPoint { CheckLeft = Flag }, true },
        { "how far its target is", new TargetSetDir { CheckDir = Number }, 5f },
        { "it has left its territory", new WalkingCheck { WalkingTime = Number }, 0f },
        { "the first share that it has fallen past", new HpCheckData { HpNum = Points(80), SelectIndex = Count, CheckData = [Below(30), Below(50), Below(70)] }, 50 },
        {
            "the last share that it is below",
            new HpCheckData { HpNum = Points(45), SelectIndex = Count, CheckData = [Below(50, true), Below(70, true), Below(30, true)] }, 70
        },
        { "nothing, as it wasn't hurt", new HpCheckData { HpNum = Points(40), SelectIndex = Count, CheckData = [Below(50, true)] }, -1 },
    };

    [Theory]
    [MemberData(nameof(Notes))]
    public void Graphs_learn_about_their_character(string what, StateAction action, object expected)
    {
        var chara = MakeFighter();
        // The territory lies around Home, and the character at the origin is outside of it, which
        // makes WalkingCheck report 0.
        chara.SetTerritory(Home, Vector2.One);
        // HpNum holds the hit points from before. From 80 to 40 the character falls past 70 and 50
        // but not 30, and the first of these in the list is 50. With Always it is enough to be
        // below: at 40 both 50 and 70 match, and the last one wins. From 40 to 40 nothing is lost,
        // which gives -1.
        chara.Hp = 40;
        // Differs from the 0 that WalkingCheck has to write, as its row would otherwise pass
        // without it. Setting the field back after the run doesn't reach the graph's own variable.
        Number.Value = 9;
        var graph = Run(chara.Object, [action], [Flag]).StateMachine;
        Number.Value = 0;
        Assert.True(graph.Variables.Exists(variable => expected.Equals(variable.GetValue())), what);
    }

    /// <summary>Seconds for which each holds its state. The graph's count is 5, and the character has lost more than half.</summary>
    public static TheoryData<StateAction, double> Rests => new()
    {
        { new ExitTimeAction { Variables = Count, Time = 1 }, 1 },
        { new RandomExitTimeAction { Variables = Count, Min = 2, Max = 2 }, 2 },
        { new RandomExitTimeActionTrigger { Variables = Count, Min = 2, Max = 2, CheckFlg = Yes }, 1 },
        { new SettingExitTimeAction { Variables = Count }, 5 },
        { new SettingExitTimeAction { Variables = Count, Boosts = [new() { Per = 50, Pow = 5 }, new() { Per = 30, Pow = 9 }] }, 1 },
        { new SettingExitFloatTimeAction { Variables = Points(150) }, 1 },
    };

    [Theory]
    [MemberData(nameof(Rests))]
    public void Characters_rest_as_long_as_their_graph_says(StateAction rest, double seconds)
    {
        var chara = MakeFighter();
        // Of the two boosts, the one at 50 per cent applies and the one at 30 doesn't yet: 5
        // seconds divided by its Pow of 5 make 1.
        chara.Hp = 40;
        var state = (State)Run(chara.Object, [rest], []).ActiveNode!;
        // Leaves a margin on both sides: for 1 second the state must still hold after 46 frames,
        // the one in Run included, and be free to end after 56.
        Frames((int)(seconds * 50) - 5);
        Assert.False(state.OnSetReturn());
        Frames(10);
        Assert.True(state.OnSetReturn());
    }

    /// <summary>Whether the event goes on by itself behind each.</summary>
    public static TheoryData<EventStateAction, bool> Steps => new()
    {
        { new SetCharaFace { Character = Actor }, true },
        { new SetStateChangeForEvent { Character = Actor, State = CharacterStateType.Guard }, false },
        { new StopSkillEventCharacter { Character = Actor }, false },
    };

    [Theory]
    [MemberData(nameof(Steps))]
    public void Some_steps_of_events_wait_for_others_to_lead_on(EventStateAction step, bool ends)
    {
        var state = (State)Run(MakeFighter().Object, [step], [Actor]).ActiveNode!;
        // Gives an action ample time to finish, so that one which still hasn't is waiting for
        // something else to lead the event on.
        Frames(10);
        Assert.Equal(ends, state.Actions[0].IsFinished);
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
        // More than a second goes by without a target, and nothing is drawn. Once the graph's
        // variable has one, the draw comes in the very next frame; with a single skill of 100 per
        // cent it can only be 6.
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
        // Put at its goal by hand, the character has arrived. It has no goal after 40 frames, and
        // a new one by the time 110 more have passed, 3 seconds in all.
        chara.Transform.Position = new Vector3(goal, 0);
        Frames(40);
        Assert.Equal(Vector2.Zero, chara.MoveSetPoint);
        Frames(110);
        Assert.NotEqual(Vector2.Zero, chara.MoveSetPoint);
    }

    /// <summary>Where each goes from the middle of its territory, which reaches 2 to each side and 1 up and down. It faces right and never rests.</summary>
    public static TheoryData<string, Patrol, Vector2> Rounds => new()
    {
        { "on", new Patrol(), new(2, 0) },
        { "back", new Patrol { FlipRatio = 100 }, new(-2, 0) },
        { "up to its home's height", new PatrolAround(), new(2, 1) },
        { "after its time", new TargetMove(), new(5, 0) },
        { "on, as it may", new PatrolFlg { MoveCheck = new() { Value = true } }, new(2, 0) },
        { "nowhere, as it may not", new PatrolFlg(), Vector2.Zero },
    };

    [Theory]
    [MemberData(nameof(Rounds))]
    public void Guards_go_their_rounds(string what, Patrol patrol, Vector2 goal)
    {
        // The territory is 4 wide, so its edge is 2 from the middle: a plain Patrol goes to (2,
        // 0), and one that flips to (-2, 0). PatrolAround takes its height of 1 from the home at
        // (0, 1).
        var chara = MakeGuard(patrol, Vector2.Zero, OwnerType.Myself);
        Assert.True(chara.MoveSetPoint == goal, $"{what}: {chara.MoveSetPoint}");
    }

    /// <summary>
    /// From 9, outside of the territory, a guard that is owned here heads for its home at (0, 1).
    /// With another owner the goal stays zero, whether the guard is inside or outside.
    /// </summary>
    [Theory]
    [InlineData(OwnerType.Myself, 9, 0, 1)]     // home, from outside
    [InlineData(OwnerType.Others, 9, 0, 0)]
    [InlineData(OwnerType.Others, 0, 0, 0)]
    public void Guards_return_to_their_territory_by_the_word_of_their_owner(OwnerType owner, float from, float x, float y) =>
        Assert.Equal(new Vector2(x, y), MakeGuard(new Patrol(), new Vector2(from, 0), owner).MoveSetPoint);

    [Fact]
    public void A_wall_turns_a_guard_round_once()
    {
        var chara = MakeGuard(new Patrol(), Vector2.Zero, OwnerType.Myself);
        // The touch turns the goal from 2 to -2 by the next frame. The guard is then made to face
        // left by hand, and the goal must stay: another turn would send it back towards the wall.
        chara.StageHitCheck.OnTouchOneWayArea();
        Frame();
        Assert.Equal(new Vector2(-2, 0), chara.MoveSetPoint);
        chara.IsLeft = true;
        Frames(5);
        Assert.Equal(new Vector2(-2, 0), chara.MoveSetPoint);
    }

    /// <summary>Its home is above the middle of its territory.</summary>
    static TestCharacter MakeGuard(Patrol patrol, Vector2 place, OwnerType owner)
    {
        CharacterManager.CreateObject();
        var chara = TestCharacter.Create();
        chara.AddController<BattleAIController>().NowOwnerType = owner;
        chara.SetTerritory(Vector2.Zero, new Vector2(4, 2));
        chara.RespawnPosition = Vector2.UnitY;
        chara.Transform.Position = new Vector3(place, 0);
        (patrol.WaitRatio, patrol.FlipRatio, patrol.DurationMin, patrol.DurationMax) = (0, patrol.FlipRatio == 100 ? 100 : 0, 0, 0);
        Run(chara.Object, patrol);
        Frames(2);
        return chara;
    }

    /// <summary>In the midst of an attack.</summary>
    static TestCharacter MakeFighter()
    {
        ParameterEffectManager.CreateObject();
        CharacterManager.CreateObject();
        EventManager.CreateObject();
        var (chara, target) = (TestCharacter.Create(), TestCharacter.Create());
        target.Transform.Position = new Vector3(-5, 0, 0);
        chara.TargetController.SetTarget(target);
        chara.RespawnPosition = Home;
        // The rows that expect rest, guard or the end of an attack need a state to leave; in Idle
        // the first of them would hold already.
        chara.SetState(CharacterStateType.SkillAttack);
        Actor.Value = chara;
        return chara;
    }

    static FsmInt Points(int value) => new() { Value = value };

    /// <summary>
    /// Id and percent are the same, so the index that HpCheckData stores can be read as the share
    /// that it chose.
    /// </summary>
    static CheckHpData Below(int percent, bool always = false) => new() { Id = percent, Percent = percent, Always = always };

    static bool IsIn(Character chara, CharacterStateType state) => chara.CurrentStateType == state;

    static FsmString Text(string value) => new() { Value = value };

    static VistrelBehaviour Run(StateAction action, params FsmVariable[] variables) => Run(new SceneObject("graph"), [action], variables);

    static VistrelBehaviour Run(StateAction first, StateAction second) => Run(new SceneObject("graph"), [first, second], []);

    static VistrelBehaviour Run(SceneObject owner, StateAction action) => Run(owner, [action], []);

    /// <summary>
    /// The other overloads come down to this one. The frame that it lets pass starts the state, so
    /// ActiveNode and the first results are there for the caller; tests that count frames have to
    /// add it.
    /// </summary>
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

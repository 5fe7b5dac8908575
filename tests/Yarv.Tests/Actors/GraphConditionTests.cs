/*
 * Checks conditions by putting them on a way from a node "rest" to another node and seeing whether
 * the way opens. Run builds a two-node graph on an object of its own and enters it with one frame;
 * the tests then let frames pass and compare the name of the active node. Conditions that look at
 * a character get a graph on that character, which is stepped by hand. Blows are handed straight
 * to the transition, without a frame. xUnit makes a new instance of the class for each case, so
 * the shared node "rest" begins without ways every time.
 */
using System.Numerics;
using Vistrel;
using Vistrel.Actions;
using Vistrel.Conditions;
using Vistrel.Conditions.YarvCharacter;
using Yarv.WebAPI.Model;
using static Vistrel.Conditions.DamageHitCounter;

namespace Yarv.Tests;

/// <summary>When the conditions of a graph let it go on.</summary>
public sealed class GraphConditionTests : EngineTest
{
    /// <summary>
    /// Run adds a way to this node, so a second call within one test would leave the first way in
    /// place, ahead of the new one.
    /// </summary>
    readonly State rest = new() { Name = "rest", IsStartNode = true };

    /// <summary>
    /// The bool tells whether the way opens. The rows of Between pin both edges of a range that
    /// includes 3 and excludes 7: 6 passes, 7 does not. An Expected that is left at false turns the
    /// answer round: "papier" does contain "pie", so that row stays closed. The conditions without
    /// an operand show what counts when nothing is set, such as an object that is null.
    /// </summary>
    public static TheoryData<Condition, bool> Comparisons => new()
    {
        { new CompareFloat { Variable = new() { Value = 2 }, Comparer = FloatComparer.Greater, Value = new() { Value = 1.5f } }, true },
        { Between(3), true },
        { Between(6), true },
        { Between(7), false },
        { new ContainsString { First = Text("papier"), Second = Text("pie") }, true },
        { new ContainsString { First = Text("papier"), Second = Text("pie"), Expected = new() }, false },
        { new IsStringEqual { First = Text("a"), Second = Text("A") }, false },
        { new IsStringNullOrEmpty { Variable = Text("") }, true },
        { new IsStringStartWith { Variable = Text("papier"), StartWith = Text("pa") }, true },
        { new IsStringEndWith { Variable = Text("papier"), EndsWith = Text("pa") }, false },
        { new IsObjectNull(), true },
        { new IsCharacterNull { Expected = new() }, false },
        { new CompareObject(), true },
        { new CheckEquipWeapon(), false },                  // nobody holds nothing
        { new CheckCompletedCapsuleCount(), false },        // nobody plays yet
        { new WaitForPlayBattleScene(), false },
        { new IsDevelop(), false },
        { new IsEditor(), false },
    };

    [Theory]
    [MemberData(nameof(Comparisons))]
    public void Comparisons_open_the_way_or_not(Condition condition, bool isOpen)
    {
        // Run has already used one frame to enter "rest"; the two that follow give the way time to
        // be taken. A closed way leaves the graph in "rest".
        var mind = Run(condition);
        Frames(2);
        Assert.Equal(isOpen ? "next" : "rest", mind.ActiveNode!.Name);
    }

    /// <summary>
    /// Each row: which of the two ways is open for a character that stands guarding on the ground, faces right, and has its target above it to
    /// the left. The way behind "not" asks for the opposite.
    /// </summary>
    public static TheoryData<Condition, Condition?> Looks => new()
    {
        { new IsCheckTargetDir { TargetDir = TargetDir.Back }, new IsCheckTargetDir { TargetDir = TargetDir.Front } },
        { new IsTargetGround { CheckGround = true }, new IsTargetGround() },
        { new CheckTargetHeight { CheckPos = CheckTargetHeight.Checker.Height }, new CheckTargetHeight { CheckPos = CheckTargetHeight.Checker.Low } },
        { new IsCharacterGround { CheckNull = Yes }, new IsCharacterGround() },
        { new IsCharacterHitWall(), new IsCharacterHitWall { IsOneHit = Yes } },
        { new IsCheckOwnerState { States = [CharacterStateType.Guard] }, new IsCheckOwnerState { States = [CharacterStateType.Guard], Agreement = false } },
        { new IsIdle(), new IsIdle { Expected = Yes } },
        { new CheckLockParams { LockTypes = [LockType.Skill] }, new CheckLockParams { LockTypes = [LockType.Move] } },
        { new IsCheckTerritoryFrontward(), null },
        { new IsNullCharacter { Expected = Yes }, new IsNullCharacter() },
        { new CheckSpecialAttack { CheckState = AttackState.Dps, AttackId = new() { Value = 1 } }, new CheckSpecialAttack { CheckState = AttackState.All, AttackId = new() { Value = 1 } } },
        { new LoopCntCheck { LoopCheckCnt = new() { Value = 1 } }, new LoopCntCheck { LoopCheckCnt = new() { Value = 2 } } },
        { new NoHitWall { HitFrameCount = new() { Value = 0.2f } }, new NoHitWall { HitFrameCount = new() { Value = 0.08f } } },
    };

    /// <summary>
    /// Both ways are tried on one character, so a condition that is open whatever it sees fails at
    /// its opposite. The null stands for a row that has no opposite to try.
    /// </summary>
    [Theory]
    [MemberData(nameof(Looks))]
    public void Graphs_look_at_their_character(Condition isSo, Condition? not)
    {
        ParameterEffectManager.CreateObject();
        CharacterManager.CreateObject();
        var (chara, target) = (TestCharacter.Create(), TestCharacter.Create());
        // The character itself stays at the origin, so the target is 5 to the left and 2 higher:
        // behind a character that faces right.
        target.Transform.Position = new Vector3(-5, 2, 0);
        target.IsGround = true;
        chara.TargetController.SetTarget(target);
        // The territory is placed at x = 3, on the side the character faces, which the row with
        // IsCheckTerritoryFrontward relies on.
        chara.SetTerritory(new Vector2(3, 0), Vector2.One);
        chara.SetState(CharacterStateType.Guard);
        // Skill is the one lock that is set here, so the row that asks for LockType.Skill opens
        // and the one that asks for LockType.Move does not.
        chara.StateParam.Locks.ForbiddenSkill = true;
        chara.IsGround = true;

        Assert.Equal("next", Reach(isSo));
        if (not is not null)
            Assert.Equal("rest", Reach(not));

        // The graph sits on the character's own object, because the conditions judge the character
        // they run on. The second call adds another behaviour to the same object, with nodes of
        // its own.
        string Reach(Condition condition)
        {
            var way = new Transition { ToNode = new State { Name = "next" }, Conditions = [condition] };
            var start = new State { Name = "rest", IsStartNode = true, Transitions = [way] };
            var mind = FsmUtility.AddBehaviour(chara.Object, new StateMachine { Name = "mind", Nodes = [start, way.ToNode] });
            // Steps are made by hand instead of by frames, so the world does not move on between
            // the setup above and the answer. Keep the number at four: rows with a count or a time
            // in them, such as LoopCntCheck and NoHitWall, may come out differently with another.
            for (var i = 0; i < 4; i++)
                mind.Step();
            return mind.ActiveNode!.Name;
        }
    }

    /// <summary>In frames of a fiftieth of a second, the first of which enters the state.</summary>
    [Fact]
    public void Seconds_are_counted_down_only_while_they_are_asked_for()
    {
        var (left, gate) = (new FsmInt { Name = "left", Value = 2 }, new FsmBool { Name = "gate" });
        var isOpen = new CompareBool { Variable = gate, Expected = new() { Value = true } };
        // The order of the conditions matters. While the gate is shut the first one fails, and the
        // second must not be asked, or it would use up its seconds.
        var mind = Run([isOpen, new ExitWaitTime { Variables = left }], left, gate);
        Frames(200);
        // 200 frames are 4 seconds, twice what is needed, and still nothing is gone. The value is
        // read through the runner, because a runner has variables of its own and the object made
        // above does not show its progress.
        Assert.Equal(2, mind.StateMachine.GetVariable("left")!.GetValue());
        mind.StateMachine.SetVariable("gate", true);
        Frames(60);
        // 60 frames are 1.2 seconds, so 0.8 are left. The variable holds whole seconds and already
        // shows 0 although the way is still shut; 0 in it does not mean that the time is up.
        Assert.Equal(("rest", 0), (mind.ActiveNode!.Name, mind.StateMachine.GetVariable("left")!.GetValue()));
        // 60 and 42 frames make 2.04 seconds, just past the 2 that were asked for.
        Frames(42);
        Assert.Equal("next", mind.ActiveNode!.Name);
    }

    [Theory]
    [InlineData(true, "next")]
    [InlineData(false, "rest")]
    public void A_wait_may_go_on_where_it_was_left(bool remember, string reached)
    {
        var mind = Run(new ExitTime { Time = new() { Value = 1 }, Remember = new() { Value = remember } });
        // 40 frames are 0.8 of the 1 second. The 10 frames after the return add 0.2, which is
        // enough only if the first part was kept; counted afresh, 0.8 would still be missing.
        Frames(40);
        mind.SetNode("next");
        Frames(5);
        mind.SetNode("rest");
        Frames(10);
        Assert.Equal(reached, mind.ActiveNode!.Name);
    }

    /// <summary>A skipped event lets its actions finish again and again.</summary>
    [Fact]
    public void A_state_is_over_when_each_of_its_actions_has_finished()
    {
        // The third step is switched off and is never finished below, so the graph can go on only
        // if disabled actions are not waited for.
        rest.Actions.AddRange([new Step(), new Step(), new Step { Enabled = false }]);
        var mind = Run(new CheckEndActions());
        // Taken from the active node of the runner, since those are the steps that run there and
        // whose end the condition looks for.
        var (first, second) = ((Step)((State)mind.ActiveNode!).Actions[0], (Step)((State)mind.ActiveNode).Actions[1]);
        mind.SetNode("next");
        mind.SetNode("rest");                               // it was left too early, and begins again
        Frame();
        // Finished twice on purpose. If ends were merely counted, two of them would stand for both
        // steps and the graph would go on too early.
        first.Finish();
        first.Finish();
        Frame();
        Assert.Equal("rest", mind.ActiveNode!.Name);
        second.Finish();
        Frame();
        Assert.Equal("next", mind.ActiveNode!.Name);
    }

    /// <summary>The monster looks to the right, and the blow comes from there.</summary>
    public static TheoryData<string, DamageHitCounter, bool> Blows => new()
    {
        { "any", new(), true },
        { "from the front", new() { MyDirection = Direction.Front }, true },
        { "from behind", new() { MyDirection = Direction.Back }, false },
        { "while it rests", new() { States = [CharacterStateType.Idle] }, true },
        { "unless it rests", new() { States = [CharacterStateType.Idle], IsNotEqual = true }, false },
        { "with a sword", new() { Weapons = [WeaponType.Sword, WeaponType.Rod] }, true },
        { "with a bow", new() { Weapons = [WeaponType.Bow] }, false },
        { "of fire", new() { Elements = [ElementType.Fire] }, true },
        { "of water", new() { Elements = [ElementType.Water] }, false },
    };

    /// <summary>
    /// A counter without demands answers any of these blows. A list is met by one match: the sword
    /// is found among sword and rod. IsNotEqual turns the demand on the state round, so the same
    /// resting monster no longer answers.
    /// </summary>
    [Theory]
    [MemberData(nameof(Blows))]
    public void Blows_are_answered_if_they_count(string what, DamageHitCounter counter, bool isAnswered)
    {
        ParameterEffectManager.CreateObject();
        CharacterManager.CreateObject();
        var (monster, attacker) = (TestCharacter.Create(), TestCharacter.Create());
        // The monster stays at the origin and looks to the right, so an attacker at x = 5 is in
        // front of it.
        attacker.Transform.Position = new Vector3(5, 0, 0);
        monster.CurrentStatus.ResWeapons.SetValue(WeaponType.Sword, 100);
        // Set on the counter of each row, so that an answered blow leaves a trace on the monster:
        // the guard that the last line looks at.
        counter.Defense = DefenseState.Guard;
        var reactions = new State { Name = "reactions", Transitions = [new Transition { ToNode = rest, Conditions = [counter] }] };
        var mind = FsmUtility.AddBehaviour(monster.Object, new StateMachine { Name = "mind", Nodes = [rest, reactions] });
        var blow = new DamageData(10, attacker, false, false, ElementType.Fire, 0) { WeaponType = WeaponType.Sword };

        // The way is fetched from the runner, not from the node built above, so that its counter
        // is the one that belongs to this monster.
        var way = mind.StateMachine.GetNode("reactions")!.Transitions[0];
        mind.SetNode("reactions");
        // Validate is called directly, with Idle as the state of the monster and the blow as its
        // cause. The rows that name a state are judged by that argument.
        Assert.True(way.Validate(CharacterStateType.Idle, blow) == isAnswered, what);
        // A refused blow must not raise the guard either, so the effect is compared in both cases.
        Assert.Equal(isAnswered, monster.DefenseStateController.IsGurad);
    }

    /// <summary>
    /// A new object at each use, so no two conditions share a variable.
    /// </summary>
    static FsmBool Yes => new() { Value = true };

    static FsmString Text(string value) => new() { Value = value };

    /// <summary>From 3 to 6.</summary>
    static CompareIntDistance Between(int value) => new()
    {
        Variable = new() { Value = value }, Comparer1 = FloatComparer.GreaterOrEqual, Value1 = new() { Value = 3 },
        Comparer2 = FloatComparer.Less, Value2 = new() { Value = 7 },
    };

    VistrelBehaviour Run(Condition condition) => Run([condition]);

    /// <summary>
    /// The way opens when the conditions hold together. Variables have to be handed in here to be
    /// found by name later, as they must be in the graph before the behaviour is made. The frame at
    /// the end enters "rest", so callers count their own frames from there.
    /// </summary>
    VistrelBehaviour Run(Condition[] conditions, params FsmVariable[] variables)
    {
        var next = new State { Name = "next" };
        rest.Transitions.Add(new Transition { ToNode = next, Conditions = [.. conditions] });
        var graph = new StateMachine { Name = "mind", Nodes = [rest, next], Variables = [.. variables] };
        var mind = FsmUtility.AddBehaviour(new SceneObject("mind"), graph);
        Frame();
        return mind;
    }

    /// <summary>Waits to be told.</summary>
    sealed class Step : EventStateAction;
}

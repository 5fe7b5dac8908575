/*
 * Tests how a Golem and its GolemArms, which are spawned apart from it, work together. The
 * constructor builds the golem with seven places and a stopper for its anger. Golem.Setup comes
 * first in each test and MakeArm after it; an arm finds its boss by the common Kind and its place
 * by its birth place. The tests then drive charge, death and anger by calling methods of the golem
 * and its arms, and two of them attach a small graph through Think as the golem's mind.
 */
using System;
using System.Linq;
using System.Numerics;
using Vistrel;
using Vistrel.Actions;
using Vistrel.Actions.YarvCharacter;
using Yarv.WebAPI.Model;
using Enemy = Yarv.Proto.Game2room.Enemy;

namespace Yarv.Tests;

/// <summary>A golem and its arms, which come, hang on its body, go out, die and come again.</summary>
public sealed class GolemTests : MonsterTest
{
    const int Kind = 1;

    readonly Golem golem;

    public GolemTests()
    {
        MMO.MmoManager.CreateObject();
        // Within the lambda, golem is the component on the template and hides the field, which
        // stays unset until Make returns the instance.
        golem = Make<Golem>(0, static golem =>
        {
            golem.ArmSkins = [new(), new(), new(), new()];
            golem.EyeSkins = [new(), new()];
            golem.PartsBreakList = [.. Enumerable.Range(0, 7).Select(slot =>
            {
                var place = new SceneObject($"place{slot}", golem.Transform);
                return new MonsterPartsData { PartsId = slot, ParentObject = place, CollisionObject = [place.Add<BoxCollider2D>()] };
            })];
            var anger = new MonsterlifeStopper { LifePer = 50 };
            anger.AfterAction.Bind(golem.AngryChangeAction);
            golem.LifeStopper = [anger];
        });
        golem.SpawnModel = new Enemy { EnemyId = Kind };
    }

    [Fact]
    public void Blows_on_an_arm_are_the_arms_until_it_is_pulled_in()
    {
        golem.Setup();
        var arm = MakeArm(0);
        Assert.Equal(golem, arm.ParentBossMonster);
        Assert.True(golem.PartsBreakList[0].PartsObject!.IsVisible);

        // During the charge the golem's own collider at that place is on, and the arm is neither
        // seen nor active; FinishChargeState swaps them back.
        golem.SetUpChargeState();
        Assert.True(golem.PartsBreakList[0].CollisionObject[0].Enabled);
        Assert.False(arm.IsVisible || arm.IsActiveParts);

        golem.FinishChargeState();
        Assert.False(golem.PartsBreakList[0].CollisionObject[0].Enabled);
        Assert.True(arm.IsVisible && arm.IsActiveParts);
    }

    [Fact]
    public void An_arm_that_dies_leaves_its_place_to_the_next()
    {
        golem.Setup();
        var (right, left) = (MakeArm(0), MakeArm(1));
        golem.OnUpdate();
        Assert.True(golem.CheckLiveUnderTwinArms());

        right.OnUpdate();                   // finds out that its boss is a golem
        right.SyncDeath();
        Assert.Equal(CharacterStateType.Damaged, golem.CurrentStateType);
        // Only the dead arm's place is emptied. A new arm with birth place 0 then fills it, which
        // makes the lower pair complete again.
        Assert.Null(golem.PartsBreakList[0].PartsObject);
        Assert.Equal(left, golem.PartsBreakList[1].PartsObject);

        Assert.Equal(golem, MakeArm(0).ParentBossMonster);
        Assert.True(golem.CheckLiveUnderTwinArms());
    }

    [Fact]
    public void The_upper_arms_wait_for_its_anger_and_the_next_life_is_calm()
    {
        golem.Setup();
        var (lower, upper) = (MakeArm(0), MakeArm(2));
        Assert.True(lower.IsVisible);
        Assert.False(upper.IsVisible);

        // Reaches the 50 per cent of the stopper, so that OnUpdate makes the golem angry; the
        // upper arm is looked at after FinishChargeState.
        golem.Hp = 50;
        golem.OnUpdate();
        golem.FinishChargeState();
        Assert.True(golem.AngryMode && upper.IsVisible);

        // Begins another life of the same object, so neither anger nor an open core may be carried
        // over.
        golem.Setup();
        Assert.False(golem.AngryMode || golem.CoreOpenMode || golem.IsTargetable);
        golem.VisibleCoreObject(true);
        Assert.True(golem.IsTargetable);
    }

    /// <summary>The targets of the right and the left arm: where they are.</summary>
    [Theory]
    [InlineData(OwnerType.Myself, 9f, 4f, "left")]
    [InlineData(OwnerType.Myself, -2f, 4f, "right")]
    [InlineData(OwnerType.Myself, 9f, null, "right")]
    [InlineData(OwnerType.Others, 9f, 4f, "")]
    public void Its_mind_sends_the_arm_that_is_nearest_to_its_target(OwnerType owner, float? right, float? left, string sent)
    {
        const int attack = 3;
        golem.Setup();
        golem.MyAIController!.NowOwnerType = owner;
        var arms = new[] { MakeArm(0), MakeArm(1) };
        // Distance decides: 9 against 4 sends the left arm, 2 against 4 the right one. An arm
        // without a target drops out, so the right one goes even with its target 9 away.
        foreach (var (arm, place) in arms.Zip([right, left]))
        {
            arm.PartsCompleteSetup();
            if (place is not { } x)
                continue;
            var target = TestCharacter.Create();
            target.Transform.Position = new Vector3(x, 0, 0);
            arm.TargetController.SetTarget(target);
        }

        Think(new SendArmAttack { AttackId = attack });
        // If both arms were sent, this would read "right left", so it also checks that no more
        // than one goes.
        Assert.Equal(sent, string.Join(' ', new[] { "right", "left" }.Where((_, i) => arms[i].StateParam.SkillId == attack)));
    }

    [Fact]
    public void Its_mind_closes_the_core_once_it_is_angry_and_learns_if_it_was_before()
    {
        var (anger, wasAngry) = (new FsmInt { Name = "anger" }, new FsmBool { Name = "wasAngry" });
        golem.Setup();
        var mind = Think(new SetHpDecreaseAction { SetInt = anger, SetBool = wasAngry }, anger, wasAngry);
        // Opened by hand, so that there is something to close; the next step must leave it open,
        // as the golem isn't angry yet.
        golem.VisibleCoreObject(true);
        mind.Step();
        Assert.Equal((-1, false, true), (Get("anger"), Get("wasAngry"), golem.CoreOpenMode));

        golem.Hp = 50;
        golem.OnUpdate();
        mind.Step();
        Assert.Equal((0, false, false), (Get("anger"), Get("wasAngry"), golem.CoreOpenMode));

        golem.MemoryHp = 0;                 // somebody who has just come knows nothing of it
        mind.Step();
        Assert.Equal(true, Get("wasAngry"));

        // Asks the running machine, as the variables made above need not be the objects that it
        // writes to.
        object? Get(string name) => mind.StateMachine.GetVariable(name)!.GetValue();
    }

    VistrelBehaviour Think(StateAction action, params FsmVariable[] variables)
    {
        var state = new State { Name = "only", IsStartNode = true, Actions = [action] };
        var mind = FsmUtility.AddBehaviour(golem.Object, new StateMachine { Nodes = [state], Variables = [.. variables] });
        mind.Step();
        return mind;
    }

    static GolemArm MakeArm(int place)
    {
        var arm = Make<GolemArm>(place, static arm => arm.Add<BoxCollider2D>());
        arm.SpawnModel = new Enemy { ParentId = Kind };
        arm.Setup();
        return arm;
    }

    static T Make<T>(int place, Action<T> fill) where T : Monster, new()
    {
        // The fields are filled before Instantiate, so that the instance takes them over from the
        // template.
        var template = SceneObject.Template(typeof(T).Name);
        fill(template.Add<T>());
        return Enlist(EngineObject.Instantiate(template).Get<T>()!, new() { BirthPlace = place });
    }
}

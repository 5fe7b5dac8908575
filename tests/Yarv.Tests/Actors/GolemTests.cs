using System;
using System.Linq;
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

        golem.Hp = 50;
        golem.OnUpdate();
        golem.FinishChargeState();
        Assert.True(golem.AngryMode && upper.IsVisible);

        golem.Setup();
        Assert.False(golem.AngryMode || golem.CoreOpenMode || golem.IsTargetable);
        golem.VisibleCoreObject(true);
        Assert.True(golem.IsTargetable);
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
        var template = SceneObject.Template(typeof(T).Name);
        fill(template.Add<T>());
        return Enlist(EngineObject.Instantiate(template).Get<T>()!, new() { BirthPlace = place });
    }
}

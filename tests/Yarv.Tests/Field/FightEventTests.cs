/*
 * Checks when an EventBattleData trigger starts its scene: at a share of the enemy's or the
 * player's hit points, or after some seconds. The constructor stores the scene and sets up both
 * fighters; the test places the trigger, changes the hit points and drives frames through Wait.
 * Each case then ends the event and waits again, since a trigger must not start its scene twice.
 */
using Vistrel.Actions.YarvEvent;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>Events that wait for a moment of a fight: between the player, with 100 hit points, and an enemy with as many.</summary>
public sealed class FightEventTests : EventTest
{
    const int Scene = 1, Foe = 7;

    readonly TestCharacter enemy;

    public FightEventTests()
    {
        // The long wait keeps the scene playing while Wait runs its frames, so its id can still be
        // read afterwards.
        Store(Scene, [], new WaitAction { Time = new() { Value = 100 } });
        enemy = TestCharacter.Create();
        enemy.SetMasterEnemy(new MasterEnemy { Id = Foe });
        CharacterManager.I.SetTeamId(TeamID.Enemy, enemy);
        Player.BaseStatus.BaseParams.SetValue(BaseParamType.Hp, 100);
        Player.CalcStatus();
    }

    /// <param name="seconds">After which it may play by itself; 0 for never.</param>
    [Theory]
    [InlineData(Foe, 50, 0, 0, 100, 51, false)]
    [InlineData(Foe, 50, 0, 0, 100, 50, true)]
    [InlineData(0, 50, 0, 0, 100, 10, false)]           // nobody is meant
    [InlineData(0, 0, 30, 0, 31, 100, false)]
    [InlineData(0, 0, 30, 0, 30, 100, true)]
    [InlineData(0, 0, 0, 5, 100, 100, false)]
    [InlineData(0, 0, 0, 0.1f, 100, 100, true)]
    public void It_plays_at_its_moment_and_once(int foe, float enemyShare, float playerShare, float seconds, int playerHp, int enemyHp, bool plays)
    {
        var trigger = new SceneObject("trigger").Add<EventBattleData>();
        trigger.SetupSaveData(new PlacementSaveData { IntParams = [0, Scene, foe, 0], FloatParams = [enemyShare, playerShare, seconds] });
        // One update at full health comes first, so that a start further down can only come from
        // the new hit points or from time.
        trigger.OnUpdate();
        Assert.False(Events.IsPlayingVistrelEvent);
        (Player.Hp, enemy.Hp) = (playerHp, enemyHp);
        Wait();
        Assert.Equal(plays ? Scene : 0, Events.PlayingEventId);

        Events.EndEvent(true);
        Wait();
        Assert.False(Events.IsPlayingVistrelEvent);

        void Wait()
        {
            for (var frame = 0; frame < 10; frame++)
            {
                Frame();
                trigger.OnUpdate();
            }
        }
    }
}

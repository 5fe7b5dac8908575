/*
 * Plays the frames of a fight to check when the battle music is asked for and let go. Aim keeps
 * the played character's target on the enemy, while the test changes who is played, then takes the
 * enemy away, and lets enough frames pass for the music to react.
 */
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class BattleMusicTests : PlayerTest
{
    static readonly Vector2 Place = new(200, 400);

    static bool IsBattleMusicWanted => SoundManager.I.IsRequestingBGM(SoundManager.BATTLE_BGM_PRIORITY);

    [Fact]
    public void It_ends_after_the_fight_though_another_of_the_party_has_won_it()
    {
        Frame();
        new SceneObject("battle") { Active = false }.Add<BattleSceneManager>();
        var aim = new SceneObject("aim").Add<Aim>();
        aim.Enemy = TestCharacter.Create();
        aim.Enemy.SetMasterEnemy(new MasterEnemy { MusicFile = "BGM_boss" });
        Play(Player);
        Frames(2);
        Input.Press(0, Place);
        Frame();
        Input.Release(0, Place);
        Frames(2);
        Assert.True(IsBattleMusicWanted);

        Play(CreateCharacter());
        Player.Object.Active = false;
        Frames(300);
        // The fighter who began is gone, but the new one still aims at the enemy, so the music
        // must go on.
        Assert.True(IsBattleMusicWanted);

        aim.Enemy = null;
        Frames(300);
        Assert.False(IsBattleMusicWanted);
    }

    /// <summary>
    /// The human needs a UserController, or the cast fails.
    /// </summary>
    static void Play(Human human)
    {
        UserManager.I.MyUser.MainChara = human;
        ((UserController)human.Controller!).AddDabpadEvents();
    }

    /// <summary>Whoever plays aims at the enemy, however far away it is.</summary>
    [UpdateOrder(UpdateOrders.MyUser)]
    sealed class Aim : Component
    {
        public Character? Enemy { get; set; }

        protected override void OnLateFrame() => UserManager.I.MyUser.MainChara.TargetController.SetTarget(Enemy);
    }
}

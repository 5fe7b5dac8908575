using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A pupil before a boss, in the hall where all parcel beasts stand.</summary>
public sealed class FallenBossTests : GameTest
{
    const int Hall = 992, Dragon = 2916;

    public FallenBossTests() => StartPlace = (Hall, 92, 6);

    static Character? Boss => CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Find(static enemy => enemy.MasterEnemy?.Id == Dragon);

    /// <summary>The camera comes close then, and the world slows down.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(90)]
    public void The_game_can_begin_anew_in_the_moment_of_his_fall(int frames)
    {
        Register("ひなた");
        ArriveInField();
        Until(static () => Boss is { IsCompleteSetup: true }, "the boss");
        Boss!.Damage(new DamageData(100_000, UserManager.I.MyUser.MainChara, false, false, ElementType.None, 0));
        Until(static () => CameraManager.I.IsPresenting, "his fall");
        Frames(frames);
        Assert.True(Clock.Scale < 1);
        Start();
        ArriveInField();
        Assert.Equal(1, Clock.Scale);
        Assert.DoesNotContain(Logged, IsFault);
    }
}

/*
 * Checks for whom a food counts as usable, which in these cases depends on HP alone.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class MealTests : EngineTest
{
    /// <param name="hp">Of 100.</param>
    /// <param name="sp">That the food gives, to somebody without any.</param>
    [Theory]
    [InlineData(40, 120, 0, false, UseFoodStatus.Usable)]
    [InlineData(100, 120, 0, false, UseFoodStatus.NoEffect)]
    [InlineData(100, 100, 100, false, UseFoodStatus.NoEffect)]
    [InlineData(40, 0, 150, false, UseFoodStatus.NoEffect)]
    [InlineData(0, 100, 100, false, UseFoodStatus.NoEffect)]
    [InlineData(0, 100, 100, true, UseFoodStatus.Usable)]
    public void Food_is_for_whom_it_restores_something(int hp, int recoverHp, int sp, bool helpsUp, UseFoodStatus status)
    {
        // The manager is created before the character that the test sets up.
        CharacterManager.CreateObject();
        var eater = TestCharacter.Create();
        eater.Hp = hp;
        var food = new MasterFood { RecoverHpVal = recoverHp, RecoverSpVal = sp, IsRecoveryDead = helpsUp };
        Assert.Equal(status, PanelFood.IsUsableTarget(food, eater));
    }
}

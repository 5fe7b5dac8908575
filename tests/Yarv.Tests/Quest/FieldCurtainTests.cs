/*
 * Checks that curtains drawn over each other keep the player in an event and the input locked
 * until the last is disposed of.
 */
namespace Yarv.Tests;

public sealed class FieldCurtainTests : PlayerTest
{
    [Fact]
    public void The_field_comes_back_with_the_end_of_the_last_curtain()
    {
        var user = UserManager.I.MyUser;
        var outer = FieldCurtain.Draw(this);
        var inner = FieldCurtain.Draw(this);
        Assert.Equal((true, true), (user.IsEvent, InputManager.I.IsLocked));
        outer.Dispose();
        // A second Dispose of the same curtain must not count for the inner one.
        outer.Dispose();
        Assert.Equal((true, true), (user.IsEvent, InputManager.I.IsLocked));
        inner.Dispose();
        Assert.Equal((false, false), (user.IsEvent, InputManager.I.IsLocked));
    }
}

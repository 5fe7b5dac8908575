/*
 * Knocks a pupil down with a wall close behind him and checks where his body and his picture lie,
 * and that the picture's offset is gone once he is up.
 */
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A pupil in the pond, whose bank is a wall at his back.</summary>
public sealed class FallTests : GameTest
{
    const float Bank = 230;

    public FallTests() => StartPlace = (103, 235, 8);

    [Fact]
    public void Who_is_knocked_down_before_a_wall_lies_before_it()
    {
        Register("ひなた");
        ArriveInField();
        var pupil = UserManager.I.MyUser.MainChara;
        // He faces right, so he falls to the left, towards the bank. From 231.5 his body gets only
        // to 230.5, and the offset of 1.6 keeps his picture before the wall.
        pupil.Transform.Position = new Vector3(Bank + 1.5f, 3, 0);
        pupil.IsLeft = false;
        Frames(10);
        pupil.SetState(CharacterStateType.Down);
        Frames(40);
        Assert.Equal(Bank + 0.5f, pupil.GetPosition2D().X, 0.05f);
        Assert.Equal(1.6f, pupil.PositionOffset.X, 0.1f);
        Until(() => pupil.CurrentStateType == CharacterStateType.Idle, "getting up");
        Frames(2);
        Assert.Equal(0, pupil.PositionOffset.X);
    }
}

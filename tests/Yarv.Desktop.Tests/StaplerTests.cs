/*
 * Puts the player on a shelf and checks that the Battely there shoots to the left: five frames
 * after both are found, the Bullet has to be more than one unit left of it.
 */
using System.Linq;
using System.Numerics;

namespace Yarv.Tests;

/// <summary>A pupil who climbs onto the storehouse's shelf, which a stapler at its right end covers.</summary>
public sealed class StaplerTests : GameTest
{
    static readonly Vector3 Shelf = new(62, 12, 0);

    public StaplerTests() => StartPlace = (901, 6.5f, 12);

    static Battely? Stapler => PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<Battely>().FirstOrDefault();

    static Bullet? Staple => BulletManager.I.Get<Bullet>(Scope.Children);

    [Fact]
    public void It_shoots_to_the_side_that_it_looks_to()
    {
        Register("ひなた");
        ArriveInField();
        UserManager.I.MyUser.MainChara.Transform.Position = Shelf;
        // Both properties search again at each read and may give null until then, so nothing may
        // use them before this wait.
        Until(static () => Stapler != null && Staple != null, "a staple");
        Frames(5);
        Assert.True(Staple!.Transform.Position.X < Stapler!.Transform.Position.X - 1);
    }
}

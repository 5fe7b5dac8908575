using System.Linq;

namespace Yarv.Tests;

/// <summary>A pupil on the forest's lower branch, where a button lets down the rope to the upper one.</summary>
public sealed class RolledRopeTests : GameTest
{
    const int Forest = 104;
    const float ButtonPlace = 291.5f;
    const float Branch = 12;

    /// <summary>Rolled up, the area in which it is caught is half as high.</summary>
    const float LongRope = 4.5f;

    public RolledRopeTests() => StartPlace = (Forest, ButtonPlace, Branch);

    [Fact]
    public void Whoever_steps_on_the_button_lets_the_rope_down()
    {
        Register("ひなた");
        ArriveInField();
        var rope = PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<Rope>().Single(rope => rope.EventId >= 0);
        Until(() => rope.Area.Enabled && rope.Area.Size.Y > LongRope, "the rope");
        Assert.DoesNotContain(Logged, IsFault);
    }
}

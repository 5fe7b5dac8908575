namespace Yarv.Tests;

/// <summary>A pupil who stands on a floor of the corridor that gives way, before play has begun.</summary>
public sealed class GivingFloorTests : GameTest
{
    public GivingFloorTests() => StartPlace = (990, 113.5f, 8);

    [Fact]
    public void A_floor_that_gave_way_comes_back_and_stays_over_who_stands_below()
    {
        Register("ひなた");
        Until(() => PlacementObjectManager.IsValid && PlacementObjectManager.I.GetAllEvents().PlacementObjects.Exists(IsTrap), "the floor");
        var trap = PlacementObjectManager.I.GetAllEvents().PlacementObjects.Find(IsTrap)!;
        Until(() => !trap.Object.Active, "its end");
        Until(() => trap.Object.Active, "its return");
        Frames(100);
        Assert.True(trap.Object.Active);

        static bool IsTrap(PlacementObject thing) => thing is Pitfall;
    }
}

namespace Yarv.Tests;

/// <summary>A player who begins where the king's quest is offered next.</summary>
public sealed class LateStartTests : GameTest
{
    const int Highland = 2;

    public LateStartTests() => StartAfter = 1004;

    /// <summary>Only what lies still before him is new.</summary>
    [Theory]
    [InlineData(20000001, false)]       // to the board
    [InlineData(EventManager.SpecialLesson, false)]
    [InlineData(20000021, false)]       // of the forest, on the way to the storehouse
    [InlineData(20000019, true)]        // where the king's fall is reported
    public void He_knows_what_the_way_there_teaches_and_can_ride_on(int lesson, bool isNew)
    {
        Register("ひなた");
        ArriveInField();
        bool? answer = null;
        EventManager.I.CheckNotPlayVistrel(lesson, found => answer = found);
        Until(() => answer is not null, "an answer");
        Assert.Equal(isNew, answer);
        Assert.NotEmpty(GlobalDataManager.I.AvailableFastTravelIds[Highland]);
        Assert.Contains(GlobalDataManager.I.ArrivalProvinces, static province => province.ProvinceId == Highland);
    }
}

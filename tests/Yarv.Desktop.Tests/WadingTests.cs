using Yarv.MMO;

namespace Yarv.Tests;

/// <summary>A player in the water of the pond, which makes him slow.</summary>
public sealed class WadingTests : GameTest
{
    const int SchoolGate = 1, SchoolYard = 101;

    public WadingTests() => StartPlace = (103, 237, 4);

    static string Enchants => string.Join(' ', UserManager.I.MyUser.MainChara.EnchantController.GetAllEnchantIds());

    [Fact]
    public void Who_takes_the_taxi_out_of_the_water_is_dry()
    {
        Register("ひなた");
        ArriveInField();
        Until(static () => Enchants != "", "the water");
        Frames(60);         // the room hears of it
        MmoManager.I.FastTravelTaxi(SchoolGate, FastTravelEventType.None);
        Until(static () => BattleSceneManager.I.CurrentFieldId == SchoolYard && IsInField, "the school yard");
        Assert.Equal("", Enchants);
    }
}

namespace Yarv.Tests;

/// <summary>A player who comes into the field before the king's door, where somebody speaks to all who have beaten him.</summary>
public sealed class ArrivalTests : GameTest
{
    public ArrivalTests() => StartPlace = (202, 212, 5);

    [Fact]
    public void An_event_that_has_nothing_to_say_yet_leaves_the_player_his_menu()
    {
        Register("ひなた");
        ArriveInField();
        GetFree();
    }
}

namespace Yarv.Tests;

/// <summary>A player who is in a hurry at the shop.</summary>
public sealed class ShopTests : GameTest
{
    /// <summary>Where its card hangs, the window that asks how many has its ruler.</summary>
    const string Sweet = "あめ玉";

    public ShopTests() => StartPlace = (101, 52, 6);

    [Fact]
    public void Two_taps_on_a_thing_still_buy_one()
    {
        Register("ひなた");
        ArriveInField();
        Frames(60);
        Tap("売店");
        Read("お店");
        Frames(60);
        Tap(Texts().Find(static label => label.Text == "売店" && label.Get<YarvButton>(Scope.Parents)?.Name == "shop(Clone)")!);
        Read(Sweet);
        Until(static () => UIManager.I.FindPanel<PanelShop>() is { InputLocker.IsLocked: false }, "the keeper");
        var card = PlaceOf(Texts().FindLast(static label => label.Text == Sweet)!.Get<YarvButton>(Scope.Parents)!);
        Tap(card);
        Tap(card);
        Assert.False(Question is { IsOpened: true }, "The second tap came too late to show anything.");
        Until(static () => Question is { IsOpened: true }, "the question how many");

        Assert.Equal(1, Question!.AmountSlider.Value);
    }

    static ShopBuyDialog? Question => UIManager.I.FindPanel<ShopBuyDialog>();
}

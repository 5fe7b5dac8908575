
/*
 * Takes a newly registered player into the gem shop, which runs against a FreeStore, and checks
 * who gets past its question about the birth month. EnterShopOfGems leads up to that question, and
 * the tests then answer it, turn back, or revive the character behind it. The store sits on the
 * shared Device from the constructor until Dispose.
 */
namespace Yarv.Tests;

/// <summary>What costs real money elsewhere.</summary>
public sealed class GemTests : GameTest
{
    const string Age = "たんじょう月";

    public GemTests() => Device.Store = new FreeStore();

    [Fact]
    public void Whoever_has_told_his_age_can_buy_gems()
    {
        EnterShopOfGems();
        Tap("2010");
        Write("２０００");        // as Japanese keyboards write it
        Tap("4");
        Write("9");
        Tap("決定");
        Until(static () => !Sees(Age), "the goods");

        // The goods are checked by difference, so the balance has to be read before the purchase:
        // from 0 it must become exactly 330.
        var before = UserManager.I.Gold;
        Tap("¥600");
        Tap("はい");
        Until(() => UserManager.I.Gold == before + 330, "the gems");
        Tap("とじる");
        Tap("ジェム利用規約");
        Until(static () => UIManager.I.OpenPanelWebPage is { IsOpened: true }, "the terms");
    }

    [Fact]
    public void Nobody_else_can()
    {
        EnterShopOfGems();
        Tap("もどる");
        Until(static () => UIManager.I.FindPanel<PanelBuyAccountingItem>() is null, "the end of the shop");
        Assert.False(UIManager.I.PanelGlobalMenu!.InputLocker.IsLocked);
    }

    [Fact]
    public void The_shop_leaves_a_fallen_player_who_gets_up_without_it()
    {
        Settings.Set("firstGameOver", 0);
        Register("ひなた");
        ArriveInField();
        var user = UserManager.I.MyUser;
        user.Charas.ForEach(static character => character.Hp = 0);
        Until(static () => BattleSceneManager.I.PanelRessurection is { IsOpened: true }, "the menu of the fallen");

        // Without gold, a yes to the revival ends at the shop's question, the moment this test
        // needs.
        UserManager.I.Gold = 0;
        UIManager.I.Run(CharacterReviveTransition.ReviveMember([user.MainChara.DataSet.UserCharacterId], 10, null));
        Tap("はい");
        Read(Age);
        // He gets up while the question is still open, so the panel, the question and the input
        // lock all have to go without a tap.
        user.MainChara.Revive(true);
        Until(static () => UIManager.I.FindPanel<PanelBuyAccountingItem>() == null && !Sees(Age) && !InputManager.I.IsLocked, "the field");
    }

    public override void Dispose()
    {
        Device.Store = null;
        base.Dispose();
    }

    static void EnterShopOfGems()
    {
        Register("ひなた");
        ArriveInField();
        Tap("売店");
        Read("お店");
        Tap("ジェム");
        Read(Age);
    }
}

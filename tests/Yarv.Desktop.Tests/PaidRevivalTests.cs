/*
 * Pays for the revival of a fallen character and breaks things off before he gets up. FallAndPay
 * leaves the payment made and no ticket sent. The tests go on from there, either with a new start
 * of the game or with a ticket sent into a cut line, and wait until the same character has Hp
 * again.
 */
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>
/// A player whose main character has fallen and been paid for.
/// </summary>
public sealed class PaidRevivalTests : GameTest
{
    public PaidRevivalTests() => Line = new Relay();

    static MyUser User => UserManager.I.MyUser;

    [Fact]
    public void Who_was_paid_for_gets_up_at_the_next_start_if_the_game_has_ended_before()
    {
        var (fallen, _) = FallAndPay();
        Start();
        ArriveInField();
        Until(() => User.FindCharacter(fallen) is { Hp: > 0 }, "the way back");
    }

    /// <param name="isTold">The room has had the ticket, and its answer is lost.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_was_paid_for_gets_up_once_the_line_is_back_that_broke_just_then(bool isTold)
    {
        var (fallen, payment) = FallAndPay();
        // Cut before the ticket is sent, so that it can't get through and be answered at once.
        Line!.Cut(Line.Lines[^1]);
        UseOperationTicket.Send(payment.Tickets);
        Frames(10);
        if (isTold)
            Line.Mend();
        MendLine();
        Until(() => User.FindCharacter(fallen) is { Hp: > 0 }, "the way back");
    }

    static (long Fallen, UserReviveApiResponse Payment) FallAndPay()
    {
        Settings.Set("firstGameOver", 0);
        Register("ひなた");
        ArriveInField();
        var fallen = User.MainChara.DataSet.UserCharacterId;
        // All of them have to fall, as the menu is awaited for the whole party, though only the
        // main character is paid for.
        User.Charas.ForEach(static character => character.Hp = 0);
        Until(static () => BattleSceneManager.I.PanelRessurection is { IsOpened: true }, "the menu of the fallen");
        var payment = NetworkManager.Request(new UserReviveApi { Param = { UserCharaIds = [fallen] } });
        UIManager.I.Run(payment);
        Until(() => payment.Response is not null, "the servers' answer");
        return (fallen, payment.Response!);
    }
}

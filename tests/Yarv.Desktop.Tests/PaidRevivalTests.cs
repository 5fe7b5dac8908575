using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class PaidRevivalTests : GameTest
{
    static MyUser User => UserManager.I.MyUser;

    [Fact]
    public void Who_was_paid_for_gets_up_at_the_next_start_if_the_game_has_ended_before()
    {
        Settings.Set("firstGameOver", 0);
        Register("ひなた");
        ArriveInField();
        var fallen = User.MainChara.DataSet.UserCharacterId;
        User.Charas.ForEach(static character => character.Hp = 0);
        Until(static () => BattleSceneManager.I.PanelRessurection is { IsOpened: true }, "the menu of the fallen");
        var payment = NetworkManager.Request(new UserReviveApi { Param = { UserCharaIds = [fallen] } });
        UIManager.I.Run(payment);
        Until(() => payment.Response is not null, "the servers' answer");

        Start();
        ArriveInField();
        Until(() => User.FindCharacter(fallen) is { Hp: > 0 }, "the way back");
    }
}

/*
 * Plays both sides of an account's move to another device. A TestClient speaks to the server as
 * the second device, while the game itself is driven through its screens by taps and typed text.
 * Each test checks both the side that gains the account and the side that loses it.
 */
using System.Threading.Tasks;
using Yarv.WebAPI.Extensions;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class AccountMoveTests : GameTest
{
    const string Password = "paper king";

    [Fact]
    public async Task An_account_of_another_device_goes_on_here_and_only_here()
    {
        using var other = await TestClient.Register(LocalServers!, "つむぎ");
        await other.Login();
        // The number is issued to the logged-in client and works only along with this password, so
        // both are typed into the game below.
        var issued = await other.Call(new AdvancedCreateMigrationNumberApi { Param = { Password = Password, ConfirmPassword = Password } });

        Start();
        Tap("引き継ぎ");
        Tap("番号で引き継ぐ");
        // Pressed before anything is written, to see the form refuse and remain usable.
        Tap("決定");
        Read("値を正しく入力してください");
        Tap("とじる");
        // The field for the number is found by the "000" it shows.
        Tap(Texts().Find(static label => label.Text == "000")!);
        Write(issued.MigrationNumber);
        // Tab leads from the number to the password.
        TextEntry.Press(EditKey.Tab, false);
        Write(Password);
        Tap("決定");
        Read("引き継ぎ完了");
        Tap("OK");

        ArriveInField();
        Assert.Equal("つむぎ", UserManager.I.MyUserModel!.Name);
        // The former owner's login must now fail, and with this very status.
        Assert.Equal(StatusCode.ErrUserNotFound, (await TestClient.Refusal(other.Login())).Item1);
    }
    [Fact]
    public async Task The_former_device_says_once_that_the_account_has_moved()
    {
        const string service = "service id";
        Register("つむぎ");
        ArriveInField();
        var isLinked = false;
        // Ties the game's account to the service id, by which the other client can then ask for
        // it.
        new AdvancedRegisterAccountApi { Param = { PlayerId = service } }.Reqeust(_ => isLinked = true);
        Until(() => isLinked, "the link");
        using var other = new TestClient(LocalServers!);
        // The token fetched with the same id makes the client log in as this account.
        other.Token = (await other.Call(new AdvancedGetAccountApi { Param = { PlayerId = service } })).PtCookie;
        await other.Login();

        // On this start the game learns of the move; after the notice it asks for a name, as for a
        // new player.
        Start();
        Read("引き継がれました");
        Tap("OK");
        EnterName("りく");
        ArriveInField();
        Assert.Equal("りく", UserManager.I.MyUserModel!.Name);
    }
}

using System.Threading.Tasks;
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
        var issued = await other.Call(new AdvancedCreateMigrationNumberApi { Param = { Password = Password, ConfirmPassword = Password } });

        Start();
        Tap("引き継ぎ");
        Tap("番号で引き継ぐ");
        Tap("決定");
        Read("値を正しく入力してください");
        Tap("とじる");
        for (var part = 3; part >= 0; part--)       // a tap goes to the last empty one
        {
            Tap("000");
            Write(issued.MigrationNumber.Substring(3 * part, 3));
        }

        Tap("パスワード");
        Write(Password);
        Tap("決定");
        Read("引き継ぎ完了");
        Tap("OK");

        ArriveInField();
        Assert.Equal("つむぎ", UserManager.I.MyUserModel!.Name);
        Assert.Equal(StatusCode.ErrUserNotFound, (await TestClient.Refusal(other.Login())).Item1);
    }
}

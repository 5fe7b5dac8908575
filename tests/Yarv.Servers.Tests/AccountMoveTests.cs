/*
 * Tests how an account moves to another device, with a number and a password or through a linked
 * game service. Servers with a clock that can be set are started for each test, and a TestClient
 * plays one device, known by its Token. Issue creates a number on the old device and Ask trades it
 * for a new token on the other. Asking alone moves nothing: the move happens when the new token is
 * first used, and from then on the older tokens are refused.
 */
using System;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public class AccountMoveTests
{
    /// <summary>
    /// Shared by Issue and Ask, so a test names a password only where it should be wrong.
    /// </summary>
    const string Password = "ねこのしっぽは長い";

    [Fact]
    public async Task An_account_moves_to_the_first_device_that_logs_in_and_home_again()
    {
        await using var servers = await TestServers.Start();
        using var home = await TestClient.Register(servers.Running);
        Assert.Equal("not_found", (await home.Call(new AdvancedGetMigrationNumberApi())).State);
        var issued = await Issue(home);
        Assert.Equal((12, "5月8日 12:00"), (issued.MigrationNumber.Length, issued.ExpireAt));
        // Asking again gives the number already issued, not a new one.
        Assert.Equal(issued.MigrationNumber, (await home.Call(new AdvancedGetMigrationNumberApi())).MigrationNumber);

        using var away = new TestClient(servers.Running);
        // Both answers bring a token. This first one is kept to show below that it dies when the
        // second is used.
        var lost = (await Ask(away, issued.MigrationNumber)).PtCookie;      // never arrived: the player asks once more
        away.Token = (await Ask(away, issued.MigrationNumber)).PtCookie;
        // The old device can still log in, as no new token has been used yet.
        await home.Login();
        Assert.Equal(1001, (await away.Login()).User.Id);

        using var late = new TestClient(servers.Running) { Token = lost };
        foreach (var former in new[] { home, late })        // the player reads it once, at the title
            Assert.Equal((StatusCode.ErrUserNotFound, ErrorActionType.Title), await TestClient.Refusal(former.Login()));
        // The number is spent once the move is done, even with the right password.
        Assert.Equal("error", (await Ask(late, issued.MigrationNumber)).State);

        // Works from the inside out: the present device issues a number, and the old one asks with
        // it and takes the new token.
        home.Token = (await Ask(home, (await Issue(away)).MigrationNumber)).PtCookie;
        Assert.Equal(1001, (await home.Login()).User.Id);
    }

    [Fact]
    public async Task The_first_call_of_the_new_device_puts_the_old_one_out_of_everything()
    {
        await using var servers = await TestServers.Start();
        using var friend = await RoomClient.Enter(servers.Running, 14);
        using var home = await TestClient.Register(servers.Running);
        var login = await home.Login();
        using var field = RoomClient.Enter(login, 12);
        // Waits until the friend has heard of the player, so that the player is surely in the room
        // before the move begins.
        friend.Hear<StatusPcApiParam>(22, message => message.UserId == login.User.Id);

        using var away = new TestClient(servers.Running);
        away.Token = (await Ask(away, (await Issue(home)).MigrationNumber)).PtCookie;
        // An ordinary call completes the move just as a login does, and the friend hears the
        // player leave.
        await away.Call(new UserCheckCurrentGoldApi());
        friend.Hear<LeaveNotifyApiParam>(42, message => message.UserId == login.User.Id);
        // The old session is refused with another code than a login with an old token, which gets
        // ErrUserNotFound.
        Assert.Equal(StatusCode.ErrAuthFailed, (await TestClient.Refusal(home.Call(new UserCheckCurrentGoldApi()))).Item1);
        // The answer of the old login no longer opens a room, while a login from the new device
        // does.
        Assert.ThrowsAny<Exception>(() => RoomClient.Enter(login, 12));
        using var again = RoomClient.Enter(await away.Login(), 12);
    }

    [Fact]
    public async Task Five_wrong_passwords_close_a_number_for_an_hour()
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        var number = (await Issue(client)).MigrationNumber;
        for (var i = 0; i < 5; i++)
            Assert.Equal("error", (await Ask(client, number, "ねこのしっぽは短い")).State);
        // The right password is refused as well, so it is the five failures that count here.
        Assert.Equal("error", (await Ask(client, number)).State);

        // Exactly one hour is enough to open the number again.
        servers.Clock.Now += TimeSpan.FromHours(1);
        Assert.Equal("migration", (await Ask(client, number)).State);
        // The number was not used up, as nobody logged in with the token. It is refused now
        // because its week is over.
        servers.Clock.Now += TimeSpan.FromDays(7);
        Assert.Equal("error", (await Ask(client, number)).State);
    }

    /// <summary>
    /// The first password is too short with seven characters, though both entries agree. The second
    /// differs from its confirmation in the last digit.
    /// </summary>
    [Theory]
    [InlineData("1234567", "1234567")]
    [InlineData("12345678", "12345679")]
    public async Task Bad_passwords_give_no_number(string password, string confirmed)
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        var answer = await client.Call(new AdvancedCreateMigrationNumberApi { Param = { Password = password, ConfirmPassword = confirmed } });
        Assert.Equal(("error", ""), (answer.State, answer.MigrationNumber));
    }

    [Fact]
    public async Task The_game_service_knows_the_account_that_was_linked_last()
    {
        await using var servers = await TestServers.Start();
        using var first = await TestClient.Register(servers.Running);
        using var second = await TestClient.Register(servers.Running);
        // An empty id and an unknown one get the same answer.
        Assert.Equal("no_register", (await Find("")).State);
        Assert.Equal("no_register", (await Find("service id")).State);
        Assert.Equal("registration", await Link(first));
        Assert.Equal("registered", await Link(first));
        // Linking the same id from a second account takes it over, whereas repeating it from the
        // first only reports "registered".
        Assert.Equal("registration", await Link(second));
        var found = await Find("service id");
        // The first client asks and yet gets 1002, the second account: the id decides, not who
        // asks.
        Assert.Equal(("migration", 1002), (found.State, found.AdvancedUserId));

        static async Task<string> Link(TestClient client) =>
            (await client.Call(new AdvancedRegisterAccountApi { Param = { PlayerId = "service id" } })).State;
        Task<AdvancedGetAccountApiResponse> Find(string id) => first.Call(new AdvancedGetAccountApi { Param = { PlayerId = id } });
    }

    static Task<AdvancedCreateMigrationNumberApiResponse> Issue(TestClient client) =>
        client.Call(new AdvancedCreateMigrationNumberApi { Param = { Password = Password, ConfirmPassword = Password } });

    /// <summary>
    /// Uses the right password unless told otherwise. A refusal comes back as the state "error" and
    /// not as an exception, so callers read State.
    /// </summary>
    static Task<AdvancedGetUserByMigrationNumberApiResponse> Ask(TestClient client, string number, string password = Password) =>
        client.Call(new AdvancedGetUserByMigrationNumberApi { Param = { MigrationNumber = number, Password = password } });
}

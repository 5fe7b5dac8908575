/*
 * Registration, login and the birthday setting are played through web clients against servers that
 * each test starts for itself and disposes of at its end. TestClient.Register makes an account,
 * and the client's later calls speak for that account's token. Time is the servers' own Clock,
 * which a test moves by hand. Accounts outlast a restart, after which a test makes a new client
 * with the old token.
 */
using System.Linq;
using System.Threading.Tasks;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public class AccountTests
{
    [Fact]
    public async Task A_new_player_can_play_at_once()
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running, " ひなた ");

        var login = await client.Login();
        var user = login.User;
        // The name was sent with blanks around it and comes back without them. 1001 is the first
        // id given out in a fresh world.
        Assert.Equal((1001, "ひなた", 1000, 300, 210), (user.Id, user.Name, user.Money, login.CurrentGold, user.TutorialStatus));
        Assert.Matches("^[0-9]{8}$", user.OpenId);
        Assert.Equal(servers.Clock.Now.UtcDateTime, login.Now);
        Assert.Equal(default, login.NextCheckTime);
        Assert.Equal([620000001, 625000001, 601000101], login.UserEquipments.Select(piece => piece.EquipmentId));
        Assert.Equal(300, (await client.Call(new UserCheckCurrentGoldApi())).CurrentGold);
        Assert.Equal((800000101, 5), login.UserFoods.Select(food => (food.FoodId, food.Amount)).Single());

        var character = user.SelectCharacter;
        Assert.Equal((1, 1000100, 601000101, 200), (character.PlayerCharaId, character.BaseCharaId, character.Weapon!.EquipmentId, character.BaseParams!.Hp));
        Assert.Equal([101, 90001, 108], character.SkillIds);
        Assert.Equal(character.Id, character.Weapon.EquipedCharaId);

        var deck = await client.Call(new DeckCurrentApi());
        Assert.Equal([character.Id, deck.UserCharacters[1].Id], deck.UserDeck.DeckCharas.Select(place => place.UserCharaId));
    }

    /// <summary>
    /// A lone ideographic space counts as no name at all, and eleven characters are too many.
    /// Control, direction, filler and bare combining characters get the same code as a&lt;b and
    /// システム.
    /// </summary>
    [Theory]
    [InlineData("", StatusCode.ErrUserNameNotSet)]
    [InlineData("　", StatusCode.ErrUserNameNotSet)]
    [InlineData("12345678901", StatusCode.ErrUserNameTooLong)]
    [InlineData("システム", StatusCode.ErrUserName)]
    [InlineData("a<b", StatusCode.ErrUserName)]
    [InlineData("a\u0007b", StatusCode.ErrUserName)]
    [InlineData("\u202Eたなひ", StatusCode.ErrUserName)]
    [InlineData("\u3164", StatusCode.ErrUserName)]
    [InlineData("\u0301\uFE0F", StatusCode.ErrUserName)]
    public async Task Bad_names_are_refused(string name, StatusCode code)
    {
        await using var servers = await TestServers.Start();
        Assert.Equal((code, ErrorActionType.Close), await TestClient.Refusal(TestClient.Register(servers.Running, name)));
    }

    /// <summary>
    /// 2017/5 is old enough at once and 2017/6 a month later, while 2030/6 and month 13 are not
    /// taken as birthdays.
    /// </summary>
    [Theory]
    [InlineData(2017, 5, true, true)]
    [InlineData(2017, 6, true, false)]
    [InlineData(2030, 6, false, false)]
    [InlineData(2017, 13, false, false)]
    public async Task Who_is_old_enough_may_write_to_others(int year, int month, bool isMonth, bool canMessage)
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        var answer = await client.Call(new UserSettingInputBirthdayApi { Param = { Year = year, Month = month } });
        Assert.Equal((isMonth, canMessage), (answer.Success, answer.CanMessage));
        Assert.Equal(canMessage, (await client.Login()).UserSetting.CanMessage);
        // One month on, 2017/6 passes without being entered again, so the right follows the clock
        // and not just the moment of entry. Refused entries still give none.
        servers.Clock.Now = servers.Clock.Now.AddMonths(1);
        Assert.Equal(isMonth, (await client.Login()).UserSetting.CanMessage);
    }

    [Fact]
    public async Task Strangers_are_sent_to_registration_by_the_login_and_to_the_title_by_all_else()
    {
        await using var servers = await TestServers.Start();
        using var client = new TestClient(servers.Running) { Token = "stranger" };

        Assert.Equal((StatusCode.ErrUserNotFound, ErrorActionType.Close), await TestClient.Refusal(client.Login()));
        Assert.Equal((StatusCode.ErrAuthFailed, ErrorActionType.Title), await TestClient.Refusal(client.Call(new DeckCurrentApi())));
    }

    [Fact]
    public async Task A_player_outlives_a_restart()
    {
        await using var servers = await TestServers.Start();
        using var first = await TestClient.Register(servers.Running);
        var before = await first.Login();

        await servers.Restart();
        using var second = new TestClient(servers.Running) { Token = first.Token };
        var after = await second.Login();
        (after.Room, after.RoomTicket) = (before.Room, before.RoomTicket);      // rooms are new ones
        // The whole answers are compared as text, which works because the clock stood still
        // between the two logins.
        Assert.Equal(before.ToFormatString(true, 0), after.ToFormatString(true, 0));
        using var other = await TestClient.Register(servers.Running);
        // The first account had 1001, so the counter goes on after the restart instead of
        // beginning again.
        Assert.Equal(1002, (await other.Login()).User.Id);
    }
}

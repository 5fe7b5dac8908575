/*
 * Carries an account over to another device. The player's own calls prepare it, by linking a game
 * service id or by issuing a number under a password. Two open calls then look through the game's
 * players for that id or number, let the session visit the player found, and answer with a cookie
 * from the player's Move. Failures are told by the State text of the answer, not by a refusal.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>How an account gets to another device: by a number and a password, or by the game service in which both devices are signed in.</summary>
static class AccountMoveCalls
{
    const string Error = "error";
    const string Moved = "migration";

    public static void Add(CallTable calls, Game game)
    {
        calls.Add((AdvancedRegisterAccountApi call, Player player) => new AdvancedRegisterAccountApiResponse { State = Link(player, call.Param.PlayerId) });
        calls.Add((AdvancedGetMigrationNumberApi _, Player player) => player.Move.Number is { } number
            ? new AdvancedGetMigrationNumberApiResponse { State = "found", MigrationNumber = number.Digits, ExpireAt = EndOf(player, number) }
            : new() { State = "not_found" });
        // The first function picks the password, whose hash reaches the second one as its last
        // argument. When Issue gives no number, the answer is an error.
        calls.Add(static (AdvancedCreateMigrationNumberApi call) => call.Param.Password, (call, player, hash) =>
            player.Move.Issue(call.Param.Password, call.Param.ConfirmPassword, hash) is { } number
                ? new AdvancedCreateMigrationNumberApiResponse { State = "success", MigrationNumber = number.Digits, ExpireAt = EndOf(player, number) }
                : new() { State = Error });

        calls.AddOpen((AdvancedGetAccountApi call, Session session) =>
        {
            if (FindLinked(game, call.Param.PlayerId) is not { } player)
                return new AdvancedGetAccountApiResponse { State = "no_register" };
            session.Visit(player);
            return new()
            {
                State = Moved, AdvancedUserId = player.State.Id, PtCookie = player.Move.Offer(), PlayTime = player.State.PlayTimeSeconds,
            };
        });

        // Nobody learns whether the number or the password was wrong.
        calls.AddOpen((AdvancedGetUserByMigrationNumberApi call) => (FindByNumber(game, call), call.Param.Password), (call, session) =>
        {
            // Searched again, because the first function only hands over a player and a password
            // for hashing.
            if (FindByNumber(game, call) is not { } player)
                return new AdvancedGetUserByMigrationNumberApiResponse { State = Error };
            session.Visit(player);
            // Offer runs only once Opens has accepted the password's hash, so a wrong password
            // brings no cookie.
            return !player.Move.Opens(session.PasswordHash) ? new() { State = Error } : new()
            {
                State = Moved, AdvancedUserId = player.State.Id, PtCookie = player.Move.Offer(), PlayTime = player.State.PlayTimeSeconds,
            };
        });
    }

    /// <summary>Whoever is signed in has one account: that of the last link.</summary>
    static string Link(Player player, string? serviceId)
    {
        if (string.IsNullOrEmpty(serviceId))
            return Error;
        var linked = FindLinked(player.Game, serviceId);
        if (linked == player)
            return "registered";
        // Another account's link is cleared before this player gets the hash, so that it stands on
        // one account only; FindLinked takes the first match and relies on that.
        if (linked is not null)
        {
            linked.State.GameServiceHash = "";
            player.Game.Rooms.Changed(linked);
        }

        player.State.GameServiceHash = PlayerStore.HashOf(serviceId);
        return "registration";
    }

    /// <summary>
    /// Players without a number are passed over; null means that no current number has these
    /// digits.
    /// </summary>
    static Player? FindByNumber(Game game, AdvancedGetUserByMigrationNumberApi call) =>
        game.Players.All.FirstOrDefault(player => player.Move.Number is { } number && number.Digits == call.Param.MigrationNumber);

    static Player? FindLinked(Game game, string? serviceId)
    {
        if (string.IsNullOrEmpty(serviceId))
            return null;
        // Accounts keep the hash and not the id itself, so the id is hashed before comparing.
        var hash = PlayerStore.HashOf(serviceId);
        return game.Players.All.FirstOrDefault(player => player.State.GameServiceHash == hash);
    }

    static string EndOf(Player player, MoveNumber number) => player.Game.Clock.TextOf(number.ExpireAt);
}

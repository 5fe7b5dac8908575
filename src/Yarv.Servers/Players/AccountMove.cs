using System;
using System.Linq;
using System.Security.Cryptography;

namespace Yarv.Servers;

/// <summary>
/// The account's way to another device. Each device that asks rightly gets a cookie; the first one to come back with its own has the account,
/// and nobody else has it any more. Until then the old device keeps it, so that an answer may get lost.
/// </summary>
sealed class AccountMove(Player player)
{
    const int NumberLength = 12;
    const int LeastPassword = 8;
    const int MostWrong = 5;
    const int MostOffers = 5;
    const int MostFormer = 20;
    const string Digits = "0123456789";

    static readonly TimeSpan NumberLasts = TimeSpan.FromDays(7);
    static readonly TimeSpan WrongLasts = TimeSpan.FromHours(1);

    /// <summary>Null while there is none that is good.</summary>
    public MoveNumber? Number => State.MoveNumber is { } number && number.ExpireAt > Now ? number : null;

    PlayerState State => player.State;

    DateTime Now => player.Game.Clock.Now;

    /// <summary>A new number takes the place of the last. Null if the password is no good.</summary>
    public MoveNumber? Issue(string? password, string? confirmed, string hash)
    {
        if (password is not { Length: >= LeastPassword } || password != confirmed)
            return null;
        return State.MoveNumber = new()
        {
            Digits = RandomNumberGenerator.GetString(Digits, NumberLength),
            PasswordHash = hash,
            ExpireAt = Now + NumberLasts,
        };
    }

    /// <summary>Too many wrong passwords close the number for the rest of the hour.</summary>
    public bool Opens(string passwordHash)
    {
        if (Number is not { } number)
            return false;
        if (number.FirstWrongAt + WrongLasts <= Now)
            (number.WrongEntries, number.FirstWrongAt) = (0, Now);
        if (number.WrongEntries >= MostWrong)
            return false;
        if (passwordHash == number.PasswordHash)
            return true;
        number.WrongEntries++;
        return false;
    }

    /// <summary>A cookie for the device that asks.</summary>
    public string Offer()
    {
        var token = PlayerStore.NewToken();
        if (State.OfferedTokenHashes.Count == MostOffers)
            State.OfferedTokenHashes.RemoveAt(0);
        State.OfferedTokenHashes.Add(PlayerStore.HashOf(token));
        return token;
    }

    /// <summary>The device had the account, or might have had it, before another one took it.</summary>
    public bool HasLeft(string token) => State.FormerTokenHashes.Contains(PlayerStore.HashOf(token));

    /// <summary>A device has called. If it is a new one, the others are out, also of the rooms.</summary>
    public void Arrive(string token)
    {
        var hash = PlayerStore.HashOf(token);
        if (hash == State.TokenHash)
            return;
        State.FormerTokenHashes =
            [.. State.OfferedTokenHashes.Append(State.TokenHash).Where(other => other != hash).Concat(State.FormerTokenHashes).Take(MostFormer)];
        (State.TokenHash, State.MoveNumber) = (hash, null);
        State.OfferedTokenHashes.Clear();
        player.Game.Rooms.PutOut(player);
    }
}

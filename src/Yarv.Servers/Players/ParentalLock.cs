using System;

namespace Yarv.Servers;

/// <summary>The parents' password, without which the player buys nothing for real money.</summary>
sealed class ParentalLock(Player player)
{
    readonly Guesses guesses = new(player.Game.Clock, 5, TimeSpan.FromHours(1));

    PlayerState State => player.State;

    /// <summary>Whether the password is right. After too many wrong ones none is, for a while.</summary>
    public bool Opens(string passwordHash)
    {
        if (guesses.AreTooMany)
            return false;
        if (State.ParentalPasswordHash != "" && passwordHash == State.ParentalPasswordHash)
            return true;
        guesses.CountWrong();
        return false;
    }

    /// <returns>False if there is a lock already: only its password removes it.</returns>
    public bool Close(string passwordHash)
    {
        if (State.Setting.ParentalFlag)
            return false;
        (State.ParentalPasswordHash, State.Setting.ParentalFlag) = (passwordHash, true);
        return true;
    }

    /// <returns>False if the password is wrong.</returns>
    public bool Remove(string passwordHash)
    {
        if (!Opens(passwordHash))
            return false;
        (State.ParentalPasswordHash, State.Setting.ParentalFlag) = ("", false);
        return true;
    }
}

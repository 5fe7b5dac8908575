using System;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>One call's view of the players: who is asking, and what becomes of it.</summary>
sealed class Session(PlayerStore players, string? token)
{
    byte[]? before;

    public Player? Player { get; private set; }

    /// <summary>The player who makes the call; 0 for a stranger, also for one who asks about a player.</summary>
    public int CallerId { get; private set; }

    /// <summary>Of the password that the call has brought; empty without one.</summary>
    public string PasswordHash { get; init; } = "";

    /// <summary>The cookie that the reply hands out.</summary>
    public string? NewToken { get; private set; }

    /// <summary>The player whose cookie came with the call, and whose account is that device's from then on; null for a stranger.</summary>
    public Player? Find()
    {
        if (Player is null && players.Find(token) is { } found)
        {
            Visit(found);
            found.Move.Arrive(token!);
            CallerId = found.State.Id;
        }

        return Player;
    }

    /// <summary>The account that came with the call's cookie is another device's now.</summary>
    public bool HasMoved => token is not null && players.All.Any(player => player.Move.HasLeft(token));

    /// <summary>The call is about that player, whoever makes it.</summary>
    public void Visit(Player player)
    {
        Player = player;
        before = player.State.Pack();
    }

    public Player Require() =>
        Find() ?? throw new Refusal(StatusCode.ErrAuthFailed, "ログインし直してください。", ErrorActionType.Title);

    /// <summary>From now on the player is known by this cookie.</summary>
    public void Begin(Player player, string newToken)
    {
        Player = player;
        NewToken = newToken;
    }

    /// <summary>A call that fails has changed nothing.</summary>
    public void Undo()
    {
        if (before is not null)
            Player!.Restore(before);
        else if (Player is not null)
            players.Remove(Player);
    }

    /// <param name="reply">Kept together with what the call has changed; null for none.</param>
    public Action? PrepareSave(KeptReply? reply)
    {
        if (Player is null)
            return null;
        if (reply is not null && !Player.State.Pack().AsSpan().SequenceEqual(before))
            Player.State.LastReply = reply;
        return players.PrepareSave(Player);
    }
}

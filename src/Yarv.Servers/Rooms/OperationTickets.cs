using System;
using System.Collections.Generic;
using System.Security.Cryptography;

namespace Yarv.Servers;

/// <summary>
/// What the web API has granted and the room is to carry out, once the client hands the ticket on. Each counts once; repeats are normal, and
/// do it again as long as it hasn't reached the client.
/// </summary>
sealed class OperationTickets
{
    readonly Dictionary<string, Func<bool>> waiting = [];

    /// <param name="operation">True when nothing is left to be done.</param>
    public byte[] Issue(Func<bool> operation)
    {
        var ticket = RandomNumberGenerator.GetBytes(16);
        waiting.Add(Convert.ToHexString(ticket), operation);
        return ticket;
    }

    public void Use(byte[] ticket)
    {
        var name = Convert.ToHexString(ticket);
        if (waiting.TryGetValue(name, out var operation) && operation())
            waiting.Remove(name);
    }
}

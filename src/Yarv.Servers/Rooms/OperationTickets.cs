using System;
using System.Collections.Generic;
using System.Security.Cryptography;

namespace Yarv.Servers;

/// <summary>
/// What the web API has granted and the room is to carry out, once the client hands the ticket on. Each counts once; repeats are normal.
/// </summary>
sealed class OperationTickets
{
    readonly Dictionary<string, Action> waiting = [];

    public byte[] Issue(Action operation)
    {
        var ticket = RandomNumberGenerator.GetBytes(16);
        waiting.Add(Convert.ToHexString(ticket), operation);
        return ticket;
    }

    public void Use(byte[] ticket)
    {
        if (waiting.Remove(Convert.ToHexString(ticket), out var operation))
            operation();
    }
}

using System;
using System.Collections.Generic;
using System.Security.Cryptography;
using System.Threading;

namespace Yarv.Servers;

/// <summary>
/// Keeps replies for a while. A client repeats a call, step and all, when the reply was lost on the way:
/// it gets the same reply again, and the call happens once.
/// </summary>
sealed class ReplyMemory(TimeProvider time)
{
    static readonly TimeSpan Kept = TimeSpan.FromMinutes(5);

    readonly Lock gate = new();
    readonly Dictionary<Key, Lazy<Reply>> replies = [];
    readonly Queue<(DateTimeOffset Ends, Key Key)> ends = [];

    readonly record struct Key(string Step, string? Token, string Path, string Parameters);

    public Reply Once(ApiRequest request, Func<Reply> answer)
    {
        if (string.IsNullOrEmpty(request.Step))
            return answer();

        var key = new Key(request.Step, request.Token, request.Path, Convert.ToHexString(SHA256.HashData(request.Parameters)));
        Lazy<Reply>? reply;
        lock (gate)
        {
            Forget();
            if (!replies.TryGetValue(key, out reply))
            {
                replies.Add(key, reply = new(answer));
                ends.Enqueue((time.GetUtcNow() + Kept, key));
            }
        }

        return reply.Value;     // a repetition that comes early waits for the first
    }

    void Forget()
    {
        while (ends.TryPeek(out var first) && first.Ends <= time.GetUtcNow())
            replies.Remove(ends.Dequeue().Key);
    }
}

using System;
using System.Collections.Generic;
using System.Threading;

namespace Yarv.Servers;

/// <summary>
/// Keeps replies. A client repeats its last call, step and all, when the reply was lost on the way: it gets the same reply again, and the call
/// happens once. Of each player the last reply is kept, and of strangers the latest small ones for a while: what is large has changed nothing.
/// </summary>
sealed class ReplyMemory(GameClock clock)
{
    const int LargestOfStrangers = 4 * 1024;
    const int MostOfStrangers = 1000;

    static readonly TimeSpan Kept = TimeSpan.FromMinutes(5);

    readonly Lock gate = new();
    readonly Dictionary<string, Lazy<Reply>> replies = [];
    readonly Dictionary<int, string> lastOfPlayers = [];
    readonly Queue<(DateTime Ends, string Mark)> strangers = [];

    public Reply Once(ApiRequest request, Func<Reply> answer)
    {
        if (request.Mark is not { } mark)
            return answer();

        Lazy<Reply>? reply;
        bool isNew;
        lock (gate)
        {
            Forget();
            isNew = !replies.TryGetValue(mark, out reply);
            if (isNew)
                replies.Add(mark, reply = new(answer));
        }

        var told = reply!.Value;        // a repetition that comes early waits for the first
        if (isNew)
            lock (gate)
                Keep(mark, told);
        return told;
    }

    void Keep(string mark, Reply reply)
    {
        if (reply.PlayerId != 0)
        {
            if (lastOfPlayers.TryGetValue(reply.PlayerId, out var before))
                replies.Remove(before);
            lastOfPlayers[reply.PlayerId] = mark;
        }
        else if (reply.Body.Length > LargestOfStrangers)
            replies.Remove(mark);
        else
            strangers.Enqueue((clock.Now + Kept, mark));
    }

    void Forget()
    {
        while (strangers.TryPeek(out var first) && (first.Ends <= clock.Now || strangers.Count > MostOfStrangers))
            replies.Remove(strangers.Dequeue().Mark);
    }
}

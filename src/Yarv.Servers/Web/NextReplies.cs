using System;
using System.Collections.Concurrent;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>For tests: makes the next reply of a path, such as "/shop/buy", go wrong.</summary>
public sealed class NextReplies
{
    readonly ConcurrentDictionary<string, Fault> faults = [];

    internal sealed record Fault(bool IsLost = false, TimeSpan Delay = default, ErrorInfo? Error = null);

    /// <summary>The call happens, but the connection breaks before the reply.</summary>
    public void Lose(string path) => faults[path] = new(IsLost: true);

    public void Delay(string path, TimeSpan delay) => faults[path] = new(Delay: delay);

    /// <summary>The call doesn't happen and is answered with the error.</summary>
    public void Refuse(string path, ErrorInfo error) => faults[path] = new(Error: error);

    internal Fault? Take(string path) => faults.TryRemove(path, out var fault) ? fault : null;
}

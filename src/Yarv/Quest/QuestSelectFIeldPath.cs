using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Ways between the points of a map.</summary>
public sealed class QuestSelectFIeldPath : Component
{
    [Stored] public List<Path> Paths = [];

    public enum MoveType
    {
        Air,
        Sea,
        land,
    }

    /// <summary>The shortest chain, from the way that reaches the end back to the one that leaves the start. Empty if there is none.</summary>
    public List<Path> SearchPath(Transform startTransform, Transform endTransform)
    {
        Dictionary<Transform, Path?> reachedBy = new() { [startTransform] = null };
        var next = new Queue<Transform>([startTransform]);
        while (next.TryDequeue(out var point) && !reachedBy.ContainsKey(endTransform))
            foreach (var path in Paths)
                if (path.From(point) is { } other && reachedBy.TryAdd(other, path))
                    next.Enqueue(other);

        List<Path> chain = [];
        for (var point = endTransform; reachedBy.GetValueOrDefault(point) is { } path; point = path.From(point)!)
            chain.Add(path);
        return chain;
    }

    /// <summary>Goes both ways.</summary>
    public sealed class Path
    {
        [Stored] public Transform Pos1;
        [Stored] public Transform Pos2;
        [Stored] public MoveType Type = MoveType.land;

        /// <summary>The other end; null if it doesn't touch that point.</summary>
        public Transform? From(Transform point) => point == Pos1 ? Pos2 : point == Pos2 ? Pos1 : null;
    }
}

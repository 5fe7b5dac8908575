using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>Moves all tweens, in order of their creation.</summary>
static class Tweens
{
    static readonly List<Tween> Living = [];

    static Tweens() => World.OnReload(Clear);

    public static void Add(Tween tween) => Living.Add(tween);

    public static void Run()
    {
        for (int i = 0, count = Living.Count; i < count; i++)
            Living[i].Advance();
        Living.RemoveAll(static t => !t.Free);
    }

    /// <summary>Calls for all tweens, or all of one target. Steps of sequences are left to their sequence.</summary>
    public static void ForEach(object? target, Action<Tween> action)
    {
        for (int i = 0, count = Living.Count; i < count; i++)
            if (Living[i] is { Free: true } tween && (target is null || ReferenceEquals(tween.Target, target)))
                action(tween);
    }

    static void Clear()
    {
        foreach (var tween in Living)
            tween.Drop();
        Living.Clear();
        Tween.Scale = 1;
    }
}

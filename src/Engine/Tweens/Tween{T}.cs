using System;

namespace Engine;

/// <summary>Moves one value, from where it stands at the start.</summary>
public abstract class Tween<T> : Tween
{
    readonly double seconds;
    readonly T goal;
    Ease ease;
    Curve? curve;
    T start = default!;
    T end = default!;
    bool hasStart;
    bool relative;

    private protected Tween(T goal, double seconds)
    {
        this.goal = goal;
        this.seconds = Math.Max(seconds, 0);
    }

    /// <summary>Replaces the plain way between start and end.</summary>
    internal TweenWay<T>? Way { get; init; }

    private protected sealed override double Length => seconds;

    private protected abstract T Value { get; set; }

    public Tween<T> Ease(Ease by)
    {
        ease = by;
        curve = null;
        return this;
    }

    /// <summary>Share of the way by share of the time, both from 0 to 1.</summary>
    public Tween<T> Ease(Curve by)
    {
        curve = by;
        return this;
    }

    /// <summary>Starts there instead of at the present value.</summary>
    public Tween<T> From(T value)
    {
        start = value;
        hasStart = true;
        return this;
    }

    /// <summary>Goes as far as the given value, not to it.</summary>
    public Tween<T> Relative()
    {
        relative = true;
        return this;
    }

    private protected sealed override void ReadStart()
    {
        if (!hasStart)
            start = Value;
        end = relative ? Arithmetic<T>.Default.Sum(start, goal) : goal;
    }

    private protected sealed override void Write(int loop, double elapsed, bool back)
    {
        var share = elapsed >= seconds ? 1 : elapsed / seconds;
        if (back)
            (share, elapsed) = (1 - share, seconds - elapsed);
        var progress = curve?.At((float)share) ?? ease.At(share);
        if (LoopKind == Loop.Add)
            progress += loop;
        Value = Way is not null ? Way(start, end, progress, elapsed)
            : progress == 1 ? end
            : Arithmetic<T>.Default.Between(start, end, progress);
    }
}

using System;

namespace Engine;

/// <summary>What a routine can yield besides null, other steps and anything <see cref="IWaitable"/>. Stateless, so it can be shared.</summary>
public abstract class Wait
{
    public static Wait EndOfFrame { get; } = new Moment();

    public static Wait Tick { get; } = new Moment();

    /// <summary>First frame after the time is up; 0 means the next frame.</summary>
    public static Wait Seconds(double seconds) => new Span(seconds, false);

    /// <summary>As <see cref="Seconds"/>, whatever the clock's scale.</summary>
    public static Wait RealSeconds(double seconds) => new Span(seconds, true);

    public static IWaitable While(Func<bool> condition) => new Condition(condition, true);

    public static IWaitable Until(Func<bool> condition) => new Condition(condition, false);

    internal sealed class Moment : Wait;

    internal sealed class Span(double seconds, bool real) : Wait
    {
        public double Length => seconds;

        public bool Real => real;
    }

    sealed class Condition(Func<bool> condition, bool waitsOn) : IWaitable
    {
        public bool Waiting => condition() == waitsOn;
    }
}

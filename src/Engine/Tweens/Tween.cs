using System;

namespace Engine;

/// <summary>
/// Moves something over time. It starts by itself in the tween phase of the frame, and is dead after its end unless it is kept.
/// A step of a <see cref="TweenSequence"/> is moved by that alone.
/// </summary>
public abstract class Tween : IWaitable
{
    /// <summary>Sums of frame times miss round numbers by less.</summary>
    private protected const double Tolerance = 1e-9;

    int loop;
    double loopStart;
    double time;
    int moves;
    bool alive = true;
    bool started;
    bool ended;
    bool backwards;

    private protected Tween() => Tweens.Add(this);

    /// <summary>Speed of all tweens, on top of the clock's.</summary>
    public static double Scale { get; set; } = 1;

    /// <summary>Neither ended for good, nor is its target destroyed.</summary>
    public bool Alive => alive && Target is not EngineObject { Destroyed: true };

    /// <summary>Also true during a start delay.</summary>
    public bool Playing { get; private set; } = true;

    /// <summary>Seconds of the current loop, without the start delay.</summary>
    public double Elapsed => Math.Max(time - loopStart, 0);

    public bool Waiting => Alive && !ended;

    internal object? Target { get; set; }

    internal double StartDelay { get; set => time = -(field = Math.Max(value, 0)); }

    internal int LoopCount { get; set; } = 1;

    internal Loop LoopKind { get; set; }

    internal bool IgnoresScale { get; set; }

    internal bool Kept { get; set; }

    internal Action? Started { get; set; }

    internal Action? Updated { get; set; }

    internal Action? Looped { get; set; }

    internal Action? Completed { get; set; }

    internal Action? Killed { get; set; }

    /// <summary>Set once the tween is a step.</summary>
    internal TweenSequence? Sequence { get; set; }

    internal bool Free => Alive && Sequence is null;

    /// <summary>Set for a step that was completed by itself. Its sequence leaves it alone until it starts anew.</summary>
    internal bool Apart { get; private set; }

    /// <summary>All loops, without the start delay.</summary>
    internal double Total => Length == 0 ? 0 : LoopCount < 0 ? double.PositiveInfinity : Length * LoopCount;

    internal bool HasStarted => started;

    /// <summary>Seconds of one loop.</summary>
    private protected abstract double Length { get; }

    /// <summary>Counts what was asked of the tween. A callback that changed its course shows by it.</summary>
    private protected int Moves => moves;

    bool RunsBack => LoopKind == Loop.BackAndForth && loop % 2 == 1;

    /// <summary>
    /// Moves over time; see <see cref="To{TTarget, T}"/>. Floats, whole numbers, vectors and colours can be tweened.
    /// </summary>
    public static Tween<T> To<T>(Func<T> getter, Action<T> setter, T end, double seconds) =>
        new ValueTween<(Func<T> Get, Action<T> Set), T>((getter, setter), static a => a.Get(), static (a, v) => a.Set(v), end, seconds);

    /// <summary>Moves a value of the target, with functions that need to capture nothing. The tween ends with the target.</summary>
    public static Tween<T> To<TTarget, T>(TTarget target, Func<TTarget, T> getter, Action<TTarget, T> setter, T end, double seconds)
        where TTarget : class =>
        new ValueTween<TTarget, T>(target, getter, setter, end, seconds) { Target = target };

    /// <summary>Calls once after that time.</summary>
    public static TweenSequence Call(double seconds, Action action) => new TweenSequence().Interval(seconds).Callback(action);

    public static void KillAll() => Tweens.ForEach(null, static t => t.Kill());

    public static void Kill(object target) => Tweens.ForEach(target, static t => t.Kill());

    public static void Complete(object target) => Tweens.ForEach(target, static t => t.Complete());

    public void Play()
    {
        if (!Free || ended && !backwards)
            return;
        backwards = ended = false;
        Playing = true;
    }

    public void Pause()
    {
        if (Sequence is null)
            Playing = false;
    }

    /// <summary>Back to the values of the first start, and from there again, start delay included.</summary>
    public void Restart()
    {
        if (!Free)
            return;
        Rewind();
        time = -StartDelay;
        backwards = false;
        Playing = true;
    }

    /// <summary>Back to the start from where it is. The way ends there without <c>OnComplete</c>.</summary>
    public void PlayBackwards()
    {
        if (!Free || time <= 0)
            return;
        backwards = true;
        ended = false;
        Playing = true;
    }

    /// <summary>Goes to that time of the run, start delay not counted, with all callbacks on the way.</summary>
    public void Seek(double seconds)
    {
        if (Free)
            MoveTo(Math.Max(seconds, 0));
    }

    /// <summary>
    /// Does all that is left to do within the call, <c>OnComplete</c> last. Steps that had not begun run their <c>OnStart</c> only if asked
    /// to.
    /// </summary>
    public void Complete(bool allCallbacks = false)
    {
        if (!Waiting)
            return;
        Apart = Sequence is not null;
        Conclude(quiet: false, allCallbacks);
    }

    /// <summary>Stops where it is, without <c>OnComplete</c>, unless it is to complete first.</summary>
    public void Kill(bool complete = false)
    {
        if (complete)
            Complete();
        if (Alive)
            End();
    }

    /// <summary>Ends without any callback.</summary>
    internal void Drop()
    {
        alive = Playing = false;
        moves++;
    }

    /// <summary>One frame.</summary>
    internal void Advance()
    {
        if (!Free || !Playing)
            return;
        var step = (IgnoresScale ? Clock.RealDelta : Clock.Delta) * Scale;
        MoveTo(backwards ? time - step : time + step);
    }

    /// <summary>Takes over the start values, once in the tween's life. A quiet start calls nobody.</summary>
    internal void Begin(bool quiet = false)
    {
        if (started || !Alive)
            return;
        started = true;
        if (!quiet)
            Call(Started);
        if (Alive)
            ReadStart();
    }

    /// <summary>Goes to that time, counted from the end of the start delay.</summary>
    internal void MoveTo(double to)
    {
        var move = ++moves;
        if (to < -Tolerance && !backwards)
        {
            time = to;
            return;
        }

        Begin();
        if (move != moves || !Alive)
            return;
        ended = false;
        if (to < time)
            GoBack(Math.Max(to, 0), move);
        else
            GoOn(to, move);
    }

    /// <summary>Completes from wherever it stands.</summary>
    internal void Conclude(bool quiet, bool allCallbacks)
    {
        var move = ++moves;
        Begin(quiet);
        if (move != moves || !Alive)
            return;
        loop = LoopCount > 0 ? LoopCount - 1 : LoopKind == Loop.BackAndForth ? loop | 1 : loop;
        loopStart = loop == 0 ? 0 : loop * Length;
        time = loopStart + Length;
        WriteEnd(RunsBack, allCallbacks);
        Call(Updated);
        if (move == moves)
            Finish();
    }

    /// <summary>Puts the start values back, if there are any, and calls nobody.</summary>
    internal void Rewind()
    {
        moves++;
        loop = 0;
        loopStart = time = 0;
        ended = Apart = false;
        if (started && Alive)
            WriteStart();
    }

    static void Call(Action? callback)
    {
        if (callback is not null)
            World.Guard(callback);
    }

    private protected abstract void ReadStart();

    /// <summary>Writes the state after that many seconds of a loop; a loop that runs back is given as such.</summary>
    private protected abstract void Write(int loop, double elapsed, bool back);

    private protected virtual void WriteStart() => Write(0, 0, false);

    private protected virtual void WriteEnd(bool back, bool allCallbacks) => Write(loop, Length, back);

    private protected virtual void BeginLoop()
    {
    }

    private protected virtual void OnEnded()
    {
    }

    void GoOn(double to, int move)
    {
        while (to + Tolerance >= loopStart + Length)
        {
            time = loopStart + Length;
            Write(loop, Length, RunsBack);
            if (move == moves)
                Call(Updated);
            if (move == moves)
                Call(Looped);
            if (move != moves)
                return;
            if (loop + 1 == LoopCount || Length == 0)
            {
                Finish();
                return;
            }

            loop++;
            loopStart = time;
            BeginLoop();
        }

        time = to;
        Write(loop, time - loopStart, RunsBack);
        if (move == moves)
            Call(Updated);
    }

    void GoBack(double to, int move)
    {
        while (loop > 0 && to < loopStart)
        {
            Write(loop, 0, RunsBack);
            loop--;
            loopStart -= Length;
        }

        time = to;
        Write(loop, time - loopStart, RunsBack);
        if (move == moves)
            Call(Updated);
        if (move == moves && backwards && time == 0)
            Stop();
    }

    void Finish()
    {
        ended = true;
        Playing = backwards = false;
        Call(Completed);
        if (Free && !Kept && ended)
            End();
    }

    void Stop()
    {
        ended = true;
        Playing = false;
        if (!Kept)
            End();
    }

    void End()
    {
        var silent = !Alive;
        Drop();
        if (silent)
            return;
        OnEnded();
        Call(Killed);
    }
}

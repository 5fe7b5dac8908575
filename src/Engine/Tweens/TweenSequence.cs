/*
 * Plays tweens and callbacks as moments sorted along one line of time. Insert gives a step one
 * moment for its begin and one for its end, and the start of the sequence sorts them. Write then
 * walks the index passed over the moments up to the current time, forwards or back, and moves the
 * steps under way. Everything must be added before the start, as Add throws after it.
 */
using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>Moves several tweens along one line of time. It is put together before it starts.</summary>
public sealed class TweenSequence : Tween
{
    readonly List<TweenMoment> moments = [];
    readonly List<(Tween Tween, double Begin)> steps = [];
    double length;
    double lastBegin;
    int passed;
    bool runsBack;

    private protected override double Length => length;

    /// <summary>After all that is there.</summary>
    public TweenSequence Append(Tween step)
    {
        lastBegin = length;
        return Insert(length, step);
    }

    /// <summary>Together with what was appended last.</summary>
    public TweenSequence Join(Tween step) => Insert(lastBegin, step);

    /// <summary>
    /// Reads the step's delay and loops here, so they must be set before: a delay of 1 and two
    /// loops of 3 seconds, inserted at 2, run from 3 to 9.
    /// </summary>
    public TweenSequence Insert(double at, Tween step)
    {
        if (step.Sequence is not null || step.HasStarted)
            throw new InvalidOperationException("A tween that has started or is a step already can't become one.");
        step.Sequence = this;
        var begin = at + step.StartDelay;
        steps.Add((step, begin));
        Add(new TweenMoment(begin, moments.Count, step));
        Add(new TweenMoment(begin + step.Total, moments.Count, step) { Ends = true });
        return this;
    }

    /// <summary>Runs whenever the sequence comes past it.</summary>
    public TweenSequence Insert(double at, Action callback)
    {
        Add(new TweenMoment(at, moments.Count, null) { Callback = callback });
        return this;
    }

    public TweenSequence Interval(double seconds)
    {
        lastBegin = length;
        length += Math.Max(seconds, 0);
        return this;
    }

    public TweenSequence Callback(Action callback)
    {
        lastBegin = length;
        return Insert(length, callback);
    }

    private protected override void ReadStart() => moments.Sort();

    private protected override void Write(int loop, double elapsed, bool back)
    {
        // A callback may seek or kill this sequence, which changes Moves; the rest of this walk is
        // then out of date and stops.
        var move = Moves;
        runsBack = back;
        var to = back ? length - elapsed : elapsed;
        while (passed < moments.Count && moments[passed].Time <= to + Tolerance && move == Moves)
            moments[passed++].Pass();
        while (passed > 0 && moments[passed - 1].Time > to + Tolerance && move == Moves)
            moments[--passed].PassBack();
        // The end is left out because the step's end moment has already brought it there.
        foreach (var (tween, begin) in steps)
            if (move == Moves && !tween.Apart && to >= begin - Tolerance && to < begin + tween.Total - Tolerance)
                tween.MoveTo(to - begin);
    }

    private protected override void WriteStart()
    {
        // Last step first, so that where several move the same value, the earliest one's start
        // value is written last and stays.
        for (var i = steps.Count - 1; i >= 0; i--)
            steps[i].Tween.Rewind();
        passed = 0;
    }

    private protected override void WriteEnd(bool back, bool allCallbacks)
    {
        var move = Moves;
        // Cut short in a forward loop, the moments ahead still have to run, even if the last loop
        // runs back and rewinds them afterwards.
        while (!(back && runsBack) && passed < moments.Count && move == Moves)
            moments[passed++].Complete(allCallbacks);
        if (back && move == Moves)
            WriteStart();
    }

    private protected override void BeginLoop()
    {
        if (LoopKind != Loop.BackAndForth)
            WriteStart();
    }

    private protected override void OnEnded()
    {
        // Steps outlive their own end so that further loops can rewind them; they die here.
        foreach (var (tween, _) in steps)
            tween.Kill();
    }

    void Add(TweenMoment moment)
    {
        if (HasStarted)
            throw new InvalidOperationException("A sequence that has started can't be changed.");
        moments.Add(moment);
        length = Math.Max(length, moment.Time);
    }
}

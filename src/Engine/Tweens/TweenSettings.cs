using System;

namespace Engine;

/// <summary>What every tween can be told before it starts. Setting a callback replaces the one before.</summary>
public static class TweenSettings
{
    public static T Delay<T>(this T tween, double seconds) where T : Tween
    {
        tween.StartDelay = seconds;
        return tween;
    }

    /// <summary>Runs that many times in all; −1 never ends by itself.</summary>
    public static T Loops<T>(this T tween, int count, Loop kind = Loop.Restart) where T : Tween
    {
        tween.LoopCount = count == 0 ? 1 : count;
        tween.LoopKind = kind;
        return tween;
    }

    /// <summary>Runs on the real clock, whatever <see cref="Clock.Scale"/> says.</summary>
    public static T RealTime<T>(this T tween) where T : Tween
    {
        tween.IgnoresScale = true;
        return tween;
    }

    /// <summary>Can be played again after its end. Whoever keeps a tween kills it.</summary>
    public static T Keep<T>(this T tween) where T : Tween
    {
        tween.Kept = true;
        return tween;
    }

    /// <summary>Names the object with which the tween ends, and by which <see cref="Tween.Kill(object)"/> finds it.</summary>
    public static T On<T>(this T tween, object target) where T : Tween
    {
        tween.Target = target;
        return tween;
    }

    /// <summary>Runs once in the tween's life, after its delay and before it reads its start value.</summary>
    public static T OnStart<T>(this T tween, Action? callback) where T : Tween
    {
        tween.Started = callback;
        return tween;
    }

    /// <summary>Runs after every change of the value.</summary>
    public static T OnUpdate<T>(this T tween, Action? callback) where T : Tween
    {
        tween.Updated = callback;
        return tween;
    }

    /// <summary>Runs at the end of every loop, the last one included.</summary>
    public static T OnLoop<T>(this T tween, Action? callback) where T : Tween
    {
        tween.Looped = callback;
        return tween;
    }

    public static T OnComplete<T>(this T tween, Action? callback) where T : Tween
    {
        tween.Completed = callback;
        return tween;
    }

    /// <summary>Runs at every end of the tween's life but that of its target.</summary>
    public static T OnKill<T>(this T tween, Action? callback) where T : Tween
    {
        tween.Killed = callback;
        return tween;
    }
}

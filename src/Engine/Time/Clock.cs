using System;

namespace Engine;

/// <summary>The frame's time in seconds. Inside a tick it reads as the tick's own.</summary>
public static class Clock
{
    /// <summary>Length of a physics step.</summary>
    public const double TickLength = 0.02;

    const double ShortestFrame = 0.0001;
    const double LongestFrame = 0.1;

    /// <summary>Weight of the last frame in the smoothed one.</summary>
    const double Smoothing = 0.2;

    /// <summary>Of a hurry that nobody ends: the player may have been asked for something meanwhile.</summary>
    const double LongestHurry = 10;

    static double pending;
    static double hurryEnd;
    static double frameTime;
    static double frameDelta;
    static double nextTick = TickLength;

    public static double Delta { get; private set; }

    public static double Time { get; private set; }

    /// <summary>That of the frame also inside its ticks, which lie before it.</summary>
    public static double FrameTime => frameTime;

    /// <summary>That of the frame, without the jolts of single ones.</summary>
    public static double SmoothDelta { get; private set; }

    /// <summary>When the last tick was.</summary>
    public static double TickTime => nextTick - TickLength;

    public static double RealDelta { get; private set; }

    public static double RealTime { get; private set; }

    public static int Frame { get; private set; }

    /// <summary>Number of frames so far that were drawn; see <see cref="Hurry"/>.</summary>
    public static int Picture { get; private set; }

    /// <summary>Speed of <see cref="Time"/> against <see cref="RealTime"/>.</summary>
    public static double Scale { get; set; } = 1;

    /// <summary>For recordings: every frame lasts one such part of a second, however long it takes. 0 for real time.</summary>
    public static int CaptureRate { get; set; }

    /// <summary>Frames a second, from 30 to 60; the frame limiter keeps it, whatever the monitor does.</summary>
    public static int FrameRate
    {
        get;
        set => field = Math.Clamp(value, 30, 60);
    } = 60;

    internal static bool InTick { get; private set; }

    /// <summary>Number of ticks so far.</summary>
    internal static int Ticks { get; private set; }

    internal static bool Hurries => RealTime < hurryEnd;

    /// <summary>
    /// For loading behind a screen that covers everything: frames follow each other without a pause, and only some are drawn.
    /// </summary>
    public static void Hurry(bool isOn) => hurryEnd = isOn ? RealTime + LongestHurry : 0;

    /// <summary>Time that the next frame takes over: measured by the program, made up by tests.</summary>
    public static void Advance(double seconds) => pending += seconds;

    internal static void BeginFrame(bool isDrawn)
    {
        if (isDrawn)
            Picture++;
        RealDelta = CaptureRate > 0 ? 1.0 / CaptureRate : Math.Clamp(pending, ShortestFrame, LongestFrame);
        RealTime += RealDelta;
        Delta = frameDelta = RealDelta * Scale;
        SmoothDelta += (Delta - SmoothDelta) * Smoothing;
        Time = frameTime = frameTime + frameDelta;
        Frame++;
        pending = 0;
    }

    /// <summary>Goes on to the next tick that is due in this frame.</summary>
    internal static bool BeginTick()
    {
        if (nextTick > frameTime + 1e-9)
            return false;
        InTick = true;
        Ticks++;
        Delta = TickLength;
        Time = nextTick;
        nextTick += TickLength;
        return true;
    }

    internal static void EndTick()
    {
        InTick = false;
        Delta = frameDelta;
        Time = frameTime;
    }

    /// <summary>Share of a tick that has passed since the last one.</summary>
    internal static double TickProgress => Math.Clamp(1 - (nextTick - frameTime) / TickLength, 0, 1);
}

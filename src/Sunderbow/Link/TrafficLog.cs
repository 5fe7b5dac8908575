using System;
using System.Threading;

namespace Sunderbow.Tqx;

/// <summary>What went one way in each of the last 15 minutes' seconds.</summary>
sealed class TrafficLog(TimeProvider clock)
{
    const int Seconds = 900;

    readonly Lock sync = new();
    readonly Second[] seconds = new Second[Seconds];
    readonly long start = clock.GetTimestamp();

    public void Add(int size)
    {
        lock (sync)
        {
            var now = Now;
            ref var second = ref seconds[now % Seconds];
            if (second.Time != now)
                second = new Second { Time = now };
            second.Count++;
            second.TotalSize += size;
            second.PeakSize = Math.Max(second.PeakSize, size);
        }
    }

    /// <summary>Whether <paramref name="size"/> more bytes would pass a limit that the last second has already used up in part.</summary>
    public bool IsFull(int size, long bitsPerSecond)
    {
        lock (sync)
        {
            var before = Now - 1;
            var last = seconds[(before + Seconds) % Seconds];
            return size > 0 && bitsPerSecond > 0 && last.Time == before && last.TotalSize != 0
                && (last.TotalSize + size) * 8 >= bitsPerSecond;
        }
    }

    /// <summary>Seconds since the start, rounded up, so that 0 marks an unused slot.</summary>
    long Now => (long)Math.Ceiling(clock.GetElapsedTime(start).TotalSeconds);

    struct Second
    {
        public long Time;
        public int Count;
        public long TotalSize;
        public int PeakSize;
    }
}

using System;

namespace Engine;

/// <summary>
/// Has the memory of pixels freed that the device has taken over. Steady play allocates nothing, so the collector would never come by itself.
/// </summary>
static class LeftPixels
{
    const long Many = 32 << 20;

    /// <summary>Seconds without new ones that count as the end of a load.</summary>
    const double Rest = 2;

    static long bytes;
    static double last;

    public static void Add(int pixels) => (bytes, last) = (bytes + pixels * 4L, Clock.RealTime);

    /// <summary>Once a frame. The collector works beside the game.</summary>
    public static void Collect()
    {
        if (bytes < Many || Clock.RealTime < last + Rest)
            return;
        bytes = 0;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }
}

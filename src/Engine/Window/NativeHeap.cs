using System;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Memory that libraries take from the system, on Linux. Elsewhere nothing needs to be done.</summary>
static unsafe class NativeHeap
{
    static delegate* unmanaged<nuint, int> trim;

    /// <summary>
    /// Without a graphics card, each frame takes large pieces of memory from the system. Giving them back stops all threads that draw, and
    /// costs a third of the frame.
    /// </summary>
    public static void KeepFreed()
    {
        const int trimThreshold = -1;
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out var library)
            || !NativeLibrary.TryGetExport(library, "mallopt", out var set) || !NativeLibrary.TryGetExport(library, "malloc_trim", out var found))
            return;
        ((delegate* unmanaged<int, int, int>)set)(trimThreshold, int.MaxValue);
        trim = (delegate* unmanaged<nuint, int>)found;
    }

    /// <summary>Gives back what has gathered since. For moments when the screen is covered, as it takes some milliseconds.</summary>
    public static void GiveBack()
    {
        if (trim != null)
            trim(0);
    }
}

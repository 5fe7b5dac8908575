/*
 * Takes one KeepOut hold per region in Hold and gives them all back in Dispose, after which Hold
 * may be called again.
 */
using System;
using Dravik;

namespace Yarv;

/// <summary>Keeps several parts of the HUD out together.</summary>
sealed class HudHold(params TweenUI[] regions) : IDisposable
{
    readonly LockingContext[] holds = new LockingContext[regions.Length];
    bool isHeld;

    public void Hold()
    {
        if (isHeld)
            return;
        isHeld = true;
        for (var i = 0; i < regions.Length; i++)
            holds[i] = regions[i].KeepOut(this);
    }

    public void Dispose()
    {
        // Before the first Hold the array has only default entries.
        if (!isHeld)
            return;
        isHeld = false;
        foreach (var hold in holds)
            hold.Dispose();
    }
}

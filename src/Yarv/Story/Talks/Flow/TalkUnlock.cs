/*
 * Setup gathers the ids, Play stops a skip and makes the panel give way, and the subclass opens
 * its own panel in Open. The talk waits until that panel calls onClose, so Open has to pass it on.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;

namespace Yarv;

/// <summary>Presents what the player has won. The stage gives way to it, and nobody skips it.</summary>
public abstract class TalkUnlock : TalkEventBase
{
    readonly List<int> ids = [];

    public sealed override IEnumerator? Play()
    {
        if (ids.Count == 0)
            return null;
        Controller.StopSkip(false);
        return WithoutTaps(Panel.GiveWay(Present()));
    }

    protected sealed override void Setup(TalkLine line)
    {
        // The last cell isn't read, and cells with 0 or less are passed over.
        for (var cell = TalkLine.Value; cell < line.Cells.Length - 1; cell++)
            if (line.Int(cell) is > 0 and var id)
                ids.Add(id);
    }

    protected abstract void Open(IReadOnlyList<int> won, Action onClose);

    IEnumerator Present()
    {
        yield return new WaitForCallback(done => Open(ids, done));
    }
}

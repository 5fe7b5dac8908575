using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv;

// What a script has changed and would take back itself, later on.
public sealed partial class EventManager
{
    readonly Dictionary<object, Action> changes = [];

    /// <summary>Lets an event that is cut off leave nothing as its script has made it.</summary>
    /// <param name="what">Any key, by which the script's next change of the same thing replaces this one.</param>
    /// <param name="undo">Null when the script itself has taken the change back.</param>
    public void Remember(object what, Action? undo)
    {
        if (undo is null)
            changes.Remove(what);
        else
            changes[what] = undo;
    }

    void TakeBackChanges()
    {
        foreach (var undo in changes.Values.ToArray())
            undo();
        changes.Clear();
    }
}

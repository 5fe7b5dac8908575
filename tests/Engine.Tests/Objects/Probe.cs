/*
 * Appends a line with the object's name and a word for each hook that runs to one static list
 * shared by probes, which therefore also holds entries from earlier uses.
 */
using System.Collections.Generic;

/// <summary>Writes down which of its hooks ran.</summary>
public class Probe : Component
{
    public static List<string> Calls { get; } = [];

    protected override void OnCreated() => Note("created");

    protected override void OnEnabled() => Note("enabled");

    protected override void OnFirstFrame() => Note("first");

    protected override void OnFrame() => Note("frame");

    protected override void OnDisabled() => Note("disabled");

    protected override void OnDestroyed() => Note("destroyed");

    /// <summary>
    /// Notes also whether the component equals null by now.
    /// </summary>
    private protected override void OnLeaving() => Note(this == null ? "leaving as none" : "leaving");

    void Note(string what) => Calls.Add($"{Name} {what}");
}

using System.Collections.Generic;

namespace Engine;

/// <summary>Puts clips into the slots of a state graph that many bodies share.</summary>
public sealed class ClipTable : DataAsset
{
    [Stored] readonly StateGraph? graph;
    [Stored] readonly List<string> slots = [];
    [Stored] readonly List<Clip> clips = [];

    ClipTable()
    {
    }

    public ClipTable(StateGraph graph)
    {
        Name = graph.Name;
        this.graph = graph;
    }

    /// <summary>Over the same graph, with the clips that the other table has now.</summary>
    public ClipTable(ClipTable other)
    {
        Name = other.Name;
        graph = other.graph;
        slots.AddRange(other.slots);
        clips.AddRange(other.clips);
    }

    public StateGraph? Graph => graph;

    /// <summary>Counts changes, for the animators that play it.</summary>
    internal int Version { get; private set; }

    /// <summary>Null leaves the slot to the graph's own clip.</summary>
    public Clip? this[string slot]
    {
        get => slots.IndexOf(slot) is var at and >= 0 ? clips[at] : null;
        set
        {
            Version++;
            var at = slots.IndexOf(slot);
            if (at >= 0)
            {
                slots.RemoveAt(at);
                clips.RemoveAt(at);
            }

            if (value == null)
                return;
            slots.Add(slot);
            clips.Add(value);
        }
    }
}

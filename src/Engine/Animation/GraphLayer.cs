using System.Collections.Generic;

namespace Engine;

/// <summary>States of which one plays at a time. The first one made is where it begins.</summary>
public sealed class GraphLayer
{
    [Stored] readonly List<GraphState> states = [];
    [Stored] readonly List<GraphTransition> fromAny = [];

    internal GraphLayer()
    {
    }

    internal List<GraphTransition> Anywhere => fromAny;

    internal GraphState? Default => states.Count > 0 ? states[0] : null;

    /// <summary>Plays what the clip table has under the slot, which is the state's own name unless given, or else the clip.</summary>
    public GraphState State(string name, string? slot = null, Clip? clip = null)
    {
        var state = new GraphState(name, new GraphMotion(slot ?? clip?.Name ?? name, clip, 0));
        states.Add(state);
        return state;
    }

    /// <summary>Leads to a state from every other one.</summary>
    public GraphTransition FromAny(string state, float share = 0)
    {
        var transition = new GraphTransition(state, share);
        fromAny.Add(transition);
        return transition;
    }

    internal GraphState? Find(int id)
    {
        foreach (var state in states)
            if (state.Id == id)
                return state;
        return null;
    }
}

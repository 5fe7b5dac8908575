using System.Collections.Generic;

namespace Engine;

/// <summary>One clip, or several blended by a parameter, with the ways that lead on.</summary>
public sealed class GraphState
{
    [Stored] readonly string name = "";
    [Stored] readonly List<GraphMotion> motions = [];
    [Stored] readonly List<GraphTransition> transitions = [];
    [Stored] readonly List<StateBehaviour> behaviours = [];
    [Stored] string? blendedBy;

    int id;

    GraphState()
    {
    }

    internal GraphState(string name, GraphMotion motion)
    {
        this.name = name;
        motions.Add(motion);
    }

    public string Name => name;

    internal int Id => id != 0 ? id : id = Crc32.Of(name);

    internal List<GraphMotion> Motions => motions;

    internal List<GraphTransition> Transitions => transitions;

    internal List<StateBehaviour> Behaviours => behaviours;

    internal int BlendId => blendedBy is null ? 0 : field != 0 ? field : field = Crc32.Of(blendedBy);

    /// <summary>Plays these slots instead, each alone at its value of the parameter and mixed between them; values ascend.</summary>
    public GraphState Blend(string parameter, params (float At, string Slot)[] slots)
    {
        blendedBy = parameter;
        motions.Clear();
        foreach (var (at, slot) in slots)
            motions.Add(new GraphMotion(slot, null, at));
        return this;
    }

    /// <summary>A way on to another state, cross-fading over a share of this state's length.</summary>
    public GraphTransition To(string state, float share = 0)
    {
        var transition = new GraphTransition(state, share);
        transitions.Add(transition);
        return transition;
    }

    public GraphState With(StateBehaviour behaviour)
    {
        behaviours.Add(behaviour);
        return this;
    }
}

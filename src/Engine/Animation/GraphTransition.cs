using System.Collections.Generic;

namespace Engine;

/// <summary>A way to another state, open while all its conditions hold.</summary>
public sealed class GraphTransition
{
    [Stored] readonly string state = "";
    [Stored] readonly float share;
    [Stored] readonly List<GraphCondition> conditions = [];
    [Stored] float after;

    int id;

    GraphTransition()
    {
    }

    internal GraphTransition(string state, float share)
    {
        this.state = state;
        this.share = share;
    }

    internal int StateId => id != 0 ? id : id = Crc32.Of(state);

    internal float Share => share;

    /// <summary>Only once the state has played so many lengths; 1 is its end.</summary>
    public GraphTransition After(float lengths)
    {
        after = lengths;
        return this;
    }

    public GraphTransition When(string parameter) => Above(parameter, 0.5f);

    public GraphTransition Unless(string parameter) => Below(parameter, 0.5f);

    public GraphTransition Above(string parameter, float value) => Add(new GraphCondition(parameter, value, true));

    public GraphTransition Below(string parameter, float value) => Add(new GraphCondition(parameter, value, false));

    /// <summary>Whether the way is open after so many lengths of the state; a trigger that opened it goes off.</summary>
    internal bool Take(Animator animator, double lengths)
    {
        if (lengths < after - 1e-6)
            return false;
        foreach (var condition in conditions)
            if (!condition.Holds(animator))
                return false;
        foreach (var condition in conditions)
            animator.Use(condition.Parameter);
        return true;
    }

    GraphTransition Add(GraphCondition condition)
    {
        conditions.Add(condition);
        return this;
    }
}

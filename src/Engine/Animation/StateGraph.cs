using System.Collections.Generic;

namespace Engine;

/// <summary>
/// States of an animator and the ways between them. One graph serves many bodies: a <see cref="ClipTable"/> says which clips it plays.
/// <code>
/// var graph = new StateGraph("door").Switch("isOpen");
/// graph.State("Closed").To("Open").When("isOpen");
/// graph.State("Open").To("Closed", share: 0.2f).Unless("isOpen");
/// </code>
/// </summary>
public sealed class StateGraph : DataAsset
{
    [Stored] readonly List<GraphParameter> parameters = [];
    [Stored] readonly List<GraphLayer> layers = [];

    StateGraph()
    {
    }

    public StateGraph(string name)
    {
        Name = name;
        layers.Add(new GraphLayer());
    }

    public IReadOnlyList<GraphParameter> Parameters => parameters;

    internal List<GraphLayer> Layers => layers;

    public StateGraph Number(string name, float value = 0) => Add(name, ParameterKind.Number, value);

    public StateGraph Switch(string name, bool on = false) => Add(name, ParameterKind.Switch, on ? 1 : 0);

    public StateGraph Trigger(string name) => Add(name, ParameterKind.Trigger, 0);

    /// <summary>A state of the first layer; see <see cref="GraphLayer.State"/>.</summary>
    public GraphState State(string name, string? slot = null, Clip? clip = null) => layers[0].State(name, slot, clip);

    /// <summary>Leads to a state of the first layer from every other one.</summary>
    public GraphTransition FromAny(string state, float share = 0) => layers[0].FromAny(state, share);

    /// <summary>Another layer, whose clips cover those of the layers before.</summary>
    public GraphLayer Layer()
    {
        layers.Add(new GraphLayer());
        return layers[^1];
    }

    internal GraphParameter? Find(int id)
    {
        foreach (var parameter in parameters)
            if (parameter.Id == id)
                return parameter;
        return null;
    }

    StateGraph Add(string name, ParameterKind kind, float value)
    {
        parameters.Add(new GraphParameter(name, kind, value));
        return this;
    }
}

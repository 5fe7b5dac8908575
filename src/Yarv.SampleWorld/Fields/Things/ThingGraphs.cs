using Vistrel;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>What the graphs of things are put together from.</summary>
static class ThingGraphs
{
    /// <param name="id">Things name their graph by it.</param>
    public static void AddGraph(this WorldBuilder world, int id, StateMachine graph) => world.Add(
        AssetPath.PlacementObjectState.Of(id),
        new VistrelAsset { Name = $"{id:D8}", Root = graph });

    public static void LeadTo(this Node from, Node to, Condition when) => from.Transitions.Add(new Transition { ToNode = to, Conditions = [when] });
}

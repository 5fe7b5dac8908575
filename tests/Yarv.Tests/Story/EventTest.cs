using System.Collections.Generic;
using Vistrel;
using Vistrel.Actions;
using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;

namespace Yarv.Tests;

/// <summary>Events with scripts of their own, which play beside a game without field.</summary>
public abstract class EventTest : PlayerTest
{
    protected EventTest() => UserManager.I.MyUser.MainChara = Player;

    private protected static EventManager Events => EventManager.I;

    /// <summary>Ships a script of steps that follow each other. The event ends after the last one.</summary>
    protected static void Store(int id, IReadOnlyList<FsmVariable> variables, params StateAction[] steps)
    {
        List<Node> nodes = [];
        foreach (var action in (StateAction[])[.. steps, new EndEvent()])
            nodes.Add(new State { Name = $"{nodes.Count}", Actions = [action], IsStartNode = nodes.Count == 0 });
        for (var i = 1; i < nodes.Count; i++)
            nodes[i - 1].Transitions.Add(new Transition { ToNode = nodes[i], Conditions = [new CheckEndActions()] });
        ShippedBundles.Add(AssetPath.EventData.Of(id), new VistrelAsset
        {
            Name = $"{id}", Root = new StateMachine { Name = $"{id}", Nodes = nodes, Variables = [.. variables] },
        });
    }

    /// <summary>Begins an event beside the game.</summary>
    protected static void Play(int id, System.Action? onFinish = null) =>
        Events.PlayEvent(id, fastStart: true, canControlPlayer: true, onFinish: onFinish);
}

using System;
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>
/// The timeline of an attack, a skill or any other motion: actions that follow each other, with all that happens on the way.
/// </summary>
public sealed class ActionObjectTable : DataAsset
{
    /// <summary>Loaded together with the timeline.</summary>
    [Stored] public NeedResourceInfo[] NeedResources = [];

    /// <summary>The calls to the character's own methods that <see cref="ActionObjectEventOrderingAction"/> events make, by name.</summary>
    [Stored] public OrderingAction[] OrderingActions = [];

    [Stored] public ActionObject[] ActionObjects = [];

    public OrderingAction? GetOrderingAction(string name) => Array.Find(OrderingActions, action => action.DispName == name);

    /// <summary>Lists where the timeline's hits will be, from the character's place and as it faces.</summary>
    public void GetHitRects(Character owner, List<Rect> hitRects)
    {
        hitRects.Clear();
        foreach (var action in ActionObjects)
            foreach (var ev in action.Events)
                if (ev is ActionObjectEventHit hit)
                    hitRects.Add(hit.GetRect(owner));
    }
}

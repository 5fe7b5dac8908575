using System;
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Calls methods of the character itself.</summary>
public sealed class ActionObjectEventOrderingAction : ActionObjectEvent
{
    /// <summary>One of the timeline's <see cref="ActionObjectTable.OrderingActions"/>.</summary>
    [Stored] public string DispName = "";

    /// <summary>The values of all its methods, one after the other.</summary>
    [Stored] public string[] Args = [];

    public override void OnReach(ActionEventParam param) => param.Owner.ActionObjectPlayer.PlayEventDelegate(this);

    /// <summary>Prepares the calls for one character. Methods that it doesn't offer are left out.</summary>
    public Action? Bind(OrderingAction action, IReadOnlyDictionary<string, Action<object[]>> methods)
    {
        Action? calls = null;
        var texts = Args.AsSpan();
        foreach (var method in action.Methods)
        {
            var values = method.GetArgs(texts);
            texts = texts[Math.Min(values.Length, texts.Length)..];
            if (methods.TryGetValue(method.AttrName, out var call))
                calls += () => call(values!);
        }

        return calls;
    }
}

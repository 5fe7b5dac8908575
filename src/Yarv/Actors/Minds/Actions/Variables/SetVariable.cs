/*
 * Hands Value to a variable that the base finds by name in another object's graph, once on entry.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.Variable;

/// <summary>Writes into the variable.</summary>
public sealed class SetVariable : OtherGraphAction
{
    [Stored] public FsmVariable Value = new FsmInt();

    protected override void Act(FsmVariable variable) => variable.SetValue(Value);
}

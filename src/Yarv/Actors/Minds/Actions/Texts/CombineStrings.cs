/*
 * Joins First and Second in that order with nothing between them; a null text counts as empty.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>Puts two texts together.</summary>
public sealed class CombineStrings : ValueAction
{
    [Stored] public FsmString First = new();
    [Stored] public FsmString Second = new();
    [Stored] public FsmString Store = new();

    protected override void Write() => Store.Value = First.Value + Second.Value;
}

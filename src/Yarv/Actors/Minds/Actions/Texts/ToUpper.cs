/*
 * Writes the upper-case form of Value into Store whenever the base's update calls Write, by rules
 * that don't depend on the player's language.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>The text in capital letters.</summary>
public sealed class ToUpper : ValueAction
{
    [Stored] public FsmString Value = new();
    [Stored] public FsmString Store = new();

    protected override void Write() => Store.Value = Value.Value!.ToUpperInvariant();
}

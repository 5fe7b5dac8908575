/*
 * Uses the invariant culture, so the result doesn't depend on the player's language; Value must
 * hold a text.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>The text in small letters.</summary>
public sealed class ToLower : ValueAction
{
    [Stored] public FsmString Value = new();
    [Stored] public FsmString Store = new();

    protected override void Write() => Store.Value = Value.Value!.ToLowerInvariant();
}

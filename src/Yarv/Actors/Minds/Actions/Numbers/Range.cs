/*
 * Hands Min and Max to the random source as they stand, without ordering or checking them first.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>Draws a number between two others.</summary>
public sealed class Range : ValueAction
{
    [Stored] public FsmFloat Min = new();
    [Stored] public FsmFloat Max = new();
    [Stored] public FsmFloat Store = new();

    protected override void Write() => Store.Value = Random.Float(Min.Value, Max.Value);
}

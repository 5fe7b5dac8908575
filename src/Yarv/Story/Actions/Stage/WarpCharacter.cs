/*
 * Moves the actor to WarpToPos, counted from the origin that PosType names.
 */
using System.Numerics;
using Engine;
using Vistrel.Actions.YarvCharacter;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Puts a character somewhere else.</summary>
public sealed class WarpCharacter : EventCharacterStep
{
    [Stored] public CommonEventAction.PosType PosType;
    [Stored] public Vector2 WarpToPos;

    /// <summary>
    /// With BY_SELF, (2, 0) takes an actor from (5, 1) to (7, 1).
    /// </summary>
    protected override void Do(Character actor) => CommonEventAction.Warp(actor, WarpToPos, PosType);
}

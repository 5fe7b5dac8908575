using System;
using System.Numerics;

namespace Yarv.SampleWorld;

/// <summary>What stands at a letter of a plan, with its parameters.</summary>
sealed record PlacedThing(Thing Kind)
{
    /// <summary>Writes what it is told, and may turn or move it.</summary>
    public Action<PlacementSaveData>? Fill { get; init; }

    /// <summary>The number by which others in the field find it; −1 for none.</summary>
    public int EventId { get; init; } = -1;

    /// <summary>Whether the room keeps its state for everybody.</summary>
    public bool IsShared { get; init; } = true;

    /// <summary>From the middle of the letter's lower edge.</summary>
    public Vector2 Offset { get; init; }
}

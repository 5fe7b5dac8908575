using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Where a stop stands.</summary>
public sealed class FastTravelObjectData
{
    [Stored] public int FastTravelId;
    [Stored] public Vector2 Position;
}

using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Where a field ends and a neighbour begins.</summary>
public sealed class ConnectionField
{
    [Stored] public int ConnectionFieldId;
    [Stored] public Vector2 Position;
}

using System.Numerics;

namespace Yarv;

/// <summary>A line that runs through several chips, in the stage.</summary>
/// <param name="Layer">The object layer of the chip where it was begun.</param>
public sealed record CombineEdgeCollider2DData(Vector2[] Points, int Layer);

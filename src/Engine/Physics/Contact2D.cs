using System.Numerics;

namespace Engine;

/// <summary>Where two solid colliders touch, as one of them is told of it.</summary>
/// <param name="Collider">The other collider.</param>
/// <param name="Count">1 or 2.</param>
/// <param name="Second">The same as <paramref name="First"/> where there is only one point.</param>
public readonly record struct Contact2D(Collider2D Collider, int Count, Vector2 First, Vector2 Second)
{
    /// <summary>The object of the other's body or, without one, of its collider.</summary>
    public SceneObject Object => Collider.Body is { } body ? body.Object : Collider.Object;
}

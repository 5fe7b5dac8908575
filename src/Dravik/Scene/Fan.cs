/*
 * Draws its shape by a material: the angle goes in as a shader property, while the radius scales a
 * separate object.
 */
using System.Numerics;
using Engine;

namespace Dravik;

/// <summary>A sector of a circle.</summary>
public sealed class Fan : Component
{
    static readonly int Degree = Shader.Id("_Degree");

    /// <summary>Its scale is the radius.</summary>
    [Stored] public SceneObject Scaler;

    [Stored] public MeshRenderer Sprite;

    public void SetDegree(float degree) => Sprite.Material.Set(Degree, degree);

    public void SetColor(Color color) => Sprite.Material.Colour = color;

    /// <summary>
    /// The scale is the same on all three axes: 5 gives (5, 5, 5).
    /// </summary>
    public void SetRadius(float radius) => Scaler.Transform.LocalScale = new Vector3(radius);
}

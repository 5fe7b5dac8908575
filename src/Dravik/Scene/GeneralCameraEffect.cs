using Engine;

namespace Dravik;

/// <summary>An effect's material that each camera may change for itself.</summary>
public sealed class GeneralCameraEffect : Component
{
    [Stored] Material material = null!;

    /// <summary>A copy of the stored one.</summary>
    public Material Material => material;

    protected override void OnCreated() => material = new Material(material);
}

using Engine;

namespace Dravik;

/// <summary>Holds a material of its own for an effect.</summary>
public sealed class GeneralCameraEffect : Component
{
    [Stored] public Material Material;

    protected override void OnCreated() => Material = new Material(Material);
}

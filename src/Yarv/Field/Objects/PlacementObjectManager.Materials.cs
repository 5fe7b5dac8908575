using Engine;

namespace Yarv;

public sealed partial class PlacementObjectManager
{
    /// <summary>Draws the line round things that can be acted on.</summary>
    [Stored] public Material? OutlineMaterial;
}

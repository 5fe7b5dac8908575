/*
 * On creation it puts a copy of one material into the renderer's slot, then moves that copy's
 * texture placement every frame by speed times elapsed time.
 */
using System.Numerics;
using Engine;

namespace Dravik;

/// <summary>Moves the picture of a material on, on a copy that this renderer has for itself.</summary>
public sealed class SM_UVScroller : Component
{
    /// <summary>
    /// Must be a valid index into the renderer's shared materials. It is read only on creation.
    /// </summary>
    [Stored] public int TargetMaterialSlot;

    /// <summary>Pictures a second.</summary>
    [Stored] public float SpeedY = 0.5f;

    [Stored] public float SpeedX;

    Renderer renderer = null!;
    Material material = null!;

    protected override void OnCreated()
    {
        renderer = Get<Renderer>()!;
        material = new Material(renderer.SharedMaterials[TargetMaterialSlot]);
        // The other slots keep their materials, as the whole array is assigned back.
        Material[] materials = [.. renderer.SharedMaterials];
        materials[TargetMaterialSlot] = material;
        renderer.SharedMaterials = materials;
    }

    protected override void OnFrame()
    {
        // Z and W move, X and Y are kept.
        var place = material.Values.Has(Shaders.MainTexturePlace) ? material.Values.Vector(Shaders.MainTexturePlace) : new Vector4(1, 1, 0, 0);
        // Takes one whole picture off, so 1.02 becomes 0.02.
        if (place.Z is > 1 or < -1)
            place.Z -= place.Z > 1 ? 1 : -1;
        place.Z += (float)Clock.Delta * SpeedX;
        place.W += (float)Clock.Delta * SpeedY;
        material.Set(Shaders.MainTexturePlace, place);
    }

    protected override void OnDestroyed() => Destroy(renderer);
}

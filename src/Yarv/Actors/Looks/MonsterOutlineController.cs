/*
 * Swaps the material of a monster's mesh and pulses the outline colour in its property block.
 * Setup must come first: it stores the owner and remembers the material that detaching puts back.
 * The first attach makes the tween, detaching pauses it, later attaches restart it, and Cleanup
 * kills it.
 */
using Engine;

namespace Yarv;

/// <summary>Gives a monster another material, whose outline pulses.</summary>
public sealed class MonsterOutlineController : IOutlineController
{
    const double PulseTime = 0.5;

    Monster owner = null!;
    /// <summary>
    /// Divided by the monster's scale on attaching: 2 at a scale of 4 is written as 0.5.
    /// </summary>
    float outlineSize;
    Tween? pulse;

    public bool IsValidOutline { get; private set; }

    /// <summary>
    /// CharacterPartsFlashController replaces this and OutlineMaterial; a new value is worn from
    /// the next detach or attach on.
    /// </summary>
    public Material? DefaultMaterial { get; set; }

    public Material? OutlineMaterial { get; set; }

    public void Setup(Monster owner, float outlineSize)
    {
        this.owner = owner;
        this.outlineSize = outlineSize;
        DefaultMaterial = owner.MySkinnedMeshRenderer!.SharedMaterial;
        OutlineMaterial = CharacterManager.I.MonsterOutlineMaterial;
    }

    public void AttachOutlineMaterial()
    {
        IsValidOutline = true;
        if (pulse is null)
            pulse = Tween.To(owner, GetColour, SetColour, Color.White, PulseTime)
                .From(Color.Black).Ease(Ease.InOutQuad).Loops(-1, Loop.BackAndForth).Keep();
        else
            pulse.Restart();

        // As wide on a big monster as on a small one.
        if (owner.BaseScale > 0)
            owner.MaterialPropertyBlock.Set(GraphicsManager.I.PropertyID.OutlineSize, outlineSize / owner.BaseScale);
        Wear(OutlineMaterial);
    }

    public void DetachOutlineMaterial()
    {
        IsValidOutline = false;
        pulse?.Pause();
        Wear(DefaultMaterial);
    }

    /// <summary>
    /// Nothing to redraw: this outline comes from the material, not from pictures of body and
    /// clothes.
    /// </summary>
    public void RepaintOutline(Texture? body, Texture? equip, bool isBodyMask, float outlineSize)
    {
    }

    public void Cleanup()
    {
        DetachOutlineMaterial();
        pulse?.Kill();
        pulse = null;
    }

    static Color GetColour(Monster monster) => monster.MaterialPropertyBlock.Colour(GraphicsManager.I.PropertyID.OutlineColor);

    static void SetColour(Monster monster, Color colour) =>
        monster.MaterialPropertyBlock.Set(GraphicsManager.I.PropertyID.OutlineColor, colour);

    void Wear(Material? material)
    {
        // Without a material the mesh keeps the one it wears.
        if (material != null && owner.MySkinnedMeshRenderer != null)
            owner.MySkinnedMeshRenderer.SharedMaterial = material;
    }
}

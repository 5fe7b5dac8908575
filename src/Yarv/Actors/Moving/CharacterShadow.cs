/*
 * Shows one of two renderers under its owner in each late frame, the sprite for a flat camera and
 * the mesh for perspective. The owner supplies the ground hit; the shadow is laid along its normal
 * and fades with the distance to it. OnCreated stores the full colours from which later alphas are
 * derived. Nothing is drawn anew before Setup has given an owner or after FinalForCache has let go
 * of it.
 */
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The soft spot under a character. It lies on the ground, and fades the higher the character is above it.</summary>
[UpdateOrder(UpdateOrders.CharacterShadow)]
public sealed class CharacterShadow : CacheableObject
{
    /// <summary>Units above the ground at which the shadow is gone.</summary>
    const float Height = 8;

    /// <summary>For orthographic cameras.</summary>
    [Stored] public SpriteRenderer MySpriteRenderer = null!;

    /// <summary>Seen in perspective.</summary>
    [Stored] public MeshRenderer MyMeshRenderer = null!;

    /// <summary>
    /// Tints this renderer alone; the shared material keeps its colour.
    /// </summary>
    readonly PropertyBlock tint = new();
    Character? owner;
    Color spriteColour;
    Color meshColour;
    bool isEnabled = true;

    public void Setup(Character owner)
    {
        this.owner = owner;
        Transform.LocalScale = Vector3.One;
        MySpriteRenderer.Enabled = false;
        isEnabled = true;
    }

    public void SetEnable(bool enabled) => isEnabled = enabled;

    public override void FinalForCache()
    {
        owner = null;
        base.FinalForCache();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (MySpriteRenderer == null)
            MySpriteRenderer = Get<SpriteRenderer>()!;
        // Both colours are read before any fade, since SetAlphaRate overwrites the sprite's colour
        // and fades would otherwise multiply.
        spriteColour = MySpriteRenderer.Colour;
        MyMeshRenderer.SortingLayerId = MySpriteRenderer.SortingLayerId;
        meshColour = MyMeshRenderer.SharedMaterial.Values.Colour(GraphicsManager.I.PropertyID.TintColor);
    }

    protected override void OnLateFrame()
    {
        if (owner == null)
            return;
        // Without a camera the sprite is used.
        var isFlat = !CameraManager.IsValid || CameraManager.I.MainCamera == null || CameraManager.I.MainCamera.MyCamera.Orthographic;
        MySpriteRenderer.Object.Active = isFlat;
        MyMeshRenderer.Object.Active = !isFlat;
        Renderer shown = isFlat ? MySpriteRenderer : MyMeshRenderer;

        var body = owner!.MySkinnedMeshRenderer;
        // An owner that has no skinned mesh still casts a shadow.
        var isHidden = !isEnabled || body != null && !body!.Enabled;
        var strength = 0f;
        if (!isHidden && owner.GetRaycastHitForShadow() is { } ground)
        {
            // 2 units up gives 1 - 2 / 8 = 0.75; from 8 units on the result is 0 or less, and the
            // renderer is switched off.
            strength = 1 - (owner.Transform.Position.Y - ground.Point.Y) / Height;
            if (strength > 0)
                LieOn(ground, owner, isFlat);
        }

        shown.Enabled = strength > 0;
        if (strength > 0)
            SetAlphaRate(strength, isFlat);
    }

    void LieOn(Hit2D ground, Character character, bool isFlat)
    {
        var place = new Vector3(ground.Point, character.Transform.Position.Z);
        // The normal of a level floor points up at 90 degrees, which leaves no tilt.
        var tilt = Rotations.AboutZ(Rotations.AngleOf(ground.Normal) - 90);
        var size = character.DispScale;
        if (isFlat)
        {
            Transform.Position = place + new Vector3(0, 0, 0.1f);
            Transform.Rotation = tilt;
            Transform.LocalScale = new Vector3(size, 1);
        }
        else
        {
            Transform.Position = place + new Vector3(0, -0.25f, 0);
            Transform.Rotation = tilt * Rotations.FromAngles(new Vector3(-10, 0, 0));
            // The mesh spreads along X and Z, so both take the width.
            Transform.LocalScale = new Vector3(size.X * 4, 1, size.X * 4);
        }
    }

    void SetAlphaRate(float rate, bool isFlat)
    {
        if (isFlat)
        {
            MySpriteRenderer.Colour = spriteColour with { A = spriteColour.A * rate };
            return;
        }

        // The mesh gets half the strength: a rate of 0.75 on a full alpha of 1 gives 0.375.
        tint.Set(GraphicsManager.I.PropertyID.TintColor, meshColour with { A = meshColour.A * rate * 0.5f });
        MyMeshRenderer.SetBlock(tint);
    }
}

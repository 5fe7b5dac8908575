/*
 * Compares the place of the player's character with a rectangle each frame and starts a fade only
 * when the answer changes, so a running tween isn't restarted every frame. No character counts as
 * outside.
 */
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Makes a picture see-through while the player's character stands behind it.</summary>
public sealed class HitTranslucentEffect : BehaviourBase
{
    const float Alpha = 0.6f;
    const double Duration = 0.2;

    [Stored] public SpriteRenderer TargetSpriteRenderer;

    /// <summary>From the object's place.</summary>
    [Stored] public Rect OverlayRect;

    bool isHiding;
    Tween? fade;

    protected override void OnFrame()
    {
        var position = Transform.Position.AsVector2();
        var isHidingNow = LocalPlayer.MainChara() is { } character && OverlayRect.Contains(character.GetPosition2D() - position);
        if (isHidingNow == isHiding)
            return;
        isHiding = isHidingNow;
        fade?.Kill();
        fade = TargetSpriteRenderer.FadeTo(isHiding ? Alpha : 1, Duration).Ease(Ease.InOutQuad);
    }

    /// <summary>The next place begins opaque.</summary>
    protected override void OnDisabled()
    {
        // The fade has to end first, or it could go on to overwrite the full opacity set here.
        fade?.Kill();
        isHiding = false;
        TargetSpriteRenderer.Colour = TargetSpriteRenderer.Colour.Faded(1);
    }
}

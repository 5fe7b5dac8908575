/*
 * Puts the shared outline material on the owner's sprites and pulses its colour with an endless
 * tween, until DetachOutlineMaterial stops the tween and gives the old materials back. The list
 * worn remembers what each renderer had, and IsValidOutline is true between the two calls.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Draws a pulsing line round a thing that can be acted on.</summary>
public sealed class PlacementObjectOutlineController(PlacementObject owner, float outlineSize) : IOutlineController
{
    const double PulseTime = 0.5;

    readonly List<(SpriteRenderer Renderer, Material Material)> worn = [];
    Tween? pulse;

    public bool IsValidOutline { get; private set; }

    /// <summary>The line is as bright as the stage at this moment.</summary>
    public void AttachOutlineMaterial()
    {
        // A second attach without a detach would note the outline itself as the old material, and
        // the real one would be lost.
        if (IsValidOutline || PlacementObjectManager.I.OutlineMaterial.Alive() is not { } outline)
            return;
        IsValidOutline = true;
        foreach (var renderer in owner.MySpriteRenderers)
        {
            worn.Add((renderer, renderer.SharedMaterial));
            renderer.SharedMaterial = outline;
        }

        var (ids, light, colour) = (GraphicsManager.I.PropertyID, StageManager.I.BGColor, Color.Black);
        owner.SetPropertyFloat(ids.OutlineSize, outlineSize);
        // Half a second from black to the stage's light and as long back, so one pulse takes a
        // second.
        pulse = Tween.To(() => colour, Show, Color.White, PulseTime).Ease(Ease.InOutQuad).Loops(-1, Loop.BackAndForth).On(owner);

        void Show(Color now)
        {
            colour = now;
            owner.SetPropertyColor(ids.OutlineColor, now * light);
        }
    }

    public void DetachOutlineMaterial()
    {
        IsValidOutline = false;
        pulse?.Kill();
        pulse = null;
        // A renderer may have been destroyed since it was noted, hence the check.
        foreach (var (renderer, material) in worn)
            if (renderer != null)
                renderer.SharedMaterial = material;
        worn.Clear();
    }

    public void RepaintOutline(Texture? body, Texture? equip, bool isBodyMask, float outlineSize)
    {
    }

    public void Cleanup() => DetachOutlineMaterial();
}

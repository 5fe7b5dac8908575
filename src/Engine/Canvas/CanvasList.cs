/*
 * Keeps the graphics of one canvas as a flat list in tree order. Gather walks the tree into it
 * when World.TreeVersion has moved on; Prepare then measures clips, refreshes graphics and lets
 * BatchOrder arrange them anew if needed, and Draw follows that order. Canvas calls Prepare before
 * it queues the list, while AddHits gathers for itself. BatchOrder holds indices into the list, so
 * each new walk resets isArranged to force an arrangement.
 */
using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>All graphics that one canvas draws in its turn. The list is gathered anew only when the tree has changed.</summary>
sealed class CanvasList(Canvas canvas) : IDrawn
{
    readonly List<CanvasElement> elements = [];
    readonly List<ClipRect> clips = [];
    readonly BatchOrder batches = new();
    int gatheredAt = -1;
    bool isArranged;

    /// <summary>Back to front.</summary>
    public ReadOnlySpan<CanvasElement> Elements => CollectionsMarshal.AsSpan(elements);

    /// <summary>Brings everything up to date for a camera that is about to draw.</summary>
    public void Prepare(Camera camera)
    {
        Gather();
        var changed = !isArranged;      // also when a pointer's search has gathered them before
        var grid = canvas.Root.Grid;
        foreach (var clip in clips)
            changed |= clip.Measure(camera);
        var all = Elements;
        for (var i = 0; i < all.Length; i++)
        {
            ref readonly var element = ref all[i];
            // Refresh stands before the test of changed, so that every live graphic is refreshed
            // even when a new arrangement is already certain; only the check with Holds can be
            // spared.
            if (element.Step == StencilUse.Test && element.Graphic.Live
                && element.Graphic.Refresh(element.Group?.TotalAlpha ?? 1, grid) && !changed)
                changed = !batches.Holds(i, element);
        }

        // A graphic that is no longer live skips the loop above, so its disappearance shows only
        // in IsOutdated.
        if (changed || batches.IsOutdated(all))
            batches.Arrange(all);
        isArranged = true;
    }

    public void Draw(Painter painter, int part)
    {
        var state = painter.State;
        var all = Elements;
        foreach (var at in batches.Order)
        {
            ref readonly var element = ref all[at];
            var clip = element.Clip?.Pixels;
            if (clip is { Width: <= 0 } or { Height: <= 0 })
                continue;
            painter.State = state with { Clip = clip ?? default, Stencil = element.Stencil };
            painter.Quads(element.Material, element.Graphic.MainTexture, null, element.Graphic.Placed);
        }

        painter.State = state;
    }

    /// <summary>Adds the graphics that a pointer meets, front first.</summary>
    public void AddHits(in Ray ray, List<Graphic> into)
    {
        Gather();
        var all = Elements;
        for (var i = all.Length - 1; i >= 0; i--)
            if (all[i].IsHit(ray))
                into.Add(all[i].Graphic);
    }

    /// <summary>Walks the tree if it has changed since the last time.</summary>
    void Gather()
    {
        if (gatheredAt == World.TreeVersion)
            return;
        gatheredAt = World.TreeVersion;
        isArranged = false;
        elements.Clear();
        clips.Clear();
        var above = canvas.Transform.Parent?.Object;
        // Groups and clips above the canvas still apply to it, but masks don't: the stencil count
        // starts at 0.
        Add(canvas.Transform, above?.Get<AlphaGroup>(Scope.Parents), above?.Get<ClipRect>(Scope.Parents), null, 0);
    }

    void Add(Transform at, AlphaGroup? group, ClipRect? clip, Mask? within, byte stencil)
    {
        if (!at.Object.ActiveInTree)
            return;
        var first = elements.Count;
        Mask? mask = null;
        var components = at.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i].Destroyed)
                continue;
            switch (components[i])
            {
                case Graphic graphic:
                    elements.Add(new CanvasElement { Graphic = graphic, Within = within, Stencil = stencil, Step = StencilUse.Test });
                    break;
                case Canvas { Live: true, OwnOrder: true } other when !ReferenceEquals(other, canvas):
                    // The other canvas draws this object and all below it. Graphics that came
                    // before it among the components are already listed and must go again.
                    elements.RemoveRange(first, elements.Count - first);
                    return;
                case AlphaGroup own:
                    own.Above = group;
                    group = own;
                    break;
                case ClipRect own:
                    own.Above = clip;
                    clip = own;
                    clips.Add(own);
                    break;
                case Mask { Live: true } own:
                    mask = own;
                    break;
            }
        }

        var last = elements.Count;
        // Set only after the loop, so that a group, clip or mask also applies to graphics that
        // precede it among the object's components.
        foreach (ref var element in CollectionsMarshal.AsSpan(elements)[first..last])
            (element.Group, element.Clip, element.Mask) = (group, clip, mask);
        // A mask needs a graphic for its shape, and a level that still fits a byte: at 255 the
        // next one would wrap to 0. Otherwise the children keep the current level.
        var masks = mask is not null && first < last && stencil < byte.MaxValue;
        if (masks)
            elements.Add(elements[first] with { Step = StencilUse.Raise });
        if (mask is not null)
            mask.Above = within;
        // For a mask at level 0 the list holds its own graphics and the Raise step at 0, the
        // children at 1, then the Lower step at 1, so siblings that follow are back at 0.
        foreach (var child in at.Children)
            Add(child, group, clip, mask ?? within, masks ? (byte)(stencil + 1) : stencil);
        if (masks)
            elements.Add(elements[first] with { Step = StencilUse.Lower, Stencil = (byte)(stencil + 1) });
    }
}

/*
 * The render queue calls Seen for watched renderers before it collects anything for a camera.
 * EndFrame then compares the last frame's list with the stamps in SeenIn to find those that left
 * view. It must run before Clock.Picture moves on, or all of them would seem gone.
 */
using System.Collections.Generic;

namespace Engine;

/// <summary>Tells components when renderers of their object are about to be drawn, come into view and leave it.</summary>
static class RenderHooks
{
    static List<Renderer> seen = [];
    static List<Renderer> seenBefore = [];

    public static void Seen(Renderer renderer, Camera camera)
    {
        // In picture 10, a stamp of 9 or 10 means still in view, 8 or less newly appeared.
        var wasHidden = renderer.SeenIn < Clock.Picture - 1;
        // A second camera in the same picture doesn't list it twice.
        if (renderer.SeenIn != Clock.Picture)
            seen.Add(renderer);
        renderer.SeenIn = Clock.Picture;
        foreach (var component in renderer.Object.Components)
        {
            if (!component.Kind.WatchesRendering)
                continue;
            if (wasHidden && component.Live)
                component.Appear();
            // Asked again because Appear may have switched the component off.
            if (component.Live)
                component.BeforeRender(camera);
        }
    }

    public static void EndFrame()
    {
        foreach (var renderer in seenBefore)
            if (renderer.SeenIn != Clock.Picture && !renderer.Destroyed)
                Vanish(renderer.Object.Components);
        (seen, seenBefore) = (seenBefore, seen);
        seen.Clear();
    }

    static void Vanish(MemberList<Component> components)
    {
        foreach (var component in components)
            if (component.Kind.WatchesRendering && !component.Destroyed)
                component.Vanish();
    }

    public static void Clear()
    {
        seen.Clear();
        seenBefore.Clear();
    }
}

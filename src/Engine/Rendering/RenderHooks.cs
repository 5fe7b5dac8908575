using System.Collections.Generic;

namespace Engine;

/// <summary>Tells components when renderers of their object are about to be drawn, come into view and leave it.</summary>
static class RenderHooks
{
    static List<Renderer> seen = [];
    static List<Renderer> seenBefore = [];

    public static void Seen(Renderer renderer, Camera camera)
    {
        var isNew = renderer.SeenIn != Clock.Frame;
        var wasHidden = renderer.SeenIn < Clock.Frame - 1;
        renderer.SeenIn = Clock.Frame;
        if (!renderer.Object.WatchesRendering)
            return;
        if (isNew)
            seen.Add(renderer);
        var components = renderer.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.Live)
                continue;
            if (wasHidden)
                component.Appear();
            component.BeforeRender(camera);
        }
    }

    public static void EndFrame()
    {
        foreach (var renderer in seenBefore)
            if (renderer.SeenIn != Clock.Frame && !renderer.Destroyed)
                foreach (var component in renderer.Object.Components)
                    component.Vanish();
        (seen, seenBefore) = (seenBefore, seen);
        seen.Clear();
    }

    public static void Clear()
    {
        seen.Clear();
        seenBefore.Clear();
    }
}

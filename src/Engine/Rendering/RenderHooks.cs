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
            if (!component.Live || !component.Kind.WatchesRendering)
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
                Vanish(renderer.Object.Components);
        (seen, seenBefore) = (seenBefore, seen);
        seen.Clear();
    }

    static void Vanish(IReadOnlyList<Component> components)
    {
        for (var i = 0; i < components.Count; i++)
            if (components[i].Kind.WatchesRendering)
                components[i].Vanish();
    }

    public static void Clear()
    {
        seen.Clear();
        seenBefore.Clear();
    }
}

using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>All animators at work, moved once a frame, and the calls that their clips make after that.</summary>
static class Animators
{
    static readonly StepList Working = new(static c => ((IAnimated)c).Advance());
    static readonly List<(SceneObject Object, ClipEvent Call)> Due = [];

    static Animators() => World.OnReload(Due.Clear);

    public static void Add(Component animator) => Working.Join(animator);

    public static void Remove(Component animator) => Working.Leave(animator);

    public static void Run()
    {
        Working.Run();
        for (var i = 0; i < Due.Count; i++)
            Due[i].Call.Send(Due[i].Object);
        Due.Clear();
    }

    /// <summary>
    /// Notes the clip's calls after one time and up to another, both in lengths of the clip. One that begins there makes those of its first
    /// moment too.
    /// </summary>
    public static void Collect(SceneObject receiver, Clip clip, double after, double until, bool begins)
    {
        if (clip.Events.Count == 0)
            return;
        for (var round = clip.Loops ? Math.Floor(after) : 0; round <= until; round++)
        {
            foreach (var call in clip.Events)
            {
                var at = round + (clip.Length > 0 ? (double)call.Time / clip.Length : 0);
                if ((at > after || begins && at == after) && at <= until)
                    Due.Add((receiver, call));
            }

            if (!clip.Loops)
                return;
        }
    }
}

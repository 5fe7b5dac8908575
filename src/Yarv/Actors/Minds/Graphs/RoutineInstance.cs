using System.Collections;
using Engine;

namespace Vistrel;

/// <summary>Runs steps that have nobody else to belong to, and is gone after them.</summary>
public sealed class RoutineInstance : Component
{
    public static Routine Begin(IEnumerator steps)
    {
        var host = new SceneObject(nameof(RoutineInstance)).Add<RoutineInstance>();
        return host.Run(host.Follow(steps));
    }

    IEnumerator Follow(IEnumerator steps)
    {
        try
        {
            yield return steps;
        }
        finally
        {
            Destroy(Object);
        }
    }
}

/*
 * Follows dependencies depth first and throws at the first circle; each dependency must itself be
 * a key.
 */
using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>Bundles that need each other could never be loaded.</summary>
static class DependencyCircle
{
    public static void Refuse(IReadOnlyDictionary<string, List<string>> dependencies)
    {
        HashSet<string> sound = [];
        List<string> way = [];
        foreach (var bundle in dependencies.Keys)
            Follow(bundle);

        void Follow(string bundle)
        {
            // With a → b → c → b, the way is cut to start at b and the message says "b → c → b".
            if (way.Contains(bundle))
                throw new WorldException($"Bundles need each other in a circle: {string.Join(" → ", way.SkipWhile(b => b != bundle).Append(bundle))}");
            if (sound.Contains(bundle))
                return;
            way.Add(bundle);
            dependencies[bundle].ForEach(Follow);
            way.RemoveAt(way.Count - 1);
            // Only now is all below it known to be free of circles, so other ways may skip it.
            sound.Add(bundle);
        }
    }
}

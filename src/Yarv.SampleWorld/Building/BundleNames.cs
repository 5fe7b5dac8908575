/*
 * Refuses names of bundles that couldn't serve as paths of files: Check looks at one name alone,
 * CheckFolders at a whole set.
 */
using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The rules for names of bundles, which become files of the player's cache.</summary>
static class BundleNames
{
    public static void Check(string name)
    {
        // Splitting at '/' gives an empty piece for "/a", "a/" and "a//b", so each folder and the
        // last part have at least one letter.
        if (name.Length == 0 || name.Split('/').Contains("") || !name.All(IsAllowed))
            throw new WorldException($"Bundle '{name}': a name is made of lower-case letters, digits, '_', '-' and '@', in folders.");
        if (name.StartsWith("master/"))
            throw new WorldException($"Bundle {name}: that folder belongs to the master tables.");
    }

    public static void CheckFolders(IReadOnlyDictionary<string, BundlePlan> bundles)
    {
        // Tries each folder above a name: for "a/b/c" it looks up "a/b", then "a".
        foreach (var name in bundles.Keys)
            for (var end = name.LastIndexOf('/'); end > 0; end = name.LastIndexOf('/', end - 1))
                if (bundles.ContainsKey(name[..end]))
                    throw new WorldException($"Bundles {name} and {name[..end]}: no bundle is also a folder of bundles.");
    }

    static bool IsAllowed(char letter) => letter is (>= 'a' and <= 'z') or (>= '0' and <= '9') or '_' or '-' or '@' or '/';
}

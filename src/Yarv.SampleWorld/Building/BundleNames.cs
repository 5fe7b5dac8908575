using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The rules for names of bundles, which become files of the player's cache.</summary>
static class BundleNames
{
    /// <param name="others">The names that there are already.</param>
    public static void Check(string name, IEnumerable<string> others)
    {
        if (name.Length == 0 || name.Split('/').Contains("") || !name.All(IsAllowed))
            throw new WorldException($"Bundle '{name}': a name is made of lower-case letters, digits, '_' and '-', in folders.");
        if (name.StartsWith("master/"))
            throw new WorldException($"Bundle {name}: that folder belongs to the master tables.");
        if (others.FirstOrDefault(other => other.StartsWith(name + "/") || name.StartsWith(other + "/")) is { } twin)
            throw new WorldException($"Bundles {name} and {twin}: no bundle is also a folder of bundles.");
    }

    static bool IsAllowed(char letter) => letter is (>= 'a' and <= 'z') or (>= '0' and <= '9') or '_' or '-' or '/';
}

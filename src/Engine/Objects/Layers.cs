using System;

namespace Engine;

/// <summary>Names of the 32 object layers, which physics and cameras select by.</summary>
public static class Layers
{
    static string[] names = ["Default"];

    public static void Define(params string[] layerNames)
    {
        if (layerNames.Length > 32)
            throw new ArgumentException($"{layerNames.Length} layers were given; an object knows only 32.");
        names = layerNames;
    }

    /// <summary>Number of the layer, or −1 when there is none of that name.</summary>
    public static int Id(string name) => Array.IndexOf(names, name);

    public static string Name(int layer) => layer < names.Length ? names[layer] : "";

    public static int Mask(params ReadOnlySpan<string> layerNames)
    {
        var mask = 0;
        foreach (var name in layerNames)
            mask |= Id(name) is >= 0 and var id ? 1 << id : throw new ArgumentException($"There is no layer '{name}'.");
        return mask;
    }
}

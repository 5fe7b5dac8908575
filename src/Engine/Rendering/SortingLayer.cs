using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>
/// Places in the one render queue, handed over by the game. Nearly every layer has a twin for solid surfaces, its name + "Opaque".
/// </summary>
public static class SortingLayer
{
    static readonly List<Entry> Entries = [];
    static readonly Dictionary<string, int> Ids = [];
    static int defaultValue;

    static SortingLayer() => Define(["Default"], ["UI"], ["Default"], "");

    /// <summary>Layers of the world and of the screen, back to front; those without a twin; and the one that no far plane cuts.</summary>
    public static void Define(string[] world, string[] screen, string[] withoutTwin, string uncut)
    {
        Entries.Clear();
        List<Entry> twins = [];
        List<Entry> plain = [];
        for (var i = 0; i < world.Length; i++)
            Add(world[i], world.Length + i, world.Length - 1 - i, false);
        for (var i = 0; i < screen.Length; i++)
            Add(screen[i], 2 * world.Length + i, 2 * world.Length + i, true);
        Entries.AddRange(twins);
        Entries.AddRange(plain);
        defaultValue = Math.Max(Entries.FindIndex(e => e.Name == "Default"), 0);
        Ids.Clear();
        for (var i = 0; i < Entries.Count; i++)
            Ids.TryAdd(Entries[i].Name, i - defaultValue);

        void Add(string name, int rank, int twinRank, bool isScreen)
        {
            plain.Add(new Entry(name, rank, isScreen, isScreen || name == uncut));
            if (Array.IndexOf(withoutTwin, name) < 0)
                twins.Add(new Entry(name + "Opaque", twinRank, isScreen, isScreen || name == uncut));
        }
    }

    /// <summary>Number to give to renderers; 0 is "Default".</summary>
    public static int Id(string name)
    {
        if (Ids.TryGetValue(name, out var id))
            return id;
        Log.Warning($"There is no sorting layer '{name}'; Default is taken.");
        return 0;
    }

    /// <summary>Place in the list of all layers: twins first, then the plain ones, back to front.</summary>
    public static int Value(int id) => id + defaultValue;

    internal static Entry Of(int id) => Entries[Value(id)];

    /// <summary>Rank is the order of drawing; a screen layer keeps the order of its canvases, and nothing uncut meets near or far planes.</summary>
    internal readonly record struct Entry(string Name, int Rank, bool IsScreen, bool Uncut);
}

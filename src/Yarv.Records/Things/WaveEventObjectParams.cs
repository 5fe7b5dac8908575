using System.Collections.Generic;
using System.Numerics;

namespace Yarv;

public sealed class WaveEventObjectParams : PlacementObjectParams
{
    public int Waves;

    /// <summary>Things that are switched when the waves begin, and when they are over; only tools read them.</summary>
    public List<int> Targets = [];

    /// <inheritdoc cref="Targets"/>
    public List<int> EndTargets = [];

    public Vector2 Size;

    /// <summary>Of the area's middle, from the object.</summary>
    public Vector2 Offset;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Waves);
        var (count, endCount) = (lists.NextCount(Targets.Count), lists.NextCount(EndTargets.Count));
        lists.Next(Targets, count).Next(EndTargets, endCount);
        lists.NextPair(ref Size).NextPair(ref Offset);
    }
}

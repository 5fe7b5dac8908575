using System.Collections.Generic;

namespace Yarv;

public sealed class FishingAreaParams : PlacementObjectParams
{
    const int UsualColumns = 4;

    /// <summary>The quest that brings the place forth; only tools read it.</summary>
    public int Quest;

    /// <summary>How many kinds of fish there are; only tools read it.</summary>
    public int Difficulties = 3;

    /// <summary>What can be caught, by quest.</summary>
    public List<Catch> Catches = [];

    /// <summary>Only tools read it.</summary>
    public float RespawnTime;

    /// <summary>Of all fish, the share that is easy to land.</summary>
    public float EasyBorder;

    /// <summary>The share that isn't hard.</summary>
    public float NormalBorder;

    /// <summary>The water lies to the left.</summary>
    public bool IsLeft;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Quest).Next(ref Difficulties);
        var (count, columns) = (lists.NextCount(Catches.Count), lists.NextCount(UsualColumns));
        lists.Next(Catches, count, (ParamLists lists, ref Catch one) =>
        {
            lists.Next(ref one.Quest).Next(ref one.Easy).Next(ref one.Normal).Next(ref one.Hard);
            lists.SkipInts(columns - UsualColumns);
        });
        lists.Next(ref RespawnTime).Next(ref EasyBorder).Next(ref NormalBorder).Next(ref IsLeft);
    }

    /// <summary>Groups of rewards, by how hard the fish was to land.</summary>
    public struct Catch
    {
        /// <summary>0 for any.</summary>
        public int Quest;

        public int Easy;
        public int Normal;
        public int Hard;

        /// <summary>Null for a fish that there isn't.</summary>
        public readonly int? GroupOf(int difficulty) => difficulty switch
        {
            0 => Easy,
            1 => Normal,
            2 => Hard,
            _ => null,
        };
    }
}

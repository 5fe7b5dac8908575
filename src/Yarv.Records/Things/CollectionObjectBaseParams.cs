using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class CollectionObjectBaseParams : PlacementObjectParams
{
    /// <summary>The group of what can be had.</summary>
    public int Rewards;

    /// <summary>The least and the most that is had at a time; only tools read them.</summary>
    public int Least = 1;

    /// <inheritdoc cref="Least"/>
    public int Most = 1;

    /// <summary>The quest that the object belongs to; 0 for none.</summary>
    public int Quest;

    public CollectionType Type;

    /// <summary>Seconds until there is something again; 0 for never.</summary>
    public float GrowTime;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Rewards).Next(ref Least).Next(ref Most).Next(ref Quest).Next(ref Type);
        lists.Next(ref GrowTime);
    }
}

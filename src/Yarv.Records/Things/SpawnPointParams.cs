using System.Collections.Generic;
using System.Numerics;

namespace Yarv;

public sealed class SpawnPointParams : PlacementObjectParams
{
    /// <summary>For <see cref="Comebacks"/>.</summary>
    public const int Always = -1;

    public int Enemy;
    public int Level;

    /// <summary>Below 1 for the enemy's own.</summary>
    public int Rewards;

    /// <summary>How often another one comes for the one that was beaten.</summary>
    public int Comebacks;

    /// <summary>Who shares the enemy: 0 all, 1 nobody.</summary>
    public int SyncType;

    /// <summary>The enemy is there only for who has this quest under way; 0 for always.</summary>
    public int Quest;

    /// <summary>Things that are switched when the enemy is beaten.</summary>
    public List<int> Targets = [];

    /// <summary>Seconds until the next one comes.</summary>
    public float Pause;

    public Vector2 Territory;

    /// <summary>Of the territory, from the point.</summary>
    public Vector2 Centre;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Enemy).Next(ref Level).Next(ref Rewards).Next(ref Comebacks).Next(ref SyncType).Next(ref Quest).Next(Targets);
        lists.Next(ref Pause).NextPair(ref Territory).NextPair(ref Centre);
    }
}

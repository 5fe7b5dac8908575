namespace Yarv;

public sealed class ActiveDamagePanelParams : PlacementObjectParams
{
    /// <summary>For each hit.</summary>
    public int Damage;

    public int HitEffect;

    /// <summary>So many stand in a row.</summary>
    public int Count;

    /// <summary>Seconds from one hit to the next.</summary>
    public float CheckTime;

    /// <summary>Seconds for which the spikes are out, and then in; 0 for always out.</summary>
    public float Phase;

    /// <summary>Seconds by which they are ahead of others.</summary>
    public float Lead;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Damage).Next(ref HitEffect).Next(ref Count).Next(ref CheckTime).Next(ref Phase).Next(ref Lead);
    }
}

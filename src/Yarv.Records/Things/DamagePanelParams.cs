namespace Yarv;

public sealed class DamagePanelParams : PlacementObjectParams
{
    /// <summary>For each hit, in points or per cent.</summary>
    public int Damage;

    /// <summary>Only tools read it.</summary>
    public int HitEffect;

    /// <summary>So many stand in a row.</summary>
    public int Count;

    /// <summary>Seconds from one hit to the next.</summary>
    public float CheckTime;

    /// <summary>The damage is a share of what the character can have.</summary>
    public bool IsPercent = true;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Damage).Next(ref HitEffect).Next(ref Count).Next(ref CheckTime).Next(ref IsPercent);
    }
}

namespace Yarv;

public sealed class RotationBarParams : PlacementObjectParams
{
    public int Damage;
    public int HitEffect;

    /// <summary>Seconds from one hit to the next.</summary>
    public float CheckTime;

    /// <summary>Seconds for a whole turn.</summary>
    public float TurnTime;

    /// <summary>Seconds by which it is ahead of others.</summary>
    public float Lead;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Damage).Next(ref HitEffect).Next(ref CheckTime).Next(ref TurnTime).Next(ref Lead);
    }
}

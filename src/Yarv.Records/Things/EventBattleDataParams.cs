namespace Yarv;

public sealed class EventBattleDataParams : PlacementObjectParams
{
    public int Event;

    /// <summary>The kind whose loss is looked at; below 1 for none.</summary>
    public int Enemy;

    public TimingCheck Timing;

    /// <summary>The event comes when the enemy has no more than so many per cent left; 0 doesn't look at it, as with the next two.</summary>
    public float EnemyLifePercent;

    public float PlayerLifePercent;

    /// <summary>Seconds since the fight began.</summary>
    public float Time;

    /// <summary>Makes it a scene of that quest: only for those who are on it, and until they have seen it. 0 for everybody, in each fight.</summary>
    public int Quest;

    public enum TimingCheck
    {
        None = 0,

        /// <summary>The player is on the map.</summary>
        Start = 1,

        EnemyDying = 2,
    }

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Event).Next(ref Enemy).Next(ref Timing).Next(ref Quest);
        lists.Next(ref EnemyLifePercent).Next(ref PlayerLifePercent).Next(ref Time);
    }
}

using System.Collections.Generic;

namespace Yarv;

public sealed class DungeonEventSettingParams : PlacementObjectParams
{
    /// <summary>Events for who comes in, for who comes to the boss, and for who has beaten it; 0 for none.</summary>
    public int EnteredDungeon;

    /// <inheritdoc cref="EnteredDungeon"/>
    public int EnteredBossRoom;

    /// <inheritdoc cref="EnteredDungeon"/>
    public int KnockDownBoss;

    /// <summary>The event is played each time, not just once in the life of an account.</summary>
    public bool IsEnteredDungeonRepeated;

    /// <inheritdoc cref="IsEnteredDungeonRepeated"/>
    public bool IsEnteredBossRoomRepeated;

    /// <inheritdoc cref="IsEnteredDungeonRepeated"/>
    public bool IsKnockDownBossRepeated;

    public List<LockAreaEvents> LockAreas = [];

    /// <summary>The events are for who has all of them under way.</summary>
    public List<int> Quests = [];

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref EnteredDungeon).Next(ref EnteredBossRoom).Next(ref KnockDownBoss);
        lists.Next(ref IsEnteredDungeonRepeated).Next(ref IsEnteredBossRoomRepeated).Next(ref IsKnockDownBossRepeated);
        lists.Next(LockAreas, lists.NextCount(LockAreas.Count), static (ParamLists lists, ref LockAreaEvents area) => lists
            .Next(ref area.LockArea).Next(ref area.Entered).Next(ref area.Exited).Next(ref area.IsEnteredRepeated).Next(ref area.IsExitedRepeated));
        lists.Next(Quests);
    }

    /// <summary>Events for who is shut in, and for who has won.</summary>
    public struct LockAreaEvents
    {
        /// <summary>Its event id.</summary>
        public int LockArea;

        public int Entered;
        public int Exited;
        public bool IsEnteredRepeated;
        public bool IsExitedRepeated;
    }
}

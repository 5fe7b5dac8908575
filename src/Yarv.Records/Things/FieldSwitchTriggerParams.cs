using System.Collections.Generic;
using System.Numerics;

namespace Yarv;

public sealed class FieldSwitchTriggerParams : PlacementObjectParams
{
    /// <summary>When its targets have changed for a player: 1 while he does a quest, 2 once he has cleared it. The gate itself is always there.</summary>
    public int AppearType;

    /// <inheritdoc cref="AppearType"/>
    public int AppearValue;

    public List<int> Targets = [];

    /// <summary>Whoever meets all of them may pass.</summary>
    public List<Condition> Conditions = [];

    /// <summary>Events for who may pass, for who may not, and for who takes on the waves instead; 0 for none.</summary>
    public int PassEvent;

    /// <inheritdoc cref="PassEvent"/>
    public int RefuseEvent;

    /// <inheritdoc cref="PassEvent"/>
    public int FightEvent;

    /// <summary>The row that tells what is offered to who may not pass.</summary>
    public int Waves;

    /// <summary>Where the player's character stands in events, and how far it is led out; both from the gate.</summary>
    public float EnterX;

    /// <inheritdoc cref="EnterX"/>
    public float ExitX;

    /// <summary>The event is played each time, not just once in the life of an account.</summary>
    public bool IsPassEventRepeated;

    /// <inheritdoc cref="IsPassEventRepeated"/>
    public bool IsRefuseEventRepeated;

    /// <inheritdoc cref="IsPassEventRepeated"/>
    public bool IsFightEventRepeated;

    /// <summary>Of the area's middle, from the gate.</summary>
    public Vector2 Offset;

    public Vector2 Size = Vector2.One;

    public enum ConditionType
    {
        None = 0,

        /// <summary>Its value is the dungeon of the waves.</summary>
        WaveEvent = 1,

        Equipping = 2,
        QuestClear = 3,
    }

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref AppearType).Next(ref AppearValue).Next(Targets);
        lists.Next(Conditions, lists.NextCount(Conditions.Count), static (ParamLists lists, ref Condition one) =>
            lists.Next(ref one.Type).Next(ref one.Value));
        lists.Next(ref PassEvent).Next(ref RefuseEvent).Next(ref FightEvent).Next(ref Waves);
        if (!lists.IsWriting || EnterX != 0 || ExitX != 0)
            lists.Next(ref EnterX).Next(ref ExitX);
        if (!lists.IsWriting || IsPassEventRepeated || IsRefuseEventRepeated || IsFightEventRepeated)
            lists.Next(ref IsPassEventRepeated).Next(ref IsRefuseEventRepeated).Next(ref IsFightEventRepeated);
        lists.Next(ref Offset).Next(ref Size);
    }

    public struct Condition
    {
        public ConditionType Type;
        public int Value;
    }
}

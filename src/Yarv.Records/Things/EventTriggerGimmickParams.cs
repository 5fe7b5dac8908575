using System.Numerics;

namespace Yarv;

public sealed class EventTriggerGimmickParams : PlacementObjectParams
{
    public int Event = -1;

    /// <summary>How far the player's lessons have got after the event; below 1 for one that is none.</summary>
    public int Lesson;

    /// <summary>Where the player's character stands meanwhile, from the trigger to the right.</summary>
    public float Stand;

    /// <summary>Of the area's middle, from the trigger.</summary>
    public Vector2 Offset;

    public Vector2 Size = Vector2.One;

    /// <summary>The event is played to who comes into the field, from wherever he does.</summary>
    public bool IsAtStart;

    /// <summary>The event is played each time, not just once in the life of an account.</summary>
    public bool IsRepeated;

    /// <summary>The player goes on meanwhile, from wherever he is.</summary>
    public bool IsPlayerFree;

    /// <summary>The others leave the stage meanwhile.</summary>
    public bool HidesOthers = true;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Event).Next(ref Lesson).Next(ref Stand).Next(ref Offset).Next(ref Size);
        lists.Next(ref IsAtStart).Next(ref IsRepeated).Next(ref IsPlayerFree).Next(ref HidesOthers);
    }
}

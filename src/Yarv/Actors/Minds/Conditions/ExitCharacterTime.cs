using Engine;

namespace Vistrel.Conditions;

/// <summary>Some seconds have passed, which the room can count, too.</summary>
public sealed class ExitCharacterTime : CountdownCondition
{
    [Stored] public float Time;

    protected override float Draw() => Time;
}

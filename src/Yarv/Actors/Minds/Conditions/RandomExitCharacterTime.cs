using Engine;

namespace Vistrel.Conditions;

/// <summary>A time drawn by chance has passed, which the room can count, too.</summary>
public sealed class RandomExitCharacterTime : CountdownCondition
{
    [Stored] public float Min;
    [Stored] public float Max;

    protected override float Draw() => Random.Float(Min, Max);
}

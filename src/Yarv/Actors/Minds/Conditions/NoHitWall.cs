using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The character has come to a wall or to the ground, a moment after it set out.</summary>
public sealed class NoHitWall : CharacterCondition
{
    const float StartTime = 0.1f;

    /// <summary>Seconds on the way, counted by another action.</summary>
    [Stored] public FsmFloat HitFrameCount = new();

    protected override bool Validate(Character chara) =>
        HitFrameCount.Value >= StartTime && (chara.StageHitCheck.IsHitWall || chara.IsGround);
}

using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A blow that pushes the character back on its feet.</summary>
public sealed class CharacterStateHitBack : CharacterStateThrownBase
{
    public override CharacterStateType Type => CharacterStateType.HitBack;

    protected override float PushSpeed => Owner.HitBackSpeed;

    protected override float PushDuration => Owner.HitBackDuration;
}

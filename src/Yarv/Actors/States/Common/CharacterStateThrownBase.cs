using System.Collections;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A blow that throws the character back. Enemies don't stop it on its way.</summary>
public abstract class CharacterStateThrownBase : CharacterStateDamagedBase<Character>
{
    Routine? push;

    /// <summary>Units a second, against the facing.</summary>
    protected abstract float PushSpeed { get; }

    /// <summary>In seconds.</summary>
    protected abstract float PushDuration { get; }

    public override void OnEnter()
    {
        base.OnEnter();
        push?.Stop();
        push = Owner.Run(Throw());
        Owner.ToEnemyColliderController.SetEnabledForce(false);
        Owner.ToEnemyColliderController.Lock();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Owner.ToEnemyColliderController.Unlock();
    }

    protected override void PlayVoice() => Owner.PlayVoice(CharacterVoiceUtils.GetVoiceIdDamageL());

    /// <summary>Goes on when the character does something else meanwhile.</summary>
    IEnumerator Throw()
    {
        Mover.GravityScale = 0;
        Mover.Velocity = Vector2.Zero;
        yield return Owner.Push(-PushSpeed * Owner.MoveDirection, PushDuration);
        Mover.GravityScale = 1;
    }
}

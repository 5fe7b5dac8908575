using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The armour of a boss is broken. It makes no sound, and nothing protects it.</summary>
public sealed class BossMonsterStateDamaged : CharacterStateBase<Character>
{
    public override CharacterStateType Type => CharacterStateType.Damaged;

    public override void OnEnter()
    {
        base.OnEnter();
        Animation.PlayAnime(AnimationID.Damaged, false);
        Owner.MoveSpeed = 0;
    }

    public override bool IsEnableTransition() => !Animation.IsPlaying(AnimationID.Damaged);

    public override bool CheckTransition() => false;
}

using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A boss is stunned until its animator finds back to rest by itself.</summary>
public sealed class BossMonsterStateStan : CharacterStateBase<Character>
{
    public override CharacterStateType Type => CharacterStateType.Down;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.MoveSpeed = 0;
        Animation.PlayAnime(AnimationID.StanMode, false);
    }

    public override bool IsEnableTransition() => Animation.IsPlaying(AnimationID.Idle);

    public override bool CheckTransition() => false;
}

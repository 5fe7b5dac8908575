using Engine;

namespace Yarv;

/// <summary>Stands on the states of a character's graph and shows the parts of the body that go with what plays there.</summary>
public sealed class ActivateSyncClip : StateBehaviour
{
    protected override void OnEnter(Animator animator, int layer) => Parts(animator)?.StartClipSync();

    protected override void OnUpdate(Animator animator, int layer, float time) => Parts(animator)?.SyncClip(time);

    static CharacterAnimationController? Parts(Animator animator) =>
        animator.Get<Character>() is { } character ? character.AnimationController : null;
}

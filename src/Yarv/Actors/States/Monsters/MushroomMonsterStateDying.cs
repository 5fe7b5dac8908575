using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Its graph may have a last word: a mushroom that stands outside, and wasn't felled by what it is weak against, goes on to the graph's death
/// node, which may even attack and ends the monster itself.
/// </summary>
public sealed class MushroomMonsterStateDying : CharacterStateDying
{
    static readonly int DeadOut = Crc32.Of("DeadOut");
    static readonly int DeadUnder = Crc32.Of("DeadUnder");

    bool isLeftToGraph;
    int animation;

    public override void OnExit(CharacterStateType nextStateType) => Animation?.SetCullingAlways(false);

    public override bool IsEnableTransition() => isLeftToGraph;

    protected override void PlayDeadAnimation()
    {
        var mushroom = (MushroomMonster)Owner;
        isLeftToGraph = mushroom is { IsOutGround: true, IsWeakDamage: false } && mushroom.MyVistrel != null
            && mushroom.MyVistrel!.StateMachine.Nodes.Exists(static node => node.IsDeathNode);
        if (isLeftToGraph)
        {
            Owner.StopMoveToPoint();
            Param.SkillId = 0;
            Param.Reset();
            mushroom.MyVistrel!.SetTriggerState(VistrelStateTrigger.Death);
            return;
        }

        animation = mushroom.IsOutGround ? DeadOut : DeadUnder;
        Animation.PlayAnime(animation, false);
    }

    protected override bool CheckFinish() => !isLeftToGraph && !Animation.IsPlaying(animation);
}

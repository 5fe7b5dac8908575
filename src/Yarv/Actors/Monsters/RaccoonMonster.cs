namespace Yarv;

public sealed class RaccoonMonster() : GroundMonsterBase(MonsterKind.Raccoon)
{
    /// <summary>It is still shaken by a blow.</summary>
    public bool DamageReaction => AnimationController.IsPlaying(AnimationID.Damaged);

    public override void Setup()
    {
        SetForceVelocityX(0);
        base.Setup();
    }
}

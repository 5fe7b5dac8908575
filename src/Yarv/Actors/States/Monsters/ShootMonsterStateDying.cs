namespace Yarv;

/// <summary>A frog is flung a little way, unless it sits on a slope.</summary>
public sealed class ShootMonsterStateDying() : MonsterStateFlungBase(speed: 4, minAngle: 10, maxAngle: 25)
{
    public override void OnEnter()
    {
        base.OnEnter();
        Owner.PlayVoice(CharacterVoiceUtils.voiceIdPinch);
    }

    protected override bool CanFly() => Stage.CenterMapChip is not { IsSlope: true };
}

using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Turns to the target and attacks once.</summary>
public sealed class PlayAttackNPC : PlayAttackBase
{
    protected override void OnEnter(Character chara)
    {
        FaceTarget(chara);
        base.OnEnter(chara);
    }
}

using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Turns to the target, attacks, and lets the state end when the attack is over.</summary>
public sealed class PlayAttackWaitNPC : PlayAttackWait
{
    protected override void OnEnter(Character chara)
    {
        FaceTarget(chara);
        base.OnEnter(chara);
    }
}

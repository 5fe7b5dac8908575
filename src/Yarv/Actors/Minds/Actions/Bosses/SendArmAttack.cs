using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets the golem's arm attack that is nearest to its target.</summary>
public sealed class SendArmAttack : CharacterAction
{
    /// <summary>Place among the arm's skills.</summary>
    [Stored] public int AttackId;

    protected override void OnEnter(Character chara)
    {
        if (chara is Golem golem && IsOwner(chara))
            golem.PartsAttack(AttackId);
    }
}

using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Begins an attack, if this client decides for the character.</summary>
public abstract class PlayAttackBase : CharacterAction
{
    /// <summary>Place among the character's skills.</summary>
    [Stored] public int AttackId;

    /// <summary>Lets the character go on to where it was sent.</summary>
    [Stored] public bool InitMovePosition;

    /// <summary>Breaks off whatever the character is doing.</summary>
    [Stored] public bool IsForce;

    protected override void OnEnter(Character chara)
    {
        if (CanAct(chara))
            Attack(chara);
    }

    /// <summary>In nodes that every client runs by itself, everybody acts.</summary>
    protected bool CanAct(Character chara) => IsOwner(chara) || Runner.CheckNoSyncNode();

    protected void Attack(Character chara)
    {
        chara.FinishFlg = false;
        if (IsForce)
            chara.IsFoceAttack = true;
        chara.PlayAttack(AttackId);
        if (!InitMovePosition)
            chara.StopMoveToPoint();
    }
}

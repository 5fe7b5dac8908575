/*
 * Orders the walk on entering and again at each update, until nearness or a wall triggers a single
 * attack; only the owner runs any of it.
 */
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Walks to a point and attacks there, or at the first wall.</summary>
public sealed class MovePositionAttack : CharacterAction
{
    [Stored] public FsmVector2 MoveTarget = new();
    [Stored] public FsmFloat AttackDistance = new();

    /// <summary>Place among the character's skills.</summary>
    [Stored] public int AttackID;

    /// <summary>Set once it attacks.</summary>
    [Stored] public FsmBool AttackCheck = new();

    protected override void OnEnter(Character chara)
    {
        if (!IsOwner(chara))
            return;
        AttackCheck.Value = false;
        chara.MoveToPoint(new Vector3(MoveTarget.Value, 0), CharacterMoveType.Walk);
    }

    protected override void OnUpdate(Character chara)
    {
        if (!IsOwner(chara) || AttackCheck.Value)
            return;
        // A distance equal to AttackDistance already attacks: with 1.5, the walk goes on at 1.6
        // and ends at 1.5.
        if (!chara.StageHitCheck.IsHitWall && Vector2.Distance(chara.GetPosition2D(), MoveTarget.Value) > AttackDistance.Value)
        {
            chara.MoveToPoint(new Vector3(MoveTarget.Value, 0), CharacterMoveType.Walk);
            return;
        }

        MoveTarget.Value = default;
        // Blocks later updates, which would otherwise walk towards the MoveTarget that was just
        // cleared.
        AttackCheck.Value = true;
        chara.FinishFlg = false;
        chara.PlayAttack(AttackID);
        chara.StopMoveToPoint();
    }
}

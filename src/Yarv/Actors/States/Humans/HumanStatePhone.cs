/*
 * Holds the character still with a phone in hand and its weapon hidden. OnEnter and OnExit mirror
 * each other: stay type, tool and weapon are all switched on the way in and back on the way out.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character looks at its phone, as long as the player does.</summary>
public sealed class HumanStatePhone : CharacterStateGroundBase<Human>
{
    public override CharacterStateType Type => CharacterStateType.Phone;

    public override void OnEnter()
    {
        base.OnEnter();
        Stage.ResetClimbingWallHeight();
        Param.MoveType = CharacterMoveType.Stop;
        Owner.SetIKActive(Mover.IsEnablePhysics);
        Param.SyncStayType(Type);
        Owner.EquipController?.CurrentWeapon?.SetActive(false);
        Owner.AttachToolController.Activate(AttachToolController.ToolType.Phone, Owner);
    }

    public override void OnFixedUpdate()
    {
        if (Owner.IsGround)
            Owner.MoveSpeed = 0;
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Param.SyncStayType(nextStateType);
        Owner.AttachToolController.DeactivateAll();
        Owner.EquipController?.CurrentWeapon?.SetActive(true);
    }

    /// <summary>
    /// The player's own character follows the open panel. Another player's can only stay in this
    /// state, not enter it through this check, and any other kind is refused.
    /// </summary>
    public override bool CheckTransition() => Owner.IsGround && Owner.CharacterType switch
    {
        CharacterControlType.User => LocalPlayer.Hud() is { PanelSmartPhone.IsOpened: true },
        CharacterControlType.OtherUser => Owner.CurrentStateType == Type,
        _ => false,
    };
}

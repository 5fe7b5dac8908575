/*
 * Runs one cast of the line. For the player's own character a FishingController does the work,
 * while targeting, movement and the collider towards enemies are switched off and the music is
 * lowered. Other players' characters just show the rod and play the cast. A controller that isn't
 * null means that this setup was done, and OnExit undoes it only then.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character casts its line once. Those of other players only show it.</summary>
public sealed class HumanStateFishing : CharacterStateBase<Human>
{
    const float QuietMusic = 0.3f;

    FishingController? controller;

    public override CharacterStateType Type => CharacterStateType.Fishing;

    /// <summary>Its end brings the HUD back. That of a line which somebody says in passing doesn't.</summary>
    static bool IsInScene => LocalPlayer.IsInEvent && (FieldCurtain.IsDrawn || CommonEventAction.IsPlayingEventOrTalk());

    public override void OnEnter()
    {
        base.OnEnter();
        ShowRod(true);
        if (!IsUser)
        {
            Owner.PlayAnime("FishingCast", false);
            return;
        }

        if (Owner.FishingArea.Alive() is not { } area)
            return;
        Owner.TargetController.SetEnebleTarget(false);
        // Switched off first and then locked, so that nothing else turns it on during the cast.
        // OnExit goes the other way: it unlocks, then switches on.
        Owner.ToEnemyColliderController.TrySetEnabled(false);
        Owner.ToEnemyColliderController.Lock();
        // The area decides the facing, which must be set before UpdatePosture and before the
        // controller is built.
        Owner.IsLeft = area.IsLeftFishing;
        Param.IsLockMovement = true;
        Owner.UpdatePosture();
        Owner.PlayVoice(CharacterVoiceUtils.GetVoiceIdFishing());
        controller = new FishingController(Owner);
        controller.Setup();
        SoundManager.I.BGMFade(QuietMusic, 1);
        UIManager.I.ClearOtherUserProfile();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        controller?.OnUpdate();
    }

    public override void OnFixedUpdate()
    {
        if (Owner.IsGround)
            Owner.MoveSpeed = 0;
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        ShowRod(false);
        Owner.PlayAnime("Idle", false);
        // The rod and the pose were changed for everyone; what follows was changed only together
        // with a controller.
        if (controller is null)
            return;
        Owner.FacialController?.ResetDefaultExpression();
        controller.Cleanup();
        controller = null;
        // CheckTransition asks for an area, so another cast has to wait until one is set again.
        Owner.FishingArea = null;
        Param.IsLockMovement = false;
        Owner.TargetController.SetEnebleTarget(true);
        Owner.ToEnemyColliderController.Unlock();
        Owner.ToEnemyColliderController.TrySetEnabled(true);
        // In a scene the HUD stays closed, since the end of the scene opens it.
        if (!IsInScene && LocalPlayer.Hud() is { } hud)
            hud.Open();
        SoundManager.I.BGMFade(1, 0.5f);
        if (LocalPlayer.User() is { } user && user.ActionBalloon != null)
            user.ActionBalloon.CloseCancelButton();
    }

    public override bool CheckTransition() => Param.IsFishing && Owner.FishingArea != null;

    /// <summary>
    /// The cast can't be broken off by a listed state: the controller has to report its end, with
    /// the character on the ground.
    /// </summary>
    public override bool IsEnableTransition() => controller is { IsEnd: true } && Owner.IsGround;

    void ShowRod(bool isShown)
    {
        // Weapon and rod change places, so the hand doesn't show both.
        Owner.EquipController?.CurrentWeapon?.SetActive(!isShown);
        if (Owner.FishingRod != null)
            Owner.FishingRod.Object.Active = isShown;
    }
}

/*
 * Keeps a standing character still and its face up to date. Entry sets the move type to Stop, and
 * each fixed step on the ground copies Speed to the character. isPinchFace remembers which face
 * was last shown, so OnUpdate calls ShowPinch only when Param.IsPinch has changed, and the exit
 * puts the default face back. For the player's own character, timer counts down to a chance of an
 * idle voice.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character stands. After a while the player's own talks to itself.</summary>
public sealed class CharacterStateIdle : CharacterStateGroundBase<Character>
{
    /// <summary>In seconds.</summary>
    const float VoiceTime = 60;

    float timer;
    bool isPinchFace;

    public override CharacterStateType Type => CharacterStateType.Idle;

    public override void OnEnter()
    {
        base.OnEnter();
        Stage.ResetClimbingWallHeight();
        Param.MoveType = CharacterMoveType.Stop;
        Owner.SetIKActive(Mover.IsEnablePhysics);
        ShowPinch();
        // Each entry starts the countdown anew, so the time of several short stands doesn't add
        // up.
        timer = VoiceTime;
        if (IsUser && BattleSceneManager.IsInPlay)
            LocalPlayer.LogPlace("stands");
    }

    public override void OnUpdate()
    {
        Owner.SetThrough();
        if (isPinchFace != Param.IsPinch)
            ShowPinch();
        // While the player isn't free the countdown pauses and keeps what is left of it.
        if (IsUser && IsPlayerFree())
            UpdateSoliloquy();
        base.OnUpdate();
    }

    public override void OnFixedUpdate()
    {
        // In the air MoveSpeed stays as it was.
        if (Owner.IsGround)
            Owner.MoveSpeed = Speed;
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Owner.FacialController?.ResetDefaultExpression();
    }

    /// <summary>
    /// A kept crouch bars standing, except out of a roll, which may end here even with KeepCrouch
    /// set.
    /// </summary>
    public override bool CheckTransition() =>
        Owner.IsGround && (Owner.CurrentStateType == CharacterStateType.Roll || !Param.Locks.KeepCrouch);

    /// <summary>The player could act and nothing else goes on.</summary>
    static bool IsPlayerFree() =>
        UIManager.IsValid && UIManager.I.PanelDabpad != null && UIManager.I.PanelDabpad!.Object.ActiveInTree
        && InputManager.IsValid && !InputManager.I.IsLocked
        && !LocalPlayer.IsInEvent && !EventManager.I.IsPlayingVistrelEvent && !TalkManager.I.IsPlayingStory;

    void UpdateSoliloquy()
    {
        timer -= (float)Clock.Delta;
        if (timer > 0)
            return;
        // Restarted before the draw, so a pinch or an unlucky draw costs another full 60 seconds.
        timer = VoiceTime;
        if (!Param.IsPinch && Random.Int(0, 10) == 0)
            Owner.PlayOneShotVoice(CharacterVoiceUtils.voiceIdIdle);
    }

    void ShowPinch()
    {
        // Stored even for a character without a face, or OnUpdate would call this again every
        // frame of the pinch.
        isPinchFace = Param.IsPinch;
        if (Owner.FacialController is not { } face)
            return;
        face.ResetDefaultExpression();
        if (!isPinchFace)
            return;
        face.EyeMode = CharacterEyeMode.Close;
        face.ChangeEyeBrowExpression(FacialExpression.Sad);
        face.ChangeMouth(FacialExpression.Sad);
    }
}

/*
 * Plays the sway at a ledge with a surprised face and holds the character there. OnEnter notes the
 * time and the facing, and IsEnableTransition measures against both to decide when the sway may
 * end. Param.IsEndAction is false from entry to exit.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character has walked up to a ledge and sways there, while the player goes on pushing.</summary>
public sealed class CharacterStateUnbalance : CharacterStateGroundBase<Character>
{
    /// <summary>In seconds.</summary>
    const double Duration = 1;

    /// <summary>
    /// The facing on entry, against which the player's input is compared.
    /// </summary>
    bool isLeft;
    double enterTime;

    public override CharacterStateType Type => CharacterStateType.Unbalance;

    public override void OnEnter()
    {
        base.OnEnter();
        Animation.PlayAnime(AnimationID.Unbalance, false);
        Stage.ResetClimbingWallHeight();
        Param.MoveType = CharacterMoveType.Stop;
        ShowSurprise();
        if (IsUser)
            Owner.PlayVoice(CharacterVoiceUtils.voiceIdUnbalance);
        isLeft = Owner.IsLeft;
        Param.IsEndAction = false;
        enterTime = Clock.Time;
    }

    public override void OnUpdate()
    {
        Owner.SetThrough();
        base.OnUpdate();
    }

    public override void OnFixedUpdate()
    {
        // In the air the speed is left alone, so a character that loses the ground keeps its
        // motion.
        if (Owner.IsGround)
            Owner.MoveSpeed = 0;
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Param.IsEndAction = true;
        Owner.FacialController?.ResetDefaultExpression();
    }

    /// <summary>
    /// The sway lasts a second unless the player changes their mind or the ground is lost. Entered
    /// at 10.0 facing left, it holds until just after 11.0 while the player walks on to the left;
    /// input to the right at 10.2 ends the hold at once.
    /// </summary>
    public override bool IsEnableTransition() =>
        Clock.Time > enterTime + Duration
        || Param.MoveType != CharacterMoveType.Walk || !Owner.IsGround
        || Param.Trigger.Jump || Param.InputLeft != isLeft;

    /// <summary>
    /// The ledge itself isn't looked for here; StopOnEnd has to be set beforehand.
    /// </summary>
    public override bool CheckTransition() => Param.StopOnEnd;

    void ShowSurprise()
    {
        if (Owner.FacialController is not { } face)
            return;
        face.ChangeEyeBrowExpression(FacialExpression.Surprise);
        face.ChangeEyeExpression(FacialExpression.Surprise);
        face.ChangeMouth(FacialExpression.Surprise);
        face.EyeMode = CharacterEyeMode.Open;
        face.MouthMode = CharacterMouthMode.Open;
    }
}

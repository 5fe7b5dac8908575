/*
 * Plays a character's death and tells the owner once when it is over. OnEnter stops the character,
 * starts the animation and switches off its enemy collider; OnUpdate waits for CheckFinish. For a
 * boss a routine runs alongside that slows time and draws the camera to it. That routine is
 * stopped when the animation ends or the state is left, whichever comes first.
 */
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The last motion of a character. The death of a boss slows the world down.</summary>
public class CharacterStateDying : CharacterStateBase<Character>
{
    /// <summary>Of the fall, before which there is no dust.</summary>
    const float LandingShare = 0.65f;

    readonly EffectUtils.LandEffect landEffect = new();
    readonly LyingBody body = new();
    /// <summary>
    /// Stays null unless a boss has died.
    /// </summary>
    Routine? presentation;

    public override CharacterStateType Type => CharacterStateType.Dying;

    /// <summary>
    /// Also the guard that keeps OnCompleteDying from being called again in later frames.
    /// </summary>
    public bool IsFinishedAnimation { get; private set; }

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.EndActionFlash();
        Animation.SetCullingAlways(true);
        Owner.MoveSpeed = 0;
        PlayDeadAnimation();
        body.Stand(Owner);
        IsFinishedAnimation = false;
        Owner.SetIKActive(false);
        if (Owner.FacialController is { } face)
        {
            face.EyeMode = CharacterEyeMode.Close;
            face.ChangeMouth(FacialExpression.Sad);
        }

        Owner.StopVoice();
        Owner.PlayOneShotVoice(CharacterVoiceUtils.voiceIdDie);
        Owner.ToEnemyColliderController.SetEnabledForce(false);
        // Locked as well as switched off, until OnExit unlocks it.
        Owner.ToEnemyColliderController.Lock();
        if (IsUser)
            landEffect.Init(Owner, LandingShare);
        if (Owner.EnemyCharaType == EnemyType.Boss)
            presentation = Owner.Run(PresentBossDeath());
    }

    public override void OnUpdate()
    {
        landEffect.OnUpdate();
        if (IsUser)
            body.Advance(Owner, isDown: true);
        if (IsFinishedAnimation || !CheckFinish())
            return;
        IsFinishedAnimation = true;
        // The animation may be over before the presentation is; stopping it first keeps the slow
        // motion from outlasting the death.
        presentation?.Stop();
        Owner.OnCompleteDying();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        // Needed when the state is left before the animation has ended, as OnUpdate has not
        // stopped the routine then.
        presentation?.Stop();
        body.Stand(Owner);
        Animation?.SetCullingAlways(false);
        Owner.ToEnemyColliderController.Unlock();
    }

    /// <summary>
    /// Death is not chosen by the transition check; the state has to be set from outside.
    /// </summary>
    public override bool CheckTransition() => false;

    /// <summary>
    /// Belongs together with CheckFinish, which waits for the animation started here. An override
    /// that plays another one must replace both.
    /// </summary>
    protected virtual void PlayDeadAnimation() => Animation.PlayAnime(AnimationID.Dead, false);

    protected virtual bool CheckFinish() => !Animation.IsPlaying(AnimationID.Dead);

    /// <summary>Whatever ends it, also the boss's removal, gives the world its pace back.</summary>
    IEnumerator PresentBossDeath()
    {
        const float Duration = 0.75f;

        // Fetched before the wait, so that the cleanup works on the same objects that were changed
        // here.
        var cameras = CameraManager.I;
        var stage = StageManager.I;
        cameras.EnableMotionBlur(0.75f);
        if (cameras.MainCamera != null)
            cameras.MainCamera.SetGazed(Owner.BalloonRoot);
        stage.SetBGColor(new Color(0.5f, 0.5f, 0.5f, 1));
        SoundManager.I.StopBGM(0, 0, 1);
        SoundManager.I.StopBGM(0.1f, 0.5f, 2);
        TimeManager.I.SetTimeScale(0.2);
        // C# runs the finally block of an iterator when it reaches its end and also when it is
        // disposed early, so an interrupted presentation is cleaned up as well.
        try
        {
            yield return Yielders.Get(Duration);
        }
        finally
        {
            if (TimeManager.IsValid)        // or the game begins anew
                Calm(cameras, stage);
        }
    }

    /// <summary>
    /// Takes back the time scale, the gaze, the blur and the background colour. The music that was
    /// stopped is not started again here.
    /// </summary>
    static void Calm(CameraManager cameras, StageManager stage)
    {
        TimeManager.I.SetTimeScale(1);
        if (cameras.MainCamera != null)
            cameras.MainCamera.SetGazed(null);
        cameras.DisableMotionBlur();
        stage.TweenBGColor();
    }
}

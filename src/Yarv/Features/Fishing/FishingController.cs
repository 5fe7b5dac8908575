/*
 * Leads the character through one cast as a chain of steps, from Setup to End. Setup must run
 * first, as it starts the loads for which the first step waits; OnUpdate then handles the current
 * step once per call, and Cleanup gives back what was loaded. From Cast to Hit the steps follow
 * the lure's state, while OnEatFish, OnHit and their neighbours only drive icon, gauge and sound.
 * Every finish goes through End, which leaves the objects in place until Cleanup.
 */
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One cast of the player's character, from the swing to the catch.</summary>
public sealed class FishingController(Human owner)
{
    /// <summary>
    /// Seconds from the start of the cast animation until the lure flies.
    /// </summary>
    const float SwingTime = 0.75f;
    const float CatchTime = 2;
    /// <summary>Half of what the line can bear.</summary>
    const float Heavy = 0.5f;

    const int CatchVoice = 218;
    const int LossVoice = 220;

    static readonly Vector2 CastingVelocity = new(6, 10);
    static readonly int Roll = Crc32.Of("FishingRoll");

    readonly AssetHolder<SceneObject> lureAsset = new();
    readonly AssetHolder<SceneObject> hitIconAsset = new();
    readonly AssetHolder<SceneObject> gaugeAsset = new();
    /// <summary>
    /// Taken when the cast is created; falling below it cancels the cast.
    /// </summary>
    readonly int startHp = owner.Hp;
    readonly ActionBalloon? balloon = UserManager.I.MyUser.ActionBalloon;
    Step step;
    Lure? lure;
    FishingHitIcon? hitIcon;
    FishingGauge? gauge;
    ISoundSource? reelSound;
    /// <summary>
    /// Serves Throw and Catch in turn, so it must be set together with the step.
    /// </summary>
    float timer;

    enum Step
    {
        Setup,
        Throw,
        Cast,
        Idle,
        Hit,
        Catch,
        End,
    }

    public bool IsEnd => step == Step.End;

    public void Setup()
    {
        if (balloon != null)
            balloon!.OpenCancelButton(OnClickCancel);
        SetGauge(0);
        UIManager.I.CloseBottomPanels();
        if (LocalPlayer.Hud() is { } hud)
            hud.Close();
        // The three loads may finish in any order. Each copy stays inactive until its step needs
        // it.
        hitIconAsset.LoadUITemplate("Fishing/FishingHitIcon", template =>
        {
            hitIcon = EngineObject.Instantiate(template, UIManager.I.PanelCharacterInformation!.Transform).Get<FishingHitIcon>()!;
            hitIcon.Object.Active = false;
        });
        gaugeAsset.LoadUITemplate("Fishing/FishingGauge", template =>
        {
            gauge = EngineObject.Instantiate(template, UIManager.I.PanelCharacterInformation!.Transform).Get<FishingGauge>()!;
            gauge.Setup();
            gauge.Object.Active = false;
        });
        lureAsset.Load(AssetPath.TemplateAt("stage/lure"), template =>
        {
            lure = EngineObject.Instantiate(template, owner.Transform).Get<Lure>()!;
            lure.Object.Active = false;
            lure.AttachFisher(owner, this);
        });
        reelSound = SoundManager.I.Load(SoundType.SE, Cues.Reel);
    }

    public void OnUpdate()
    {
        switch (step)
        {
            // Nothing moves until all three copies exist, which is why later steps use them
            // without asking again.
            case Step.Setup when hitIcon != null && gauge != null && lure != null:
                owner.PlayAnime("FishingCast", false);
                (step, timer) = (Step.Throw, SwingTime);
                break;
            case Step.Throw when IsOver():
                Throw();
                break;
            case Step.Cast:
                UpdateCast();
                break;
            case Step.Idle:
                UpdateIdle();
                break;
            case Step.Hit:
                UpdateHit();
                break;
            case Step.Catch when IsOver():
                Report();
                End();
                break;
        }

        // Losing health cancels at any step. An event does too, unless the lure is in its Pose
        // state.
        if (step != Step.End && (owner.Hp < startHp || LocalPlayer.IsInEvent && (lure == null || lure!.State != LureState.Pose)))
            Cancel();
    }

    /// <summary>
    /// Destroys the copies before releasing the assets they came from. The fields become null, so a
    /// second call finds no copies to destroy.
    /// </summary>
    public void Cleanup()
    {
        if (hitIcon != null)
        {
            hitIcon!.Cleanup();
            EngineObject.Destroy(hitIcon.Object);
        }

        if (gauge != null)
        {
            gauge!.Cleanup();
            EngineObject.Destroy(gauge.Object);
        }

        if (lure != null)
        {
            lure!.Cleanup();
            EngineObject.Destroy(lure.Object);
        }

        (hitIcon, gauge, lure) = (null, null, null);
        hitIconAsset.Release();
        gaugeAsset.Release();
        lureAsset.Release();
        reelSound?.Stop();
        reelSound?.Release();
        reelSound = null;
        SetGauge(0);
    }

    /// <summary>A fish has bitten: now or never.</summary>
    public void OnEatFish(Lure bitten) => hitIcon!.PlayHit(bitten.Transform.Position);

    public void OnRemoveFish() => hitIcon!.Stop();

    public void OnHit()
    {
        hitIcon!.PlayRenda(lure!.Transform.Position);
        gauge!.Object.Active = true;
    }

    public void OnTouchDown()
    {
        reelSound.SafePlay();
        hitIcon!.OnTap();
    }

    public void OnReturnBack() => hitIcon!.Stop();

    /// <summary>
    /// Each call takes a frame off the timer, so it may run only once a frame; the switch asks it
    /// only in the step that waits.
    /// </summary>
    bool IsOver() => (timer -= (float)Clock.Delta) <= 0;

    void Throw()
    {
        // Without an area the line goes to the right.
        var isLeft = owner.FishingArea != null && owner.FishingArea!.IsLeftFishing;
        lure!.Transform.Position = owner.Transform.Position + new Vector3(isLeft ? -1 : 1, 2, 0);
        lure.Object.Active = true;
        lure.Casting(isLeft ? CastingVelocity with { X = -CastingVelocity.X } : CastingVelocity);
        step = Step.Cast;
    }

    void UpdateCast()
    {
        switch (lure!.State)
        {
            // A cast that ends before the lure comes to rest finishes without a message.
            case LureState.End:
                End();
                break;
            case LureState.Idle:
                owner.PlayAnime("FishingIdle", false);
                step = Step.Idle;
                break;
            // Pressing again while the lure flies calls it back.
            case LureState.Throwing when owner.StateParam.Trigger.Fishing:
                lure.CancelFishing();
                break;
        }
    }

    void UpdateIdle()
    {
        if (owner.StateParam.Trigger.Fishing)
            Reel();
        // Read after reeling, so that a change made by the pull counts in the same frame.
        if (lure!.State == LureState.Hit)
            step = Step.Hit;
        else if (lure.State == LureState.End)
        {
            owner.PopMessageSystemBalloon("釣れなかった…");
            End();
        }
    }

    void UpdateHit()
    {
        var hasFish = lure!.HittingFish is not null;
        // While the fish fights, the gauge shows the catch rate; after that it is full with a fish
        // and empty without one.
        SetGauge(lure.State == LureState.Hit ? lure.GetCatchRate() : hasFish ? 1 : 0);
        // Here the lure is told every frame, without asking for the trigger as UpdateIdle does.
        Reel();
        hitIcon!.OnUpdate(lure.Transform.Position);
        // The strain gauge disappears once the fight is over and the fish is still on the hook.
        if (!hasFish || lure.State == LureState.Hit)
            ShowStrain();
        else
            gauge!.Object.Active = false;
        // Leaving Hit doesn't finish the step: only at End is it settled whether there is a catch
        // or a loss.
        if (lure.State != LureState.End)
            return;
        if (hasFish)
            Rejoice(lure.HittingFish!);
        else
        {
            owner.PlayVoice(LossVoice);
            End();
        }
    }

    /// <summary>Where the line bears too much, the gauge tells what to do, and otherwise how far the fish is.</summary>
    void ShowStrain()
    {
        var strain = lure!.GetStrain();
        gauge!.OnUpdate(strain);
        gauge.UpdateDistance(lure.GetDistance() * 100);
        // At a strain of exactly 0.5 the distance still shows; at 0.6 it is hidden.
        gauge.SetVisibleDistance(strain <= Heavy);
    }

    /// <summary>The symbol makes room for the catch.</summary>
    void Rejoice(Fish fish)
    {
        if (balloon != null)
        {
            // The button goes first, so the catch can't be called off by it during the two seconds
            // of joy.
            balloon!.CloseCancelButton();
            balloon.Close(ActionBalloonType.Fishing, isImmidiate: true);
        }

        lure!.ShowCatch(fish);
        if (owner.FacialController is { } face)
        {
            (face.EyeMode, face.MouthMode) = (CharacterEyeMode.Close, CharacterMouthMode.Open);
            face.ChangeEyeBrowExpression(FacialExpression.Joy);
            face.ChangeEyeExpression(FacialExpression.Joy);
            face.ChangeMouth(FacialExpression.Joy);
        }

        owner.PlayAnime("FishingCatch", false);
        owner.PlayVoice(CatchVoice);
        (step, timer) = (Step.Catch, CatchTime);
        if (LocalPlayer.Hud() is { } hud)
            hud.IsPlayCatchItemVoice = true;
    }

    void Report()
    {
        // If the area has withdrawn meanwhile, neither the room nor the player is told of the
        // catch.
        if (owner.FishingArea == null || lure == null || lure.HittingFish is not { } fish)
            return;
        owner.FishingArea.SendParamater(fish.Level);
        owner.PopMessageSystemBalloon("釣れた！");
    }

    void Reel()
    {
        lure!.Real();
        // Starting the animation every frame would hold it at its beginning.
        if (!owner.AnimationController.IsPlaying(Roll))
            owner.PlayAnime(Roll, false);
    }

    /// <summary>Something else needs the character.</summary>
    void Cancel()
    {
        // An inactive lure hasn't been thrown yet, so there is nothing to call back.
        if (lure != null && lure.Object.Active)
            lure.CancelFishing();
        End();
    }

    /// <summary>Before the lure flies there is nothing to wait for.</summary>
    void OnClickCancel()
    {
        // Once the lure is out, the step stays as it is; the cast ends when the lure reaches its
        // End state and the running step sees it.
        if (step is Step.Setup or Step.Throw)
            End();
        else if (lure != null)
            lure.CancelFishing(() => owner.PopMessageSystemBalloon("やめた"));
    }

    void End()
    {
        SetGauge(0);
        step = Step.End;
    }

    void SetGauge(float value)
    {
        if (balloon != null)
            balloon.SetGaugeParam(value);
    }
}

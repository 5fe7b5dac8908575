using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Flies into the water, brings fish there, and comes back with one or without.</summary>
public sealed class Lure : BehaviourBase
{
    const int FishCount = 3;

    /// <summary>Where a catch is held, over the player's feet.</summary>
    const float CatchHeight = 4;

    const double GrowTime = 0.3;

    /// <summary>Seconds in the water until the player gives up.</summary>
    const float WaitTime = 300;

    /// <summary>For which a tap pulls, in seconds.</summary>
    const float TapTime = 0.3f;

    const float LeastPower = 2;
    const float MostPower = 3;
    const float Acceleration = 3;
    const float WavePower = 0.1f;

    /// <summary>Units a second by which it drifts away.</summary>
    const float Drift = 0.01f;

    /// <summary>From the character, up or down; there the line ends.</summary>
    const float LineLength = 10;

    /// <summary>Shadows of an easy, a normal and a hard fish.</summary>
    [Stored] public Sprite[] FishSignImages = [];

    [Stored] public FishingLine Line;

    /// <summary>The lure itself. It is put away when something was caught.</summary>
    [Stored] public SpriteRenderer Body;

    /// <summary>An easy, a normal and a hard fish, to be held up.</summary>
    [Stored] public Sprite[] CatchImages = [];

    readonly List<Fish> fishes = new(FishCount);
    FishingController controller = null!;
    Collider2D body = null!;
    Swamp? swamp;
    Vector2 velocity;
    float startX;
    float hookX;
    float finishX;
    float waitTimer;
    float tapTimer;
    float power;
    float mostPower;

    /// <summary>Units by which fish draw it under.</summary>
    float dip;

    /// <summary>From the lure to the character.</summary>
    int homeward;

    bool isTorn;

    public Human Owner { get; private set; } = null!;

    public LureState State { get; private set; }

    public float X => Transform.Position.X;

    public float SurfaceY { get; private set; }

    /// <summary>The one that nibbles.</summary>
    public Fish? TouchingFish { get; set; }

    /// <summary>The one that has bitten and can be hooked.</summary>
    public Fish? EatingFish { get; private set; }

    public Fish? HittingFish { get; private set; }

    /// <summary>No fish is at it.</summary>
    public bool IsEatable => State == LureState.Idle && TouchingFish is null && EatingFish is null && HittingFish is null;

    float OwnerX => Owner.Transform.Position.X;

    public void AttachFisher(Human owner, FishingController fishingController) => (Owner, controller) = (owner, fishingController);

    public void Casting(Vector2 firstVelocity)
    {
        velocity = firstVelocity;
        Gaze(Transform);
    }

    /// <summary>Hooks the fish that bites. Without any, the lure comes back; with one on the hook, it is drawn in.</summary>
    public void Real()
    {
        if (State is not (LureState.Idle or LureState.Hit))
            return;
        if (EatingFish is { } fish)
            Hook(fish);
        else if (HittingFish is null)
            ReturnBack();
        else if (tapTimer > 0)
            power = MathF.Min(power + Acceleration * (float)Clock.Delta, mostPower);
    }

    /// <summary>Lets go of every fish and comes back.</summary>
    public void CancelFishing(Action? onComplete = null)
    {
        if (State is LureState.ReturnBack or LureState.End)
            return;
        TouchingFish?.Escape();
        EatingFish?.Escape();
        HittingFish?.Escape();
        (TouchingFish, EatingFish, HittingFish) = (null, null, null);
        ReturnBack(onComplete);
    }

    /// <summary>From 0, where the fish was hooked, to 1 at the shore.</summary>
    public float GetCatchRate()
    {
        var way = MathF.Abs(finishX - hookX);
        return way == 0 ? 1 : System.Math.Clamp(1 - MathF.Abs(finishX - X) / way, 0, 1);
    }

    /// <summary>Shows over the player's head what was caught.</summary>
    public void ShowCatch(Fish fish)
    {
        Line.Object.Active = false;
        Body.Sprite = CatchImages[(int)fish.Level];
        Transform.LocalAngles = Vector3.Zero;
        Transform.Position = Owner.Transform.Position + new Vector3(0, CatchHeight, 0);
        Transform.ScaleTo(1, GrowTime).From(Vector3.Zero).Ease(Ease.OutBack).On(this);
    }

    /// <summary>What the line has to bear. It breaks at 1, when a fish is twice as far away as the cast was.</summary>
    public float GetStrain() => isTorn ? 1.2f : MathF.Abs(OwnerX - X) / (2 * MathF.Abs(OwnerX - startX));

    /// <summary>Between the fish and the shore, in units.</summary>
    public float GetDistance() => MathF.Abs(finishX - X);

    public void TouchByFish() => Dip(0.125f);

    public void EatByFish(Fish fish)
    {
        (TouchingFish, EatingFish) = (null, fish);
        Splash();
        Dip(0.5f);
        controller.OnEatFish(this);
    }

    /// <summary>The fish that bit has let go.</summary>
    public void RemoveFish()
    {
        EatingFish = null;
        controller.OnRemoveFish();
    }

    /// <summary>A fish leaves. What another one does with the lure goes on.</summary>
    public void Release(Fish fish)
    {
        if (TouchingFish == fish)
            TouchingFish = null;
        if (EatingFish == fish)
            RemoveFish();
    }

    public void PlayTouchMoveEffect()
    {
        if (swamp != null)
            swamp!.PlayTouchMoveEffect(Transform, new Vector3(0, 0.48f, 0));
    }

    public void Cleanup()
    {
        foreach (var fish in fishes)
            fish.Cleanup();
        fishes.Clear();
        LeaveWater();
        Gaze(null);
        StopListening();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        body = Get<Collider2D>()!;
    }

    /// <summary>Flies in the steps of physics, so that it meets the water before the ground below, however slow the frames are.</summary>
    protected override void OnTick()
    {
        if (State != LureState.Throwing)
            return;
        var delta = (float)Clock.Delta;
        velocity += Physics2D.Gravity * 3 * delta;
        Transform.Position += new Vector3(velocity * delta, 0);
        Transform.Angles = new Vector3(0, Owner.IsLeft ? 180 : 0, MathF.Atan2(MathF.Abs(velocity.X), -velocity.Y) * 180 / MathF.PI);
        if (MathF.Abs(Transform.Position.Y - Owner.Transform.Position.Y) > LineLength)
            CancelFishing();
    }

    protected override void OnFrame()
    {
        if (State is LureState.Throwing or LureState.Pose)
            return;
        var delta = (float)Clock.Delta;
        if (State is LureState.Idle or LureState.Hit)
            Float(delta);
        foreach (var fish in fishes)
            fish.Update();
        if (State is LureState.Idle or LureState.Hit)
            CheckLine();
    }

    protected override void OnLateFrame()
    {
        if (Owner.FishingRod != null)
            Line.Draw(Owner.FishingRod, Transform.Position, State == LureState.Hit || HittingFish is not null);
    }

    protected override void OnTriggerBegin(Collider2D other)
    {
        if (other.Object.Layer == LayerID.Stage)
            TouchGround();
        else if (State == LureState.Throwing && other.Get<Swamp>() is { } water)
            StartFishing(water);
    }

    protected override void OnDestroyed()
    {
        StopListening();
        base.OnDestroyed();
    }

    static void Gaze(Transform? target)
    {
        if (CameraManager.IsValid && CameraManager.I.MainCamera != null)
            CameraManager.I.MainCamera.SetGazed(target);
    }

    void Float(float delta)
    {
        if (State == LureState.Idle)
            waitTimer -= delta;
        else
        {
            power = MathF.Max(power, LeastPower);
            tapTimer -= delta;
            if (tapTimer <= 0)
                power = MathF.Max(power - Acceleration * delta, LeastPower);
        }

        var speed = homeward * power - MathF.Sign(OwnerX - startX) * Drift + (HittingFish?.PullVelocity ?? 0);
        var wave = MathF.Sin((WaitTime - waitTimer) % 1 * 2 * MathF.PI) * WavePower;
        Transform.Position = Transform.Position with { X = X + speed * delta, Y = SurfaceY + wave - dip };
        Transform.Angles = new Vector3(0, 0, 15 * (float)System.Math.Sin((State == LureState.Hit ? 8 : 2) * Clock.RealTime));
        if (dip > 0)
        {
            dip = MathF.Max(dip - delta, 0);
            body.Enabled = dip == 0;
        }
    }

    void CheckLine()
    {
        var way = MathF.Abs(OwnerX - X);
        if (way < 0.3f)
            ReturnBack();
        else if (way > 2 * MathF.Abs(OwnerX - startX) || waitTimer < 0)
        {
            isTorn = State == LureState.Hit;
            CancelFishing();
        }
    }

    /// <summary>The near shore lands the fish, and the far one loses it.</summary>
    void TouchGround()
    {
        if (State is LureState.Throwing && Owner.Transform.Position.Y >= Transform.Position.Y)
            ReturnBack();
        else if (State is not (LureState.Idle or LureState.Hit))
            return;
        else if (MathF.Abs(OwnerX - X) > MathF.Abs(OwnerX - startX))
            CancelFishing(() => Owner.PopMessageSystemBalloon("逃げられた…"));
        else
            ReturnBack();
    }

    void StartFishing(Swamp water)
    {
        swamp = water;
        (startX, SurfaceY, waitTimer) = (X, water.Transform.Position.Y, WaitTime);
        Splash();
        mostPower = MostPower * Owner.EnchantController.GetCollectValueRate((int)CollectionType.Fishing);
        var side = MathF.Sign(OwnerX - X);
        var (middle, width) = (water.Transform.Position.X, water.MyBoxCollider2D.Size.X);
        finishX = middle + side * (water.ShoreDistance - body.Bounds.Size.X / 2);
        var (nearReach, farReach) = side < 0 ? (4, 2) : (2, 4);
        var minX = MathF.Max(startX - nearReach, middle - width / 2 + 1);
        var maxX = MathF.Min(startX + farReach, middle + width / 2 - 1);
        for (var i = 0; i < FishCount; i++)
            fishes.Add(new Fish(DrawLevel(), minX, maxX, this, water));
        if (EventManager.I.IsFirstFishing)
            Explain();
        else
            State = LureState.Idle;
    }

    void Explain()
    {
        State = LureState.Pose;
        HelpDialog.OpenDialog("Fishing", () =>
        {
            EventManager.I.IsFirstFishing = false;
            if (this == null || State != LureState.Pose)
                return;         // something has ended the cast meanwhile
            Gaze(Transform);
            State = LureState.Idle;
        });
    }

    Fish.Difficulty DrawLevel()
    {
        if (Owner.FishingArea.Alive() is not { } area)
            return Fish.Difficulty.Easy;
        var lot = Engine.Random.Float();
        return lot > area.NormalHardBorder ? Fish.Difficulty.Hard : lot > area.EasyNormalBorder ? Fish.Difficulty.Normal : Fish.Difficulty.Easy;
    }

    void Hook(Fish fish)
    {
        if (swamp != null)
            swamp!.PlaySeInOut();
        RemoveFish();
        (HittingFish, State, hookX, homeward) = (fish, LureState.Hit, X, MathF.Sign(OwnerX - X));
        fish.SetState<FishStateHit>();
        Owner.PopMessageSystemBalloon(fish.Level switch
        {
            Fish.Difficulty.Hard => "大物の予感！",
            Fish.Difficulty.Normal => "きた！",
            _ => "かかった！",
        });
        controller.OnHit();
        InputManager.I.Detector!.OnTap += OnTap;
    }

    void OnTap()
    {
        if (State != LureState.Hit)
            return;
        tapTimer = TapTime;
        controller.OnTouchDown();
    }

    void ReturnBack(Action? onComplete = null)
    {
        State = LureState.ReturnBack;
        controller.OnReturnBack();
        HittingFish?.SetState<FishStateCatched>();
        Splash();
        LeaveWater();
        foreach (var fish in fishes)
            fish.FadeOut();
        Transform.MoveTo(Owner.GetCenterPosition(), 0.5).On(this).OnComplete(() =>
        {
            State = LureState.End;
            onComplete?.Invoke();
        });
    }

    void Dip(float depth) => (dip, body.Enabled) = (depth, false);

    void Splash()
    {
        if (swamp == null)
            return;
        swamp.PlaySeInOut();
        if (swamp.OnTouchEffectId >= 0)
            EffectManager.I.Create(swamp.OnTouchEffectId, Transform.Position);
    }

    void LeaveWater()
    {
        if (swamp != null)
            swamp.DestroyTouchMoveEffect(Transform);
        swamp = null;
    }

    void StopListening()
    {
        if (InputManager.IsValid && InputManager.I.Detector is { } detector)
            detector.OnTap -= OnTap;
    }
}

using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Flies in from the right, takes the player's character on board or lets it off, and flies away to the left. During a ride it owns its
/// rider, whom nothing else moves, and the camera stands still.
/// </summary>
public abstract class RideVehicle : BehaviourBase
{
    /// <summary>Seconds from the side to the stop.</summary>
    const double PathTime = 3;

    /// <summary>Units to either side where the vehicle comes from and goes to.</summary>
    const float Far = 25;

    /// <summary>What a character on the ground has.</summary>
    const int WalkerOrder = 5;

    const float DoorWay = 0.8f;
    const double DoorTime = 1.25;

    /// <summary>The first slides open to the right, the second to the left.</summary>
    [Stored] public Transform[] DoorTransform = [];

    float[] doorRest = [];
    TweenSequence? sequence;

    /// <summary>Shows by <see cref="AnimationID.IsActive"/> that somebody gets in or out.</summary>
    protected Animator? MyAnimator { get; private set; }

    protected Human TargetHuman { get; private set; } = null!;

    /// <summary>A ride is under way.</summary>
    protected bool IsActive { get; private set; }

    /// <summary>Where the vehicle stops.</summary>
    protected Vector3 StopPoint { get; private set; }

    /// <summary>From the stop to the height at which the vehicle comes.</summary>
    protected abstract float ArrivalHeight { get; }

    /// <summary>Gets the vehicle ready. In a field nobody sees it before its ride.</summary>
    public void Setup()
    {
        MyAnimator = Get<Animator>();
        doorRest = Array.ConvertAll(DoorTransform, static door => door.LocalPosition.X);
        ChangeSorting();
        if (BattleSceneManager.IsValid)
            Object.Active = false;
    }

    /// <summary>Steps that take a character away, and end with a black screen.</summary>
    public abstract IEnumerator MoveAction(Human human, Action? onComplete);

    /// <summary>Steps that begin with a black screen, bring a character to where it stands now, and end with a black screen.</summary>
    public abstract IEnumerator GetOffAction(Human human, Action? onComplete);

    /// <summary>Puts the vehicle's parts into the order in which they are drawn.</summary>
    protected abstract void ChangeSorting();

    protected void Begin(Human human, Vector3 stopPoint)
    {
        (IsActive, TargetHuman, StopPoint) = (true, human, stopPoint);
        ChangeSorting();
        HoldCamera(true);
        human.SetState(CharacterStateType.Ride);
        Transform.Position = stopPoint + new Vector3(Far, ArrivalHeight, 0);
        Object.Active = true;
    }

    /// <summary>Gives the rider back, wherever the ride is. Without a ride nothing happens.</summary>
    protected void End()
    {
        if (!IsActive)
            return;
        IsActive = false;
        sequence?.Kill();
        if (TargetHuman != null)
        {
            HandBack();
            Release();
            TargetHuman.SetState(CharacterStateType.Idle);
        }

        HoldCamera(false);
    }

    protected override void OnDestroyed()
    {
        End();
        base.OnDestroyed();
    }

    /// <summary>The rider goes where the vehicle goes.</summary>
    protected virtual void Seat(int sortingLayer, float scale)
    {
        TargetHuman.SetCarried(true);
        TargetHuman.RemoveShadow();
        TargetHuman.SetSortingLayerId(sortingLayer);
        TargetHuman.IsLeft = true;
        TargetHuman.DispScale = new Vector2(scale);
        TargetHuman.UpdatePosture();
        TargetHuman.Transform.SetParent(Transform);
    }

    /// <summary>The rider stands on his own feet again.</summary>
    protected virtual void HandBack()
    {
        TargetHuman.Transform.SetParent(CharacterManager.I.Transform);
        TargetHuman.SetCarried(false);
        TargetHuman.DispScale = Vector2.One;
        TargetHuman.StopMoveToPoint();
        TargetHuman.SetSortingOrder(WalkerOrder);
        TargetHuman.SetSortingLayerId(SortingLayerID.UserCharacter);
        TargetHuman.CreateShadow();
    }

    /// <summary>Takes from the rider what protected him until the end of the ride.</summary>
    protected virtual void Release()
    {
    }

    protected virtual void HoldCamera(bool isHeld)
    {
        if (BattleSceneManager.IsValid && BattleSceneManager.I.MainCamera != null)
            BattleSceneManager.I.MainCamera.Enabled = !isHeld;
    }

    /// <param name="isLoad">A new stage is built behind it.</param>
    protected static IWaitable Fade(TransitionType type, double seconds, bool isLoad = true) =>
        new WaitForCallback(done => ScreenTransitionManager.I.Fade(type, Color.Black, seconds, done, isLoad));

    protected TweenSequence Play(TweenSequence next) => sequence = next;

    protected Tween SwimIn() => Swim(StopPoint + new Vector3(Far, ArrivalHeight, 0), StopPoint).Ease(Ease.OutQuad);

    /// <param name="height">Above the stop.</param>
    protected Tween SwimAway(float height) => Swim(StopPoint, StopPoint + new Vector3(-Far, height, 0)).Ease(Ease.InQuad);

    protected internal Tween SlideDoor(int door, bool isOpen)
    {
        var way = !isOpen ? 0 : door == 0 ? DoorWay : -DoorWay;
        return DoorTransform[door].LocalMoveTo(Axis.X, doorRest[door] + way, DoorTime).Ease(Ease.InOutQuad);
    }

    protected Tween SwellDoor(int door, bool isOpen) => DoorTransform[door].ScaleTo(isOpen ? 1.05f : 1, 1).Ease(Ease.InOutQuad);

    /// <summary>In a curve, whose middle lies just above the stop.</summary>
    Tween<Vector3> Swim(Vector3 from, Vector3 to) =>
        Transform.Path([((from + to) / 2) with { Y = StopPoint.Y + 1 }, to], PathTime);
}

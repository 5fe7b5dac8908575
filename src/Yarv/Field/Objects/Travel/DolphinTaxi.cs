/*
 * Runs both ends of a taxi ride as coroutines: MoveAction picks the player up, GetOffAction sets
 * him down. Each starts with Board, which saves the rider's position and depth and shields him,
 * then times tween sequences by waits, and finishes with onComplete and TaxiEndAction. The latter
 * reaches HandBack and Release through End in RideVehicle, so a ride that is cut short gives its
 * rider back, too.
 */
using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A dolphin with a cabin on its back, which carries the player from stop to stop.</summary>
public sealed class DolphinTaxi : RideVehicle
{
    /// <summary>
    /// The near side covers the doors, and both cover the riders and the cabin's inside.
    /// </summary>
    const int FrontOrder = 153;
    const int DoorOrder = 152;

    /// <summary>That of riders, who sit before it as they are nearer.</summary>
    const int BackOrder = 150;

    const float Depth = -6;
    const float RiderDepth = -6.1f;
    const float StopHeight = 2.5f;

    /// <summary>How far the dolphin sinks to let somebody off.</summary>
    const float Dip = 3.25f;

    const float BoardingJump = 19;
    const double LeapTime = 0.3;

    /// <summary>The near side of the cabin.</summary>
    [Stored] public Renderer Front;

    /// <summary>The dolphin, and the inside of its cabin.</summary>
    [Stored] public Renderer[] Backs = [];

    [Stored] public Renderer[] DoorRenderers = [];

    Vector3 defaultCharacterPos;
    Func<Character, float>? riderDepth;

    protected override float ArrivalHeight => 4;

    public override IEnumerator MoveAction(Human human, Action? onComplete)
    {
        Board(human);
        yield return null;

        // The doors are open while the dolphin still swims in: the rider leaps towards it.
        Play(new TweenSequence()
            .Append(SwimIn())
            .Insert(0.25, SwellDoor(0, true)).Insert(0, SwellDoor(1, true).OnComplete(() => Open(true)))
            .Insert(0, SlideDoor(0, true)).Insert(0, SlideDoor(1, true)));
        // The doors have slid open after these 1.25 s. The swim takes 3 s, so it still goes on
        // when the leap ends at 1.25 + 0.5 + 0.3 = 2.05 s.
        yield return Wait.Seconds(1.25);

        ChangeSorting();
        human.SetSortingLayerId(SortingLayerID.Vehicle);
        human.RemoveShadow();
        human.Jump(BoardingJump);
        human.SetEnabledColliders(false);
        human.SetIKActive(false);
        yield return Wait.Seconds(0.5);

        Seat(SortingLayerID.Vehicle, 0.9f);
        // Seat has made the taxi the rider's parent, so this local target stays in the cabin while
        // the dolphin moves.
        human.Transform.LocalMoveTo(new Vector3(0, 1.15f, human.Transform.LocalPosition.Z), LeapTime);
        yield return Wait.Seconds(LeapTime);

        // The flight away starts after 0.75 + 1.252 s and takes 3 s. The waits and the fade add up
        // to 4 s, so the ride ends behind the black screen before the flight does.
        Play(Leave(1.252, 5));
        yield return Wait.Seconds(1.5);
        Open(false);
        yield return Wait.Seconds(1.5);
        yield return Fade(TransitionType.Out, 1);
        // Runs while the rider is still aboard. If it ends the ride itself, the call after it
        // finds no ride and does nothing.
        onComplete?.Invoke();
        TaxiEndAction();
    }

    public override IEnumerator GetOffAction(Human human, Action? onComplete)
    {
        Board(human);
        // Must follow Board, as Begin puts the parts on the Vehicle layer.
        SetSorting(SortingLayerID.MiddlePlacementObject);
        Seat(SortingLayerID.MiddlePlacementObject, 0.95f);
        human.Transform.LocalPosition = new Vector3(0, 1.1f, 0);
        yield return Fade(TransitionType.In, 0.5);

        // Waits for the whole sequence: 3 s of swimming, then 2.75 s of sinking, during which the
        // doors open.
        yield return Play(new TweenSequence()
            .Append(SwimIn().OnComplete(() => Open(true)))
            .Append(Transform.MoveTo(Axis.Y, StopPoint.Y - Dip, 2.75).Ease(Ease.InOutQuad))
            .Join(SwellDoor(0, true)).Join(SwellDoor(1, true)).Join(SlideDoor(0, true).Delay(1)).Join(SlideDoor(1, true).Delay(1)));

        // Frees the rider while the taxi is still in view. End calls HandBack once more later, so
        // it has to bear being run twice. Release comes only from End, which keeps the rider
        // shielded until then.
        HandBack();
        SetSorting(SortingLayerID.BackPlacementObject);       // whoever gets off stands before the taxi
        HoldCamera(false);
        yield return Wait.Seconds(0.5);

        Play(Leave(2.5, 4));
        yield return Wait.Seconds(1.5);
        Open(false);
        yield return Wait.Seconds(2.5);
        yield return Fade(TransitionType.Out, 0.5, isLoad: false);
        onComplete?.Invoke();
        TaxiEndAction();
    }

    /// <summary>Ends a ride at once. The rider stands where he stood before.</summary>
    public void TaxiEndAction() => End();

    protected override void ChangeSorting() => SetSorting(SortingLayerID.Vehicle);

    protected override void Seat(int sortingLayer, float scale)
    {
        base.Seat(sortingLayer, scale);
        TargetHuman.EquipController?.SetActive(false);
    }

    protected override void HandBack()
    {
        base.HandBack();
        TargetHuman.PositionZ = riderDepth;
        TargetHuman.Transform.Position = defaultCharacterPos;
        TargetHuman.SetIKActive(true);
        TargetHuman.EquipController?.SetActive(true);
    }

    /// <summary>
    /// Lifts the shield that Board has set, whose timer of float.MaxValue is too long to run out
    /// during a ride.
    /// </summary>
    protected override void Release()
    {
        TargetHuman.CharacterGimmickValue.ClearParameter();
        TargetHuman.DefenseStateController.StopState(DefenseState.NoHit);
        TargetHuman.EnchantController.Enabled = true;
    }

    protected override void HoldCamera(bool isHeld)
    {
        base.HoldCamera(isHeld);
        if (BattleSceneManager.IsValid && BattleSceneManager.I.MainCamera != null)
            BattleSceneManager.I.MainCamera.TargetZoomMode = isHeld;
    }

    void Board(Human human)
    {
        defaultCharacterPos = human.Transform.Position;
        // A rider at Y 1 gives a stop at 3.5. The taxi appears 25 units to the right at 7.5, and
        // sinks to 0.25 to let him off.
        Begin(human, defaultCharacterPos with { Y = defaultCharacterPos.Y + StopHeight, Z = Depth });
        human.DefenseStateController.SetStateTimer(DefenseState.NoHit, float.MaxValue);
        human.EnchantController.Enabled = false;
        (riderDepth, human.PositionZ) = (human.PositionZ, static _ => RiderDepth);
    }

    /// <summary>
    /// The move to StopPoint lifts a dolphin that has sunk by Dip, because SwimAway reckons its
    /// path from the stop.
    /// </summary>
    TweenSequence Leave(double seconds, float height) => new TweenSequence()
        .Append(SlideDoor(0, false)).Join(SlideDoor(1, false)).Join(SwellDoor(0, false)).Join(SwellDoor(1, false))
        .Join(Transform.MoveTo(StopPoint, seconds).Ease(Ease.InOutQuad).Delay(0.75))
        .Append(SwimAway(height));

    void Open(bool isOpen)
    {
        if (MyAnimator != null)
            MyAnimator.Set(AnimationID.IsActive, isOpen);
    }

    void SetSorting(int layer)
    {
        (Front.SortingLayerId, Front.Order) = (layer, FrontOrder);
        foreach (var part in Backs)
            (part.SortingLayerId, part.Order) = (layer, BackOrder);
        foreach (var door in DoorRenderers)
            (door.SortingLayerId, door.Order) = (layer, DoorOrder);
    }
}

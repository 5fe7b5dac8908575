using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A whale with a door, wide enough for a whole class. It lets go of its riders wherever it is.</summary>
public sealed class WhaleBus : RideVehicle
{
    const int EmptyOrder = 15;
    const int BodyOrder = 16;
    const int FrontOrder = 17;

    const float Depth = 4;
    const float Dip = 0.1f;

    [Stored] public Renderer Body;

    /// <summary>The first one lies before the riders.</summary>
    [Stored] public Renderer[] Renderers = [];

    /// <summary>What others can stand on. It is away while the whale swims in.</summary>
    [Stored] public SceneObject ColliderObject;

    protected override float ArrivalHeight => 6;

    public override IEnumerator MoveAction(Human human, Action? onComplete)
    {
        Arrive(human);
        yield return null;
        yield return Stop();

        ColliderObject.Active = true;
        Seat(SortingLayerID.BackPlacementObject, 0.6f);
        Play(Leave());
        yield return Wait.Seconds(3);
        yield return Fade(TransitionType.Out, 1);
        onComplete?.Invoke();
        BusEndAction();
    }

    public override IEnumerator GetOffAction(Human human, Action? onComplete)
    {
        Arrive(human);
        Seat(SortingLayerID.BackPlacementObject, 0.8f);
        human.Transform.LocalPosition = Vector3.Zero;
        yield return Fade(TransitionType.In, 0.5);
        yield return Stop();

        HandBack();
        HoldCamera(false);
        Play(Leave());
        yield return Wait.Seconds(3.5);
        yield return Fade(TransitionType.Out, 0.5, isLoad: false);
        onComplete?.Invoke();
    }

    /// <summary>Ends a ride at once. The rider stays where the whale has brought him.</summary>
    public void BusEndAction() => End();

    protected override void ChangeSorting()
    {
        (Body.SortingLayerId, Body.Order) = (SortingLayerID.BackPlacementObject, EmptyOrder);
        foreach (var part in Renderers)
            (part.SortingLayerId, part.Order) = (SortingLayerID.BackPlacementObject, EmptyOrder);
    }

    protected override void Seat(int sortingLayer, float scale)
    {
        (Body.Order, Renderers[0].Order) = (BodyOrder, FrontOrder);
        base.Seat(sortingLayer, scale);
    }

    void Arrive(Human human)
    {
        Begin(human, human.Transform.Position with { Z = Depth });
        ColliderObject.Active = false;
    }

    TweenSequence Stop() => Play(new TweenSequence()
        .Append(SwimIn()).Join(SwellDoor(0, true).Delay(2))
        .Append(SlideDoor(0, true)).Join(Transform.MoveTo(Axis.Y, StopPoint.Y - Dip, 1.5).Ease(Ease.OutQuad)));

    TweenSequence Leave() => new TweenSequence()
        .Append(SlideDoor(0, false)).Join(Transform.MoveTo(StopPoint, 1.5).Ease(Ease.OutQuad))
        .Append(SwellDoor(0, false))
        .Append(SwimAway(ArrivalHeight));
}

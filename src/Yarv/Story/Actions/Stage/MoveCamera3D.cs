using System;
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Turns the view in space. Under a skip it is there at once.</summary>
public sealed class MoveCamera3D : EventCall
{
    [Stored] public float FieldOfView = 70;
    [Stored] public float NearClipPlane = 0.1f;
    [Stored] public Vector2 OverallOffset = Vector2.UnitY;
    [Stored] public FsmVector3 Rotation = new();

    /// <summary>In seconds.</summary>
    [Stored] public float Duration = 1;

    /// <summary>The end of the event turns it back.</summary>
    [Stored] public bool WillResetCamera = true;

    protected override bool CanBeSkipped => false;

    protected override void Begin(Action onEnd)
    {
        EventManager.I.WillResetCamera = WillResetCamera;
        CommonEventAction.SetCamera3D(FieldOfView, NearClipPlane, OverallOffset, Rotation.Value, EventManager.I.IsSkip ? 0 : Duration, onEnd);
    }
}

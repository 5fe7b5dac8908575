using System;
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Moves the view: to a place, or to a character, with which it may go from then on. Under a skip it is there at once.</summary>
public sealed class MoveCamera : EventCall
{
    [Stored] public FsmCharacter Character = new();

    /// <summary>The place counts from the world's origin, not from where the view is.</summary>
    [Stored] public bool IsAbsolute;

    [Stored] public Vector2 Position;

    /// <summary>Half the height of the view; 0 leaves it.</summary>
    [Stored] public float Zoom;

    /// <summary>In seconds.</summary>
    [Stored] public float Duration;

    [Stored] public bool IsLookingCharacter;
    [Stored] public Ease EaseType = Ease.InOutQuad;

    protected override bool CanBeSkipped => false;

    protected override void Begin(Action onEnd) => CommonEventAction.SetCamera(
        Character.Value, IsAbsolute ? CommonEventAction.PosType.ABSOLUTE : CommonEventAction.PosType.BY_SELF, Position, Zoom,
        EventManager.I.IsSkip ? 0 : Duration, IsLookingCharacter, EaseType, onEnd);
}

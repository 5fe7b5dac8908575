using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>The view doesn't go with anybody any more.</summary>
public sealed class StopCamera : EventStep
{
    protected override void Do() => EventManager.I.StopLookCameraCharacter();
}

using Dravik;
using Engine;

namespace Yarv;

/// <summary>Hands the back key to the interface, once a press.</summary>
[UpdateOrder(UpdateOrders.InputManager)]
public sealed class InputBackkey : BehaviourBase
{
    bool isDownBackKey;

    protected override void OnFrame()
    {
        var isPressed = Input.BackHeld && !isDownBackKey;
        isDownBackKey = Input.BackHeld;
        if (isPressed && UIManager.IsValid)
            UIManager.I.OnBackKey();
    }
}

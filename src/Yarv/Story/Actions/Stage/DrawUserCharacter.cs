/*
 * Applies the chosen display type, after registering with the event manager how to undo it.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Shows or hides the players of the field.</summary>
public sealed class DrawUserCharacter : EventStep
{
    [Stored] public CommonEventAction.DrawUserCharacterType DrawType;

    protected override void Do()
    {
        // Any type but EnableAllUser registers ShowAll; EnableAllUser passes null, as it leaves
        // nobody to bring back.
        EventManager.I.Remember(nameof(DrawUserCharacter), DrawType == CommonEventAction.DrawUserCharacterType.EnableAllUser ? null : ShowAll);
        CommonEventAction.DrawCharacter(DrawType);
    }

    static void ShowAll() => CommonEventAction.DrawCharacter(CommonEventAction.DrawUserCharacterType.EnableAllUser);
}

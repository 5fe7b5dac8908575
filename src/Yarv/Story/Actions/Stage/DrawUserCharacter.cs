using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Shows or hides the players of the field.</summary>
public sealed class DrawUserCharacter : EventStep
{
    [Stored] public CommonEventAction.DrawUserCharacterType DrawType;

    protected override void Do() => CommonEventAction.DrawCharacter(DrawType);
}

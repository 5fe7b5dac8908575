using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Turns to the target, or round.</summary>
public sealed class ChangeDirection : CharacterAction
{
    [Stored] public bool ChangeTargetDir;

    /// <summary>Shows it at once, also while the character holds its side.</summary>
    [Stored] public bool ForceChange;

    protected override void OnEnter(Character chara)
    {
        chara.IsLeft = ChangeTargetDir && chara.TargetController.TryGetTargetObject(out var target)
            ? target!.GetPosition2D().X < chara.GetPosition2D().X
            : !chara.IsLeft;
        if (ForceChange)
            chara.TurnBody();
    }
}

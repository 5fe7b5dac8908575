using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Moves the bird to another hole of its wall.</summary>
public sealed class ChangePositionHole : WallBirdAction
{
    /// <summary>Off, it may also stay where it is.</summary>
    [Stored] public FsmBool DifferentHole = new();

    protected override void OnEnter(WallBirdMonster bird) => bird.ChangePositionHole(DifferentHole.Value);
}

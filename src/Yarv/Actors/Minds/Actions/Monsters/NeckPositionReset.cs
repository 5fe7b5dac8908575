/*
 * Resets the bird's neck rotation on entry and again on each update while the action runs.
 */
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>The bird looks straight ahead.</summary>
public sealed class NeckPositionReset : WallBirdAction
{
    protected override void OnEnter(WallBirdMonster bird) => bird.ResetNeckRotation();

    protected override void OnUpdate(WallBirdMonster bird) => bird.ResetNeckRotation();
}

using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Holds the bird's neck, or lets it go.</summary>
public sealed class NeckLock : WallBirdAction
{
    [Stored] public bool IsLocked;

    /// <summary>The graph's flag for it.</summary>
    [Stored] public FsmBool NeckLockVariable = new();

    protected override void OnEnter(WallBirdMonster bird) => NeckLockVariable.Value = IsLocked;
}

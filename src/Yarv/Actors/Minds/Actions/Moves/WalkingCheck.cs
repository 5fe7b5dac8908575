using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Counts a walk down. It is over at the territory's edge.</summary>
public sealed class WalkingCheck : CharacterAction
{
    [Stored] public FsmFloat WalkingTime = new();

    protected override void OnUpdate(Character chara)
    {
        if (WalkingTime.Value > 0)
            WalkingTime.Value -= (float)Clock.Delta;
        if (!chara.Territory.Contains(chara.GetPosition2D()))
            WalkingTime.Value = 0;
    }
}

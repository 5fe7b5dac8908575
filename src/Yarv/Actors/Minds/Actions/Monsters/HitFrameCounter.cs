using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Counts the seconds on the way to the next bounce.</summary>
public sealed class HitFrameCounter : CharacterAction
{
    [Stored] public FsmFloat HitFrameCount = new();

    protected override void OnEnter(Character chara) => HitFrameCount.Value = 0;

    protected override void OnUpdate(Character chara) => HitFrameCount.Value += (float)Clock.Delta;
}

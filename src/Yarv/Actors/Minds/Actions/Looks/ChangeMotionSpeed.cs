using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets the character move faster or slower than its clips.</summary>
public sealed class ChangeMotionSpeed : CharacterAction
{
    [Stored] public FsmFloat ChangeRatio = new() { Value = 1 };

    protected override void OnEnter(Character chara) => chara.ChangeMotionSpeed(ChangeRatio.Value);
}

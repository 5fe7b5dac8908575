using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Notes whether the character has turned its back on the target. Without one the last answer stays.</summary>
public sealed class TargetCheckDir : CharacterAction
{
    [Stored] public FsmBool CheckTargetDir = new();

    protected override void OnEnter(Character chara)
    {
        if (chara.TargetController.TryGetTargetObject(out var target))
            CheckTargetDir.Value = chara.IsLeft != target!.GetPosition2D().X <= chara.GetPosition2D().X;
    }
}

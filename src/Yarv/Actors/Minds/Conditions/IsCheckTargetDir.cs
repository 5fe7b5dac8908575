using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The target is before the character, or behind it.</summary>
public sealed class IsCheckTargetDir : CharacterCondition
{
    [Stored] public TargetDir TargetDir;

    protected override bool Validate(Character chara) =>
        chara.TargetController.TryGetTargetObject(out var target)
        && chara.IsLeft == target!.GetPosition2D().X <= chara.GetPosition2D().X == (TargetDir == TargetDir.Front);
}

using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Forgets the wall that the character touches.</summary>
public sealed class WallHitClear : CharacterAction
{
    protected override void OnEnter(Character chara) => chara.StageHitCheck.ClearHitWall();
}

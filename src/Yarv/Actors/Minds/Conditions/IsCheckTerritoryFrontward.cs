using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The character faces the middle of its territory, or has none.</summary>
public sealed class IsCheckTerritoryFrontward : CharacterCondition
{
    protected override bool Validate(Character chara) => !chara.HasTerritory || chara.IsLeft == chara.GetPosition2D().X > chara.Territory.Centre.X;
}

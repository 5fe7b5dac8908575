using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The character is in its territory, or has none.</summary>
public sealed class CheckTerritoryPosition : CharacterCondition
{
    protected override bool Validate(Character chara) => !chara.HasTerritory || chara.Territory.Contains(chara.GetPosition2D());
}

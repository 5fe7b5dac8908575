using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The element boss has lost all its bits. That is told once.</summary>
public sealed class BitAliveCheck : CharacterCondition
{
    protected override bool Validate(Character chara) => chara is BossElement { IsBreak: true } boss && boss.CheckBreakPartsMode();
}

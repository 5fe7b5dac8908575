using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Takes an enchant off the character.</summary>
public sealed class RemoveEnchant : CharacterAction
{
    [Stored] public int EnchantId;

    protected override void OnEnter(Character chara) => chara.EnchantController?.Remove(EnchantId);
}

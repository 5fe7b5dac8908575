using System.Collections.Generic;
using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>One of these enchants is on the character, or none of them.</summary>
public sealed class IsEnchant : CharacterCondition
{
    [Stored] public List<int> EnchantIds = [];
    [Stored] public bool IsNot;

    protected override bool Validate(Character chara)
    {
        foreach (var id in EnchantIds)
            if (chara.EnchantController is { } enchants && enchants.Contains(id))
                return !IsNot;
        return IsNot;
    }
}

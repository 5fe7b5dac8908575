using System;

namespace Yarv;

/// <summary>Lays enchants on whoever stands in something.</summary>
static class EnchantTouch
{
    /// <summary>Adds them all. Null when the character takes none, else the seconds that the longest one lasts.</summary>
    public static float? AddAll(Character target, int[] enchantIds)
    {
        float? longest = null;
        foreach (var id in enchantIds)
            if (target.EnchantController.Add(id) is { } added)
                longest = MathF.Max(longest ?? 0, added.RemainingTime);
        return longest;
    }
}

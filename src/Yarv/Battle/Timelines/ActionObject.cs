using System.Collections.Generic;
using System.IO;
using Engine;

namespace Yarv;

/// <summary>One motion of a timeline.</summary>
public sealed class ActionObject
{
    /// <summary>The motion's clip; its file name counts.</summary>
    [Stored] public string AnimeName = "";

    /// <summary>In seconds.</summary>
    [Stored] public float Time = 1;

    [Stored] public ActionFinishType FinishType;

    /// <summary>How often a loop runs; 0 has no end.</summary>
    [Stored] public int MaxLoopCount;

    /// <summary>The events happen in each run of a loop, not only in the first.</summary>
    [Stored] public bool EnabledLoopEvent = true;

    /// <summary>The character's feet keep to the ground.</summary>
    [Stored] public bool IsIkValid;

    /// <summary>With <see cref="EnchantId"/>: played only by who has the enchant, or only by who hasn't.</summary>
    [Stored] public bool IsEnchant;

    /// <summary>−1 for an action that everybody plays.</summary>
    [Stored] public int EnchantId = -1;

    /// <summary>In any order.</summary>
    [Stored] public ActionObjectEvent[] Events = [];

    public string ClipName => field ??= Path.GetFileNameWithoutExtension(AnimeName);

    public bool CheckEnchantAction(IReadOnlyList<int> enchantIds)
    {
        if (EnchantId < 0)
            return true;
        for (var i = 0; i < enchantIds.Count; i++)
            if (enchantIds[i] == EnchantId)
                return IsEnchant;
        return !IsEnchant;
    }

    /// <summary>Starts the motion.</summary>
    public void PlayAnime(Character owner)
    {
        if (ClipName.Length == 0)
            return;
        owner.PlayAnime(ClipName, false);
        owner.SetIKActive(IsIkValid && owner.IsGround);
    }
}

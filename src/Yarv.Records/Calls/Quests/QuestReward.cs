/*
 * Gathers what a quest gave: experience, currencies, and items split between this clear and the
 * first one.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>What a quest gave.</summary>
[Model]
public partial class QuestReward
{
    [Key(1)] public int UserExp { get; set; }
    /// <summary>
    /// Together with ExpBefore this is the state before UserExp was added, so a display can start
    /// from there.
    /// </summary>
    [Key(2)] public int RankBefore { get; set; }
    [Key(3)] public int ExpBefore { get; set; }
    [Key(4)] public int Brave { get; set; }
    [Key(5)] public int Money { get; set; }
    [Key(6)] public int GuildPoint { get; set; }

    /// <summary>For this clear.</summary>
    [Key(7)] public List<GeneralItem> Rewards { get; set; }

    /// <summary>For the first clear.</summary>
    [Key(8)] public List<GeneralItem> FirstRewards { get; set; }
}

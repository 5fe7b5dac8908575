/*
 * Describes a story: who starts it and with which quest, the time in which it runs and what
 * clearing it pays. Gold and tickets have separate amounts for the first clear and for later ones,
 * while ClearRewards come with every clear, so the first clear brings both FirstRewards and
 * ClearRewards.
 */
using System;
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A story told in quests.</summary>
[Model]
public partial class MasterScenario
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public string Flavor { get; set; }
    [Key(4, Name = "areaId")] public int AreaId { get; set; }
    [Key(5)] public int Difficulty { get; set; }
    [Key(6)] public QuestCategory Category { get; set; }
    [Key(7)] public int StartNpcId { get; set; }
    /// <summary>
    /// The quest that opens the story; those after it are reached through
    /// MasterOpenQuest.NextQuestId, where 0 ends the chain.
    /// </summary>
    [Key(8)] public int StartQuestId { get; set; }

    /// <summary>For the first clear.</summary>
    [Key(9)] public int Gold { get; set; }

    [Key(10)] public int Money { get; set; }

    /// <summary>For the first clear.</summary>
    [Key(11)] public List<GeneralItem> FirstRewards { get; set; }

    /// <summary>For every clear.</summary>
    [Key(12)] public List<GeneralItem> ClearRewards { get; set; }

    [Key(13)] public bool Replay { get; set; }
    [Key(14)] public DateTime StartAt { get; set; }
    [Key(15)] public DateTime EndAt { get; set; }
    [Key(16)] public DateTime ExpireAt { get; set; }

    /// <summary>For the first clear.</summary>
    [Key(17)] public int TicketNum { get; set; }

    /// <summary>
    /// None is 0, so a row that leaves this unset has no daily or weekly replay.
    /// </summary>
    [Key(18)] public ScenarioResetType ScenarioResetType { get; set; }
    [Key(19)] public bool IsCancelable { get; set; }

    /// <summary>For each later clear.</summary>
    [Key(20)] public int ClearTicketNum { get; set; }

    [Key(21)] public int FirstGachaTicketNum { get; set; }
    [Key(22)] public int ClearGachaTicketNum { get; set; }

    /// <summary>For each later clear.</summary>
    [Key(23)] public int ClearGold { get; set; }
}

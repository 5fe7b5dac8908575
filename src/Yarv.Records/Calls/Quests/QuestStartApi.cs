using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/start")]
public partial class QuestStartApi : ProtoGenApi<QuestStartApiResponse>;

[Model]
public partial class QuestStartApiParam
{
    [Key(1)] public int NpcId { get; set; }
    [Key(2)] public int QuestId { get; set; }
}

[Model]
public partial class QuestStartApiResponse
{
    [Key(1)] public User? User { get; set; }
    [Key(2)] public QuestReward QuestReward { get; set; }

    /// <summary>Only the stacks that changed, with their new totals. So with food and recipes.</summary>
    [Key(3)] public List<UserItem> UserItems { get; set; }

    /// <summary>The whole list, if it changed.</summary>
    [Key(4)] public List<UserEquipment>? UserEquipments { get; set; }

    [Key(5)] public List<UserFood> UserFoods { get; set; }
    [Key(6)] public UserOpenQuest UserOpenQuest { get; set; }
    [Key(7)] public ScenarioUpdateInfo ScenarioUpdateInfo { get; set; }
    [Key(8)] public List<byte[]> Tickets { get; set; }
    [Key(9)] public List<MasterScenario> MasterScenarios { get; set; }
    [Key(10)] public List<MasterOpenQuest> MasterOpenQuests { get; set; }
    [Key(11)] public List<UserRecipe> UserRecipes { get; set; }
    [Key(12)] public int CurrentGold { get; set; }
    [Key(13)] public List<NpcPopup> NpcPopups { get; set; }

    /// <summary>The number on the event badge.</summary>
    [Key(14)] public int MessageCount { get; set; }

    /// <summary>A message waits on the phone.</summary>
    [Key(15)] public bool IsNewMessage { get; set; }

    /// <summary>When false, only <see cref="PopupInformation"/> counts.</summary>
    [Key(16)] public bool IsSuccess { get; set; }

    /// <summary>Why the start was refused.</summary>
    [Key(17)] public string? PopupInformation { get; set; }
}

using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/finish")]
public partial class QuestFinishApi : ProtoGenApi<QuestFinishApiResponse>;

[Model]
public partial class QuestFinishApiParam
{
    [Key(1)] public int NpcId { get; set; }
    [Key(2)] public int QuestId { get; set; }

    /// <summary>What the player hands over; none when the quest asks for nothing.</summary>
    [Key(3)] public List<ConsumeItem>? ConsumeItems { get; set; }

    /// <summary>The character being played.</summary>
    [Key(4)] public long UserCharacterId { get; set; }
}

[Model]
public partial class QuestFinishApiResponse
{
    [Key(1)] public User? User { get; set; }
    [Key(2)] public QuestReward? QuestReward { get; set; }

    /// <summary>Only the stacks that changed, with their new totals. So with food and recipes.</summary>
    [Key(3)] public List<UserItem> UserItems { get; set; }

    /// <summary>The whole list, if it changed.</summary>
    [Key(4)] public List<UserEquipment>? UserEquipments { get; set; }

    [Key(5)] public List<UserFood> UserFoods { get; set; }
    [Key(6)] public List<NpcPopup> NpcPopups { get; set; }

    /// <summary>What the server took.</summary>
    [Key(7)] public List<ConsumeItem> ConsumeItems { get; set; }

    [Key(8)] public ScenarioUpdateInfo ScenarioUpdateInfo { get; set; }

    /// <summary>The talk that leads on to the next quest, if there is one.</summary>
    [Key(9)] public MessageLog? MessageLog { get; set; }

    /// <summary>The quests that this one opened.</summary>
    [Key(10)] public List<UserOpenQuest> AddUserQuests { get; set; }

    [Key(11)] public bool IsReleaseScenario { get; set; }
    [Key(12)] public List<byte[]> Tickets { get; set; }
    [Key(13)] public List<MasterScenario> MasterScenarios { get; set; }
    [Key(14)] public List<MasterOpenQuest> MasterOpenQuests { get; set; }
    [Key(15)] public List<UserRecipe> UserRecipes { get; set; }
    [Key(16)] public List<RewardBoxResult> RewardBoxResults { get; set; }
    [Key(17)] public int CurrentGold { get; set; }
    [Key(18)] public List<BoardPopup> BoardPopups { get; set; }

    /// <summary>Rewards that went to the present box.</summary>
    [Key(19)] public List<GeneralItem> PresentItems { get; set; }

    /// <summary>The number on the event badge.</summary>
    [Key(20)] public int MessageCount { get; set; }

    /// <summary>A message waits on the phone.</summary>
    [Key(21)] public bool IsNewMessage { get; set; }

    [Key(22)] public int CurrentAreaId { get; set; }

    /// <summary>When false, only <see cref="PopupInformation"/> counts.</summary>
    [Key(23)] public bool IsSuccess { get; set; }

    /// <summary>Why the finish was refused.</summary>
    [Key(24)] public string? PopupInformation { get; set; }
}

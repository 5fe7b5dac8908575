using System;
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/school/login")]
public partial class SchoolLoginApi : ProtoGenApi<SchoolLoginApiResponse>;

[Model]
public partial class SchoolLoginApiParam
{
    [Key(1)] public int PlayTimeSeconds { get; set; }
}

/// <summary>The whole state of the player at login.</summary>
[Model]
public partial class SchoolLoginApiResponse
{
    /// <summary>Sets the client's clock.</summary>
    [Key(1)] public DateTime Now { get; set; }

    [Key(2)] public User User { get; set; }
    [Key(3)] public List<UserItem> UserItems { get; set; }
    [Key(4)] public List<UserEquipment> UserEquipments { get; set; }
    [Key(5)] public List<UserFood> UserFoods { get; set; }

    /// <summary>The quests under way.</summary>
    [Key(6)] public List<UserOpenQuest> UserOpenQuests { get; set; }

    /// <summary>How many capsules are ready to be opened.</summary>
    [Key(7)] public int UserCoreCompletedCount { get; set; }

    /// <summary>Gold is the currency that is bought.</summary>
    [Key(8)] public int CurrentGold { get; set; }

    /// <summary>The main room to join, with the ticket that admits the player.</summary>
    [Key(9)] public RoomInfo Room { get; set; }

    [Key(10)] public byte[] RoomTicket { get; set; }
    [Key(11)] public List<UserCharacterAbility> UserCharacterAbilities { get; set; }

    /// <summary>The chat stamps that the player may use.</summary>
    [Key(12)] public List<MasterStamp> UserEnableStamps { get; set; }

    /// <summary>Whom the player follows.</summary>
    [Key(13)] public List<UserFollow> FollowUsers { get; set; }

    /// <summary>Who follows the player.</summary>
    [Key(14)] public List<UserFollow> FollowerUsers { get; set; }

    [Key(15)] public List<int> CompletedHonoraryTitleIds { get; set; }
    [Key(16)] public List<MasterScenario> MasterScenarios { get; set; }
    [Key(17)] public List<MasterOpenQuest> MasterOpenQuests { get; set; }

    /// <summary>Operation tickets that the room server hasn't seen yet.</summary>
    [Key(18)] public List<byte[]> Tickets { get; set; }

    [Key(19)] public int MasterNewsId { get; set; }
    [Key(20)] public UserSetting UserSetting { get; set; }

    /// <summary>Stands for the user id outside the game.</summary>
    [Key(21)] public string UserIdHash { get; set; }

    [Key(22)] public List<MasterDungeonGroupSchedule>? MasterDungeonGroupSchedules { get; set; }
    [Key(23)] public List<UserRecipe> UserRecipes { get; set; }

    /// <summary>Titles earned that the player hasn't been shown yet.</summary>
    [Key(24)] public List<int> UnnotifiedHonoraryTitlesIds { get; set; }

    [Key(25)] public List<int> UserUnlockPlayerCharacters { get; set; }

    /// <summary>When to ask again for events that begin or end.</summary>
    [Key(26)] public DateTime NextCheckTime { get; set; }

    /// <summary>How many notifications are unread.</summary>
    [Key(27)] public int MessageCount { get; set; }

    /// <summary>The area whose reminders the device shows.</summary>
    [Key(28)] public int CurrentAreaId { get; set; }

    /// <summary>The certificates by which the client knows the room servers.</summary>
    [Key(29)] public List<string> TrustedThumbprintList { get; set; }

    [Key(31)] public List<GetLoginBonus> LoginBonusData { get; set; }
    [Key(32)] public List<MasterLoginBonus>? MasterLoginBonuses { get; set; }
    [Key(33)] public List<MasterLoginBonusPresent>? MasterLoginBonusPresents { get; set; }

    /// <summary>The player must pass the page behind <see cref="CaptchaUrl"/> before the login counts.</summary>
    [Key(34)] public bool IsNeedAuthentication { get; set; }

    [Key(35)] public WebviewUrl? CaptchaUrl { get; set; }

    /// <summary>News pages to open at once.</summary>
    [Key(36)] public List<string>? PopupNewsUrls { get; set; }

    [Key(39)] public LotteryReward? ReceivedLotteryReward { get; set; }
    [Key(40)] public List<MasterDecoGimmick>? MasterDecoGimmicks { get; set; }
    [Key(41)] public PolicyAgreement? PolicyAgreement { get; set; }
    [Key(42)] public LotteryEntryInfo? LotteryEntryInfo { get; set; }
    [Key(43)] public List<UserCharacterJob> UserCharacterJobs { get; set; }
    [Key(44)] public List<ProvinceSchedule>? ProvinceSchedules { get; set; }
    [Key(45)] public List<BannerInfo> BannerInfoList { get; set; }
    [Key(46)] public List<int> ActiveBonusGroupIds { get; set; }
    [Key(47)] public List<UserCharacterActiveBonusGroupId> UserCharactersActiveBonusGroupIds { get; set; }
    [Key(48)] public List<MasterDungeon> EventDungeons { get; set; }
}

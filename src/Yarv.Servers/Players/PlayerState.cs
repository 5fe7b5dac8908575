using System;
using System.Collections.Generic;
using Sunderbow.ProtoGen;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>All that is kept of a player. New fields get new keys: files of older versions are still read.</summary>
[Model]
partial class PlayerState
{
    [Key(1)] public int Id { get; set; }

    /// <summary>Eight digits that players tell each other.</summary>
    [Key(2)] public string OpenId { get; set; }

    /// <summary>Stands for the player outside the game.</summary>
    [Key(3)] public string PublicId { get; set; }

    /// <summary>The SHA-256 of the session cookie.</summary>
    [Key(4, Secret = true)] public string TokenHash { get; set; }

    [Key(5)] public string Name { get; set; }
    [Key(6)] public string AppealComment { get; set; } = "";
    [Key(7)] public int HonoraryTitleId { get; set; }
    [Key(8)] public int TutorialStatus { get; set; }
    [Key(9)] public DateTime RegisteredAt { get; set; }
    [Key(10)] public DateTime LastLogin { get; set; }
    [Key(11)] public int PlayTimeSeconds { get; set; }
    [Key(12)] public UserSetting Setting { get; set; } = new();

    [Key(20)] public int Money { get; set; }
    [Key(21)] public int Gold { get; set; }

    /// <summary>The id last given to something that the player owns.</summary>
    [Key(30)] public int LastOwnedId { get; set; }

    [Key(31)] public List<UserItem> Items { get; set; } = [];
    [Key(32)] public List<UserFood> Foods { get; set; } = [];
    [Key(33)] public List<UserEquipment> Equipments { get; set; } = [];
    [Key(34)] public List<UserRecipe> Recipes { get; set; } = [];

    /// <summary>The medals ever won; how many are left is told by the items.</summary>
    [Key(35)] public List<UserMedal> Medals { get; set; } = [];

    [Key(36)] public List<CoreTicket> CoreTickets { get; set; } = [];
    [Key(37)] public List<GachaTicket> GachaTickets { get; set; } = [];
    [Key(38)] public List<int> StampIds { get; set; } = [];
    [Key(39)] public List<int> TitleIds { get; set; } = [];
    [Key(40)] public List<UserPresent> Presents { get; set; } = [];

    [Key(41)] public List<UserGallery> Galleries { get; set; } = [];

    /// <summary>How many of the player's characters were there when the gallery last showed them.</summary>
    [Key(148)] public int SeenCharacters { get; set; }

    /// <summary>How many there were when the phone last listed them. The first one is no news.</summary>
    [Key(149)] public int ListedCharacters { get; set; } = 1;

    [Key(50)] public List<OwnedCharacter> Characters { get; set; } = [];
    [Key(51)] public List<UserDeck> Decks { get; set; } = [];
    [Key(52)] public int DeckNo { get; set; } = 1;

    [Key(60)] public List<UserShopItem> Purchases { get; set; } = [];
    [Key(90)] public List<InventoryType> UnreadInventory { get; set; } = [];

    /// <summary>Shops whose keepers have shown the player what they recommend, until the day ends.</summary>
    [Key(91)] public List<int> RecommendingShopIds { get; set; } = [];

    [Key(92)] public DateTime RecommendedUntil { get; set; }

    [Key(61)] public List<int> FastTravelIds { get; set; } = [];

    /// <summary>Null until the player has been in the field.</summary>
    [Key(62)] public PlayerPlace? Place { get; set; }

    [Key(63)] public List<int> ArrivedProvinces { get; set; } = [];

    /// <summary>Until then recovery points don't work.</summary>
    [Key(64)] public DateTime RecoveryDisabled { get; set; }

    [Key(66)] public List<int> ClearedDungeonIds { get; set; } = [];

    /// <summary>Events and talks.</summary>
    [Key(67)] public List<int> SeenStoryIds { get; set; } = [];

    /// <summary>How far the missions of the titles are.</summary>
    [Key(70)] public List<UserMission> Missions { get; set; } = [];

    /// <summary>Earned, but not shown yet.</summary>
    [Key(71)] public List<int> UnseenTitleIds { get; set; } = [];

    /// <summary>What the player has paid for a dungeon that hasn't ended yet; null without one.</summary>
    [Key(80)] public GeneralItem? EntryFee { get; set; }

    /// <summary>Null without one. If the servers end before the run, it is settled when the player comes back.</summary>
    [Key(85)] public KeptRun? Run { get; set; }

    /// <summary>Characters whom the player has paid to get up, until they were seen on their feet.</summary>
    [Key(84)] public List<long> PaidRevivals { get; set; } = [];

    [Key(83)] public List<StoryProgress> Stories { get; set; } = [];

    /// <summary>Ever, the newest last.</summary>
    [Key(81)] public List<int> ClearedQuestIds { get; set; } = [];

    /// <summary>When the last of them was.</summary>
    [Key(150)] public DateTime QuestClearedAt { get; set; }

    /// <summary>What people have told the player by phone, a thread for each of them.</summary>
    [Key(82)] public List<UserMessageGroup> PhoneThreads { get; set; } = [];

    [Key(93)] public List<int> EnteredDungeonIds { get; set; } = [];

    /// <summary>The last one of each campaign.</summary>
    [Key(120)] public List<GetLoginBonus> LoginBonuses { get; set; } = [];

    /// <summary>Other players whom this one follows.</summary>
    [Key(94)] public List<int> FollowIds { get; set; } = [];

    /// <summary>Who have come since the player last looked.</summary>
    [Key(111)] public int NewFollowers { get; set; }

    /// <summary>Empty while there is no password.</summary>
    [Key(112, Secret = true)] public string ParentalPasswordHash { get; set; } = "";

    /// <summary>What the player may buy next with real money; empty for nothing.</summary>
    [Key(130)] public string PermittedProductId { get; set; } = "";

    /// <summary>The month of <see cref="SpentYen"/>, counted from the year 0.</summary>
    [Key(131)] public int SpentMonth { get; set; }

    [Key(132)] public int SpentYen { get; set; }

    /// <summary>The version of the terms to which the player has agreed.</summary>
    [Key(133)] public int AgreedTerms { get; set; }

    /// <summary>The newest entry of the news page of which the player has been told.</summary>
    [Key(151)] public int NewsId { get; set; }

    /// <summary>What the player has written to the makers of the game, the newest last.</summary>
    [Key(134)] public List<string> Opinions { get; set; } = [];

    [Key(100)] public List<UserCore> Capsules { get; set; } = [];

    /// <summary>Towards the next star capsule.</summary>
    [Key(101)] public int StarPoint { get; set; }

    [Key(102)] public DateTime StarPointExpireAt { get; set; }

    /// <summary>For tickets; those already won are not taken off.</summary>
    [Key(103)] public int TicketPoint { get; set; }

    /// <summary>Set while no more tickets can be won.</summary>
    [Key(104)] public DateTime TicketPointsRestUntil { get; set; }

    /// <summary>Not told yet.</summary>
    [Key(105)] public List<ExpiredCoreInfo> LapsedCapsules { get; set; } = [];

    /// <summary>A row for each season of a boss rush in which the player has fought.</summary>
    [Key(140)] public List<RushScore> RushScores { get; set; } = [];

    [Key(141)] public List<UserEmblem> Emblems { get; set; } = [];

    /// <summary>The SHA-256 of the player's id in the game service; empty while the account isn't linked to one.</summary>
    [Key(170, Secret = true)] public string GameServiceHash { get; set; } = "";

    [Key(171)] public MoveNumber? MoveNumber { get; set; }

    /// <summary>Of the cookies given to devices that may take the account over, the newest last.</summary>
    [Key(172, Secret = true)] public List<string> OfferedTokenHashes { get; set; } = [];

    /// <summary>Of the cookies that other devices have from before the account went on, the newest first.</summary>
    [Key(173, Secret = true)] public List<string> FormerTokenHashes { get; set; } = [];

    /// <summary>
    /// Written together with what the call has changed. Whoever repeats it after the servers have ended in the middle of it neither pays nor gets
    /// anything twice.
    /// </summary>
    [Key(180)] public KeptReply? LastReply { get; set; }

    /// <summary>The lesson lets the player rent machines for nothing, once.</summary>
    [Key(106)] public bool IsFreeRental { get; set; }

    /// <summary>Those that offered free machines.</summary>
    [Key(107)] public int CapsuleLessons { get; set; }

    /// <summary>Until then capsules charge faster.</summary>
    [Key(108)] public DateTime CapsuleLuckEnds { get; set; }

    /// <summary>How much faster, in ten-thousandths.</summary>
    [Key(109)] public int CapsuleLuck { get; set; }

    /// <summary>By which the player sees that.</summary>
    [Key(181)] public int CapsuleLuckEnchantId { get; set; }
}

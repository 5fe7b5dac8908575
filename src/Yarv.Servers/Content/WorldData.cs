using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Sunderbow.ProtoGen;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The world that the content folder describes. It never changes while the servers run.</summary>
sealed class WorldData
{
    readonly WorldFiles files;
    readonly Dictionary<int, List<int>> generalParams;

    public WorldData(string folder)
    {
        files = new WorldFiles(folder);
        Tables = files.TableNames().ToDictionary(name => name, name => File.ReadAllBytes(files.Table(name)));

        var content = Rows<WorldContent>().SingleOrDefault();
        AssetVersion = content?.AssetVersion ?? new string('0', 32);
        Bundles = (content?.Bundles ?? []).Index().ToDictionary(entry => entry.Item, entry => content!.Hashes?.ElementAtOrDefault(entry.Index));

        NewPlayer = Rows<WorldNewPlayer>().SingleOrDefault() ?? new WorldNewPlayer { Characters = [], Gifts = [] };
        SaleProducts = Rows<SaleProduct>();
        LoginBonuses = Rows<MasterLoginBonus>();
        LoginBonusPresents = Rows<MasterLoginBonusPresent>();
        Gachas = Rows<WorldGacha>();
        Lottery = Rows<WorldLottery>();
        Terms = Rows<WorldTerms>().SingleOrDefault() ?? new WorldTerms { Change = "" };
        NewsId = Rows<WorldNews>().SingleOrDefault()?.Id ?? 0;
        Rushes = Rows<WorldRush>();

        PlayerCharacters = Table<MasterPlayerCharacter>("PlayerCharacter", row => row.Id);
        BaseCharacters = Table<MasterBaseCharacter>("BaseCharacter", row => row.Id);
        Profiles = Table<MasterProfileCharacter>("ProfileCharacter", row => row.BaseCharaId);
        Jobs = Table<MasterPlayerCharacterJob>("PlayerCharacterJob", row => row.Id);
        Items = Table<MasterItem>("Item", row => row.Id);
        Equipments = Table<MasterEquipment>("Equipment", row => row.Id);
        Recipes = Table<MasterRecipe>("Recipe", row => row.Id);
        Foods = Table<MasterFood>("Food", row => row.Id);
        Cores = Table<MasterCore>("Core", row => row.Id);
        Shops = Table<MasterShop>("Shop", row => row.Id);
        ShopItems = Table<MasterShopItem>("ShopItem", row => row.Id);
        FastTravels = Table<MasterFastTravel>("FastTravelJoin", row => row.Id);
        Zones = Table<MasterZone>("Zone", row => row.Id);
        SwapRate = Rows<SwapRarityRate>().SingleOrDefault() ?? new SwapRarityRate();
        GrowthFrames = TableRows<MasterGrowEquipmentTree>("GrowEquipmentTree").ToLookup(row => row.EquipmentId);
        GrowthMaterials = Table<MasterGrowEquipmentEnergyMaterial>("GrowEquipmentEnergyMaterial", row => row.Id);
        GrowthLevels = TableRows<MasterGrowEquipmentEnchantGroup>("GrowEquipmentEnchantGroup").ToLookup(row => row.EnchantGroupId);
        Enchants = Table<MasterEnchant>("Enchant", row => row.Id);
        EnchantEffects = Table<MasterEnchantEffect>("EnchantEffect", row => row.Id);
        EventBonuses = TableRows<MasterBonusGroup>("BonusGroup").ToLookup(row => row.GroupId);
        Stamps = TableRows<MasterStamp>("Stamp");
        Galleries = TableRows<MasterGallery>("Gallery");
        StampPictures = Stamps.Select(row => row.ImgId).ToHashSet();
        LearnSkills = TableRows<MasterLearnSkill>("LearnSkill").ToLookup(row => row.GroupId);
        SpecialSkillIds = SkillsOf(SkillType.SpecialSkill);
        FinalSkillIds = SkillsOf(SkillType.FinalAttack);
        JobMaterials = TableRows<MasterUpgradeJobMaterial>("UpgradeJobMaterial");
        RoomsOfWorld = Rows<WorldRoom>();
        Residents = Rows<WorldResident>();
        Tours = Rows<WorldTour>();
        Missions = Rows<WorldMission>();
        Achievements = Rows<WorldAchievement>();
        Titles = TableRows<MasterHonoraryTitle>("HonoraryTitle").OrderBy(title => title.MissionIndex).ToLookup(title => title.MissionEnchantType);
        Enemies = Rows<WorldEnemy>().ToDictionary(row => row.Enemy.EnemyId);
        Abilities = Table<MasterAbility>("Ability", row => row.Id);
        Talents = Rows<WorldAbility>().ToLookup(row => row.PlayerCharaId);
        JobTalents = Rows<WorldAbility>().ToLookup(row => row.JobId);
        Travels = Rows<WorldTravel>().ToDictionary(row => row.TravelId);
        Npcs = Rows<WorldNpc>().ToDictionary(row => row.NpcId);
        Messages = Rows<WorldMessage>();
        Stories = Rows<MasterScenario>();
        StoryConditions = Rows<WorldScenario>().ToDictionary(row => row.ScenarioId);
        Quests = Rows<MasterOpenQuest>().ToDictionary(row => row.Id);
        DungeonPlans = Rows<WorldDungeon>();
        Dungeons = Rows<MasterDungeon>().ToDictionary(row => row.Id);
        DungeonSchedules = Rows<MasterDungeonGroupSchedule>();
        Events = Rows<ProvinceSchedule>();
        Seasons = Rows<MasterDecoGimmick>();
        EnemyRewards = Rows<MasterEnemyReward>().ToLookup(row => row.EnemyId);
        Capsules = Rows<WorldCore>().ToLookup(row => row.CoreId);
        RewardGroups = Rows<MasterRewardGroup>().ToLookup(row => row.GroupId);
        CapsuleCharacters = [.. Capsules.SelectMany(static kinds => kinds).SelectMany(kind => RewardGroups[kind.RewardGroupId])
            .Where(static prize => prize.Type == (int)ItemSubCategory.JobReleaseItem)
            .Select(prize => Jobs[Gifts.JobOf(prize.ItemId)].PlayerCharaId).Distinct()];
        generalParams = TableRows<MasterGeneralParams>("GeneralParams")
            .GroupBy(row => row.GroupId)
            .ToDictionary(group => group.Key, group => group.Select(row => row.Val).ToList());
    }

    /// <summary>Campaigns that reward coming back.</summary>
    public List<MasterLoginBonus> LoginBonuses { get; }

    public List<MasterLoginBonusPresent> LoginBonusPresents { get; }

    public IReadOnlyList<WorldResident> Residents { get; }

    /// <summary>What people write to the phone.</summary>
    public IReadOnlyList<WorldMessage> Messages { get; }

    /// <summary>What some of the residents do in the fields.</summary>
    public IReadOnlyList<WorldTour> Tours { get; }

    /// <summary>The plain rows of every master table, as files hold them.</summary>
    public IReadOnlyDictionary<string, byte[]> Tables { get; }

    public string AssetVersion { get; }

    /// <summary>Hashes by name; null where the content tells none.</summary>
    public IReadOnlyDictionary<string, string?> Bundles { get; }

    public WorldNewPlayer NewPlayer { get; }
    public List<SaleProduct> SaleProducts { get; }
    public List<WorldGacha> Gachas { get; }
    public List<WorldRush> Rushes { get; }

    /// <summary>The ranks of the lots for players who come back; none if there is no lottery.</summary>
    public List<WorldLottery> Lottery { get; }

    public WorldTerms Terms { get; }

    /// <summary>The newest entry of the news page.</summary>
    public int NewsId { get; }

    public IReadOnlyDictionary<int, MasterPlayerCharacter> PlayerCharacters { get; }
    public IReadOnlyDictionary<int, MasterBaseCharacter> BaseCharacters { get; }
    /// <summary>By base character.</summary>
    public IReadOnlyDictionary<int, MasterProfileCharacter> Profiles { get; }

    public IReadOnlyDictionary<int, MasterPlayerCharacterJob> Jobs { get; }
    public IReadOnlyDictionary<int, MasterItem> Items { get; }
    public IReadOnlyDictionary<int, MasterEquipment> Equipments { get; }
    public IReadOnlyDictionary<int, MasterRecipe> Recipes { get; }
    public IReadOnlyDictionary<int, MasterFood> Foods { get; }

    /// <summary>Capsules, and the boxes that hold some.</summary>
    public IReadOnlyDictionary<int, MasterCore> Cores { get; }

    /// <summary>The frames in which a kind of equipment grows.</summary>
    public ILookup<int, MasterGrowEquipmentTree> GrowthFrames { get; }

    /// <summary>What each level of a frame brings, in their order.</summary>
    public ILookup<int, MasterGrowEquipmentEnchantGroup> GrowthLevels { get; }

    /// <summary>The items that levels take.</summary>
    public IReadOnlyDictionary<int, MasterGrowEquipmentEnergyMaterial> GrowthMaterials { get; }

    public IReadOnlyDictionary<int, MasterEnchant> Enchants { get; }
    public IReadOnlyDictionary<int, MasterEnchantEffect> EnchantEffects { get; }

    /// <summary>What pieces do during their event, by group.</summary>
    public ILookup<int, MasterBonusGroup> EventBonuses { get; }

    /// <summary>What equipment can be swapped for.</summary>
    public SwapRarityRate SwapRate { get; }

    public IReadOnlyDictionary<int, MasterShop> Shops { get; }
    public IReadOnlyDictionary<int, MasterShopItem> ShopItems { get; }
    public IReadOnlyDictionary<int, MasterFastTravel> FastTravels { get; }
    public ILookup<int, MasterLearnSkill> LearnSkills { get; }

    /// <summary>The strongest of each weapon, in whose place an equipped super skill comes.</summary>
    public IReadOnlySet<int> SpecialSkillIds { get; }

    /// <summary>Last blows of a series.</summary>
    public IReadOnlySet<int> FinalSkillIds { get; }

    /// <summary>What each level of a job takes.</summary>
    public List<MasterUpgradeJobMaterial> JobMaterials { get; }

    public IReadOnlyDictionary<int, MasterZone> Zones { get; }

    /// <summary>The pictures that may be sent in the chat.</summary>
    public IReadOnlyList<MasterStamp> Stamps { get; }

    public IReadOnlyList<MasterGallery> Galleries { get; }

    public IReadOnlySet<int> StampPictures { get; }

    public List<WorldRoom> RoomsOfWorld { get; }
    public IReadOnlyDictionary<int, WorldEnemy> Enemies { get; }

    /// <summary>What the missions of titles count.</summary>
    public IReadOnlyList<WorldMission> Missions { get; }

    public IReadOnlyList<WorldAchievement> Achievements { get; }

    /// <summary>By the stat that they raise, in the order in which they are earned.</summary>
    public ILookup<MissionEnchantType, MasterHonoraryTitle> Titles { get; }

    public IReadOnlyDictionary<int, MasterAbility> Abilities { get; }

    /// <summary>What the characters learn as they grow.</summary>
    public ILookup<int, WorldAbility> Talents { get; }

    /// <summary>By the job that brings them.</summary>
    public ILookup<int, WorldAbility> JobTalents { get; }

    public IReadOnlyDictionary<int, WorldTravel> Travels { get; }
    public IReadOnlyDictionary<int, WorldNpc> Npcs { get; }

    /// <summary>In the order in which boards show them.</summary>
    public IReadOnlyList<MasterScenario> Stories { get; }

    public IReadOnlyDictionary<int, WorldScenario> StoryConditions { get; }

    public IReadOnlyDictionary<int, MasterOpenQuest> Quests { get; }

    public List<WorldDungeon> DungeonPlans { get; }
    public IReadOnlyDictionary<int, MasterDungeon> Dungeons { get; }

    /// <summary>When groups of dungeons are open. One without a row always is.</summary>
    public List<MasterDungeonGroupSchedule> DungeonSchedules { get; }

    /// <summary>When provinces are open that aren't always. One without dates begins anew each month.</summary>
    public List<ProvinceSchedule> Events { get; }

    /// <summary>What decorates the fields at some times of the year. The years don't count.</summary>
    public List<MasterDecoGimmick> Seasons { get; }

    public ILookup<int, MasterEnemyReward> EnemyRewards { get; }
    public ILookup<int, MasterRewardGroup> RewardGroups { get; }

    /// <summary>The rarities of each capsule.</summary>
    public ILookup<int, WorldCore> Capsules { get; }

    /// <summary>The player characters that capsules hold.</summary>
    public List<int> CapsuleCharacters { get; }

    /// <summary>Where everybody begins.</summary>
    public WorldRoom FirstRoom =>
        RoomsOfWorld.Find(room => room.ProvinceId == this[GeneralParamsGroupId.DefaultProvinceId] && room.RoomType == (int)RoomType.Field)
        ?? throw new KeyNotFoundException("The first province has no room.");

    /// <summary>A number of the game's rules, the same that clients use.</summary>
    public int this[GeneralParamsGroupId group] =>
        generalParams.TryGetValue((int)group, out var values) ? values[0] : throw new KeyNotFoundException($"GeneralParams has no {group}.");

    /// <summary>Boards whose quests hang on every board.</summary>
    public bool IsCommonBoard(int boardId) =>
        generalParams.TryGetValue((int)GeneralParamsGroupId.CommonBoardIds, out var ids) && ids.Contains(boardId);

    /// <summary>The room that serves the zone; the first one for a zone that the world no longer has.</summary>
    public WorldRoom RoomOf(int zoneId) => RoomsOfWorld.Find(room => room.Maps.Exists(map => map.ZoneId == zoneId)) ?? FirstRoom;

    /// <summary>The stop, or where a room begins for those who have none.</summary>
    public (int ZoneId, List<float> Pos) TravelOrStart(int travelId, WorldRoom room) =>
        Travels.TryGetValue(travelId, out var stop) ? (stop.ZoneId, stop.Pos) : (room.StartZoneId, room.StartPos);

    /// <summary>Where the file for a download lies; null for what isn't offered, or not in that version.</summary>
    public string? BundleFile(string name, string? hash) =>
        Bundles.TryGetValue(name, out var known) && (known ?? hash) == (hash ?? known) ? files.Bundle(name) : null;

    /// <summary>An event or a talk has that number.</summary>
    public bool HasStory(int id) => Bundles.ContainsKey($"event/{id:D8}.bundle") || Bundles.ContainsKey($"talk/talk_{id:D8}.bundle");

    /// <summary>Null if no page is called so.</summary>
    public string? PageFile(string name)
    {
        foreach (var type in Enum.GetValues<WebviewType>())
            if (WorldFiles.PageName(type) == name)
                return files.Page(type);
        return null;
    }

    public List<T> TableRows<T>(string table) where T : ProtoGenModelBase, new() =>
        Tables.TryGetValue(table, out var rows) ? WorldFiles.Unpack<T>(rows) : [];

    HashSet<int> SkillsOf(SkillType type) => [.. TableRows<MasterSkill>("Skill").Where(row => row.Type == (int)type).Select(row => row.Id)];

    Dictionary<int, T> Table<T>(string table, Func<T, int> id) where T : ProtoGenModelBase, new() =>
        TableRows<T>(table).ToDictionary(id);

    /// <summary>Rows that only the servers read.</summary>
    public List<T> Rows<T>() where T : ProtoGenModelBase, new()
    {
        var path = files.Rows<T>();
        return File.Exists(path) ? WorldFiles.Unpack<T>(File.ReadAllBytes(path)) : [];
    }
}

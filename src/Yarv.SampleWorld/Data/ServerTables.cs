/*
 * Gathers the rows of the world's data classes into one object of lists. Each list is filled once,
 * when an instance is created, and is a List of its own, so adding or removing entries in one
 * instance leaves other instances' lists alone. The initialisers run from top to bottom, and an
 * exception in any data class keeps the whole object from being created.
 */
using System.Collections.Generic;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>All rows that only the servers read.</summary>
public sealed class ServerTables
{
    /// <summary>
    /// A single row in a list, like the terms, the news and the swap rate below.
    /// </summary>
    public List<WorldNewPlayer> NewPlayer { get; } = [NewPlayers.Row];
    public List<WorldRoom> Room { get; } = [.. Rooms.Rows];
    public List<WorldEnemy> Enemy { get; } = [.. Monsters.Strengths];
    public List<WorldTravel> Travel { get; } = [.. Stops.Travels];
    /// <summary>
    /// Two sources in one list: staff first, then animals.
    /// </summary>
    public List<WorldNpc> Npc { get; } = [.. Staff.Talks, .. Animals.Talks];
    public List<WorldScenario> ScenarioCondition { get; } = [.. Quests.Conditions];
    public List<WorldMessage> Message { get; } = [.. Chats.Rows];
    public List<WorldMission> Mission { get; } = [.. Missions.Rows];
    public List<WorldAchievement> Achievement { get; } = [.. Achievements.Rows];
    /// <summary>
    /// Pupils' talents come before those of the jobs, in one list.
    /// </summary>
    public List<WorldAbility> Ability { get; } = [.. Pupils.Talents, .. Jobs.Talents];
    /// <summary>
    /// Plans are one of three lists taken from Dungeons; its rows and schedules follow further
    /// down.
    /// </summary>
    public List<WorldDungeon> DungeonPlan { get; } = [.. Dungeons.Plans];
    public List<WorldCore> Core { get; } = [.. CapsulePrizes.Rows];
    public List<WorldGacha> Gacha { get; } = [.. Gachas.Rows];
    /// <summary>
    /// Rushes.Rows builds its row at each read, so every instance of this class has a rush row of
    /// its own.
    /// </summary>
    public List<WorldRush> Rush { get; } = [.. Rushes.Rows];
    public List<WorldResident> Resident { get; } = [.. Residents.Rows];
    public List<WorldTour> Tour { get; } = [.. Tours.Rows];
    public List<MasterScenario> Scenario { get; } = [.. Quests.Stories];
    public List<MasterOpenQuest> Quest { get; } = [.. Quests.Rows];
    public List<MasterDungeon> Dungeon { get; } = [.. Dungeons.Rows];
    public List<MasterDungeonGroupSchedule> DungeonSchedule { get; } = [.. Dungeons.Schedules];
    public List<ProvinceSchedule> ProvinceSchedule { get; } = [.. Provinces.Events];
    /// <summary>
    /// The ids in here are places in the table of Seasons, counted from 1.
    /// </summary>
    public List<MasterDecoGimmick> Season { get; } = [.. Seasons.Rows];
    public List<MasterLoginBonus> LoginBonus { get; } = [.. LoginBonuses.Rows];
    public List<MasterLoginBonusPresent> LoginBonusPresent { get; } = [.. LoginBonuses.Presents];
    public List<WorldLottery> Lottery { get; } = [.. Lots.Rows];
    public List<WorldTerms> TermsOfUse { get; } = [Terms.Row];
    /// <summary>
    /// Only the newest notice goes in.
    /// </summary>
    public List<WorldNews> NewsPage { get; } = [Notices.Newest];
    public List<SaleProduct> SaleProduct { get; } = [.. SaleProducts.Rows];
    public List<SwapRarityRate> SwapRate { get; } = [Shops.SwapRate];
    public List<MasterEnemyReward> EnemyReward { get; } = [.. Rewards.OfMonsters];
    public List<MasterRewardGroup> RewardGroup { get; } = [.. Rewards.Groups];
}

/*
 * Hands out the game's master tables and the addresses of its web pages. Most handlers are
 * registered with AddOpen and take a Session, so they need no Player; only the start-up call takes
 * one. Table versions and files come from MasterTables, while PlainRows builds lists of rows
 * straight from the world data.
 */
using System;
using System.Collections.Generic;
using Sunderbow.ProtoGen;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Master tables and web pages.</summary>
static class ContentCalls
{
    /// <summary>
    /// The host is passed as a function and asked at each call, so a page address follows its value
    /// at that moment and not the one at registration.
    /// </summary>
    public static void Add(CallTable calls, WorldData world, MasterTables tables, Func<string> host)
    {
        calls.AddOpen((SchoolVersionApi _, Session _) => new SchoolVersionApiResponse { Versions = tables.Versions });

        // A missing list of tables is treated as empty, so Files never gets null from here.
        calls.AddOpen((SchoolMasterApi call, Session _) =>
            new SchoolMasterApiResponse { VersionedDataList = tables.Files(call.Param.Tables ?? []) });

        // Without a list of names the answer still comes, with all its lists empty.
        calls.AddOpen((DebugMasterDataApi call, Session _) => PlainRows(world, call.Param.MasterNameList ?? []));

        calls.Add((SchoolStartUpApi _, Player _) => new SchoolStartUpApiResponse { WebviewUrlList = WebPages.Urls(host()) });

        calls.AddOpen((WebviewGetNewsUrlApi _, Session _) =>
            new WebviewGetNewsUrlApiResponse { NewsUrl = WebPages.Url(host(), WebviewType.News) });

        calls.AddOpen((WebviewGetTermsUrlApi _, Session _) =>
            new WebviewGetTermsUrlApiResponse { TermsUrl = WebPages.Url(host(), WebviewType.Terms) });
    }

    /// <summary>The lists of the answer that are asked for. Clients replace a table only by a list that isn't empty.</summary>
    static DebugMasterDataApiResponse PlainRows(WorldData world, List<string> names)
    {
        // Each list is looked up by the name the client uses for it, and one that isn't asked for
        // stays empty, which leaves the client's table alone. SkillTrees is empty whatever is
        // asked. A new list needs its line here, or asking for its name has no effect.
        return new()
        {
            BaseCharacters = Rows<MasterBaseCharacter>("BaseCharacters", "BaseCharacter"),
            Bullets = Rows<MasterBullet>("Bullets", "Bullet"),
            Enchants = Rows<MasterEnchant>("Enchants", "Enchant"),
            EnchantEffects = Rows<MasterEnchantEffect>("EnchantEffects", "EnchantEffect"),
            Enemies = Rows<MasterEnemy>("Enemies", "Enemy"),
            SkillRanges = Rows<MasterSkillRange>("SkillRanges", "SkillRange"),
            Environments = Rows<MasterEnvironment>("Environments", "Environment"),
            Equipments = Rows<MasterEquipment>("Equipments", "Equipment"),
            GeneralParams = Rows<MasterGeneralParams>("GeneralParams", "GeneralParams"),
            Hits = Rows<MasterHit>("Hits", "Hit"),
            Items = Rows<MasterItem>("Items", "Item"),
            Landmarks = Rows<MasterLandmark>("Landmarks", "Landmark"),
            LearnSkills = Rows<MasterLearnSkill>("LearnSkills", "LearnSkill"),
            Npc = Rows<MasterNpc>("Npc", "Npc"),
            PlayerCharacters = Rows<MasterPlayerCharacter>("PlayerCharacters", "PlayerCharacter"),
            Provinces = Rows<MasterProvince>("Provinces", "Province"),
            Skills = Rows<MasterSkill>("Skills", "Skill"),
            Zones = Rows<MasterZone>("Zones", "Zone"),
            Recipes = Rows<MasterRecipe>("Recipes", "Recipe"),
            Cores = Rows<MasterCore>("Cores", "Core"),
            Abilities = Rows<MasterAbility>("Abilities", "Ability"),
            PlayerCharacterJobs = Rows<MasterPlayerCharacterJob>("PlayerCharacterJobs", "PlayerCharacterJob"),
            OpenQuests = ServerRows<MasterOpenQuest>("OpenQuests"),
            RewardGroups = ServerRows<MasterRewardGroup>("RewardGroups"),
            EnemyRewards = ServerRows<MasterEnemyReward>("EnemyRewards"),
            SkillTrees = [],
        };

        // The first name is what the client asks for, the second is the table in the world data:
        // "Enemies" is read from "Enemy", while "Npc" is the same in both. The names have to match
        // exactly, including upper and lower case, and unknown ones are ignored.
        List<T> Rows<T>(string list, string table) where T : ProtoGenModelBase, new() =>
            names.Contains(list) ? world.TableRows<T>(table) : [];

        // These rows are found by their type alone, so no table name is needed.
        List<T> ServerRows<T>(string list) where T : ProtoGenModelBase, new() =>
            names.Contains(list) ? world.Rows<T>() : [];
    }
}

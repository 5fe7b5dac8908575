/*
 * Picks the routes the player can use now and puts them in the order in which they are shown.
 * GetOpen drops duplicates, sorts, asks IsOpen about zones and quests, and then thins out what
 * needs telling only once. The result follows the current state of GlobalDataManager.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The ways to a material that are open to the player.</summary>
static class MaterialRoutes
{
    /// <summary>Shops first, then capsules, crafting, monsters, the fields' finds and dungeons. Some ways are told only once.</summary>
    public static List<MasterItemRoute> GetOpen(IEnumerable<MasterItemRoute> routes)
    {
        var cores = MasterDataManager.I.MasterCores;
        var ways = routes
            .DistinctBy(static route => (route.TargetType, route.TargetArg1, route.TargetArg2, route.TargetArg3))
            .OrderBy(static route => OrderOf(route.TargetType)).ThenBy(static route => route.TargetArg1).ThenBy(static route => route.TargetArg2)
            .Where(IsOpen).ToList();
        // Event capsules give way to normal ones: of one normal and two event cores the normal one
        // stays, of two event cores alone the first.
        var hasNormalCore = ways.Exists(route => route.TargetType == CraftMaterialHintType.Core && !IsEventCore(route));
        // The key (type, 0) leaves one route each for craft, shop and core; the others are told
        // apart by Id.
        return
        [
            .. ways
                .Where(route => route.TargetType != CraftMaterialHintType.Core || !hasNormalCore || !IsEventCore(route))
                .DistinctBy(static route => route.TargetType is CraftMaterialHintType.Craft or CraftMaterialHintType.Shop or CraftMaterialHintType.Core
                    ? (route.TargetType, 0) : (route.TargetType, route.Id)),
        ];

        bool IsEventCore(MasterItemRoute route) => cores.Get(route.TargetArg1) is { EventId: not 0 };
    }

    /// <summary>Of a field; of several the last.</summary>
    public static MasterZone? GetMasterZone(int mapFieldId) => MasterDataManager.I.MasterZones.Values.LastOrDefault(zone => zone.MapFieldId == mapFieldId);

    static int OrderOf(CraftMaterialHintType type) => type switch
    {
        CraftMaterialHintType.Shop => 0,
        CraftMaterialHintType.Core => 1,
        CraftMaterialHintType.Craft => 2,
        CraftMaterialHintType.EnemyDrop => 3,
        CraftMaterialHintType.Collect => 4,
        CraftMaterialHintType.Dungeon => 5,
        _ => 6,
    };

    /// <summary>
    /// For drops and finds a TargetArg3 other than 0 names a quest that must be open too. Types not
    /// listed count as open.
    /// </summary>
    static bool IsOpen(MasterItemRoute route) => route.TargetType switch
    {
        CraftMaterialHintType.EnemyDrop or CraftMaterialHintType.Collect => IsZoneOpen(route.TargetArg1)
            && (route.TargetArg3 == 0 || GlobalDataManager.I.QuestManager.OpenQuestModels.Any(quest => quest.QuestId == route.TargetArg3)),
        CraftMaterialHintType.Dungeon => IsZoneOpen(route.TargetArg1),
        _ => true,
    };

    /// <summary>
    /// A field without a zone counts as closed.
    /// </summary>
    static bool IsZoneOpen(int mapFieldId) => GetMasterZone(mapFieldId) is { } zone && GlobalDataManager.I.OpenZoneIds.Contains(zone.Id);
}

/*
 * Copies the sample world's rows into the tables that MasterDataManager.I holds, pairing them by
 * name through reflection, and then hands a fixed set of lists to UpdateMasterData in one
 * response.
 */
using System.Linq;
using Yarv.Network;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The tables of the sample world.</summary>
static class SampleTables
{
    /// <summary>To be called when the game's own tables have been made.</summary>
    public static void Fill()
    {
        var rows = new MasterTables();
        foreach (var table in typeof(MasterDataManager).GetProperties().Where(p => p.PropertyType.IsAssignableTo(typeof(MasterData))))
        {
            var master = (MasterData)table.GetValue(MasterDataManager.I)!;
            // A table is filled when MasterTables has a property called as the table's Name says;
            // without one, or with a null list, it is left as it is. GetMethod finds Set by name
            // alone, so a second public Set would make it throw.
            if (typeof(MasterTables).GetProperty(master.Name)?.GetValue(rows) is { } list)
                master.GetType().GetMethod("Set")!.Invoke(master, [list]);
        }

        // These also find each other.
        MasterDataManager.I.UpdateMasterData(new DebugMasterDataApiResponse
        {
            BaseCharacters = rows.BaseCharacter, PlayerCharacters = rows.PlayerCharacter, Equipments = rows.Equipment, Items = rows.Item, Hits = rows.Hit,
            SkillRanges = rows.SkillRange, Skills = rows.Skill, LearnSkills = rows.LearnSkill, Bullets = rows.Bullet, Provinces = rows.Province,
            Zones = rows.Zone, Enemies = rows.Enemy, Cores = rows.Core, EnemyRewards = [],
        });
    }
}

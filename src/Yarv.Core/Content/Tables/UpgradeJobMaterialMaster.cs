/*
 * Finds a job's material row by scanning, since the rows are keyed by their own id.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>What the limit breaks of jobs take.</summary>
public sealed class UpgradeJobMaterialMaster() : MasterData<int, MasterUpgradeJobMaterial>("UpgradeJobMaterial", row => row.Id)
{
    /// <summary>
    /// Takes the first match in row order, else null.
    /// </summary>
    public MasterUpgradeJobMaterial? Get(int playerCharacterJobId, int level) =>
        Values.FirstOrDefault(row => row.PlayerCharacterJobId == playerCharacterJobId && row.Level == level);
}

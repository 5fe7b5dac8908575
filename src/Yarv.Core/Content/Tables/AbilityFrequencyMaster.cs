using System;
using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>The values of abilities, level by level.</summary>
public sealed class AbilityFrequencyMaster()
    : GroupedMasterData<MasterAbilityFrequency>("AbilityFrequency", row => row.Id, row => row.AbilityId)
{
    /// <param name="index">The level less 1. Beyond the last level its row counts.</param>
    public MasterAbilityFrequency? Get(int abilityId, int index) =>
        GetList(abilityId) is { Length: > 0 } levels ? levels[Math.Min(index, levels.Length - 1)] : null;
}

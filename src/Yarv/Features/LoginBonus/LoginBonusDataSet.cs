using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A campaign on the day on which the player has come back.</summary>
/// <param name="TargetIndex">The day's place in the line-up.</param>
public sealed record LoginBonusDataSet(MasterLoginBonus Master, List<MasterLoginBonusPresent> LineUp, int TargetIndex)
{
    public MasterLoginBonusPresent TargetBonusMaster => LineUp[TargetIndex];

    /// <summary>Events have a card with a ribbon and their period.</summary>
    public bool IsEventLoginBonus => Master.ResourceId > 0;

    public bool IsLastPresent => TargetIndex == LineUp.Count - 1;
}

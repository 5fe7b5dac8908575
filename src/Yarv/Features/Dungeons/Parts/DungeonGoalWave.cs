/*
 * Adds the number of waves to the goal's text, by following the dungeon's ClearWaveEvent target to
 * its wave event.
 */
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A goal, and how many waves of enemies stand in its way.</summary>
public sealed class DungeonGoalWave : DungeonGoalBase
{
    [Stored] public Label WaveNum;

    public static TargetParam? FindWaves(MasterDungeon dungeonData) =>
        dungeonData.TargetParams?.Find(static target => target.TargetType == TargetType.ClearWaveEvent);

    public override void Setup(MasterDungeon dungeonData)
    {
        base.Setup(dungeonData);
        // Without such a target id 0 is looked up; if no record is found, the label shows a
        // question mark.
        var waves = MasterDataManager.I.MasterWaveEvents.Get(FindWaves(dungeonData)?.TargetValue ?? 0);
        WaveNum.Text = waves?.Waves.Count.ToString() ?? "?";
    }
}

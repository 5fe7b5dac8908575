using System;
using System.Collections.Generic;
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>Where one enemy lives, and comes back some time after its death.</summary>
/// <param name="fieldX">Where the field lies in the province.</param>
sealed class SpawnPoint(FieldObjectEvent placed, float fieldX, float fieldY)
{
    /// <summary>Long enough for the clients to take the dead one away.</summary>
    static readonly TimeSpan ShortestPause = TimeSpan.FromSeconds(12);

    DateTime due;
    int? comebacks = placed.IntParams![4] < 0 ? null : placed.IntParams[4];

    public int EnemyId { get; } = placed.IntParams![1];
    public int Level { get; } = placed.IntParams![2];

    /// <summary>Below 1 for the enemy's own.</summary>
    public int RewardGroupId { get; } = placed.IntParams![3];

    /// <summary>x, then y.</summary>
    public List<float> Pos { get; } = [fieldX + placed.Pos[0], fieldY + placed.Pos[1]];

    /// <summary>Its centre, then its size.</summary>
    public List<float> Territory => placed.FloatParams is [_, var width, var height, var x, var y, ..]
        ? [Pos[0] + x, Pos[1] + y, MathF.Abs(width), MathF.Abs(height)]
        : [Pos[0], Pos[1], 0, 0];

    public int SyncType { get; } = placed.IntParams![5];

    public RoomEnemy? Enemy { get; set; }

    /// <summary>Enemies of quests come with the quests.</summary>
    bool IsOfQuest { get; } = placed.IntParams![6] > 0;

    public bool IsDue(DateTime now) => !IsOfQuest && now >= due;

    public void Clear(DateTime now)
    {
        Enemy = null;
        var pause = TimeSpan.FromSeconds(placed.FloatParams![0]);
        due = comebacks-- == 0 ? DateTime.MaxValue : now + (pause > ShortestPause ? pause : ShortestPause);
    }
}

using System;
using System.Collections.Generic;
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>Where one enemy lives, and comes back some time after its death.</summary>
/// <param name="fieldX">Where the field lies in the province.</param>
sealed class SpawnPoint(FieldObjectEvent placed, SpawnPointParams told, float fieldX, float fieldY)
{
    /// <summary>Long enough for the clients to take the dead one away.</summary>
    static readonly TimeSpan ShortestPause = TimeSpan.FromSeconds(12);

    /// <summary>Parts go at once, and a boss who has called new ones doesn't wait long for them.</summary>
    static readonly TimeSpan CalledPause = TimeSpan.FromSeconds(4);

    /// <summary>An enemy may chase somebody so far out of its territory.</summary>
    const float Leash = 60;

    DateTime due = placed.EventId >= 0 ? DateTime.MaxValue : default;
    DateTime soonest = DateTime.MaxValue;
    int? comebacks = told.Comebacks < 0 ? null : told.Comebacks;

    public int EnemyId => told.Enemy;
    public int Level => told.Level;

    /// <summary>Below 1 for the enemy's own.</summary>
    public int RewardGroupId => told.Rewards;

    /// <summary>x, then y.</summary>
    public List<float> Pos { get; } = [fieldX + placed.Pos[0], fieldY + placed.Pos[1]];

    /// <summary>Its centre, then its size.</summary>
    public List<float> Territory { get; } =
    [
        fieldX + placed.Pos[0] + told.Centre.X, fieldY + placed.Pos[1] + told.Centre.Y,
        MathF.Abs(told.Territory.X), MathF.Abs(told.Territory.Y),
    ];

    /// <summary>The nearest place where its enemy can be.</summary>
    public List<float> Confine(List<float> place) => [Confine(place, 0, Leash), Confine(place, 1, Leash)];

    public bool IsAtHome(List<float> place) => IsOverHome(place) && Confine(place, 1, 0) == place[1];

    /// <summary>At whatever height.</summary>
    public bool IsOverHome(List<float> place) => Confine(place, 0, 0) == place[0];

    public int SyncType => told.SyncType;

    public RoomEnemy? Enemy { get; set; }

    /// <summary>The room's name for the point; −1 for one that nobody else has to know.</summary>
    public long SyncId => placed.SyncId;

    /// <summary>By which it is called: its enemy comes once, and only then. −1 for one whose enemies come by themselves.</summary>
    public int EventId => placed.EventId;

    /// <summary>The enemy that was called is no more.</summary>
    public bool IsBeaten { get; private set; }

    /// <summary>The enemy comes only while somebody here has this quest under way; 0 for always.</summary>
    public int QuestId => Math.Max(told.Quest, 0);

    public bool IsDue(DateTime now) => now >= due;

    /// <summary>A second call does nothing.</summary>
    public void Call(DateTime now)
    {
        if (due == DateTime.MaxValue && !IsBeaten)
            due = now;
    }

    public void Clear(DateTime now)
    {
        Enemy = null;
        IsBeaten = EventId >= 0;
        var pause = TimeSpan.FromSeconds(told.Pause);
        (due, soonest) = comebacks-- == 0
            ? (DateTime.MaxValue, DateTime.MaxValue)
            : (now + (pause > ShortestPause ? pause : ShortestPause), now + CalledPause);
    }

    /// <summary>Somebody waits for the enemy.</summary>
    public void Hurry() => due = due < soonest ? due : soonest;

    float Confine(List<float> place, int axis, float leash)
    {
        var (centre, reach) = (Territory[axis], Territory[axis + 2] / 2 + leash);
        return Math.Clamp(place[axis], centre - reach, centre + reach);
    }
}

using System;
using System.Collections.Generic;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>A living enemy.</summary>
sealed class RoomEnemy
{
    /// <summary>For how long a hit counts in the open field.</summary>
    public static readonly TimeSpan AttackerTime = TimeSpan.FromSeconds(30);

    /// <summary>How long a hit may take to the owner and back with his next report.</summary>
    static readonly TimeSpan HitTravelTime = TimeSpan.FromSeconds(2);

    /// <summary>Whom nobody has cared about for so long goes back into its territory: nobody sees it there where it was left.</summary>
    static readonly TimeSpan LongestStay = TimeSpan.FromSeconds(10);

    StatusNpcApiParam? status;
    DateTime hitAt;

    /// <param name="hp">In percent of what its kind and level give.</param>
    /// <param name="attack">Likewise.</param>
    /// <param name="levels">Above what the point brings.</param>
    public RoomEnemy(long syncId, SpawnPoint point, WorldEnemy kind, int hp, int attack = 100, int levels = 0)
    {
        (SyncId, Point) = (syncId, point);
        Level = point.Level + levels;
        Hp = MaxHp = (int)((long)WorldEnemy.Grown(kind.Hp, Level) * hp / 100);
        Atk = WorldEnemy.Grown(kind.Atk, Level) * attack / 100;
        Def = WorldEnemy.Grown(kind.Def, Level);
    }

    public long SyncId { get; }
    public SpawnPoint Point { get; }
    public int Level { get; }
    public int MaxHp { get; }
    public int Atk { get; }
    public int Def { get; }
    public int Hp { get; private set; }

    /// <summary>Whose client steers it; null while nobody does.</summary>
    public Member? Owner { get; private set; }

    public DateTime HeardAt { get; private set; }

    public DateTime AnnounceAt { get; set; }

    /// <summary>Who has hit it, and when the last time.</summary>
    public Dictionary<Player, DateTime> Attackers { get; } = [];

    /// <summary>Null while nobody has hit it.</summary>
    public UpdateNpcHpApiParam? LastHit { get; set; }

    /// <summary>As its owner has told last.</summary>
    public bool IsStriking => (CharacterStateType?)status?.State is CharacterStateType.NormalAttack or CharacterStateType.SkillAttack or CharacterStateType.Charge;

    /// <summary>x, then y.</summary>
    public List<float> Pos => status?.Pos ?? Point.Pos;

    /// <summary>The last word of its owner.</summary>
    public StatusNpcApiParam? Status => status;

    /// <summary>The first who tells of a free enemy steers it from then on.</summary>
    public void Keep(Member owner, StatusNpcApiParam message, DateTime now)
    {
        // Hits of others may not have reached the owner yet. One that never does was lost, for everybody.
        var isSettled = Owner == owner && now - hitAt > HitTravelTime;
        Hp = Math.Clamp(message.Hp, 0, isSettled ? MaxHp : Hp);
        (Owner, status, HeardAt) = (owner, message, now);
    }

    public void Free() => (Owner, AnnounceAt) = (null, default);

    public void GoHome(DateTime now)
    {
        if (Owner is null && status is not null && now - HeardAt > LongestStay && !Point.IsAtHome(status.Pos))
            (status, AnnounceAt) = (null, default);
    }

    /// <param name="value">Negative for a hit.</param>
    public void Change(int value, DateTime now) => (Hp, hitAt) = ((int)Math.Clamp((long)Hp + value, 0, MaxHp), now);

    public StatusNpcApiParam ToFreeStatus() => new()
    {
        SyncId = SyncId,
        State = status?.State ?? 1,
        Node = status?.Node ?? "",
        Pos = Pos,
        Velocity = [0, 0],
        Flags = status?.Flags ?? 0,
        Hp = Hp,
        Enchants = [],
    };

    public InfoNpcApiResponse Describe() => new()
    {
        SyncId = SyncId,
        EnemyId = Point.EnemyId,
        Level = Level,
        MaxHp = MaxHp,
        Hp = Hp,
        Atk = Atk,
        Def = Def,
        Pos = Pos,
        Flags = status?.Flags ?? 0,
        Territory = Point.Territory,
        SyncType = Point.SyncType,
        BasePos = Point.Pos,
        DpsHpScale = 1,
    };
}

using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading;

namespace Yarv.Servers;

/// <summary>What the web API and the rooms share. Players and rooms change only while <see cref="Gate"/> is held.</summary>
sealed class Game
{
    public Game(WorldData world, GameClock clock, Random random, string playerFolder)
    {
        World = world;
        Clock = clock;
        Random = random;
        Rewards = new Rewards(this);
        Rooms = new Rooms(this);
        Players = new PlayerStore(this, playerFolder);
    }

    public Lock Gate { get; } = new();
    public WorldData World { get; }
    public GameClock Clock { get; }
    public Random Random { get; }
    public PlayerStore Players { get; }
    public Rooms Rooms { get; }

    /// <summary>Sample players, as far as others can ask about them.</summary>
    public IReadOnlyList<Player> Residents => field ??= [.. World.Residents.Select(row => Resident.Make(this, row))];

    public Rewards Rewards { get; }

    /// <summary>Of all enemies, in percent.</summary>
    public int EnemyHp { get; init; } = 100;

    /// <inheritdoc cref="EnemyHp"/>
    public int EnemyAttack { get; init; } = 100;

    public OperationTickets OperationTickets { get; } = new();
}

using System;
using System.Collections.Generic;
using System.IO;
using System.Threading.Tasks;
using Support;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>Servers in this process, and programs that meet in them, each on a screen of its own.</summary>
sealed class SharedWorld : IAsyncDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("world").FullName;
    readonly string pictures;
    readonly Dictionary<string, VirtualScreen> screens = [];
    LocalServers servers = null!;
    LocalServersOptions options = null!;

    SharedWorld(string pictures) => this.pictures = pictures;

    /// <param name="pictures">The folder for all players' pictures.</param>
    /// <param name="line">Between the players and the rooms.</param>
    /// <param name="startPlace">Of new players; null for the first field.</param>
    /// <param name="enemyHp">Of all enemies, in percent.</param>
    /// <param name="enemyAttack">Likewise.</param>
    /// <param name="startStatus">0 for who is asked whether he wants a guide.</param>
    public static async Task<SharedWorld> Open(string pictures, Relay? line = null, (int, float, float)? startPlace = null, int enemyHp = 100, int enemyAttack = 100,
        int startStatus = LocalServersOptions.AfterLessons)
    {
        Directory.CreateDirectory(pictures);
        var world = new SharedWorld(pictures);
        world.options = new LocalServersOptions
        {
            DataFolder = Path.Combine(world.folder, "servers"),
            ContentFolder = Path.Combine(Artifacts.ProgramFolder("Yarv.Desktop"), "world"),
            OfferField = true,
            RoomPort = line?.RoomPort ?? 0,
            ToldRoomPort = line?.Port ?? 0,
            StartPlace = startPlace,
            EnemyHp = enemyHp,
            EnemyAttack = enemyAttack,
            StartStatus = startStatus,
            TimeZone = QuietZone.Value,
        };
        world.servers = await LocalServers.Start(world.options);
        return world;
    }

    /// <summary>Of each character of those who come from now on; null for all that they can have.</summary>
    public int? StartHp
    {
        set => options.StartHp = value;
    }

    /// <summary>What those have besides who come from now on.</summary>
    public IReadOnlyList<GeneralItem> StartItems
    {
        set => options.StartItems = value;
    }

    /// <summary>Starts the program of a player, who goes on where he was.</summary>
    public PlayedGame Start(string player)
    {
        if (!screens.TryGetValue(player, out var screen))
            screens[player] = screen = new VirtualScreen();
        return new PlayedGame(screen, Path.Combine(folder, player), Path.Combine(pictures, player), "--servers", servers.AddressFile);
    }

    public async ValueTask DisposeAsync()
    {
        await servers.DisposeAsync();
        foreach (var screen in screens.Values)
            screen.Dispose();
        Directory.Delete(folder, true);
    }
}

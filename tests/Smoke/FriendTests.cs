using System;
using System.IO;
using System.Threading;
using System.Threading.Tasks;
using Support;
using Yarv.Servers;

namespace Yarv.Tests;

/// <summary>Two programs in one world, over a bad line. One of them goes shopping, is killed, frozen and cut off; the other plays on.</summary>
public sealed class FriendTests : IAsyncDisposable
{
    static readonly TimeSpan Freeze = TimeSpan.FromSeconds(30);
    static readonly TimeSpan Cut = TimeSpan.FromSeconds(15);

    static readonly string Pictures = Artifacts.PictureFolder("friends");

    readonly string folder = Directory.CreateTempSubdirectory("friends").FullName;
    readonly VirtualScreen annasScreen = new();
    readonly VirtualScreen bodosScreen = new();
    LocalServers? servers;

    public async ValueTask DisposeAsync()
    {
        await StopServers();
        annasScreen.Dispose();
        bodosScreen.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public async Task Two_players_meet_and_find_each_other_again_after_every_loss()
    {
        Directory.CreateDirectory(Pictures);
        using var line = new Relay { Loss = 0.1, Delay = (100, 200) };
        await StartServers(line);

        using var anna = Start(annasScreen, "Anna");
        Register(anna, "Anna");
        SmokeTests.ArriveInField(anna);
        using (var killed = Start(bodosScreen, "Bodo"))
        {
            Register(killed, "Bodo");
            Meet(killed);
            Greet(anna);
            killed.TakePicture("greeted");
        }

        using var bodo = Start(bodosScreen, "Bodo");
        anna.Await("Bodo has left");
        Meet(bodo);

        GoShopping(bodo);
        Meet(bodo);

        bodo.Signal("STOP");
        Thread.Sleep(Freeze);
        bodo.Signal("CONT");
        ReturnToField(bodo);
        anna.Await("Bodo has left");
        anna.Await("Bodo has come");

        line.Cut(line.Lines[^1]);
        Thread.Sleep(Cut);
        line.Mend();
        ReturnToField(bodo);
        bodo.TakePicture("back");
        bodo.Close();
        anna.Await("Bodo has left");
        Assert.DoesNotContain(bodo.Log, entry => entry.Contains("DialogControl"));
        anna.Close();

        void Meet(PlayedGame newcomer)
        {
            newcomer.Await("Anna has come");
            anna.Await("Bodo has come");
        }
    }

    async Task StartServers(Relay line) => servers = await LocalServers.Start(new LocalServersOptions
    {
        DataFolder = Path.Combine(folder, "servers"),
        ContentFolder = Path.Combine(Artifacts.ProgramFolder("Yarv.Desktop"), "world"),
        OfferField = true,
        RoomPort = line.RoomPort,
        ToldRoomPort = line.Port,
    });

    async Task StopServers()
    {
        if (servers is not null)
            await servers.DisposeAsync();
        servers = null;
    }

    PlayedGame Start(VirtualScreen screen, string name) => new(
        screen, Path.Combine(folder, name), Path.Combine(Pictures, name), "--servers", servers!.AddressFile);

    static void Register(PlayedGame game, string name)
    {
        game.Opens("PanelTitle");
        game.Closes("PanelTransition");
        SmokeTests.EnterName(game, name);
    }

    /// <summary>To the shop and back into the schoolyard.</summary>
    static void GoShopping(PlayedGame game)
    {
        game.Tap(116, 945);
        game.Opens("PanelGlobalMenu");
        game.Closes("PanelTransition");
        game.Tap(40, 950);
    }

    /// <summary>Without a question to the player.</summary>
    static void ReturnToField(PlayedGame game)
    {
        game.Await("Session timeout");
        game.Opens("PanelTapReaction");
        game.Closes("PanelTapReaction");
    }

    static void Greet(PlayedGame game)
    {
        game.Tap(388, 957);
        game.Opens("PanelChat");
        game.Tap(125, 950);
        game.TakePicture("greets");
        game.Press("Escape");
        game.Closes("PanelChat");
    }
}

/*
 * Measures the servers' share of a core while fifty simulated players are connected. Run hosts the
 * servers in this process and starts the same executable again with "room-players", which leads to
 * Play. It registers the players here and passes their rooms and tickets through the child's
 * standard input. As the players run elsewhere, the counters of this process leave their work out.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;
using System.Threading.Tasks;
using Support;
using Yarv.Servers;

namespace Benchmarks;

/// <summary>Processor time that the servers take for fifty players who run about in one field. The players live in a process of their own.</summary>
static class RoomLoad
{
    const int Players = 50;
    const int Seconds = 20;

    public static async Task Run()
    {
        var folder = Directory.CreateTempSubdirectory("load").FullName;
        new TestWorld(folder).Write();
        await using var servers = await LocalServers.Start(new LocalServersOptions
        {
            DataFolder = Path.Combine(folder, "data"), ContentFolder = folder, OfferField = true,
        });

        using var players = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["room-players"]) { RedirectStandardInput = true })!;
        for (var i = 0; i < Players; i++)
        {
            using var web = await TestClient.Register(servers);
            var login = await web.Login();
            // One line for each player, with the parts split at spaces by Play; the ticket is
            // bytes and so goes as hexadecimal text.
            players.StandardInput.WriteLine($"{login.Room.Id} {login.Room.Address} {Convert.ToHexString(login.RoomTicket)}");
        }

        // The end of the input tells Play that no more players come; until then it moves nobody.
        players.StandardInput.Close();
        // Leaves the registrations and entries behind before the counters are first read.
        await Task.Delay(TimeSpan.FromSeconds(10));
        using var own = Process.GetCurrentProcess();
        var (time, allocated) = (own.TotalProcessorTime, GC.GetTotalAllocatedBytes());
        await Task.Delay(TimeSpan.FromSeconds(Seconds));
        own.Refresh();
        // Processor seconds over elapsed seconds: 5 s within the 20 make 25 % of one core, and
        // several busy cores can exceed 100 %.
        Console.WriteLine(
            $"{Players} players: {(own.TotalProcessorTime - time).TotalSeconds / Seconds:P1} of a core, "
            + $"{(GC.GetTotalAllocatedBytes() - allocated) / Seconds / 1024} KiB allocated a second");
        // Play has no end of its own, so the process has to be stopped.
        players.Kill();
    }

    /// <summary>Each tells of himself five times a second, as a client does that has much to tell, and listens.</summary>
    public static void Play()
    {
        List<RoomClient> players = [];
        // ReadLine gives null at the end of the input, which does not fit the pattern and ends the
        // loop.
        while (Console.ReadLine()?.Split(' ') is [var room, var address, var ticket])
            players.Add(RoomClient.Enter(room, address, Convert.FromHexString(ticket), 20));
        for (var time = Stopwatch.StartNew(); ; Thread.Sleep(200))
            foreach (var (place, player) in players.Index())
            {
                // Each swings between 10 and 30, shifted by his place so that they do not move in
                // step.
                player.Tell(20 + 10 * MathF.Sin((float)time.Elapsed.TotalSeconds + place));
                player.Forget();
            }
    }
}

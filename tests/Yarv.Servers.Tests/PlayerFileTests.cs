/*
 * Checks that a player's data outlives spoiled or unwritable files. Most tests register a client
 * with running servers; those about damage stop the servers, spoil the file with Damage and
 * restart them. A client that is built with the earlier token and not registered then stands for
 * the same player coming back. The order matters: the file is spoiled between Stop and Restart, so
 * that the next start has to read it from disk.
 */
using System;
using System.IO;
using System.Threading.Tasks;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public class PlayerFileTests
{
    /// <summary>What a kill or a power cut can leave behind.</summary>
    [Theory]
    [InlineData("cut")]
    [InlineData("zeros")]
    [InlineData("changed")]
    [InlineData("missing")]
    public async Task The_last_good_file_is_read_when_the_newest_is_not(string damage)
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        await client.Login();
        await servers.Stop();
        Damage(servers.PlayerFile, damage);

        // Twice: the damaged file must not take the place of the good one at the next save.
        for (var i = 0; i < 2; i++)
        {
            await servers.Restart();
            using var again = new TestClient(servers.Running) { Token = client.Token };
            Assert.Equal("ひなた", (await again.Login()).User.Name);
            await servers.Stop();
            Damage(servers.PlayerFile, damage);
        }
    }

    [Fact]
    public async Task Whoever_can_not_be_read_may_try_again_or_begin_anew()
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        await client.Login();
        await servers.Stop();
        Damage(servers.PlayerFile, "cut");
        // With the newest file alone cut the login would succeed, as the test above shows.
        // Spoiling the ".old" copy too leaves nothing to fall back on.
        Damage(servers.PlayerFile + ".old", "cut");

        await servers.Restart();
        using var again = new TestClient(servers.Running) { Token = client.Token };
        Assert.Equal((StatusCode.ErrUserNotFound, ErrorActionType.RetryTitle), await TestClient.Refusal(again.Login()));
        using var other = await TestClient.Register(servers.Running);
        // The first player has 1001, so 1002 shows that an unreadable player keeps his id and is
        // not overwritten by the newcomer.
        Assert.Equal(1002, (await other.Login()).User.Id);
    }

    [Fact]
    public async Task What_can_not_be_saved_has_not_happened()
    {
        await using var servers = await TestServers.Start();
        // A directory under the ".new" name makes writing fail, and the registration has to be
        // refused because of it.
        var inTheWay = Directory.CreateDirectory(servers.PlayerFile + ".new");
        Assert.Equal((StatusCode.ErrUnknown, ErrorActionType.RetryTitle), await TestClient.Refusal(TestClient.Register(servers.Running)));

        inTheWay.Delete();
        using var client = await TestClient.Register(servers.Running);
        // 1001 is the first id, so the refused attempt has used none up.
        Assert.Equal(1001, (await client.Login()).User.Id);
    }

    [Fact]
    public async Task One_file_that_cant_be_written_keeps_nobody_else_from_being_saved()
    {
        await using var servers = await TestServers.Start();
        var folder = Path.Combine(servers.DataFolder, "others");
        var game = new Game(new WorldData(servers.ContentFolder), new GameClock(servers.Clock, TimeZoneInfo.Utc), new Random(1), folder);
        var registration = new Registration(game, new LocalServersOptions { DataFolder = folder, ContentFolder = servers.ContentFolder });
        registration.Register("ひなた", "one");
        registration.Register("あおい", "other");
        // Blocks player 1001 alone. SaveAll has to report that as an AggregateException and still
        // leave a file for 1002.
        Directory.CreateDirectory(Path.Combine(folder, "1001.player.new"));
        Assert.Throws<AggregateException>(game.Players.SaveAll);
        Assert.True(File.Exists(Path.Combine(folder, "1002.player")));
    }

    [Fact]
    public async Task Secrets_lie_in_no_file_for_others()
    {
        await using var servers = await TestServers.Start();
        using var client = await TestClient.Register(servers.Running);
        await client.Login();
        await servers.Stop();

        foreach (var file in Directory.GetFiles(servers.DataFolder, "*", SearchOption.AllDirectories))
        {
            Assert.DoesNotContain(client.Token!, File.ReadAllText(file));
            Assert.DoesNotContain(client.Step!, File.ReadAllText(file));
        }

        // Unix file modes can't be read on Windows. Comparing for equality also rules out any
        // right for group or others.
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(servers.DataFolder, "table-keys")));
    }

    static void Damage(string path, string how)
    {
        var bytes = File.ReadAllBytes(path);
        switch (how)
        {
            case "cut":
                File.WriteAllBytes(path, bytes[..(bytes.Length / 2)]);
                break;
            case "zeros":
                File.WriteAllBytes(path, new byte[bytes.Length]);
                break;
            case "changed":
                // Flips one bit in the tenth byte from the end, so the length stays the same and
                // can't betray the damage. The file must have at least ten bytes.
                bytes[^10] ^= 1;
                File.WriteAllBytes(path, bytes);
                break;
            default:
                File.Delete(path);
                break;
        }
    }
}

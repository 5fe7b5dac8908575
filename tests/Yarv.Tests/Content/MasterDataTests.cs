/*
 * Runs the master tables through their whole way: versions are fetched, missing or damaged tables
 * come from the content server in one request, are stored under AssetBundles/Master and are read
 * from there at the next start. Load takes that way and ends when the tables are ready; StartGame
 * begins a new start that keeps the stored files. Servers.Fetches counts requests, and tests
 * compare it with a value taken beforehand, not with zero. Questions holds what the player was
 * asked, which stays empty as long as a fetch can repair the tables.
 */
using System;
using System.Linq;
using System.Net.Http;
using System.Threading.Tasks;
using Yarv.Network;
using Yarv.Networking;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class MasterDataTests(ContentServers servers) : ContentTest(servers)
{
    static MasterDataManager Tables => MasterDataManager.I;

    [Fact]
    public void All_tables_come_from_the_server_once_and_then_from_the_device()
    {
        var fetches = Servers.Fetches;
        Load();
        Assert.Equal(fetches + 1, Servers.Fetches);
        Assert.Equal(48, Files.List("AssetBundles/Master").Count);
        Assert.False(Tables.CheckMasterUpdateExists(ResourceVersion.I.MasterVersions!));
        Assert.Equal("一\n二", Tables.MasterMessages[1]!.Japanese);
        Assert.Equal(1.5f, Tables.MasterGeneralParamLists.HungerTimePer1Percent);
        // The rows come as 9 before 3, not sorted by id. References are resolved to rows: skill 9
        // finds its hits and range 5, while skill 3 has no range and gets null.
        Assert.Equal([9, 3], Tables.MasterDataSkills.Values.Select(skill => skill.Id));
        Assert.Equal([2, 1], Tables.MasterDataSkills[9]!.Hits.Select(hit => hit.Id));
        Assert.Equal((5, null), (Tables.MasterDataSkills[9]!.SearchRange?.Id, Tables.MasterDataSkills[3]!.SearchRange));

        StartGame();
        Assert.False(Tables.IsInitialize);
        Load();
        Assert.Equal(fetches + 1, Servers.Fetches);
    }

    [Fact]
    public void A_start_that_learns_no_versions_spoils_no_stored_table()
    {
        Load();
        var fetches = Servers.Fetches;
        StartGame();
        // With null no versions are known, so the two stored skills must load without a request.
        Tables.LoadAll(null);
        Wait(Engine.Wait.Until(() => Tables.IsInitialize));
        Assert.Equal((fetches, 2), (Servers.Fetches, Tables.MasterDataSkills.Count));
    }

    /// <summary>
    /// Each case turns stored bytes into others: one bit of the last byte flipped, the last 16
    /// bytes gone, only 3 left, or text of another kind.
    /// </summary>
    public static TheoryData<string, Func<byte[], byte[]>> Damages => new()
    {
        { "a changed bit", file => [.. file[..^1], (byte)(file[^1] ^ 1)] },
        { "cut off", file => file[..^16] },
        { "almost nothing", file => file[..3] },
        { "foreign", _ => "<html>"u8.ToArray() },
    };

    [Theory]
    [MemberData(nameof(Damages))]
    public void Files_that_the_server_did_not_write_are_fetched_again(string damage, Func<byte[], byte[]> change)
    {
        Load();
        var fetches = Servers.Fetches;
        foreach (var file in Files.List("AssetBundles/Master").Take(3))
            Files.Write(file, change(Files.Read(file)));
        StartGame();
        Load();
        // Three files are spoiled, yet a single request brings all of them anew.
        Assert.True(Servers.Fetches == fetches + 1, damage);
        Assert.Empty(Questions);
    }

    [Fact]
    public async Task Without_a_server_the_player_is_asked_and_the_old_tables_stay()
    {
        Load();
        var versions = ResourceVersion.I.MasterVersions!;
        await Servers.Stop();
        // Takes the stored files away, so that the load needs the server. The two skills counted
        // below are those still in memory.
        MasterDataManager.ClearCache();
        Wait(Tables.LoadAll(versions));
        Wait(Engine.Wait.Until(() => Questions.Count > 0 && !Tables.IsLoading));
        Assert.Equal(["データの読み込みに失敗しました"], Questions);
        Assert.Contains("title", Player.Seen);
        Assert.Equal(2, Tables.MasterDataSkills.Count);
    }

    [Fact]
    public void Tables_that_nobody_asked_for_are_not_stored()
    {
        Load();
        var sound = Files.Read(Files.List("AssetBundles/Master", "Shop.*")[0]);
        MasterDataManager.ClearCache();
        StartGame();
        var web = new TestWeb();
        // All three tables carry the bytes of Shop, and only Shop may be stored. Extra is asked
        // for but comes with another table's bytes; the first name was not asked for and would
        // lead from AssetBundles/Master to settings.json.
        web.Replies.Enqueue(() => Answer(sound, "../../settings.json", "Extra", "Shop"));
        Credentials.ContentClient = new HttpClient(web);
        Settings.Set("name", 1);
        Settings.Flush();

        Tables.LoadAll([new() { Name = "Shop", Version = 1 }, new() { Name = "Extra", Version = 1 }]);
        Wait(Engine.Wait.Until(() => Files.List("AssetBundles", "*", true).Count > 0 && Files.Exists("settings.json")));
        Assert.Equal(["AssetBundles/Master/Shop.1"], Files.List("AssetBundles", "*", true));
        Assert.True(Files.Length("settings.json") > 1);
    }

    [Fact]
    public void Expired_tables_are_fetched_anew()
    {
        Load();
        var fetches = Servers.Fetches;
        Wait(Tables.ReacquireCache("Shop", "unknown"));
        // A name that is no table causes no request of its own, hence one fetch for both calls.
        Wait(Tables.ReacquireCache("unknown"));
        Assert.Equal(fetches + 1, Servers.Fetches);
        // The dot in the pattern keeps ShopItem from counting as Shop. One file each means that no
        // older copy stays beside the new one.
        Assert.True(Files.List("AssetBundles/Master", "Shop.*").Count == 1 && Files.List("AssetBundles/Master", "ShopItem.*").Count == 1);
    }

    static HttpResponseMessage Answer(byte[] data, params string[] names)
    {
        var tables = names.Select(name => new VersionedMasterData { Name = name, Version = 1, Data = data });
        return TestWeb.Answer(new SchoolMasterApiResponse { VersionedDataList = [.. tables] });
    }

    /// <summary>As the boot does. Two who ask at once wait for one load.</summary>
    static void Load()
    {
        Wait(ResourceVersion.I.FetchMasterVersions());
        Tables.LoadAll(ResourceVersion.I.MasterVersions);
        Wait(Tables.LoadAll([]));
        Wait(Engine.Wait.Until(() => Tables.IsInitialize && !Tables.IsLoading));
    }
}

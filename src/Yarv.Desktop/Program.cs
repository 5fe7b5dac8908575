using System;
using System.IO;
using Dravik;
using Engine;
using Yarv;
using Yarv.Networking;
using Yarv.Servers;

if (ProgramOptions.Parse(args) is not { } options)
{
    Console.Error.WriteLine(ProgramOptions.Usage);
    return 2;
}

Log.Written += (message, trace, kind) =>
{
    if (kind != LogKind.Info || options.Verbose)
        Console.Error.WriteLine($"{kind}: {message} {trace}");
};

var world = Path.Combine(AppContext.BaseDirectory, "world");
Files.Folder = Path.Combine(options.DataFolder, "game");
ShippedFiles.Folder = Path.Combine(world, "shipped");

// The window belongs to this thread, so nothing here is awaited.
var starting = System.Threading.Tasks.Task.Run(() => LocalServers.Start(new LocalServersOptions
{
    DataFolder = Path.Combine(options.DataFolder, "servers"),
    ContentFolder = world,
}));
LocalServers? servers = null;
try
{
    using var window = new GameWindow("Yarv", options.WindowHeight);
    Device.Quitting += window.Close;
    Sound.Open();
    LayerID.Setup();
    SortingLayerID.Setup();
    Resources.Open(File.ReadAllBytes(Path.Combine(world, "resources.bundle")));

    servers = starting.GetAwaiter().GetResult();
    Connect(servers);
    StayInSchool();
    World.OnReload(StayInSchool);
    SceneManager.LoadRoot();
    window.Run();
    return 0;
}
catch (IOException e) when (servers is null)
{
    Console.Error.WriteLine($"{options.DataFolder} can't be used. Does the game run already? {e.Message}");
    return 1;
}
finally
{
    Sound.Close();
    servers?.DisposeAsync().AsTask().Wait();
}

static void Connect(LocalServers servers)
{
    Credentials.Use(new Credential(servers.Host, servers.Host, servers.Host)
    {
        CertificatePins = [servers.CertificatePin],
        Root = servers.RootCertificate,
    });
    Cipher.UseKeys(servers.TablePublicKey, servers.TableCipherKey);
}

// As long as there is no field, every login leads to the shop.
static void StayInSchool()
{
    if (Main.BootSchoolScene == SchoolSceneState.None)
        Main.BootSchoolScene = SchoolSceneState.Shop;
}

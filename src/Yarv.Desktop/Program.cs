using System;
using System.IO;
using Engine;
using Yarv;
using Yarv.Servers;

if (args is ["--help"])
{
    Console.WriteLine(ProgramOptions.Usage);
    return 0;
}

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

using var ownFolder = Claim(options.DataFolder);
if (ownFolder is null)
    return 1;

var world = Path.Combine(AppContext.BaseDirectory, "world");
Files.Folder = Path.Combine(options.DataFolder, "game");
ShippedFiles.Folder = Path.Combine(world, "shipped");

// The window belongs to this thread, so nothing here is awaited.
var starting = options.Servers is not null ? null : System.Threading.Tasks.Task.Run(() => LocalServers.Start(new LocalServersOptions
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

    servers = starting?.GetAwaiter().GetResult();
    (options.Servers ?? ServerAddress.Of(servers!)).Use();
    StayInSchool();
    World.OnReload(StayInSchool);
    SceneManager.LoadRoot();
    window.Run();
    return 0;
}
finally
{
    Sound.Close();
    servers?.DisposeAsync().AsTask().Wait();
}

// One game at a time uses a folder. Null if it can't be used, which the player has been told then.
static FileStream? Claim(string folder)
{
    try
    {
        Directory.CreateDirectory(folder);
        return new FileStream(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
    }
    catch (Exception e) when (e is IOException or UnauthorizedAccessException)
    {
        Console.Error.WriteLine($"{folder} can't be used. Does the game run already? {e.Message}");
        return null;
    }
}

// As long as there is no field, every login leads to the shop.
static void StayInSchool()
{
    if (Main.BootSchoolScene == SchoolSceneState.None)
        Main.BootSchoolScene = SchoolSceneState.Shop;
}

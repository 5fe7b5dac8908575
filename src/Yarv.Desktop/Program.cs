using System;
using System.IO;
using System.Runtime.InteropServices;
using System.Threading;
using Engine;
using Yarv;
using Yarv.Servers;

if (args is ["--help"])
{
    Console.WriteLine(ProgramOptions.Usage);
    return 0;
}

ProgramOptions options;
try
{
    options = ProgramOptions.Parse(args) ?? throw new InvalidDataException(ProgramOptions.Usage);
}
catch (InvalidDataException e)
{
    return Refuse(e.Message);
}

Log.Written += (message, trace, kind) =>
{
    if (kind != LogKind.Info || options.Verbose)
        Tell($"{kind}: {message} {trace}");
};

using var ownFolder = Claim(options.DataFolder);
if (ownFolder is null)
    return 1;

var world = Path.Combine(AppContext.BaseDirectory, "world");
Files.Folder = Path.Combine(options.DataFolder, "game");
ShippedFiles.Folder = Path.Combine(world, "shipped");

// The window belongs to this thread, so nothing here is awaited.
var starting = options.Servers is not null ? null : System.Threading.Tasks.Task.Run(() => StartServers(new LocalServersOptions
{
    DataFolder = Path.Combine(options.DataFolder, "servers"),
    ContentFolder = world,
    OfferField = true,
    StartPlace = options.StartPlace,
    StartAfter = options.StartAfter,
    OnFault = options.Verbose ? static line => Tell($"Servers: {line}") : null,
    StartStatus = options is { StartPlace: null, StartAfter: 0 } ? 0 : LocalServersOptions.AfterLessons,
}));
if (options.Serve)
    return Serve(starting!);

// A terminal that closes says so several times, and the players must be saved meanwhile.
using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, static signal =>
{
    signal.Cancel = true;
    Device.Quit();
});

LocalServers? servers = null;
try
{
    using var window = new GameWindow("Yarv", options.WindowHeight);
    Device.Quitting += window.Close;
    Device.Store = new FreeStore();
    Sound.Open();
    LayerID.Setup();
    SortingLayerID.Setup();
    Resources.Open(File.ReadAllBytes(Path.Combine(world, "resources.bundle")));
    Resources.Load<SceneObject>("UI/PanelBoot");        // its pictures take a while, and so do the servers

    servers = starting?.GetAwaiter().GetResult();
    if (starting is not null && servers is null)
        return 1;
    (options.Servers ?? servers!.Address).Use();
    SceneManager.LoadRoot();
    if (options.Verbose && Console.IsInputRedirected)
        ButtonFinder.Start();
    window.Run();
    return 0;
}
catch (PlatformNotSupportedException e)
{
    return Refuse(e.Message);
}
finally
{
    Sound.Close();
    servers ??= starting?.GetAwaiter().GetResult();
    servers?.DisposeAsync().AsTask().Wait();
}

// Without a window nobody else hears the signals that end a program, and the players must be saved first.
static int Serve(System.Threading.Tasks.Task<LocalServers?> starting)
{
    using var end = new ManualResetEventSlim();
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
    using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, End);
    if (starting.GetAwaiter().GetResult() is not { } servers)
        return 1;
    servers.LogConnections();
    Console.WriteLine($"Games join with: --servers {servers.AddressFile}");
    end.Wait();
    servers.DisposeAsync().AsTask().Wait();
    return 0;

    void End(PosixSignalContext signal)
    {
        signal.Cancel = true;
        end.Set();
    }
}

// A line that nobody can take, as on a full disk or after its terminal has closed, is lost: the game goes on.
static void Tell(string line)
{
    try
    {
        Console.Error.WriteLine(line);
    }
    catch (IOException)
    {
    }
}

static int Refuse(string reason)
{
    Console.Error.WriteLine(reason);
    return 2;
}

// Null if their folder can't be used, which the player has been told then.
static async System.Threading.Tasks.Task<LocalServers?> StartServers(LocalServersOptions options)
{
    try
    {
        return await LocalServers.Start(options);
    }
    catch (Exception e) when (e is IOException or UnauthorizedAccessException)
    {
        TellUnusable(options.DataFolder, e);
        return null;
    }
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
        TellUnusable(folder, e);
        return null;
    }
}

static void TellUnusable(string folder, Exception e)
{
    const int onLinux = 11, onMac = 35, onWindows = unchecked((int)0x80070020);     // what the systems say of a file that somebody else holds
    Console.Error.WriteLine(e.HResult is onLinux or onMac or onWindows
        ? $"{folder} is in use. Does the game run already?"
        : $"{folder} can't be used. {e.Message}");
}

using System.Collections;
using System.IO;

namespace Yarv.Tests;

/// <summary>A game without screens, with files of its own and a player who answers dialogs.</summary>
public abstract class NetworkTest : EngineTest
{
    readonly string folder = Directory.CreateTempSubdirectory("game").FullName;
    readonly string filesBefore = Files.Folder;

    protected NetworkTest()
    {
        Files.Folder = folder;
        NetworkManager.UI = Player;
        NetworkManager.RebootTitle = () => Player.Seen.Add("title");
        NetworkManager.CreateObject();
        Communicator.SetToken(null);
    }

    internal TestPlayer Player { get; } = new();

    protected static Dravik.Http.Communicator Communicator => NetworkManager.I.Communicator;

    public override void Dispose()
    {
        base.Dispose();
        NetworkManager.UI = null;
        NetworkManager.RebootTitle = null;
        Files.Folder = filesBefore;
        Directory.Delete(folder, true);
    }

    /// <summary>Turns frames until the steps have ended.</summary>
    protected static void Wait(IEnumerator steps) => Wait(NetworkManager.I.Run(steps));

    protected static void Wait(IWaitable awaited) => Until(awaited);

    /// <summary>As a return to the title does.</summary>
    protected static void RestartGame()
    {
        World.Clear();
        NetworkManager.CreateObject();
    }
}

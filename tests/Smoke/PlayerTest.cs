using System;
using System.IO;

namespace Yarv.Tests;

/// <summary>One player, with a folder and a screen of his own.</summary>
public abstract class PlayerTest : IDisposable
{
    private protected string Data { get; } = Directory.CreateTempSubdirectory("player").FullName;

    private protected VirtualScreen Screen { get; } = new();

    public void Dispose()
    {
        Screen.Dispose();
        Directory.Delete(Data, true);
    }
}

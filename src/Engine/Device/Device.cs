using System;
using System.ComponentModel;
using System.Diagnostics;
using System.Net.NetworkInformation;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The machine that the game runs on, and the program as the machine knows it.</summary>
public static class Device
{
    const string IdKey = "DeviceId";

    static readonly AssemblyName Program = (Assembly.GetEntryAssembly() ?? typeof(Device).Assembly).GetName();

    /// <summary>Asked for by the game; whoever runs the frames ends them.</summary>
    public static event Action? Quitting;

    /// <summary>Such as 1.4.2.</summary>
    public static string VersionName { get; } = Program.Version!.ToString(3);

    public static string UserAgent { get; } = $"{Program.Name}/{VersionName} ({RuntimeInformation.RuntimeIdentifier})";

    /// <summary>Made at random on first use; it tells nothing about the machine.</summary>
    public static string Id
    {
        get
        {
            if (!Settings.Has(IdKey))
                Settings.Set(IdKey, Guid.NewGuid().ToString("N"));
            return Settings.Text(IdKey);
        }
    }

    /// <summary>The part of the stage that nothing covers, in its pixels.</summary>
    public static Rect SafeArea => new(0, 0, Screen.Width, Screen.Height);

    /// <summary>Where the player pays. Without a store nothing can be bought.</summary>
    public static IStore? Store { get; set; }

    internal static Action<string> Opener { get; set; } = OpenInSystem;

    /// <summary>False without any network. This machine itself can always be reached.</summary>
    public static bool CanReach(Uri address) => address.IsLoopback || NetworkInterface.GetIsNetworkAvailable();

    /// <summary>
    /// Shows a web page in the system's browser, or a new mail in its mail program. Any other address could start programs and is refused.
    /// </summary>
    public static void Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "https" or "http" or "mailto")
            Opener(uri.AbsoluteUri);
        else
            Log.Warning($"'{address}' is neither a web page nor a mail and is not opened.");
    }

    public static void Quit() => Quitting?.Invoke();

    static void OpenInSystem(string address)
    {
        try
        {
            Process.Start(new ProcessStartInfo(address) { UseShellExecute = true })?.Dispose();
        }
        catch (Win32Exception e)
        {
            Log.Warning($"The system has nothing to open '{address}' with: {e.Message}");
        }
    }
}

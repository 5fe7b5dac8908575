using System;
using System.ComponentModel;
using System.Diagnostics;
using System.IO;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Yarv.Tests;

/// <summary>
/// An X server without a display, just as large as the game's stage. Its picture lies in a file that anybody can read. Places are told in
/// pixels of a stage of 576 by 1024, whatever the screen has.
/// </summary>
sealed class VirtualScreen : IDisposable
{
    public const int Width = 576;
    public const int Height = 1024;

    const int ClientMessage = 33;

    /// <summary>The server ends with its standard input, and so whenever this process does.</summary>
    const string Guard = """
        Xvfb -displayfd 1 -screen 0 "$1" -fbdir "$2" -nolisten tcp +extension GLX 2>/dev/null &
        read -r _
        kill $!
        wait
        """;

    readonly string folder = Directory.CreateTempSubdirectory("screen").FullName;
    readonly Process server;
    readonly int shrink;

    /// <param name="shrink">The screen has the stage's size divided by that. Without a graphics card, drawing takes most of a game's time.</param>
    public VirtualScreen(int shrink = 2)
    {
        this.shrink = shrink;
        Require("Xvfb", "xvfb");
        Require("xdotool", "xdotool");
        server = Process.Start(new ProcessStartInfo("sh", ["-c", Guard, "sh", $"{Width / shrink}x{Height / shrink}x24", folder])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;
        Name = ":" + (server.StandardOutput.ReadLine() ?? throw new InvalidOperationException("Xvfb doesn't start."));
    }

    /// <summary>What programs find in DISPLAY.</summary>
    public string Name { get; }

    /// <summary>Of a window that fills the screen.</summary>
    public int WindowHeight => Height / shrink;

    public void Dispose()
    {
        server.StandardInput.Close();
        server.WaitForExit();
        server.Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>Moves the mouse, clicks, types or finds windows, as xdotool's manual says.</summary>
    public string Do(params string[] command)
    {
        using var tool = Process.Start(new ProcessStartInfo("xdotool", command)
        {
            Environment = { ["DISPLAY"] = Name },
            RedirectStandardOutput = true,
        })!;
        var answer = tool.StandardOutput.ReadToEnd();
        tool.WaitForExit();
        return tool.ExitCode == 0 ? answer : throw new InvalidOperationException($"xdotool can't {string.Join(' ', command)}.");
    }

    /// <summary>The command that moves the mouse there.</summary>
    public string[] MoveTo(int x, int y) => ["mousemove", $"{x / shrink}", $"{y / shrink}"];

    /// <summary>What the game has told in pixels of the screen.</summary>
    public int Enlarge(int pixels) => pixels * shrink;

    /// <summary>Asks a window to close, as the button in its frame does.</summary>
    public void CloseWindow(string title)
    {
        var window = nint.Parse(Do("search", "--name", $"^{title}$"));
        var display = XOpenDisplay(Name);
        nint[] message = new nint[24];
        (message[0], message[4], message[5], message[6]) = (ClientMessage, window, XInternAtom(display, "WM_PROTOCOLS", 0), 32);
        message[7] = XInternAtom(display, "WM_DELETE_WINDOW", 0);
        _ = XSendEvent(display, window, 0, 0, message);
        _ = XCloseDisplay(display);
    }

    /// <summary>The pixels around a place.</summary>
    public byte[] Look(int x, int y)
    {
        var reach = 12 / shrink;
        var (width, height) = (Width / shrink, Height / shrink);
        var (left, top) = (Math.Clamp(x / shrink - reach, 0, width - 2 * reach), Math.Clamp(y / shrink - reach, 0, height - 2 * reach));
        var pixels = Pixels();
        var seen = new byte[2 * reach * 2 * reach * 4];
        for (var row = 0; row < 2 * reach; row++)
            pixels.Slice(((top + row) * width + left) * 4, 2 * reach * 4).CopyTo(seen.AsSpan(row * 2 * reach * 4));
        return seen;
    }

    public void Save(string file)
    {
        using var picture = SKImage.FromPixelCopy(new SKImageInfo(Width / shrink, Height / shrink, SKColorType.Bgra8888, SKAlphaType.Opaque), Pixels());
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.Span);
    }

    static void Require(string program, string package)
    {
        try
        {
            using var found = Process.Start(new ProcessStartInfo(program, "-help") { RedirectStandardError = true, RedirectStandardOutput = true })!;
            found.Kill();
        }
        catch (Win32Exception)
        {
            Assert.Fail($"{program} is missing. ./test installs it, and so does: apt-get install {package}");
        }
    }

    [DllImport("libX11.so.6")]
    static extern nint XOpenDisplay(string name);

    [DllImport("libX11.so.6")]
    static extern int XCloseDisplay(nint display);

    [DllImport("libX11.so.6")]
    static extern nint XInternAtom(nint display, string name, int onlyIfExists);

    [DllImport("libX11.so.6")]
    static extern int XSendEvent(nint display, nint window, int propagate, nint mask, nint[] message);

    /// <summary>The file is an X window dump: a header, a table of colours and the rows.</summary>
    ReadOnlySpan<byte> Pixels()
    {
        var dump = File.ReadAllBytes(Path.Combine(folder, "Xvfb_screen0"));
        return dump.AsSpan(Field(0) + Field(19) * 12, Width / shrink * (Height / shrink) * 4);

        int Field(int index) => System.Buffers.Binary.BinaryPrimitives.ReadInt32BigEndian(dump.AsSpan(index * 4));
    }
}

using System;
using System.Globalization;
using System.IO;
using System.Text;
using System.Threading;

namespace Yarv.Servers;

/// <summary>One line for each call: when, who, what, how it ended and how long it took. What was said in it stays out.</summary>
sealed class ServerLog : IDisposable
{
    const long largest = 1 << 20;

    readonly Lock gate = new();
    readonly StreamWriter writer;

    public ServerLog(string path)
    {
        if (File.Exists(path) && new FileInfo(path).Length > largest)
            File.Move(path, path + ".old", overwrite: true);
        var file = new FileStream(path, FileMode.Append, FileAccess.Write, FileShare.ReadWrite);
        writer = new StreamWriter(file, Encoding.UTF8) { AutoFlush = true };
    }

    public void Call(int player, string path, string result, TimeSpan time) =>
        Write(string.Create(CultureInfo.InvariantCulture, $"{player} {path} {result} {time.TotalMilliseconds:0} ms"));

    public void Write(string line)
    {
        lock (gate)
            writer.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.UtcNow:yyyy-MM-dd HH:mm:ss} {line}"));
    }

    public void Dispose() => writer.Dispose();
}

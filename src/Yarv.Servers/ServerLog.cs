using System;
using System.IO;
using System.Threading;

namespace Yarv.Servers;

/// <summary>One line for each call: when, who, what, how it ended and how long it took. What was said in it stays out.</summary>
sealed class ServerLog(string path)
{
    const long Largest = 1 << 20;

    readonly Lock gate = new();

    public void Call(int player, string call, string result, TimeSpan time) =>
        Write($"{player} {call} {result} {time.TotalMilliseconds:0} ms");

    /// <summary>A line that the disk can't take is lost: that is no reason to refuse a call.</summary>
    public void Write(string line)
    {
        lock (gate)
            try
            {
                if (new FileInfo(path) is { Exists: true, Length: > Largest })
                    File.Move(path, path + ".old", overwrite: true);
                File.AppendAllText(path, $"{DateTime.UtcNow:yyyy-MM-dd HH:mm:ss} {line}{Environment.NewLine}");
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
            }
    }
}

using System;
using System.IO;
using System.Threading;

namespace Yarv.Servers;

/// <summary>One line for each call: when, who, what, how it ended and how long it took. What was said in it stays out.</summary>
sealed class ServerLog(string path, Action<string>? onFault)
{
    const long Largest = 1 << 20;

    readonly Lock gate = new();

    /// <param name="refusal">Null for a call that went well.</param>
    public void Call(int player, string call, string? refusal, TimeSpan time)
    {
        var line = $"{player} {call} {refusal ?? "ok"} {time.TotalMilliseconds:0} ms";
        if (refusal is null)
            Keep(line);
        else
            Write(line);
    }

    public void Write(string line)
    {
        Keep(line);
        onFault?.Invoke(line);
    }

    /// <summary>A line that the disk can't take is lost: that is no reason to refuse a call.</summary>
    void Keep(string line)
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

using System;
using Sunderbow.Tqx;

namespace Yarv.Servers;

/// <summary>Notes what happens to connections: who came and was refused, and who was thrown out.</summary>
sealed class LinkLog(ServerLog log) : ILogger
{
    public void Debug(string format, params object[] args)
    {
    }

    public void Info(string format, params object[] args) => Write(string.Format(format, args));

    public void Warning(string format, params object[] args) => Write("warning: " + string.Format(format, args));

    public void Error(string format, params object[] args) => Write("error: " + string.Format(format, args));

    public void Exception(Exception exception) => Write($"error: {exception}");

    void Write(string line) => log.Write("link " + line);
}

using System;
using Engine;
using Sunderbow.Tqx;

namespace Yarv.MMO;

/// <summary>Brings what the connections have to say into the game's log. A fault of theirs is an error and no more: the game deals with the loss.</summary>
sealed class LinkLog : ILogger
{
    public void Debug(string format, params object[] args) => Info(format, args);

    public void Info(string format, params object[] args) => Log.Info(string.Format(format, args));

    /// <summary>It warns of what the game decides itself, such as certificates of local servers.</summary>
    public void Warning(string format, params object[] args) => Info(format, args);

    public void Error(string format, params object[] args) => Log.Error(string.Format(format, args));

    public void Exception(Exception exception) => Log.Error($"Room link: {exception}");
}

/*
 * Forwards log calls to one sink shared by the whole process, and drops them while there is none.
 */
using System;

namespace Sunderbow.Tqx;

/// <summary>Where all connections log. Without a registered sink nothing is written.</summary>
public static class Logger
{
    static ILogger? logger;

    internal static bool IsRegistered => logger is not null;

    /// <summary>
    /// The last registration wins. TqxClient registers its console sink only if IsRegistered is
    /// false, so a sink set earlier stays.
    /// </summary>
    public static void Register(ILogger logger) => Logger.logger = logger;

    internal static void Debug(string format, params object[] args) => logger?.Debug(format, args);
    internal static void Info(string format, params object[] args) => logger?.Info(format, args);
    internal static void Warning(string format, params object[] args) => logger?.Warning(format, args);
    internal static void Error(string format, params object[] args) => logger?.Error(format, args);
    internal static void Exception(Exception exception) => logger?.Exception(exception);
}

using System;

namespace Sunderbow.Tqx;

/// <summary>Where all connections log. Without a registered sink nothing is written.</summary>
public static class Logger
{
    static ILogger? _logger;

    internal static bool IsRegistered => _logger is not null;

    public static void Register(ILogger logger) => _logger = logger;

    internal static void Debug(string format, params object[] args) => _logger?.Debug(format, args);
    internal static void Info(string format, params object[] args) => _logger?.Info(format, args);
    internal static void Warning(string format, params object[] args) => _logger?.Warning(format, args);
    internal static void Error(string format, params object[] args) => _logger?.Error(format, args);
    internal static void Exception(Exception exception) => _logger?.Exception(exception);
}

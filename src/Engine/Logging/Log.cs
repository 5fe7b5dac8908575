using System;

namespace Engine;

/// <summary>Everything the program has to say about itself. May be called from any thread.</summary>
public static class Log
{
    /// <summary>
    /// Gets message, stack trace with the exceptions within (empty below <see cref="LogKind.Exception"/>) and kind, on the thread that logs.
    /// </summary>
    public static event Action<string, string, LogKind>? Written;

    public static void Info(string message) => Written?.Invoke(message, "", LogKind.Info);

    public static void Warning(string message) => Written?.Invoke(message, "", LogKind.Warning);

    public static void Error(string message) => Written?.Invoke(message, "", LogKind.Error);

    public static void Exception(Exception exception, string where = "") =>
        Written?.Invoke(
            where.Length == 0 ? exception.Message : $"{where}: {exception.Message}",
            exception.ToString(),
            LogKind.Exception);
}

using System;
using System.Diagnostics;
using Engine;

namespace Dravik;

/// <summary>The game's way to the log. Warnings are for development builds only.</summary>
public static class Debug
{
    public static void Log(object? message) => Engine.Log.Info(Text(message));

    public static void Log(object? message, EngineObject context) => Engine.Log.Info($"{context}: {Text(message)}");

    [Conditional("DEBUG")]
    public static void LogWarning(object? message) => Engine.Log.Warning(Text(message));

    public static void LogError(object? message) => Engine.Log.Error(Text(message));

    public static void LogError(object? message, EngineObject context) => Engine.Log.Error($"{context}: {Text(message)}");

    /// <summary>Sends the player back to the title.</summary>
    public static void LogException(Exception exception) => Engine.Log.Exception(exception);

    static string Text(object? message) => message?.ToString() ?? "Null";
}

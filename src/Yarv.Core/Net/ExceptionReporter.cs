using Engine;
using Yarv;

namespace Sunderbow;

/// <summary>Turns every error that nobody has caught into a report, and sends the player back to the title.</summary>
public sealed class ExceptionReporter : Component
{
    protected override void OnEnabled()
    {
        CrashReporter.EnableReport();
        Log.Written += OnLogCallback;
    }

    protected override void OnDisabled() => Log.Written -= OnLogCallback;

    /// <summary>May run on any thread.</summary>
    static void OnLogCallback(string message, string stackTrace, LogKind kind)
    {
        if (kind != LogKind.Exception)
            return;
        CrashReporter.ReportException(message, stackTrace);
        World.Post(() => ErrorHandler.ApplicationError(ErrorId.APPLICATION_EXCEPTION));
    }
}

using System.Collections.Generic;
using Engine;
using Yarv;

namespace Sunderbow;

/// <summary>
/// Turns every error that nobody has caught into a report, and sends the player back to the title. Errors that come before the game has dialogs
/// are told on a screen of their own.
/// </summary>
public sealed class ExceptionReporter : Component
{
    /// <summary>Whoever reads so many won't read more.</summary>
    const int LimitCount = 5;

    [Stored] public SceneObject? ErrorBG;
    [Stored] public Label? ErrorText;

    /// <summary>Starts the game anew.</summary>
    [Stored] public UiEvent Reboot = new();

    readonly Queue<string> currentMessage = new(LimitCount);

    /// <summary>The player has read a message. After the last one the game starts anew.</summary>
    public void NextErrorMessage()
    {
        currentMessage.TryDequeue(out _);
        ShowErrorMessage();
        if (currentMessage.Count == 0)
            Reboot.Invoke();
    }

    protected override void OnEnabled()
    {
        CrashReporter.EnableReport();
        Log.Written += OnLogCallback;
    }

    protected override void OnDisabled() => Log.Written -= OnLogCallback;

    /// <summary>May run on any thread.</summary>
    void OnLogCallback(string message, string stackTrace, LogKind kind)
    {
        if (kind != LogKind.Exception)
            return;
        CrashReporter.ReportException(message, stackTrace);
        World.Post(() => Tell(message));
    }

    void Tell(string message)
    {
        if (NetworkManager.UI is not null || ErrorBG == null)
            ErrorHandler.ApplicationError(ErrorId.APPLICATION_EXCEPTION);
        else if (currentMessage.Count < LimitCount && !currentMessage.Contains(message))
        {
            currentMessage.Enqueue(message);
            ShowErrorMessage();
        }
    }

    void ShowErrorMessage()
    {
        ErrorBG!.Active = currentMessage.Count > 0;
        if (currentMessage.TryPeek(out var message))
            ErrorText!.Text = currentMessage.Count == 1 ? message : $"{message}\nmessage stack({currentMessage.Count - 1})";
    }
}

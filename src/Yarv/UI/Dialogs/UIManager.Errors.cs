using System;
using System.Globalization;
using Dravik;

namespace Yarv;

// What goes wrong with the rooms. There is one such dialog at a time; later errors say nothing new.
public sealed partial class UIManager
{
    DialogControl? cachedErrorDialog;
    object? openError;

    public bool IsOpenErrorDialog => openError is not null;

    /// <summary>How to leave all rooms; set by whoever enters them.</summary>
    public Action? DisconnectFromRooms { get; set; }

    /// <summary>Ends with the return to the title.</summary>
    public void OpenTqxErrorDialog(ErrorBase error) => OpenTqxErrorDialog(error.GetErrorMessageForDialog(), true);

    /// <param name="baseStr">Empty for a general message.</param>
    /// <param name="isReboot">Returns to the title after the answer.</param>
    /// <param name="args">Numbers for the places that the message has for them.</param>
    public void OpenTqxErrorDialog(string baseStr, bool isReboot, params object[] args)
    {
        if (baseStr == "")
            baseStr = TemporaryMessageData.GetFromMaster(TemporaryMessageKey.DEFAULT_ERROR_MESSAGE);
        var message = args.Length == 0 ? baseStr : string.Format(CultureInfo.InvariantCulture, baseStr, args);
        OpenErrorDialog(message, DialogType.Yes, isReboot ? Reboot : null);
    }

    /// <summary>The room has changed and has to be entered anew.</summary>
    public void OpenReloadDialog(Action? onClose) =>
        OpenErrorDialog(TemporaryMessageData.GetFromMaster(TemporaryMessageKey.RELOAD_DIALOG_TEXT), DialogType.Yes, onClose, isQueu: true);

    public void OpenConnectionTimeoutDialog(Action? onRetry, Action? onClose) => OpenErrorDialog(
        TemporaryMessageData.GetFromMaster(TemporaryMessageKey.TQX_TIMEOUT_TEXT), DialogType.YesNo, onRetry, () =>
        {
            DisconnectFromRooms?.Invoke();
            onClose?.Invoke();
        }, isQueu: true);

    /// <summary>Nothing can go on here. The answer leads to another scene.</summary>
    public void Fatalerror(string message, string sceneName) =>
        OpenDialog(message, DialogType.Yes, () => SceneManager.I.ChangeScene(sceneName));

    /// <summary>As <see cref="Fatalerror"/>, back to a step of the game's start.</summary>
    public void FatalerrorChangeScene(string message, BootSceneState state) => OpenDialog(
        message, DialogType.Yes, () => SceneManager.I.ChangeScene(SceneManager.SceneBoot, () => BootSceneManager.I.Next = state));

    /// <summary>Takes the dialog away without an answer, when the rooms it speaks of are left.</summary>
    public void CloseErrorDialog()
    {
        openError = null;
        if (cachedErrorDialog != null)
            cachedErrorDialog.CloseImmediate();
    }

    void OpenErrorDialog(string message, DialogType type, Action? onYes, Action? onNo = null, bool isQueu = false)
    {
        if (IsOpenErrorDialog)
            return;
        var error = openError = new object();
        cachedErrorDialog = OpenDialog(
            message, type, () => Answer(onYes), onNo is null ? null : () => Answer(onNo), onCompleteClose: End, isQueu: isQueu);

        void End(DialogControl closed)
        {
            Forget();
            if (ReferenceEquals(closed, cachedErrorDialog))
                cachedErrorDialog = null;
        }

        void Answer(Action? action)
        {
            Forget();
            action?.Invoke();
        }

        void Forget()
        {
            if (ReferenceEquals(openError, error))
                openError = null;
        }
    }

    void Reboot()
    {
        StopRoutines();
        EngineUtility.GCCollect();
        SceneManager.I.RebootTitle(true);
    }
}

using System;
using Dravik;

namespace Yarv;

/// <summary>What goes wrong with the rooms. There is one such dialog at a time; later errors say nothing new.</summary>
public static class ErrorDialogs
{
    extension(UIManager ui)
    {
        public bool IsOpenErrorDialog => ui.Part<Part>().Open is not null;

        /// <summary>How to leave all rooms; set by whoever enters them.</summary>
        public Action? DisconnectFromRooms
        {
            get => ui.Part<Part>().DisconnectFromRooms;
            set => ui.Part<Part>().DisconnectFromRooms = value;
        }

        /// <summary>Ends with the return to the title.</summary>
        public void OpenTqxErrorDialog(ErrorBase error) => ui.OpenTqxErrorDialog(error.GetErrorMessageForDialog(), true);

        /// <param name="baseStr">Empty for a general message.</param>
        /// <param name="isReboot">Returns to the title after the answer.</param>
        /// <param name="args">Numbers for the places that the message has for them.</param>
        public void OpenTqxErrorDialog(string baseStr, bool isReboot, params object[] args)
        {
            if (baseStr == "")
                baseStr = TemporaryMessageData.GetFromMaster(TemporaryMessageKey.DEFAULT_ERROR_MESSAGE);
            var message = args.Length == 0 ? baseStr : string.Format(baseStr, args);
            ui.Part<Part>().Ask(message, DialogType.Yes, isReboot ? () => Reboot(ui) : null);
        }

        /// <summary>The room has changed and has to be entered anew.</summary>
        public void OpenReloadDialog(Action? onClose) => ui.Part<Part>().Ask(
            TemporaryMessageData.GetFromMaster(TemporaryMessageKey.RELOAD_DIALOG_TEXT), DialogType.Yes, onClose, isQueued: true);

        public void OpenConnectionTimeoutDialog(Action? onRetry, Action? onClose) => ui.Part<Part>().Ask(
            TemporaryMessageData.GetFromMaster(TemporaryMessageKey.TQX_TIMEOUT_TEXT), DialogType.YesNo, onRetry, () =>
            {
                ui.DisconnectFromRooms?.Invoke();
                onClose?.Invoke();
            }, isQueued: true);

        /// <summary>Nothing can go on here. The answer leads to another scene.</summary>
        public void Fatalerror(string message, string sceneName) =>
            ui.OpenDialog(message, DialogType.Yes, () => SceneManager.I.ChangeScene(sceneName));

        /// <summary>As <see cref="Fatalerror"/>, back to a step of the game's start.</summary>
        public void FatalerrorChangeScene(string message, BootSceneState state) => ui.OpenDialog(
            message, DialogType.Yes, () => SceneManager.I.ChangeScene(SceneManager.SceneBoot, () => BootSceneManager.I.Next = state));

        /// <summary>Takes the dialog away without an answer, when the rooms it speaks of are left.</summary>
        public void CloseErrorDialog() => ui.Part<Part>().Close();

        public void OpenDialogCleanCache() =>
            ui.OpenDialog("ダウンロード済み\nキャッシュデータを全て削除しますか？", DialogType.YesNo, () => GlobalDataManager.I.CleanCache());
    }

    static void Reboot(UIManager ui)
    {
        ui.StopRoutines();
        EngineUtility.GCCollect();
        SceneManager.I.RebootTitle(true);
    }

    sealed class Part : UIPart
    {
        DialogControl? dialog;

        public object? Open { get; private set; }

        public Action? DisconnectFromRooms { get; set; }

        public void Close()
        {
            Open = null;
            if (dialog != null)
                dialog.CloseImmediate();
        }

        public void Ask(string message, DialogType type, Action? onYes, Action? onNo = null, bool isQueued = false)
        {
            if (Open is not null)
                return;
            var error = Open = new object();
            dialog = UI.OpenDialog(
                message, type, () => Answer(onYes), onNo is null ? null : () => Answer(onNo), onCompleteClose: End, isQueu: isQueued,
                isError: true);

            void End(DialogControl closed)
            {
                Forget();
                if (ReferenceEquals(closed, dialog))
                    dialog = null;
            }

            void Answer(Action? action)
            {
                Forget();
                action?.Invoke();
            }

            void Forget()
            {
                if (ReferenceEquals(Open, error))
                    Open = null;
            }
        }
    }
}

using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

// Questions and messages to the player.
public sealed partial class UIManager
{
    readonly AssetHolder<SceneObject> panelDialogTemplate = new();
    readonly List<DialogControl> dialogQueue = [];

    /// <summary>Would have shown at once if there hadn't been a web page. They don't wait for <see cref="DialogQueueLocker"/>.</summary>
    readonly List<DialogControl> dialogsBehindPage = [];

    readonly List<Action> earlyDialogs = [];
    PanelDialog? panelDialog;

    /// <summary>While it is locked, queued dialogs wait.</summary>
    public Locker DialogQueueLocker { get; } = new();

    static bool IsWebPageOpen => GlobalDataManager.IsValid && GlobalDataManager.I.WebPageOpen;

    /// <summary>From now on the player hears of failed loads and calls.</summary>
    public IEnumerator InitDialog()
    {
        AssetManager.RetryDialog = (message, onRetry, onCancel) => OpenDialog(message, DialogType.YesNo, onRetry, onCancel);
        NetworkManager.UI = new NetworkUI(this);
        yield return panelDialogTemplate.LoadUITemplate("PanelDialog");
        SetupDialogs(panelDialogTemplate.Asset!);
    }

    /// <summary>Asks the player something, or tells it. The answer's callback runs before the dialog closes.</summary>
    /// <param name="isQueu">Waits for its turn instead of showing at once. All dialogs wait for an open web page to close.</param>
    /// <param name="useJewel">How much of the bought currency the player needs; shown red if there is less.</param>
    /// <param name="isLockBackKey">The back key is no answer.</param>
    /// <param name="onClickInfoButton">Without it the button opens the news.</param>
    /// <returns>Null while the dialogs are being loaded. It shows then all the same.</returns>
    public DialogControl? OpenDialog(
        string message, DialogType type, Action? yesCallback = null, Action? noCallback = null,
        Action<DialogControl>? onCompleteOpen = null, Action<DialogControl>? onCompleteClose = null, string title = "",
        bool isQueu = false, int useJewel = 0, bool isLockBackKey = false, Action? onClickInfoButton = null, string infoButtonName = "")
    {
        if (panelDialog == null)
        {
            earlyDialogs.Add(() => OpenDialog(
                message, type, yesCallback, noCallback, onCompleteOpen, onCompleteClose, title, isQueu, useJewel, isLockBackKey,
                onClickInfoButton, infoButtonName));
            return null;
        }

        var dialog = panelDialog.TakeDialog();
        dialog.OnCompleteClose = () => _ = dialogQueue.Remove(dialog) || dialogsBehindPage.Remove(dialog);
        dialog.Init(
            title, message, type, yesCallback, noCallback, onCompleteOpen, onCompleteClose, useJewel, isLockBackKey, onClickInfoButton,
            infoButtonName);
        if (isQueu)
            dialogQueue.Add(dialog);
        else if (IsWebPageOpen)
            dialogsBehindPage.Add(dialog);
        else
            ShowDialog(dialog);
        return dialog;
    }

    public void OpenDialogCleanCache() =>
        OpenDialog("ダウンロード済み\nキャッシュデータを全て削除しますか？", DialogType.YesNo, () => GlobalDataManager.I.CleanCache());

    public void CloseAllDialogForReboot()
    {
        if (panelDialog != null)
            panelDialog.CloseAllImmediateForReboot();
    }

    internal void SetupDialogs(SceneObject template)
    {
        panelDialog = CreatePanelToSystem<PanelDialog>(template)!;
        foreach (var open in earlyDialogs)
            open();
        earlyDialogs.Clear();
    }

    /// <summary>Nobody could answer any more on the way back to the title.</summary>
    static void ShowDialog(DialogControl dialog)
    {
        if (!SceneManager.IsValid || !SceneManager.I.Reboot)
            dialog.Show();
    }

    /// <summary>One a frame, each above those that are open.</summary>
    void ShowQueuedDialog()
    {
        var queue = dialogsBehindPage.Count > 0 ? dialogsBehindPage : dialogQueue;
        if (queue.Count == 0 || IsWebPageOpen || queue == dialogQueue && DialogQueueLocker.IsLocked)
            return;
        var dialog = queue[0];
        queue.RemoveAt(0);
        ShowDialog(dialog);
    }

    void ReleaseDialogs()
    {
        AssetManager.RetryDialog = null;
        NetworkManager.UI = null;
        panelDialogTemplate.Release();
    }
}

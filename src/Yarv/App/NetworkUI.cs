/*
 * Passes what the network layer wants to show on to the shared UI: the loading display and the
 * error dialogs. An error may bring another action, which then gets an info button of its own and
 * is carried out by Do.
 */
using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Shows the player the calls to the servers.</summary>
sealed class NetworkUI : UIPart, INetworkUI
{
    public void OpenLoadUI() => UI.OpenLoadUI();

    /// <summary>
    /// The figure itself isn't passed on; the UI only learns that there was progress.
    /// </summary>
    public void ProgressLoadUI(float progress) => UI.OnApiProgress();

    public void CloseLoadUI() => UI.CloseLoadingUI();

    public void ErrorRetryDialog(string message, ErrorOtherAction? errorOtherAction, Action onRetry, Action onCancel)
    {
        // Adds the question whether to retry, so callers pass only the error text.
        message += "\nリトライしますか？";
        // A null action fails this pattern as well as one of type None, and the plain dialog
        // opens.
        if (errorOtherAction is { OtherActionType: not ErrorOtherActionType.None } other)
            UI.OpenDialog(
                message, DialogType.YesNoWithTwitter, onRetry, onCancel, onClickInfoButton: () => Do(other), infoButtonName: other.Name,
                isError: true);
        else
            UI.OpenDialog(message, DialogType.YesNo, onRetry, onCancel, isError: true);
    }

    public void ErrorOkDialog(string message, ErrorOtherAction? errorOtherAction, Action onOk)
    {
        if (errorOtherAction is { OtherActionType: not ErrorOtherActionType.None } other)
            UI.OpenDialog(
                message, DialogType.YesWithTwitter, onOk, onClickInfoButton: () => Do(other), infoButtonName: other.Name, isError: true);
        else
            UI.OpenDialog(message, DialogType.Yes, onOk, isError: true);
    }

    public void OpenDialog(string message, Action onYes, Action? onNo = null) =>
        UI.OpenDialog(message, onNo is null ? DialogType.Yes : DialogType.YesNo, onYes, onNo, isError: true);

    protected internal override void Release() => NetworkManager.UI = null;

    /// <summary>
    /// MailTo opens a mail; whatever other type comes here is taken as a web address.
    /// </summary>
    static void Do(ErrorOtherAction action)
    {
        if (action.OtherActionType == ErrorOtherActionType.MailTo)
            UrlUtils.OpneMail(action.Address, action.Subject, action.Body);
        else
            UrlUtils.DoUrlAction("browser:" + action.Url);
    }
}

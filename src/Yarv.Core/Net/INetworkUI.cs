using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the player sees of the calls to the servers. Each dialog calls one of its answers.</summary>
public interface INetworkUI
{
    /// <summary>One more call keeps the loading indicator open, until <see cref="CloseLoadUI"/>.</summary>
    void OpenLoadUI();

    /// <param name="progress">Share of the answer that has come, from 0 to 1.</param>
    void ProgressLoadUI(float progress);

    void CloseLoadUI();

    /// <param name="errorOtherAction">What a further button offers, if there is one.</param>
    void ErrorRetryDialog(string message, ErrorOtherAction? errorOtherAction, Action onRetry, Action onCancel);

    /// <inheritdoc cref="ErrorRetryDialog"/>
    void ErrorOkDialog(string message, ErrorOtherAction? errorOtherAction, Action onOk);

    /// <param name="onNo">Without it the dialog has one button.</param>
    void OpenDialog(string message, Action onYes, Action? onNo = null);
}

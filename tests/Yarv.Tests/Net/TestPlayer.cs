using System;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>Writes down what is shown and answers every dialog at once, as told.</summary>
sealed class TestPlayer : INetworkUI
{
    public List<string> Seen { get; } = [];

    /// <summary>Answers still to be given; then it is always no.</summary>
    public Queue<bool> Answers { get; } = new();

    public void OpenLoadUI() => Seen.Add("loading");

    public void ProgressLoadUI(float progress) { }

    public void CloseLoadUI() => Seen.Add("loaded");

    public void ErrorRetryDialog(string message, ErrorOtherAction? errorOtherAction, Action onRetry, Action onCancel) =>
        Answer($"retry? {message}{errorOtherAction?.Name}", onRetry, onCancel);

    public void ErrorOkDialog(string message, ErrorOtherAction? errorOtherAction, Action onOk) =>
        Answer($"ok: {message}{errorOtherAction?.Name}", onOk, onOk);

    public void OpenDialog(string message, Action onYes, Action? onNo = null) =>
        Answer(message.Split('\n')[0], onYes, onNo ?? onYes);

    /// <summary>Clicks twice, as players do.</summary>
    void Answer(string dialog, Action onYes, Action onNo)
    {
        Seen.Add(dialog);
        var answer = Answers.TryDequeue(out var yes) && yes ? onYes : onNo;
        answer();
        answer();
    }
}

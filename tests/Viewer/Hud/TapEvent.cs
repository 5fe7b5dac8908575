using System;
using Yarv;

namespace Viewer;

/// <summary>A talk that the player can leave.</summary>
sealed class TapEvent : ISkippableEvent
{
    public event Action? OnClickAction;

    public required Action OnSkipped { get; init; }

    public void Tap() => OnClickAction?.Invoke();

    public void OnClickSkipButton() => OnSkipped();
}

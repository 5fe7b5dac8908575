using System;
using Engine;

namespace Yarv;

/// <summary>Stories and talks that the player can end. Whoever plays them puts itself into <see cref="Current"/>.</summary>
public interface ISkippableEvent
{
    static ISkippableEvent() => World.OnReload(static () => Current = null);

    static ISkippableEvent? Current { get; set; }

    /// <summary>The player has tapped while an event played.</summary>
    event Action? OnClickAction;

    void OnClickSkipButton();
}

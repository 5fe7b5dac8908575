/*
 * Plays the level-up logo on an open HUD, which gets onEnd; without one, onEnd is called at once
 * so that the event doesn't hang.
 */
using System;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>A talent has grown.</summary>
public sealed class PlayAbilityGetEffect : EventCall
{
    protected override bool CanBeSkipped => false;

    protected override void Begin(Action onEnd)
    {
        if (LocalPlayer.Hud() is { IsOpened: true } hud)
            hud.PlayAblityLevelUpLogo(onEnd);
        else
            onEnd();
    }
}

using System;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

// The sheet by which stories darken the view.
public sealed partial class UIManager
{
    readonly AssetHolder<SceneObject> panelFadeTemplate = new();
    readonly Queue<Action> waitingFades = new();
    PanelFade? panelFade;

    /// <summary>The layer with what people say. Texts stay above the sheet.</summary>
    public PanelBase? MessageBalloons { get; set; }

    /// <param name="duration">In seconds; with 0 the colour changes at once.</param>
    /// <param name="onOpen">Runs at the end of the fade.</param>
    public void StartFade(TransitionType type, Color color, double duration, Action? onOpen = null)
    {
        if (panelFade != null)
        {
            panelFade.Fade(type, color, duration, onOpen);
            return;
        }

        // Each one completes the one before, so that all are told and the last one is seen.
        waitingFades.Enqueue(() =>
        {
            if (panelFade != null)
                panelFade.Fade(type, color, duration, onOpen);
            else
                onOpen?.Invoke();
        });
        if (waitingFades.Count == 1)
            panelFadeTemplate.LoadUITemplate("PanelFade", template => panelFade = CreatePanelToMain<PanelFade>(template)).OnComplete(() =>
            {
                while (waitingFades.TryDequeue(out var fade))
                    fade();
            });
    }
}

using System;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The sheet by which stories darken the view.</summary>
public static class StoryFade
{
    extension(UIManager ui)
    {
        /// <param name="duration">In seconds; with 0 the colour changes at once.</param>
        /// <param name="onOpen">Runs at the end of the fade.</param>
        public void StartFade(TransitionType type, Color color, double duration, Action? onOpen = null) =>
            ui.Part<Part>().Start(type, color, duration, onOpen);
    }

    sealed class Part : UIPart
    {
        readonly AssetHolder<SceneObject> template = new();
        readonly Queue<Action> waiting = new();
        PanelFade? panel;

        public void Start(TransitionType type, Color color, double duration, Action? onOpen)
        {
            if (panel != null)
            {
                panel.Fade(type, color, duration, onOpen);
                return;
            }

            // Each one completes the one before, so that all are told and the last one is seen.
            waiting.Enqueue(() =>
            {
                if (panel != null)
                    panel.Fade(type, color, duration, onOpen);
                else
                    onOpen?.Invoke();
            });
            if (waiting.Count == 1)
                template.LoadUITemplate("PanelFade", loaded => panel = UI.CreatePanelToMain<PanelFade>(loaded)).OnComplete(() =>
                {
                    while (waiting.TryDequeue(out var fade))
                        fade();
                });
        }

        protected internal override void Release() => template.Release();
    }
}

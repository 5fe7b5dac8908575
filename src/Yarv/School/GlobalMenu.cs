/*
 * Builds the menu's panel from a loaded template and keeps both in a part of the UIManager, so
 * that the screens reach the same panel through it.
 */
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The menu of places, which all screens of the school share.</summary>
public static class GlobalMenu
{
    extension(UIManager ui)
    {
        /// <summary>Null until <see cref="InitGlobalMenu"/> has run.</summary>
        public PanelGlobalMenu? PanelGlobalMenu => ui.Part<Part>().Panel;

        public IEnumerator InitGlobalMenu()
        {
            var template = ui.Part<Part>().Template;
            yield return template.LoadUITemplate("PanelGlobalMenu");
            ui.SetupGlobalMenu(template.Asset!);
        }

        // Needs a loaded template. The panel is closed before it is stored, so whoever finds it
        // there opens it first.
        internal void SetupGlobalMenu(SceneObject template)
        {
            var panel = ui.CreatePanelToMain<PanelGlobalMenu>(template)!;
            panel.CloseImmediate();
            ui.Part<Part>().Panel = panel;
        }
    }

    sealed class Part : UIPart
    {
        public AssetHolder<SceneObject> Template { get; } = new();

        public PanelGlobalMenu? Panel { get; set; }

        protected internal override void Release() => Template.Release();
    }
}

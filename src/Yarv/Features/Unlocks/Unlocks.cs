using System;
using System.Collections;
using System.Collections.Generic;

namespace Yarv;

/// <summary>New characters and recipes, presented one after the other.</summary>
public static class Unlocks
{
    extension(UIManager ui)
    {
        /// <param name="onEndSetup">Runs when the presentation is ready, or has turned out to be empty or not to be had.</param>
        /// <param name="onClose">Runs at the end, also if nothing could be shown.</param>
        public void OpenPanelUnlockCharacter(IReadOnlyList<int> ids, Action? onEndSetup = null, Action? onClose = null) =>
            Open(ui, panel => panel.SetupCharacter(ids), onEndSetup, onClose);

        /// <param name="onEndSetup">Runs when the presentation is ready, or has turned out to be empty or not to be had.</param>
        /// <param name="onClose">Runs at the end, also if nothing could be shown.</param>
        public void OpenPanelUnlockRecipe(IReadOnlyList<int> ids, Action? onEndSetup = null, Action? onClose = null) =>
            Open(ui, panel => panel.SetupRecipe(ids), onEndSetup, onClose);
    }

    static void Open(UIManager ui, Func<PanelUnlockCharacter, IEnumerator> setUp, Action? onEndSetup, Action? onClose)
    {
        ui.PreparePanel<PanelUnlockCharacter>(SetUp).OnEnded(() =>
        {
            EndSetup();
            onClose?.Invoke();
        });

        IEnumerator SetUp(PanelUnlockCharacter panel)
        {
            yield return setUp(panel);
            EndSetup();
        }

        void EndSetup()
        {
            var tell = onEndSetup;
            onEndSetup = null;
            tell?.Invoke();
        }
    }
}

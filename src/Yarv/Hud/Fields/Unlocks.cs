using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;

namespace Yarv;

/// <summary>New characters and recipes, presented one after the other.</summary>
public static class Unlocks
{
    extension(UIManager ui)
    {
        /// <param name="onEndSetup">Runs when the presentation is ready, or has turned out to be empty or not to be had.</param>
        /// <param name="onClose">Runs at the end, also if nothing could be shown.</param>
        public void OpenPanelUnlockCharacter(IReadOnlyList<int> ids, Action? onEndSetup = null, Action? onClose = null) =>
            Open(ui, (panel, onComplete) => panel.SetupCharacter(ids, onComplete), onEndSetup, onClose);

        /// <param name="onEndSetup">Runs when the presentation is ready, or has turned out to be empty or not to be had.</param>
        /// <param name="onClose">Runs at the end, also if nothing could be shown.</param>
        public void OpenPanelUnlockRecipe(IReadOnlyList<int> ids, Action? onEndSetup = null, Action? onClose = null) =>
            Open(ui, (panel, onComplete) => panel.SetupRecipe(ids, onComplete), onEndSetup, onClose);
    }

    static void Open(UIManager ui, Action<IUnlockPanel, Action<bool>> setUp, Action? onEndSetup, Action? onClose)
    {
        ui.PreparePanel<PanelBase>("PanelUnlockCharacter", panel => SetUp(ui, panel, setUp, EndSetup)).OnEnded(() =>
        {
            EndSetup();
            onClose?.Invoke();
        });

        void EndSetup()
        {
            var tell = onEndSetup;
            onEndSetup = null;
            tell?.Invoke();
        }
    }

    static IEnumerator SetUp(UIManager ui, PanelBase panel, Action<IUnlockPanel, Action<bool>> setUp, Action onEndSetup)
    {
        var hasAny = false;
        yield return new WaitForCallback(done => setUp((IUnlockPanel)panel, success =>
        {
            hasAny = success;
            done();
        }));
        onEndSetup();
        if (!hasAny)
            ui.DestroyPanel(panel);
    }
}

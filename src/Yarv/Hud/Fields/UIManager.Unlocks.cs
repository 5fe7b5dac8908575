using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;

namespace Yarv;

// New characters and recipes, presented one after the other.
public sealed partial class UIManager
{
    /// <param name="onEndSetup">Runs when the presentation is ready, or has turned out to be empty or not to be had.</param>
    /// <param name="onClose">Runs at the end, also if nothing could be shown.</param>
    public void OpenPanelUnlockCharacter(IReadOnlyList<int> ids, Action? onEndSetup = null, Action? onClose = null) =>
        OpenUnlocks((panel, onComplete) => panel.SetupCharacter(ids, onComplete), onEndSetup, onClose);

    /// <inheritdoc cref="OpenPanelUnlockCharacter"/>
    public void OpenPanelUnlockRecipe(IReadOnlyList<int> ids, Action? onEndSetup = null, Action? onClose = null) =>
        OpenUnlocks((panel, onComplete) => panel.SetupRecipe(ids, onComplete), onEndSetup, onClose);

    void OpenUnlocks(Action<IUnlockPanel, Action<bool>> setUp, Action? onEndSetup, Action? onClose)
    {
        PreparePanel<PanelBase>("PanelUnlockCharacter", panel => SetUpUnlocks(panel, setUp, EndSetup)).OnEnded(() =>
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

    IEnumerator SetUpUnlocks(PanelBase panel, Action<IUnlockPanel, Action<bool>> setUp, Action onEndSetup)
    {
        var hasAny = false;
        yield return new WaitForCallback(done => setUp((IUnlockPanel)panel, success =>
        {
            hasAny = success;
            done();
        }));
        onEndSetup();
        if (!hasAny)
            DestroyPanel(panel);
    }
}

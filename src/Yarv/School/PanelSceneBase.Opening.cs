using System;
using System.Collections;

namespace Yarv;

// How a screen comes and goes.
public abstract partial class PanelSceneBase
{
    /// <summary>Opens a screen of the school, unless another one is there.</summary>
    /// <param name="onBeginSetup">Gets the screen before it prepares itself.</param>
    /// <param name="onClose">Runs when it begins to close.</param>
    protected static void OpenPanel<T>(Action<T>? onBeginSetup = null, Action? onOpen = null, Action? onClose = null)
        where T : PanelSceneBase
    {
        if (IsOpen || !ReferenceEquals(Instance, null))
            return;
        if (ResourceVersion.I.ShowForceReloginDialogIfUpdateAvailable())
        {
            FadeOut();
            return;
        }

        if (restoreBgmName == "")
            restoreBgmName = SoundManager.I.GetRequestingBGMName(0);
        IsOpen = true;
        FadeOut();
        var hasOpened = false;
        UIManager.I
            .PreparePanel<T>(screen =>
            {
                onBeginSetup?.Invoke(screen);
                return screen.Prepare(
                    () =>
                    {
                        hasOpened = true;
                        onOpen?.Invoke();
                    },
                    onClose);
            })
            .Hold(InputManager.I.Lock(typeof(T)))
            .OnEnded(() =>
            {
                if (!hasOpened && UIManager.IsValid)
                    GiveUp();
            });
    }

    /// <summary>Prepares the screen behind the fade. It opens when <paramref name="onComplete"/> is called.</summary>
    protected virtual void SetupProcess(Action onComplete) => onComplete();

    /// <summary>The screen couldn't be had: the player is back where it was asked for.</summary>
    protected static void GiveUp()
    {
        IsOpen = false;
        if (IBattleScene.Running is not null)
            RevertBattleSceneMenu();
        if (restoreBgmName != "")
            RestoreMusic();
        ScreenTransitionManager.I.Uncover(FadeInTime);
    }

    IEnumerator Prepare(Action onOpen, Action? onClose)
    {
        Instance = this;
        OnBeginClose = onClose;
        OnCompleteClose = RestoreGlobalMenu;
        OnCompleteOpen = () =>
        {
            onOpen();
            if (IsOpen)
                SetupGlobalMenu();
            else
                CloseImmediate();
            ScreenTransitionManager.I.Uncover(FadeInTime);
        };

        var isReady = false;
        SetupProcess(() => isReady = true);
        while (!isReady && this != null && !IsClosed)
            yield return null;
        if (isReady && EventManager.IsValid)
            yield return EventManager.I.ExplainPlace(SceneState);
    }
}

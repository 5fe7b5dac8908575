using System;
using System.Collections;
using Engine;

namespace Yarv;

/// <summary>
/// A full screen of the school, such as the shop. Only one is open at a time; it comes and goes behind a fade, in the school as well as over
/// the field.
/// </summary>
public abstract partial class PanelSceneBase : PanelBase
{
    const float FadeOutTime = 0.25f;
    const float FadeInTime = 0.3f;

    /// <summary>Music that played before the first of these screens opened.</summary>
    static string restoreBgmName = "";

    static PanelSceneBase() => World.OnReload(static () => (IsOpen, Instance, restoreBgmName) = (false, null, ""));

    bool isSceneChanging;
    DialogControl? returnToFieldDialog;

    /// <summary>One is open or about to open.</summary>
    public static bool IsOpen { get; private set; }

    /// <summary>Stays until the screen's last hook has run, so that no other one comes before.</summary>
    protected static PanelSceneBase? Instance { get; private set; }

    /// <summary>The place that the screen stands for.</summary>
    protected virtual SchoolSceneState SceneState => SchoolSceneState.None;

    protected virtual bool IsShowGlobalMenu => true;

    /// <summary>Another place has been chosen, and the screen is about to go.</summary>
    protected bool IsLeaving => isSceneChanging;

    static bool HasWayToField => IBattleScene.Running is not null || !SchoolSceneManager.IsLocked(SchoolSceneState.Schoolyard);

    /// <summary>Closes the open screen, because something more important begins. An explanation that plays is left to its end.</summary>
    public static void ClosePanel()
    {
        if (Instance == null || Instance.isExplaining)
            return;
        Instance.Close();
        restoreBgmName = "";
        RevertBattleSceneMenu();
        IsOpen = false;
    }

    /// <summary>Gives the field its HUD back.</summary>
    public static void RevertBattleSceneMenu()
    {
        if (IBattleScene.Running is not { } field)
            return;
        OpenHud(field);
        if (UIManager.I.PanelGlobalMenu != null)
            UIManager.I.PanelGlobalMenu!.CloseImmediate();
    }

    /// <summary>Takes the menu at the bottom for this screen, also after one of its windows has had it.</summary>
    public void SetupGlobalMenu()
    {
        if (!IsShowGlobalMenu || UIManager.I.PanelGlobalMenu.Alive() is not { } menu)
            return;
        menu.OnClickMove = OnClickMove;
        menu.ActivePlace(SceneState);
        menu.OpenImmediate();
    }

    public void RestoreGlobalMenu()
    {
        if (IsShowGlobalMenu && UIManager.IsValid && UIManager.I.PanelGlobalMenu != null)
            UIManager.I.PanelGlobalMenu!.OnClickMove = SchoolSceneManager.IsValid ? SchoolSceneManager.I.OnClickMove
                : IBattleScene.Running is { } field ? state => field.OnClickMove(state)
                : null;
    }

    /// <summary>Leaves the screen for another place of the school.</summary>
    public void OnClickMove(SchoolSceneState state)
    {
        if (isSceneChanging || InputLocker.IsLocked || state == SceneState)
            return;
        isSceneChanging = true;
        FadeOut(() => UIManager.I.Run(ChangeScene(state)));
    }

    /// <summary>Asks whether to go back to the field. Screens pass the key on when their own windows don't need it.</summary>
    public override void OnPressBackKey()
    {
        if (!IsOpened || isSceneChanging || returnToFieldDialog != null || !HasWayToField)
            return;
        returnToFieldDialog = UIManager.I.OpenDialog(
            "フィールドに戻りますか？", DialogType.YesCancel, () => OnClickMove(SchoolSceneState.Schoolyard),
            onCompleteClose: _ => returnToFieldDialog = null);
    }

    /// <summary>What a screen does before a move closes it.</summary>
    protected virtual IEnumerator OnChangeScene(SchoolSceneState state)
    {
        yield break;
    }

    protected override void OnStartOpen()
    {
        if (IBattleScene.Running is { Panel: { } hud })
            hud.CloseImmediate();
    }

    protected override void OnCompleteCloseTween()
    {
        DestroyCharacter();
        if (IBattleScene.Running is { } field)
            OpenHud(field);
    }

    protected override void OnDestroyed()
    {
        if (returnToFieldDialog != null)
            returnToFieldDialog.Close();
        if (ReferenceEquals(Instance, this))
            (IsOpen, Instance) = (false, null);
        base.OnDestroyed();
    }

    static void OpenHud(IBattleScene field)
    {
        if (!CommonEventAction.IsPlayingStory && field.Panel != null)
            field.Panel.Open();
    }

    static void OpenPanelScene(SchoolSceneState state)
    {
        if (state == SchoolSceneState.CoopDungeon)
            PanelDungeonList.OpenDungeonListPanel();
    }

    static void FadeOut(Action? onComplete = null) =>
        ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, FadeOutTime, onComplete, isLoad: true, useTips: false);

    static void RestoreMusic()
    {
        SoundManager.I.RequestBGM(restoreBgmName, 0.1f, 0.1f);
        restoreBgmName = "";
    }

    /// <summary>Runs on the panel manager, since the screen goes in the middle of it.</summary>
    IEnumerator ChangeScene(SchoolSceneState state)
    {
        yield return OnChangeScene(state);
        CloseImmediate();
        while (ReferenceEquals(Instance, this))
            yield return null;

        if (IBattleScene.Running is not null && state == SchoolSceneState.CoopDungeon)
            OpenPanelScene(state);
        else
            Leave(state);
        isSceneChanging = false;
    }

    static void Leave(SchoolSceneState state)
    {
        if (IBattleScene.Running is { } field)
        {
            if (state != SchoolSceneState.Schoolyard)
            {
                restoreBgmName = "";
                field.OnClickMove(state, force: true);
                return;
            }

            RevertBattleSceneMenu();
        }
        else
        {
            SchoolSceneManager.I.OnClickMove(state);
            if (UIManager.I.PanelGlobalMenu != null)
                UIManager.I.PanelGlobalMenu!.ActivePlace(state);
            if (!SchoolSceneManager.I.IsChangePossible)
            {
                restoreBgmName = "";
                return;
            }
        }

        RestoreMusic();
        ScreenTransitionManager.I.Uncover(FadeInTime);
    }
}

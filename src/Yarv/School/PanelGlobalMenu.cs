using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The ways to the school's places, at the bottom of its screens. The screen that is open decides what a click does.</summary>
public sealed class PanelGlobalMenu : PanelBase
{
    const double SlideTime = 0.5;

    [Stored] public RectTransform BottomRoot;

    /// <summary>The strip under the buttons.</summary>
    [Stored] public RectTransform BottomBackGroundRoot;

    [Stored] public SchoolSceneChangeButton[] Buttons = [];

    /// <summary>Where both stand while the menu is closed.</summary>
    [Stored] public float ClosePosY = -200;

    bool isChanging;

    /// <summary>Leads the player to another place. Without it the buttons do nothing.</summary>
    public Action<SchoolSceneState>? OnClickMove { get; set; }

    /// <summary>The place that was chosen last, also by others than this menu.</summary>
    public SchoolSceneState SelectSchoolScene { private get; set; } = SchoolSceneState.None;

    /// <summary>Makes any button grey and dead as long as the player may not go to that place.</summary>
    public static void LockButton(YarvButton button, SchoolSceneState state) => Lock(button, SchoolSceneManager.IsLocked(state));

    public bool IsSelectSchoolScene(SchoolSceneState state) => state == SelectSchoolScene;

    /// <summary>Marks where the player is.</summary>
    public void ActivePlace(SchoolSceneState state)
    {
        foreach (var button in Buttons)
            button.SyncCurrentScene(state);
    }

    /// <summary>Hides the menu for a while without closing it.</summary>
    public void BottomMenuActive(bool active) => BottomRoot.Object.Active = BottomBackGroundRoot.Object.Active = active;

    public void OnClickMoveSchoolyard() => OnClickState(SchoolSceneState.Schoolyard);

    public void OnClickPartyEdit() => OnClickState(SchoolSceneState.PartyEdit);

    public void OnClickShop() => OnClickState(SchoolSceneState.Shop);

    public void OnClickCraft() => OnClickState(SchoolSceneState.Craft);

    public void OnClickMulti() => OnClickState(SchoolSceneState.CoopDungeon);

    public void OnClickGacha() => OnClickState(SchoolSceneState.Gacha);

    public void OnClickBossRush() => OnClickState(SchoolSceneState.BossRush);

    public void OnClickBuyAccountingItem()
    {
        if (!InputLocker.IsLocked)
            PanelBuyAccountingItem.OpenPanel().Hold(InputLocker.Hold(this));
    }

    public void OnClickState(SchoolSceneState state)
    {
        if (InputLocker.IsLocked || OnClickMove is not { } move)
            return;
        SelectSchoolScene = state;
        move(state);
    }

    /// <summary>Goes to a place of the school without asking the screen that is open.</summary>
    public void StateChange<T>() where T : SchoolSceneManagerStateBase, new()
    {
        if (isChanging || SchoolSceneManager.I.CurrentState is T)
            return;
        isChanging = true;
        ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, 1, () =>
        {
            isChanging = false;
            SchoolSceneManager.I.ChangeState<T>();
        });
    }

    public override bool CheckBackKeyReact() => false;

    internal static void Lock(YarvButton button, bool locked)
    {
        if (button.Get<OffPaper>() != null)
        {
            button.SetEnable(!locked);
            return;
        }

        List<Image> images = [];
        button.GetAll(Scope.Children, images, activeOnly: true);
        foreach (var image in images)
            image.Colour = locked ? new Color(0.5f, 0.5f, 0.5f) : Color.White;
        button.Enabled = !locked;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var button in Buttons)
            button.SetActiveCurrentSceneEffect(false);
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        InputLocker.Lock();
        Place(ClosePosY);
        foreach (var button in Buttons)
            button.SyncEnabled();
    }

    protected override Tween CreateOpenTween() => SlideTo(0);

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        InputLocker.Unlock();
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        InputLocker.Lock();
        Place(0);
    }

    protected override Tween CreateCloseTween() => SlideTo(ClosePosY);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        InputLocker.Unlock();
        Object.Active = false;
    }

    void Place(float y) => BottomRoot.AnchoredPosition = BottomBackGroundRoot.AnchoredPosition = new Vector2(0, y);

    Tween SlideTo(float y) => new TweenSequence()
        .Append(BottomRoot.AnchorTo(Axis.Y, y, SlideTime).Ease(Ease.OutQuad))
        .Join(BottomBackGroundRoot.AnchorTo(Axis.Y, y, SlideTime).Ease(Ease.OutQuad));
}

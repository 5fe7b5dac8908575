using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// The buttons, but for the phone's.
public sealed partial class PanelBattle
{
    const double FoldTime = 0.25;

    /// <summary>As high as all taxis together.</summary>
    [Stored] public RectTransform TaxiButtonContentSize;

    bool isOpenTaxiList;
    Tween? taxiFold;

    /// <summary>Unfolds the list of taxis, or folds it up.</summary>
    public void OnClickTaxiListButton()
    {
        if (taxiFold is { Playing: true })
            return;
        isOpenTaxiList = !isOpenTaxiList;
        taxiFold = TaxiScrollRoot.SizeTo(Axis.Y, isOpenTaxiList ? TaxiButtonContentSize.Size.Y : 0, FoldTime);
    }

    /// <summary>Where one can travel to dungeons.</summary>
    public void OnClickSundayTaxiButton() => OpenPanel(LightingEventSignageObject.Type.Dungeon);

    /// <summary>Where one can travel to events.</summary>
    public void OnClickEventTaxiButton() => OpenPanel(LightingEventSignageObject.Type.Field);

    public void OnClickRushButton()
    {
        if (!InputManager.I.IsLocked && BattleSceneManager.I.TryStandStill())
            BattleSceneManager.I.OnClickMove(SchoolSceneState.BossRush);
    }

    public void OnClickRetireButton()
    {
        if (BattleSceneManager.I.IsPlaying)
            UIManager.I.Run(PanelRetireDialog.OpenDialog(isRush: PointView != null));
    }

    /// <summary>What belongs to a dungeon gives way to a story.</summary>
    public void CloseDungeonMenu()
    {
        PanelRetireDialog.CloseDialog();
        PanelDungeonDropDialog.CloseDialog();
    }

    /// <summary>What the player has won in this dungeon.</summary>
    public void OnClickInventoryButton()
    {
        if (BattleSceneManager.I.IsPlaying)
            PanelDungeonDropDialog.OpenDialog();
    }

    public void OnClickChat()
    {
        if (IsMenuReady && UIManager.I.PanelChat != null)
            UIManager.I.PanelChat!.Open();
    }

    public void OnClickFood()
    {
        if (IsMenuReady)
            UIManager.I.OpenFoodPanel();
    }

    /// <summary>The page of an event in the news.</summary>
    public void OnClickEventBannerButton(int eventId)
    {
        if (!IsMenuReady || !MasterDataManager.I.MasterWebviewUrls.TryGetValue(WebviewType.Event, out var page))
            return;
        var (world, buttons) = (InputManager.I.Lock(this), InputLocker.Hold(this));
        UIManager.I.CreateWebPage(page.Url + eventId, true, WebviewType.Event, () =>
        {
            world.Unlock();
            buttons.Unlock();
        });
    }

    void OpenPanel(LightingEventSignageObject.Type type)
    {
        if (!InputManager.I.IsLocked && IsOpenablePanel(showMessage: true))
            BattleSceneManager.I.RunOnStage(LightingEventSignageObject.OpenBoard(type));
    }

    bool IsMenuReady => IsOpened || !IsFooterMoveing();
}

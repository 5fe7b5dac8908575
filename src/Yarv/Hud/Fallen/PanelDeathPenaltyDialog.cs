using System;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>Asks whether the player really gives up, and shows what he would lose in a dungeon.</summary>
public sealed class PanelDeathPenaltyDialog : PanelBase
{
    const double GrowTime = 0.2;
    const float MaskAlpha = 0.5f;

    [Stored] public RectTransform DungeonDialogRoot;
    [Stored] public Image BgMask;

    /// <summary>Explains the list of what would be lost.</summary>
    [Stored] public Label DescReward;

    [Stored] public RewardList RewardView;

    Action? yesAction;

    /// <param name="yesClose">Runs before the dialog closes, if the player is sure.</param>
    public static PanelVisit<PanelDeathPenaltyDialog> OpenDialog(Reward rewardData, Action yesClose) =>
        UIManager.I.ShowPanel<PanelDeathPenaltyDialog>("PanelDeathPenaltyDialog", dialog => dialog.Setup(rewardData, yesClose))
            .Hold(InputManager.I.Lock(nameof(PanelDeathPenaltyDialog)));

    public void OnClickYesButton()
    {
        if (!IsOpened)
            return;
        yesAction?.Invoke();
        GlobalDataManager.I.DungeonManager.Refresh();
        Close();
    }

    public void OnClickCancelButton() => Close();

    public override void OnPressBackKey() => Close();

    protected override void OnCreated()
    {
        base.OnCreated();
        if (BattleSceneManager.IsValid)
            BattleSceneManager.I.OnFailed += OnClickCancelButton;
    }

    protected override void OnDestroyed()
    {
        if (BattleSceneManager.IsValid)
            BattleSceneManager.I.OnFailed -= OnClickCancelButton;
        base.OnDestroyed();
    }

    protected override Tween CreateOpenTween()
    {
        DungeonDialogRoot.LocalScale = System.Numerics.Vector3.Zero;
        BgMask.Colour = BgMask.Colour.Faded(0);
        return Grow(1, MaskAlpha);
    }

    protected override Tween CreateCloseTween() => Grow(0, 0);

    void Setup(Reward rewardData, Action yesClose)
    {
        yesAction = yesClose;
        var isDungeon = MmoManager.I.CurrentRoomType == RoomType.Dungeon;
        RewardView.Object.Active = DescReward.Object.Active = isDungeon;
        if (isDungeon)
            RewardView.Show(rewardData);
    }

    TweenSequence Grow(float scale, float maskAlpha) => new TweenSequence()
        .Append(DungeonDialogRoot.ScaleTo(scale, GrowTime).Ease(Ease.OutQuad))
        .Join(BgMask.FadeTo(maskAlpha, GrowTime))
        .On(this);
}

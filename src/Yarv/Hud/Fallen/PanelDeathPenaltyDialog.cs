using System;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>Asks whether the player really gives up, and shows what he would lose in a dungeon.</summary>
[Template("PanelDeathPenaltyDialog")]
public sealed class PanelDeathPenaltyDialog : BattleDialog
{
    /// <summary>Explains the list of what would be lost.</summary>
    [Stored] public Label DescReward;

    [Stored] public RewardList RewardView;

    Action? yesAction;

    /// <param name="yesClose">Runs before the dialog closes, if the player is sure.</param>
    public static PanelVisit<PanelDeathPenaltyDialog> OpenDialog(Action yesClose) =>
        UIManager.I.ShowPanel<PanelDeathPenaltyDialog>(dialog => dialog.Setup(yesClose))
            .Hold(InputManager.I.Lock(nameof(PanelDeathPenaltyDialog)));

    public void OnClickYesButton()
    {
        if (!IsOpened)
            return;
        yesAction?.Invoke();
        GlobalDataManager.I.DungeonManager.Refresh();
        Close();
    }

    public override void OnPressBackKey() => Close();

    void Setup(Action yesClose)
    {
        yesAction = yesClose;
        var isDungeon = MmoManager.I.CurrentRoomType == RoomType.Dungeon;
        RewardView.Object.Active = DescReward.Object.Active = isDungeon;
        if (isDungeon)
            RewardView.ShowAcquisition();
    }
}

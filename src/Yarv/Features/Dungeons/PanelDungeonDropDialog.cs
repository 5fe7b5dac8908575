using Engine;

namespace Yarv;

/// <summary>Lists what the player has won in this dungeon so far. One can be open at a time.</summary>
[Template("Dungeon/PanelDungeonDropDialog")]
public sealed class PanelDungeonDropDialog : BattleDialog
{
    static PanelVisit<PanelDungeonDropDialog>? visit;

    [Stored] public RewardList Rewards;

    static PanelDungeonDropDialog() => World.OnReload(static () => visit = null);

    protected override float Size => 0.9f;

    public static void OpenDialog()
    {
        if (visit is not { Waiting: true })
            visit = UIManager.I.ShowPanel<PanelDungeonDropDialog>(
                static dialog => dialog.Rewards.ShowAcquisition());
    }

    public static void CloseDialog() => visit?.Cancel();

    public void OnClickYesButton() => Close();
}

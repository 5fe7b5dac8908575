using System.Collections;
using System.Linq;
using Engine;

namespace Yarv;

/// <summary>Asks whether to give a dungeon or a boss rush up. One can be open at a time.</summary>
[Template("PanelRetireDialog")]
public sealed class PanelRetireDialog : BattleDialog
{
    static PanelVisit<PanelRetireDialog>? question;
    static PanelVisit<PanelDeathPenaltyDialog>? deathPenalty;

    [Stored] public Label RetireDesc;

    /// <summary>Shown only to a party: how often its members may still be helped up.</summary>
    [Stored] public SceneObject RecoveryLimitMessageRoot;

    [Stored] public Label RemainRecoveryText;

    bool isRetired;

    static PanelRetireDialog() => World.OnReload(static () => (question, deathPenalty) = (null, null));

    protected override double GrowTime => 0.15;

    protected override float Darkness => 0.25f;

    static bool IsOpen => question is { Waiting: true } || deathPenalty is { Waiting: true };

    /// <summary>To be run on something that outlives the dialogs.</summary>
    /// <param name="isRush">A rush ends at once; in a dungeon the player has to be sure.</param>
    public static IEnumerator OpenDialog(bool isRush)
    {
        if (IsOpen)
            yield break;
        var isWanted = false;
        question = UIManager.I.ShowPanel<PanelRetireDialog>(dialog =>
        {
            dialog.Setup(isRush);
            dialog.OnBeginClose += () => isWanted = dialog.isRetired;
        }).Hold(InputManager.I.Lock(nameof(PanelRetireDialog)));
        yield return question;
        if (!isWanted || !BattleSceneManager.IsValid)
            yield break;
        if (isRush)
        {
            BattleSceneManager.I.Failed(BattleFailedType.Retire);
            yield break;
        }

        var isSure = false;
        deathPenalty = PanelDeathPenaltyDialog.OpenDialog(() => isSure = true);
        yield return deathPenalty;
        if (!isSure || !BattleSceneManager.IsValid)
            yield break;
        UserManager.I.MyUser.CharacterReservationDelete();
        BattleSceneManager.I.StateContext.SetState<BattleSceneManagerStateFailed>();
    }

    public static void CloseDialog()
    {
        question?.Cancel();
        deathPenalty?.Cancel();
    }

    public void OnClickRetireButton()
    {
        isRetired = true;
        Close();
    }

    void Setup(bool isRush)
    {
        var remains = UserManager.I.MyUser.ReviveRemains;
        RecoveryLimitMessageRoot.Active = GlobalDataManager.I.DungeonManager.TeamMembers.Any() && remains >= 0;
        RemainRecoveryText.Text = MessageManager.I.Get(MessageKey.REVIVE_COUNT_REMAIN, remains).TrimEnd();
        var key = isRush ? MessageKey.COLOSSEUM_RETIRE_DESC : MessageKey.DUNGEON_RETIRE_DESC;
        RetireDesc.Text = MessageManager.I.Get(key).Replace(@"\n", "\n");
    }
}

using System.Collections;
using Engine;
using Yarv.MMO.Room;

namespace Yarv.MMO;

// What happens when the player loses his room: he gets back into it, or into another one.
public sealed partial class MmoManager
{
    FieldInput? lossInput;

    public void OnConnectionLostFromBattlePlayingMain()
    {
        if (UIManager.I.IsOpenErrorDialog || MainRoom.IsJoining)
            return;
        CharacterManager.I.InvalidAllCharacter(TeamID.Enemy, false);
        if (!UserManager.I.MyUser.IsEvent)
            lossInput ??= FieldInput.Lock(this);
        ConnectToJoinRoom(MainRoom, ReturnToField, () => RequestRoom(MainRoom, () => Run(ReloadStage()), TryUnlock));
    }

    /// <summary>The room says that the player has left it.</summary>
    public void OnLeaveReconnection(Client sender)
    {
        sender.LeaveMap();
        RequestRoom(sender, () => Run(ReloadStage()), TryUnlock);
    }

    /// <summary>The player may act again, whatever has become of his room.</summary>
    public void TryUnlock()
    {
        lossInput?.Dispose();
        lossInput = null;
    }

    void ReturnToField()
    {
        UIManager.I.OpenLoadUI(PanelLoading.LoadState.Connect);
        EnterMapAndField(() =>
        {
            PlacementObjectManager.I.TellAgain();       // what he has done near the place where the room has last heard of him,
            SendStatusController.TellPlace();
            PlacementObjectManager.I.TellAgain();       // and near where he is now
            RetransmissionUntreatedTickets();
            TryUnlock();
            UIManager.I.CloseLoadingUI();
        });
    }

    IEnumerator ReloadStage()
    {
        while (UIManager.I.IsOpenErrorDialog)
            yield return null;
        UIManager.I.OpenReloadDialog(static () =>
        {
            EventManager.I.ReserveAgain();
            BattleSceneManager.RefreshStage();
        });
    }

    /// <summary>In play, a room that the player isn't fully in for long counts as lost, whatever its link says.</summary>
    void CheckLoss()
    {
        if (!BattleSceneManager.IsValid)
            return;
        if (!BattleSceneManager.I.IsPlaying || IsSendable(MainRoom) && MainRoom.IsJoinRoom)
        {
            unconfirmedTime = 0;
            return;
        }

        unconfirmedTime += Clock.Delta;
        if (unconfirmedTime <= 2 * DefaultClientTimeoutTime || UIManager.I.IsOpenErrorDialog)
            return;
        unconfirmedTime = 0;
        MainRoom.OnConnectionLostAction?.Invoke();
    }
}

using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Proto.Game2room;

namespace Yarv;

// The party waits for all to be ready. Whoever is has a balloon that says so.
public sealed partial class DungeonManager
{
    /// <summary>Half the side of the square around a finger in which somebody is touched.</summary>
    const float Reach = 1.5f;

    readonly HashSet<int> readyUserIds = [];
    readonly Dictionary<int, MessageBalloon> balloons = [];

    static int OwnId => UserManager.I.MyUserModel?.Id ?? 0;

    public bool IsReadyUser(int userId) => readyUserIds.Contains(userId);

    public void UpdateReadyUser(int userId, bool isReady)
    {
        if (isReady ? !readyUserIds.Add(userId) : !readyUserIds.Remove(userId))
            return;
        if (userId == OwnId)
            CorrectOwnReadiness(isReady);
        else if (isReady)
            ShowReadyBalloon(userId);
        else
            CloseBalloon(userId);
    }

    public void CloseMembersBalloon()
    {
        foreach (var userId in balloons.Keys)
            CloseBalloon(userId);
    }

    /// <summary>Tells about the friend under a finger.</summary>
    public void TapOtherPlayer(Vector2 screenPosition)
    {
        if (!PanelMatchingMain.IsOpen || CameraManager.I.MainCamera == null)
            return;
        var area = Rect.Around(CameraManager.I.MainCamera.MyCamera.ScreenToWorld(new Vector3(screenPosition, 0)).AsVector2(), new Vector2(2 * Reach));
        if (TeamMembers.FirstOrDefault(user => user.MainChara != null && area.Contains(user.MainChara.GetCenterPosition().AsVector2())) is { } touched)
            PanelMatchingMain.OnTapPlayer(touched);
    }

    void OpenLobby(StatusDungeonApiParam now)
    {
        if (Hud.Alive() is { } hud)
            hud.EnabledCenterBottomMenu = false;
        foreach (var sign in PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<TextDungeonInfo>())
            sign.SetupText(DungeonData?.Name ?? "", now.PartyNumber);
        Log.Info($"The party's number is {now.PartyNumber}");
        PanelBattle.InformationManager.ForgetOffers();      // perhaps of this very party
        BattleSceneManager.I.RunOnStage(OpenLobbyPanel());
    }

    /// <summary>What is told at the entrance comes first.</summary>
    IEnumerator OpenLobbyPanel()
    {
        while (!EventManager.I.IsEndEnteredDungeonEvent || CommonEventAction.IsPlayingEventOrTalk())
            yield return null;
        if (status != DungeonPartyStatus.Matching)
            yield break;
        PanelMatchingMain.OpenDialog(() =>
        {
            IsReady = IsReadyUser(OwnId);
            PanelMatchingMain.UpdateReady();
            foreach (var userId in readyUserIds)
                ShowReadyBalloon(userId);
        });
    }

    /// <summary>The room has the last word: who can't pay the way in any more isn't ready.</summary>
    void CorrectOwnReadiness(bool isReady)
    {
        if (!PanelMatchingMain.IsOpen || IsReady == isReady)
            return;
        IsReady = isReady;
        PanelMatchingMain.UpdateReady();
    }

    void ShowReadyBalloon(int userId)
    {
        if (!PanelMatchingMain.IsOpen || TeamMembers.FirstOrDefault(user => user.UserModel?.Id == userId) is not { } friend || friend.MainChara == null)
            return;
        PanelMatchingMain.ShowReadyBalloon(friend.MainChara, balloon =>
        {
            CloseBalloon(userId);
            if (!IsReadyUser(userId))
            {
                balloon.CloseMessage();
                return;
            }

            balloons[userId] = balloon;
            balloon.OnCachedOnce += () =>
            {
                if (balloons.GetValueOrDefault(userId) == balloon)
                    balloons.Remove(userId);        // what he has said instead isn't ours to close
            };
        });
    }

    void CloseBalloon(int userId)
    {
        if (balloons.Remove(userId, out var balloon) && balloon != null)
            balloon.CloseMessage();
    }
}

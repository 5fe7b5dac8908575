using System.Collections;
using Dravik;
using Engine;
using Yarv.MMO;

namespace Yarv;

/// <summary>Takes the stage away behind a black screen, so that the next room can be set up.</summary>
public sealed class BattleSceneManagerStateStageRefresh : StateBehaviour<BattleSceneManager>
{
    protected override void OnFirstFrame()
    {
        Owner.IsPlaying = false;
        Run(Process());
    }

    IEnumerator Process()
    {
        var rooms = MmoManager.I;
        if (ResourceVersion.I.HasUpdate())
        {
            ResourceVersion.SilentRelogin();        // the login names the room
            yield break;
        }

        ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, 0, useTips: true);
        rooms.TryUnlock();
        EventManager.I.EndEvent(false);
        TalkManager.I.InterruptPlayingTalk();
        yield return Wait.EndOfFrame;

        if (Owner.Panel != null)
            Owner.Panel.Close();
        rooms.DisconnectFromMainRoom();
        rooms.DisconnectFromSubRoom();
        yield return Wait.EndOfFrame;
        ScreenTransitionManager.I.SetTexture("Default", null);

        CharacterManager.I.EnemyPopManager.RemoveDungeonBoss();
        UserManager.I.MyUser.MainChara.ClearForceMove();
        EventManager.I.Init();
        GlobalDataManager.I.QuestManager.Reset();
        TalkManager.I.InterruptPlayingTalk();       // one may have begun while the rooms were left
        Owner.Cleanup();
        rooms.IsRoomOwner = false;
        SetState<BattleSceneManagerStateSetup>();
    }
}

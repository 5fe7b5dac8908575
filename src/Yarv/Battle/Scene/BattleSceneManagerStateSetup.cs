/*
 * Prepares a battle from the connection to the finished main character, then hands over to
 * BattleSceneManagerStateFieldSetup. Process runs JoinMMO and SetupUI side by side and waits for
 * both, because SetUpPlayer needs the room's answer as well as the panels and the camera. JoinMMO
 * reports a failure by leaving Owner.CurrentBattleData null, which ends Process before the player
 * is set up.
 */
using System.Collections;
using System.Linq;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;

namespace Yarv;

/// <summary>Joins the room and enters its map, while the HUD is being built.</summary>
public sealed class BattleSceneManagerStateSetup : StateBehaviour<BattleSceneManager>
{
    const int LastLessonWithDownloads = 129;

    /// <summary>Width of outlines, as a share of the view.</summary>
    const float OutlineSize = 1 / 512f;

    protected override void OnFirstFrame()
    {
        Owner.IsPlaying = false;
        StageManager.I.IsEnableUpdate = false;
        MmoManager.I.MainRoom.OnConnectionLostAction = null;       // before play, a loss leads to the title
        Run(Process());
    }

    IEnumerator Process()
    {
        TimeManager.I.SavePlayTime();
        // Both are started before the first wait, so the yields below only wait for what is still
        // unfinished.
        var join = Run(JoinMMO());
        var ui = Run(SetupUI());
        var status = UserManager.I.MyUser.UserModel!.TutorialStatus;
        // Status 129 still waits for the tutorial's assets, 130 no longer does.
        if (status <= LastLessonWithDownloads)
            yield return Owner.WaitTutorialAssetInLoading(status);
        yield return ui;
        yield return join;
        if (Owner.CurrentBattleData is null)
            yield break;        // the player has read why, and returns to the title
        yield return SetUpPlayer();
        SetState<BattleSceneManagerStateFieldSetup>();
    }

    IEnumerator JoinMMO()
    {
        var manager = MmoManager.I;
        manager.ConnectToJoinRoom();
        while (!manager.MainRoom.IsJoinRoom)
            yield return null;
        // The map can be asked for only after the room has been joined. Its answer is in
        // EnterMap.Params once IsEnterMapMain is set, and ChooseMainCharacter reads it again
        // later.
        EnterMap.Send(true);
        while (!manager.IsEnterMapMain)
            yield return null;

        var data = new BattleData(EnterMap.Params!);
        if (data.Maps.Count == 0)
        {
            UIManager.I.OpenDialog("無効なフィールドIDです。", DialogType.Yes, static () =>
            {
                EngineUtility.GCCollect();
                SceneManager.I.RebootTitle(true);
            });
            // Tells Process to stop; it must be null here even if an earlier battle has left its
            // data.
            Owner.CurrentBattleData = null;
            yield break;
        }

        (Owner.CurrentBattleData, Owner.CurrentFieldId) = (data, data.FieldId);
        StageManager.I.ResetBGM();
        StageManager.I.IsAutoUpdate = true;

        var user = UserManager.I.MyUser;
        // The characters are updated before the loop, so that OnBattleSceneSetup reaches those
        // that will really play.
        if (GlobalDataManager.I.IsCrossingEvent())
            yield return user.UpdateCharacters();
        foreach (var chara in user.Charas)
            chara.OnBattleSceneSetup();
    }

    IEnumerator SetupUI()
    {
        var ui = UIManager.I;
        ui.PanelGlobalMenu!.CloseImmediate();
        PanelSceneBase.ClosePanel();
        // Building the array starts the loads together; the task set then waits for all of them.
        // SetUpPlayer relies on the camera and panels made here.
        IWaitable[] loads =
        [
            Run(Owner.SetupAsyncUI()),
            ui.CreateTargetNavi(),
            ui.CreatePanelQuestTarget(),
            ui.CreateChatPanel(),
            ui.CreateFoodPanel(),
            ui.CreateEventLog(),
            ui.CreatePanelDamageLabel(),
            ui.CreateCharacterInformation(),
            ui.CreateEventPanel(),
            ui.CreatePanelSelectCharacters(),
            Owner.CreateCameraAsync(),
            Run(UserManager.I.MyUser.CreateActionBalloon()),
        ];
        yield return loads.ToTaskSet();
        if (ui.PanelChat != null)
            ui.PanelChat!.CloseImmediate();
        if (ui.PanelFood != null)
            ui.PanelFood!.CloseImmediate();
        var quests = GlobalDataManager.I.QuestManager;
        quests.CheckAndStartTalk(quests.OpenQuestModels, null);
    }

    /// <summary>Needs the HUD, the camera and the answer of the room.</summary>
    IEnumerator SetUpPlayer()
    {
        // Comes first, since the camera, the icons, the gauge and the shadow below are tied to
        // whoever is MainChara then.
        yield return ChooseMainCharacter();
        var player = UserManager.I.MyUser.MainChara;
        Owner.MainCamera.Setup(player);
        player.UpdatePositionZ();
        // The cut-ins load while the labels and icons are made, and are waited for only before the
        // pad is shown.
        var pictures = LoadCutIns();
        yield return new WaitForCallback(player.SetupFaceIconTexture);
        Owner.Panel.AttachPlayingCharacter(player);
        UIManager.I.CreateLabelLevelAndName(player, true);
        Owner.Panel.MiniMap.CreateIcon(player);
        player.SetupHPGauge(true);
        CharacterManager.I.CreateCharacterShadow(player);

        yield return pictures;
        var pad = UIManager.I.PanelDabpad!;
        pad.Object.Active = true;
        pad.Init();
        Shader.Globals.Set(GraphicsManager.I.PropertyID.OutlineSize, OutlineSize);
    }

    TaskSet LoadCutIns()
    {
        var cutIn = Owner.Panel.PanelSkillCutIn;
        // An empty set lets the caller wait in the same way when there is no cut-in panel.
        if (cutIn == null)
            return new TaskSet([]);
        cutIn.Cleanup();
        return UserManager.I.MyUser.Charas.Select(chara => Run(cutIn.SetupRoutine(chara.DataSet))).ToTaskSet();
    }

    /// <summary>The room knows who played last. One that the player hasn't any more is passed over.</summary>
    static IEnumerator ChooseMainCharacter()
    {
        var user = UserManager.I.MyUser;
        // Without a character to resume the id is 0. If none is found, or it is already the main
        // one, nothing has to be rebuilt.
        var chosen = user.FindCharacter(EnterMap.Params?.Resume?.CharaId ?? 0);
        if (chosen == null || chosen == user.MainChara)
            yield break;
        // Must precede SetMainChara, after which MainChara no longer means the one to be tidied
        // up.
        user.MainChara.CleanupAdditionalObject();
        user.SetMainChara(chosen!);
        yield return UIManager.I.PanelDabpad!.SkillButtons.Init(chosen!);
    }
}

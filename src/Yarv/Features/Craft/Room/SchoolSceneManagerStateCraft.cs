using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The craft room in the school. What the player makes there, his characters in the field know when he leaves.</summary>
public sealed class SchoolSceneManagerStateCraft : SchoolSceneManagerStateBase
{
    const double FadeInTime = 0.3;
    const int WelcomeVoice = 196;

    /// <summary>The field has the old clothes on as long as the servers don't tell of the new ones.</summary>
    const int AttemptsToUpdate = 3;

    readonly AssetHolder<SceneObject> panelAsset = new();
    readonly AssetHolder<SceneObject> roomAsset = new();
    readonly AssetHolder<SceneObject> cameraAsset = new();
    PanelCraftRoom? panel;
    CraftRoom? room;
    CraftRoomCamera? mainCamera;

    /// <summary>Nobody is left half built.</summary>
    public override bool IsEnableChangeState() => room is not { IsPopCharacter: true } && base.IsEnableChangeState();

    public override void Exit(IStateBehaviour<SchoolSceneManager>? next)
    {
        base.Exit(next);
        if (Owner != null)
            Owner.OnMoveState = null;
        if (panel != null)
            panel!.DestroyPanel();
        if (room != null)
            Destroy(room!.Object);
        if (mainCamera != null)
            Destroy(mainCamera!.Object);
        foreach (var holder in (AssetHolder<SceneObject>[])[panelAsset, roomAsset, cameraAsset])
            holder.Release();
        if (UserManager.IsValid && UserManager.I.MyUser is var user && user != null && user.MainChara != null)
        {
            user.MainChara.ClearHitParameter();
            user.MainChara.Object.Active = true;
        }

        if (UIManager.IsValid && UIManager.I.PanelGlobalMenu != null)
            UIManager.I.PanelGlobalMenu!.Close();
        Assets.UnloadUnused();
    }

    protected override void OnFirstFrame() => Run(Enter());

    static void PlayMusic()
    {
        var stages = StageManager.I;
        if (StageManager.FindEnvironment(WebAPI.Model.Environment.Craft, stages.CurrentTimeZone, stages.CurrentWeather) is { } air)
            stages.ForceChangeEnvironment(air, true);
        else
            SoundManager.I.RequestBGM("BGM_enchance", 1, 0.5f);
    }

    static IEnumerator UpdateFieldCharacters()
    {
        var isUpdated = false;
        for (var i = 0; i < AttemptsToUpdate && !isUpdated; i++)
            yield return UserManager.I.MyUser.UpdateCharacters(_ => isUpdated = true);
    }

    IEnumerator Enter()
    {
        var menu = UIManager.I.PanelGlobalMenu!;
        menu.ActivePlace(SchoolSceneState.Craft);
        menu.Open();
        StageManager.I.SetBackGround(-1, -1, -1, default);
        PlayMusic();

        var request = NetworkManager.Request(new CraftTopApi());
        var asking = Run(request);
        yield return Load();
        yield return asking;
        if (panel == null || room == null || mainCamera == null)
            yield break;        // the player has read why, and is on his way to the title
        if (request.Response is not { } answer)
        {
            Owner.ReturnMMOField();
            yield break;
        }

        foreach (var chara in UserManager.I.MyUser.Charas)
        {
            chara.CleanupAdditionalObject();
            chara.Object.Active = false;
        }

        Owner.OnMoveState = UpdateFieldCharacters;
        UserManager.I.SetUserModels(answer.User);
        UserManager.I.MyUser.UpdateUserModel(answer.User);
        panel!.Setup(answer);
        yield return room!.PopNpc();
        panel.SetHelper(room.CraftNpc);
        if (answer.UserCharacters.Find(IsMain) is { } main)
            yield return room.PopCrafter(main);
        var transitions = ScreenTransitionManager.I;
        transitions.Fade(
            TransitionType.In, transitions.GetPanelInfo("Default").PrevColor, FadeInTime, () => room.PlayCharacterVoice(WelcomeVoice), isLoad: true, useTips: false);
    }

    static bool IsMain(UserCharacter character) => character.Id == UserManager.I.MyUser.MainChara.DataSet.UserCharacterId;

    IEnumerator Load()
    {
        yield return panelAsset.LoadUITemplate("PanelCraftRoom");
        yield return roomAsset.Load("stage/craftroom", "craftroom.prefab");
        yield return cameraAsset.Load(
            AssetPath.Camera.GetAssetBundleName(nameof(CraftRoomCamera)), AssetPath.Camera.GetAssetName(nameof(CraftRoomCamera)));
        if (!panelAsset.HasAsset || !roomAsset.HasAsset || !cameraAsset.HasAsset)
            yield break;
        room = Instantiate(roomAsset.Asset!, Owner.Transform).Get<CraftRoom>()!;
        mainCamera = Instantiate(cameraAsset.Asset!).Get<CraftRoomCamera>()!;
        CameraManager.I.SetMainCamera(mainCamera);
        room.SetCamera(mainCamera);
        if (UIManager.I.PanelDabpad != null)
            UIManager.I.PanelDabpad!.Object.Active = false;
        panel = UIManager.I.CreatePanelToMain<PanelCraftRoom>(panelAsset)!;
        panel.CraftRoom = room;
        yield return panel.LoadList();
        panel.OpenImmediate();
    }
}

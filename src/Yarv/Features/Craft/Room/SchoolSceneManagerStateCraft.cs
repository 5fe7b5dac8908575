/*
 * Runs the craft room as a state of the school. OnFirstFrame starts Enter, which requests the
 * craft data while Load builds room, camera and panel, then fills the panel, brings in the helper
 * and the main character, and uncovers the screen. The field characters are hidden on the way in
 * and shown again by Exit, which also destroys the room and its camera and releases their assets.
 */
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

    readonly AssetHolder<SceneObject> roomAsset = new();
    readonly AssetHolder<SceneObject> cameraAsset = new();
    PanelCraftRoom? panel;
    CraftRoom? room;
    CraftRoomCamera? mainCamera;

    /// <summary>Nobody is left half built.</summary>
    public override bool IsEnableChangeState() => room.Alive() is not { IsPopCharacter: true } && base.IsEnableChangeState();

    public override void Exit(IStateBehaviour<SchoolSceneManager>? next)
    {
        base.Exit(next);
        // The copies go first, then the assets they were made from; unused assets are unloaded
        // last, when the holders here have let go.
        if (room != null)
            Destroy(room!.Object);
        if (mainCamera != null)
            Destroy(mainCamera!.Object);
        roomAsset.Release();
        cameraAsset.Release();
        ShowPlayer();
        Assets.UnloadUnused();
    }

    protected override void OnFirstFrame() => Run(Enter());

    static void PlayMusic()
    {
        // The music is requested here only if ForceChangeEnvironment returns false.
        if (!StageManager.I.ForceChangeEnvironment(WebAPI.Model.Environment.Craft))
            SoundManager.I.RequestBGM("BGM_enchance", 1, 0.5f);
    }

    IEnumerator Enter()
    {
        OpenMenu(SchoolSceneState.Craft);
        StageManager.I.SetBackGround(-1, -1, -1, default);
        PlayMusic();

        var request = NetworkManager.Request(new CraftTopApi());
        // The request is started before loading so that both run side by side, and both are waited
        // for before either result is used.
        var asking = Run(request);
        yield return Load();
        yield return asking;
        if (panel == null || room == null || mainCamera == null)
            yield break;        // the player has read why, and is on his way to the title
        // Checked before the field characters are hidden or the user's data is replaced, so going
        // back to the field has nothing to undo.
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
        panel.Setup(answer);
        yield return room.PopNpc();
        panel.SetHelper(room.CraftNpc);
        // If the main character isn't in the answer, no crafter is built and the room opens
        // without him.
        if (answer.UserCharacters.Find(IsMain) is { } main)
            yield return room.PopCrafter(main);
        yield return EventManager.I.ExplainPlace(SchoolSceneState.Craft);
        ScreenTransitionManager.I.Uncover(FadeInTime, () => room.PlayCharacterVoice(WelcomeVoice));
    }

    static bool IsMain(UserCharacter character) => character.Id == UserManager.I.MyUser.MainChara.DataSet.UserCharacterId;

    IEnumerator Load()
    {
        yield return roomAsset.Load(AssetPath.TemplateAt("stage/craftroom"));
        yield return cameraAsset.Load(AssetPath.Camera.Of(nameof(CraftRoomCamera)));
        // Leaving here keeps room, mainCamera and panel null, which is how Enter learns that
        // loading failed.
        if (!roomAsset.HasAsset || !cameraAsset.HasAsset)
            yield break;
        room = Instantiate(roomAsset.Asset!, Owner.Transform).Get<CraftRoom>()!;
        mainCamera = Instantiate(cameraAsset.Asset!).Get<CraftRoomCamera>()!;
        CameraManager.I.SetMainCamera(mainCamera);
        room.SetCamera(mainCamera);
        yield return CreatePanel<PanelCraftRoom>(created => panel = created);
        if (panel == null)
            yield break;
        panel!.CraftRoom = room;
        yield return panel.LoadList();
        panel.OpenImmediate();
    }
}

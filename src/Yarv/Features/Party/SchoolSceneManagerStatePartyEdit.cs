using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The party's place: its members stand on a stage of their own. The camera goes to whoever is tapped, and from there the player comes to what
/// that one wears and can do.
/// </summary>
public sealed partial class SchoolSceneManagerStatePartyEdit : SchoolSceneManagerStateBase
{
    /// <summary>Half the height of the view over the whole party.</summary>
    const float ViewSize = 6;

    const double FadeInTime = 0.3;
    const string Backdrop = "model_partytop_0001";

    static readonly Vector3 Middle = new(0.27f, 0, 0);

    readonly AssetHolder<SceneObject> cameraAsset = new();
    readonly AssetHolder<SceneObject> backdropAsset = new();
    readonly PartyMember[] members = [.. Enumerable.Range(0, PartyMember.Count).Select(static place => new PartyMember(place))];
    PanelParty? panel;
    PartyCamera? mainCamera;
    SceneObject? cameraTarget;
    PartyEditBG? stage;
    bool isDeckUpdate;

    /// <summary>Who stands in each place; none where nobody does.</summary>
    public IReadOnlyList<Human?> Charas => [.. members.Select(static member => member.IsTaken ? member.Human : null)];

    /// <summary>Not while the stage is filled anew.</summary>
    public override bool IsEnableChangeState() => !isDeckUpdate && base.IsEnableChangeState();

    public override void OnCompleteFadeOutChangeState()
    {
    }

    public override void Exit(IStateBehaviour<SchoolSceneManager>? next)
    {
        base.Exit(next);
        Destroy(cameraTarget);
        if (stage != null)
            Destroy(stage.Object);
        if (mainCamera != null)
            Destroy(mainCamera.Object);
        cameraAsset.Release();
        backdropAsset.Release();
        foreach (var member in members)
            member.Release();
        if (StageManager.IsValid)
            StageManager.I.Cleanup();
        ShowPlayer();
        Assets.UnloadUnused();
    }

    protected override void OnFirstFrame() => Run(Enter());

    IEnumerator Enter()
    {
        UIManager.I.DestroyFieldNameView();
        OpenMenu(SchoolSceneState.PartyEdit);

        var idle = members.Select(member => Run(member.LoadIdle())).ToList();
        yield return CreatePanel<PanelParty>(created =>
        {
            panel = created;
            created.State = this;
            created.OpenImmediate();
        });
        yield return CreateCamera();
        yield return CreateStage();
        if (panel == null || mainCamera == null || stage == null)
            yield break;        // the player has read why, and is on his way to the title
        foreach (var loading in idle)
            yield return loading;

        var party = HideFieldCharacters();
        yield return BuildMembers(party);
        Owner.OnMoveState = LeaveStage;
        yield return SetupCharacters(party);
        yield return StartForTutorial();
        CharacterManager.I.SetHeadScaleAllHuman(1);
        ScreenTransitionManager.I.Uncover(FadeInTime);
    }

    IEnumerator CreateCamera()
    {
        cameraTarget = new SceneObject("CameraTarget", Owner.Transform);
        cameraTarget.Transform.Position = Middle;
        yield return cameraAsset.Load(AssetPath.Camera.Of(nameof(PartyCamera)));
        if (!cameraAsset.HasAsset)
            yield break;
        mainCamera = Instantiate(cameraAsset.Asset!).Get<PartyCamera>()!;
        CameraManager.I.SetMainCamera(mainCamera);
        mainCamera.Setup(cameraTarget.Transform, ViewSize);
        PlayMusic();
        StageManager.I.SetBackGround(-1, -1, -1, default);
    }

    static void PlayMusic()
    {
        if (!StageManager.I.ForceChangeEnvironment(WebAPI.Model.Environment.CampingCar))
            SoundManager.I.RequestBGM("BGM_equip", 1, 0.5f);
    }

    IEnumerator CreateStage()
    {
        yield return backdropAsset.Load(AssetPath.TemplateAt("partyedit/" + Backdrop));
        if (!backdropAsset.HasAsset)
            yield break;
        stage = Instantiate(backdropAsset.Asset!, Owner.Transform).Get<PartyEditBG>()!;
        stage.Transform.LocalPosition = new Vector3(0.4f, 0.5f, 0);
    }

    /// <summary>They wait unseen until the player is back in the field.</summary>
    /// <returns>The party, with none for an empty place.</returns>
    static UserCharacter?[] HideFieldCharacters()
    {
        var party = new UserCharacter?[PartyMember.Count];
        foreach (var (place, chara) in UserManager.I.MyUser.Charas.Take(party.Length).Index())
        {
            party[place] = chara.DataSet.UserCharacter;
            chara.FadeOut(0);
            chara.Object.Active = false;
        }

        return party;
    }

    /// <summary>The places of a smaller party get humans too, for others who may come.</summary>
    IEnumerator BuildMembers(UserCharacter?[] party)
    {
        var builds = members.Index()
            .Select(entry => Run(entry.Item.Build(party[entry.Index] ?? party[0]!, isSpare: party[entry.Index] is null))).ToList();
        foreach (var build in builds)
            yield return build;
    }

    IEnumerator SetupCharacters(IReadOnlyList<UserCharacter?> party)
    {
        panel!.DeactiveRoleLabels();
        var changes = members.Index().Select(entry => Run(entry.Item.Take(party[entry.Index]))).ToList();
        foreach (var change in changes)
            yield return change;
        foreach (var (place, member) in members.Index())
        {
            member.Appear();
            stage!.Shadows[place].Object.Active = member.IsTaken;
            panel.SetRoleActive(place, member.IsTaken);
        }

        panel.UpdateNumOfCharas(members.Count(static member => member.IsTaken));
    }

    /// <summary>The last thing before the player goes elsewhere.</summary>
    IEnumerator LeaveStage()
    {
        foreach (var member in members)
            member.Leave();
        yield return Wait.EndOfFrame;
        yield return UpdateFieldCharacters();
    }
}

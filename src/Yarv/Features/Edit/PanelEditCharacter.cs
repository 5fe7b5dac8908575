using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The player dresses one of his characters, who stands there and shows it at once. What has changed is saved when the screen closes, and
/// when the player goes over from what counts to what is seen.
/// </summary>
[Template("Character/PanelEditCharacter")]
public sealed partial class PanelEditCharacter : FadingPanel
{
    /// <summary>Id of the entry that takes off what is worn.</summary>
    public const int RemoveEquipID = -1;

    const string FirstFashionKey = "IsFirstOpen_Party_Fashion";

    readonly AssetHolder<SceneObject> weaponButton = new();
    readonly AssetHolder<SceneObject> armorButton = new();
    readonly AssetHolder<SceneObject> techniqueButton = new();
    PanelEditCharacterStateBase[] states = [];
    long craftedId;

    public enum TabType
    {
        Weapon = 0,
        Head = 1,
        Body = 2,
        SuperSkill = 3,
    }

    public static UserEquipment RemoveModel { get; } = new() { Id = RemoveEquipID };

    public CharacterDraft Draft { get; private set; } = null!;

    public EditState EditState { get; private set; }

    public TabType ListViewType { get; private set; }

    internal PreviewModel Model { get; private set; } = null!;

    protected override double FadeTime => 0.2;

    PanelEditCharacterStateBase State => Array.Find(states, state => state.State == EditState)!;

    /// <param name="onEnd">Gets the characters that have changed, however the screen ends.</param>
    /// <param name="state">What the player begins with.</param>
    /// <param name="craftedId">A piece that he has just made: the character puts it on at once.</param>
    public static PanelVisit<PanelEditCharacter> Show(
        UserCharacter character, Action<IReadOnlyCollection<UserCharacter>> onEnd, EditState state = EditState.Battle, TabType tab = TabType.Weapon,
        long craftedId = 0)
    {
        CharacterDraft? draft = null;
        return UIManager.I.PreparePanel<PanelEditCharacter>(panel =>
        {
            panel.craftedId = craftedId;
            return panel.Load(character, state, tab, loaded => draft = loaded);
        }).OnEnded(() => onEnd(draft?.Changed ?? []));
    }

    public void OnClickReturn()
    {
        if (IsOpened && !EventManager.I.IsPlayingVistrelEvent)
            Run(Leave());
    }

    /// <summary>A story closes the screen, whether everything could be saved or not.</summary>
    public void CloseFromEvent(Action? onComplete)
    {
        if (IsOpened)
            Run(LeaveForEvent(onComplete));
    }

    /// <summary>The key is for nothing below, also while this screen is busy.</summary>
    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        if (InputLocker.IsLocked)
            return;
        if (Comparison.IsOpen)
            Comparison.Close();
        else
            OnClickReturn();
    }

    /// <summary>From what counts to what is seen, or back.</summary>
    public void OnClickChangeStateButton() =>
        Run(ChangeEditState(EditState == EditState.Battle ? EditState.Avatar : EditState.Battle));

    /// <summary>To be waited for before the panel opens.</summary>
    internal IEnumerator Prepare(CharaGetApiResponse answer, EditState state, TabType tab)
    {
        AssetBundleLoading[] buttons =
        [
            weaponButton.LoadUITemplate("Character/CharacterEditWeaponButton"),
            armorButton.LoadUITemplate("Character/CharacterEditArmorButton"),
            techniqueButton.LoadUITemplate("Character/CharacterEditTechniqueButton"),
        ];
        yield return Backdrop.Capture(isUrgent: true);      // the character takes longer to build
        Backdrop.Picture.Colour = Color.White;
        foreach (var button in buttons)
            yield return button;
        if (!weaponButton.HasAsset || !armorButton.HasAsset || !techniqueButton.HasAsset)
            yield break;
        Draft = new CharacterDraft(answer);
        states = [new PanelEditCharacterStateBattle(this), new PanelEditCharacterStateAvatar(this)];
        Model = new PreviewModel(CharacterRoot);
        yield return Model.Build(Draft.Edited, state == EditState.Avatar);
        ShowCharacter();
        Enter(state, tab);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Comparison.Object.Active = Curtain.Object.Active = false;
        EquipmentScrollGridView.OnChangePage += ShowPage;
    }

    protected override void OnStartOpen()
    {
        ShowMenu(false);
        Model.StepForward();
    }

    protected override void OnCompleteOpenTween()
    {
        CameraManager.I.SetMainCameraEnable(false);
        if (EditState == EditState.Avatar)
            Run(ExplainFashion());
        if (Draft.Pieces.FirstOrDefault(piece => piece.Id == craftedId) is { } crafted)
            Run(State.EquipRoutine(ListViewType, crafted));
    }

    protected override void OnStartClose(bool isAllClose)
    {
        Model?.Release();
        ShowMenu(true);
        CameraManager.I.SetMainCameraEnable(true);
    }

    protected override void OnDestroyed()
    {
        Model?.Release();
        bonusPlateList.Release();
        weaponButton.Release();
        armorButton.Release();
        techniqueButton.Release();
        base.OnDestroyed();
    }

    /// <summary>What was held while the machine slept is back in its list.</summary>
    protected override void OnResumed()
    {
        if (states.Length == 0)
            return;
        var page = EquipmentScrollGridView.CurrentPageIndex;
        ChangeButtonList(ListViewType);
        EquipmentScrollGridView.SetPage(page, true);
    }

    static void ShowMenu(bool isShown)
    {
        if (UIManager.I.PanelGlobalMenu != null)
            UIManager.I.PanelGlobalMenu!.BottomMenuActive(isShown);
    }

    IEnumerator Load(UserCharacter character, EditState state, TabType tab, Action<CharacterDraft> onLoaded)
    {
        var request = NetworkManager.Request(new CharaGetApi { Param = { UserCharaId = character.Id } });
        yield return request;
        if (request.Response is { } answer)
            yield return Prepare(answer, state, tab);
        if (states.Length > 0)
            onLoaded(Draft);
        else
            CloseImmediate();       // the player has read why
    }

    IEnumerator ChangeEditState(EditState next)
    {
        using var input = InputLocker.Hold(this);
        yield return Save();
        if (Draft.IsChanged)
            yield break;
        Enter(next, ListViewType == TabType.SuperSkill ? TabType.Weapon : ListViewType);
        yield return Model.Change(Draft.Edited, next == EditState.Avatar, PreviewParts.Equipment);
        if (next == EditState.Avatar)
            yield return ExplainFashion();
    }

    /// <summary>Once on each device.</summary>
    static IEnumerator ExplainFashion()
    {
        if (Settings.Int(FirstFashionKey, 1) != 1)
            yield break;
        var help = HelpDialog.OpenDialog("Fashion");
        while (help.Waiting)
        {
            if (help.Panel != null && help.Panel.IsOpened)
                Settings.Set(FirstFashionKey, 0);
            yield return null;
        }

        Settings.Flush();
    }

    /// <summary>Nothing is changed any more unless a call has failed. The player has read of that.</summary>
    IEnumerator Save()
    {
        foreach (var wish in Draft.GetRequests())
        {
            LocalPlayer.User()!.WillUpdatePlayableCharacters = true;
            var request = NetworkManager.Request(new CharaEquipApi { Param = wish });
            yield return request;
            if (request.Response?.UserCharacters is not { } records)
                yield break;
            Draft.Accept(records);
        }

        Draft.Discard();
    }

    IEnumerator Leave()
    {
        using var input = InputLocker.Hold(this);
        yield return Save();
        var isLeaving = true;
        if (Draft.IsChanged)
            yield return new WaitForCallback(done => UIManager.I.OpenDialog(
                "変更を保存できませんでした。\n保存せずに戻りますか？", DialogType.YesNo, noCallback: () => isLeaving = false, onCompleteClose: _ => done()));
        if (!isLeaving)
            yield break;
        yield return Model.StepBack();
        Close();
    }

    IEnumerator LeaveForEvent(Action? onComplete)
    {
        while (InputLocker.IsLocked)
            yield return null;
        using var input = InputLocker.Hold(this);
        yield return Save();
        yield return Model.StepBack();
        Close();
        onComplete?.Invoke();
    }
}

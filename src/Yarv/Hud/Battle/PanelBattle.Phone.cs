using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// The phone and its button.
public sealed partial class PanelBattle
{
    [Stored] public SmartphoneButton SmartphoneButton;

    readonly AssetHolder<SceneObject> panelSmartPhoneAsset = new();
    PanelSmartPhone? panelSmartPhone;
    SmartPhoneButtonFlag callingAppType;

    /// <summary>Stories lock the phone.</summary>
    public bool IsUnLockSmartphoneFunction { get; set; } = true;

    public PanelSmartPhone? PanelSmartPhone => panelSmartPhone == null ? null : panelSmartPhone;

    /// <summary>A screen of the HUD lies over the field.</summary>
    public bool IsOpenedCoverScreenPanel =>
        IsDevelopingOpen || IsAbilitiesOpen || PanelSmartPhone != null && PanelSmartPhone.OpenCloseState is not (OpenCloseState.None or OpenCloseState.CompleteClosed);

    /// <summary>Tells once that nothing opens in mid-air.</summary>
    public static void ShowMessageIntheAir()
    {
        var text = MessageManager.I.Get(MessageKey.NOT_OPEN_IN_THE_AIR);
        if (!InformationManager.IsSameMessageNow(text))
            InformationManager.Play(text, InformationType.Info, 1, JingleType.Negative);
    }

    /// <summary>The player's character stands and is free, so something may cover the field.</summary>
    public bool IsOpenablePanel(bool showMessage)
    {
        if (LocalPlayer.MainChara() is not { } character)
            return false;
        if (!character.IsGround && showMessage)
            ShowMessageIntheAir();
        return character.IsGround && character.CurrentStateType != CharacterStateType.SkillAttack && !InputLocker.IsLocked;
    }

    public void OnClickSmartPhoneButton() => OpenPhone(FindCallingApp());

    public void OnClickTaxiButton() => OpenPhone(SmartPhoneButtonFlag.Map);

    /// <summary>Opens it whatever the player is doing, as a story wants it.</summary>
    public Routine ForceOpenSmartPhone()
    {
        UIManager.I.CloseBottomPanels();
        return UIManager.I.Run(OpenSmartPhone(SmartPhoneButtonFlag.None));
    }

    /// <summary>The phone rings for an app, which opens directly if the player answers meanwhile.</summary>
    public void PlayCallingSmartphoneApp(SmartPhoneButtonFlag appType)
    {
        callingAppType = appType;
        SmartphoneButton.PlayCallingEffect(onStop: () => callingAppType = SmartPhoneButtonFlag.None);
    }

    /// <summary>Closes what lies over the field, before a talk begins.</summary>
    public IEnumerator CloseFirstPanelAll()
    {
        if (!IsOpenedCoverScreenPanel)
            yield break;
        if (PanelSmartPhone != null)
            PanelSmartPhone.Close();
        while (IsOpenedCoverScreenPanel)
        {
            if (abilities is { Panel: { IsOpened: true } list })
                list.Close();
            yield return null;
        }

        yield return Wait.Seconds(1);
    }

    /// <summary>To be called before the field goes: what the phone and other screens have hidden and locked comes back.</summary>
    public void PutAllAway()
    {
        if (PanelSmartPhone != null)
            PanelSmartPhone.CloseImmediate();
        developing?.Cancel();
        abilities?.Cancel();
        CloseDungeonMenu();
    }

    /// <summary>Whoever answers while it rings gets to the call. The first one is a lesson, which begins at the home screen.</summary>
    SmartPhoneButtonFlag FindCallingApp() => GlobalDataManager.I.QuestManager.HasFirstSmartphoneQuest() ? SmartPhoneButtonFlag.None
        : SmartphoneButton.ForceCalling && SmartphoneButton.QuestIds.Count == 1 ? SmartPhoneButtonFlag.Quest
        : callingAppType;

    /// <param name="app">None for the home screen.</param>
    void OpenPhone(SmartPhoneButtonFlag app)
    {
        if (!CanPressPhone())
            return;
        if (!EventManager.I.IsPlayingVistrelEvent && ResourceVersion.I.ShowDialogIfNeeded(onCancel: AnswerCaller))
        {
            SmartphoneButton.StopCallingEffect();
            return;
        }

        UIManager.I.CloseBottomPanels();
        UIManager.I.Run(OpenSmartPhone(app));
    }

    /// <summary>Opens the phone if somebody still waits for that.</summary>
    void AnswerCaller()
    {
        if (this != null && SmartphoneButton.QuestIds.Count > 0)
            OnClickSmartPhoneButton();
    }

    /// <summary>The first call of the phone has to be answered, whatever else goes on.</summary>
    bool CanPressPhone() =>
        GlobalDataManager.I.QuestManager.HasFirstSmartphoneQuest()
        || IsOpened && IsUnLockSmartphoneFunction && EnabledRightTopMenu && !InputLocker.IsLocked && IsOpenablePanel(showMessage: true);

    IEnumerator OpenSmartPhone(SmartPhoneButtonFlag app)
    {
        using var buttons = InputLocker.Hold(this);
        using (InputManager.I.Lock(this))
        {
            if (app != SmartPhoneButtonFlag.Map && Engine.Random.Int(0, 10) == 0 && LocalPlayer.MainChara() is { } speaker)
                speaker.PlayOneShotVoice(CharacterVoiceUtils.GetVoiceIdOpenSmartPhone());
            yield return GlobalDataManager.I.QuestManager.UpdateQuestContactGroupList();
            var badges = NetworkManager.Request(new OmbrPhoneGetBadgeListApi());
            yield return badges;
            if (badges.Response is not { } response || this == null || PanelSmartPhone == null)
                yield break;
            PanelSmartPhone.SetiveBadgeDic(response.ActiveBadgeList);
            if (!GlobalDataManager.I.IsReadedNews(response.MasterNewsId))
                PanelSmartPhone.SetiveBadgeDic([new() { AppType = PhoneAppType.News, BadgeType = PhoneBadgeType.Flag, BadgeParam = 1 }]);
            yield return PanelSmartPhone.BackGroundTextureCreate();
        }

        if (PanelSmartPhone == null || LocalPlayer.MainChara() is not { } character || character.IsDead())
            yield break;
        if (GlobalDataManager.I.CurrentLog is not null)
            app = SmartPhoneButtonFlag.Quest;
        if (app == SmartPhoneButtonFlag.None)
            PanelSmartPhone.Open();
        else
            PanelSmartPhone.OpenAppDirectly(app);
    }

    IEnumerator SetupPhone()
    {
        yield return panelSmartPhoneAsset.LoadUITemplate("OmbrPhone/PanelSmartPhone");
        if (!panelSmartPhoneAsset.HasAsset)
            yield break;
        panelSmartPhone = UIManager.I.CreatePanelToMain<PanelSmartPhone>(panelSmartPhoneAsset);
        if (panelSmartPhone != null)
            yield return panelSmartPhone.Setup();
    }

    void ReleasePhone()
    {
        DestroyPanel(panelSmartPhone);
        panelSmartPhoneAsset.Release();
    }
}

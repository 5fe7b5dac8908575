using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// The phone and its button.
public sealed partial class PanelBattle
{
    /// <summary>Seconds for which an app rings.</summary>
    const float CallingTime = 5;

    [Stored] public SmartphoneButton SmartphoneButton;

    readonly AssetHolder<SceneObject> panelSmartPhoneAsset = new();
    PanelSmartPhone? panelSmartPhone;
    (SmartPhoneButtonFlag App, double Until) calling;

    /// <summary>Stories lock the phone.</summary>
    public bool IsUnLockSmartphoneFunction { get; set; } = true;

    public PanelSmartPhone? PanelSmartPhone => panelSmartPhone == null ? null : panelSmartPhone;

    /// <summary>A screen of the HUD lies over the field.</summary>
    public bool IsOpenedCoverScreenPanel =>
        PanelSmartPhone != null && PanelSmartPhone.OpenCloseState is not (OpenCloseState.None or OpenCloseState.CompleteClosed);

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

    public void OnClickSmartPhoneButton() => OpenPhone(byTaxiButton: false);

    public void OnClickTaxiButton() => OpenPhone(byTaxiButton: true);

    /// <summary>Opens it whatever the player is doing, as a story wants it.</summary>
    public void ForceOpenSmartPhone()
    {
        UIManager.I.CloseBottomPanels();
        UIManager.I.Run(OpenSmartPhone(byTaxiButton: false));
    }

    /// <summary>The phone rings for an app, which opens directly if the player answers meanwhile.</summary>
    public void PlayCallingSmartphoneApp(SmartPhoneButtonFlag appType)
    {
        calling = (appType, Clock.Time + CallingTime);
        SmartphoneButton.PlayCallingEffect(CallingTime);
    }

    /// <summary>Closes what lies over the field, before a talk begins.</summary>
    public IEnumerator CloseFirstPanelAll()
    {
        if (PanelSmartPhone == null || !IsOpenedCoverScreenPanel)
            yield break;
        PanelSmartPhone.Close();
        while (IsOpenedCoverScreenPanel)
            yield return null;
        yield return Wait.Seconds(1);
    }

    /// <summary>To be called before the field goes: what the phone has hidden and locked comes back.</summary>
    public void PutPhoneAway()
    {
        if (PanelSmartPhone != null)
            PanelSmartPhone.CloseImmediate();
    }

    void OpenPhone(bool byTaxiButton)
    {
        if (!CanPressPhone())
            return;
        if (ResourceVersion.I.ShouldShowRecommendDialog() && !EventManager.I.IsPlayingVistrelEvent)
        {
            ResourceVersion.I.ShowRecommendDialog();
            SmartphoneButton.StopCallingEffect();
            return;
        }

        UIManager.I.CloseBottomPanels();
        UIManager.I.Run(OpenSmartPhone(byTaxiButton));
    }

    /// <summary>The first call of the phone has to be answered, whatever else goes on.</summary>
    bool CanPressPhone() =>
        GlobalDataManager.I.QuestManager.HasFirstSmartphoneQuest()
        || IsOpened && IsUnLockSmartphoneFunction && EnabledRightTopMenu && !InputLocker.IsLocked && IsOpenablePanel(showMessage: true);

    IEnumerator OpenSmartPhone(bool byTaxiButton)
    {
        using var buttons = InputLocker.Hold(this);
        using (InputManager.I.Lock(this))
        {
            if (!byTaxiButton && Engine.Random.Int(0, 10) == 0 && LocalPlayer.MainChara() is { } speaker)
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
        var app = byTaxiButton ? SmartPhoneButtonFlag.Map : Clock.Time < calling.Until ? calling.App : SmartPhoneButtonFlag.None;
        calling = default;
        if (app == SmartPhoneButtonFlag.None || GlobalDataManager.I.QuestManager.HasFirstSmartphoneQuest())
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

/*
 * Init copies the stored settings into sliders and switches, and OnClose writes them back and
 * applies them, so these changes take effect only on closing. The stopper and the parental lock
 * work differently: their switches start a request or a password dialog at once, and the answer
 * goes to Global. ShowFlags then copies Global's flags to both switches, so they don't keep
 * showing a change that failed.
 */
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>How smoothly the game runs, how it helps the player, and what parents have a say in.</summary>
public sealed class PanelSmartPhoneOptionSystem : PanelSmartPhoneOptionContentBase
{
    static readonly int[] TargetFpsValues = [30, 40, 50, 60];

    /// <summary>Frames a second.</summary>
    [Stored] public OptionSlider PerformanceSlider;

    [Stored] public OptionSlider PerformanceGraphicsQualitySlider;
    [Stored] public OptionOnOffButton StopperOnOff;
    [Stored] public OptionOnOffButton ParentPassOnOff;
    [Stored] public OptionOnOffButton AutoAttackOnOff;
    [Stored] public OptionOnOffButton ChangeOnOff;
    [Stored] public OptionOnOffButton RopeOnOff;
    [Stored] public OptionOnOffButton TapOtherUser;

    static GlobalDataManager Global => GlobalDataManager.I;

    public override void Init(PanelSmartPhoneOption parent)
    {
        base.Init(parent);
        // The permitted steps are set before the value, so that the value is placed among them.
        PerformanceSlider.SetupLimitedValues(TargetFpsValues);
        PerformanceSlider.Value = Settings.TargetFrameRate;
        // The levels pass through the slider as whole numbers and OnClose casts them back, so each
        // step has to be a GraphicsLevel.
        PerformanceGraphicsQualitySlider.SetupLimitedValues([(int)GraphicsLevel.Low, (int)GraphicsLevel.Middle, (int)GraphicsLevel.High, (int)GraphicsLevel.Max]);
        PerformanceGraphicsQualitySlider.Value = (int)Settings.ResolutionLevel;
        AutoAttackOnOff.CurrentValue = Settings.EnabledAutoAttack;
        ChangeOnOff.CurrentValue = Settings.ChangeableEffectiveChara;
        RopeOnOff.CurrentValue = Settings.EnabledSideInputRope;
        TapOtherUser.CurrentValue = Settings.EnabledTapOtherUser;
        ShowFlags();
    }

    public override void OnClose()
    {
        var fps = (int)PerformanceSlider.Value;
        // The stored setting, the clock and the loader below get the same number and have to
        // change together: choosing 30 gives 30 to all three.
        Clock.FrameRate = Settings.TargetFrameRate = fps;
        LoadingConfig.Current.UpdateDispatchTimeForTargetFrameRate(fps);
        Settings.ResolutionLevel = (GraphicsLevel)PerformanceGraphicsQualitySlider.Value;
        Main.SetupResolution(Settings.ResolutionLevel);
        Settings.EnabledAutoAttack = AutoAttackOnOff.CurrentValue;
        Settings.ChangeableEffectiveChara = ChangeOnOff.CurrentValue;
        Settings.EnabledSideInputRope = RopeOnOff.CurrentValue;
        Settings.EnabledTapOtherUser = TapOtherUser.CurrentValue;
    }

    public void OnClickCleanCache()
    {
        Parent.SaveSettings();
        UIManager.I.OpenDialogCleanCache();
    }

    public void OnClickRebootTitle() => UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.OPTION_REBOOT_TITLE), DialogType.YesCancel, () =>
    {
        // Saving comes first, because the reboot leaves this screen.
        Parent.SaveSettings();
        SceneManager.I.RebootTitle(true);
    });

    /// <summary>Whoever is stopped can't buy anything.</summary>
    public void OnChangeStopper(bool isOn) => Run(ChangeStopper(isOn));

    /// <summary>The lock is on as soon as a password has been chosen, and off when it has been told.</summary>
    public void OnChangeParentPass(bool isOn)
    {
        if (isOn)
            Parent.ShowPanel<PanelParentPassDialog>().OnEnded(ShowFlags);
        else
            Parent.ShowPanel<PanelParentPassConfirmDialog>(static dialog =>
            {
                dialog.SetText(MessageManager.I.Get(MessageKey.OPTION_PARENTAL_UNLOCK_OVERVIEW));
                // The dialog runs the request itself, so Unlock is tied to the dialog and not to
                // this panel.
                dialog.OnTouchAction = password => dialog.Run(Unlock(dialog, password));
            }).OnEnded(ShowFlags);
    }

    static IEnumerator Unlock(PanelParentPassConfirmDialog dialog, string password)
    {
        // Held until the coroutine ends, which keeps the dialog from sending a second password
        // while the first is being answered.
        using var input = dialog.InputLocker.Hold(dialog);
        yield return NetworkManager.Request(new UserSettingResetParentalPasswordApi { Param = { Password = password } }, answer =>
        {
            // Global takes in the answer before the message opens. Only a success closes the
            // dialog, so after a refusal the password can be entered again.
            Global.OnReceiveParentalPassword(answer);
            dialog.Tell(answer.Success, MessageKey.OPTION_PARENTAL_UNLOCK_SUCCESS, answer.StatusMessage);
        });
    }

    IEnumerator ChangeStopper(bool isOn)
    {
        // Locks the whole option screen, not just this page, until the answer has been handled.
        using var input = Parent.InputLocker.Hold(this);
        if (isOn)
            yield return NetworkManager.Request(new UserSettingSetStopperApi(), answer =>
            {
                Global.OnReceiveStopper(answer);
                Tell(answer.Success, MessageKey.OPTION_STOPPER_ON);
            });
        else
            yield return NetworkManager.Request(new UserSettingResetStopperApi(), answer =>
            {
                Global.OnReceiveStopper(answer);
                Tell(answer.Success, MessageKey.OPTION_STOPPER_OFF);
            });
        // Tell says nothing about a failure, so the switch returning to Global's flag is what
        // shows it.
        ShowFlags();
    }

    static void Tell(bool isDone, MessageKey message)
    {
        if (isDone)
            UIManager.I.OpenDialog(MessageManager.I.Get(message), DialogType.Yes);
    }

    /// <summary>What the server keeps.</summary>
    void ShowFlags()
    {
        // A request or dialog can end after this panel was destroyed, and its switches mustn't be
        // touched then.
        if (this != null)
            (StopperOnOff.CurrentValue, ParentPassOnOff.CurrentValue) = (Global.StopperFlag, Global.ParentalFlag);
    }
}

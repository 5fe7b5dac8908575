using System;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The phone's home screen: a button for each app, with a badge where something waits.</summary>
public sealed class PanelSmartPhoneHome : PanelSmartPhoneBase
{
    /// <summary>Until the lesson on abilities, nothing tells of them.</summary>
    const int AbilityLesson = 47;

    /// <summary>The wallpaper.</summary>
    [Stored] public RawImage Bg;

    [Stored] public ScrollView ScrollRect;
    [Stored] public SmartPhoneHomeButton[] Buttons = [];

    readonly AssetHolder<Texture> bgAssetHolder = new();
    LockingContext? phoneHold;

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        if (panel != null)
            panel.InputLocker.OnStateChanged += OnSmartPhoneLockStateChange;
        onComplete?.Invoke();
    }

    /// <summary>Gives back what was loaded, and listens to the phone no longer.</summary>
    public void Cleanup()
    {
        bgAssetHolder.Release();
        if (Owner != null)
            Owner.InputLocker.OnStateChanged -= OnSmartPhoneLockStateChange;
    }

    /// <param name="onComplete">Runs when it shows.</param>
    public void ChangeWallPaper(int id, Action? onComplete = null)
    {
        (Bg.Texture, Bg.Colour) = (null, Color.Black);
        bgAssetHolder.ReleaseAsset();
        bgAssetHolder.LoadUI(AssetPath.OmbrPhone.BG.Of(id), picture =>
        {
            (Bg.Texture, Bg.Colour) = (picture, Color.White);
            onComplete?.Invoke();
        });
    }

    public void EnabledAppButtons(SmartPhoneButtonFlag enabledFlag)
    {
        foreach (var button in Buttons)
            button.EnabledButton((button.Type & enabledFlag) != 0);
    }

    /// <summary>Takes them over into the phone, and shows all that it knows.</summary>
    public void UpdateBadges(IReadOnlyList<PhoneBadgeStatus> badges)
    {
        if (Owner == null)
            return;
        Owner.SetiveBadgeDic(badges);
        UpdateBadges(Owner.ActiveBadgeDic);
    }

    public void UpdateBadges(IReadOnlyDictionary<PhoneAppType, PhoneBadgeStatus> badges)
    {
        foreach (var (app, badge) in badges)
            UpdateBadge(app, badge.BadgeParam);
    }

    /// <summary>Apps that look after their badges themselves are left alone.</summary>
    public void UpdateBadge(PhoneAppType app, int num)
    {
        var (flag, isCounted) = app switch
        {
            PhoneAppType.AdventureNotebook => (SmartPhoneButtonFlag.Daily, false),
            PhoneAppType.Inventory => (SmartPhoneButtonFlag.Inventory, false),
            PhoneAppType.News => (SmartPhoneButtonFlag.News, false),
            PhoneAppType.Present => (SmartPhoneButtonFlag.Present, true),
            PhoneAppType.Friend => (SmartPhoneButtonFlag.Friend, false),
            PhoneAppType.Status => (SmartPhoneButtonFlag.Sns, false),
            PhoneAppType.HonoraryTitle => (SmartPhoneButtonFlag.HonoraryTitle, true),
            PhoneAppType.Gallery => (SmartPhoneButtonFlag.Gallery, false),
            _ => (SmartPhoneButtonFlag.None, false),
        };
        Badge(flag, num, isCounted);
    }

    /// <param name="num">Messages that wait for the player.</param>
    public void UpdateQuestButtonBadge(int num) => Badge(SmartPhoneButtonFlag.Quest, num, isCounted: false);

    /// <summary>Counts what the one who is played has learned.</summary>
    public void UpdateSkillButtonBadge()
    {
        var isTooEarly = EventManager.I.IsTutorial && UserManager.I.MyUserModel?.TutorialStatus < AbilityLesson;
        var count = !isTooEarly && LocalPlayer.MainChara() is { } character
            ? AbilityProductionManager.I.CountNewAbilities(character.DataSet.UserCharacterId)
            : 0;
        Badge(SmartPhoneButtonFlag.Ability, count, isCounted: true);
    }

    /// <summary>The handler of all buttons.</summary>
    public void OnTouchApp(SmartPhoneHomeButton button) => OpenApp(button.Type);

    /// <summary>Opens the thread of a quest.</summary>
    public void OpenQuestTalk(int questId) => OpenApp(SmartPhoneButtonFlag.Quest, questId);

    /// <inheritdoc cref="PanelSmartPhone.OpenApp"/>
    public void OpenApp(SmartPhoneButtonFlag app, int value = -1)
    {
        if (Owner != null)
            Owner.OpenApp(app, FindButton(app) is { } button ? button.Transform : null, true, value);
    }

    protected override void OnStartOpen() => ChangeWallPaper(GlobalDataManager.I.LoadOmbrPhoneWallPaperId());

    protected override Tween? CreateOpenTween() => null;

    protected override void OnCompleteOpenTween()
    {
    }

    protected override void OnStartClose(bool isAllClose)
    {
    }

    protected override Tween? CreateCloseTween() => null;

    protected override void OnDestroyed()
    {
        Cleanup();
        base.OnDestroyed();
    }

    SmartPhoneHomeButton? FindButton(SmartPhoneButtonFlag app) => Array.Find(Buttons, button => button.Type == app);

    void Badge(SmartPhoneButtonFlag app, int num, bool isCounted)
    {
        if (FindButton(app) is not { } button)
            return;
        if (isCounted)
            button.UpdateBadgeTextNumOnly(num);
        else
            button.UpdateBadgeMarkFlagOnly(num);
    }

    /// <summary>The buttons rest while the phone moves or an app is open.</summary>
    void OnSmartPhoneLockStateChange()
    {
        phoneHold?.Dispose();
        phoneHold = Owner != null && Owner.InputLocker.IsLocked ? InputLocker.Hold(Owner) : null;
    }
}

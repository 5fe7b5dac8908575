using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// The apps. A new one is a line in the table; its button shows by itself.
public sealed partial class PanelSmartPhone
{
    const string Folder = "OmbrPhone/";
    const double ExpandTime = 0.36;
    const double ContractTime = 0.2;

    static readonly Dictionary<SmartPhoneButtonFlag, PhoneApp> Apps = new()
    {
        [SmartPhoneButtonFlag.Quest] = PhoneApp.Of<PanelSmartPhoneTalkApp>("PanelSmartPhoneTalkApp", prepare: static (_, app, questId) =>
        {
            app.RequestedOpenId = questId;
            if (GlobalDataManager.I.CurrentLog is { } call)
                app.TalkStartSetUp(call);
        }),
        [SmartPhoneButtonFlag.Friend] = PhoneApp.Of<PanelSmartPhoneFriend>("PanelSmartPhoneFriend"),
        [SmartPhoneButtonFlag.Sns] = PhoneApp.Of<PanelSmartPhoneCharacterInfo>("PanelSmartPhoneCharacterInfo"),
        [SmartPhoneButtonFlag.Profile] = PhoneApp.Of<PanelSmartPhoneProfile>("PanelSmartPhoneProfile"),
        [SmartPhoneButtonFlag.Option] = PhoneApp.Of<PanelSmartPhoneOption>("PanelSmartPhoneOption"),
        [SmartPhoneButtonFlag.Map] = PhoneApp.Of<PanelSmartPhoneTaxi>("PanelSmartPhoneTaxi"),
        [SmartPhoneButtonFlag.Meeting] = PhoneApp.Of<PanelSmartPhoneTaxi>("PanelSmartPhoneTaxi", prepare: static (_, taxi, _) => taxi.IsMeeting = true),
        [SmartPhoneButtonFlag.Inventory] = PhoneApp.Of<PanelSmartPhoneInventory>("PanelSmartPhoneInventory"),
        [SmartPhoneButtonFlag.Daily] = PhoneApp.Of<PanelSmartPhoneAdventureNotebook>("PanelSmartPhoneAdventureNotebook"),
        [SmartPhoneButtonFlag.Ability] = PhoneApp.Of<PanelSmartPhoneNewAbility>("PanelSmartPhoneNewAbility", prepare: static (phone, app, _) =>
        {
            app.SetupUserCharacters(phone.AbilitySetItem ?? LocalPlayer.User()!.Charas.ConvertAll(static member => member.DataSet.UserCharacter!));
            phone.AbilitySetItem = null;
        }),
        [SmartPhoneButtonFlag.Present] = PhoneApp.Of<PanelSmartPhonePresent>("PanelSmartPhonePresent"),
        [SmartPhoneButtonFlag.HonoraryTitle] = PhoneApp.Of<PanelSmartPhoneHonoraryTitle>("PanelSmartPhoneHonoraryTitle"),
        [SmartPhoneButtonFlag.Gallery] = PhoneApp.Of<PanelSmartPhoneGallery>("PanelSmartPhoneGallery"),
        [SmartPhoneButtonFlag.Achievement] = PhoneApp.Of<PanelSmartPhoneAchievement>("PanelSmartPhoneAchievement"),
        [SmartPhoneButtonFlag.News] = PhoneApp.Of<PanelSmartPhoneNews>("PanelSmartPhoneNews", opened: static (phone, app) =>
        {
            if (!ShowPage(app, WebviewType.News))
                return;
            phone.UpdateBadge(PhoneAppType.News, 0);
            GlobalDataManager.I.OnOpenNews();
        }),
        [SmartPhoneButtonFlag.Help] = PhoneApp.Of<PanelSmartPhoneHelp>(
            "PanelSmartPhoneHelp", opened: static (_, app) => ShowPage(app, WebviewType.Help)),
    };

    /// <summary>Size of the phone's body behind an app.</summary>
    static readonly Vector3 ScaleSize = new(1.5f, 1.5f, 1);

    PanelSmartPhoneBase? currentApp;
    Routine? visit;
    Tween? resizing;
    int homeLocks;

    public PanelSmartPhoneHome? PanelHome { get; private set; }

    public PanelSmartPhoneSplashImage? PanelSplash { get; private set; }

    /// <summary>The app that opened together with the phone.</summary>
    public SmartPhoneButtonFlag OpendDirectoryAppType { get; private set; }

    /// <summary>Whom the next opening of the abilities shows instead of the party.</summary>
    public List<UserCharacter>? AbilitySetItem { get; set; }

    static SmartPhoneButtonFlag ExistingApps { get; } = Apps.Keys.Aggregate(static (all, app) => all | app);

    /// <summary>Opens the phone with an app instead of the home screen.</summary>
    public void OpenAppDirectly(SmartPhoneButtonFlag appType)
    {
        Open();
        if (PanelHome != null)
            PanelHome.CloseImmediate();
        OpenApp(appType, null, true);
        OpendDirectoryAppType = appType;
    }

    /// <summary>Opens an app in place of the one that is open.</summary>
    /// <param name="root">Where it grows from, or null for the middle.</param>
    /// <param name="isFullScreen">It covers the stage and not just the phone's screen.</param>
    /// <param name="value">What the app is to show, or −1.</param>
    public void OpenApp(SmartPhoneButtonFlag appType, Transform? root, bool isFullScreen, int value = -1)
    {
        CloseCurrentApp(true);
        OpendDirectoryAppType = SmartPhoneButtonFlag.None;
        if (Apps.TryGetValue(appType, out var app))
            visit = Run(Visit(app, appType, root, isFullScreen, value));
    }

    /// <summary>Loads a panel and opens it on the phone. It isn't one of the apps: whoever opens it also destroys it.</summary>
    /// <param name="initialize">Gets the panel before its set-up.</param>
    public Routine OpenSmartPhonePanel<T>(
        string resourceName, Transform? root, bool isAllScreen, Action<T>? onComplete = null, bool isOpenImmediate = false, Action<T>? initialize = null)
        where T : PanelSmartPhoneBase => UIManager.I.Run(LoadPanel<T>(resourceName, root, isAllScreen, panel =>
    {
        if (isAllScreen)
        {
            ExpandOmbrPhoneSize();
            panel.OnBeginClose += ContractOmbrPhoneSize;
        }

        if (isOpenImmediate)
            panel.OpenImmediate();
        else
            panel.Open();
        onComplete?.Invoke(panel);
    }, initialize));

    public void CloseCurrentApp(bool isImmediate)
    {
        if (!isImmediate)
        {
            if (currentApp != null)
                currentApp.Close();
            return;
        }

        visit?.Stop();
        visit = null;
    }

    /// <summary>Leaves the app.</summary>
    public void OnBackHome()
    {
        if (homeLocks == 0)
            CloseCurrentApp(false);
    }

    /// <summary>Puts the phone away.</summary>
    public void OnTouchClose()
    {
        if (homeLocks == 0)
            Close();
    }

    /// <summary>Puts the phone away, whatever goes on in it.</summary>
    public void AllClose()
    {
        CloseCurrentApp(true);
        homeLocks = 0;
        Close();
    }

    /// <summary>The phone can't be left until it was unlocked as often as locked.</summary>
    public void LockHomeButton(bool isLock) => homeLocks = System.Math.Max(homeLocks + (isLock ? 1 : -1), 0);

    public bool IsOpeningOrClosingPhone() =>
        IsOpeningApp || (currentApp != null ? currentApp.IsOpeningOrClosing : IsOpeningOrClosing);

    bool IsOpeningApp => PanelSplash != null && !PanelSplash.IsClosed;

    /// <returns>False if there is no such page.</returns>
    static bool ShowPage(PanelSmartPhoneWebView app, WebviewType type)
    {
        if (MasterDataManager.I.MasterWebviewUrls.TryGetValue(type, out var page))
        {
            app.SetupWebView(page.Url);
            return true;
        }

        app.SetupErrorMessage("目的のURLを発見できませんでした");
        return false;
    }

    /// <summary>An app from the tap on its button to its end. The phone's own buttons rest meanwhile.</summary>
    IEnumerator Visit(PhoneApp app, SmartPhoneButtonFlag type, Transform? root, bool isFullScreen, int value)
    {
        using var input = InputLocker.Hold(this);
        var template = new AssetHolder<SceneObject>();
        ExpandOmbrPhoneSize();
        try
        {
            PanelSplash!.Open(type, root);
            yield return template.LoadUITemplate(Folder + app.Template);
            while (PanelSplash.IsOpeningOrClosing)
                yield return null;
            if (!template.HasAsset)
                yield break;
            var panel = currentApp = CreatePanel<PanelSmartPhoneBase>(template.Asset!, isFullScreen);
            PanelSplash.Transform.SiblingIndex = AllScreenCanvas.ChildCount - 1;
            app.Prepare?.Invoke(this, panel, value);
            using (panel.InputLocker.Hold(this))
            {
                panel.MyCanvasGroup.Alpha = 0;
                yield return new WaitForCallback(done => panel.Setup(this, root, done));
            }

            panel.OpenImmediate();
            app.Opened?.Invoke(this, panel);
            yield return Wait.EndOfFrame;
            PanelSplash.Close();
            while (panel != null && panel.OpenCloseState is OpenCloseState.Opening or OpenCloseState.CompleteOpend)
                yield return null;
            ContractOmbrPhoneSize();
            while (panel != null && !panel.IsClosed)
                yield return null;
        }
        finally
        {
            EndVisit();
            template.Release();
        }
    }

    void EndVisit()
    {
        if (PanelSplash != null)
            PanelSplash.CloseImmediate();
        ContractOmbrPhoneSize();
        if (PanelHome != null && !IsClosing)
            PanelHome.OpenImmediate();
        if (currentApp == null)
            return;
        var app = currentApp;
        currentApp = null;
        app.CloseImmediate();
        app.DestroyPanel();
    }

    /// <summary>Makes a panel that is ready to open. Its template stays until the phone goes.</summary>
    IEnumerator LoadPanel<T>(string resourceName, Transform? root, bool isAllScreen, Action<T> onReady, Action<T>? initialize = null)
        where T : PanelSmartPhoneBase
    {
        if (!templates.TryGetValue(resourceName, out var template))
            templates.Add(resourceName, template = new AssetHolder<SceneObject>());
        if (!template.HasAsset)
            yield return template.LoadUITemplate(resourceName);
        if (this == null || !template.HasAsset)
            yield break;
        var panel = CreatePanel<T>(template.Asset!, isAllScreen);
        initialize?.Invoke(panel);
        yield return new WaitForCallback(done => panel.Setup(this, root, done));
        if (panel == null)
            yield break;
        panel.CloseImmediate();
        onReady(panel);
    }

    T CreatePanel<T>(SceneObject template, bool isAllScreen) where T : PanelSmartPhoneBase
    {
        var copy = Instantiate(template, isAllScreen ? AllScreenCanvas : RootCanvas);
        if (copy.Get<T>() is not { } panel)
            throw new InvalidOperationException($"{template.Name} has no {typeof(T).Name}.");
        panel.Name = EngineUtility.GetNameWithoutClone(panel.Name);
        (panel.Transform.LocalPosition, panel.Transform.LocalScale, panel.MyRectTransform.SizeDelta) = (Vector3.Zero, Vector3.One, Vector2.Zero);
        return panel;
    }

    /// <summary>The phone comes so near that the app fills the stage.</summary>
    void ExpandOmbrPhoneSize()
    {
        resizing?.Kill();
        resizing = SmartPhone.ScaleTo(ScaleSize, ExpandTime).OnComplete(() => RenderBackGround.Object.Active = false);
    }

    void ContractOmbrPhoneSize()
    {
        RenderBackGround.Object.Active = true;
        resizing?.Kill();
        resizing = SmartPhone.ScaleTo(1, ContractTime);
    }
}

/*
 * Decides which HUD buttons and signs show, from the room type, the state of a dungeon run and the
 * player's tutorial status. SetupBattlePanel sets the menu flags and then calls
 * SetActiveDungeonPanel, which ends in UpdateBonusPlateList to place what shares the left edge.
 * The visibility of TimeDisplay and SmartphoneButton doubles as state: UpdateBonusPlateList and
 * SyncTaxis read it back, so it has to be set before they run. SetupEventBanners fills the banner
 * list and subscribes to bonus expiry; ReleaseBanners ends that subscription.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// What shows in which kind of room, and for which player.
public sealed partial class PanelBattle
{
    /// <summary>Of a banner, from the next.</summary>
    const float BannerHeight = 56;

    /// <summary>
    /// Taken off once when the plate list is drawable, however many plates it holds.
    /// </summary>
    const float PlateHeight = 35;

    /// <summary>From these lessons on, the first menus and all menus are there.</summary>
    const int FirstMenusStatus = 5;

    /// <summary>
    /// A status from 5 to 29 shows the first menus but still hides the rest.
    /// </summary>
    const int AllMenusStatus = 30;

    [Stored] public YarvButton RetireButton;
    [Stored] public YarvButton FoodButton;
    [Stored] public NewAbilityButton NewAbilityButton;
    [Stored] public PanelTeamCharacters TeamMember;
    [Stored] public RectTransform TaxiScrollRoot;
    [Stored] public SceneObject NormalTaxiButton;

    /// <summary>Unfolds the buttons below.</summary>
    [Stored] public SceneObject TaxiListButton;

    /// <summary>To dungeons.</summary>
    [Stored] public SceneObject SundayTaxiButton;
    [Stored] public SceneObject EventTaxiButton;
    [Stored] public SceneObject RushButton;
    /// <summary>
    /// Template that MakeBanner clones; it stays hidden itself.
    /// </summary>
    [Stored] public YarvParamButton EventBannerButtonBase;
    [Stored] public RectTransform BonusPlateRoot;

    /// <summary>Hidden during the very first lessons.</summary>
    [Stored] public SceneObject[] InvalidateForFirstTutorials = [];

    [Stored] public SceneObject[] InvalidateForTutorials = [];

    /// <summary>Height of the time that an event's gifts last, in the field and in dungeons.</summary>
    [Stored] public float EtherBonusFieldY;

    [Stored] public float EtherBonusDungeonY;

    /// <summary>
    /// The index is the banner's slot from the top, and the count tells how far down the plates and
    /// the party start.
    /// </summary>
    readonly List<YarvParamButton> eventBannerButton = [];

    public BonusPlateList BonusPlateList { get; } = new();

    /// <summary>To be called in each new room.</summary>
    public void SetupBattlePanel()
    {
        var type = MmoManager.I.CurrentRoomType;
        // Wider than RoomType.Field: any room but a dungeon or an event counts here, while the
        // quest button and the banners need exactly Field.
        var isField = type is not (RoomType.Dungeon or RoomType.Event);
        EnabledLeftTopMenu = isField && EventManager.I.IsEnableCoreMachineUI || type == RoomType.Dungeon;
        EnabledCenterTopMenu = type != RoomType.Event;
        EnabledRightTopMenu = isField && EventManager.I.IsEnableSmartPhoneUI;
        // Has to come before the next flag, which stays off while the matching panel is open or
        // about to open.
        if (type != RoomType.Dungeon)
            PanelMatchingMain.WillOpen = false;
        EnabledCenterBottomMenu = !PanelMatchingMain.WillOpen && !PanelMatchingMain.IsOpen;
        SetActiveDungeonPanel(type == RoomType.Dungeon);
        // SetActiveDungeonPanel has just enabled this button for an event room, so it is switched
        // off again afterwards.
        if (!isField)
            NewAbilityButton.SetEnable(false);
        // SetActiveDungeonPanel can hide the phone and capsule buttons but doesn't bring them
        // back, so both are set here.
        SetActiveSmartphoneButton(isField);
        DevelopingButton.Object.Active = isField;
        QuestNaviButtonRoot.Object.Active = type == RoomType.Field;
    }

    /// <summary>Also when the run of a dungeon begins or ends.</summary>
    public void SetActiveDungeonPanel(bool isActive)
    {
        // A single-deck room needs the main character alive; elsewhere one living character keeps
        // the run going.
        var isAlive = MmoManager.I.IsSingleDeckRoom() ? UserManager.I.IsMainCharaAlive : UserManager.I.IsAnyCharaAlive;
        var isRun = isActive && isAlive && GlobalDataManager.I.DungeonManager.IsPlayingStatus;
        var isRush = BattleSceneManager.I.RushState != RushState.End;
        // While a rush is on, both groups of dungeon signs stay hidden, even inside a dungeon.
        ShowDungeonSigns(isActive && !isRush, isRun && !isRush);
        NewAbilityButton.SetEnable(!isActive);
        if (isActive)
        {
            SetActiveSmartphoneButton(false);
            DevelopingButton.Object.Active = false;
        }

        FoodButton.SetEnable(!isActive || !GlobalDataManager.I.DungeonManager.IsNoFood);
        // Comes after ShowDungeonSigns, because the plates move down only if TimeDisplay is
        // active.
        UpdateBonusPlateList();
    }

    void ShowDungeonSigns(bool isInside, bool isRun)
    {
        // These need a run in progress, while the inventory and the party below stay for the whole
        // visit.
        TimeDisplay.Object.Active = BossTimeDisplay.Object.Active = RetireButton.Object.Active = isRun;
        InventoryButton.Object.Active = TeamMember.Object.Active = isInside;
        EtherBonus.SetAnchoredPositionY(isRun ? EtherBonusDungeonY : EtherBonusFieldY);
    }

    /// <summary>To be called on each arrival: the player's lessons decide what is there.</summary>
    public void SetupForFastTravel()
    {
        // Without a user model the status is 0, which hides both groups.
        var status = UserManager.I.MyUserModel?.TutorialStatus ?? 0;
        foreach (var menu in InvalidateForFirstTutorials)
            menu.Active = status >= FirstMenusStatus;
        foreach (var menu in InvalidateForTutorials)
            menu.Active = status >= AllMenusStatus;
        if (MmoManager.I.CurrentRoomType == RoomType.Field)
            SetupTutorialMenus();
        FaceIconRoot.AnchoredPosition = status < AllMenusStatus ? new Vector2(-18, 14) : new Vector2(-27, 90.7f);
    }

    /// <summary>Banners, the signs of an event's gifts and the party share the left edge.</summary>
    public void UpdateBonusPlateList()
    {
        var isField = MmoManager.I.CurrentRoomType == RoomType.Field;
        foreach (var banner in eventBannerButton)
            banner.Object.Active = isField;
        // In the field, two banners give -112. A drawable plate list makes that -147, and the
        // party moves by min(0, -147 + 100) = -47. One banner with plates gives -91, so the party
        // stays where it is.
        var y = isField ? -BannerHeight * eventBannerButton.Count : TimeDisplay.Object.Active ? EtherBonusDungeonY - EtherBonusFieldY : 0;
        BonusPlateList.UpdateView(BonusPlateRoot, new Vector2(10, y - 142));       // below the time that capsules charge faster
        if (BonusPlateList.IsDrawable)
            y -= PlateHeight;
        DeckMembers.SetAnchoredPositionOffset(new Vector2(0, System.Math.Min(0, y + 100)));
    }

    /// <summary>To be called when the player may ride to more places than before.</summary>
    public void SyncTaxis() => SetActiveSmartphoneButton(SmartphoneButton.Object.Active);

    void SetActiveSmartphoneButton(bool value)
    {
        SmartphoneButton.Object.Active = value;
        TaxiScrollRoot.Object.Active = value;
        NormalTaxiButton.Active = value;
        SundayTaxiButton.Active = value && DungeonScheduler.I.GetTravelableDungeonGroupIds().Length > 0;
        EventTaxiButton.Active = value && ProvinceScheduler.I.HasEventFastTravelPoint();
        RushButton.Active = value && !SchoolSceneManager.IsLocked(SchoolSceneState.BossRush);
        // Reads the three buttons set just above, so it must stay last; with none of them there is
        // nothing to unfold.
        TaxiListButton.Active = SundayTaxiButton.Active || EventTaxiButton.Active || RushButton.Active;
    }

    void SetupTutorialMenus()
    {
        EnabledRightTopMenu = EventManager.I.IsEnableSmartPhoneUI;
        EnabledLeftTopMenu = EventManager.I.IsEnableCoreMachineUI;
    }

    /// <summary>
    /// Call once per panel: it appends to the list without clearing it and adds a handler.
    /// </summary>
    void SetupEventBanners()
    {
        if (GlobalDataManager.I.BannerInfoList is { } banners)
            foreach (var banner in banners)
                if (banner.CloseAt > TimeManager.I.UtcNow() && banner.BannerId > 0)
                    eventBannerButton.Add(MakeBanner(banner));
        EventBannerButtonBase.Object.Active = false;
        GlobalDataManager.I.ExpireBonusAction += UpdateBonusPlateList;
    }

    YarvParamButton MakeBanner(BannerInfo banner)
    {
        var button = Instantiate(EventBannerButtonBase, EventBannerButtonBase.Transform.Parent);
        button.Object.Active = true;
        // The count is read before the new banner is added, so the first sits at -130 and the
        // third at -56 * 2 - 130 = -242.
        button.RectTransform.AnchoredPosition = new Vector2(106, -BannerHeight * eventBannerButton.Count - 130);
        // The click handler gets the event's id, whereas the picture below is chosen by the
        // banner's id.
        button.IntParam = banner.EventId;
        button.OnClickIntParam = OnClickEventBannerButton;
        var picture = button.ButtonBg!.Add<LoadAsyncImage>();
        picture.LoadAsync(AssetPath.EventFieldEventBanner.Of(banner.BannerId));
        return button;
    }

    void ReleaseBanners()
    {
        // Pairs with the subscription in SetupEventBanners, which would otherwise keep calling
        // this panel; skipped when the manager is no longer valid.
        if (GlobalDataManager.IsValid)
            GlobalDataManager.I.ExpireBonusAction -= UpdateBonusPlateList;
        BonusPlateList.Release();
    }
}

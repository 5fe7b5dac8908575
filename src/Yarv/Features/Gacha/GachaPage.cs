using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One machine: the prizes that it boasts of, one after the other, how long it stands there, and the ways to turn it.</summary>
public sealed class GachaPage : Component
{
    const double SlideTime = 0.15;
    const double HideTime = 0.1;
    const float SlideWidth = 25;

    // Seconds for which a prize is shown.
    const int TimeAfterClick = 10;
    const int TimeOfJobs = 10;
    const int TimeOfThings = 5;

    static readonly TimeSpan PlayersZone = TimeSpan.FromHours(9);

    [Stored] public Image TitleBackground;
    [Stored] public Image PickupBackground;
    [Stored] public Image StatusBackground;
    [Stored] public GachaPickupItem PickupItem;

    /// <summary>Holds both arrows, and breathes.</summary>
    [Stored] public RectTransform ArrowsRoot;

    /// <summary>Is copied for each prize; its icon marks the one that is shown.</summary>
    [Stored] public YarvButton PickupPositionBase;

    /// <summary>Until when the machine stands there.</summary>
    [Stored] public Label LimitText;

    /// <summary>Tells the chances, where gold is at stake.</summary>
    [Stored] public SceneObject GachaDescButton;

    [Stored] public SceneObject MedalView;
    [Stored] public RawImage MedalIcon;
    [Stored] public StoredValueDisplay MedalText;

    /// <summary>Is copied for each way to turn the machine. A raw image on it shows the medal that pays.</summary>
    [Stored] public YarvButton ButtonBase;

    readonly PrizePictures pictures = new();
    readonly List<YarvButton> pickupPositions = [];

    /// <summary>Held while one prize makes room for the next, and while the page is hidden.</summary>
    readonly Locker pickupLocker = new();

    SchoolSceneManagerStateGacha state = null!;
    ModelGacha model;
    int currentPickupIndex;
    int updateSecCount;

    List<ModelGachaItem> Pickups => model.PickUpItemList;

    /// <summary>Ends when all pictures are there.</summary>
    public IEnumerator Setup(ModelGacha gacha, SchoolSceneManagerStateGacha owner)
    {
        (model, state) = (gacha, owner);
        using var still = pickupLocker.Hold(this);
        LimitText.Text = TimeManager.HasLimit(gacha.EndAt) ? GetLimitText(gacha.EndAt + PlayersZone) : "";
        var limit = (RectTransform)LimitText.Transform.Parent!;
        (limit.AnchoredPosition, limit.SizeDelta) = gacha.IsMedalMode ? (new(-20, 0), new(240, 45)) : (Vector2.Zero, new Vector2(280, 45));
        (GachaDescButton.Active, MedalView.Active) = (!gacha.IsMedalMode, gacha.IsMedalMode);
        yield return pictures.LoadHeaderImage(gacha.HeaderImgId, sprite => TitleBackground.Sprite = sprite);
        yield return pictures.LoadPickupBackground(gacha.BackGroundImgId, sprite => PickupBackground.Sprite = sprite);
        yield return pictures.LoadStatusBackground(gacha.BackGroundImgId, sprite => StatusBackground.Sprite = sprite);
        AddPositions();
        ArrowsRoot.ScaleTo(Axis.X, 0.98f, 0.6).Loops(-1, Loop.BackAndForth);
        yield return SetupPickUpList(0);
        PickupItem.SetActiveNonUI(true, 0);
        yield return AddButtons();
        TimeManager.I.AddUpdatePerSec(Object, UpdatePerSec);
    }

    /// <summary>Medals of other kinds don't count here.</summary>
    public void UpdateMedalCount(UserMedal userMedal, double duration)
    {
        if (userMedal.ItemId == model.GachaButtonList[0].TicketId)
            MedalText.StartCount(userMedal.Amount, duration);
    }

    /// <inheritdoc cref="PanelGacha.SetActiveNonUI"/>
    public void SetActiveNonUI(bool active, double duration)
    {
        if (active)
            pickupLocker.Unlock();
        else
            pickupLocker.Lock();
        PickupItem.SetActiveNonUI(active, duration);
    }

    public void OnClickRightArrow() => Show(currentPickupIndex + 1);

    public void OnClickLeftArrow() => Show(currentPickupIndex - 1);

    public void OnClickContents() => state.OnClickContent(model);

    public void OnClickGachaDetail() => state.OnClickDetail(model);

    public void OnClickGachaBanner() => state.OnClickBanner(model);

    protected override void OnDestroyed() => pictures.CleanupResources();

    /// <summary>The pattern comes from the texts; with a wrong one, no end is shown.</summary>
    static string GetLimitText(DateTime end)
    {
        try
        {
            return end.ToString(MessageManager.I.Get(MessageKey.GACHA_LIMIT_TEXT));
        }
        catch (FormatException e)
        {
            Log.Warning($"{nameof(MessageKey.GACHA_LIMIT_TEXT)} is no pattern for dates: {e.Message}");
            return "";
        }
    }

    void AddPositions()
    {
        for (var i = 0; i < Pickups.Count; i++)
        {
            var (position, index) = (Instantiate(PickupPositionBase, PickupPositionBase.Transform.Parent), i);
            position.Object.Active = true;
            position.OnClick.Add(() => Show(index));
            pickupPositions.Add(position);
        }

        PickupPositionBase.Object.Active = false;
    }

    IEnumerator AddButtons()
    {
        Texture? medal = null;
        if (model.IsMedalMode)
        {
            if (model.GachaButtonList.Exists(button => button.TicketId != model.GachaButtonList[0].TicketId))
                Log.Error("ひとつの筐体に２種類以上のメダルは未対応");
            yield return pictures.LoadSmallItemTexture(model.GachaButtonList[0].TicketId, texture => medal = texture);
            MedalIcon.Texture = medal;
        }

        foreach (var way in model.GachaButtonList)
        {
            var button = Instantiate(ButtonBase, ButtonBase.Transform.Parent);
            button.Object.Active = true;
            var price = button.ButtonBg!.Get<RawImage>(Scope.Children)!;
            (price.Object.Active, price.Texture) = (model.IsMedalMode, medal);
            yield return pictures.LoadButtonImage(way.ButtonImgId, sprite => button.ButtonBg!.Sprite = sprite);
            button.OnClick.Add(() => state.OnClickGacha(way));
        }

        ButtonBase.Object.Active = false;
    }

    void UpdatePerSec()
    {
        if (--updateSecCount > 0)
            return;
        Run(SwitchPickupItem(currentPickupIndex + 1));
        updateSecCount = Pickups[currentPickupIndex].IsTypeEqual(GachaItemType.Chara) ? TimeOfJobs : TimeOfThings;
    }

    /// <summary>The player wants to see another one.</summary>
    void Show(int index)
    {
        updateSecCount = TimeAfterClick;
        Run(SwitchPickupItem(index));
    }

    /// <summary>One goes to the side, the next comes from the other. Beyond the last stands the first.</summary>
    IEnumerator SwitchPickupItem(int nextIndex)
    {
        if (pickupLocker.IsLocked || nextIndex == currentPickupIndex)
            yield break;
        var (rect, group) = (PickupItem.MyRectTransform, PickupItem.MyCanvasGroup);
        using (pickupLocker.Hold(this))
        {
            var side = nextIndex < currentPickupIndex ? SlideWidth : -SlideWidth;
            currentPickupIndex = (nextIndex + Pickups.Count) % Pickups.Count;
            rect.AnchorTo(Axis.X, side, SlideTime);
            PickupItem.SetActiveNonUI(false, HideTime);
            yield return group.FadeTo(0, SlideTime);
            yield return SetupPickUpList(currentPickupIndex);
            rect.AnchoredPosition = new Vector2(-side, 0);
            rect.AnchorTo(Axis.X, 0, SlideTime);
        }

        if (!pickupLocker.IsLocked)
            PickupItem.SetActiveNonUI(true, HideTime);
        yield return group.FadeTo(1, SlideTime);
    }

    IEnumerator SetupPickUpList(int index)
    {
        foreach (var (i, position) in pickupPositions.Index())
            position.ButtonIcon!.Object.Active = i == index;
        return PickupItem.Setup(Pickups[index]);
    }
}

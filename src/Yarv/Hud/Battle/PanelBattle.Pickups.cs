using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.WebAPI.Model;

namespace Yarv;

// Money, and all that flies to the HUD.
public sealed partial class PanelBattle
{
    /// <summary>Most pieces that fly for one find.</summary>
    const int ItemDropNumMax = 5;

    /// <summary>Seconds in which money counts up.</summary>
    const double CountTime = 0.5;

    /// <summary>Seconds by which each star in the air makes the next one slower.</summary>
    const double ExpDelay = 0.1;

    const double DeliverTime = 0.3;

    [Stored] public StoredValueDisplay CoinDisplay;
    [Stored] public StoredValueDisplay GoldDisplay;

    /// <summary>They take turns to rise over the money.</summary>
    [Stored] public Label[] CoinPlusTexts = [];

    [Stored] public YarvButton InventoryButton;

    /// <summary>The capsule machine.</summary>
    [Stored] public YarvButton DevelopingButton;

    [Stored] public RectTransform ItemPhotoRoot;
    [Stored] public ItemPhoto[] CatchItemPhotos = [];

    /// <summary>Names the capsule that the player has found.</summary>
    [Stored] public CatchItemName CapsuleName;
    [Stored] public RectTransform CatchExpParent;
    [Stored] public RectTransform CatchScoreParent;

    readonly FlierPool<CatchItem> catchItems = new("catchitem");
    readonly FlierPool<DeliverItem> deliveries = new("deliveritem");
    readonly FlierPool<CatchEffectItem> effectItems = new("catcheffectitem");
    readonly FlierPool<CatchExp> catchExps = new("catchexp");
    readonly FlierPool<CatchScore> catchScores = new("catchscore");
    readonly ItemThumbnailPool catchItemThumbnailPool = new();
    readonly Queue<CaughtItem> caughtItems = new(10);
    Tween?[] coinPlusTweens = [];
    int coinNextPlayId;
    int catchExpNum;

    /// <summary>The next name is spoken by who found it.</summary>
    public bool IsPlayCatchItemVoice { get; set; }

    /// <summary>Stars or capsules are still on their way here.</summary>
    public bool IsCatching => Object.ActiveInTree && (catchExpNum > 0 || capsules.IsBusy);

    /// <summary>Where finds go, in the world of the interface.</summary>
    internal Vector3 ItemCatchPosition => IsDungeon ? InventoryButton.Transform.Position : ItemPhotoRoot.Position;

    internal Vector3 CoinCatchPosition =>
        IsDungeon || CoinDisplay.Icon == null ? InventoryButton.Transform.Position : CoinDisplay.Icon.Transform.Position;

    /// <summary>The counters show what the player has.</summary>
    public void SyncUser()
    {
        CoinDisplay.Value = UserManager.I.Money;
        GoldDisplay.Value = UserManager.I.Gold;
    }

    public void StartCountCoin() => CoinDisplay.StartCount(UserManager.I.Money, CountTime);

    public void StartCountGold(int gold) => GoldDisplay.StartCount(gold, CountTime);

    /// <summary>Money has arrived. In dungeons it is counted at the end.</summary>
    public void AddCoin(int addCoinNum)
    {
        if (IsDungeon)
            return;
        StartCountCoin();
        var index = coinNextPlayId;
        coinNextPlayId = (index + 1) % CoinPlusTexts.Length;
        coinPlusTweens[index]?.Kill();
        var text = CoinPlusTexts[index];
        var y = CoinDisplay.Text!.RectTransform.AnchoredPosition.Y;
        (text.Text, text.Colour, text.Object.Active) = (addCoinNum.ToString("+#,0"), text.Colour.Faded(1), true);
        coinPlusTweens[index] = new TweenSequence()
            .Append(text.RectTransform.AnchorTo(Axis.Y, y + 32, 0.5).From(y))
            .Append(text.FadeTo(0, 0.25))
            .On(text)
            .OnComplete(() => text.Object.Active = false);
    }

    /// <summary>A find flies to the HUD, which then names it.</summary>
    /// <param name="itemId">Of its icon, or of the recipe.</param>
    /// <param name="eventItemNum">What an event has added.</param>
    /// <param name="uiPos">Where it was dropped, in the field.</param>
    /// <param name="onComplete">Runs when the first piece arrives.</param>
    public void CatchItem(
        int itemId, ItemCategory category, string itemName, int itemNum, int eventItemNum, Vector3 uiPos, Character catcher,
        Action? onComplete = null)
    {
        SoundManager.I.PlayOnce(SoundType.SE, Cues.Collected);
        var flights = GlobalDataManager.I.SettingManager.DropItemNum ? 1 : System.Math.Clamp(itemNum, 1, ItemDropNumMax);
        for (var i = 0; i < flights; i++)
        {
            Action? onArrived = i > 0 ? null : () =>
            {
                caughtItems.Enqueue(new CaughtItem(itemId, category, itemName, itemNum, eventItemNum, IsPlayCatchItemVoice));
                IsPlayCatchItemVoice = false;
                onComplete?.Invoke();
            };
            if (catchItems.Take(BattleSceneManager.I.Transform) is { } flier)
                flier.StartCatch(itemId, category, uiPos, catcher, catchItemThumbnailPool, onArrived);
            else
                onArrived?.Invoke();
        }
    }

    /// <param name="duration">Seconds to the HUD.</param>
    public void CatchExp(int num, BaseObject dropper, double duration, Action? onComplete = null)
    {
        if (catchExps.Take(CatchExpParent) is { } flier)
            flier.SetupCatch(num, dropper.Transform.Position, ExpCatchPosition, NextStar(duration), EndStar(onComplete));
        else
            onComplete?.Invoke();
    }

    /// <inheritdoc cref="CatchExp"/>
    public void CatchScore(BaseObject dropper, double duration, Action? onComplete = null)
    {
        if (PointView != null && catchScores.Take(CatchScoreParent) is { } flier)
            flier.SetupCatch(dropper.Transform.Position, PointView.MainScoreRoot.Position, NextStar(duration), EndStar(onComplete));
        else
            onComplete?.Invoke();
    }

    /// <summary>An effect finds its way from a place of the field to a character.</summary>
    public void CatchEffectItem(
        int effectId, Vector3 ownerPos, BaseObject target, CatchEffectItem.EffectMoveType type, Action? onComplete = null)
    {
        if (effectItems.Take(BattleSceneManager.I.Transform) is not { } flier)
        {
            onComplete?.Invoke();
            return;
        }

        flier.Transform.Position = ownerPos with { Z = target.GetCenterPosition().Z };
        flier.Transform.LocalScale = Vector3.One;
        flier.SetupCatch(effectId, target, type, onComplete);
    }

    /// <summary>An item goes from one character to another. Who isn't to be seen has it at once.</summary>
    public void DeliverItem(ConsumeItem item, BaseObject from, BaseObject to, Action? onComplete = null, double duration = DeliverTime)
    {
        if (to.IsVisible && deliveries.Take(BattleSceneManager.I.Transform) is { } flier)
            flier.StartDeliver(item, from, to, (float)duration, onComplete);
        else
            onComplete?.Invoke();
    }

    /// <summary>The coin beside the counter answers one that arrives.</summary>
    internal void PulseCoin()
    {
        if (!IsDungeon && CoinDisplay.Icon != null)
            CoinDisplay.Icon.Transform.ScaleTo(1, 0.2).From(new Vector3(1.5f)).Ease(Ease.OutBack);
    }

    static bool IsDungeon => MmoManager.I.CurrentRoomType == Proto.Game2room.RoomType.Dungeon;

    Vector3 ExpCatchPosition => IsDungeon ? InventoryButton.Transform.Position : DevelopingButton.Transform.Position;

    double NextStar(double duration) => duration + ExpDelay * catchExpNum++;

    Action EndStar(Action? onComplete) => () =>
    {
        catchExpNum--;
        onComplete?.Invoke();
    };

    void CreatePickups()
    {
        coinPlusTweens = new Tween?[CoinPlusTexts.Length];
        foreach (var text in CoinPlusTexts)
            text.Object.Active = false;
        foreach (var photo in CatchItemPhotos)
            photo.Object.Active = false;
    }

    void SetupCounters()
    {
        CoinDisplay.SetLimitValue(UserManager.I.MaxMoney);
        SyncUser();
    }

    IEnumerator LoadPickups()
    {
        AssetBundleLoading[] loads =
        [
            catchItems.Load(), deliveries.Load(), effectItems.Load(), catchExps.Load(), catchScores.Load(), capsules.Load(),
        ];
        foreach (var load in loads)
            yield return load;
    }

    void ReleasePickups()
    {
        catchItems.Release();
        deliveries.Release();
        effectItems.Release();
        catchExps.Release();
        catchScores.Release();
        capsules.Release();
        catchItemThumbnailPool.ReleaseAll();
    }

    /// <summary>Names one find after the other. The names stay until all have been read, and then leave together.</summary>
    void UpdateCatchItemName()
    {
        ItemPhoto? free = null;
        var isIdle = true;
        foreach (var photo in CatchItemPhotos)
        {
            if (photo.State is ItemPhoto.StateType.DispStart or ItemPhoto.StateType.Display)
                return;
            isIdle &= photo.State is ItemPhoto.StateType.Idle or ItemPhoto.StateType.DisplayIdle;
            if (photo.State == ItemPhoto.StateType.Idle && (free == null || free.State != ItemPhoto.StateType.Idle)
                || free == null && photo.State == ItemPhoto.StateType.DisplayIdle)
                free = photo;
        }

        if (caughtItems.Count > 0 && !CameraManager.I.IsPresenting)
            ShowName(free);
        else if (isIdle)
            foreach (var photo in CatchItemPhotos)
                if (photo.State == ItemPhoto.StateType.DisplayIdle)
                    photo.Remove();
    }

    void ShowName(ItemPhoto? free)
    {
        if (free == null)
            return;
        var item = caughtItems.Dequeue();
        foreach (var photo in CatchItemPhotos)
            photo.SetVisibleGetImage(false);
        free.Setup(
            catchItemThumbnailPool, item.Id, item.Category, item.Name, item.Num, item.EventNum,
            showGet: MmoManager.I.CurrentRoomType == Proto.Game2room.RoomType.Field, CountTime);
        if (item.HasVoice && LocalPlayer.MainChara() is { } finder)
            finder.PlayVoice(CharacterVoiceUtils.GetVoiceIdCatchItem());
    }

    readonly record struct CaughtItem(int Id, ItemCategory Category, string Name, int Num, int EventNum, bool HasVoice);
}

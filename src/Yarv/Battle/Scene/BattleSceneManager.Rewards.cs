/*
 * Books what the room grants and shows it flying to the player. UpdateRewardFromParam leads the
 * way: it finds the dropper, then handles items, money, experience and capsules in turn. Items and
 * money come before the check for the panel, so they are booked even when nothing can be shown.
 * What flies reports back through callbacks, which write the log or raise the panel's counters.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;
using Item = Yarv.Proto.Game2room.Item;
using Random = Engine.Random;

namespace Yarv;

// What the player wins: it is booked at once, and flies to him from whoever dropped it.
public sealed partial class BattleSceneManager
{
    /// <summary>Before, the player doesn't know what experience and capsules are for.</summary>
    const int LessonOfRewards = 50;

    readonly CachedObjectPool<CatchCoin> coins = new(1, 20);
    readonly AssetHolder<SceneObject> catchCoinAsset = new();

    /// <summary>
    /// Holds back only experience and capsules; items and coins don't ask for it.
    /// </summary>
    static bool KnowsRewards => UserManager.I.MyUser.UserModel!.TutorialStatus >= LessonOfRewards && !CommonEventAction.IsPlayingStory;

    /// <summary>The room has given the player something.</summary>
    public void UpdateRewardFromParam(GetRewardApiParam param)
    {
        var isDungeon = MmoManager.I.CurrentRoomType == RoomType.Dungeon;
        // In a dungeon the reward is also gathered by the DungeonManager, and the money isn't
        // added to the player's own here.
        if (isDungeon)
            GlobalDataManager.I.DungeonManager.AddReward(param.Reward);

        var catcher = UserManager.I.MyUser.MainChara;
        // Without a panel nothing can fly, so no dropper is looked for and the items below go
        // straight to the log.
        var dropper = Panel == null ? null : FindDropper(param);
        if (dropper is CollectionObjectBase collection)
            collection.OnReward();
        UpdateItems(param.Reward.Items ?? [], param.Reward.EventItems ?? [], dropper, catcher);
        UpdateMoney(param.Reward.Money, dropper, isBooked: !isDungeon);
        if (Panel == null)
            return;     // the field is only just being set up
        UpdateExp(param.Reward.Brave, dropper, catcher);
        // Capsules always need a place to fly from; without a dropper they start at the catcher
        // himself.
        UpdateCapsules(param.Reward.Cores ?? [], dropper == null ? catcher : dropper);
    }

    /// <param name="eventItemNum">How many more an event has given.</param>
    public void ShowCatchItem(MasterItem itemModel, int itemNum, int eventItemNum, BaseObject droper, Character catcher)
    {
        if (!CommonEventAction.IsPlayingStory)
            Fly(itemModel.IconId, ItemCategory.Item, itemModel.Name, itemNum, eventItemNum, droper, catcher);
    }

    /// <summary>
    /// When a story plays or the coin isn't loaded yet, this returns without calling onComplete, so
    /// nothing that must happen may depend on it.
    /// </summary>
    public void CatchCoin(BaseObject dropper, Action? onComplete = null)
    {
        if (CommonEventAction.IsPlayingStory || !catchCoinAsset.HasAsset)
            return;
        CacheableObject.InstantiateOrDequeue<CatchCoin>(coins, catchCoinAsset.Asset, Transform)!
            .SetupCatch(dropper, UserManager.I.MyUser.MainChara, onComplete);
    }

    /// <summary>Enemies count although they are dead. None when nobody is there from whom something could fly.</summary>
    static BaseObject? FindDropper(GetRewardApiParam param) => param.Dropper switch
    {
        ObjectType.StageObject => PlacementObjectManager.I.FindSyncBaseEvent(param.SyncId) as BaseObject,
        ObjectType.EnemyCharacter =>
            CharacterManager.I.FindCharacterFromSyncID(param.SyncId, TeamID.Enemy, out var enemy, true) ? enemy : null,
        _ => null,
    };

    static void LogItem(string name)
    {
        if (UIManager.I.PanelEventLog != null)
            UIManager.I.PanelEventLog!.Entry($"{LabelLog.GetItemNameWithColor(name)} を手に入れた！");
    }

    /// <summary>
    /// The whole list is booked before the first item is shown. An event's share is matched by item
    /// id and is 0 when there is none.
    /// </summary>
    void UpdateItems(List<Item> items, List<Item> eventItems, BaseObject? dropper, Character catcher)
    {
        GlobalDataManager.I.ItemManager.AddItemData(items);
        for (var i = 0; i < items.Count; i++)
            ShowItem(items[i], eventItems.Find(bonus => bonus.Id == items[i].Id)?.Num ?? 0, i, dropper, catcher);
    }

    /// <summary>
    /// Only shows, as the booking is done. An id without master data, or of another category, is
    /// passed over silently.
    /// </summary>
    void ShowItem(Item item, int eventNum, int index, BaseObject? dropper, Character catcher)
    {
        var masters = MasterDataManager.I;
        switch (ItemRules.GetItemCategory(item.Id))
        {
            case ItemCategory.Item when masters.MasterDataItems.Get(item.Id) is { } master:
                // Without a dropper the item is logged at once. A collection object keeps the full
                // number with its index for later. Otherwise the event's share is split off, as it
                // is contained in item.Num: 5 with 2 from the event are shown as 3 and 2.
                if (dropper == null)
                    LogItem(master.Name);
                else if (dropper is CollectionObjectBase collection)
                    collection.ReserveReward(master, item.Num, index, dropper, catcher);
                else
                    ShowCatchItem(master, item.Num - eventNum, eventNum, dropper, catcher);
                break;
            case ItemCategory.Recipe when masters.MasterDataRecipes.Get(item.Id) is { } recipe:
                if (dropper == null)
                    LogItem(recipe.Name);
                else
                    Fly(recipe.Id, ItemCategory.Recipe, recipe.Name, item.Num, 0, dropper, catcher);
                break;
        }
    }

    /// <summary>
    /// Voice and log entry wait for the callback of CatchItem, so the log doesn't run ahead of the
    /// picture.
    /// </summary>
    void Fly(int iconId, ItemCategory category, string name, int num, int eventNum, BaseObject dropper, Character catcher) =>
        Panel.CatchItem(iconId, category, name, num, eventNum, dropper.GetCenterPosition(), catcher, () =>
        {
            catcher.PlayOneShotVoice(CharacterVoiceUtils.VOICE_CATCH_ITEM);
            LogItem(name);
        });

    /// <param name="isBooked">Otherwise the dungeon's end brings it.</param>
    void UpdateMoney(int money, BaseObject? dropper, bool isBooked)
    {
        var users = UserManager.I;
        var wasFull = users.IsMaxMoney;
        if (isBooked)
            users.Money += money;
        // True only if the purse was full before and still is. A gain that just fills it still
        // counts up on the panel by the whole amount.
        var isFull = wasFull && users.IsMaxMoney;
        if (money > 0 && dropper != null)
            CatchCoin(dropper!, () =>
            {
                // The coin arrives later, and the panel may be gone by then.
                if (!isFull && Panel != null)
                    Panel.AddCoin(money);
            });
    }

    void UpdateExp(int exp, BaseObject? dropper, Character catcher)
    {
        if (exp < 1 || !KnowsRewards)
            return;
        // Without a dropper the experience shows at once; otherwise the panel counts it only when
        // it has arrived, and the effect on the catcher appears even if the panel is gone.
        if (dropper == null)
            Panel.OnUpdateBrave(exp);
        else
            Panel.CatchExp(exp, dropper, Random.Float(0.7f, 0.8f), () =>
            {
                if (Panel != null)
                    Panel.OnUpdateBrave(exp);
                EffectManager.I.Create(Effects.Arrives, catcher.GetCenterPosition(), Quaternion.Identity);
            });
    }

    void UpdateCapsules(List<CoreInfo> cores, BaseObject dropper)
    {
        if (!KnowsRewards)
            return;
        // Each capsule is told its index and the total number along with its rarity.
        for (var i = 0; i < cores.Count; i++)
            Panel.CatchCapsule(cores[i].CoreId, i, cores.Count, (CoreRare)cores[i].Rarity, dropper.GetCenterPosition());
    }
}

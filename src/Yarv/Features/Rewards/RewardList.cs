using System;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What was won in a dungeon, as icons: values first, then things, then capsules. A tap tells about one.</summary>
public sealed class RewardList : Component
{
    static readonly (int Id, Func<Reward, int> Amount)[] Values =
    [
        (107000001, static reward => reward.TicketNum),
        (101000001, static reward => reward.Brave),
        (100000001, static reward => reward.Money),
    ];

    [Stored] public RectTransform Contents;

    /// <summary>Shown when there is nothing.</summary>
    [Stored] public SceneObject NonItemText;

    readonly List<AssetBundleLoading> loads = [];
    readonly List<Transform> icons = [];

    /// <summary>Some icons are still missing.</summary>
    public bool IsLoading => loads.Exists(static load => load.Waiting);

    /// <summary>As far as they have been loaded.</summary>
    public IReadOnlyList<Transform> Icons => icons;

    static DungeonManager Dungeons => GlobalDataManager.I.DungeonManager;

    /// <summary>Shows what has been won in the player's dungeon so far, and what comes to it as long as the list is there.</summary>
    public void ShowAcquisition()
    {
        Dungeons.OnUpdateReward += UpdateAcquisition;
        UpdateAcquisition();
    }

    /// <summary>Takes the place of what was shown before.</summary>
    public void Show(Reward reward)
    {
        Clear();
        NonItemText.Active = !reward.IsRewardExists();
        foreach (var (id, amount) in Values)
            if (amount(reward) > 0)
                AddItem(id, amount(reward));
        foreach (var item in reward.Items ?? [])
            AddItems(item);
        foreach (var core in reward.Cores ?? [])
            AddCore(core);
    }

    protected override void OnDestroyed()
    {
        if (GlobalDataManager.IsValid)
            Dungeons.OnUpdateReward -= UpdateAcquisition;
        base.OnDestroyed();
    }

    void UpdateAcquisition() => Show(Dungeons.AcquisitionReward);

    void Clear()
    {
        foreach (var load in loads)
            load.Cancel();
        foreach (var icon in icons)
        {
            icon.Object.Active = false;     // its place is free at once
            Destroy(icon.Object);
        }

        loads.Clear();
        icons.Clear();
    }

    /// <summary>Each recipe stands by itself.</summary>
    void AddItems(Item item)
    {
        if (ItemRules.GetItemCategory(item.Id) != ItemCategory.Recipe)
            AddItem(item.Id, item.Num);
        else
            for (var i = 0; i < item.Num; i++)
                AddItem(item.Id, 1);
    }

    void AddItem(int id, int amount)
    {
        var item = ItemRules.CreateGeneralItem(id, amount);
        AddIcon(icon =>
        {
            icon.SetUpIcon(item, IconButtonMode.DungeonReward);
            icon.InvisibleName();
            icon.SetClickAction(() => PanelItemDetail.Show(this, item));
        });
    }

    void AddCore(CoreInfo core)
    {
        if (MasterDataManager.I.MasterCores.Get(core.CoreId) is not { } master)
            return;
        AddIcon(icon =>
        {
            icon.SetUpCoreIcon(master, (CoreRare)core.Rarity, IconButtonMode.ResultNonInfo);
            icon.InvisibleName();
            icon.SetClickAction(() => PanelItemDetail.Show(this, detail => detail.Setup(master, (CoreRare)core.Rarity)));
        });
    }

    void AddIcon(Action<IconButton> setUp) => loads.Add(IconButton.CreateIcon(Contents, icon =>
    {
        setUp(icon);
        icons.Add(icon.Transform);
    }));
}

using System;
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A row of the boss rush's rewards: for a rank or so many points, and what there is.</summary>
public sealed class RewardListItem : Component
{
    const int Medals = 3;

    [Stored] public Image BgImage;

    /// <summary>For the first three ranks, and for all else.</summary>
    [Stored] public Sprite[] BgSprites = [];

    [Stored] public SceneObject RankRoot;

    /// <summary>The medals of the first three.</summary>
    [Stored] public Image RankImage;

    [Stored] public Sprite[] RankNumSprites = [];

    /// <summary>From the fourth rank on: from which to which.</summary>
    [Stored] public SceneObject RankPointRoot;

    [Stored] public Label StartRank;
    [Stored] public Label EndRank;
    [Stored] public SceneObject PointRoot;
    [Stored] public Label PointText;

    /// <summary>Over what the player has got.</summary>
    [Stored] public SceneObject Cleared;

    /// <summary>Stands before the items, in place of the last of them.</summary>
    [Stored] public EmblemIcon Emblem;

    [Stored] public RewardItem[] Items = [];

    /// <summary>Of the only item that points bring.</summary>
    [Stored] public Label RewardName;

    public Action<GeneralItem>? OnClickItem { get; set; }

    public Action<Emblem>? OnClickEmblem { get; set; }

    /// <param name="next">The next row's, which begins where this one ends; null for the last.</param>
    public void Setup(RushRankReward reward, RushRankReward? next)
    {
        var isMedal = reward.Rank is >= 1 and <= Medals;
        BgImage.Sprite = BgSprites[isMedal ? reward.Rank - 1 : Medals];
        (RankRoot.Active, PointRoot.Active, Cleared.Active) = (true, false, false);
        (RankImage.Object.Active, RankPointRoot.Active) = (isMedal, !isMedal);
        if (isMedal)
            RankImage.Sprite = RankNumSprites[reward.Rank - 1];
        StartRank.Text = $"{reward.Rank}{(next is null ? "〜" : "")}";
        EndRank.Object.Active = next is not null;
        EndRank.Text = $"〜{next?.Rank - 1}";
        RewardName.Text = "";
        Show(reward.Emblem, reward.Rewards ?? []);
    }

    public void Setup(long point, GeneralItem? reward, bool isAccepted)
    {
        BgImage.Sprite = BgSprites[Medals];
        (RankRoot.Active, PointRoot.Active, Cleared.Active) = (false, true, isAccepted);
        PointText.Text = $"{point:#,0}";
        RewardName.Text = reward is null ? "" : MessageManager.I.GetPlainName(reward);
        Show(null, reward is null ? [] : [reward]);
    }

    public void OnClick(int slot)
    {
        if (Items[slot].Item is { } item)
            OnClickItem?.Invoke(item);
    }

    void Show(Emblem? emblem, List<GeneralItem> items)
    {
        Emblem.Object.Active = emblem is not null;
        Emblem.Setup(emblem, emblem is null ? null : () => OnClickEmblem?.Invoke(emblem));
        var slots = emblem is null ? Items.Length : Items.Length - 1;
        for (var i = 0; i < Items.Length; i++)
        {
            Items[i].Object.Active = i < slots && i < items.Count;
            Items[i].Setup(Items[i].Object.Active ? items[i] : null);
        }
    }
}

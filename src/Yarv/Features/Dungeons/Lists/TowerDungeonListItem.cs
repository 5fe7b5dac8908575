/*
 * Shows one tower floor as locked or open, with its name, number, marks and first-clear rewards.
 * The list calls Setup once per row; banner and reward icons arrive afterwards, while the texts
 * are there at once. Later only UpdateMatching changes the row, whenever the list hears about
 * companions.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A floor of a tower, with what it gives to whoever clears it first.</summary>
public sealed class TowerDungeonListItem : Component
{
    [Stored] public RectTransform LockedRoot;
    [Stored] public RectTransform UnlockedRoot;
    [Stored] public LoadAsyncImage BannerImage;
    [Stored] public Label DungeonName;
    [Stored] public RectTransform FirstRewardItemsRoot;
    [Stored] public Image FloorBase;
    [Stored] public Label FloorLabel;
    [Stored] public Image NewIcon;
    [Stored] public Image ClearedIcon;
    /// <summary>
    /// May be missing, in which case UpdateMatching does nothing.
    /// </summary>
    [Stored] public RecruitMark? MatchingIcon;

    Action? onClick;

    /// <param name="unlockMessage">What opens the floor; empty for an open one.</param>
    public void Setup(MasterDungeon data, int floor, string unlockMessage, bool isNew, bool isCleared, Action onClick)
    {
        this.onClick = onClick;
        var isLocked = unlockMessage != "";
        (LockedRoot.Object.Active, UnlockedRoot.Object.Active) = (isLocked, !isLocked);
        (NewIcon.Object.Active, ClearedIcon.Object.Active) = (isNew, isCleared);
        (DungeonName.Text, FloorLabel.Text) = (data.Name, $"{floor}階");
        // A locked floor keeps the colours of the template.
        if (!isLocked)
            (FloorBase.Colour, FloorLabel.Colour) = (Color.White, Color.Black);
        BannerImage.LoadAsync(AssetPath.TowerDungeonBanner.Of(data.ImageId));
        // The state at the time the list was fetched; later answers overwrite it.
        UpdateMatching(data.RecruitingFlg);
        // A floor without rewards may come with null, which counts as an empty list.
        Run(AddRewardItems(data.FirstRewards ?? [], isCleared));
    }

    public void UpdateMatching(bool isMatching)
    {
        if (MatchingIcon != null)
            MatchingIcon.UpdateMatching(isMatching);
    }

    public void OnClick() => onClick?.Invoke();

    IEnumerator AddRewardItems(List<GeneralItem> rewardItems, bool isAlreadyGet)
    {
        // Each icon is awaited before the next is begun, which keeps them in the order of the
        // rewards.
        foreach (var item in rewardItems)
            yield return IconButton.CreateIcon(FirstRewardItemsRoot, icon =>
            {
                icon.SetUpIcon(item, IconButtonMode.DungeonReward);
                icon.InvisibleName();
                // The rewards are for the first clearing, so on a cleared floor each is marked as
                // already received.
                if (isAlreadyGet)
                    icon.SetAlreadyGet();
            });
    }
}

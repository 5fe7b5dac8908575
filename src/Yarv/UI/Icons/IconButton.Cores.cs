using System;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Capsules, and boxes with a capsule inside.
public sealed partial class IconButton
{
    readonly AssetHolder<Texture> boxContentAssetHolder = new();
    RewardBoxResult? rewardBoxResult;

    /// <summary>Boxes look the same whatever is in them.</summary>
    public static int GetCoreIconId(MasterCore masterCore, CoreRare reality) =>
        masterCore.BoxIconId > 0 ? masterCore.BoxIconId
        : reality is >= CoreRare.C and <= CoreRare.Ss ? IconManager.GetCapsuleIconId(masterCore, reality)
        : 0;

    public void SetUpCoreIcon(MasterCore coreExtension, CoreRare reality, IconButtonMode mode, Action? onComplete = null)
    {
        BeginCore(mode);
        SetName(coreExtension.Name);
        ShowPicture(arrived => IconManager.LoadThumbnail(GetCoreIconId(coreExtension, reality), arrived), ItemSize, onComplete);
    }

    /// <summary>A box that shows later what was in it.</summary>
    public void SetUpBoxIcon(GeneralItem model, RewardBoxResult rewardBoxResult, IconButtonMode mode, Action? onComplete = null)
    {
        if (!Masters.MasterCores.TryGetValue(model.Id, out var box))
        {
            onComplete?.Invoke();
            return;
        }

        itemDataId = model.Id;
        this.rewardBoxResult = rewardBoxResult;
        BeginCore(mode);
        LoadBoxContentsData(rewardBoxResult, null);
        SetName(box.Name);
        ShowPicture(arrived => IconManager.LoadThumbnail(box.BoxIconId, arrived), ItemSize, onComplete);
    }

    /// <summary>Gets the picture of what was in the box.</summary>
    public void LoadBoxContentsData(RewardBoxResult rewardBoxResult, Action? onComplete)
    {
        if (!Masters.MasterCores.TryGetValue(rewardBoxResult.CoreId, out var core))
            return;
        var (thumbnail, icon) = (AssetPath.ItemIcon.Thumbnail, GetCoreIconId(core, rewardBoxResult.Rarity));
        boxContentAssetHolder.Load(
            thumbnail.GetAssetBundleName(icon), thumbnail.GetTextureAssetName(icon), _ => onComplete?.Invoke());
    }

    /// <summary>Also shows the name, unless it is that of a box.</summary>
    public string GetCoreName(MasterCore masterCore, CoreRare reality)
    {
        if (masterCore.BoxIconId < 1)
            SetName(masterCore.Name);
        return masterCore.Name;
    }

    /// <summary>Shows how many capsules there are, after the other set-up.</summary>
    public void SetUpCoreItemNumText(GeneralItem itemData, IconButtonMode mode)
    {
        if (itemData.Category != ItemCategory.StarCore)
            return;
        SetUpIcon(mode);
        SetIconMleculeAndDenominator(0, itemData.Amount);
    }

    void BeginCore(IconButtonMode mode)
    {
        Begin(mode);
        SetUpItemFlame(mode);
        SetActiveIconNum(false);
        HideSprite();
    }
}

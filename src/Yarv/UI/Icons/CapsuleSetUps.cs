using System;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Icons of capsules, and of boxes with a capsule inside.</summary>
public static class CapsuleSetUps
{
    extension(IconButton icon)
    {
        /// <summary>Boxes look the same whatever is in them.</summary>
        public static int GetCoreIconId(MasterCore masterCore, CoreRare reality) =>
            masterCore.BoxIconId > 0 ? masterCore.BoxIconId
            : reality is >= CoreRare.C and <= CoreRare.Ss ? IconManager.GetCapsuleIconId(masterCore, reality)
            : 0;

        public void SetUpCoreIcon(MasterCore coreExtension, CoreRare reality, IconButtonMode mode, Action? onComplete = null)
        {
            icon.BeginInFrame(mode);
            icon.SetActiveIconNum(false);
            icon.HideSprite();
            icon.SetName(coreExtension.Name);
            icon.ShowPicture(
                arrived => IconManager.LoadThumbnail(IconButton.GetCoreIconId(coreExtension, reality), arrived), IconButton.ItemSize, onComplete);
        }

        /// <summary>Also shows the name, unless it is that of a box.</summary>
        public string GetCoreName(MasterCore masterCore, CoreRare reality)
        {
            if (masterCore.BoxIconId < 1)
                icon.SetName(masterCore.Name);
            return masterCore.Name;
        }

        /// <summary>Shows how many capsules there are, after the other set-up.</summary>
        public void SetUpCoreItemNumText(GeneralItem itemData, IconButtonMode mode)
        {
            if (itemData.Category != ItemCategory.StarCore)
                return;
            icon.SetUpIcon(mode);
            icon.SetIconMleculeAndDenominator(0, itemData.Amount);
        }
    }
}

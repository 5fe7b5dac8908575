using System;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Icons that appear one after the other when a quest has been done.</summary>
public static class RewardIcons
{
    extension(IconButton icon)
    {
        RewardReveal Reveal => icon.Get<RewardReveal>() is { } present ? present : icon.Add<RewardReveal>();

        /// <summary>A box that shows later what was in it.</summary>
        public void SetUpBoxIcon(GeneralItem model, RewardBoxResult rewardBoxResult, IconButtonMode mode, Action? onComplete = null)
        {
            if (!MasterDataManager.I.MasterCores.TryGetValue(model.Id, out var box))
            {
                onComplete?.Invoke();
                return;
            }

            icon.ItemDataId = model.Id;
            icon.Reveal.Keep(rewardBoxResult);
            icon.SetUpCoreIcon(box, rewardBoxResult.Rarity, mode, onComplete);
        }

        /// <summary>Hides the icon after its set-up and loads its sound.</summary>
        public void StandbyResultAnimation()
        {
            if (icon != null && icon.ItemDataId > 0)
                icon.Reveal.StandBy();
        }

        /// <summary>Shows the icon again, with all that belongs to its kind.</summary>
        public void PlayResultAnimation(Action? onComplete) => icon.Reveal.Play(onComplete);
    }
}

/*
 * Fills one dungeon's entry in a list with its banner, stars, marks and time limit, and passes
 * clicks on to the action given to Setup. UpdateMatching can also be called alone, to change the
 * recruiting mark without filling the entry again.
 */
using System;
using System.Linq;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A dungeon's ticket in a list.</summary>
public sealed class DungeonListItem : BehaviourBase
{
    [Stored] public LoadAsyncImage BannerImage;
    [Stored] public Label DungeonName;
    [Stored] public DifficultyStars DifficultyStars;
    [Stored] public Image NewIcon;
    [Stored] public LimitTimer Limit;

    /// <summary>A quest leads there.</summary>
    [Stored] public SceneObject? QuestTargetIcon;

    [Stored] public RecruitMark? MatchingIcon;

    Action? onClick;

    /// <param name="isLimitSetup">Tells how long the dungeon is still there, if it ends.</param>
    public void Setup(MasterDungeon data, bool isNew, bool isLimitSetup, Action onClick)
    {
        this.onClick = onClick;
        DungeonName.Text = data.ImageId == 0 ? data.Name : "";      // other banners carry the name
        BannerImage.LoadAsync(AssetPath.DungeonBanner.Of(data.ImageId));
        DifficultyStars.SetDifficulty(data.Difficulty);
        NewIcon.Object.Active = isNew;
        // The icon is optional; an entry without it skips the quest lookup.
        if (QuestTargetIcon != null)
            QuestTargetIcon.Active = GlobalDataManager.I.QuestManager.TargetDungeonIds.Contains(data.Id);
        UpdateMatching(data.RecruitingFlg);
        // The end is passed on only if the caller wants it, the dungeon has a start, and the
        // present lies in its period; otherwise the timer gets the default time.
        Limit.Setup(isLimitSetup && data.StartAt != default && TimeManager.I.IsInPeriod(data.StartAt, data.EndAt) ? data.EndAt : default);
    }

    public void UpdateMatching(bool isMatching)
    {
        if (MatchingIcon != null)
            MatchingIcon.UpdateMatching(isMatching);
    }

    public void OnClick() => onClick?.Invoke();
}

/*
 * Fills and animates the poster in two layouts, chosen by IsCoopDungeon: one for several players
 * that opens InfoBg in height, and a solo one, from its own template, whose parts unfold in turn.
 * Show passes Setup to the base class, which needs it done before the panel opens. Setup fills the
 * fields, has the boss advice prepared, folds what the open tween will unfold, and returns the
 * loading of the reward icons.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A dungeon's poster. One for a single player also tells whom to take along, its parts unfold one after the other.</summary>
[Template("Dungeon/PanelDungeonDetail")]
public sealed partial class PanelDungeonDetail : PanelDungeonDetailBase
{
    /// <summary>Where one goes alone, it looks otherwise.</summary>
    public const string SoloTemplate = "Dungeon/PanelDungeonDetailSolo";

    const double BackdropTime = 0.3;
    const double TypingTime = 0.8;

    /// <summary>Opens in height, where the poster is for several.</summary>
    [Stored] public RectTransform InfoBg;

    [Stored] public LoadAsyncImage DungeonImage;
    [Stored] public Label DungeonName;
    [Stored] public DifficultyStars DifficultyStars;
    [Stored] public LimitTimer Limit;
    [Stored] public RectTransform FirstRewardRoot;
    [Stored] public RectTransform RewardRoot;
    [Stored] public RectTransform GoalRoot;
    [Stored] public RectTransform CloseButtonRoot;
    [Stored] public RectTransform ChallengeButtonRoot;

    /// <summary>
    /// Tickets count as well, because the base class turns them into an item of the first rewards.
    /// </summary>
    bool HasFirstRewards => DungeonData.TicketNum > 0 || DungeonData.FirstRewards is { Count: > 0 };

    /// <param name="onEnd">Always told, once.</param>
    public static IEnumerator Show(MasterDungeon dungeon, IReadOnlyCollection<UserDungeon>? userDungeons, Action<DungeonVisitEnd>? onEnd = null) =>
        Show<PanelDungeonDetail>(
            dungeon, panel => panel.Setup(userDungeons.IsCleared(dungeon.Id)), onEnd, dungeon.IsCoopDungeon() ? null : SoloTemplate);

    protected override Tween CreateOpenTween()
    {
        if (DungeonData.IsCoopDungeon())
            return new TweenSequence().Append(ShowBackdrop(BackdropTime)).Insert(0, InfoBg.ScaleTo(Axis.Y, 1, StepTime));
        // The parts are appended after the backdrop's 0.3 seconds, while the main panel grows
        // beside it. With first rewards there are four parts of 0.15, so the message starts to
        // type at 0.9 seconds; without them, at 0.75.
        var opening = new TweenSequence().Append(ShowBackdrop(BackdropTime)).Insert(0, MainPanel.ScaleTo(1, StepTime));
        foreach (var part in Parts())
            opening.Append(part.ScaleTo(1, StepTime));
        return opening
            .Callback(TypeMessage)
            .Append(ChallengeButtonRoot.ScaleTo(1, StepTime).Ease(Ease.OutBack))
            .Join(CloseButtonRoot.ScaleTo(1, StepTime).Ease(Ease.OutBack));
    }

    /// <summary>
    /// The backdrop fades only after the poster has gone. In the solo layout the main panel shrinks
    /// with its parts, so they need no tween of their own.
    /// </summary>
    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(DungeonData.IsCoopDungeon() ? InfoBg.ScaleTo(Axis.Y, 0, StepTime) : MainPanel.ScaleTo(0, StepTime))
        .Append(Backdrop.Picture.FadeTo(0, StepTime));

    IEnumerator Setup(bool isCleared)
    {
        var data = DungeonData;
        // The end is passed on only if the dungeon has a start; otherwise the timer gets the
        // default time.
        Limit.Setup(data.StartAt != default ? data.EndAt : default);
        FirstRewardRoot.Object.Active = HasFirstRewards;
        DifficultyStars.SetDifficulty(data.Difficulty);
        DungeonName.Text = data.ImageId == 0 ? data.Name : "";      // other pictures carry the name
        var pictures = data.MaxMember == 1 ? AssetPath.DungeonImage : AssetPath.DungeonCoopImage;
        DungeonImage.LoadAsync(pictures.Of(data.ImageId));
        SetupCompatibility();
        SetupBossNavi();
        Fold();
        return AddRewards(isCleared);
    }

    /// <summary>
    /// Has to match CreateOpenTween: what is folded here and not scaled back there would stay
    /// invisible.
    /// </summary>
    void Fold()
    {
        if (DungeonData.IsCoopDungeon())
        {
            InfoBg.LocalScale = new Vector3(1, 0, 1);
            return;
        }

        MainPanel.LocalScale = ChallengeButtonRoot.LocalScale = CloseButtonRoot.LocalScale = Vector3.Zero;
        foreach (var part in Parts())
            part.LocalScale = new Vector3(0, 1, 1);
    }

    /// <summary>
    /// Gives the order of unfolding, for Fold and the open tween alike. BossNaviRoot comes last, so
    /// that the message is typed into a part already unfolded, and it is given even when there is
    /// no advice.
    /// </summary>
    IEnumerable<RectTransform> Parts()
    {
        if (HasFirstRewards)
            yield return FirstRewardRoot;
        yield return RewardRoot;
        yield return GoalRoot;
        yield return BossNaviRoot;
    }
}

/*
 * Plays back the result of a boss rush run step by step. OpenDialog has Setup fill everything
 * while the later parts are still scaled to zero; once the opening tween is done, ResultProduction
 * shows points, rank, point rewards and total point rewards in turn, and the close button last.
 * Skippable keeps the running tween in step, where OnTouchSkip finds it. Sound source, effect and
 * music belong to the panel for its lifetime and are given back in OnDestroyed.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a run in the boss rush has brought: points, a rank, and rewards. A tap takes each step to its end.</summary>
[Template("BattleEvent/PanelRankingResult")]
public sealed partial class PanelRankingResult : PanelBase
{
    const double GrowTime = 0.25;

    static readonly Color Dim = new(0.8f, 0.8f, 0.8f);

    /// <summary>Of what lies behind a new record, and stays so.</summary>
    static readonly Color Dark = new(0.2f, 0.2f, 0.2f);

    [Stored] public Label RankingName;
    [Stored] public BlurredStage BackGroundImage;
    [Stored] public RectTransform PanelRoot;
    [Stored] public RectTransform CloseButtonTransform;

    /// <summary>Tells that a tap helps.</summary>
    [Stored] public SceneObject SkipImage;

    [Stored] public NextRewardView NextReward;
    [Stored] public NextRewardView NextTotalReward;

    /// <summary>
    /// Loaded once in Setup and lent to each reward dialog, so it may be released only when the
    /// panel goes.
    /// </summary>
    readonly AssetHolder<SceneObject> loginBonusEffectAsset = new();
    /// <summary>
    /// Set first thing in Setup. The score and rank methods read it without a check, so none of
    /// them may run earlier.
    /// </summary>
    RushResultApiResponse result = null!;
    ISoundSource seSource = null!;
    /// <summary>
    /// Null between steps and while a reward dialog is open; a tap does nothing then.
    /// </summary>
    Tween? step;

    /// <summary>Ends when the player has seen it.</summary>
    public static IEnumerator OpenDialog(RushResultApiResponse result) => UIManager.I
        .PreparePanel<PanelRankingResult>(panel => panel.Setup(result))
        .Hold(InputManager.I.Lock(nameof(PanelRankingResult))).Attend();

    public void OnTouchSkip()
    {
        if (!InputLocker.IsLocked)
            step?.Complete();
    }

    public void OnTouchClose() => Close();

    public override bool CheckBackKeyReact() => true;

    /// <summary>
    /// Deliberately empty: the back key doesn't close this panel, OnTouchClose does.
    /// </summary>
    public override void OnPressBackKey()
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        seSource = SoundManager.I.Load(SoundType.SE, Cues.Go);
        // Battle sounds stay silent as long as the panel lives; OnDestroyed resets the group.
        SoundManager.I.VolumeManager.SetGroupVolume(SoundGroup.Battle, 0);
        SoundManager.I.RequestBGM(
            SchoolSceneManagerStateBossRush.Music, 0.1f, 0.1f, SchoolSceneManagerStateBossRush.BGM_PRIORITY);
    }

    protected override void OnStartOpen()
    {
        PanelRoot.LocalScale = new Vector3(0.1f, 0.1f, 1);
        BackGroundImage.Picture.ColourTo(Dim, 0.2);
    }

    protected override Tween CreateOpenTween() => PanelRoot.ScaleTo(1, 0.2).Ease(Ease.InOutQuad);

    /// <summary>
    /// The show waits for the panel's full size, as its own tweens work on parts inside it.
    /// </summary>
    protected override void OnCompleteOpenTween() => Run(ResultProduction());

    protected override void OnDestroyed()
    {
        loginBonusEffectAsset.Release();
        seSource.Release();
        // The sound manager can be gone already when the game shuts down, and then there is
        // nothing to restore.
        if (SoundManager.IsValid)
        {
            SoundManager.I.VolumeManager.ResetGroupVolume(SoundGroup.Battle);
            SoundManager.I.StopBGM(1, 0.5f, SchoolSceneManagerStateBossRush.BGM_PRIORITY);
        }

        base.OnDestroyed();
    }

    /// <summary>
    /// A message may hold a line break as the two characters backslash and n, which are turned into
    /// a real one here.
    /// </summary>
    static string Format(MessageKey key, params object[] values) => MessageManager.I.Get(key, values).Replace(@"\n", "\n");

    /// <summary>
    /// An amount of 3 adds " ×3" to the name; an amount of 1 or less gives the name alone.
    /// </summary>
    static string Describe(GeneralItem reward) => MessageManager.I.GetItemName(reward) + (reward.Amount > 1 ? $" ×{reward.Amount}" : "");

    IEnumerator Setup(RushResultApiResponse answer)
    {
        // Comes before the two setup calls below, which read the field and not the parameter.
        result = answer;
        RankingName.Text = answer.Name;
        SetupScoreContents();
        SetupRankingContent();
        // When no further reward is left, the view gets null and 0 points.
        NextReward.Setup(answer.NextPointReward?.Reward, answer.NextPointReward?.Point ?? 0);
        NextTotalReward.Setup(answer.NextTotalPointReward?.Reward, answer.NextTotalPointReward?.Point ?? 0);
        // Zero size keeps them out of sight until ResultProduction grows each in its turn.
        CloseButtonTransform.LocalScale = NextReward.Transform.LocalScale = NextTotalReward.Transform.LocalScale = Vector3.Zero;
        SkipImage.Active = false;
        const string effect = "login_bonus02";
        // Waited for here so that the effect is at hand when the first reward dialog opens.
        yield return loginBonusEffectAsset.Load(AssetPath.Effect.Of(effect));
        yield return BackGroundImage.Capture();
    }

    IEnumerator ResultProduction()
    {
        yield return Skippable(CountScore());
        // Only ShowRecord uses this backdrop. It is captured after the points have been counted
        // and before the banner comes up.
        if (IsNewRecord)
            yield return RankingEffectBackGround.Capture();
        yield return Skippable(ShowRank());
        // Point rewards without an item are passed over. The query is lazy, so each text is made
        // when its dialog is due.
        yield return ShowRewards(
            from reward in result.PointRewards ?? [] where reward.Reward is not null
            select (reward.Reward!, Format(MessageKey.RANKING_POINT_ARRIVAL_REWARD, reward.Point),
                Format(MessageKey.RANKING_POINT_ARRIVAL_REWARD_DESC, reward.Point, Describe(reward.Reward!))));
        yield return Skippable(NextReward.Transform.ScaleTo(1, GrowTime));
        yield return ShowRewards(
            from reward in result.TotalPointRewards ?? []
            select (reward.Reward, Format(MessageKey.RANKING_TOTAL_POINT_ARRIVAL_REWARD, reward.Point),
                Format(MessageKey.RANKING_TOTAL_POINT_ARRIVAL_REWARD_DESC, reward.Point, Describe(reward.Reward))));
        yield return Skippable(NextTotalReward.Transform.ScaleTo(1, GrowTime));
        // Neither waited for nor skippable, since no step follows it.
        CloseButtonTransform.ScaleTo(1, GrowTime);
    }

    IEnumerator Skippable(Tween tween)
    {
        // Set before the wait, so a tap can complete the tween from its first moment, and cleared
        // afterwards so that a late tap doesn't reach a finished one.
        step = tween;
        SkipImage.Active = true;
        yield return tween;
        SkipImage.Active = false;
        step = null;
    }

    /// <summary>One after the other, each until the player has closed it.</summary>
    IEnumerator ShowRewards(IEnumerable<(GeneralItem Item, string Title, string Description)> rewards)
    {
        foreach (var (item, title, description) in rewards)
        {
            seSource.Play(Cues.PointGoal);
            yield return PanelItemDetail.Show(detail =>
            {
                detail.SetupForRushPointReward(item, title, description);
                // Without the asset the dialog is shown all the same, only without the effect.
                if (loginBonusEffectAsset.HasAsset)
                    detail.AttachEffectToIcon(loginBonusEffectAsset.Asset!);
            }).Attend();
        }
    }
}

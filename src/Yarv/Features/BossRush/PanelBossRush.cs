using System.Collections;
using System.Numerics;
using Engine;
using Yarv.MMO;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The season of the boss rush: how the player stands, what he can still earn, and the way into the fight.</summary>
[Template("BossRush/PanelBossRush")]
public sealed partial class PanelBossRush : PanelBase
{
    [Stored] public Label DurationText;
    [Stored] public RushTitle Title;
    [Stored] public SceneObject RankImageRoot;
    [Stored] public NumberImages RankNumImages;
    [Stored] public SceneObject ScoreRoot;
    [Stored] public Label ScoreText;

    /// <summary>Shown with the rewards for the sum of all runs.</summary>
    [Stored] public Label TotalScoreText;

    /// <summary>The next reward, and below it the points that it takes.</summary>
    [Stored] public SceneObject RewardItemRoot;

    [Stored] public RewardItem RewardItem;

    /// <summary>Tells more about the next reward.</summary>
    [Stored] public RankingRewardDialog RewardDialog;

    [Stored] public SceneObject NextPointRoot;
    [Stored] public Label NextRewardCountText;

    /// <summary>In place of both when there is nothing left to earn.</summary>
    [Stored] public SceneObject Mask;

    [Stored] public Label CompleteText;
    [Stored] public SceneObject NonRewardText;
    [Stored] public SceneObject NextPointRibbon;
    [Stored] public SceneObject NextTotalPointRibbon;

    /// <summary>Turns over to the other of its two ends.</summary>
    [Stored] public RectTransform SelectRewardTabTransform;

    [Stored] public SceneObject PtTextObject;
    [Stored] public SceneObject TotalPtTextObject;

    /// <summary>Rankings and rewards grow out of it.</summary>
    [Stored] public RectTransform RankingButtonRoot;

    [Stored] public SceneObject PlayButtonRoot;
    [Stored] public SceneObject AggregatingRoot;
    [Stored] public SceneObject FinishRoot;

    /// <summary>The story before the first look at the screen, and the lesson after it.</summary>
    [Stored] public int ExplainScenarioId = 52000301;

    [Stored] public int HelpScenarioId = 52000302;

    const double StoryFadeTime = 0.3;

    /// <summary>Null while no season goes on.</summary>
    RushInfo? rushInfo;

    bool isTotalShown;

    static PanelGlobalMenu Menu => UIManager.I.PanelGlobalMenu!;

    /// <summary>Empty for what is no rule.</summary>
    public static string GetRuleToString(RushRule rule) => rule.Type == RushRuleType.WeaponType ? ((WeaponType)rule.Val).ToJapanese() : "";

    /// <summary>Asks for the season and shows it. To be opened afterwards.</summary>
    /// <param name="onFailed">The player has been told, and there is nothing to open.</param>
    public IEnumerator Setup(System.Action onFailed)
    {
        using var input = InputLocker.Hold(this);
        using var menu = Menu.InputLocker.Hold(this);
        var request = NetworkManager.Request(new RushListApi());
        yield return request;
        if (request.Response is not { } answer)
        {
            onFailed();
            yield break;
        }

        rushInfo = answer.RushInfoList is [var first, ..] ? first : null;
        if (rushInfo is null)
        {
            ShowNothing();
            yield break;
        }

        DurationText.Text = rushInfo.DescribeEnd();
        RankNumImages.Show(rushInfo.Rank);
        ScoreText.Text = rushInfo.Point.ToPoints();
        TotalScoreText.Text = MessageManager.I.Get(MessageKey.COLOSSEUM_TOTAL_POINT_TEXT, $"{rushInfo.TotalPoint:#,0}");
        ShowFooter(rushInfo.Status);
        yield return Title.Setup(rushInfo);
        yield return ShowNextReward(isTotal: false);
        yield return EventManager.I.PlayOnce(ExplainScenarioId, TellStory);
    }

    /// <summary>For the open screen: the lesson of the first visit on which the player can fight.</summary>
    public IEnumerator Explain()
    {
        if (rushInfo is not { Status: RushStatus.Active })
            yield break;
        using var input = InputLocker.Hold(this);
        yield return EventManager.I.PlayOnce(HelpScenarioId, done => EventManager.I.PlayEvent(HelpScenarioId, onFinish: done));
    }

    public void OnTouchPointReward() => ShowNextReward(isTotal: false);

    public void OnTouchTotalPointReward() => ShowNextReward(isTotal: true);

    public void OnClickNextReward()
    {
        if (InputLocker.IsLocked)
            return;
        if (isTotalShown)
            RewardDialog.Setup(rushInfo!.NextTotalPointReward!);
        else
            RewardDialog.Setup(rushInfo!.NextPointReward!);
        RewardDialog.Open();
    }

    public void OnClickPlayButton()
    {
        if (rushInfo is { Status: RushStatus.Active } season)
            EnterBossRush(season);
    }

    public void OnClickBack() => Menu.OnClickMoveSchoolyard();

    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        if (!IsOpened || InputLocker.IsLocked)
            return;
        if (RewardDialog.IsOpen)
            RewardDialog.Close();
        else if (Menu.Object.Active && !Menu.InputLocker.IsLocked)
            OnClickBack();
    }

    void ShowNothing()
    {
        (DurationText.Text, Title.SubText.Text) = ("", "");
        SceneObject[] parts = [Title.TitleImage.Object, RankImageRoot, ScoreRoot, RewardItemRoot, NextPointRoot, Mask, PlayButtonRoot, AggregatingRoot, FinishRoot];
        foreach (var part in parts)
            part.Active = false;
        UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.NO_EVENTS), DialogType.Yes, () =>
        {
            if (Menu.Object.Active)
                OnClickBack();
        });
    }

    void ShowFooter(RushStatus status)
    {
        PlayButtonRoot.Active = status == RushStatus.Active;
        AggregatingRoot.Active = status == RushStatus.Aggregating;
        FinishRoot.Active = status is RushStatus.Finished or RushStatus.CanReceiveRankReward;
    }

    /// <returns>The load of the reward's picture; null without one.</returns>
    IWaitable? ShowNextReward(bool isTotal)
    {
        if (rushInfo is null)
            return null;
        isTotalShown = isTotal;
        var (reward, points) = isTotal
            ? (rushInfo.NextTotalPointReward?.Reward, rushInfo.NextTotalPointReward?.Point ?? 0)
            : (rushInfo.NextPointReward?.Reward, rushInfo.NextPointReward?.Point ?? 0);
        SelectRewardTabTransform.LocalAngles = new Vector3(0, isTotal ? 180 : 0, 0);
        (PtTextObject.Active, TotalPtTextObject.Active) = (!isTotal, isTotal);
        (NextPointRibbon.Active, NextTotalPointRibbon.Active, TotalScoreText.Object.Active) = (!isTotal, isTotal, isTotal);

        var (isLeft, hasAny) = (reward is not null, !isTotal || rushInfo.HasTotalPointReward);
        RewardItemRoot.Active = NextPointRoot.Active = isLeft;
        (Mask.Active, CompleteText.Object.Active, NonRewardText.Active) = (!isLeft, !isLeft && hasAny, !isLeft && !hasAny);
        CompleteText.Text = MessageManager.I.Get(
            isTotal ? MessageKey.COLOSSEUM_TOTAL_POINT_COMPLETE_TEXT : MessageKey.COLOSSEUM_POINT_COMPLETE_TEXT);
        NextRewardCountText.Text = $"{points:#,0}";
        return RewardItem.Setup(reward);
    }

    /// <summary>Before the screen is first seen. Nothing of the school is seen meanwhile.</summary>
    void TellStory(System.Action onEnd)
    {
        MyCanvasGroup.Alpha = 0;
        ScreenTransitionManager.I.Uncover(StoryFadeTime);
        Menu.CloseImmediate();
        TalkManager.I.StartStory(ExplainScenarioId, () =>
        {
            if (this != null)
                MyCanvasGroup.Alpha = 1;
            Menu.Open();
            onEnd();
        });
    }

    void EnterBossRush(RushInfo season)
    {
        GlobalDataManager.I.DungeonManager.Setup(season.MasterDungeon);
        PanelMatchingMain.WillOpen = false;
        var (input, menu) = (InputLocker.Hold(this), Menu.InputLocker.Hold(this));
        MmoManager.I.BossRushJoin(season, isFound =>
        {
            input.Dispose();
            menu.Dispose();
            if (isFound)
                Close();
            else
                GlobalDataManager.I.DungeonManager.Refresh();
        });
    }
}

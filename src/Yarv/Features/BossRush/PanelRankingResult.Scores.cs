/*
 * Animates the points and the rank of the result panel. The two setup methods put labels and
 * transforms into their starting state, and CountScore and ShowRank build the tweens that lead on
 * from there, so the setups have to come first. Without a new record the rank simply grows in its
 * place. With one it appears in a banner, counts down from LastRank, and is moved to another
 * parent once the banner has faded.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

// The points that count up, and the rank that comes of them.
public sealed partial class PanelRankingResult
{
    /// <summary>From where the rank of a new record counts down.</summary>
    const int LastRank = 999_999;

    const double SlideTime = 0.25;
    const double SlideDelay = 0.2;

    /// <summary>Seconds of the way down the list for each of its rows.</summary>
    const double RowTime = 0.2;

    /// <summary>
    /// Start size of what shrinks to 1 like a stamp coming down.
    /// </summary>
    static readonly Vector3 Stamped = new(1.5f);
    static readonly Color Risen = new(0, 1, 0);

    [Stored] public Label BaseScore;
    [Stored] public Label TotalScore;

    /// <summary>A copy of it is made for each bonus.</summary>
    [Stored] public BonusScoreContent BonusScoreContent;

    [Stored] public ScrollView BonusScoreScrollRect;

    /// <summary>The rank and what has become of it. A new record has it in its banner first.</summary>
    [Stored] public RectTransform RankingViewObject;

    [Stored] public NumberImages RankingImages;
    [Stored] public Label RankingUpText;

    /// <summary>The show of a new record, over all else.</summary>
    [Stored] public AlphaGroup RankingEffectCanvasGroup;

    [Stored] public BlurredStage RankingEffectBackGround;
    [Stored] public RectTransform RankingEffect;
    [Stored] public Label RankingEffectScore;
    [Stored] public RectTransform RankingViewObjectRoot;

    /// <summary>From here the rank slides into its place afterwards.</summary>
    [Stored] public RectTransform RankingViewObjectMoveRoot;

    /// <summary>
    /// Rows of real bonuses only. The row that stands in when there are none is left out, so
    /// CountScore neither opens it nor scrolls.
    /// </summary>
    readonly List<BonusScoreContent> bonuses = [];
    /// <summary>
    /// The view fields hold the number on display at this moment; the tweens read and write them
    /// while they count.
    /// </summary>
    int viewBaseScore;
    int viewTotalScore;
    int viewRank;

    /// <summary>
    /// Strictly more: with a best of 500, a run of 500 is no record and one of 501 is.
    /// </summary>
    bool IsNewRecord => result.BestScore < result.Result.TotalPoint;

    void SetupScoreContents()
    {
        BaseScore.Text = TotalScore.Text = 0.ToPoints();
        foreach (var bonus in result.Result.BonusesInResult ?? [])
        {
            var row = AddRow();
            row.Setup(bonus);
            bonuses.Add(row);
        }

        if (bonuses.Count == 0)
            AddRow().Setup();
        // The template is never filled itself, so it is hidden, while AddRow switches each copy
        // on.
        BonusScoreContent.Object.Active = false;

        BonusScoreContent AddRow()
        {
            var row = Instantiate(BonusScoreContent, BonusScoreContent.Transform.Parent);
            row.Object.Active = true;
            return row;
        }
    }

    void SetupRankingContent()
    {
        var (rank, gained) = (result.Rank, result.ChangeRank);
        (RankingEffectCanvasGroup.Object.Active, RankingEffectCanvasGroup.Alpha) = (false, 0);
        // X and Y start at 0 because ShowRecord opens them with separate tweens; Z stays 1 as
        // nothing animates it.
        RankingEffect.LocalScale = new Vector3(0, 0, 1);
        RankingViewObject.LocalScale = Vector3.Zero;
        // Only ShowRecord slides this root to Y 0. Without a record nothing would move it, so it
        // is put there right away.
        if (!IsNewRecord)
            RankingViewObjectMoveRoot.AnchoredPosition = RankingViewObjectMoveRoot.AnchoredPosition with { Y = 0 };
        RankingEffectScore.Text = result.Result.TotalPoint.ToPoints();
        // A record at rank 12 starts with 999999 on display, the number CountRank sets out from.
        // Without a record the 12 is there from the beginning.
        RankingImages.Show(IsNewRecord && rank > 0 ? LastRank : rank);
        // Kept inactive until the rank is on display. With 3 ranks gained the text is green and
        // shrinks from 1.5 to 1; with 0 or a loss it is white and grows from 0.
        RankingUpText.Object.Active = false;
        (RankingUpText.Text, RankingUpText.Colour, RankingUpText.Transform.LocalScale) = gained < 1
            ? (Format(MessageKey.RANKING_RANK_KEEP), Color.White, Vector3.Zero)
            : (Format(MessageKey.RANKING_RANK_RISED, gained), Risen, Stamped);
    }

    TweenSequence CountScore()
    {
        var (basePoint, totalPoint) = (result.Result.BasePoint, result.Result.TotalPoint);
        // The joined rows and the scrolling run beside this count; the total, being appended,
        // waits for them.
        var show = new TweenSequence().On(this).Append(Count(basePoint, static panel => panel.viewBaseScore, static (panel, score) =>
        {
            panel.viewBaseScore = score;
            panel.BaseScore.Text = score.ToPoints();
        }));
        foreach (var row in bonuses)
            show.Join(row.Open(SlideTime, SlideDelay).OnStart(() => seSource.Play(Cues.RowSlides)));
        // Scrolls to the lower end at a steady pace per row: 5 bonuses take 5 × 0.2 = 1 second.
        // Without bonuses there is nothing to scroll.
        if (bonuses.Count > 0)
            show.Join(Tween.To(
                BonusScoreScrollRect, static view => view.Normalized.Y, static (view, y) => view.Normalized = new Vector2(0, y), 0f,
                RowTime * bonuses.Count));
        return show
            .Append(Count(totalPoint, static panel => panel.viewTotalScore, static (panel, score) =>
            {
                panel.viewTotalScore = score;
                panel.TotalScore.Text = score.ToPoints();
            }).OnComplete(() =>
            {
                // Both sounds come from one source, so the rattle is stopped before the closing
                // sound is played.
                seSource.Stop();
                if (totalPoint > 0)
                    seSource.Play(Cues.Total);
            }))
            .Interval(0.5);
    }

    /// <summary>Points rattle up from 0.</summary>
    Tween Count(int points, System.Func<PanelRankingResult, int> get, System.Action<PanelRankingResult, int> set) =>
        Tween.To(this, get, set, points, points > 0 ? 0.6 : 0.1).Ease(Ease.Linear)
            .OnStart(() =>
            {
                // Zero points make no sound, and their count lasts 0.1 instead of 0.6 seconds.
                if (points > 0)
                    seSource.Play(Cues.PointsCount);
            })
            .OnComplete(seSource.Stop);

    /// <summary>
    /// Picks the show by IsNewRecord. In the plain one the text about the change is switched on
    /// only when the number has landed, and then goes from its prepared size to 1.
    /// </summary>
    TweenSequence ShowRank() => IsNewRecord ? ShowRecord() : new TweenSequence().On(this)
        .Append(RankingViewObject.ScaleTo(1, 0.25).OnStart(() => seSource.Play(Cues.Reward)))
        .Append(RankingImages.Transform.ScaleTo(1, 0.2).From(Stamped).OnComplete(() => RankingUpText.Object.Active = true))
        .Interval(0.4)
        .Append(RankingUpText.Transform.ScaleTo(1, 0.2))
        .Interval(0.5);

    /// <summary>The rank comes in a banner of its own, counts down from the last, and then goes to where it belongs.</summary>
    TweenSequence ShowRecord()
    {
        // The banner was switched off in the setup and has to be active before it can fade in.
        RankingEffectCanvasGroup.Object.Active = true;
        RankingEffectBackGround.Picture.Colour = Dim;
        // Not part of the returned sequence, so a tap that completes the sequence doesn't hurry
        // it.
        BackGroundImage.Picture.ColourTo(Dark, 0.2);
        // keepWorld is false so that the rank takes its position relative to the banner instead of
        // staying where it was on screen.
        RankingViewObject.SetParent(RankingViewObjectRoot, keepWorld: false);
        // Must be set before CountRank runs, which starts from this value.
        viewRank = LastRank;
        return new TweenSequence().On(this)
            .Append(RankingEffectCanvasGroup.FadeTo(1, 0.2))
            .Append(RankingEffect.ScaleTo(Axis.Y, 1, 0.25).OnStart(() => seSource.Play(Cues.Dressed)))
            .Join(RankingEffect.ScaleTo(Axis.X, 1, 0.2).Delay(0.05))
            .Interval(0.5)
            .Append(RankingViewObject.ScaleTo(1, 0.25).OnStart(() => seSource.Play(Cues.ItemGot)))
            .Join(CountRank().Delay(0.1).OnComplete(() => RankingUpText.Object.Active = true))
            .Interval(0.4)
            .Append(RankingUpText.Transform.ScaleTo(1, 0.2))
            .Interval(1.5)
            .Append(RankingEffectCanvasGroup.FadeTo(0, 0.2).OnComplete(() =>
            {
                RankingEffectCanvasGroup.Object.Active = false;
                // The rank leaves the banner, which is switched off now. Its new parent is still
                // away from its place, and the next tween brings it to Y 0.
                RankingViewObject.SetParent(RankingViewObjectMoveRoot, keepWorld: false);
            }))
            .Append(RankingViewObjectMoveRoot.AnchorTo(Axis.Y, 0, 0.25))
            .Interval(0.5);
    }

    /// <summary>
    /// Runs from LastRank down to the real rank in 0.3 seconds, redrawing the number images at
    /// every change.
    /// </summary>
    Tween CountRank() => Tween.To(this, static panel => panel.viewRank, static (panel, rank) =>
    {
        panel.viewRank = rank;
        panel.RankingImages.Show(rank);
    }, result.Rank, 0.3);
}

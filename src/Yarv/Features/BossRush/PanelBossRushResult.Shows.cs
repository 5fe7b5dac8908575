/*
 * Builds the two tween sequences that present the end of a season: a long one for a ranked player,
 * with rank, score, emblem and reward items, and a short one for the others. OnCompleteOpenTween
 * chooses between them and gives input back on completion. Both start with ShowTitle and end by
 * turning on their buttons. They reveal what HideAll has made transparent, inactive or oversized,
 * so Setup has to run first.
 */
using System.Numerics;
using Engine;

namespace Yarv;

// The two ways in which a result is presented.
public sealed partial class PanelBossRushResult
{
    const int LeastRoll = 111_111;
    const int MostRoll = 999_999;

    static readonly Vector3 Knock = new(0.5f);

    /// <summary>
    /// The points on the screen at this moment. CountScore reads its start from here and writes
    /// each step back, so the count runs from 0 up to season.Point.
    /// </summary>
    int viewPoint;

    static void Play(SoundType type, string cue) => SoundManager.I.PlayOnce(type, cue);

    TweenSequence PlayResultAnimation()
    {
        var show = ShowTitle().Interval(0.8)
            .Append(ResultCanvasGroup.FadeTo(1, 0.3)).Interval(0.8)
            .Append(RollRank()).Join(CountScore()).Interval(1)
            .Append(EmblemCanvasGroup.FadeTo(1, 0.2)).Join(DropEmblem())
            .Callback(() => EffectRoot.Object.Active = true).Interval(0.5)
            .Append(RewardItemCanvasGroup.FadeTo(1, 0.3)).Interval(0.5);
        // Setup left each row inactive; it appears as its own punch starts, 0.15 seconds after the
        // previous one has ended. Without rewards the loop and the pause after it add nothing.
        foreach (var item in itemList)
            show.Interval(0.15).Append(item.Transform.Punch(Placement.Scale, new Vector3(0.1f), 0.3).OnStart(() =>
            {
                Play(SoundType.SE, Cues.LastSeconds);
                item.Object.Active = true;
            }));
        if (itemList.Count > 0)
            show.Interval(0.5);
        return show.Callback(() => ButtonRoot.Active = true);
    }

    TweenSequence PlayOutsideRankAnimation() => ShowTitle().Interval(0.5)
        .Append(OutsideRankingCanvasGroup.FadeTo(1, 0.3)).Interval(0.5)
        .Callback(() => OutsideRankingScoreText.Active = true).Interval(1)
        .Append(OutsideRankingImage.FadeTo(1, 0.8).OnStart(static () => Play(SoundType.SE, Cues.BelowTheBest))).Interval(1)
        .Callback(() => OutsideRankingButtonRoot.Active = true);

    TweenSequence ShowTitle() => new TweenSequence().Interval(0.5)
        .Append(RushTitleCanvasGroup.FadeTo(1, 0.3).OnComplete(static () => Play(SoundType.SE, Cues.Total)));

    /// <summary>Any numbers, until the right one stands there.</summary>
    Tween RollRank()
    {
        // Loaded while the sequence is being built, so that it can play when the roll starts. The
        // release hangs on the tween's kill, which also covers a show that is cut short.
        var roll = SoundManager.I.Load(SoundType.Jingle, "JIN028");
        // The tween's value is ignored. It serves as a clock of three seconds, and each step draws
        // another six-digit number.
        return Tween.To(this, static _ => 0f, static (panel, _) => panel.RankNumImages.Show(Engine.Random.Int(LeastRoll, MostRoll)), 1f, 3)
            .OnStart(() =>
            {
                roll.Play();
                RankRoot.Object.Active = true;
            })
            .OnComplete(() =>
            {
                roll.Stop();
                Play(SoundType.Jingle, "JIN029");
                // Replaces the last random number, which would otherwise stay as the rank.
                RankNumImages.Show(season.Rank);
                RankRoot.Punch(Placement.Scale, Knock, 0.2);
            })
            .OnKill(roll.Release);
    }

    Tween CountScore() => Tween.To(this, static panel => panel.viewPoint, static (panel, point) =>
        {
            panel.viewPoint = point;
            panel.ScoreText.Text = point.ToPoints();
        }, season.Point, 1.5)
        .OnStart(() => ScoreText.Object.Active = true)
        .OnComplete(() =>
        {
            Play(SoundType.Jingle, "JIN029");
            ScoreRoot.Punch(Placement.Scale, Knock, 0.2);
        });

    /// <summary>
    /// Shrinks from the scale of 2 that HideAll has set, so the emblem seems to fall onto the
    /// paper.
    /// </summary>
    Tween DropEmblem() => Emblem.Transform.ScaleTo(1, 0.5).OnComplete(() =>
    {
        Play(SoundType.Jingle, "JIN034");
        Emblem.Transform.Shake(Placement.Scale, new Vector3(0.1f), 0.3);
    });
}
